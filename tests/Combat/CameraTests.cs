/*
 * Checks the two field cameras of a skirmish: the limits they set for dragged dragons, the rush
 * between stages, the shake, the dark cover and the switching off behind windows. Battle events
 * are played by hand, by casting the game camera to the event's interface and calling its Run,
 * after which game time is let run. Sky and GroundField are looked up anew on each use and must
 * agree in their field of view.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

public sealed class CameraTests : CombatTest
{
    private CompSkyFieldCamera Sky => Skirmish.GameCamera.compSkyFieldCamera!;

    private CompGroundFieldCamera GroundField => Skirmish.GameCamera.compGroundFieldCamera!;

    [Fact]
    public void Dragons_are_kept_in_sight_but_the_far_sides_come_first()
    {
        CompDraggable dragon = Place(Dragon, AllyFlagsType.Good).compDraggable!;
        // The first corner gives the near edge, the third the far edge and the second the right
        // end of the near edge.
        Vector3[] corners = Skirmish.GameCamera.CameraCornerCoords;
        float bottom = corners[0].Z, top = corners[2].Z;
        Drop(new(0, 1, bottom - 5));
        // The margin of 0.5 is kept from the edge, and the height of 1 is left as it was.
        Assert.Equal(new(0, 1, bottom + 0.5f), dragon.Node.Position);
        Drop(new(0, 0, top + 5));
        Assert.Equal(top - 0.5f, dragon.Node.Position.Z);

        // On the right the dragon ends within half a unit of the near corner. On the left, -12
        // ends at exactly -10, a fixed limit that does not come from the corners.
        Drop(new(9.9f, 0, bottom));
        Assert.InRange(dragon.Node.Position.X, corners[1].X - 0.5f, corners[1].X);
        Drop(new(-12, 0, bottom));
        Assert.Equal(-10, dragon.Node.Position.X);

        void Drop(Vector3 place) => Skirmish.GameCamera.Set_CompDraggablePositionInScreen(dragon, place, 0.5f, 0.5f, 0.5f, true);
    }

    /// <summary>Or a team would stand closer together after each rush.</summary>
    [Fact]
    public void The_field_is_as_large_after_a_rush_and_a_shake_as_before()
    {
        // These corners are the measure for the whole test, so later calculations must not write
        // into this array.
        Vector3[] corners = Skirmish.GameCamera.CameraCornerCoords;
        ((IBattleControllerEvent_OnStageToRush)Skirmish.GameCamera).Run();
        Game.Wait(3);
        ((IBattleControllerEvent_OnScreenResized)Skirmish.GameCamera).Run();
        // A resize during the rush measures the field from the moved camera, so the corners differ
        // until the next stage is initialised.
        Assert.NotEqual(corners, Skirmish.GameCamera.CameraCornerCoords);
        Sky.Shake(0.5f);
        // The stage is initialised in the middle of the shake, so a changed field of view must not
        // get into the corners either.
        Game.Wait(0.1);
        ((IBattleControllerEvent_OnInitEveryStage)Skirmish.GameCamera).Run();
        Assert.Equal(corners, Skirmish.GameCamera.CameraCornerCoords);
    }

    [Fact]
    public void Field_and_scenery_are_seen_alike_while_the_view_shakes()
    {
        // A shake of strength 0 must leave the view exactly as it is.
        Sky.Shake(0);
        Game.Wait(0.1);
        Assert.Equal(BattleView.FieldOfView, Sky.mainCamera.FieldOfView);
        Sky.Shake(0.5f);
        Game.Wait(0.1);
        Assert.NotEqual(BattleView.FieldOfView, Sky.mainCamera.FieldOfView);
        Assert.Equal(Sky.mainCamera.FieldOfView, GroundField.mainCamera.FieldOfView);
        Game.Wait(1);
        Assert.Equal(BattleView.FieldOfView, GroundField.mainCamera.FieldOfView, 0.001f);
    }

    [Fact]
    public void A_rush_gathers_speed_and_the_next_stage_marches_again()
    {
        ((IBattleControllerEvent_OnStageToRush)Skirmish.GameCamera).Run();
        Game.Wait(2.5);
        float half = GroundField.cameraMover.speed;
        // The speed grows over time: still between 20 and 80 after 2.5 seconds, and at its full
        // 150 after 5.5.
        Assert.InRange(half, 20, 80);
        Game.Wait(3);
        Assert.Equal(150, GroundField.cameraMover.speed);
        Assert.True(Sky.mainCamera.Node.Position.Z > BattleView.FieldEye.Z + 0.5f);

        ((IBattleControllerEvent_OnStagePlayBeforeFadeIn)Skirmish.GameCamera).Run();
        Assert.Equal(GroundField.cameraSpeed, GroundField.cameraMover.speed);
        Assert.Equal(BattleView.FieldEye, Sky.mainCamera.Node.Position);
    }

    [Fact]
    public void The_cover_fades_from_where_it_is()
    {
        Sky.Show_InGameOverCover(1);
        Game.Wait(0.5);
        float middle = Sky.inGameOverCover.alpha;
        Assert.InRange(middle, 0.4f, 0.6f);
        Sky.Hide_InGameOverCover(1);
        Game.Wait(0.5);
        // Hiding starts from the alpha reached so far and takes its full second from there: about
        // 0.5 falls to 0.25 in half a second. Starting from full cover would give 0.5.
        Assert.Equal(middle / 2, Sky.inGameOverCover.alpha, 0.05f);
        Sky.Show_InGameOverCover(1);
        // A time of 0 hides at once and must also end the fade that was just begun, or the cover
        // would be rising again 0.2 seconds later.
        Sky.Hide_InGameOverCover(0);
        Game.Wait(0.2);
        Assert.Equal(0, Sky.inGameOverCover.alpha);
    }

    [Fact]
    public void A_window_switches_all_cameras_off()
    {
        ((IBattleControllerEvent_OnWindowShowStateChanged)Skirmish.GameCamera).Run(true);
        Assert.False(Skirmish.GameCamera.IsOnAllCameras);
        Assert.DoesNotContain(Stage.Current.Display.Cameras, camera => camera == GroundField.mainCamera || Sky.allCameras.Contains(camera));
        ((IBattleControllerEvent_OnWindowShowStateChanged)Skirmish.GameCamera).Run(false);
        Assert.Contains(Sky.mainCamera, Stage.Current.Display.Cameras);
    }
}
