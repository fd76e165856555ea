/*
 * Turns the display into a 960 by 1280 one and follows the main camera for 300 frames, in which
 * its field of view has to narrow gradually to between 30 and 34.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class CloseUpTests : CampaignTest
{
    /// <summary>The egg stays behind its button while the camera moves.</summary>
    [Fact]
    public void A_few_dragons_are_seen_from_nearby_where_there_is_room_and_softly()
    {
        Camera eye = JCamera.CachedMainCamera!;
        Assert.InRange(eye.FieldOfView, 38, BattleView.FieldOfView);
        Game.Stage.Display.Size = new(960, 1280);
        float most = 0;
        for (int i = 0; i < 300; i++)
        {
            float before = eye.FieldOfView;
            Game.Frame();
            // Keeps the biggest step between two frames; a jump of more than 1 would fail.
            most = Math.Max(most, Math.Abs(eye.FieldOfView - before));
        }
        Assert.InRange(eye.FieldOfView, 30, 34);
        Assert.InRange(most, 0, 1);
        Vector3 egg = Game.Find(JPool.Pool.Create_PoolObjectName("EggReady_Prefab")).Position;
        Assert.True(Vector3.Distance(BattleField.Get_Position(Game.Find("EggButton")), egg) < 0.1f);
    }
}
