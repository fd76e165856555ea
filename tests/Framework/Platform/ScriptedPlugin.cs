using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Platform;

/// <summary>A platform that answers what the test says, and remembers what it was asked.</summary>
internal sealed class ScriptedPlugin : DozaNativePlugin
{
    public const string Failed = """{"errorCode":-5,"code":-12}""";

    /// <summary>Requests with the time at which they came.</summary>
    public List<(double Time, string Text)> Requests { get; } = [];

    public Func<string, string> AtOnce { get; set; } = static _ => "{}";

    /// <summary>By "class.method", without the parts that every reply has. None never comes.</summary>
    public Func<string, string?> Later { get; set; } = static _ => "\"resultAPI\":{}";

    public static ScriptedPlugin Install(Stage stage)
    {
        var plugin = new ScriptedPlugin();
        stage.Templates.Add(Path, () => new("Platform") { plugin });
        return plugin;
    }

    public override string callNative(string p_Request)
    {
        Requests.Add((Stage.Current.Time.Real, p_Request));
        DozaReply request = DozaReply.Parse(p_Request);
        string name = request.Text("class"), method = request.Text("method");
        if (request.Has("handler") && Later($"{name}.{method}") is { } reply)
            Send(request.Text("targetObject"), $$"""{"class":"{{name}}","method":"{{method}}","handler":{{request.Int("handler")}},{{reply}}}""");
        return AtOnce($"{name}.{method}");
    }
}
