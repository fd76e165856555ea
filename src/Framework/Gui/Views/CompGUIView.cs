namespace ROzuredura;

/// <summary>Draws one thing from the data that its element was given, whenever it is enabled and whenever that data changes.</summary>
public abstract class CompGUIView : Component
{
    private static readonly HostStatic<List<CompGUIView>> _enabledView_List = new(static () => []);

    public static List<CompGUIView> EnabledView_List => [.. _enabledView_List.Value];

    protected override void WhenEnabled()
    {
        _enabledView_List.Value.Add(this);
        Refresh();
    }

    protected override void WhenDisabled() => _enabledView_List.Value.Remove(this);

    public abstract void Refresh();

    public static void RefreshAll()
    {
        List<CompGUIView> views = _enabledView_List.Value;
        for (int i = 0; i < views.Count; i++) views[i].Refresh();
    }
}
