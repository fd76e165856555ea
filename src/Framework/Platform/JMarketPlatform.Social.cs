/*
 * Turns moments of play into log lines for scores and achievements. OnCreated subscribes
 * Contract_Event to the initialisation of player data, and Contract_Event in turn hooks the
 * handlers for campaign, comeback, tutorial and first dragons. The achievement handlers build an
 * id and pass it to Honour, which reports it at 100 through Social_ReportProgress. The campaign
 * handler also hands a power total to Social_LeaderBoard, which logs in the editor alone.
 */
namespace ROzuredura;

/// <summary>Moments that the game services of a store would honour. This client's store has none, so they are only noted.</summary>
public sealed partial class JMarketPlatform
{
    private const int LeaderBoardStep = 30;

    private static readonly int[] HonouredStages = [100, 1000, 2000];

    public static void Social_LeaderBoard(long p_Score)
    {
        if (Stage.Current.App.IsEditor) RulesLog.Info($"Social_LeaderBoard {p_Score}");
    }

    public static void Social_ReportProgress(string p_AchievementId, float p_Progress) => RulesLog.Info($"Social_ReportProgress {p_AchievementId} {p_Progress}");

    private void Contract_Event()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        // OnSuccess is static and outlives the player data, so it is taken off before it is put
        // on: a second initialisation would otherwise count each clear twice. Removing an absent
        // handler does nothing.
        ActionItem_Campaign_Success.OnSuccess -= OnCampaignSuccess;
        ActionItem_Campaign_Success.OnSuccess += OnCampaignSuccess;
        player.Get_SubPlayerData<SubPlayerData_Campaign>().OnApplied_Comeback += static (_, _, _) => Honour("achievement_comeback");
        player.Get_SubPlayerData<SubPlayerData_Quest>().OnApplied_TutorialAllComplete += OnTutorialAllComplete;
        foreach (DataCharacter dragon in player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter_List(CharacterType.Uncommon))
        {
            RarityId rarity = dragon.CharSubTableItem.rarityId;
            // Only dragons not yet owned get a handler, so those the player already had are not
            // honoured again at sign-in.
            if (!dragon.everHave && rarity is (RarityId.Epic or RarityId.Legendary)) dragon.OnApplied_FirstGet += _ => OnFirstGet(rarity);
        }
    }

    private static void OnTutorialAllComplete()
    {
        RulesLog.Info("OnApplied_TutorialAllComplete Socail report test!");
        Honour("achievement_tutorial_complete");
    }

    private static void OnFirstGet(RarityId p_Rarity)
    {
        RulesLog.Warning($"FirstGet{p_Rarity}Dragon");
        // The whole id is put in lower case, so Epic gives achievement_get_epic_dragon.
        Honour($"achievement_get_{p_Rarity}_dragon".ToLowerInvariant());
    }

    private static void OnCampaignSuccess(ActionItem_Campaign_Success p_Action)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        // The index counts from zero: index 29 is stage 30, the first to post a score.
        int stage = p_Action.stageIndex + 1;
        if (stage % LeaderBoardStep == 0)
            Social_LeaderBoard((long)(player.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetFromMode?.Get_TotalPowerAmount() ?? 0));
        // This stands after the score, so a repeated clear of stage 30 still posts one, while
        // achievements need a first clear of stage 100, 1000 or 2000.
        if (!p_Action.isFirstClear || !HonouredStages.Contains(stage)) return;
        string world = player.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentWorldId;
        string? attribute = player.table.Get_SubTable<SubTable_World>().Get_Item(world)?.mainAttributeId.ToLowerInvariant();
        Honour($"achievement_{attribute}_world_stage_{stage}_clear");
    }

    private static void Add_ToConsole()
    {
        Add("System", "DeleteDozaID", Color.Of(0xFF0000), DeleteDozaID);
        Add("Social", "LeaderBoard", Color.White, Social_ShowLeaderboardUI);
        Add("Social", "achievements", Color.White, Social_ShowAchievementsUI);
        // Calls the handler itself, so the achievement is reported without the tutorial being
        // played.
        Add("Social", "Complete Tut", Color.White, OnTutorialAllComplete);
        Add("Social", "LeaderBoard Set", Color.White, static () => Social_LeaderBoard(1000));

        static void Add(string p_Category, string p_Name, Color p_Color, Action p_Action) =>
            JCheater.Add(nameof(JMarketPlatform), p_Category, p_Name, p_Action, p_Color);
    }

    private static void Honour(string p_AchievementId) => Social_ReportProgress(p_AchievementId, 100);
}
