using ROzuredura.Server;

namespace ROzuredura.Tests.Content;

public sealed class GuildHallTests : RulesTest
{
    /// <summary>A team beats bosses of about the level of the stage where it stands.</summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(7, 3)]
    [InlineData(14, 4)]
    [InlineData(28, 4)]
    [InlineData(42, 5)]
    public void The_last_boss_of_a_hall_stands_for_a_month(int days, int beaten)
    {
        Table table = GameContentTests.Load("English");
        Assert.All(table.Get_SubTable<SubTable_World>().GetItemList(ModeId.GuildBoss), world =>
        {
            StageTotalInfo hall = table.Get_StageTotalInfo(world.worldId, 0)!;
            Assert.Equal(beaten, hall.stageSubTableItem.spawnInfo_List.Count(
                wave => (double)(hall.baseLevel * wave.enemyInfo_List[0].levelMultiply) <= Progress.After(days).Stage));
        });
    }
}
