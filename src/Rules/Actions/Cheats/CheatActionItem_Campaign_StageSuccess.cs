/*
 * Plays the clear of the current stage several times over without a battle. Run checks that the
 * world is open and pays, then lets a single CampaignClear apply stage after stage. Account level
 * and grade are refreshed once at the end, followed by one Invoke for the whole run. The fields
 * are copied from that same object.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Clears stages of the campaign one after the other, with all that they pay.</summary>
public sealed class CheatActionItem_Campaign_StageSuccess : CheatActionItem
{
    public int addStageCount;
    /// <summary>In tenths of a second.</summary>
    public short multipliedSuccessDuration;
    // What the last stage gave.
    [XmlIgnore] public AssetMoney? assetMoney;
    [XmlIgnore] public AssetMoney? assetMoney_FirstClear;
    [XmlIgnore] public AssetMoney? assetMoney_Bonus;
    [XmlIgnore] public AssetMoney? assetMoney_Special;
    [XmlIgnore] public bool isFirstClear;
    [XmlIgnore] public bool isGoddessLevelUp;
    [XmlIgnore] public bool isChallengeGradeUp;
    [XmlIgnore] public bool isUpdatedFarthestStage_ForAllWorld;
    [XmlIgnore] public bool isNewRecord;
    [XmlIgnore] public bool isFarthestClearedStage;

    public static CheatActionItem_Campaign_StageSuccess Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_AddStageCount, short p_MultipliedSuccessDuration) =>
        Start(
            new CheatActionItem_Campaign_StageSuccess { addStageCount = p_AddStageCount, multipliedSuccessDuration = p_MultipliedSuccessDuration },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var basic = Get<SubPlayerData_Basic>();
        if (!basic.Get_CampaignWorldOpen(Campaign.CurrentWorldId))
        {
            RulesLog.Error("아직 열리지 않은 월드 입니다.");
            return Error();
        }
        if (!Campaign.IsPaying(Campaign.CurrentWorldId)) return Error();

        // One action time serves for all the stages, so it is set once before the loop.
        Campaign.Apply_LastCampaignDoneTime(actionDateTime);
        var clear = new CampaignClear(Campaign);
        // A count of 0 or less clears nothing, yet the refresh and the Invoke below still run.
        for (int i = 0; i < addStageCount; i++) clear.Apply(multipliedSuccessDuration);
        isGoddessLevelUp = basic.Apply_Refresh_LevelUp();
        isChallengeGradeUp = basic.Apply_Refresh_ChallengeGrade();
        // Comes after the level refresh, as in the ordinary clear, so whoever is told finds the
        // new level.
        clear.Invoke(multipliedSuccessDuration);
        (assetMoney, assetMoney_FirstClear, assetMoney_Bonus, assetMoney_Special) =
            (clear.assetMoney, clear.assetMoney_FirstClear, clear.assetMoney_Bonus, clear.assetMoney_Special);
        (isFirstClear, isNewRecord, isFarthestClearedStage, isUpdatedFarthestStage_ForAllWorld) =
            (clear.isFirstClear, clear.isNewRecord, clear.isFarthestClearedStage, clear.isUpdatedFarthestStage_ForAllWorld);
        return Success();
    }
}
