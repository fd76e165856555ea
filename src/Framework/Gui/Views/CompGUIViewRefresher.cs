namespace ROzuredura;

/// <summary>Draws views anew four times a second, for what changes with time alone.</summary>
public sealed class CompGUIViewRefresher : Component
{
    public CompGUIView[] view_Array = [];

    private readonly UpdateInterval _updateInterval = new(0.25f);

    protected override void EachFrame()
    {
        if (!_updateInterval.IsOnTime(Stage.Current.Time.Real)) return;
        foreach (CompGUIView view in view_Array) view.Refresh();
    }
}
