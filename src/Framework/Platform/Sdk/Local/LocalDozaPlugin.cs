using System.Globalization;
using System.Security.Cryptography;

namespace ROzuredura;

/// <summary>
/// Stands in for the platform on machines that have none. Everybody is a guest with an identity of his own, which a file keeps,
/// and buys from a store that takes no money.
/// </summary>
public sealed partial class LocalDozaPlugin : DozaNativePlugin
{
    private const string FileName = "doza.dat", Player = "Player", RemotePush = "RemotePush";
    private const string NotSupported =
        """{"errorCode":-2,"code":-999,"errorMessage":"Not supported on this device","message":"Not supported on this device"}""";

    /// <summary>JSON by name: settings as the game sets them, the player and what he lets us send him.</summary>
    private readonly Dictionary<string, string> _values = new()
    {
        ["Zone"] = "\"REAL\"",
        [RemotePush] = """{"isAgreeNotice":true,"isAgreeNight":true}""",
    };

    [Template(Path)]
    private static Node Template() => new(nameof(LocalDozaPlugin)) { new LocalDozaPlugin() };

    protected override void WhenCreated()
    {
        _store = new LocalStore();
        if (PersistentDataPath.FileExists(FileName))
            foreach ((string name, string json) in DozaReply.Parse(PersistentDataPath.Load_Text(FileName, p_Encoded: true)).Members)
                _values[name] = json;
        _values["DozaCountry"] = $"\"{Get_CountryOfMachine()}\"";
        // Whose file is damaged gets a new identity. The game server knows him by his account all the same.
        if (!_values.ContainsKey(Player)) Set(Player, Create_Guest());
    }

    public override string callNative(string p_Request)
    {
        DozaReply request = DozaReply.Parse(p_Request);
        string className = request.Text("class"), method = request.Text("method");
        if (className == nameof(Configuration)) return Configure(request, method);
        if (!request.Has("handler")) return "{}";
        DozaRequest reply = new DozaRequest().Add("class", className).Add("method", method).Add("handler", request.Long("handler"));
        reply.Add_Member("resultAPI", Answer($"{className}.{method}", request, reply) ? "{}" : NotSupported);
        Send(request.Text("targetObject"), $"{reply}");
        return "{}";
    }

    /// <summary>False for what this device can't do.</summary>
    private bool Answer(string p_Operation, DozaReply p_Request, DozaRequest o_Reply)
    {
        switch (p_Operation)
        {
            case "AuthV4.setup":
                o_Reply.Add("isAutoSignIn", true).Add("did", DozaReply.Parse(_values[Player]).Text("did"))
                    .Add("providerTypeList", [nameof(AuthV4.ProviderType.GUEST)]);
                return true;
            case "AuthV4Helper.signIn" or "AuthV4.signIn" or "AuthV4.showSignIn":
                o_Reply.Add_Member("playerInfo", _values[Player]);
                return true;
            case "IAPV4.marketConnect":
                o_Reply.Add("iapV4TypeList", []);
                return true;
            case "Push.getRemotePush":
                o_Reply.Add_Member("remotePush", _values[RemotePush]);
                return true;
            case "Push.setRemotePush":
                Set(RemotePush, $"{p_Request.Record("remotePush")}");
                o_Reply.Add_Member("remotePush", _values[RemotePush]);
                return true;
            default:
                return Answer_Store(p_Operation, p_Request, o_Reply);
        }
    }

    /// <summary>"setX" is read back by "getX", "setIsX" by "isX".</summary>
    private string Configure(DozaReply p_Request, string p_Method)
    {
        string name = p_Method.StartsWith("is", StringComparison.Ordinal) ? $"I{p_Method[1..]}" : p_Method[3..];
        foreach ((string key, string json) in p_Request.Members)
            if (key == p_Method) Set(name, json);
        return _values.TryGetValue(name, out string? value) ? $"{new DozaRequest().Add_Member(p_Method, value)}" : "{}";
    }

    private void Set(string p_Name, string p_Json)
    {
        if (_values.GetValueOrDefault(p_Name) == p_Json) return;
        _values[p_Name] = p_Json;
        var file = new DozaRequest();
        foreach ((string name, string json) in _values) file.Add_Member(name, json);
        PersistentDataPath.Save_Text(FileName, $"{file}", p_Encode: true);
    }

    private static string Create_Guest() => $"{new DozaRequest()
        .Add("playerId", RandomNumberGenerator.GetInt32(1, int.MaxValue) + ((long)RandomNumberGenerator.GetInt32(1, 20) << 32))
        .Add("playerToken", RandomNumberGenerator.GetHexString(32, lowercase: true))
        .Add("did", RandomNumberGenerator.GetHexString(16, lowercase: true))}";

    private static string Get_CountryOfMachine()
    {
        CultureInfo culture = CultureInfo.InstalledUICulture;
        return culture.IsNeutralCulture || culture.Name.Length == 0 ? "" : new RegionInfo(culture.Name).TwoLetterISORegionName;
    }
}
