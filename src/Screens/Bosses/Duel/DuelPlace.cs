/*
 * Builds a scene of three nodes, a camera, the boss and his ground, and leaves it to the caller to
 * add it to the stage and destroy it.
 */
namespace ROzuredura;

/// <summary>The place of the duel itself lies behind its lobby, and the boss is there already.</summary>
internal static class DuelPlace
{
    private const int Land = (int)LayerType.BackgroundMiddle, Figures = (int)LayerType.BackgroundTop;

    public static Node Build(string p_GroundName, string p_BossPath)
    {
        // The mask has one bit for each of the two layers, so a node added to the place on another
        // layer would not be seen by this camera.
        var eye = new Node("Camera", position: new(-1.1f, 3.4f, -11)) { new Camera { Order = 30, FieldOfView = 36,
            LayerMask = 1u << Land | 1u << Figures, ShadowFloor = 0 } };
        eye.LocalRotation = Turn.FromDegrees(new(9, 0, 0));
        var boss = new Node("Boss", position: new(-0.42f, 0, 0.9f), layer: Figures) { new Animator(),
            new Model { Look = ModelLook.FromName(Path.GetFileName(p_BossPath).Replace("_Prefab", "", StringComparison.Ordinal)) } };
        (boss.LocalRotation, boss.LocalScale) = (Turn.FromDegrees(new(0, 196, 0)), new(0.76f));
        return new("DuelPlace")
        {
            eye, boss,
            new Node("Ground", layer: Land) { new Ground { Look = GroundLook.FromName(p_GroundName), Horizon = 0.56f } },
        };
    }
}
