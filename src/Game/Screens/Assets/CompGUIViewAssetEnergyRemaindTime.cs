/*
 * Shows the time left until an energy gains its next unit, worked out anew whenever an asset is
 * set or its count changes.
 */
namespace ROzuredura;

/// <summary>How long until an energy has its next unit.</summary>
public sealed class CompGUIViewAssetEnergyRemaindTime : CompGUIView, ISet<Asset>, IDataEventAssetCountable_CountChanged
{
    public Text? remainedTimeText;
    public LocalizedFormatter? formatter;

    private AssetEnergy? _assetEnergy;

    public override void Refresh()
    {
        // Without an energy the method leaves at once, so the text keeps whatever it showed
        // before.
        if (_assetEnergy == null) return;
        string time = TimeUtil.Get_TimeString(
            _assetEnergy.Get_RemainSec_ToCount_ForDisplay(JTimer.Get_UTCNow(), -1),
            TimeUtil.GetTimeStringType.Flexible);
        remainedTimeText?.text = formatter?.LocalizedFormat(time) ?? time;
    }

    public void Set(Asset p_T)
    {
        // An asset of another kind becomes null here, which turns the following Refresh into a
        // no-op.
        _assetEnergy = p_T as AssetEnergy;
        Refresh();
    }

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable) => Refresh();
}
