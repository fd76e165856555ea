/*
 * Makes the player obey the tutorial. The current task is either carried out directly, as often as
 * it is asked for, or its guide id is looked at once. Methods of the ordinary errands do the work,
 * entered through a wrapper that notes which content was asked for while they run. The same task
 * table also tells which places are still to be shown during the first hours.
 */
namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>
    /// Within these hours a place counts as still to be shown if the first tutorial quest that
    /// leads to it is not open yet. A place without such a quest is never held back, nor is any
    /// place once the hours are over.
    /// </summary>
    private const double GuidedHours = 2;

    /// <summary>The content that the arrows of a task lead to.</summary>
    public static readonly IReadOnlyDictionary<string, string> Lessons = new Dictionary<string, string>
    {
        ["Guide_Taming"] = "Search", ["Guide_Search"] = "Search", ["Guide_Catch"] = "Search",
        ["Guide_Artifact"] = "Artifact", ["Guide_ArtifactSearch"] = "Artifact", ["Guide_Lab"] = "Lab",
        ["Guide_DailyBoss"] = "DailyBoss", ["Guide_DealBoss"] = "DealBoss", ["Guide_Comeback"] = "Comeback",
        ["Guide_DailyQuest"] = "DailyQuest", ["Guide_Achievement"] = "Achievement", ["Guide_Shop"] = "Shop",
        ["Guide_Wardrobe"] = "GoddessCloth", ["Guide_SecretMarket"] = "SecretMarket", ["Guide_Guild"] = "Guild", ["Guide_GuildBoss"] = "Guild",
        ["Guide_Companion"] = "Servant", ["Guide_Journey"] = "Journey", ["Guide_FriendlyPVP"] = "FriendlyPVP", ["Guide_RankingPVP"] = "RankingPVP",
    };

    /// <summary>The content that the guide leads to, open also to somebody who keeps to the road.</summary>
    private string _askedContentId = "";

    /// <summary>
    /// The last quest whose place was looked at. It keeps the look from being repeated on each call
    /// while the same task stays unfinished.
    /// </summary>
    private string _shownQuestId = "";

    /// <summary>On the first evening he waits until the guide shows him what a place is for.</summary>
    private bool IsStillToBeShown(string contentId) => Diary.PlayedHours < GuidedHours && Player.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Values
        .OfType<QuestInfo_Tutorial>().FirstOrDefault(quest => Lessons.GetValueOrDefault(RowOf(quest).guideId) == contentId) is { IsOpen: false };

    private SubTableItem_Quest RowOf(QuestInfo quest) => _table.Get_SubTable<SubTable_Quest>().Get_Item(quest.QuestId)!;

    /// <summary>Does what the guide asks for in a screen, and looks once at a place that it only points to.</summary>
    private void FollowGuide()
    {
        // Nothing to do without a current task, or when its terms are met and just the reward is
        // left to claim.
        if (Player.Get_SubPlayerData<SubPlayerData_Quest>().Get_CurrentTutorialInfo() is not { IsOpen: true, IsTermsComplete: false } quest) return;
        SubTableItem_Quest row = RowOf(quest);
        // These cases return before the quest is marked as shown, so they are tried again on each
        // call until the terms are met. With a server the nickname case does not match, and that
        // task falls through to the single look below.
        switch (row.termsName)
        {
            case "UncommonDragonLevel": Teach(quest, row.paramInt); return;
            case "UnlockGoddessShopItem": ActionItem_Goddess_ShopItemLevelUp.Run(Player, Now, row.paramString); return;
            case "EnterDailyBoss" or "ClearDailyBoss": Visit("DailyBoss", FightDailyBosses); return;
            case "DealBossAchieveDeal": Visit("DealBoss", FightDuels); return;
            case "TamingSuccess" or "Research" or "Catch": TameDragons(); return;
            case "ChangeNickName" when !_hasServer: ServerActionItem_Nickname.Run(Player, Now, "Keeper"); return;
        }
        if (_shownQuestId == row.questId) return;
        // Marked before the look, so a look that achieves nothing is not tried again for this
        // quest.
        _shownQuestId = row.questId;
        Look(row.guideId);
    }

    /// <summary>
    /// Performs one typical action of the place and ignores whether it succeeds. An unknown guide
    /// id does nothing, and so do guild and league without neighbours.
    /// </summary>
    private void Look(string guideId)
    {
        switch (guideId)
        {
            case "Guide_LevelReward": ActionItem_Basic_TakeGoddessLevelReward.Run(Player, Now); break;
            case "Guide_Shop": ActionItem_Shop_Buy.Run(Player, Now, "shop_item_gold_1", ""); break;
            case "Guide_Wardrobe":
                ActionItem_GoddessCloth_LevelUp.Run(Player, Now, Player.Get_SubPlayerData<SubPlayerData_GoddessCloth>().dressedClothId);
                break;
            case "Guide_SecretMarket":
                // Takes whichever item comes first; the market must hold at least one, or First
                // throws.
                ActionItem_SecretMarket_ShowItem.Run(Player, Now, Player.Get_SubPlayerData<SubPlayerData_SecretMarket>().dataSecretMarketItem_Dic.Keys.First());
                break;
            case "Guide_Journey": Visit("Journey", Travel); break;
            case "Guide_ArtifactSearch": SearchArtifacts(); break;
            case "Guide_Guild" or "Guide_GuildBoss" when Neighbours != null: VisitGuild(Neighbours); break;
            case "Guide_RankingPVP" when Neighbours != null: FightLeague(Neighbours); break;
            case "Guide_EggBoost": WarmEggs(); break;
            case "Guide_Growth": Visit("Shop", GoShopping); break;
        }
    }

    /// <summary>Those who are nearest to the level come first.</summary>
    private void Teach(QuestInfo quest, int level)
    {
        // As many dragons as the task counts: for two at level 20, the best two are raised to 20
        // each. A refusal ends the turn of that dragon, and the next one still gets his.
        foreach (DataCharacter dragon in GetBestDragons().Take((int)quest.TermsCount))
            while (dragon.Level < level && ActionItem_Character_LevelUp.Run(Player, Now, dragon.characterId).actionResultType == ActionResultType.Success) { }
    }

    /// <summary>
    /// The id holds just while the visit runs. One id is kept at a time, so a visit within a visit
    /// would clear the outer one.
    /// </summary>
    private void Visit(string contentId, Action enter)
    {
        _askedContentId = contentId;
        enter();
        _askedContentId = "";
    }
}
