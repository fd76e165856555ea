/*
 * Binds the three counters to the player's gold, gem and dragon stone once, at creation. The nodes
 * receive the asset objects themselves and not numbers, so no refresh is made here.
 */
namespace ROzuredura;

/// <summary>The wealth that the campaign earns.</summary>
public sealed partial class CompBattleUIAsset : BattleWidget
{
    public required Node goldIcon, gemIcon, dragonStoneIcon;

    protected override void WhenCreated()
    {
        SubPlayerData_Asset wallet = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;
        goldIcon.Set<Asset>(wallet.Get_Asset<AssetCountable>(AssetId.Asset_Gold)!);
        gemIcon.Set<Asset>(wallet.Get_Asset<AssetCountable>(AssetId.Asset_Gem)!);
        dragonStoneIcon.Set<Asset>(wallet.Get_Asset<AssetCountable>(AssetId.Asset_DragonStone)!);
    }
}
