/*
 * Plays a player through many days to check that stored state carries everything the rules need.
 * Live moves the clock and runs Pass as one action; Pass does the same visit for whichever player
 * it is given. One test restores a copy from XML after 20 visits and compares both players after
 * each further one. The other swaps in a table without most rows and checks that old records
 * survive a refresh. Add_Rows, Monthly and Quest supply rows with resets, draws and payouts, so
 * that a difference has places to show.
 */
namespace ROzuredura.Tests.Rules.Modes;

public class PassingDaysTests : PlayerTest
{
    /// <summary>Resets, draws and payouts depend on nothing but the stored state and the time of the action.</summary>
    [Theory]
    [InlineData(540)]
    [InlineData(-210)]
    public void A_copy_taken_from_its_xml_lives_through_the_same_days(int p_UtcOffsetMin)
    {
        Start(Add_Rows, p_UtcOffsetMin, new(2026, 2, 20, 3, 0, 0, DateTimeKind.Utc));
        // These visits build up counters, seeds and open payouts first, so the copy is taken from
        // a state in use and not from a fresh one.
        for (int i = 0; i < 20; i++) Live(Player, i);

        // The copy gets a host of its own but the same surroundings, and so the same clock as the
        // first player.
        RulesHost copyHost = new(Surroundings);
        PlayerData copy;
        using (copyHost.Enter())
        {
            copy = XmlUtil.Deserialize<PlayerData>(XmlUtil.Serialize(Player, out _, false), out string error)!;
            Assert.Equal("", error);
            // The copy takes the table from the living player, so both read the same rows and a
            // later difference must come from the state.
            copy.table = Player.table;
            copy.Contract();
            copy.Contract_Event();
        }
        for (int i = 20; i < 60; i++)
        {
            // Live moves the clock and must run first. The copy then acts at the same Now without
            // waiting, otherwise it would be ahead in time.
            Live(Player, i);
            using (copyHost.Enter())
            {
                TestAction.Run(copy, Now, () => Pass(copy, i));
                // Comparing after each visit shows the first step at which the two part, instead
                // of only a difference at the end.
                Assert.Equal(XmlUtil.Serialize(Player, out _, false), XmlUtil.Serialize(copy, out _, false));
            }
        }

        // These checks keep the comparison from passing on idle players: more than 30 market draws
        // of three offers took place and gems were paid out.
        Assert.True(Get<SubPlayerData_SecretMarket>().uidCounter > 30 * 3);
        Assert.True(CountOf(AssetId.Asset_Gem) > 0);
    }

    [Fact]
    public void Records_outlive_the_rows_that_newer_tables_drop()
    {
        Start(t => t.Reward("Random").Shop(Monthly()).Add("Rule", new SubTableItem_ShopItemCharge
        {
            id = "Rule", shopItemId = "Monthly",
        }).Add("Quest", Quest(QuestType.Achievement))
            .Add("Track", new SubTableItem_GrowthRewardGroup { id = "Track", needAssetId = AssetId.Asset_CrackCoin })
            .Add("Item", new SubTableItem_GrowthRewardItem { id = "Item", groupId = "Track" }));
        // The new table knows none of the rows the player's records came from. Contract then ties
        // the player to it again.
        Player.table = new TableFixture().Shop().Link();
        Player.Contract();

        // Refresh and level-up run over records whose rows are gone and must get through without
        // an exception.
        Act(Get<SubPlayerData_Shop>().Apply_Refresh_All);
        Act(Get<SubPlayerData_GrowthReward>().OnPlayerLevelUp);

        // The shop record is still found but can no longer be sold, whereas quests without a row
        // are not listed at all.
        Assert.False(Get<SubPlayerData_Shop>().Get_DataShopItem("Monthly")!.IsSellable(Now));
        Assert.Empty(Get<SubPlayerData_Quest>().QuestInfo_Dic);
    }

    private void Live(PlayerData p_Player, int p_Index)
    {
        // The waits run through 1, 8, 15, 22, 29, 36 and 43 hours. Some visits thus fall on the
        // same day and others skip one; 60 visits cover about 53 days.
        Wait(TimeSpan.FromHours(p_Index % 7 * 7 + 1));
        TestAction.Run(p_Player, Now, () => Pass(p_Player, p_Index));
    }

