/*
 * Checks where dragons come to stand after they are placed: crowded ones part, large ones leave
 * each other's faces visible on screen, those set on the egg or chest button move off it, and
 * strong ones go back to their rank after a drag. A test places actors with Place, lets game time
 * run and then measures node positions or their projection on the screen. The movement needs that
 * time, so a position read straight after placing shows nothing yet.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class RankTests : FieldTest
{
    [Fact]
    public void Dragons_in_one_spot_part_and_who_stands_free_stays()
    {
        CompActor free = Place(Common(3), -2, -1);
        // The pair stands only 0.1 apart and must move, while the first dragon, more than 4 away
        // from both, must keep its exact position.
        for (int i = 0; i < 2; i++) Place(Common(i), 1.5f + 0.1f * i, -4);
        Game.Wait(3);
        Assert.Equal(new(-2, 0, -1), free.Node.Position);
        for (int i = 0; i < 6; i++) Place(Common(i % 3), 0.1f * i, -4);
        Game.Wait(3);

        List<CompActor> own = Own;
        // 1 + 2 + 6 were placed. The count also guards the loops below, which would pass on an
        // empty list.
        Assert.Equal(9, own.Count);
        foreach (CompActor one in own)
        foreach (CompActor other in own)
            if (one != other) Assert.True(Vector3.Distance(one.Node.Position, other.Node.Position) > 0.8f);
    }

    /// <summary>In an upright window, and in the part of a broad one that the interface takes.</summary>
    [Theory]
    [InlineData(4, 720, 1280)]
    [InlineData(5, 600, 900)]
    [InlineData(8, 720, 1280)]
    [InlineData(8, 360, 640)]
    [InlineData(8, 600, 900)]
    public void Of_a_few_large_ones_nobody_hides_the_face_of_another(int p_Count, float p_Width, float p_Height)
    {
        Game.Stage.Display.Size = new(p_Width, p_Height);
        // Seeding with the count gives a case the same places on each run, so a failure can be
        // repeated.
        var random = new Random(p_Count);
        for (int i = 0; i < p_Count; i++)
        {
            // X falls between -3.6 and 3.6, Z between -5 and -3. With eight dragons the first two
            // kinds come twice.
            Place(Common(3 + i % 6), 3.6f * (random.NextSingle() * 2 - 1), -4 + random.NextSingle() * 2 - 1);
            Game.Wait(1.5);
        }
        Game.Wait(3);
        List<CompActor> own = Own;
        foreach (CompActor one in own)
        foreach (CompActor other in own)
        {
            // Keeps the pairs in which one stands behind the other, which here means a greater Z.
            // At equal Z both orders are checked.
            if (one == other || one.Node.Position.Z < other.Node.Position.Z) continue;
            (Vector2 feet, float height) = Seen(one);
            (Vector2 before, float otherHeight) = Seen(other);
            Vector2 face = feet + new Vector2(0, 0.52f * height);
            // With heights of 100 and 150 pixels the face is free from 20 + 30 = 50 pixels to the
            // side. Nearer than that, it must lie more than 112.5 pixels above the other's feet.
            bool isBeside = MathF.Abs(face.X - before.X) > 0.2f * height + 0.2f * otherHeight;
            Assert.True(isBeside || face.Y > before.Y + 0.75f * otherHeight, $"{one.Node.Position} behind {other.Node.Position}");
        }

        static (Vector2 Feet, float Height) Seen(CompActor p_CompActor)
        {
            float size = p_CompActor.Node.Get<CompActorBody>()!.SeenHeight;
            Vector2 feet = OnScreen(p_CompActor.Node.Position);
            // Projects a step sideways, not upwards, to turn SeenHeight into pixels at the depth
            // of the feet.
            return (feet, OnScreen(p_CompActor.Node.Position + new Vector3(size, 0, 0)).X - feet.X);
        }
    }

    [Fact]
    public void Egg_and_chest_stay_in_sight()
    {
        Node[] buttons = [Game.Find("EggButton"), Game.Find("TreasureBoxButton")];
        foreach (Vector3 thing in buttons.Select(BattleField.Get_Position))
        {
            CompActor dragon = Place(Common(1), thing.X, thing.Z);
            Game.Wait(2);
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
        Assert.InRange(Vector3.Distance(common.Node.Position, new(0, 0, -4)), 0, 1.5f);
        // Sorted by X, because any of the three may take the left, middle or right place.
        float[] places = [.. strong.Select(static dragon => dragon.Node.Position.X).Order()];
        Assert.True(places[0] < -2 && MathF.Abs(places[1]) < 0.01f && places[2] > 2);
        Assert.All(strong, static dragon => Assert.InRange(dragon.Node.Position.Z, -2.6f, -1.5f));

        // Remembered per dragon, since strong[1] need not be the one in the middle.
        Vector3 rank = strong[1].Node.Position;
        strong[1].compDraggable!.isDragging = true;
        strong[1].Node.Position = new(rank.X, 0, -6);
        Game.Wait(1);
        strong[1].compDraggable!.isDragging = false;
        Game.Wait(2);
        // Two seconds after release it still stands where it was dropped. Six seconds later it
        // must be back at exactly its rank.
        Assert.Equal(new(rank.X, 0, -6), strong[1].Node.Position);
        Game.Wait(6);
        Assert.Equal(rank, strong[1].Node.Position);
    }
}
