namespace ROzuredura;

internal static class BattleField
{
    private const float UprightShape = 9 / 16f, MostBreadth = 1.35f;

    /// <summary>From one landing to the next, in parts of the landing area: steps that stay farthest away from all places before.</summary>
    private const float StepX = 0.7548777f, StepZ = 0.5698403f;

    private static readonly HostStatic<Vector2?> _lastLanding = new(static () => null);

    /// <summary>How much more room the interface's part of the window has from side to side than an upright one.</summary>
    public static float Breadth => Math.Clamp(Stage.Current.Display.Size.X / Stage.Current.Display.Size.Y / UprightShape, 1, MostBreadth);

    /// <summary>The place on the ground that is seen behind the middle of an object of the interface.</summary>
    public static Vector3 Get_Position(Node p_Interface) =>
        JCamera.CachedMainCamera?.OnPlane(p_Interface.CenterOnScreen(), new Plane(Vector3.UnitY, 0)) ?? default;

    /// <summary>
    /// A place at random around a centre, a little further off where the screen's rim hides the front. Each is as likely as any other, and yet
    /// those who land one after the other don't hide one another.
    /// </summary>
    public static Vector3 Choose_Landing(Random p_Random, Vector3 p_Center, float p_RangeX, float p_RangeZ, float p_Height)
    {
        Vector2 last = _lastLanding.Value ?? new(p_Random.NextSingle(), p_Random.NextSingle()), place = new((last.X + StepX) % 1, (last.Y + StepZ) % 1);
        _lastLanding.Value = place;
        return new(
            p_Center.X + (place.X * 2 - 1) * p_RangeX, p_Height,
            p_Center.Z + (place.Y * 2 - 1) * p_RangeZ + (JKernel.IsOriginalScreenSameWithSafeArea ? 0 : 1));
    }
}
