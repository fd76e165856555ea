/*
 * Runs the periodic round of chores in a fixed order: rewards are claimed first, then dragons,
 * artifacts and goods are sought, and the fights come last. A chore checks for itself whether its
 * content is open and returns quietly if it is not. Most loops have no count of their own and
 * repeat an action until it is refused, so the refusal is the normal way out. League and guild
 * need neighbours to play with and are skipped without them.
 */
namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>What a player looks after every few minutes.</summary>
    public void RunErrands()
    {
        AskServer(isLogIn: false);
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
        FightWorldBoss();
        Travel();
        if (Neighbours == null) return;
        FightLeague(Neighbours);
        VisitGuild(Neighbours);
    }

    /// <summary>
    /// Claims in rounds, because a reward taken can open or complete another quest. The guide is
    /// followed at the start of each round, so a task it finishes is claimed in that same round.
    /// </summary>
    private void ClaimQuests()
    {
        var quests = Player.Get_SubPlayerData<SubPlayerData_Quest>();
        bool hasClaimed = true;
        while (hasClaimed)
        {
            FollowGuide();
            hasClaimed = false;
            // Copied to a list, since taking a reward may change the quests while they are being
            // walked through.
            foreach (QuestInfo quest in quests.QuestInfo_Dic.Values.Where(quest => quest is { IsOpen: true, IsTermsComplete: true, IsComplete: false }).ToList())
            {
                // A refused quest does not set the flag, so it cannot keep the outer loop going by
                // itself.
                if (ActionItem_Quest_TakeReward.Run(Player, Now, quest.QuestId).actionResultType != ActionResultType.Success) continue;
                if (quest is QuestInfo_Tutorial or QuestInfo_Recapture) Meet($"quest {quest.QuestId}");
                hasClaimed = true;
            }
        }
        if (quests.IsTakableRecaptureGroupReward()) ActionItem_QuestRecapture_TakeReward.Run(Player, Now);
    }

    private void ClaimGifts()
    {
        Meet($"level {Basic.Level}");
        // Somebody who stays in the campaign leaves these rewards alone here; the guide can still
        // take one for him.
        while (!StaysInCampaign && Basic is { IsTakedAllReward: false, IsEnoughGoddessLevelForTakeReward: true }
            && ActionItem_Basic_TakeGoddessLevelReward.Run(Player, Now).actionResultType == ActionResultType.Success) { }
        foreach (SubTableItem_ContentUnlock row in _table.Get_SubTable<SubTable_ContentUnlock>().tableItem_Dic.Values)
            if (Knows(row.contentId)) Meet($"content {row.contentId}");
        foreach (SubTableItem_StackBonusConfig row in _table.Get_SubTable<SubTable_StackBonusConfig>().tableItem_Dic.Values)
            while (ActionItem_StackBonus_PickReward.Run(Player, Now, row.id).actionResultType == ActionResultType.Success) { }
        ActionItem_Notice_GetReward.Run(Player, Now);
        ActionItem_NoticeEvent_GetReward.Run(Player, Now);
        // What follows is attendance alone, so anything added below this line would depend on that
        // content being open.
        if (!Knows("Attendance")) return;
        ActionItem_AttendanceNew_Check.Run(Player, Now);
        foreach (string id in Player.Get_SubPlayerData<SubPlayerData_AttendanceNew>().dataAttendanceDic.Keys.ToList())
            for (int i = 0; i < 7 && ActionItem_AttendanceNew_TakeReward.Run(Player, Now, id).actionResultType == ActionResultType.Success; i++) { }
    }

    /// <summary>
    /// Works through the finds already on show before searching for new ones, and ends when a
    /// search is refused.
    /// </summary>
    private void TameDragons()
    {
        if (!Knows("Search")) return;
        var search = Player.Get_SubPlayerData<SubPlayerData_SearchDragon>();
        do
        {
            // Keeps at one find until it is tamed or has no tries left. The action's result is not
            // looked at, so it must change the find in place; the same object is read again right
            // after it.
            for (int i = 0; i < search.DataTaming_List.Count; i++)
                while (search.DataTaming_List[i] is { isTamed: false, remainTamingCount: > 0 } find)
                {
                    ActionItem_Character_Taming.Run(Player, Now, i);
                    if (find.isTamed) Meet(Dragons.Get_DataCharacter(find.characterId)!);
                }
            // Dreams are spent on those who can still grow.
            foreach (DataTaming find in search.DataTaming_List
                .Where(find => !find.isTamed && Dragons.Get_DataCharacter(find.characterId)!.DataEvolSet.DataCharacter_List[^1].count == 0).ToList())
                if (ActionItem_Character_Catch.Run(Player, Now, find.characterId).actionResultType == ActionResultType.Success)
                    Meet(Dragons.Get_DataCharacter(find.characterId)!);
        }
        while (ActionItem_Character_Search.Run(Player, Now).actionResultType == ActionResultType.Success);
    }

    /// <summary>
    /// Buys from the finds on show, then searches again until that is refused. The list is fetched
    /// once, so a search has to refill that same list for new finds to be seen.
    /// </summary>
    private void SearchArtifacts()
    {
        if (!Knows("Artifact")) return;
        var artifacts = Player.Get_SubPlayerData<SubPlayerData_Artifact>();
        List<DataArtifactSellItem> finds = Player.Get_SubPlayerData<SubPlayerData_SearchArtifact>().SellItem_List;
        do
        {
            for (int i = 0; i < finds.Count; i++)
            {
                // The first find is wanted even if he has it already, the others only if he lacks
                // them.
                bool isWanted = i == 0 || !artifacts.Get_DataArtifact(finds[i].assetArtifact.ArtifactId)!.Has;
                // The purse decides: a price of 100 needs 500 in an ordinary asset, but just 100
                // in a coin kept for shopping.
                if (isWanted && !finds[i].isPurchase && IsAffordable(finds[i].Get_PriceAsset(false)!))
                    ActionItem_SearchArtifact_Purchase.Run(Player, Now, i);
            }
        }
        while (ActionItem_SearchArtifact_Search.Run(Player, Now).actionResultType == ActionResultType.Success);
    }

    /// <summary>No more than a fifth of the purse. Coins that are good for nothing but shopping may all go.</summary>
    private bool IsAffordable(AssetCountable price) =>
        price.Count * (price.assetId is AssetId.Asset_HonorCoin or AssetId.Asset_ContributionCoin or AssetId.Asset_CrackCoin ? 1 : 5)
            <= CountOf(price.assetId);

    private void BrowseMarket()
    {
        if (!Knows("SecretMarket")) return;
        var market = Player.Get_SubPlayerData<SubPlayerData_SecretMarket>();
        // A snapshot of what is not bought yet, so that showing and buying may change the market
        // during the walk.
        foreach (DataSecretMarketItem item in market.dataSecretMarketItem_Dic.Values.Where(item => !item.isBuy).ToList())
        {
            // A hidden item is uncovered before its price is weighed, even if he then cannot
            // afford it.
            if (item.IsHide) ActionItem_SecretMarket_ShowItem.Run(Player, Now, item.uid);
            if (IsAffordable(item.Get_CostAsset()!)) ActionItem_SecretMarket_BuyItem.Run(Player, Now, item.uid);
        }
    }

    /// <summary>
    /// Starts one boost at a time, and none while another runs. A super boost in stock goes first,
    /// then gems if he holds more than 500, else an ad; exactly 500 gems still means the ad.
    /// </summary>
    private void WarmEggs()
    {
        if (Wallet.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.UseBoosting) return;
        if (CountOf(AssetId.Asset_SuperEggBoost) > 0) ActionItem_Asset_EggBoostSuper.Run(Player, Now);
        else if (CountOf(AssetId.Asset_Gem) > 500) ActionItem_Asset_EggBoostGem.Run(Player, Now);
        else ActionItem_Asset_EggBoostAd.Run(Player, Now);
    }
}
