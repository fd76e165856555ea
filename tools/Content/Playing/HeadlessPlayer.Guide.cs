namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>The content that the guide leads to, open also to somebody who keeps to the road.</summary>
    private string _askedContentId = "";

    /// <summary>Does once what the guide asks for in a screen.</summary>
    private void FollowGuide()
    {
        if (Player.Get_SubPlayerData<SubPlayerData_Quest>().Get_CurrentTutorialInfo() is not { IsOpen: true, IsTermsComplete: false } quest) return;
        SubTableItem_Quest row = _table.Get_SubTable<SubTable_Quest>().Get_Item(quest.QuestId)!;
        switch (row.termsName)
        {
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
            case "JoinGuild" or "FriendlyPVP" or "RankingPVP" when !_hasServer && (Neighbours == null || row.termsName == "FriendlyPVP"): PretendCompany(row.termsName); break;
        }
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
        if (termsName == "JoinGuild")
        {
            GuildInfo guild = default;
            guild.Init();
            guild.uid = 1;
            ServerActionItem_Guild_RefreshGuildInfo.Run(Player, Now, guild, 0);
            return;
        }
        if (GetBestDragons().Count < LeagueDragons) return;
        NetDataPVPDeck deck = Player.Get_SubPlayerData<SubPlayerData_RankingPVP>().Create_NetDataPVPDeck();
        var record = DataBattleRecord.Create(true, 30, Now, deck, deck);
        Pass(30);
        if (termsName == "FriendlyPVP") ActionItem_FriendlyPVP_End.Run(Player, Now, record);
        else Player.Get_SubPlayerData<SubPlayerData_RankingPVP>().totalWinCount++;
    }
}
