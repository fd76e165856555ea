namespace ROzuredura;

/// <summary>How long until a ticket is charged again.</summary>
public sealed class CompGUIViewAssetOnTimeRemainTimeUntilCharging : CompGUIView, ISet<Asset>
{
    public Text? remainedTimeText;

    private AssetOnTime? _assetOnTime;

    public override void Refresh()
    {
        if (_assetOnTime == null) return;
        TimeSpan left = _assetOnTime.Get_RemainTimeUntilCharging(JTimer.Get_ServerLocalNow());
        remainedTimeText?.text = $"{left.Hours:00}{JTableManager.Get_String(Str_Word_Hour)} {left.Minutes:00}{JTableManager.Get_String(Str_Word_Minute)} {left.Seconds:00}{JTableManager.Get_String(Str_Word_Second)}";
    }

    public void Set(Asset p_T)
    {
        _assetOnTime = p_T as AssetOnTime;
        Refresh();
    }
}
