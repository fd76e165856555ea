namespace ROzuredura;

/// <summary>An asset in one line: "Gold 500".</summary>
public sealed class CompGUIViewAssetNameAndCount : CompGUIView, ISet<Asset>, IDataEventAssetCountable_CountChanged
{
    public required Text nameAndCountText;

    /// <summary>Only kinds that are counted say how many; one alone needs no number.</summary>
    public bool isSelective, isHideCountIfOne;

    public bool receiveEvent;

    private AssetCountable? _assetCountable;

    public override void Refresh()
    {
        if (_assetCountable is not { } asset) return;
        bool isCounted = (!isSelective || asset.IsNameAndCount) && !(isHideCountIfOne && asset.Count == 1);
        nameAndCountText.text = isCounted ? $"{asset.AssetName} {asset.StrCountAndUnit}" : asset.AssetName;
    }

    public void Set(Asset? p_T)
    {
        if (p_T == null) return;
        _assetCountable = p_T as AssetCountable;
        Refresh();
    }

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable)
    {
        if (receiveEvent) Refresh();
    }
}
