using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Places of interface objects on the screen, in pixels from the lower left corner of the window.</summary>
public static class CanvasPlaces
{
    /// <summary>A place on the screen, in the object's own units.</summary>
    public static Vector2 FromScreen(this Node node, Vector2 pixels) =>
        Matrix3x2.Invert(node.MatrixToPixels(), out Matrix3x2 back) ? Vector2.Transform(pixels, back) : default;

    public static Vector2 ToScreen(this Node node, Vector2 local) => Vector2.Transform(local, node.MatrixToPixels());

    /// <summary>The middle of the object's rectangle.</summary>
    public static Vector2 CenterOnScreen(this Node node) => node.ToScreen(node.Rect is { } rect ? rect.Min + rect.Size / 2 : default);

    /// <summary>Whether a place, in the object's own units, lies within its rectangle.</summary>
    public static bool Encloses(this Node node, Vector2 point)
    {
        if (node.Rect is not { } rect) return false;
        Vector2 from = point - rect.Min, size = rect.Size;
        return from.X >= 0 && from.Y >= 0 && from.X < size.X && from.Y < size.Y;
    }

    internal static Matrix3x2 MatrixToPixels(this Node node)
    {
        if (node.Get<Canvas>() is { } canvas) return canvas.ToPixels;
        return node.Parent == null ? node.ToMatrix() : node.ToMatrix() * node.Parent.MatrixToPixels();
    }

    /// <summary>From the object's own units to those of its parent. What turns out of the plane gets narrower.</summary>
    internal static Matrix3x2 ToMatrix(this Node node)
    {
        Vector3 at = node.LocalPosition, scale = node.LocalScale;
        if (node.LocalRotation.IsIdentity) return new(scale.X, 0, 0, scale.Y, at.X, at.Y);
        Vector3 right = Vector3.Transform(new(scale.X, 0, 0), node.LocalRotation), up = Vector3.Transform(new(0, scale.Y, 0), node.LocalRotation);
        return new(right.X, right.Y, up.X, up.Y, at.X, at.Y);
    }
}
