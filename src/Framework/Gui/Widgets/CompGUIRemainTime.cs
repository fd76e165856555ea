namespace ROzuredura;

/// <summary>Tells how long it is until a moment. When that has come it keeps its last words.</summary>
public sealed class CompGUIRemainTime : Component
{
    public Text? remainTimeText;
    public DateTime targetTime;

    private readonly UpdateInterval _refreshInterval = new(0.25f);

    protected override void EachFrame()
    {
        if (_refreshInterval.IsOnTime(Stage.Current.Time.Real)) Refresh();
    }

    public void Refresh()
    {
        DateTime now = JTimer.IsNull ? RulesHost.Current.Surroundings.UtcNow : JTimer.Get_UTCNow();
        if (targetTime > now) remainTimeText?.text = (targetTime - now).ToRemainTime(JTableManager.RootTable!);
    }
}
