/*
 * Tells whether a point lies in a polygon: both public tests flip a flag for each edge that passes
 * Crosses, and the XZ one drops the height first.
 */
namespace ROzuredura;

public static class CollisionUtil
{
    /// <summary>Counts the edges to the right of the point: inside, their number is odd.</summary>
    public static bool IsInside2DPolygon(Vector2 p_Point, ReadOnlySpan<Vector2> p_Polygon)
    {
        bool isInside = false;
        // The modulo joins the last corner to the first; an empty polygon gives false.
        for (int i = 0; i < p_Polygon.Length; i++) isInside ^= Crosses(p_Point, p_Polygon[i], p_Polygon[(i + 1) % p_Polygon.Length]);
        return isInside;
    }

    /// <summary>Seen from above.</summary>
    public static bool IsInside2DPolygonXZ(Vector3 p_Point, ReadOnlySpan<Vector3> p_Polygon)
    {
        bool isInside = false;
        for (int i = 0; i < p_Polygon.Length; i++)
            isInside ^= Crosses(Flat(p_Point), Flat(p_Polygon[i]), Flat(p_Polygon[(i + 1) % p_Polygon.Length]));
        return isInside;

        static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
    }

    /// <summary>
    /// A corner level with the point counts as not above it, so level edges drop out before the
    /// division. Point (1, 1) and edge (2, 0) to (2, 2): the sides differ and 1 &lt; 2, so it
    /// counts.
    /// </summary>
    private static bool Crosses(Vector2 p_Point, Vector2 p_From, Vector2 p_To) =>
        p_From.Y > p_Point.Y != p_To.Y > p_Point.Y && p_Point.X < (p_To.X - p_From.X) * (p_Point.Y - p_From.Y) / (p_To.Y - p_From.Y) + p_From.X;
}
