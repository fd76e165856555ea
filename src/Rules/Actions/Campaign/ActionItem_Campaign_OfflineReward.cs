/*
 * Pays the player for an absence by replaying the campaign march from a synced wallet. Run turns
 * down players without a clear, fills one shared result object, and reads the wallet before and
 * after Apply_March to learn what the march paid. Measure_Time has to come before the march, which
 * is handed the same result. Dragons come last and only once tutorial group 0 is complete, and the
 * log then copies the figures out of the result.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Settles the time in which nobody played: the campaign went on over stages that were cleared before.</summary>
public sealed partial class ActionItem_Campaign_OfflineReward : ClientActionItem
{
    private const int SecondsPerHour = 3600;

    [XmlIgnore] public Campaign_OfflineReward_ResultInfo campaign_OfflineReward_ResultInfo = new();

    public static ActionItem_Campaign_OfflineReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Campaign_OfflineReward(), p_PlayerData, p_ActionDateTime);

    /// <summary>
    /// A player without any world record counts as never cleared too, because null also fails the
    /// pattern. Only a record whose IsNeverCleared is false gives false here.
    /// </summary>
    public static bool Check_IsNeverCleared(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_DataWorldSuccess() is not { IsNeverCleared: false };

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Check_IsNeverCleared(playerData)) return Fail();
        string worldId = Campaign.CurrentWorldId;
        if (Table.Get_StageTotalInfo(worldId, 0) is not { } first || !Campaign.IsPaying(worldId)) return Error();

        Campaign_OfflineReward_ResultInfo result = campaign_OfflineReward_ResultInfo;
        playerData.SubPlayerData_Asset.Sync_SimulatePhase();
        result.assetMoneyId = Campaign.Simulate_Success_Pick_Reward(first.rewardRandomBoxId)!.assetId;
        result.specialAssetMoneyId = AssetId.Asset_CondensedMana;
        // Both counts are read after the sync and before the march, so the later difference holds
        // only what changed in between.
        result.prevAssetCount = Get_Count(result.assetMoneyId);
        result.prevSpecialAssetCount = Get_Count(result.specialAssetMoneyId);
        Measure_Time(result);
        Apply_March(worldId, result);
        // With 500 before and 740 after, 240 is reported. Taken before the dragons are added, so
        // nothing they change in the wallet gets in.
        result.appliedAssetCount = Get_Count(result.assetMoneyId) - result.prevAssetCount;
        if (Get<SubPlayerData_Quest>().IsCompleteTutorialGroup(0)) Apply_Add_Dragons(result);
        actionLog = new Log
        {
            worldId = worldId,
            getOfflineReward = result.getOfflineReward,
            clearedStageIndexStart = result.clearedStageIndexStart,
            clearedStageIndexEnd = result.clearedStageIndexEnd,
            repeatedLastStageCount = result.repeatedLastStageCount,
            multiplyOfflineEfficiency = result.multiplyOfflineEfficiency,
            multiplyOfflineMarchSpeed = result.multiplyOfflineMarchSpeed,
            realElapseTimeSec = result.realElapseTimeSec,
            trimElapseTimeSec = result.trimElapseTimeSec,
        };
        return Success();
    }

    private long Get_Count(string p_AssetId) => Assets.Get_Asset<AssetCountable>(p_AssetId)?.Count ?? 0;

    private void Measure_Time(Campaign_OfflineReward_ResultInfo p_Result)
    {
        // Integer division drops the broken second, so 59.9 seconds count as 59.
        p_Result.realElapseTimeSec = (actionDateTime - Campaign.LastCampaignDoneTime).Ticks / TimeSpan.TicksPerSecond;
        // The cast comes before the multiplication, so a large hour limit cannot overflow an int.
        // With a limit of 8 hours, an absence of 36000 seconds is cut to 28800, while the real
        // time stays as measured.
        p_Result.trimElapseTimeSec = Math.Min(
            p_Result.realElapseTimeSec,
            (long)Table.Get_ConfigInt(ConfigId.OfflineRewardTimeLimit) * SecondsPerHour);
        var abilities = Get<SubPlayerData_Ability>();
        // Abilities are held in percent and become factors here, so 200 turns into 2.
        p_Result.multiplyOfflineEfficiency = abilities.Get_Value1<DataAbility_OfflineEfficiency>() / 100;
        p_Result.multiplyOfflineMarchSpeed = abilities.Get_Value1<DataAbility_OfflineMarch>() / 100;
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public bool getOfflineReward;
        public int clearedStageIndexStart;
        public int clearedStageIndexEnd;
        public int repeatedLastStageCount;
        public LongFloat multiplyOfflineEfficiency;
        public LongFloat multiplyOfflineMarchSpeed;
        public long realElapseTimeSec;
        public long trimElapseTimeSec;
    }
}
