/*
 * Checks how sub tables pick a row or a value for a given rank, step, level, score or index, above
 * all at the edges of ranges and past the last row. Each test builds a small table from text
 * through TestTable.Create, fetches the typed sub table from it and asks for values on both sides
 * of a limit. Where a lookup has a fallback, the test also checks whether an error was logged.
 */
namespace ROzuredura.Tests.Rules.Tables;

public class LookupTests : RulesTest
{
    [Theory]
    [InlineData(10, 0, 100, false)]
    [InlineData(1, 1, 100, true)]
    [InlineData(3, 3, 100, true)]
    [InlineData(4, 10, 100, true)]
    [InlineData(0, 11, 100, false)]
    public void Ranks_fall_into_fixed_ranges_or_into_shares_of_all_users(int row, long rank, long userCount, bool expected)
    {
        // Both rows share one id and so form one item, found by "F" and 1. Ranks 1 to 3 match the
        // first row. Rank 10 of 100 lies above RankMax 5 but is still within the top 10 percent of
        // the second row, and rank 11 is not. Rank 3 fits both rows, and the earlier one wins.
        Table table = TestTable.Create(("RankRange", """
            RankRangeId  |RankMin|RankMax|TopMin|TopMax|RewardRandomBoxId
            RankRange_F_1|1      |3      |      |      |Top
            RankRange_F_1|0      |5      |0     |10    |Share
            """));
        SubTableItem_RankRange range = table.Get_SubTable<SubTable_RankRange>().Get_Item("F", 1)!;

        Assert.Equal(expected, range.Get_SatisfiedRow(rank, userCount) != null);
        // The row argument only tells which reward to expect, so its value has no effect in the
        // cases that expect no match.
        if (expected) Assert.Equal(row <= 3 ? "Top" : "Share", range.Get_SatisfiedRow(rank, userCount)!.rewardRandomBoxId);
    }

    [Fact]
    public void Comebacks_pay_by_steps_and_by_how_far_the_player_came()
    {
        Table table = TestTable.Create(
            ("WorldDesignComebackReward", "RewardType|Step|Base_Value|AddPerStep_Value|Revision1_Value\nGold|5|100|10|2\nMain|0|7|10|2"),
            ("ComebackMultiply", "Id|StageMin|StageMax|Multiply\na|0|0.5|1\na|0|9|9\nb|0.5|1|2"));
        var rewards = table.Get_SubTable<SubTable_WorldDesignComebackReward>();
        var multiplies = table.Get_SubTable<SubTable_ComebackMultiply>();

        // A multipliedValue is the number times 100000, so this is 120.16. The Main row has Step 0
        // and gives its base value of 7, whatever the step asked for.
        Assert.Equal(12016000, rewards.Get_ComebackReward(SubTable_WorldDesignComebackReward.RewardType.Gold, 9).multipliedValue);
        Assert.Equal(7, (int)rewards.Get_ComebackReward(SubTable_WorldDesignComebackReward.RewardType.Main, 9));
        // 3 of 9 is still in the range up to 0.5, while 4 of 9 is already in the next one, though
        // 4 / 9 is only 0.44. A second argument of -1 gives 1 without an error. The second row
        // with id a, which would pay 9, is not used.
        Assert.Equal([1, 1, 2], new[] { (8, -1), (3, 9), (4, 9) }.Select(x => (int)multiplies.Get_Multiply(x.Item1, x.Item2)));
        Assert.Empty(Surroundings.Errors);
        // 9 of 9 lies beyond the last range, so the result is 1 and an error is logged.
        Assert.Equal(1, (int)multiplies.Get_Multiply(9, 9));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void The_goddess_level_caps_the_dragons()
    {
        Table table = TestTable.Create(
            ("GoddessLevel", "GoddessLevel|CommonDragonLimitLevel|UncommonEpicDragonLimitLevel\n1|10|5\n2|20|15\n3|30|25"),
            ("GoddessChallengeGrade", "ChallengeGrade|GoddessLevel\n1|1\n2|5"));
        var levels = table.Get_SubTable<SubTable_GoddessLevel>();

        // The limits for this kind are 5, 15 and 25, and a dragon needs the first goddess level
        // whose limit is above its own level. Level 4 needs 1, level 5 already needs 2, and level
        // 25, which no limit exceeds, stays at the last level, 3.
        Assert.Equal([1, 2, 3, 3], new[] { 4, 5, 24, 25 }.Select(x => levels.Get_NeedGoddessLevel(x, CharacterType.Uncommon, RarityId.Epic)));
        Assert.Equal(20, levels.Get_CharacterLimitLevel(2, CharacterType.Common, RarityId.None));
        // The highest grade whose goddess level has been reached counts: 4 is short of the 5 that
        // grade 2 asks for, and 99 stays at grade 2.
        Assert.Equal([1, 2, 2], new[] { 4, 5, 99 }.Select(table.Get_SubTable<SubTable_GoddessChallengeGrade>().Get_ChallengeGrade));
        Assert.Empty(Surroundings.Errors);
        // Monsters have no limit column, so the limit is 1 and an error is logged.
        Assert.Equal(1, levels.Get_CharacterLimitLevel(2, CharacterType.Monster, RarityId.None));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Rewards_by_score_stop_at_the_first_one_out_of_reach()
    {
        Table table = TestTable.Create(
            ("GuildBingoReward", "Id|NeedScore\na|10\nb|20\nc|30"),
            ("GuildMarathonReward", "Level|RequiredActivityScore\n1|100\n2|200\n3|300"));

        // A score equal to NeedScore is enough. Below the first row there is no item here, whereas
        // the marathon below answers with level 0.
        Assert.Equal([null, "a", "b", "c"], new[] { 5L, 10, 25, 100 }.Select(x => table.Get_SubTable<SubTable_GuildBingoReward>().Get_Item(x)?.id));
        Assert.Equal([0, 2, 3], new[] { 99L, 200, 1000 }.Select(table.Get_SubTable<SubTable_GuildMarathonReward>().GetRewardLevel));
    }

    [Fact]
    public void Costs_beyond_the_last_entry_stay_at_it()
    {
        // Rows with the same id become one item whose costs are indexed from 0 in row order.
        Table table = TestTable.Create(("ChargeCost", "Id|CostAssetId|CostAssetCount\nT|Asset_Gem|1\nT|Asset_Gem|5"));
        SubTableItem_ChargeCost cost = table.Get_SubTable<SubTable_ChargeCost>().Get_Item("T")!;

        Assert.Equal([1, 5, 5], new[] { 0, 1, 7 }.Select(cost.Get_CostAssetCount));
    }

    [Fact]
    public void Pairs_share_the_stats_of_their_rows()
    {
        Table table = TestTable.Create(
            ("PureStat", "StatId|Damage|ReinforceAttribute\na|2|0.5\nb|3|"),
            ("PairStat", "PairStatId|MultipleStatId|AddStatId\np|a|b\nq|a|b"));
        var pairs = table.Get_SubTable<SubTable_PairStat>();

        // Both pairs hold the very same stat object of row b, not copies, so a change made through
        // one pair would show in the other.
        Assert.Same(pairs.Get_Item("p")!.PairStat.addStat, pairs.Get_Item("q")!.PairStat.addStat);
        Assert.Equal(
            (2, 0.5f),
            (pairs.Get_Item("p")!.PairStat.multipleStat.DamagePerSec, pairs.Get_Item("p")!.PairStat.multipleStat.ReinforceAttribute));
    }
}
