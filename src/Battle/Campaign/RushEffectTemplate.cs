/*
 * Builds the rush effect from a screen layer of speed lines and two particle streams in the world.
 * Both streams come from the same helper, and differ in sprite, rate, life, speed, colors and
 * stretch.
 */
namespace ROzuredura;

/// <summary>The rush and the way home: light streams past while the team runs.</summary>
internal static class RushEffectTemplate
{
    [Template("CinematicEffect/RushEffect/RushEffect_Prefab")]
    private static Node Rush() => new("RushEffect")
    {
        new JUI_AssignCameraToCanvasByLayer(),
        new Node("Lines", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI)
        {
            new Canvas { order = -11 }, new SpeedLines { catchesTouches = false }
        },
        new Node("Streaks", position: new(0, 2, 8)) { Stream("Glow", 90, (0.25f, 0.5f), 30, Color.Of(0xFFF2B0), Color.Of(0xFF7A4C, 0), 9) },
        new Node("Sparks", position: new(0, 1, 6)) { Stream("Spark", 60, (0.4f, 0.9f), 16, Color.Of(0xFFFFFF), Color.Of(0x8AD8FF, 0), 2) },
    };

    /// <summary>
    /// p_Speed is the upper limit and the lower one is 80% of it, so 30 gives 24 to 30. The end
    /// color stands on both sides of the start color, and as both callers give it zero alpha,
    /// particles fade in as well as out.
    /// </summary>
    private static ParticleSystem Stream(string p_Sprite, float p_Rate, Between p_Life, float p_Speed, Color p_Start, Color p_End, float p_Stretch) =>
        new()
    {
        Look = new()
        {
            Sprite = p_Sprite, Rate = p_Rate, Life = p_Life, Speed = (p_Speed * 0.8f, p_Speed), Direction = -Vector3.UnitZ, Spread = 2,
            Area = new(12, 4, 10), Size = (0.1f, 0.28f), Stretch = p_Stretch, Colors = [p_End, p_Start, p_End]
        },
    };
}
