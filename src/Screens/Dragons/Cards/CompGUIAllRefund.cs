namespace ROzuredura;

/// <summary>What the player gets back for a dragon that starts anew, sorted by what it was spent on, and the price.</summary>
public sealed class CompGUIAllRefund : Component
{
    public CompGUIAssetGroup? levelAssetGroup, evolutionAssetGroup, enhanceAssetGroup, servantAssetGroup, awakeningLevelAssetGroup, costAssetGroup;
    public List<Asset> levelAssets = [], evolutionAssets = [], enhanceAssets = [], servantAssets = [], awakeningLevelAssets = [], costAssets = [];

    public void Refresh()
    {
        levelAssetGroup?.Set(levelAssets);
        evolutionAssetGroup?.Set(evolutionAssets);
        enhanceAssetGroup?.Set(enhanceAssets);
        servantAssetGroup?.Set(servantAssets);
        awakeningLevelAssetGroup?.Set(awakeningLevelAssets);
        costAssetGroup?.Set(costAssets);
    }
}
