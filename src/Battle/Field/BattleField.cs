namespace ROzuredura;

internal static class BattleField
{
    private const float UprightShape = 9 / 16f, MostBreadth = 1.35f;

    /// <summary>From one draw to the next: steps that stay farthest away from all places before.</summary>
    private const float StepX = 0.7548777f, StepZ = 0.5698403f;

    private static readonly HostStatic<Vector2?> _lastDraw = new(static () => null);

    /// <summary>How much more room the interface's part of the window has from side to side than an upright one.</summary>
    public static float Breadth => Math.Clamp(Stage.Current.Display.Size.X / Stage.Current.Display.Size.Y / UprightShape, 1, MostBreadth);

    /// <summary>The place on the ground that is seen behind the middle of an object of the interface.</summary>
    public static Vector3 Get_Position(Node p_Interface) =>
        JCamera.CachedMainCamera?.OnPlane(p_Interface.CenterOnScreen(), new Plane(Vector3.UnitY, 0)) ?? default;

    /// <summary>A place at random around a centre, a little further off where the screen's rim hides the front.</summary>
    public static Vector3 Choose_Landing(Random p_Random, Vector3 p_Center, float p_RangeX, float p_RangeZ, float p_Height)
    {
        Vector2 drawn = Draw(p_Random);
        return new(
            p_Center.X + (drawn.X * 2 - 1) * p_RangeX, p_Height,
            p_Center.Z + (drawn.Y * 2 - 1) * p_RangeZ + (JKernel.IsOriginalScreenSameWithSafeArea ? 0 : 1));
    }

    /// <summary>Each place between 0 and 1 is as likely as any other, and yet those who get theirs one after the other don't hide one another.</summary>
    public static Vector2 Draw(Random p_Random)
    {
        Vector2 last = _lastDraw.Value ?? new(p_Random.NextSingle(), p_Random.NextSingle()), drawn = new((last.X + StepX) % 1, (last.Y + StepZ) % 1);
        _lastDraw.Value = drawn;
        return drawn;
    }
}
