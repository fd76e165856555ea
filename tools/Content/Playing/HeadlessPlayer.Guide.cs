namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    private const double GuidedHours = 2;

    /// <summary>The content that a task leads to.</summary>
    public static readonly IReadOnlyDictionary<string, string> Lessons = new Dictionary<string, string>
    {
        ["TamingSuccess"] = "Search", ["Research"] = "Search", ["Catch"] = "Search", ["LevelUpArtifact"] = "Artifact", ["SearchArtifact"] = "Artifact",
        ["UnlockGoddessShopItem"] = "Lab", ["EnterDailyBoss"] = "DailyBoss", ["ClearDailyBoss"] = "DailyBoss", ["DealBossAchieveDeal"] = "DealBoss",
        ["Comeback"] = "Comeback", ["TakeMission"] = "DailyQuest", ["TakeAchievement"] = "Achievement", ["BuyShopItem"] = "Shop", ["LevelUpCloth"] = "GoddessCloth",
        ["ShowMarketItem"] = "SecretMarket", ["JoinGuild"] = "Guild", ["GuildBoss"] = "Guild", ["Bind"] = "Servant",
        ["AwakeningLevelUp"] = "Awakening", ["EnterJourney"] = "Journey", ["FriendlyPVP"] = "FriendlyPVP", ["RankingPVP"] = "RankingPVP",
    };

    /// <summary>The content that the guide leads to, open also to somebody who keeps to the road.</summary>
    private string _askedContentId = "";

    /// <summary>On the first evening he waits until the guide shows him what a place is for.</summary>
    private bool IsStillToBeShown(string contentId) => Diary.PlayedHours < GuidedHours && Player.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Values
        .OfType<QuestInfo_Tutorial>().FirstOrDefault(quest => Lessons.GetValueOrDefault(TermsOf(quest)) == contentId) is { IsOpen: false };

    private string TermsOf(QuestInfo quest) => _table.Get_SubTable<SubTable_Quest>().Get_Item(quest.QuestId)!.termsName;

    /// <summary>Does once what the guide asks for in a screen.</summary>
    private void FollowGuide()
    {
        if (Player.Get_SubPlayerData<SubPlayerData_Quest>().Get_CurrentTutorialInfo() is not { IsOpen: true, IsTermsComplete: false } quest) return;
        SubTableItem_Quest row = _table.Get_SubTable<SubTable_Quest>().Get_Item(quest.QuestId)!;
        switch (row.termsName)
        {
            case "UncommonDragonLevel": Teach(quest, row.paramInt); break;
            case "UnlockGoddessShopItem": ActionItem_Goddess_ShopItemLevelUp.Run(Player, Now, row.paramString); break;
            case "TakeLevelReward": ActionItem_Basic_TakeGoddessLevelReward.Run(Player, Now); break;
            case "BuyShopItem": ActionItem_Shop_Buy.Run(Player, Now, "shop_item_gold_1", ""); break;
            case "LevelUpCloth":
                ActionItem_GoddessCloth_LevelUp.Run(Player, Now, Player.Get_SubPlayerData<SubPlayerData_GoddessCloth>().dressedClothId);
                break;
            case "ShowMarketItem":
                ActionItem_SecretMarket_ShowItem.Run(Player, Now, Player.Get_SubPlayerData<SubPlayerData_SecretMarket>().dataSecretMarketItem_Dic.Keys.First());
                break;
            case "EnterDailyBoss" or "ClearDailyBoss": Visit("DailyBoss", FightDailyBosses); break;
            case "DealBossAchieveDeal": Visit("DealBoss", FightDuels); break;
            case "EnterJourney": Visit("Journey", Travel); break;
            case "TamingSuccess" or "Research" or "Catch": TameDragons(); break;
            case "SearchArtifact": SearchArtifacts(); break;
            case "JoinGuild" or "GuildBoss" when Neighbours != null: VisitGuild(Neighbours); break;
            case "RankingPVP" when Neighbours != null: FightLeague(Neighbours); break;
            case "BoostEgg": WarmEggs(); break;
            case "ChangeNickName" when !_hasServer: ServerActionItem_Nickname.Run(Player, Now, "Keeper"); break;
            case "TakeGrowthReward": Visit("Shop", GoShopping); break;
            case "JoinGuild" or "GuildBoss" or "RankingPVP" or "ReadNotice" when !_hasServer && Neighbours == null: PretendCompany(row.termsName); break;
            case "FriendlyPVP" when !_hasServer: PretendCompany(row.termsName); break;
        }
    }

    /// <summary>Those who are nearest to the level come first.</summary>
    private void Teach(QuestInfo quest, int level)
    {
        foreach (DataCharacter dragon in GetBestDragons().Take((int)quest.TermsCount))
            while (dragon.Level < level && ActionItem_Character_LevelUp.Run(Player, Now, dragon.characterId).actionResultType == ActionResultType.Success) { }
    }

    private void Visit(string contentId, Action enter)
    {
        _askedContentId = contentId;
        enter();
        _askedContentId = "";
    }

    /// <summary>Without a server nobody else is there, so he joins an empty guild and fights his own reflection.</summary>
    private void PretendCompany(string termsName)
    {
        switch (termsName)
        {
            case "JoinGuild":
                GuildInfo guild = default;
                guild.Init();
                guild.uid = 1;
                ServerActionItem_Guild_RefreshGuildInfo.Run(Player, Now, guild, 0);
                break;
            case "GuildBoss":
                ServerActionItem_Guild_Boss_ChangeSeason.Run(Player, Now, "Alone");
                ServerActionItem_Guild_Boss_End.Run(Player, Now, 0, 0);
                break;
            case "ReadNotice":
                ServerActionItem_Notice_Add.Run(Player, Now, "Alone", "", "English", Now);
                break;
            default:
                if (GetBestDragons().Count >= LeagueDragons) FightReflection(termsName == "RankingPVP");
                break;
        }
    }

    private void FightReflection(bool isRanked)
    {
        Form(TeamPresetId.RankingPVP_0);
        Form(TeamPresetId.RankingPVP_1, skip: LeagueDragons / 2);
        NetDataPVPDeck deck = Player.Get_SubPlayerData<SubPlayerData_RankingPVP>().Create_NetDataPVPDeck();
        var record = DataBattleRecord.Create(true, 30, Now, deck, deck);
        if (isRanked)
        {
            ServerActionItem_RankingPVP_DailySeasonReset.Run(Player, Now, -1, -1, default, new() { seasonId = "Alone", leagueId = "League_Bottom" }, true);
            if (ActionItem_RankingPVP_Start.Run(Player, Now, deck, deck, 0, 0, [], [], [], false, false).actionResultType != ActionResultType.Success) return;
        }
        Pass(30);
        if (isRanked) ActionItem_RankingPVP_End.Run(Player, Now, record);
        else ActionItem_FriendlyPVP_End.Run(Player, Now, record);
    }
}
