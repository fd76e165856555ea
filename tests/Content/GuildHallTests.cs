/*
 * Plays a simulated account forward for some days, makes it the current player and lets its team
 * fight the guild boss battle once in each neutral hall. The phases cleared, keyed by the hall's
 * multiply value, show which halls fall whole. The fights of one case share player data, random
 * source and stage, so Fight has to take each battle down before the next begins.
 */
using ROzuredura.Authoring;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Content;

/// <summary>On a guild's board some halls can be won whole and others not yet. Here a team fights its way through them.</summary>
[Trait("Category", "Slow")]
public sealed class GuildHallTests : GameTest
{
    [Theory]
    [InlineData(3, 1)]
    [InlineData(7, 1)]
    [InlineData(18, 2)]
    [InlineData(28, 2)]
    [InlineData(42, 3)]
    public void Six_weeks_long_there_is_a_hall_to_win_and_one_to_lose(int days, int bestWorth)
    {
        Table table = GameContent.Load("English");
        (JTableManager.RootTable, JTableManager.IsTableInitProcessDone) = (table, true);
        var clock = new ConsoleSurroundings();
        var balance = new Balance(clock, table, seed: 1);
        foreach (BalanceRow _ in balance.Play(days)) { }
        Game.DeviceUtcNow = clock.UtcNow;
        JTimer.Set_UtcFromServer(clock.UtcNow, out _);
        JPlayerDataManager.MyPlayerData = balance.Player.Player;
        JPlayerDataManager.IsPlayerDataInitProcessDone = JWWW.IsLogInDone = true;
        Stage.Current.Random = new Random(7);
        CompGUIWindowManager.Create();

        Dictionary<int, int> beaten = table.Get_SubTable<SubTable_GuildBingoCellDynamic>().tableItem_Dic.Values
            .Where(static hall => hall.worldId.StartsWith("GuildBoss_Neutral", StringComparison.Ordinal))
            .ToDictionary(static hall => hall.multiply, Fight);
        // Five cleared phases count as a whole hall. After 18 days the highest multiply with 5
        // phases must be 2, and hall 3 must end with 1 to 4, begun but not won.
        Assert.Equal(bestWorth, beaten.Where(static hall => hall.Value == 5).Max(static hall => hall.Key));
        Assert.InRange(beaten[bestWorth + 1], 1, 4);
    }

    private int Fight(SubTableItem_GuildBingoCellDynamic hall)
    {
        // The battle is created after the cell is selected, and it is told of the hall in no other
        // way.
        JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss.selectedCell = new() { worldId = hall.worldId };
        var battle = JResources.Load(ResourceManager.GetPrefabPath_BattleController("GuildBoss"))!.Create().Get<CompBattleController_GuildBoss>()!;
        Game.Until(() => battle.IsPlaying);
        Game.Until(() => !battle.IsPlayingOrPreparing, 600);
        battle.Node.Destroy();
        Game.Wait(0.1);
        Game.TakeErrors(); // the camera went with the battle
        return battle.clearPhase;
    }
}
