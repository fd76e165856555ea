using System.Globalization;

namespace ROzuredura;

/// <summary>Icon and plain count of an asset id. Whoever sets it asks for the new picture.</summary>
public sealed class CompGUIAssetIcon : Component, ISet<Asset>
{
    public Image? assetIcon;
    public Text? countText;
    public string assetId = "";
    public long count;

    public void Set(Asset p_T)
    {
        assetId = p_T.assetId;
        count = (p_T as AssetCountable)?.Count ?? 0;
    }

    /// <summary>As many as the player has.</summary>
    public void Collect(string p_AssetId)
    {
        assetId = p_AssetId;
        Collect();
    }

    public void Collect() => count = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(assetId)?.Count ?? 0;

    public void Refresh()
    {
        assetIcon?.sprite = ResourceManager.GetSprite_AssetIcon(assetId);
        countText?.text = count.ToString(CultureInfo.InvariantCulture);
    }
}
