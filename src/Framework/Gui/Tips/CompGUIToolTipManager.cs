namespace ROzuredura;

/// <summary>Owns the one panel that all tool-tips share.</summary>
public sealed partial class CompGUIToolTipManager : Component
{
    private const float TailRoom = 20;

    private static readonly HostStatic<CompGUIToolTipManager?> _instance = new(static () => null);

    public required CompGUIToolTipPositioner template;
    public required Text text;

    /// <summary>Panels for data of their own, by id.</summary>
    public Dictionary<string, Node> toolTips = [];

    /// <summary>Made when first needed.</summary>
    public static CompGUIToolTipManager Instance
    {
        get
        {
            if (!_instance.Value.Exists()) _instance.Value = JResources.Load("GUI/Prefab/GUIToolTipManager")!.Create().Get<CompGUIToolTipManager>();
            return _instance.Value!;
        }
    }

    /// <summary>Nothing to hide is no reason to make the panel, least of all while the game restarts.</summary>
    public static void CloseIfOpen()
    {
        if (_instance.Value.Exists()) _instance.Value.Close();
    }

    protected override void WhenCreated() => JKernel.DontDestroyOnLoad(Node);

    /// <summary>What is pointed at stays in sight.</summary>
    public void Open(Node p_Target, string p_Words)
    {
        text.text = p_Words;
        template.offset = p_Target.Rect!.Size.Y / 2 + TailRoom;
        OpenTest(p_Target);
        template.Calc_Position(); // as wide as these words
    }

    public void OpenTest(Node p_Target)
    {
        template.Target = p_Target;
        template.Node.SetActive(true);
    }

    public void Open<T>(string p_ToolTipId, Node p_Target, T p_T) where T : notnull
    {
        template.Target = p_Target;
        if (toolTips.TryGetValue(p_ToolTipId, out Node? panel)) panel.Set<object>(p_T);
        else RulesLog.Error($"ToolTipId가 유효하지 않습니다. id : {p_ToolTipId}");
    }

    public void Close() => template.Node.SetActive(false);
}
