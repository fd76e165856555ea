namespace ROzuredura;

/// <summary>A settings asset: the component of a template that is read and never placed on the stage. A restart keeps it.</summary>
public abstract class JScriptableSingleton<T> : Component
    where T : JScriptableSingleton<T>
{
    private static readonly HostStatic<T?> _instance = new(static () => null);

    public static T Instance
    {
        get
        {
            if (_instance.Value == null) Create();
            return _instance.Value!;
        }
    }

    /// <summary>The folder of the assets, unless this one lies at the top of the resources.</summary>
    public static string DefaultResourcePath => Stage.Current.Templates.Find(typeof(T).Name)?.Path ?? $"ScriptableSingleton/{typeof(T).Name}";

    public static void Create()
    {
        string name = typeof(T).Name;
        _instance.Value = Stage.Current.Templates.Find(DefaultResourcePath)?.Prototype.Get<T>();
        if (_instance.Value is not { } asset)
        {
            RulesLog.Error($"{name} Missing!");
            RulesLog.Error(DefaultResourcePath);
            return;
        }
        asset.OnLoad();
        RulesLog.Info($"{name} Created!");
    }

    public static void Clear() => _instance.Value = null;

    protected virtual void OnLoad() { }
}
