/*
 * Opens a battle at one stage of the active world boss. Run requires an active boss, a finished
 * tutorial, a record, a team and a stage that exists, and then compares the player's level and the
 * team size with what is needed. Only after that does it store the chosen stage and count the
 * entry.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Enters a stage of the world boss that is here now. It needs no ticket.</summary>
public sealed class ActionItem_WorldBoss_Start : ClientActionItem
{
    public int stageIndex;
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughPlayerLevel, NotEnoughTicket, NotEnoughTeamPreset }

    public static ActionItem_WorldBoss_Start Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_StageIndex) =>
        Start(new ActionItem_WorldBoss_Start { stageIndex = p_StageIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var worldBoss = Get<SubPlayerData_WorldBoss>();
        // Neither case has a FailType, so the caller gets a plain Error.
        if (!worldBoss.IsActiveWorldBoss(actionDateTime) || !Get<SubPlayerData_Quest>().IsCompleteTutorial()) return Error();
        if (worldBoss.GetDateRecord(worldBoss.worldBossId) is not { } record || Characters.Get_DataTeamPreset(TeamPresetId.WorldBoss) is not { } team)
            return Error();
        // A negative or too large index gives null here, so a stage outside the list is refused
        // without an exception.
        if (worldBoss.GetWorldBossInfo(worldBoss.worldBossId).worldBossConfigSubTableItem?.stageList.ElementAtOrDefault(stageIndex) is not { } stage)
            return Error();
        if (playerData.level < stage.needPlayerLevel) return Fail(out failType, FailType.NotEnoughPlayerLevel);
        if (team.Count < Characters.Get_UncommonEnterMinCount(ModeId.WorldBoss)) return Fail(out failType, FailType.NotEnoughTeamPreset);

        worldBoss.stageIndex = stageIndex;
        // Counts entries rather than results; ActionItem_WorldBoss_End counts wins and losses
        // separately in the same record.
        record.totalEnterCount++;
        actionLog = new Log { worldBossId = worldBoss.worldBossId, stageIndex = stageIndex };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldBossId = "";
        public int stageIndex;
    }
}
