/*
 * Three views of an energy: its count against the limit of what time refills, that limit alone,
 * and a state for whether it is reached. The base class hands each its asset through Show. The
 * first and the last also redraw when a count changes.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>How many there are, out of those that come by themselves.</summary>
public sealed class CompGUIViewAssetEnergyCountAndMaxCountByTime : CompGUIViewAsset<AssetEnergy>, IDataEventAssetCountable_CountChanged
{
    public Text text = null!;
    public LocalizedFormatter formatter = new("{0}/{1}");

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable) => Refresh();

    /// <summary>
    /// A count over the limit is written as it is, so 25 of 20 gives "25/20".
    /// </summary>
    protected override void Show(AssetEnergy p_Asset) => text.text = formatter.LocalizedFormat(p_Asset.Count, (long)p_Asset.MaxCountByTime);
}

/// <summary>How many come by themselves.</summary>
public sealed class CompGUIViewAssetEnergyMaxCountByTime : CompGUIViewAsset<AssetEnergy>
{
    public Text maxCountText = null!;
    public string format = "{0:N0}";

    /// <summary>
    /// The count plays no part in this text, so the view takes no count events.
    /// </summary>
    protected override void Show(AssetEnergy p_Asset) => maxCountText.text = string.Format(CultureInfo.CurrentCulture, format, p_Asset.MaxCountByTime);
}

/// <summary>Whether more are still to come.</summary>
public sealed class CompGUIViewAssetEnergyState : CompGUIViewAsset<AssetEnergy>, IDataEventAssetCountable_CountChanged
{
    public GUIState normalState = new(), fullCountByTimeState = new();

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable) => Refresh();

    /// <summary>
    /// Reaching the limit is already full: 19 of 20 is normal, 20 and 25 are full.
    /// </summary>
    protected override void Show(AssetEnergy p_Asset) => (p_Asset.Count < p_Asset.MaxCountByTime ? normalState : fullCountByTimeState).Apply();
}
