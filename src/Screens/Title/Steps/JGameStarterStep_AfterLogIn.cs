/*
 * Brings the player's data up to date after login, in one go without waiting a frame: the shop,
 * the offline reward, the auto-play asset, then the leagues. The changes are made by ActionItem
 * classes that get the same player and the same moment. Only an error in the offline reward keeps
 * the step from finishing.
 */
namespace ROzuredura;

/// <summary>Gives the player what has come due since he was here last.</summary>
public sealed partial class JGameStarterStep_AfterLogIn : JGameStarterStepBase
{
    private const string CampaignPresetId = "Campaign";

    [Template(nameof(JGameStarterStep_AfterLogIn))]
    private static Node Template() => new(nameof(JGameStarterStep_AfterLogIn)) { new JGameStarterStep_AfterLogIn() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        DateTime now = JTimer.Get_UTCNow();
        // Comes before the refresh, so that its changes already reach the alarms.
        Begin_ShopAlarms(player.Get_SubPlayerData<SubPlayerData_Shop>());
        ActionItem_Shop_RefreshAll.Run(player, now);
        if (!Give_OfflineReward(player, now))
        {
            JWWW.Show_FatalError();
            // Leaves without End_Step: the status stays Processing, so the starter keeps waiting
            // and does not load the game scene.
            yield break;
        }
        // Runs only for an asset that exists, has UseStopCharge off and is used up; a missing
        // asset does not match the pattern.
        if (player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay) is { UseStopCharge: false } hands
            && hands.LongFloatCount <= 0)
            ActionItem_AssetEnergy_StopCharge.Run(player, now, AssetId.Asset_AutoHandPlay, true);
        Prepare_Leagues(player, now);
        End_Step(JGameStarter.StepStatus.Finished);
    }

    /// <summary>False when the player must not go on.</summary>
    private static bool Give_OfflineReward(PlayerData p_PlayerData, DateTime p_Now)
    {
        // On the first login there has been no time away to reward.
        if (p_PlayerData.Get_SubPlayerData<SubPlayerData_Login>().LogInCount == 1) return true;
        var action = ActionItem_Campaign_OfflineReward.Run(p_PlayerData, p_Now);
        if (action is { actionResultType: ActionResultType.Success, campaign_OfflineReward_ResultInfo.getOfflineReward: true })
        {
            RulesLog.Info("Offline보상 지급 성공!");
            CompBattleController_Campaign.cached_ActionItem_Campaign_OfflineReward = action;
        }
        // Only Error stops the launch; other results pass, even when no reward was given.
        if (action.actionResultType != ActionResultType.Error) return true;
        RulesLog.Error("ActionItem_Campaign_OfflineReward Error!");
        return false;
    }

    /// <summary>Whoever never chose a team for a league fights with that of the campaign, and a battle that was cut off ends.</summary>
    private static void Prepare_Leagues(PlayerData p_PlayerData, DateTime p_Now)
    {
        var friendly = p_PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>();
        // Both must be false: a team copied before, or enough presets of the player's own, is left
        // alone.
        if (!friendly.copiedTeamPreset && !friendly.IsEnoughTeamPresetCount())
            ActionItem_FriendlyPVP_CopyDeck.Run(p_PlayerData, p_Now, CampaignPresetId);
        var ranking = p_PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        if (!ranking.copiedTeamPreset && !ranking.IsEnoughTeamPresetCount())
            ActionItem_RankingPVP_CopyDeck.Run(p_PlayerData, p_Now, CampaignPresetId);
        // An open battle is ended only once the count has reached the limit: with a limit of 5
        // this happens at a count of 5, not at 4.
        if (ranking.isBattle && ranking.battleCount >= p_PlayerData.table.Get_ConfigInt(ConfigId.RankingPVPMaxBattleCountPerUser))
            ActionItem_RankingPVP_AbnormalEnd.Run(p_PlayerData, p_Now);
    }
}
