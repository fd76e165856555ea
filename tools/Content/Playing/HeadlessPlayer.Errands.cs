namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>What a player looks after every few minutes.</summary>
    public void RunErrands()
    {
        if (!_hasServer) ServerActionItem_LogIn_RefreshConnection.Run(Player, Now, Now, false);
        ActionItem_Asset_EnergyRefreshAll.Run(Player, Now);
        ClaimQuests();
        ClaimGifts();
        TameDragons();
        SearchArtifacts();
        GoShopping();
        BrowseMarket();
        WarmEggs();
        FightDailyBosses();
        FightDuels();
        Travel();
    }

    private void ClaimQuests()
    {
        var quests = Player.Get_SubPlayerData<SubPlayerData_Quest>();
        bool hasClaimed = true;
        while (hasClaimed)
        {
            hasClaimed = false;
            foreach (QuestInfo quest in quests.QuestInfo_Dic.Values.Where(quest => quest is { IsOpen: true, IsTermsComplete: true, IsComplete: false }).ToList())
            {
                if (ActionItem_Quest_TakeReward.Run(Player, Now, quest.QuestId).actionResultType != ActionResultType.Success) continue;
                if (quest is QuestInfo_Tutorial or QuestInfo_Recapture) Diary.Tell($"quest {quest.QuestId}");
                hasClaimed = true;
            }
        }
        if (quests.IsTakableRecaptureGroupReward()) ActionItem_QuestRecapture_TakeReward.Run(Player, Now);
    }

    private void ClaimGifts()
    {
        Diary.Tell($"level {Basic.Level}");
        while (!StaysInCampaign && Basic is { IsTakedAllReward: false, IsEnoughGoddessLevelForTakeReward: true }
            && ActionItem_Basic_TakeGoddessLevelReward.Run(Player, Now).actionResultType == ActionResultType.Success) { }
        foreach (SubTableItem_ContentUnlock row in _table.Get_SubTable<SubTable_ContentUnlock>().tableItem_Dic.Values)
            if (Knows(row.contentId)) Diary.Tell($"content {row.contentId}");
        foreach (SubTableItem_StackBonusConfig row in _table.Get_SubTable<SubTable_StackBonusConfig>().tableItem_Dic.Values)
            while (ActionItem_StackBonus_PickReward.Run(Player, Now, row.id).actionResultType == ActionResultType.Success) { }
        if (!Knows("Attendance")) return;
        ActionItem_AttendanceNew_Check.Run(Player, Now);
        foreach (string id in Player.Get_SubPlayerData<SubPlayerData_AttendanceNew>().dataAttendanceDic.Keys.ToList())
            for (int i = 0; i < 7 && ActionItem_AttendanceNew_TakeReward.Run(Player, Now, id).actionResultType == ActionResultType.Success; i++) { }
    }

    private void TameDragons()
    {
        if (!Knows("Search")) return;
        var search = Player.Get_SubPlayerData<SubPlayerData_SearchDragon>();
        do
        {
            for (int i = 0; i < search.DataTaming_List.Count; i++)
                while (search.DataTaming_List[i] is { isTamed: false, remainTamingCount: > 0 } find)
                {
                    ActionItem_Character_Taming.Run(Player, Now, i);
                    if (find.isTamed) Meet(Dragons.Get_DataCharacter(find.characterId)!);
                }
            foreach (DataTaming find in search.DataTaming_List.Where(find => !find.isTamed).ToList())
                if (ActionItem_Character_Catch.Run(Player, Now, find.characterId).actionResultType == ActionResultType.Success)
                    Meet(Dragons.Get_DataCharacter(find.characterId)!);
        }
        while (ActionItem_Character_Search.Run(Player, Now).actionResultType == ActionResultType.Success);
    }

    private void SearchArtifacts()
    {
        if (!Knows("Artifact")) return;
        do ActionItem_SearchArtifact_Purchase.Run(Player, Now, 0);
        while (ActionItem_SearchArtifact_Search.Run(Player, Now).actionResultType == ActionResultType.Success);
    }

    /// <summary>Buys what costs no more than a fifth of the purse.</summary>
    private void BrowseMarket()
    {
        if (!Knows("SecretMarket")) return;
        var market = Player.Get_SubPlayerData<SubPlayerData_SecretMarket>();
        foreach (DataSecretMarketItem item in market.dataSecretMarketItem_Dic.Values.Where(item => !item.isBuy).ToList())
        {
            if (item.IsHide) ActionItem_SecretMarket_ShowItem.Run(Player, Now, item.uid);
            if (item.Get_CostAsset()!.Count * 5 <= CountOf(item.SubTableItem.costAssetId)) ActionItem_SecretMarket_BuyItem.Run(Player, Now, item.uid);
        }
    }

    private void WarmEggs()
    {
        if (Wallet.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.UseBoosting) return;
        if (CountOf(AssetId.Asset_SuperEggBoost) > 0) ActionItem_Asset_EggBoostSuper.Run(Player, Now);
        else if (CountOf(AssetId.Asset_Gem) > 500) ActionItem_Asset_EggBoostGem.Run(Player, Now);
        else ActionItem_Asset_EggBoostAd.Run(Player, Now);
    }
}
