/*
 * Builds the title's scene as one node: ground, camera and six figures at fixed places. Create
 * tells the display which ground look to expect, then lets Figure make a node with an animator and
 * a model for each creature. TitleCamera sets the camera's place frame by frame, so Create gives
 * the camera a tilt and no position.
 */
namespace ROzuredura;

/// <summary>What the title shows: a great dragon at her nest in the evening, with those that have hatched already.</summary>
internal static class TitleWorld
{
    private static readonly GroundLook _place = GroundLook.FromName("Fire_Heart");

    public static Node Create()
    {
        Stage.Current.Display.Expect(_place);
        var world = new Node("TitleWorld")
        {
            new Node("Ground") { new Ground { Look = _place, Horizon = 0.56f, HasLandmark = false } },
            new Node("Camera") { new Camera { FieldOfView = 41 }, new TitleCamera() },
            Figure("dragon_fire_legendary_noon_7", new(0, 0, 1.8f), 2.75f, -14, "idle"),
            Figure("egg_super", new(0.1f, 0, -3.4f), 0.85f, 0, "idle"),
            Figure("dragon_common_02", new(-1.75f, 0, -3.6f), 0.95f, -28, "happy"),
            Figure("dragon_common_05", new(1.75f, 0, -3.5f), 0.95f, 30, "idle"),
            Figure("dragon_common_09", new(-2.6f, 0, -1.2f), 0.95f, -35, "idle"),
            Figure("dragon_common_03", new(2.6f, 0, -1.0f), 0.95f, 30, "happy"),
        };
        // Find goes by the name given above, so both must change together. The pitch is in
        // radians, about 7 degrees.
        world.Find("Camera")!.LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.13f, 0);
        return world;
    }

    /// <summary>
    /// p_Turn is in degrees on top of a half turn: -14 gives 166 degrees about the upright axis.
    /// p_Look both names the node and picks the model.
    /// </summary>
    private static Node Figure(string p_Look, Vector3 p_Position, float p_Size, float p_Turn, string p_State)
    {
        var animator = new Animator();
        animator.Play(p_State);
        var node = new Node(p_Look, position: p_Position) { animator, new Model { Look = ModelLook.FromName(p_Look) } };
        node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI + p_Turn * MathF.PI / 180);
        node.LocalScale = new(p_Size);
        return node;
    }
}
