/*
 * Turns sprites into textured quads for the batch, under the transform, clip, alpha and density
 * that BeginCanvas and the calls after it have set. Draw finds the sprite's region in the atlas,
 * then picks one plain quad, nine slices or a pie, depending on border and fill. Plain, sliced and
 * turned pictures end in AddQuad, which moves corners to pixels and drops what misses the clip,
 * while the pie writes its vertices itself. Pixel y points up but texture v runs down, so v is
 * flipped wherever the two meet.
 */
using System.Numerics;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine;

public sealed partial class Painter
{
    /// <summary>
    /// Units taken off every side of a sprite with a source before testing whether it shows: a box
    /// 100 wide is tested as 96.
    /// </summary>
    private const float Overlap = 2;

    public void Draw(Sprite sprite, Vector2 min, Vector2 size, Color color, Fill fill, bool glow = false)
    {
        if (color.A * Alpha <= 0 || fill.Kind != FillKind.Whole && fill.Amount <= 0) return;
        if (sprite.KeepsShape)
        {
            // The smaller ratio wins and the rest is split evenly: a 20 by 20 sprite in a 100 by
            // 50 box becomes 50 by 50, moved right by 25.
            Vector2 fitted = sprite.Size * Math.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
            (min, size) = (min + (size - fitted) / 2, fitted);
        }
        // Scenes reach a little under their neighbours, which is no reason to paint them.
        if (sprite.Source != null && !Shows(min + new Vector2(Overlap), size - new Vector2(Overlap * 2))) return;
        uint packed = color.Premultiplied(Alpha, glow);
        Region region = Atlas.Find(sprite, sprite.FindPixels(size, Density));
        if (region.IsEmpty) return;
        if (fill.IsWhole)
        {
            if (sprite.Border.IsEmpty) AddQuad(min, min + size, region.Min, region.Max, region.Page, packed, packed);
            else AddSlices(sprite, region, min, size, min, min + size, packed);
        }
        else if (fill.Kind == FillKind.Radial)
        {
            AddPie(region, min, size, fill, packed);
        }
        else
        {
            // Only the cut shrinks; the slices are still laid out for the full size, so a bar is
            // uncovered and not squeezed. Reversed at 0.3 of a width of 100, the cut begins at 70.
            Vector2 shown = fill.Kind == FillKind.Horizontal ? new(size.X * fill.Amount, size.Y) : new(size.X, size.Y * fill.Amount);
            Vector2 low = fill.IsReversed ? min + size - shown : min;
            AddSlices(sprite, region, min, size, low, low + shown, packed);
        }
    }

    /// <summary>A picture around its middle, turned against the clock by an angle.</summary>
    public void DrawTurned(Sprite sprite, Vector2 middle, Vector2 half, float angle, Color color, bool glow = false)
    {
        if (color.A * Alpha <= 0) return;
        Region region = Atlas.Find(sprite, sprite.FindPixels(half * 2, Density));
        (float sin, float cos) = MathF.SinCos(angle);
        // Half axes of the turned picture: at a quarter turn, right becomes (0, half.X) and up
        // becomes (-half.Y, 0).
        Vector2 right = new(cos * half.X, sin * half.X), up = new(-sin * half.Y, cos * half.Y);
        uint packed = color.Premultiplied(Alpha, glow);
        AddQuad(
            middle - right + up, middle + right + up, middle + right - up, middle - right - up, region.Min, region.Max,
            region.Page, packed, packed);
    }

    /// <summary>The nine parts of a sprite, cut off at the rectangle from low to high.</summary>
    private void AddSlices(Sprite sprite, in Region region, Vector2 min, Vector2 size, Vector2 low, Vector2 high, uint color)
    {
        Border border = sprite.Border;
        // Borders too broad for the box shrink together: 26 on both sides of a box 30 wide become
        // about 15 each, leaving no middle. The floor of 1e-3 avoids dividing by zero without
        // borders.
        float shrink = Math.Min(
            1,
            Math.Min(size.X / Math.Max(1e-3f, border.Left + border.Right), size.Y / Math.Max(1e-3f, border.Bottom + border.Top)));
        Vector2 max = min + size, uvSize = region.Max - region.Min, perUnit = uvSize / sprite.Size;
        ReadOnlySpan<float> x = [min.X, min.X + border.Left * shrink, max.X - border.Right * shrink, max.X];
        ReadOnlySpan<float> y = [min.Y, min.Y + border.Bottom * shrink, max.Y - border.Top * shrink, max.Y];
        // Texture cuts use the unshrunk border, so shrunken corners are squeezed and not cropped.
        ReadOnlySpan<float> u = [region.Min.X, region.Min.X + border.Left * perUnit.X, region.Max.X - border.Right * perUnit.X, region.Max.X];
        ReadOnlySpan<float> v = [region.Max.Y, region.Max.Y - border.Bottom * perUnit.Y, region.Min.Y + border.Top * perUnit.Y, region.Min.Y];
        for (int row = 0; row < 3; row++)
        for (int column = 0; column < 3; column++)
        {
            (float left, float right) = (Math.Max(x[column], low.X), Math.Min(x[column + 1], high.X));
            (float bottom, float top) = (Math.Max(y[row], low.Y), Math.Min(y[row + 1], high.Y));
            // Also keeps parts of no width or height away from Map, which would divide by zero.
            if (right <= left || top <= bottom) continue;
            // The top edge gives the smaller v, because y and v are listed from the bottom up and
            // v falls along the way.
            Vector2 uvMin = new(Map(left, x, u, column), Map(top, y, v, row)), uvMax = new(Map(right, x, u, column), Map(bottom, y, v, row));
            AddQuad(new(left, bottom), new(right, top), uvMin, uvMax, region.Page, color, color);
        }

        static float Map(float at, ReadOnlySpan<float> from, ReadOnlySpan<float> to, int part) =>
            to[part] + (to[part + 1] - to[part]) * (at - from[part]) / (from[part + 1] - from[part]);
    }

