/*
 * Checks components whose state depends on other nodes or on time: a reward flying to its counter,
 * a group fading with distance, places handed out in a formation, and objects switched along with
 * their holder. The flight needs the game's time to pass, so that test uses Game.Wait; the others
 * call the component directly or switch a node and look at the result at once.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class FollowerTests : GameTest
{
    [Fact]
    public void A_reward_flies_to_its_counter_and_tells_of_its_arrival()
    {
        var camera = new Camera { IsMain = true };
        Node coin = new("Coin"), counter = new("Counter", RectShape.At(1, 1, 0, 0, 40, 40));
        Game.Stage.Add(new Node("Camera", position: new(0, 0, -10)) { camera });
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas { camera = camera, planeDistance = 10 }, counter });
        var flight = new CompTween_WorldPositon_Canvas { i_Speed = 4 };
        coin.Add(flight);
        Game.Stage.Add(coin);
        Game.Frame();
        int arrived = 0;
        flight.Init(counter, camera, camera, () => arrived++, false);
        Game.Wait(flight.lifeTime / 2);
        float halfWay = Vector3.Distance(coin.Position, counter.Position);
        Assert.Equal(0, arrived);
        // One and a half lifetimes have now passed. The callback must have come exactly once, and
        // not by the halfway point.
        Game.Wait(flight.lifeTime);
        Assert.Equal(1, arrived);
        // The coin need not sit exactly on the counter, but the distance left may be at most a
        // quarter of what it was halfway.
        Assert.InRange(Vector3.Distance(coin.Position, counter.Position), 0, halfWay / 4);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(4, 1)]
    [InlineData(6, 0.6f)]
    [InlineData(9, 0.2f)]
    public void What_goes_away_fades(float p_Distance, float p_Alpha)
    {
        var group = new UiGroup();
        Node target = new("Target", position: new(p_Distance, 0, 0));
        // Alpha is 1 up to a distance of 4 and 0.2 from 8 on, with a straight line between. At 6,
        // halfway, it is 1 - 0.8 / 2 = 0.6; 2 and 9 show that it is held at the ends.
        var fade = new JUI_CanvasGroupAlphaByDistance { canvasGroupInfo_List = [new(group, target, 4, 1, 8, 0.2f)] };
        Game.Stage.Add(target);
        Game.Stage.Add(new Node("Fade") { fade, group });
        fade.DoUpdate();
        Assert.Equal(p_Alpha, group.alpha, 0.001f);
    }

    [Theory]
    [InlineData(true, "0 1 2 -1")]
    [InlineData(false, "2 1 0 -1")]
    public void Places_are_given_in_order_until_none_is_left(bool p_Ascending, string p_Places)
    {
        var formation = new JFormation { ascendingOrder = p_Ascending };
        for (int i = 0; i < 3; i++)
            formation.formationItem_list.Add(new() { index = i, positionDummy = new("Place"), enter_DynamicDummy = new JTrans_PositionTwoPoints() });
        // Four requests meet three places, so the last gets -1. Descending order starts from the
        // highest index, 2.
        Assert.Equal(p_Places, string.Join(' ', Enumerable.Range(0, 4).Select(_ => formation.Assign_FormationIndex())));
    }

    [Fact]
    public void Held_objects_follow_their_holder_or_its_opposite()
    {
        Node with = new("With"), against = new("Against"), alone = new("Alone", active: false);
        var node = new Node("Holder")
        {
            new JGameObject_Holder { gameObjectInfo_List = [new("a", with, true), new("b", against, true, true), new("c", alone)] },
        };
        foreach (Node held in new[] { with, against, alone, node }) Game.Stage.Add(held);
        Assert.Equal((true, false, false), (with.ActiveSelf, against.ActiveSelf, alone.ActiveSelf));
        node.SetActive(false);
        Assert.Equal((false, true, false), (with.ActiveSelf, against.ActiveSelf, alone.ActiveSelf));
        // Switching by name works while the holder is inactive and touches only the object of that
        // name.
        node.Get<JGameObject_Holder>()!.SetActive_GameObjects("c", true);
        Assert.Equal((false, true, true), (with.ActiveSelf, against.ActiveSelf, alone.ActiveSelf));
    }
}
