/*
 * Tests what the campaign pays: the clear, first-clear, bonus and special boxes of a stage, and
 * the reward for coming back. Each test gives boxes with fixed amounts to the tables and sets
 * multipliers on the world's area, so a payout is plain arithmetic. The Apply methods change the
 * wallet, while the Get and Simulate methods only tell what would be paid. The boxes share the
 * seed "SeedOffset_0", whose phase the tests read to see whether a box was drawn.
 */
using RewardType = ROzuredura.SubTable_WorldDesignComebackReward.RewardType;

namespace ROzuredura.Tests.Rules.Modes.Campaign;

public class CampaignRewardTests : PlayerTest
{
    private const string World = "Campaign_Neutral";

    private SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();

    [Fact]
    public void A_clear_pays_the_stages_box_times_its_multipliers()
    {
        Start(t => t.Reward("Clear", (AssetId.Asset_Gold, 10)).Config(ConfigId.TreasureBoxGoldRewardMultiply, 3.0)
            .Area(World, area => (area.randomBoxId, area.baseRewardMultiply) = ("Clear", LongFloat.Create(2.5))));
        Act(() =>
        {
            // 10 gold times 2.5 is 25. With the extra 0.5 it is 12.5, which is cut to 12, and with
            // the treasure box's 3 it is 75.
            Assert.Equal(25, Campaign.Apply_Take_Success_Reward()!.Count);
            Assert.Equal(12, Campaign.Apply_Take_Success_Reward(World, 1, LongFloat.Create(0.5))!.Count);
            Assert.Equal(75, Campaign.Apply_Take_TreasureBox_Reward(World, 0)!.Count);
        });
        Assert.Equal(25 + 12 + 75, CountOf(AssetId.Asset_Gold));
    }

    [Fact]
    public void Extra_rewards_without_a_multiplier_do_not_open_their_box()
    {
        Start(t => t.Reward("Bonus", (AssetId.Asset_Gem, 7)).Area(World, area =>
        {
            // Both rewards use the same box, but only the first-clear multiplier is 0. The bonus
            // keeps the fixture's 1 and pays the full 7.
            area.firstClearRandomBoxId = area.bonusRandomBoxId = "Bonus";
            area.baseFirstClearRewardMultiply = 0;
        }));
        Act(() =>
        {
            Assert.Null(Campaign.Apply_Take_FirstClearReward());
            // A phase still at 0 shows that the box was not drawn and then thrown away.
            Assert.Equal(0, Wallet.Get_Phase("SeedOffset_0"));
            Assert.Equal(7, Campaign.Apply_Take_BonusReward()!.Count);
        });
        Assert.Equal(7, CountOf(AssetId.Asset_Gem));
    }

    [Fact]
    public void A_stage_pays_one_kind_of_money_or_nothing()
    {
        Start(t => t.Reward("Two", (AssetId.Asset_Gold, 1), (AssetId.Asset_Gem, 1)).Reward("Energy", (AssetId.Asset_Rush, 1)).Reward("None"));
        // Two kinds of money and an empty box fail the same rule of exactly one kind, while the
        // energy asset fails for not being money. The errors come in the order of the boxes.
        Assert.All(["Two", "Energy", "None"], box => Assert.Null(Campaign.Apply_Success_Pick_Reward(box)));
        Assert.Equal(
            [
                "보상은 한종류의 AssetMoney만 지급해야합니다. randomBoxId : Two",
                "보상이 재화 타입이어야 합니다. randomBoxId : Energy, assetType : AssetEnergyWithAbility",
                "보상은 한종류의 AssetMoney만 지급해야합니다. randomBoxId : None",
            ],
            TakeErrors());
    }

    [Fact]
    public void A_special_reward_is_told_but_not_granted()
    {
        // The outer box holds two of the inner box, each worth 4 mana; times 3 that gives two
        // entries of 12, which are not added up.
        Start(t => t.Reward("Special", (AssetId.Asset_CondensedMana, 4)).Reward("Outer", ("Special", 2))
            .Area(World, area => (area.specialRandomBoxId, area.baseSpecialRewardMultiply) = ("Outer", 3)));

        Assert.Equal([12L, 12L], Campaign.Get_SpecialRewardAsset_List(World, 0)!.Cast<AssetMoney>().Select(money => money.Count));
        // A world without a special box gives an empty list, not null.
        Assert.Empty(Campaign.Get_SpecialRewardAsset_List("Campaign_Fire", 0)!);
        Assert.Equal((0, 0), (CountOf(AssetId.Asset_CondensedMana), Wallet.Get_Phase("SeedOffset_0")));
    }

    [Fact]
    public void A_comeback_pays_by_the_stages_cleared_and_twice_for_gems()
    {
        Start(t =>
        {
            foreach (string box in new[] { "Gold", "DragonSoul", "HonorCoin" }) t.Reward(box, ($"Asset_{box}", 2));
            // Replaces the fixture's row for this world, so the three boxes are the ones that the
            // comeback pays from.
            t.Add(World, new SubTableItem_WorldDesignBasic
            {
                worldId = World, CombackReward_gold = "Gold", CombackReward_main = "DragonSoul", CombackReward_sub = "HonorCoin",
            });
            foreach (RewardType type in Enum.GetValues<RewardType>())
                t.Add(
                    type,
                    new SubTableItem_WorldDesignComebackReward { rewardType = type, step = 1, addPerStep_Value = type == RewardType.Gold ? 10 : 1 });
            t.Add("Half", new SubTableItem_ComebackMultiply { id = "Half", stageMin = 0, stageMax = 1, multiply = LongFloat.Create(0.5) });
        });
        // Stage index 7 stands for 8 cleared stages: a box of 2, times 10 a stage for gold, times
        // 8. Simulating grants nothing, or the gold counted at the end would be higher.
        Assert.Equal(2 * 10 * 8, Campaign.Simulate_Take_Comeback_Reward(World, 7)[RewardType.Gold].assetMoneyList[0].Count);
        Campaign.Get_DataWorldSuccess()!.farthestSuccessStageIndex = 15;
        Grant(AssetId.Asset_Gem, 9);

        Act(() =>
        {
            // The gem cost is 1 for each stage, so index 9 asks for 10 gems and the player has 9.
            // It is refused with one error and pays nothing; index 7 costs 8 and leaves 1.
            Assert.Null(Campaign.Apply_Take_Comeback_Reward_WithGem(World, 9));
            Assert.NotNull(Campaign.Apply_Take_Comeback_Reward_WithGem(World, 7));
        });

        Assert.Single(TakeErrors());
        Assert.Equal(
            (2 * 10 * 8, 2 * 8, 2 * 8, 1),
            (CountOf(AssetId.Asset_Gold), CountOf(AssetId.Asset_DragonSoul), CountOf(AssetId.Asset_HonorCoin), CountOf(AssetId.Asset_Gem)));
        Assert.Equal(8, (int)Campaign.Simulate_Take_Comeback_Reward_WithGem(World, 7)[RewardType.DoubleRewardGemCost].pureAmount);
    }
}
