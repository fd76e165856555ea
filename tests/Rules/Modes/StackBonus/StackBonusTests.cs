/*
 * Tests gauges that collect points when the player does something that their content reward
 * counts. Start_Gauges sets up three of them with a limit of 100: one for eggs, one for bosses and
 * one that is switched off. The tests then add points by kind of play or directly by gauge, and
 * draw a reward from a weighted list.
 */
namespace ROzuredura.Tests.Rules.Modes.StackBonus;

public class StackBonusTests : PlayerTest
{
    private SubPlayerData_StackBonus StackBonus => Get<SubPlayerData_StackBonus>();

    [Fact]
    public void Play_fills_the_active_gauges_that_count_it()
    {
        Start_Gauges();
        List<string> told = [];
        StackBonus.onStackPointAdded += (id, before, added) => told.Add($"{id} {before} {added}");

        Assert.True(StackBonus.Apply_TryAddByTerms(StackBonusTermsType.SpawnEgg, 9, out var changes));
        // The change holds the points before and the 11 that one egg is worth, not the total
        // added. The event below reports that total, 9 * 11 = 99.
        Assert.Equal([("Eggs", (0, 11))], changes.Select(change => (change.Key, change.Value)));
        Assert.True(StackBonus.Apply_TryAddByTerms(StackBonusTermsType.SpawnEgg, int.MaxValue, out _));
        // The gauge is full by now. The call still succeeds and still lists the change, but it
        // raises no event.
        Assert.True(StackBonus.Apply_TryAddByTerms(StackBonusTermsType.SpawnEgg, 1, out changes));

        Assert.Equal((100, 11), changes["Eggs"]);
        // The product int.MaxValue * 11 is held at int.MaxValue instead of wrapping round, and the
        // gauge itself stops at 100.
        Assert.Equal(["Eggs 0 99", $"Eggs 99 {int.MaxValue}"], told);
        Assert.Equal((100, 0, 0), (StackBonus.GetStackPoint("Eggs"), StackBonus.GetStackPoint("Bosses"), StackBonus.GetStackPoint("Off")));
    }

    [Fact]
    public void Points_that_are_not_there_cannot_be_spent()
    {
        Start_Gauges();
        StackBonus.Apply_Add_Stack("Eggs", 30);
        // A refused withdrawal changes nothing, which is why taking exactly 30 afterwards still
        // works and leaves 0.
        Assert.False(StackBonus.Apply_Add_Stack("Eggs", -31));
        Assert.Equal(["StackPoint는 음수가 될 수 없습니다. p_Id : Eggs, stackPoint : 30, p_AddPoint : -31"], TakeErrors());
        Assert.True(StackBonus.Apply_Add_Stack("Eggs", -30));
        Assert.Equal(0, StackBonus.GetStackPoint("Eggs"));
    }

    [Fact]
    public void The_same_pick_of_a_gauge_always_draws_the_same()
    {
        Start_Gauges();
        SubTableItem_StackBonusPickReward row = new();
        // The reward count equals the weight, so it identifies which of the four entries was
        // drawn.
        for (int i = 1; i <= 4; i++) row.itemList.Add(new() { weight = i, rewardAssetCount = i });
        int[] first = [.. Enumerable.Range(0, 40).Select(phase => StackBonus.PickRewardItem(row, phase)!.rewardAssetCount)];
        Assert.Equal(first, Enumerable.Range(0, 40).Select(phase => StackBonus.PickRewardItem(row, phase)!.rewardAssetCount));
        // All four entries turn up within 40 phases, even the one with weight 1 out of 10, so the
        // phase really varies the draw.
        Assert.Equal(4, first.Distinct().Count());
    }

    private void Start_Gauges() => Start(t =>
    {
        foreach ((string id, bool active, StackBonusTermsType terms) in new[]
        {
            ("Eggs", true, StackBonusTermsType.SpawnEgg),
            ("Bosses", true, StackBonusTermsType.DailyBossClear),
            ("Off", false, StackBonusTermsType.SpawnEgg),
        })
        {
            t.Add(id, new SubTableItem_StackBonusConfig { id = id, active = active, maxStackPoint = 100, contentRewardId = id });
            // Both entries count the same kind of play. Only the first is applied, since an egg
            // adds 11 and not 50 or 61.
            t.Add(id, new SubTableItem_StackBonusContentReward
            {
                id = id, itemList = [new() { termsType = terms, addStackPoint = 11 }, new() { termsType = terms, addStackPoint = 50 }],
            });
        }
    });
}
