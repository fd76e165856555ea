/*
 * Writes the count of an asset in one of four forms, chosen by useUnit and useFormat. Set stores
 * the asset and draws it; a change event only draws it again, and only with receiveEvent.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>How many there are, in plain figures, with the asset's unit or in a format of the template's own.</summary>
public sealed class CompGUIViewAssetCount : CompGUIView, ISet<Asset>, IDataEventAssetCountable_CountChanged
{
    public Text? countText;
    public bool receiveEvent, useUnit, useFormat;
    public string format = "{0:N0}";

    private AssetCountable? _assetCountable;

    public override void Refresh()
    {
        if (_assetCountable == null) return;
        // A number obeys "{0:N0}", while a string with its unit passes through that format
        // unchanged.
        object count = useUnit ? _assetCountable.StrCountAndUnit : _assetCountable.Count;
        countText?.text = useFormat ? string.Format(CultureInfo.CurrentCulture, format, count)
            : useUnit ? _assetCountable.StrCountAndUnit : _assetCountable.Count.ToString("N0", CultureInfo.CurrentCulture);
    }

    public void Set(Asset? p_T)
    {
        // Null keeps the former asset and its text.
        if (p_T == null) return;
        _assetCountable = p_T as AssetCountable;
        Refresh();
    }

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable)
    {
        // The event's asset is not read; the text stays with the one given to Set.
        if (receiveEvent) Refresh();
    }
}
