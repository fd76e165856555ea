/*
 * Tests how the world boss and its opening hour are drawn, by stepping the phase by hand and
 * collecting the results.
 */
namespace ROzuredura.Tests.Rules.Modes.Bosses;

public class WorldBossTests : PlayerTest
{
    private SubPlayerData_WorldBoss WorldBoss => Get<SubPlayerData_WorldBoss>();

    [Fact]
    public void The_first_boss_is_there_at_once_and_each_win_draws_the_next_and_its_hour()
    {
        Start(t =>
        {
            t.Config(ConfigId.WorldBossActiveHourRangeMin, 2).Config(ConfigId.WorldBossActiveHourRangeMax, 5);
            // The three bosses share one world, so a boss id and its world id can differ, as the
            // last assertion shows.
            foreach (string attribute in new[] { AttributeId.Neutral, AttributeId.Fire, AttributeId.Water })
                t.Add($"WorldBoss_{attribute}", new SubTableItem_WorldBossConfig { id = $"WorldBoss_{attribute}", worldId = "WorldBoss_Neutral" });
        });
        Assert.Equal(("WorldBoss_Neutral", true), (WorldBoss.worldBossId, WorldBoss.IsActiveWorldBoss(Now)));

        HashSet<string> bosses = [];
        HashSet<TimeSpan> waits = [];
        // Only the phase moves, and asking twice within one gives the same boss. Sixty draws leave
        // room for all three bosses and all four waits to turn up.
        for (; WorldBoss.phase < 60; WorldBoss.phase++)
        {
            bosses.Add(WorldBoss.GetNextId());
            waits.Add(WorldBoss.GetNextActiveUtcTime(Now) - Now);
            Assert.Equal(WorldBoss.GetNextId(), WorldBoss.GetNextId());
        }

        Assert.Equal(3, bosses.Count);
        // Both ends of the range from 2 to 5 are drawn, in whole hours.
        Assert.Equal([2, 3, 4, 5], waits.Select(wait => wait.TotalHours).Order());
        Assert.All(bosses, id => Assert.NotNull(WorldBoss.GetDateRecord(id)));
        Assert.Equal("WorldBoss_Neutral", WorldBoss.GetWorldBossInfo("WorldBoss_Fire").worldSubTableItem!.worldId);
    }
}