    /// <summary>The part of a picture that a clock's hand has passed: at most five triangles around its middle.</summary>
    private void AddPie(in Region region, Vector2 min, Vector2 size, Fill fill, uint color)
    {
        float end = fill.Amount * MathF.Tau;
        for (float from = 0; from < end;)
        {
            // Stops at the next corner of the square, at 45, 135, 225 or 315 degrees, since a
            // triangle reaching past one would cut it off. The small addend matters when from lies
            // on a corner: rounding could otherwise yield the same corner again and the loop would
            // stand still. An amount of 0.5 takes three steps: to 45, 135 and 180 degrees.
            float corner = (MathF.Floor((from + 1e-4f) / (MathF.PI / 2) + 0.5f) + 0.5f) * MathF.PI / 2, to = Math.Min(end, corner);
            Vector2 a = Edge(from), b = Edge(to), middle = new(0.5f);
            Span<QuadVertex> quad = Batch.AddQuad(_clip, region.Page);
            quad[0] = Corner(region, middle);
            quad[1] = Corner(region, a);
            // The batch takes four vertices, so the last one is doubled to make a triangle.
            quad[2] = quad[3] = Corner(region, b);
            from = to;
        }

        Vector2 Edge(float angle)
        {
            (float x, float y) = MathF.SinCos(fill.IsReversed ? -angle : angle);
            // Sine serves as x and cosine as y, so angle 0 is the top and angles grow clockwise.
            // Dividing by the larger part pushes the point onto the unit square's edge: 45 degrees
            // gives (1, 1).
            return new Vector2(0.5f) + new Vector2(x, y) * (0.5f / Math.Max(MathF.Abs(x), MathF.Abs(y)));
        }

        QuadVertex Corner(in Region of, Vector2 at) =>
            new(new(Vector2.Transform(min + size * at, _toPixels), 0), of.Min + (of.Max - of.Min) * new Vector2(at.X, 1 - at.Y), color);
    }

    private void AddQuad(Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, int page, uint top, uint bottom) =>
        AddQuad(new(min.X, max.Y), max, new(max.X, min.Y), min, uvMin, uvMax, page, top, bottom);

    /// <summary>Corners from the upper left one around the clock.</summary>
    private void AddQuad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 uvMin, Vector2 uvMax, int page, uint top, uint bottom)
    {
        (a, b, c, d) = (
            Vector2.Transform(a, _toPixels), Vector2.Transform(b, _toPixels), Vector2.Transform(c, _toPixels),
            Vector2.Transform(d, _toPixels));
        // The transform may turn or mirror the corners, so the bounds are taken from all four.
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (IsOutside(low, high)) return;
        Span<QuadVertex> quad = Batch.AddQuad(_clip, page);
        quad[0] = new(new(a, 0), uvMin, top);
        quad[1] = new(new(b, 0), new(uvMax.X, uvMin.Y), top);
        quad[2] = new(new(c, 0), uvMax, bottom);
        quad[3] = new(new(d, 0), new(uvMin.X, uvMax.Y), bottom);
    }

    /// <summary>
    /// For corners already in pixels: the transform is not applied again, so places rounded by the
    /// caller stay whole.
    /// </summary>
    private void AddPixelQuad(Vector2 min, Vector2 max, in Region region, uint top, uint bottom)
    {
        if (IsOutside(min, max)) return;
        Span<QuadVertex> quad = Batch.AddQuad(_clip, region.Page);
        quad[0] = new(new(min.X, max.Y, 0), region.Min, top);
        quad[1] = new(new(max, 0), new(region.Max.X, region.Min.Y), top);
        quad[2] = new(new(max.X, min.Y, 0), region.Max, bottom);
        quad[3] = new(new(min, 0), new(region.Min.X, region.Max.Y), bottom);
    }

    /// <summary>
    /// The clip holds its low corner in X and Y and its width and height in Z and W; merely
    /// touching its edge counts as outside.
    /// </summary>
    private bool IsOutside(Vector2 low, Vector2 high) =>
        high.X <= _clip.X || high.Y <= _clip.Y || low.X >= _clip.X + _clip.Z || low.Y >= _clip.Y + _clip.W;
}
