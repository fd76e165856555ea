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

    /// <summary>Loads the asset named after its type, from the assets' own folder or from the top of the resources.</summary>
    public static void Create()
    {
        string name = typeof(T).Name;
        TemplateCatalog templates = Stage.Current.Templates;
        _instance.Value = (templates.Find($"ScriptableSingleton/{name}") ?? templates.Find(name))?.Prototype.Get<T>();
        if (_instance.Value is not { } asset)
        {
            RulesLog.Error($"{name} Missing!");
            return;
        }
        asset.OnLoad();
        RulesLog.Info($"{name} Created!");
    }

    public static void Clear() => _instance.Value = null;

    protected virtual void OnLoad() { }
}
