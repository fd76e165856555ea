namespace ROzuredura;

internal static class BattleField
{
    private const int MostDraws = 40;

    /// <summary>What a step back is worth against one to the side: whoever stands behind somebody is half hidden by him.</summary>
    private const float Depth = 0.6f;

    /// <summary>Among more fighters hardly any place is free, and each draw would ask all of them.</summary>
    private const int CrowdCount = 60;

    private const float UprightShape = 9 / 16f, MostBreadth = 1.35f;

    /// <summary>How much more room the interface's part of the window has from side to side than an upright one.</summary>
    public static float Breadth => Math.Clamp(Stage.Current.Display.Size.X / Stage.Current.Display.Size.Y / UprightShape, 1, MostBreadth);

    /// <summary>The place on the ground that is seen behind the middle of an object of the interface.</summary>
    public static Vector3 Get_Position(Node p_Interface) =>
        JCamera.CachedMainCamera?.OnPlane(p_Interface.CenterOnScreen(), new Plane(Vector3.UnitY, 0)) ?? default;

    /// <summary>A place at random around a centre, a little further off where the screen's rim hides the front.</summary>
    public static Vector3 Choose_Landing(Random p_Random, Vector3 p_Center, float p_RangeX, float p_RangeZ, float p_Height) =>
        Choose_Freest(() => new(
            p_Center.X + Spread(p_Random, p_RangeX), 0, p_Center.Z + Spread(p_Random, p_RangeZ) + (JKernel.IsOriginalScreenSameWithSafeArea ? 0 : 1)))
            with { Y = p_Height };

    /// <summary>
    /// Of several random places the one that leaves most room, so that faces are seen, and if possible none where a button would get the
    /// touches that are meant for the dragon.
    /// </summary>
    public static Vector3 Choose_Freest(Func<Vector3> p_Draw)
    {
        if (CompActor.enabledCompActor_Dic.Count > CrowdCount) return p_Draw();
        (Vector3 place, float most) = (default, -1);
        Vector3 feet = Get_WayToFeet();
        for (int i = 0; i < MostDraws; i++)
        {
            Vector3 drawn = p_Draw();
            float room = Get_Room(drawn);
            if (room > most && (Is_UnderButton(drawn) || Is_UnderButton(drawn + feet / 2) || Is_UnderButton(drawn + feet))) room = 0;
            if (room > most) (place, most) = (drawn, room);
        }
        return place;
    }

    /// <summary>Whoever comes will be about as large as those who stand there.</summary>
    private static Vector3 Get_WayToFeet()
    {
        Vector3 longest = default;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor.shadow is { } feet) longest.Z = Math.Min(longest.Z, feet.Position.Z - actor.Node.Position.Z);
        return longest;
    }

    private static float Get_Room(Vector3 p_Position)
    {
        float least = float.MaxValue;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            Vector3 way = actor.Node.Position - p_Position;
            least = Math.Min(least, way.X * way.X + way.Z * way.Z * Depth * Depth);
        }
        return least;
    }

    private static bool Is_UnderButton(Vector3 p_Position)
    {
        if (JCamera.CachedMainCamera is not { } camera) return false;
        Vector3 onScreen = camera.ToScreen(p_Position);
        return Stage.Current.Canvases.Pick(new(onScreen.X, onScreen.Y))?.GetInParents<Button>() != null;
    }

    private static float Spread(Random p_Random, float p_Range) => (p_Random.NextSingle() * 2 - 1) * p_Range;
}
