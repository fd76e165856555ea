/*
 * Closes a world boss battle with a win or a loss. Run makes sure that the boss is active and that
 * its record, the team and the stage's reward exist, and then either hands over to Apply_Win or
 * counts the loss. Apply_Win updates the record, schedules the next boss and pays the reward.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Settles the battle against the world boss. A beaten one makes room for another, some hours later.</summary>
public sealed class ActionItem_WorldBoss_End : ClientActionItem
{
    public int stageIndex;
    public bool isWin;
    [XmlIgnore] public List<Asset> addedAssetList = [];
    /// <summary>
    /// Filled by a win only; after a loss it stays empty, like addedAssetList.
    /// </summary>
    [XmlIgnore] public Dictionary<string, (int prevPoint, int addPoint)> stackPointChangeInfoDic = [];

    public static ActionItem_WorldBoss_End Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_StageIndex, bool p_IsWin) =>
        Start(new ActionItem_WorldBoss_End { stageIndex = p_StageIndex, isWin = p_IsWin }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var worldBoss = Get<SubPlayerData_WorldBoss>();
        // The record is fetched while worldBossId still names the boss that was fought, because a
        // win replaces that id.
        if (!worldBoss.IsActiveWorldBoss(actionDateTime) || worldBoss.GetDateRecord(worldBoss.worldBossId) is not { } record) return Error();
        if (Characters.Get_DataTeamPreset(TeamPresetId.WorldBoss) is not { } team) return Error();
        // An index outside the list gives null instead of an exception, so it ends in Error just
        // like a stage without a reward box.
        if (worldBoss.GetWorldBossInfo(worldBoss.worldBossId).worldSubTableItem?.areaInfo_List.ElementAtOrDefault(stageIndex) is not { randomBoxId: { } rewardId })
            return Error();
        if (Value(rewardId, 1) is not { } reward) return Error();

        if (isWin) Apply_Win(worldBoss, record, team, reward);
        else record.totalLoseCount++;
        actionLog = new Log { worldBossId = worldBoss.worldBossId, stageIndex = stageIndex, isWin = isWin };
        return Success();
    }

    private void Apply_Win(SubPlayerData_WorldBoss p_WorldBoss, DataWorldBossRecord p_Record, DataTeamPreset p_Team, Asset p_Reward)
    {
        // Only a higher stage replaces the best team: with a best of 3, another win at 3 raises
        // totalWinCount and nothing else in the record.
        if (stageIndex > p_Record.bestStageIndex)
        {
            p_Record.bestStageIndex = stageIndex;
            p_Record.bestCharIdList = p_Team.CharacterId_List;
        }
        p_Record.totalWinCount++;
        // Time, id and phase move on together; they describe the next boss, which becomes active
        // at the time set here.
        p_WorldBoss.activeUtcTime = p_WorldBoss.GetNextActiveUtcTime(actionDateTime);
        p_WorldBoss.worldBossId = p_WorldBoss.GetNextId();
        p_WorldBoss.phase++;
        Get<SubPlayerData_StackBonus>().Apply_TryAddByTerms(StackBonusTermsType.WorldBossClear, 1, out stackPointChangeInfoDic);
        addedAssetList = Apply_Add(p_Reward);
    }

    public sealed class Log : ActionLog
    {
        public string worldBossId = "";
        public int stageIndex;
        public bool isWin;
    }
}
