/*
 * Draws a canvas and finds what a touch hits, both by recursing through the same tree of nodes.
 * Drawing hands each child a transform and a tint that already hold what its parents do to it.
 * Picking instead carries the point down into each child's units and asks the last child first, so
 * that what was drawn on top answers first. Both stop at a nested canvas that is apart, which is
 * walked on its own.
 */
using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>One walk over a canvas: parents under their children, later children over earlier ones.</summary>
internal static class CanvasWalk
{
    public static void Draw(Canvas canvas, Painter painter)
    {
        Display display = canvas.Node.Stage.Display;
        painter.BeginCanvas(canvas.ToPixels, display.Size, display.Margin);
        Color tint = Color.White;
        // The walk starts at the canvas, so groups above it are counted in here; alphas of 0.5 and
        // 0.5 leave 0.25.
        for (Node? above = canvas.Node.Parent; above != null; above = above.Parent)
            if (above.Get<UiGroup>() is { IsRunning: true } group) tint = tint.WithAlpha(tint.A * group.alpha);
        Draw(canvas.Node, painter, Matrix3x2.Identity, tint, canvas);
    }

    public static Node? Pick(Canvas canvas, Vector2 pixels)
    {
        for (Node? above = canvas.Node.Parent; above != null; above = above.Parent)
            if (above.Get<UiGroup>() is { IsRunning: true, touches: false }) return null;
        // A canvas scaled to nothing, or one in the world behind its camera, has a matrix without
        // an inverse and gets no touch.
        return Matrix3x2.Invert(canvas.ToPixels, out Matrix3x2 back) ? Pick(canvas.Node, Vector2.Transform(pixels, back), canvas) : null;
    }

    private static void Draw(Node node, Painter painter, in Matrix3x2 place, Color tint, Canvas canvas)
    {
        Matrix3x2 own = place;
        bool isClipped = false, isSeen = false, isList = false, wasMasked = painter.IsMasked;
        ReadOnlySpan<Component> components = node.OwnComponents;
        // The components are gone through before anything is drawn, so a group or control also
        // tints graphics that stand before it on the same node.
        for (int i = 0; i < components.Length; i++)
        {
            Component component = components[i];
            if (component.Kind.UiRole == UiRole.None || !component.IsRunning) continue;
            switch (component.Kind.UiRole)
            {
                case UiRole.Graphic: isSeen = true; break;
                case UiRole.Clip: isClipped = true; break;
                case UiRole.List: isList = true; break;
                case UiRole.Group: tint = tint.WithAlpha(tint.A * ((UiGroup)component).alpha); break;
                case UiRole.Control: Press((Control)component, ref own, ref tint); break;
                case UiRole.Canvas when component != canvas && ((Canvas)component).IsApart: return;
            }
        }
        // Nothing below could be seen. Leaving is possible here because no clip has been pushed
        // yet.
        if (tint.A <= 0) return;

        if (isSeen || isClipped)
        {
            painter.Transform = own;
            Vector2 size = node.Rect?.Size ?? default, min = node.Rect?.Min ?? default;
            if (isClipped) painter.PushClip(min, size);
            for (int i = 0; isSeen && i < components.Length; i++)
                if (components[i] is { Kind.UiRole: UiRole.Graphic, IsRunning: true } graphic) Draw((Graphic)graphic, painter, min, size, tint);
        }
        List<Node> children = node.OwnChildren;
        for (int i = 0; i < children.Count; i++)
        {
            if (!children[i].IsActive) continue;
            Matrix3x2 inner = children[i].ToMatrix() * own;
            if (!isList || IsNearby(children[i], painter, inner)) Draw(children[i], painter, inner, tint, canvas);
        }
        if (isClipped) painter.PopClip();
        // A mask set by a graphic of this node holds for the children and ends here; one that came
        // from further up stays.
        if (painter.IsMasked && !wasMasked) painter.LiftMask();
    }

    /// <summary>
    /// Rows of a list that have scrolled away are left out whole; what they
    /// show beyond their rectangle is at most as large as that.
    /// </summary>
    private static bool IsNearby(Node row, Painter painter, in Matrix3x2 place)
    {
        if (row.Rect is not { IsFree: false } rect) return true;
        painter.Transform = place;
        // A row of 100 by 40 at 0, 0 is tested as 300 by 120 from -100, -40.
        return painter.Shows(rect.Min - rect.Size, rect.Size * 3);
    }

    private static void Draw(Graphic graphic, Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        try
        {
            graphic.Draw(painter, min, size, tint);
        }
        catch (Exception exception)
        {
            graphic.Node.Stage.Report(graphic, exception);
            // Turned off, it does not fail again at the next drawing. The walk goes on, so clips
            // and masks are still undone.
            graphic.Enabled = false;
        }
    }

    private static void Press(Control control, ref Matrix3x2 place, ref Color tint)
    {
        tint *= control.Tint;
        float scale = control.AdvanceScale(control.Node.Stage.Time.RealDelta);
        if (scale == 1) return;
        Vector2 middle = control.Node.Rect is { } rect ? rect.Min + rect.Size / 2 : default;
        // The scaling comes before the place and goes around the middle: at 0.93 a width of 100
        // loses 3.5 on either side.
        place = Matrix3x2.CreateScale(scale, middle) * place;
    }

    /// <summary>
    /// The shrinking of a held control is left out, so its edge does not slip away from under the
    /// pointer.
    /// </summary>
    private static Node? Pick(Node node, Vector2 point, Canvas canvas)
    {
        bool catches = false;
        ReadOnlySpan<Component> components = node.OwnComponents;
        for (int i = 0; i < components.Length; i++)
        {
            Component component = components[i];
            if (component.Kind.UiRole == UiRole.None || !component.IsRunning) continue;
            switch (component.Kind.UiRole)
            {
                case UiRole.Graphic: catches |= ((Graphic)component).catchesTouches; break;
                case UiRole.Control or UiRole.Catcher: catches = true; break;
                case UiRole.Group when !((UiGroup)component).touches: return null;
                case UiRole.Clip when !node.Encloses(point): return null;
                case UiRole.Canvas when component != canvas && ((Canvas)component).IsApart: return null;
            }
        }
        List<Node> children = node.OwnChildren;
        for (int i = children.Count - 1; i >= 0; i--)
            if (children[i].IsActive && Pick(children[i], Down(children[i], point), canvas) is { } found) return found;
        return catches && node.Encloses(point) ? node : null;
    }

    /// <summary>
    /// From the parent's units to the child's: with the child at 10 and a scale of 2, 30 becomes
    /// 10. A scale of 0 gives infinity or NaN, which Encloses refuses, so nothing below is hit.
    /// </summary>
    private static Vector2 Down(Node child, Vector2 point)
    {
        if (child.LocalRotation.IsIdentity)
        {
            Vector3 at = child.LocalPosition, scale = child.LocalScale;
            return new((point.X - at.X) / scale.X, (point.Y - at.Y) / scale.Y);
        }
        return Matrix3x2.Invert(child.ToMatrix(), out Matrix3x2 back) ? Vector2.Transform(point, back) : new(float.NaN);
    }
}