    /// <summary>What a player does between two visits, and what the visit then refreshes.</summary>
    private static void Pass(PlayerData p_Player, int p_Index)
    {
        // The time comes from the player's own action record, so each of the two players is
        // refreshed by what it has stored itself.
        DateTime now = p_Player.SubPlayerData_Action.lastActionRun_UtcTime;
        p_Player.SubPlayerData_Login.Apply_Connection(now);
        // The tickets are refreshed before the modes below act.
        foreach (AssetOnTime ticket in p_Player.SubPlayerData_Asset.Get_AssetList<AssetOnTime>()) ticket.Apply_Refresh(now);
        p_Player.Get_SubPlayerData<SubPlayerData_Shop>().Apply_Refresh_All();
        p_Player.Get_SubPlayerData<SubPlayerData_Campaign>().Apply_IncreaseTreasureBox();
        p_Player.Get_SubPlayerData<SubPlayerData_SearchDragon>().Apply_Search();
        // Visits alternate between slot 0 and slot 1. The effect is not needed here, as its traces
        // show up in the compared XML.
        p_Player.Get_SubPlayerData<SubPlayerData_SearchDragon>().Apply_Taming(p_Index % 2, out _);
        foreach (QuestInfo quest in p_Player.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Values)
            if (quest is { IsOpen: true, IsTermsComplete: true, IsComplete: false }) quest.Apply_Take_Reward();
        // Pay days are added at visits 0, 20 and 40, so two of the three come after the copy was
        // made.
        if (p_Index % 20 == 0) p_Player.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem("Monthly")!.dataDailyPay_List[0].Apply_AddPayDays();
    }

    private static void Add_Rows(TableFixture p_Tables)
    {
        // The box has a probability of 50 and a range of 1 to 100 gems, so a draw that went
        // differently would show in the gem count.
        p_Tables.Shop(Monthly()).Add(new SubTableItem_RandomBox
        {
            assetId = "Random", seedOffsetId = "SeedOffset_0",
            subGroup_List = [new() { probability = 50, rewardAsset_List = [new() { assetId = AssetId.Asset_Gem, min = 1, max = 100 }] }],
        });
        p_Tables.Config(ConfigId.SecretMarketItemCount, 3);
        // Only the first offer may repeat within a draw, so both kinds of row are in play.
        for (int i = 0; i < 6; i++)
            p_Tables.Add($"Offer_{i}", new SubTableItem_SecretMarketItem { id = $"Offer_{i}", weight = i + 1, isRepeat = i == 0 });
        foreach (QuestType type in new[] { QuestType.Achievement, QuestType.DailyQuest }) p_Tables.Add($"{type}", Quest(type));
        for (int i = 0; i < SubPlayerData_Journey.DungeonCount; i++)
            p_Tables.Add($"Dungeon_{i}", new SubTableItem_JourneyDungeon { id = $"Dungeon_{i}", worldId = "Campaign_Neutral" });
        p_Tables.Add(0, new SubTableItem_SearchDragonTamingEffect { weightOnSuccess = 1, weightOnFail = 1 });
    }

    /// <summary>
    /// Limited stock, a weekly reset and a daily payout in one item, so that several clocks run on
    /// the same record.
    /// </summary>
    private static SubTableItem_ShopItem Monthly() => new()
    {
        shopItemId = "Monthly", shopItemGroupId = "Group", isLimitedStock = true, maxStock = 5,
        resetStockType = ShopResetStockType.Weekly, isEvent = true,
        dailyPayInfo_List = [new() { dayCount = 7, timeOfDay = 9, assetId = "Random" }],
    };

    private static SubTableItem_Quest Quest(QuestType p_Type) => new()
    {
        questId = $"{p_Type}", questType = p_Type, questCountingType = QuestCountingType.Temporary, termsName = "GetTreasureBox",
        termsCount = 1, termsCountAddPerStep = 1, maxStep = 5, rewardAssetId = "Random",
    };
}
