/*
 * Puts dragons on the battlefield, lets some seconds pass, and checks where the field has moved
 * them. Exact equality stands for a dragon that must not have moved or must be back in its place,
 * while distances and ranges leave the field some freedom. The waits matter, since places are only
 * compared after the dragons had time to settle.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Battle;

public sealed class RankTests : FieldTest
{
    [Fact]
    public void Dragons_in_one_spot_part_and_who_stands_free_stays()
    {
        CompActor free = Place(Common(3), -3, -2);
        // Eight dragons stand only 0.1 apart, from x = 0 to 0.7, so they have to part to reach the
        // 0.8 asked for below. The free one is out of their way at x = -3.
        for (int i = 0; i < 8; i++) Place(Common(i % 3), 0.1f * i, -4);
        Game.Wait(3);

        Assert.Equal(new(-3, 0, -2), free.Node.Position);
        List<CompActor> own = Own;
        Assert.Equal(9, own.Count);
        foreach (CompActor one in own)
        foreach (CompActor other in own)
            if (one != other) Assert.True(Vector3.Distance(one.Node.Position, other.Node.Position) > 0.8f);
    }

    /// <summary>The player looks along the road, so that two who stand one behind the other cover more of each other than two side by side.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    public void A_few_large_ones_use_the_whole_field_and_do_not_hide_each_other(int p_Count)
    {
        // The count is the seed, so a failing arrangement comes again at the next run.
        var random = new Random(p_Count);
        for (int i = 0; i < p_Count; i++)
        {
            // NextSingle gives 0 up to 1, so x falls between -3.6 and 3.6 and z between -5 and -3.
            Place(Common(7 + i % 2), 3.6f * (random.NextSingle() * 2 - 1), -4 + random.NextSingle() * 2 - 1);
            Game.Wait(1.5);
        }
        Game.Wait(3);
        List<CompActor> own = Own;
        foreach (CompActor one in own)
        foreach (CompActor other in own)
        {
            // Depth counts only 0.55: two dragons 2 apart along the road count as 1.1 apart, so
            // they need more room than two side by side.
            Vector3 apart = (one.Node.Position - other.Node.Position) * new Vector3(1, 1, 0.55f);
            if (one != other) Assert.True(apart.Length() > 0.55f * (Size_Of(one) + Size_Of(other)), $"{one.Node.Position} {other.Node.Position}");
        }

        // Half the ring's width, scaled by the stature and the node. Without a body it is 0, and
        // the pair then needs less distance.
        static float Size_Of(CompActor p_CompActor) =>
            p_CompActor.Node.Get<CompActorBody>() is { } body ? body.ring.Size.X / 2 * body.stature * p_CompActor.Node.LocalScale.X : 0;
    }

    [Fact]
    public void Egg_and_chest_stay_in_sight()
    {
        Node[] buttons = [Game.Find("EggButton"), Game.Find("TreasureBoxButton")];
        foreach (Vector3 thing in buttons.Select(BattleField.Get_Position))
        {
            CompActor dragon = Place(Common(1), thing.X, thing.Z);
            Game.Wait(2);
            // At least 1 away, so that the thing is not covered, but at most 4, so that the dragon
            // was not sent across the field.
            Assert.InRange(Vector3.Distance(dragon.Node.Position, thing), 1, 4);
        }
    }

    [Fact]
    public void Strong_dragons_share_the_road_and_return_to_their_rank()
    {
        CompActor common = Place(Common(0), 0, -4);
        string id = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon)[3].id;
        CompActor[] strong = [Place(id, 0, -4), Place(id, 0, -4), Place(id, 0, -4)];
        Game.Wait(4);
        Assert.Equal(new(0, 0, -4), common.Node.Position);
        float[] places = [.. strong.Select(static dragon => dragon.Node.Position.X).Order()];
        // In order of x, one stands left, one in the middle and one right, whichever of the three
        // took which place.
        Assert.True(places[0] < -2 && MathF.Abs(places[1]) < 0.01f && places[2] > 2);
        Assert.All(strong, static dragon => Assert.InRange(dragon.Node.Position.Z, -2.6f, -1.5f));

        Vector3 rank = strong[1].Node.Position;
        // The flag makes the move count as the player's drag, and it is held for a second before
        // the dragon is let go.
        strong[1].compDraggable!.isDragging = true;
        strong[1].Node.Position = new(rank.X, 0, -6);
        Game.Wait(1);
        strong[1].compDraggable!.isDragging = false;
        Game.Wait(2);
        Assert.Equal(new(rank.X, 0, -6), strong[1].Node.Position);
        // Two seconds after the drop the dragon still stands where it was put; after eight it must
        // be back at its exact former place.
        Game.Wait(6);
        Assert.Equal(rank, strong[1].Node.Position);
    }
}
