/*
 * Gives the rectangle of a node, either in world space from its corners or from its shape and
 * local position.
 */
namespace ROzuredura;

/// <summary>x, y, width and height.</summary>
public readonly record struct Rect(float x, float y, float width, float height);

/// <summary>
/// Both methods need a node that has a Rect and throw without one.
/// </summary>
public static class RectTransformExtension
{
    public static Rect Get_WorldRect(this Node p_RectTransform)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        p_RectTransform.Rect!.GetWorldCorners(corners);
        // Corners 0 and 2 are taken as opposite ones: (10, 20) and (110, 50) give 100 by 30.
        return new Rect(corners[0].X, corners[0].Y, corners[2].X - corners[0].X, corners[2].Y - corners[0].Y);
    }

    /// <summary>In the units of the parent.</summary>
    public static Rect Get_LocalRect(this Node p_RectTransform)
    {
        RectShape rect = p_RectTransform.Rect!;
        Vector3 place = p_RectTransform.LocalPosition;
        return new Rect(rect.Min.X + place.X, rect.Min.Y + place.Y, rect.Size.X, rect.Size.Y);
    }
}
