/*
 * Records a lost attempt at the daily boss. SubPlayerData_DailyBoss applies the failure, and the
 * log then names the world and stage it holds as current. The caller passes no world, so the
 * attempt must have been started before.
 */
namespace ROzuredura;

public sealed class ActionItem_DailyBoss_Fail : ClientActionItem
{
    /// <summary>In tenths of a second.</summary>
    public short multipliedDuration;

    public static ActionItem_DailyBoss_Fail Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, short p_MultipliedDuration) =>
        Start(new ActionItem_DailyBoss_Fail { multipliedDuration = p_MultipliedDuration }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var dailyBoss = Get<SubPlayerData_DailyBoss>();
        dailyBoss.Apply_Fail();
        actionLog = new Log { worldId = dailyBoss._currentWorldId, stageIndex = dailyBoss._currentStageIndex };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int stageIndex;
    }
}
