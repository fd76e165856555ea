/*
 * Writes the time until an energy's next unit, worked out anew from the UTC clock at each Refresh.
 * Between refreshes the text stands still.
 */
namespace ROzuredura;

/// <summary>How long until an energy has its next unit.</summary>
public sealed class CompGUIViewAssetEnergyRemaindTime : CompGUIViewAsset<AssetEnergy>, IDataEventAssetCountable_CountChanged
{
    public Text? remainedTimeText;
    public LocalizedFormatter? formatter;

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable) => Refresh();

    protected override void Show(AssetEnergy p_Asset)
    {
        LongFloat seconds = p_Asset.Get_RemainSec_ToCount_ForDisplay(JTimer.Get_UTCNow(), -1);
        string time = TimeUtil.Get_TimeString(seconds, TimeUtil.GetTimeStringType.Flexible);
        // Without a formatter the bare time string is shown.
        remainedTimeText?.text = formatter?.LocalizedFormat(time) ?? time;
    }
}
