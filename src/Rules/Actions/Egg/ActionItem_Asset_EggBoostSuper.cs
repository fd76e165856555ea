/*
 * Uses up one boost item to start or lengthen the super boost of the egg. The override Run checks
 * the remaining time, then the item, and both refusals end in a plain Fail without a reason.
 */
namespace ROzuredura;

/// <summary>The egg refills much faster for a while, for an item. A super boost that still runs gets longer, up to a limit.</summary>
public sealed class ActionItem_Asset_EggBoostSuper : ClientActionItem
{
    public const string BoostingSuperTag = "Super";

    public static ActionItem_Asset_EggBoostSuper Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Asset_EggBoostSuper(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        AssetEnergy egg = Assets.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        // Only a rest under the super tag is asked for. It is read before Apply_Boosting, which
        // receives the rest plus the new duration: 40 left and 60 bought make 100.
        int remain = egg.Get_BoostingRemainSec(BoostingSuperTag, actionDateTime);
        if (remain > Table.Get_ConfigInt(ConfigId.EggBoostSuperMaxTime)) return Fail();
        if (!Assets.IsEnough_Asset(AssetId.Asset_SuperEggBoost)) return Fail();

        Assets.Apply_Consume_Asset(AssetId.Asset_SuperEggBoost, 1, out _);
        int duration = Table.Get_ConfigInt(ConfigId.EggBoostSuperTime);
        egg.Apply_Boosting(Table.Get_ConfigLongFloat(ConfigId.EggBoostSuperAccelerate), actionDateTime, remain + duration, BoostingSuperTag);
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstEggBoostSuper);
        // The two parts are logged apart, so the duration that was applied is their sum.
        actionLog = new Log { prevDuration = remain, addDuration = duration };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int prevDuration;
        public int addDuration;
    }
}
