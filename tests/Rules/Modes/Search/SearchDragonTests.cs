/*
 * Checks the search for dragons and the attempts to tame them. Dragons supplies five rows with
 * rising weights, the two for the first appearance, and one taming effect each for failure and
 * success. Start already shows the two first dragons, and each Apply_Search replaces both finds
 * and their tries. Searching and taming draw from stored seeds, the taming ones kept per slot, and
 * the tests read these seeds directly to see them move on.
 */
namespace ROzuredura.Tests.Rules.Modes.Search;

public class SearchDragonTests : PlayerTest
{
    private SubPlayerData_SearchDragon Search => Get<SubPlayerData_SearchDragon>();

    [Fact]
    public void A_search_finds_two_different_dragons()
    {
        Start(t => Dragons(t, 50));
        // The finds from the start carry the first mark; those of a search do not, as checked in
        // the loop.
        Assert.Equal((true, 2), (Search.DataTaming_List.TrueForAll(find => find.isFirst), Search.DataTaming_List.Count));
        HashSet<string> found = [];
        for (int i = 0; i < 50; i++)
        {
            Search.Apply_Search();
            Assert.Equal(2, Search.DataTaming_List.Select(find => find.characterId).Distinct().Count());
            Assert.All(Search.DataTaming_List, find => Assert.Equal((false, false, 3), (find.isFirst, find.isTamed, find.remainTamingCount)));
            found.UnionWith(Search.DataTaming_List.Select(find => find.characterId));
        }
        // Fifty searches reach all five dragons, even the one with a weight of 1 in 15. The finds
        // from the start do not count as a search.
        Assert.Equal((5, 50), (found.Count, Search.TotalSearchCount));
        // Two finds in each of 50 searches make 100, and the seed must have moved further than
        // that.
        Assert.True(Search._searchSeed > Seed + 100);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void A_search_ends_when_the_table_has_no_second_dragon(int p_Weighted, int p_Found)
    {
        Start(t =>
        {
            // Both rows may appear first, so Start has its two dragons. For a search water_1 has
            // no weight, which leaves fire_1 or nothing at all.
            foreach ((string id, int weight) in new[] { ("fire_1", p_Weighted), ("water_1", 0) })
                t.Add(id, new SubTableItem_Search
                {
                    characterId = id, isFirstAppearance1 = true, isFirstAppearance2 = true, firstAppearanceWeight = 1, appearanceWeight = weight,
                });
        });
        Search.Apply_Search();
        // The search must return with what it found, one dragon or none, rather than keep drawing
        // for a second that cannot come.
        Assert.Equal(p_Found, Search.DataTaming_List.Count);
        Assert.NotEmpty(TakeErrors());
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(100, 300)]
    [InlineData(25, 75)]
    public void Taming_succeeds_as_often_as_the_row_says(int p_Percent, int p_Expected)
    {
        Start(t => Dragons(t, p_Percent));
        int tries = 0, successes = 0;
        Search.OnApplied_TamingTry += _ => tries++;
        Search.OnApplied_TamingSuccess += _ => successes++;
        for (int i = 0; i < 50; i++)
        {
            Search.Apply_Search();
            for (int slot = 0; slot < 2; slot++)
                for (int n = 0; n < 3; n++)
                {
                    int seed = Search._tamingSeed_List[slot];
                    // Clearing the mark lets a slot use all three tries even after a success,
                    // which makes the total a fixed 50 * 2 * 3 = 300.
                    Search.Get_DataTaming(slot)!.isTamed = false;
                    bool isTamed = Search.Apply_Taming(slot, out int effect)!.Value;
                    // The effect index tells success from failure, as each effect row has weight
                    // for one of them. The slot's seed rises by one either way.
                    Assert.Equal((isTamed, isTamed ? 1 : 0, seed + 1), (Search.Get_DataTaming(slot)!.isTamed, effect, Search._tamingSeed_List[slot]));
                }
        }
        // A try without any left gives null, not false, so it differs from a failed one. It is
        // logged but not counted, and the total stays at 300.
        Assert.Null(Search.Apply_Taming(0, out _));
        Assert.Equal(["길들이기 남은 횟수가 부족합니다. index : 0"], TakeErrors());
        Assert.Equal((300, 300), (tries, Search.TotalTamingTryCount));
        // A chance of 25 gives about 75 of 300, with 25 allowed to either side.
        Assert.InRange(successes, p_Expected - 25, p_Expected + 25);
        // At 0 and 100 percent there is no room for chance, so the count must be exactly 0 or 300.
        if (p_Percent is 0 or 100) Assert.Equal(p_Percent * 3, successes);
    }

    private static void Dragons(TableFixture p_Tables, int p_TamingPercent)
    {
        string[] ids = ["fire_1", "fire_2", "fire_3", "water_1", "water_2"];
        for (int i = 0; i < ids.Length; i++)
            p_Tables.Add(ids[i], new SubTableItem_Search
            {
                characterId = ids[i], isFirstAppearance1 = i == 0, isFirstAppearance2 = i == 1, firstAppearanceWeight = 1,
                appearanceWeight = i + 1, tamingChance = p_TamingPercent,
            });
        p_Tables.Add(0, new SubTableItem_SearchDragonTamingEffect
        {
            index = 0, weightOnFail = 1,
        }).Add(1, new SubTableItem_SearchDragonTamingEffect { index = 1, weightOnSuccess = 1 });
    }
}
