namespace ROzuredura;

public abstract class JCoreSingleton : Component
{
    private static readonly HostStatic<string> _jCoreSingletonParentName = new(static () => "JCoreSingleton");

    /// <summary>The object under which managers are created.</summary>
    public static string jCoreSingletonParentName
    {
        get => _jCoreSingletonParentName.Value;
        set => _jCoreSingletonParentName.Value = value;
    }
}

/// <summary>A manager of which one exists. It is made from the template named after its type and lives until the next restart.</summary>
public abstract class JCoreSingleton<T> : JCoreSingleton
    where T : JCoreSingleton<T>
{
    private static readonly HostStatic<T?> _instance = new(static () => null);
    private static readonly HostStatic<bool> _isCreated = new(static () => false);

    public static bool IsNull => !_instance.Value.Exists();

    /// <summary>What the boot creates is there for everybody; a missing manager is a logged mistake of the caller.</summary>
    public static T Instance
    {
        get
        {
            if (_instance.Value is { } instance) return instance;
            RulesLog.Error($"{typeof(T).Name}를 사용하기전에 Create를 이용하여 생성해주세요.");
            return null!;
        }
    }

    /// <summary>None only when the template is missing.</summary>
    public static T Create()
    {
        if (_isCreated.Value && _instance.Value is { } existing) return existing;

        _instance.Value = null;
        if (Stage.Current.Templates.Find($"{typeof(T).Name}_Prefab") is not { } template)
        {
            RulesLog.Error($"{typeof(T).Name}의 Prefab이 존재하지 않습니다.");
            return null!;
        }
        Node manager = template.Create(Get_Parent());
        RulesLog.Info($"{template.Path} 생성되었습니다.");
        if (_instance.Value is { } other)
            RulesLog.Error($"이미 해당 형식의 SingleTon이 존재합니다. type : {typeof(T).Name}, name : {other.Node.Name}");
        T instance = manager.Get<T>()!;
        _instance.Value = instance;
        instance.OnCreated();
        _isCreated.Value = true;
        return instance;
    }

    public static void DestroyImmediate()
    {
        _isCreated.Value = false;
        T? instance = _instance.Value;
        _instance.Value = null;
        if (instance.Exists()) instance.Node.DestroyNow();
    }

    protected virtual bool DontClearOnReset => false;

    /// <summary>Called by a restart. An override cleans up for itself first.</summary>
    public virtual void Clear()
    {
        if (DontClearOnReset) return;
        Enabled = false;
        _instance.Value = null;
        _isCreated.Value = false;
        Node.Destroy();
    }

    protected abstract void OnCreated();

    protected override void WhenDestroyed()
    {
        if (_instance.Value == this) _instance.Value = null;
    }

    private static Node Get_Parent()
    {
        if (Stage.Current.FindActive(jCoreSingletonParentName) is { } found) return found;
        var parent = new Node(jCoreSingletonParentName);
        Stage.Current.Add(parent);
        if (JKernel.Instance != null) JKernel.DontDestroyOnLoad(parent);
        return parent;
    }
}
