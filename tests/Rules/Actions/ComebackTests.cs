/*
 * Tests how a run ends with a comeback and a new world, what treasure boxes hold, and which
 * dragons hatch while the player is away. Clear starts a new player and clears the first stages in
 * order, so it comes first in a test and sets up what follows. Rewards are checked against what
 * the campaign promised beforehand.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Rules.Actions;

public class ComebackTests : PlayerTest
{
    private const string World = "Campaign_Neutral";

    private SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();

    [Fact]
    public void A_comeback_that_cannot_be_paid_leaves_the_run_and_the_ticket()
    {
        Clear(6);
        // Without a ticket it fails even when no gems are asked for. With a ticket but no gems,
        // the paid form fails too, and the snapshot taken after the grant shows that the ticket
        // stays.
        Assert.Equal(ActionResultType.Fail, ActionItem_Campaign_Comeback.Run(Player, Now, false).actionResultType);
        Grant(AssetId.Asset_ComebackTicket, 1);
        string before = Player.Create_PlayerDataXmlString_for_Compare(false);
        Assert.Equal(ActionResultType.Fail, ActionItem_Campaign_Comeback.Run(Player, Now, true).actionResultType);
        Assert.Equal(before, Player.Create_PlayerDataXmlString_for_Compare(false));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_comeback_pays_what_was_shown_and_asks_for_a_world(bool p_WithGem)
    {
        Clear(6);
        Grant(AssetId.Asset_ComebackTicket, 1);
        Grant(AssetId.Asset_Gem, 1000);
        // Six clears end with stage index 5. Reward and price have to be read now, because the
        // comeback changes the run they are worked out from.
        long shown = Count(Campaign.Simulate_Take_Comeback_Reward(World, 5));
        long gold = CountOf(AssetId.Asset_Gold);
        long price = Campaign.Get_ComebackGemPrice(5);
        ActionItem_Campaign_Comeback comeback = ActionItem_Campaign_Comeback.Run(Player, Now, p_WithGem);
        // Paying with gems doubles the reward. The ticket is spent either way, the price only in
        // the paid form.
        Assert.Equal(shown * (p_WithGem ? 2 : 1), Count(comeback.rewardInfo_Dic));
        Assert.Equal(
            (gold + Count(comeback.rewardInfo_Dic), p_WithGem ? 1000 - price : 1000, 0),
            (CountOf(AssetId.Asset_Gold), CountOf(AssetId.Asset_Gem), CountOf(AssetId.Asset_ComebackTicket)));
        // The index kept is 6, where the player stood, one past the last stage he cleared.
        Assert.Equal((true, 6, -1), (Campaign.NeedWorldSelcet, Campaign.ComebackStageIndex, Campaign.SpecialRewardIndex));

        ActionItem_Campaign_WorldSelect.Run(Player, Now, "Campaign_Fire");
        Assert.Equal(("Campaign_Fire", 0, false), (Campaign.CurrentWorldId, Campaign.CurrentStageIndex, Campaign.NeedWorldSelcet));

        static long Count(Dictionary<SubTable_WorldDesignComebackReward.RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> p_Rewards) =>
            p_Rewards[SubTable_WorldDesignComebackReward.RewardType.Gold].assetMoneyList.Sum(static money => money.Count);
    }

    [Fact]
    public void Every_fifth_treasure_box_holds_gems_until_the_day_had_enough_of_them()
    {
        Clear(1);
        Assert.Equal(ActionResultType.Fail, ActionItem_Campaign_OpenTreasureBox.Run(Player, Now).actionResultType);
        Grant(AssetId.Asset_TreasureBox, 30);
        // The array opens all thirty boxes before anything is checked.
        TreasureBoxType[] boxes = [.. Enumerable.Range(0, 30).Select(_ => ActionItem_Campaign_OpenTreasureBox.Run(Player, Now).treasureBoxType)];
        // Boxes 20, 25 and 30 hold no gems any more, as three such boxes are the day's limit.
        // Three gems from each make 9.
        Assert.Equal([5, 10, 15], Enumerable.Range(1, 30).Where(number => boxes[number - 1] == TreasureBoxType.Gem));
        Assert.Equal((3 * 3, 0), (CountOf(AssetId.Asset_Gem), CountOf(AssetId.Asset_TreasureBox)));
    }

    /// <summary>
    /// Two dragons make one of the next grade, so 60 eggs are 60 of grade 0 or 15 of grade 2. With
    /// grade 8 as the limit they become one each of grades 2 to 5, for 4 + 8 + 16 + 32 = 60.
    /// </summary>
    [Theory]
    [InlineData(CharacterId.DragonCommon00, new[] { 60, 0, 0, 0, 0, 0 })]
    [InlineData(CharacterId.DragonCommon02, new[] { 0, 0, 15, 0, 0, 0 })]
    [InlineData(CharacterId.DragonCommon08, new[] { 0, 0, 1, 1, 1, 1 })]
    public void Meanwhile_eggs_become_the_highest_grades_that_the_player_ever_had(string p_HighestId, int[] p_Added)
    {
        Clear(1);
        var dragons = Get<SubPlayerData_Character>();
        Act(() =>
        {
            Get<SubPlayerData_Quest>().currentTutorialGroupIndex = 1;
            // Gives one of each common dragon up to the highest. TakeWhile stops at the first id
            // beyond it, so the array has to be in ordinal order.
            foreach (string id in CharacterId.CommonDragonIdArray.TakeWhile(id => string.CompareOrdinal(id, p_HighestId) <= 0))
                dragons.Get_DataCharacter(id)!.Apply_Add_Count(1, true);
        });
        // Sixty eggs, one every eight seconds.
        Wait(TimeSpan.FromSeconds(60 * 8));
        Assert.Equal(p_Added, ActionItem_Campaign_OfflineReward.Run(Player, Now).campaign_OfflineReward_ResultInfo.actualAddedDragonCount[..6]);
    }

    private void Clear(int p_StageCount)
    {
        Start(RichTables.Fill);
        // The loop's number serves as the stage index, which works because a new player begins at
        // stage 0 and each clear moves him on by one.
        for (int i = 0; i < p_StageCount; i++) ActionItem_Campaign_Success.Run(Player, Now, World, i, 100);
    }
}
