/*
 * Moves dragons with a simulated finger: Press, Move and Release act at places on the ground, and
 * Drag goes from one place to another. Finger is the CompBattleDrag under test, whose
 * SelectedCompActorUid is -1 while nothing is in hand. Most tests place dragons, touch them and
 * compare positions, counts or texts. Seen turns a height on a dragon's body into the ground point
 * behind it, and Drag_Nobody waits for a fresh minute before it drags over empty ground.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class DragTests : FieldTest
{
    private static readonly Vector3 _left = new(-2, 0, -4), _right = new(2, 0, -4);

    private CompBattleDrag Finger => Part<CompBattleDrag>();

    [Fact]
    public void Two_equal_dragons_become_one_of_the_next_grade_between_them()
    {
        CompActor first = Place(Common(3), _left.X, _left.Z), second = Place(Common(3), _right.X, _right.Z);
        long before = Nest.Get_DataCharacter(Common(4))?.count ?? 0;
        Drag(_left, _right + new Vector3(-0.2f, 0, 0));
        Game.Frames(3);
        CompActor born = Assert.Single(Own);
        Assert.Equal((Common(4), before + 1), (born.PartyMember!.characterId, Nest.Get_DataCharacter(Common(4))!.count));
        // Let go at x = 1.8 with the twin at 2, so a place between them is at most 0.2 from the
        // twin.
        Assert.InRange(Vector3.Distance(born.Node.Position, _right), 0, 0.2f);
        Assert.False(first.PartyMember?.aliveStatus == AliveStatus.Alive && second.PartyMember?.aliveStatus == AliveStatus.Alive);
        Assert.False(Campaign.HoldChangeStage);
    }

    [Theory]
    [InlineData(3, 4, 0.1f)]
    [InlineData(3, 3, 3)]
    public void Unequal_or_distant_ones_stay_two(int p_Grade, int p_Other, float p_Gap)
    {
        Place(Common(p_Grade), _left.X, _left.Z);
        Place(Common(p_Other), _right.X, _right.Z);
        // In the first row the grades differ at a gap of 0.1; in the second they are equal, but
        // the dragon is let go at 2 - 3 = -1, out of reach.
        Drag(_left, _right - new Vector3(p_Gap, 0, 0));
        Game.Wait(0.5);
        Assert.Equal(2, Own.Count);
    }

    [Theory]
    [InlineData(0.95f, 1)]
    [InlineData(1.05f, 2)]
    public void Twins_become_one_within_the_radius_of_the_one_that_is_let_go(float p_Part, int p_Left)
    {
        CompActor carried = Place(Common(3), _left.X, _left.Z);
        Place(Common(3), _right.X, _right.Z);
        // The radius of the carried dragon is the limit: at 0.95 of it one dragon is left, at 1.05
        // both are.
        Drag(_left, _right - new Vector3(carried.compDraggable!.radius * p_Part, 0, 0));
        Game.Wait(0.5);
        Assert.Equal(p_Left, Own.Count);
    }

    /// <summary>Round or tall, alone and therefore large or small beside others.</summary>
    [Theory]
    [InlineData(DragonBuild.Ball, 1)]
    [InlineData(DragonBuild.Wyvern, 1)]
    [InlineData(DragonBuild.Serpent, 1)]
    [InlineData(DragonBuild.Serpent, 9)]
    public void A_hand_anywhere_between_feet_and_head_takes_the_dragon(DragonBuild p_Build, int p_Count)
    {
        SubTableItem_Character row = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().tableItem_Dic.Values
            .Last(row => row.characterType <= CharacterType.Uncommon && (ModelLook.FromName(row.modelResourceName) as DragonLook)?.Build == p_Build);
        CompActor dragon = Place(row.id, 0, -4);
        // With nine, the others stand four to each side at x = 4 and -4, from z = -5 to 2; with
        // one the loop does nothing.
        for (int i = 1; i < p_Count; i++) Place(Common(i), i % 2 == 0 ? 4 : -4, -6 + i);
        Game.Wait(4);
        for (float height = 0.1f; height < 1; height += 0.2f)
        {
            Vector3 touched = Seen(dragon, height);
            Press(touched);
            Assert.True(dragon.isSelected, $"{height}");
            Release(touched);
        }
    }

    [Fact]
    public void In_a_crowd_nearly_everybody_can_be_taken_by_his_face()
    {
        SubTable_Character rows = JTableManager.RootTable!.Get_SubTable<SubTable_Character>();
        for (int i = 0; i < 20; i++)
        {
            Vector3 place = BattleField.Choose_Landing(Game.Stage.Random, new(0, 0, -4), 3.2f, 2.5f, 0);
            // i = 2, 6, 10, 14 and 18 become uncommon, taken from indexes 10 to 90 of the list, so
            // the table needs at least 91 of them.
            Place(i % 4 == 2 ? rows.Get_ItemList(CharacterType.Uncommon)[i * 5].id : Common(i % 10), place.X, place.Z);
        }
        Game.Wait(4);
        // Aims at 0.7 of the height. Up to three of the twenty may lose the touch to a neighbour
        // that is closer to the finger.
        Assert.InRange(Own.Count(static dragon => CompDraggable.Find_ClosestCompDraggable_InRadius(Seen(dragon, 0.7f), null) == dragon.compDraggable), 17, 20);
    }

    [Fact]
    public void The_arrow_over_a_twin_goes_with_it()
    {
        string arrow = JPool.Pool.Create_PoolObjectName(ResourceManager.GetPoolName_GUIInGameCombinedTarget());
        Place(Common(3), _left.X, _left.Z);
        CompActor twin = Place(Common(3), _right.X, _right.Z);
        Press(_left);
        Assert.NotNull(Game.FindIfAny(arrow));
        Remove(twin);
        Assert.Null(Game.FindIfAny(arrow));
        Release(_left);
    }

    [Fact]
    public void Nobody_is_dragged_off_the_visible_field()
    {
        CompActor dragon = Place(Common(2), _left.X, _left.Z);
        Vector3[] corners = Part<CompBattleGameCamera_SkyAndGround>().CameraCornerCoords;
        Press(_left);
        Move(new(-9, 0, -4));
        Assert.InRange(dragon.Node.Position.X, corners[3].X, 0);
        Release(new(-9, 0, -4));
        // Now downwards, to where the menu lies: the dragon must stop at more than twice the
        // height of the menu button's middle.
        Drag(dragon.Node.Position, new(0, 0, -9));
        Vector2 seen = OnScreen(dragon.Node.Position);
        Vector2 menu = Game.Find("MenuButton").CenterOnScreen();
        Assert.True(seen.Y > menu.Y * 2, $"{seen} is behind the menu at {menu}.");
        Assert.InRange(seen.X, 1, Game.Stage.Display.Size.X - 1);
    }

    [Fact]
    public void Who_is_held_still_introduces_itself_once()
    {
        List<string> heard = [];
        Finger.OnCompActorHold += _ => heard.Add("hold");
        Finger.OnCompActorUnHold += _ => heard.Add("unhold");
        Place(Common(2), _left.X, _left.Z);
        Press(_left);
        Game.Wait(0.7);
        Assert.Null(Seen<CompInGameGUIDragonDetail>());
        // Not yet after 0.7 seconds, but after 0.7 + 0.5 = 1.2; the introduction is due somewhere
        // between.
        Game.Wait(0.5);
        Assert.NotNull(Seen<CompInGameGUIDragonDetail>());
        Move(_left + new Vector3(1.5f, 0, 0));
        Release(_left + new Vector3(1.5f, 0, 0));
        Game.Frame();
        Assert.Null(Seen<CompInGameGUIDragonDetail>());
        Assert.Equal(["hold", "unhold"], heard);
    }

    [Fact]
    public void Pinned_uncommon_dragons_stay_and_say_so_at_the_third_attempt()
    {
        string uncommon = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon)[0].id;
        CompActor big = Place(uncommon, _left.X, _left.Z);
        Finger.blockDragUncommon = true;
        for (int i = 0; i < 2; i++) Drag(_left, _right);
        Assert.False(IsRead("Str_UncommonHolding_FailMoveWithActiveeMsg"));
        Drag(_left, _right);
        Assert.True(IsRead("Str_UncommonHolding_FailMoveWithActiveeMsg"));
        Assert.Equal(_left, big.Node.Position);

        // Stands only 0.3 beside the pinned one, and the touch falls exactly on the big dragon.
        // The pinned one must be passed over and the small one taken.
        CompActor small = Place(Common(1), _left.X + 0.3f, _left.Z);
        Drag(_left, _right);
        Assert.InRange(small.Node.Position.X, 1.5f, 3);
        Assert.Equal(_left, big.Node.Position);
    }

    [Fact]
    public void A_touch_on_the_interface_leaves_a_dragon_behind_it_alone()
    {
        CompActor dragon = Place(Common(3), 0, -4);
        Vector3 before = dragon.Node.Position;
        Game.Click("MenuButton");
        Game.Wait(0.3);
        Drag(before, _left);
        Assert.Equal((before, -1), (dragon.Node.Position, Finger.SelectedCompActorUid));
    }

    /// <summary>They take touches in a wide circle, the chest also where there is none.</summary>
    [Theory]
    [InlineData("EggButton")]
    [InlineData("TreasureBoxButton")]
    public void A_dragon_before_egg_or_chest_can_be_taken(string p_Button)
    {
        CompActor dragon = Place(Common(3), 0, -4);
        // Moves the dragon to the ground point where the button is seen, so one touch could mean
        // either.
        Vector3 place = dragon.Node.Position = BattleField.Get_Position(Game.Find(p_Button));
        Press(place);
        Assert.True(dragon.isSelected);
        Release(place);
    }

    [Fact]
    public void A_finger_that_stays_down_through_a_stage_change_keeps_one_of_the_kind()
    {
        Place(Common(5), _left.X, _left.Z);
        Press(_left);
        Move(_left + new Vector3(0.4f, 0, 0));
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        // Clearing the field empties the hand though no Release came; when the next stage plays,
        // the finger that is still down gets a dragon of the same kind again.
        Assert.Equal(-1, Finger.SelectedCompActorUid);
        Campaign.Start_Stage();
        Game.Until(() => Campaign.IsPlaying);
        Assert.Equal(Common(5), CompActor.Get_CompActor(Finger.SelectedCompActorUid)?.PartyMember?.characterId);
    }

    /// <summary>Cinematics and questions hold touches back for a while.</summary>
    [Fact]
    public void Who_lets_go_while_touches_are_held_back_has_nothing_in_hand_afterwards()
    {
        CompActor dragon = Place(Common(3), _left.X, _left.Z);
        Press(_left);
        using (JTouchInput.DisallowRayInput.Hold("Taming"))
        {
            // Both happen under the hold. Once it ends, the lost release must not leave the dragon
            // in hand, nor the press at the right pull it there.
            Release(_left);
            Press(_right);
            Game.Frame();
        }
        Game.Frames(3);
        Assert.Equal((_left, -1), (dragon.Node.Position, Finger.SelectedCompActorUid));
    }

    [Theory]
    [InlineData(60, 0)]
    [InlineData(61, 60)]
    public void Endless_drags_over_empty_ground_are_counted_as_those_of_a_machine(int p_Drags, int p_Seconds)
    {
        Drag_Nobody(p_Drags);
        // Lets the minute run out, since it is judged as a whole: 60 drags are still allowed, 61
        // make its 60 seconds count.
        Game.Wait(61);
        Assert.Equal(p_Seconds, Finger.MacroSeconds);
        Finger.MacroSeconds = 5;
        Assert.Equal(0, Finger.MacroSeconds);
    }

    [Theory]
    [InlineData("Str_System_Confirm", false)]
    [InlineData("Str_System_Cancel", true)]
    public void Who_has_played_like_a_machine_for_an_hour_is_asked_and_can_answer(string p_Answer, bool p_IsBlocked)
    {
        // One second more than an hour is on the account, and 61 drags add a further minute, after
        // which the question is due.
        Game.PlayerData.Apply_AddToMacroSeconds(3601, JTimer.Get_UTCNow());
        Drag_Nobody(61);
        // Cannot be displaced, so the question has to wait until this window is confirmed.
        JPop.PopWindow("To be read first", "", "OK", p_CanNotBeClosedByOtherPopWindow: true);
        Game.Until(() => Finger.MacroSeconds > 0, 62);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.True(JPop.IsPopWindowShow && Campaign.IsGamePaused);
        Game.Click(Game.TextOf("JPopWindow/Sub") == JTableManager.Get_String(p_Answer) ? "JPopWindow/Sub" : "JPopWindow/Confirm");
        Game.Wait(1);
        Assert.Equal((false, p_IsBlocked), (Campaign.IsGamePaused, JPop.IsPopWaitingShow));
    }

    /// <summary>Within the minute that has just begun.</summary>
    private void Drag_Nobody(int p_Times)
    {
        // Begins in the last tenth of a second of a game minute, and the 12 frames lead over into
        // the next, so that no drag falls into the old one. Up to a full minute may pass before,
        // hence the limit of 70.
        Game.Until(() => Finger.MacroSeconds == 0 && Game.Stage.Time.Game % 60 > 59.9, 70);
        Game.Frames(12);
        for (int i = 0; i < p_Times; i++) Drag(new(-2, 0, 3), new(2, 0, 3));
    }

    /// <summary>The place on the ground that one sees behind this part of a dragon's height.</summary>
    private static Vector3 Seen(CompActor p_Dragon, float p_Height)
    {
        Model model = p_Dragon.Node.Get<CompActorBody>()!.model;
        float height = ((DragonLook)model.Look).Height * model.Look.Size * model.Node.LossyScale.Y;
        Vector2 seen = OnScreen(model.Node.Position + Vector3.Transform(new(0, p_Height * height, 0), model.Node.Rotation));
        // The ray through that point of the screen goes on to the plane y = 0; the higher the
        // part, the farther behind the feet it lands.
        return JTouchInput.Instance.raycastCamera!.OnPlane(seen, new Plane(Vector3.UnitY, 0))!.Value;
    }
}
