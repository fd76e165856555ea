/*
 * Plays a daily boss step from start to reward in a single action, without a battle. Run validates
 * the world, the record, the ticket, the team and the step, and only then starts the step, spends
 * the ticket, books a success and takes the reward. The order matters, because Apply_Success and
 * Apply_Take_Reward get no world or stage and rely on the step that Apply_Start has made current.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Sweeps a step of the daily boss whose next step is cleared too.</summary>
public sealed class ActionItem_DailyBoss_ImmediateSuccess : ContentActionItem
{
    /// <summary>
    /// Stands in for a measured clear time; in the unit that ActionItem_DailyBoss_Success uses, it
    /// is 0.1 seconds.
    /// </summary>
    private const short ClearDuration = 1;

    public string worldId = "";
    public int stageIndex;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAssets = [];

    public enum FailType { NotEnoughTicket, NotEnoughTeamPreset, NeedToClearNextStep, LastStep }

    public static ActionItem_DailyBoss_ImmediateSuccess Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId, int p_StageIndex) =>
        Start(new ActionItem_DailyBoss_ImmediateSuccess { worldId = p_WorldId, stageIndex = p_StageIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var dailyBoss = Get<SubPlayerData_DailyBoss>();
        AssetEnergy ticket = dailyBoss.Get_ChallengeTicket();
        if (Table.Get_SubTable<SubTable_World>().Get_Item(worldId) is not { } world || Characters.Get_DataTeamPreset(worldId) is not { } team)
            return Error();
        if (Table.Get_SubTable<SubTable_DailyBossAttribute>().Get_Item(world.mainAttributeId) is not { } attribute) return Error();
        if (dailyBoss.Get_DataDailyBossWorldSuccess(worldId) is not { } record) return Error();
        if (ticket.Count <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        if (team.Count < Characters.Get_UncommonEnterMinCount(world.modeId)) return Fail(out failType, FailType.NotEnoughTeamPreset);
        // Step indexes start at 0, so with a maxStepCount of 10 the last step is 9. It is tested
        // before the next check because a last step has no next one that the player could be asked
        // to clear.
        if (stageIndex + 1 == attribute.maxStepCount) return Fail(out failType, FailType.LastStep);
        // The farthest cleared step itself cannot be swept: with a farthest index of 5, steps 0 to
        // 4 pass and 5 is refused.
        if (stageIndex >= record.farthestSuccessStageIndex) return Fail(out failType, FailType.NeedToClearNextStep);
        // The first change; it refuses a stage that does not exist.
        if (!dailyBoss.Apply_Start(worldId, stageIndex)) return Error();

        // The count was checked above and nothing has spent a ticket since, so the result is not
        // looked at.
        Assets.Apply_Consume_Asset(ticket.assetId, 1, out _);
        dailyBoss.Apply_Success(ClearDuration, out _, out _);
        addedAssets = dailyBoss.Apply_Take_Reward()!;
        Apply_GuildReward("DailyBossClear");
        Apply_StackBonus(StackBonusTermsType.DailyBossClear);
        actionLog = new Log { worldId = worldId, stageIndex = stageIndex };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int stageIndex;
    }
}
