/*
 * Lengthens the egg's gem boost under the same tag as the paid action, so both share one remaining
 * time.
 */
namespace ROzuredura;

/// <summary>Boosts the egg as gems do, for nothing.</summary>
public sealed class CheatActionItem_EggBoost : CheatActionItem
{
    public bool isGem;

    public static CheatActionItem_EggBoost Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, bool p_Gem) =>
        Start(new CheatActionItem_EggBoost { isGem = p_Gem }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        AssetEnergy egg = Assets.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        int remain = egg.Get_BoostingRemainSec(ActionItem_Asset_EggBoostGem.BoostingGemTag, actionDateTime);
        if (remain > Table.Get_ConfigInt(ConfigId.EggBoostGemMaxTime)) return Fail();
        // The time left is added to the new time, so a boost is prolonged and not cut: 600 seconds
        // left and 1800 new give 2400.
        egg.Apply_Boosting(
            Table.Get_ConfigLongFloat(ConfigId.EggBoostGemAccelerate), actionDateTime, remain + Table.Get_ConfigInt(ConfigId.EggBoostGemTime),
            ActionItem_Asset_EggBoostGem.BoostingGemTag);
        return Success();
    }
}
