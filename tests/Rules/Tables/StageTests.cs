/*
 * Checks how a stage is found by its index within a world, how found stages are cached, and how
 * the shortest clear time follows from the waves. Create_World supplies a small world whose areas
 * lead to chapters and those to stages, so one index has to be resolved through all these levels.
 */
namespace ROzuredura.Tests.Rules.Tables;

public class StageTests : RulesTest
{
    [Fact]
    public void A_stage_takes_its_numbers_from_area_chapter_and_stage()
    {
        Table table = Create_World();

        // Index 0 is the first stage of the first area. Area A takes up indexes 0 to 2, so index 4
        // is the second stage of area B.
        StageTotalInfo first = table.Get_StageTotalInfo("W", 0)!, last = table.Get_StageTotalInfo("W", 4)!;
        Assert.Equal(("A", "C1", "S1"), (first.areaSubTableItem.areaId, first.chapterSubTableItem.chapterId, first.stageSubTableItem.stageId));
        Assert.Equal(("B", "C1", "S2"), (last.areaSubTableItem.areaId, last.chapterSubTableItem.chapterId, last.stageSubTableItem.stageId));
        // The base level is 2 from the world row of B, times 2 from the area, times 3 from the
        // chapter. StageNum counts from 1.
        Assert.Equal((12, 5), ((int)last.baseLevel, last.StageNum));
        Assert.Equal(5, table.Get_SubTable<SubTable_World>().Get_Item("W")!.StageCount);
        Assert.Empty(Surroundings.Errors);

        Assert.Null(table.Get_StageTotalInfo("W", 5));
        Assert.Null(table.Get_StageTotalInfo("W", -1));
        Assert.Equal(["stringIndex : 5, worldId : W", "stringIndex : -1, worldId : W"], TakeErrors());
    }

    [Fact]
    public void The_last_thirty_stages_are_kept_until_the_root_table_changes()
    {
        Table table = Create_World();
        StageTotalInfo first = table.Get_StageTotalInfo("W", 0)!;
        Assert.Same(first, table.Get_StageTotalInfo("W", 0));

        // Setting the root table empties the cache even though it is the table already in use, so
        // the next call builds a new object.
        JTableManager.RootTable = table;

        Assert.NotSame(first, table.Get_StageTotalInfo("W", 0));
    }

    /// <summary>Each wave is burst interval, spawn interval and count.</summary>
    [Theory]
    [InlineData("0,2,3", 4)]
    [InlineData("0,2,0", 0)]
    [InlineData("0,1,11;4,1,7", 10)]
    [InlineData("0,1,11;12,1,7", 16)]
    public void Waves_that_overlap_shorten_the_time_a_stage_takes(string waves, float expected)
    {
        // Each wave becomes one more row of the same stage S, so "0,2,3" turns into
        // S|0|2|3|Slime|1.
        string rows = string.Concat(waves.Split(';').Select(x => $"\nS|{x.Replace(',', '|')}|Slime|1"));
        Table table = TestTable.Create(("Stage", $"StageId|BurstInterval|SpawnInterval|Count_0|CharacterId_0|Level_0{rows}"));

        // A wave lasts (count - 1) * spawn interval, so 3 spawns at 2 take 4. Waves of 11 and 7
        // spawns last 10 and 6. If the second starts at 4, they overlap by 6 and take 10 in all.
        // If its interval is 12, nothing overlaps and the sum of 16 stays.
        Assert.Equal(expected, table.Get_SubTable<SubTable_Stage>().Get_Item("S")!.MinClearTime);
        // Exactly one error is expected if the wave is empty, and none or another number fails
        // only there.
        Assert.Equal(waves.EndsWith(",0", StringComparison.Ordinal), TakeErrors() is [_]);
    }

    /// <summary>
    /// Five stages in all: A has C1 with two and C2 with one, and B uses C1 again with two. The
    /// empty cells at the end of a row add no chapter or stage.
    /// </summary>
    private static Table Create_World() => TestTable.Create(
        ("World", "WorldId|ModeId|AreaId|BaseLevel\nW|Campaign|A|1\nW|Campaign|B|2"),
        ("Area", "AreaId|ChapterId_0|LevelMultiply_0|ChapterId_1|LevelMultiply_1\nA|C1|1|C2|1\nB|C1|2||"),
        ("Chapter", "ChapterId|StageId_0|LevelMultiply_0|StageId_1|LevelMultiply_1\nC1|S1|1|S2|3\nC2|S1|1||"),
        ("Stage", "StageId\nS1\nS2"));
}
