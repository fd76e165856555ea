/*
 * Sells an egg boost for gems and lengthens a gem boost that is still running. The override Run
 * reads the remaining seconds, checks the limit and then the price, pays, and applies the sum of
 * rest and new duration.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The egg refills faster for a while, for gems. A gem boost that still runs gets longer, up to a limit.</summary>
public sealed class ActionItem_Asset_EggBoostGem : ClientActionItem
{
    public const string BoostingGemTag = "Gem";

    [XmlIgnore] public long notEnoughGemCount;

    public static ActionItem_Asset_EggBoostGem Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Asset_EggBoostGem(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        AssetEnergy egg = Assets.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        int remain = egg.Get_BoostingRemainSec(BoostingGemTag, actionDateTime);
        // The limit is held against the rest before the purchase. With a limit of 100 and a
        // duration of 60, a rest of 100 passes and becomes 160, while 101 fails.
        if (remain > Table.Get_ConfigInt(ConfigId.EggBoostGemMaxTime)) return Fail();
        int cost = Table.Get_ConfigInt(ConfigId.EggBoostGemCost);
        // The missing amount, never below zero: a cost of 30 with 12 gems gives 18. It stays 0
        // when the limit was the reason to fail.
        notEnoughGemCount = Math.Max(cost - Assets.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Count, 0);
        if (notEnoughGemCount > 0) return Fail();

        Assets.Apply_Consume_Asset(AssetId.Asset_Gem, cost, out _);
        int duration = Table.Get_ConfigInt(ConfigId.EggBoostGemTime);
        egg.Apply_Boosting(Table.Get_ConfigLongFloat(ConfigId.EggBoostGemAccelerate), actionDateTime, remain + duration, BoostingGemTag);
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstEggBoostGem);
        actionLog = new Log { prevDuration = remain, addDuration = duration };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int prevDuration;
        public int addDuration;
    }
}
