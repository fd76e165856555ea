namespace ROzuredura;

/// <summary>Holding its object for a moment shows a tool-tip beside the target until the finger goes.</summary>
public sealed class CompGUIToolTipOpener : Component, IPointerDown, IPointerUp, ISet<Asset>
{
    public float delay = 1;

    /// <summary>What the panel points at; the own object if nothing else is named.</summary>
    public Node? target;

    /// <summary>What it says. An asset tells its name.</summary>
    public string words = "";

    private double _openTime;
    private bool _isUpdate;

    private static double Now => Stage.Current.Time.Real;

    protected override void EachFrame()
    {
        if (!_isUpdate || Now <= _openTime) return;
        _isUpdate = false;
        Open_ToolTip();
    }

    protected override void WhenDisabled() => Close_ToolTip();

    public void OnPointerDown(PointerEvent e)
    {
        _openTime = Now + delay;
        _isUpdate = true;
    }

    public void OnPointerUp(PointerEvent e) => Close_ToolTip();

    public void Set(Asset p_T) => words = p_T.AssetName;

    /// <summary>Who wanted to know what it is did not want to press it.</summary>
    public void Open_ToolTip()
    {
        Node.Stage.Input.Events.ForgetClick();
        CompGUIToolTipManager.Instance.Open(target ?? Node, words);
    }

    public void Close_ToolTip()
    {
        _isUpdate = false;
        CompGUIToolTipManager.CloseIfOpen();
    }
}
