using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Battle;

public sealed class RankTests : FieldTest
{
    [Fact]
    public void Dragons_in_one_spot_part_and_who_stands_free_stays()
    {
        CompActor free = Place(Common(3), -3, -2);
        for (int i = 0; i < 8; i++) Place(Common(i % 3), 0.1f * i, -4);
        Game.Wait(3);

        Assert.Equal(new(-3, 0, -2), free.Node.Position);
        List<CompActor> own = Own;
        Assert.Equal(9, own.Count);
        foreach (CompActor one in own)
        foreach (CompActor other in own)
            if (one != other) Assert.True(Vector3.Distance(one.Node.Position, other.Node.Position) > 0.8f);
    }

    [Fact]
    public void Egg_and_chest_stay_in_sight()
    {
        Node[] buttons = [Game.Find("EggButton"), Game.Find("TreasureBoxButton")];
        foreach (Vector3 thing in buttons.Select(BattleField.Get_Position))
        {
            CompActor dragon = Place(Common(1), thing.X, thing.Z);
            Game.Wait(2);
            Assert.InRange(Vector3.Distance(dragon.Node.Position, thing), 1, 3);
        }
    }

    [Fact]
    public void A_strong_dragon_without_a_place_joins_the_front()
    {
        CompActor common = Place(Common(0), 0, -4);
        string id = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon)[3].id;
        CompActor[] strong = [Place(id, 0, -4), Place(id, 0, -4), Place(id, 0, -4)];
        foreach (CompActor dragon in strong) Part<CompBattleRanks>().Line_Up(dragon);
        Game.Wait(4);
        Assert.Equal(new(0, 0, -4), common.Node.Position);
        Assert.All(strong, static dragon => Assert.InRange(dragon.Node.Position.Z, -1, 0));
        Assert.InRange(strong.Max(static dragon => dragon.Node.Position.X), 1.5f, 2);
        Assert.InRange(strong.Min(static dragon => dragon.Node.Position.X), -2, -1.5f);
    }
}
