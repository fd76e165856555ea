namespace ROzuredura;

internal static class BattleField
{
    private const float UprightShape = 9 / 16f, MostBreadth = 1.35f;

    /// <summary>How much more room the interface's part of the window has from side to side than an upright one.</summary>
    public static float Breadth => Math.Clamp(Stage.Current.Display.Size.X / Stage.Current.Display.Size.Y / UprightShape, 1, MostBreadth);

    /// <summary>The place on the ground that is seen behind the middle of an object of the interface.</summary>
    public static Vector3 Get_Position(Node p_Interface) =>
        JCamera.CachedMainCamera?.OnPlane(p_Interface.CenterOnScreen(), new Plane(Vector3.UnitY, 0)) ?? default;

    /// <summary>A place at random around a centre, a little further off where the screen's rim hides the front.</summary>
    public static Vector3 Choose_Landing(Random p_Random, Vector3 p_Center, float p_RangeX, float p_RangeZ, float p_Height) => new(
        p_Center.X + Spread(p_Random, p_RangeX), p_Height,
        p_Center.Z + Spread(p_Random, p_RangeZ) + (JKernel.IsOriginalScreenSameWithSafeArea ? 0 : 1));

    private static float Spread(Random p_Random, float p_Range) => (p_Random.NextSingle() * 2 - 1) * p_Range;
}
