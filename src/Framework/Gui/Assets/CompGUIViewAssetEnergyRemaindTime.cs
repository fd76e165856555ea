namespace ROzuredura;

/// <summary>How long until an energy has its next unit.</summary>
public sealed class CompGUIViewAssetEnergyRemaindTime : CompGUIView, ISet<Asset>, IDataEventAssetCountable_CountChanged
{
    public Text? remainedTimeText;
    public LocalizedFormatter? formatter;

    /// <summary>Nothing is said when no more comes by itself.</summary>
    public bool isHiddenWhenFull;

    private AssetEnergy? _assetEnergy;

    public override void Refresh()
    {
        if (_assetEnergy == null) return;
        LongFloat seconds = _assetEnergy.Get_RemainSec_ToCount_ForDisplay(JTimer.Get_UTCNow(), -1);
        if (isHiddenWhenFull) remainedTimeText?.Node.SetActive(seconds > 0);
        string time = TimeUtil.Get_TimeString(seconds, TimeUtil.GetTimeStringType.Flexible);
        remainedTimeText?.text = formatter?.LocalizedFormat(time) ?? time;
    }

    public void Set(Asset p_T)
    {
        _assetEnergy = p_T as AssetEnergy;
        Refresh();
    }

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable) => Refresh();
}
