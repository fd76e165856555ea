/*
 * Opens an attempt at a daily boss step and makes it the current one in SubPlayerData_DailyBoss.
 * ActionItem_DailyBoss_Success and ActionItem_DailyBoss_Fail get no world or stage from their
 * caller and work on that state, so this action has to come before them. Each check stands ahead
 * of Apply_Start, so a refused entry changes nothing.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Enters a step of the daily boss. The ticket is spent by a success only.</summary>
public sealed class ActionItem_DailyBoss_Start : ClientActionItem
{
    public string worldId = "";
    public int stageIndex;
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughTicket, NotEnoughTeamPreset }

    public static ActionItem_DailyBoss_Start Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId, int p_StageIndex) =>
        Start(new ActionItem_DailyBoss_Start { worldId = p_WorldId, stageIndex = p_StageIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var dailyBoss = Get<SubPlayerData_DailyBoss>();
        // The pattern refuses an unknown world and also a world of another mode.
        if (Table.Get_SubTable<SubTable_World>().Get_Item(worldId) is not { modeId: ModeId.DailyBoss } world) return Error();
        if (Characters.Get_DataTeamPreset(worldId) is not { } team) return Error();
        // Only looks at the count; an attempt that is lost leaves the ticket for another try.
        if (dailyBoss.Get_ChallengeTicket().Count <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        if (team.Count < Characters.Get_UncommonEnterMinCount(world.modeId)) return Fail(out failType, FailType.NotEnoughTeamPreset);
        // The first change; it refuses a stage that does not exist.
        if (!dailyBoss.Apply_Start(worldId, stageIndex)) return Error();
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstDailyBossPlay);
        actionLog = new Log { worldId = worldId, stageIndex = stageIndex };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int stageIndex;
    }
}
