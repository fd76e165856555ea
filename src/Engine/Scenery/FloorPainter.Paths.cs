/*
 * Fills the path with slabs, planks, glowing cracks, stepping stones or tiles, and lays the emblem
 * over them. PaintPath calls one of these styles while the canvas is clipped to the path, so they
 * may paint roughly past its borders. Slabs, planks, steps and tiles end in Stone, which draws one
 * block; cracks use Plate. Row counts are even, so that a pattern alternating by row goes on
 * across the seam between lower and upper edge.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>What the path is made of. Every stone has a lit face and a dark lower edge.</summary>
internal sealed partial class FloorPainter
{
    /// <summary>
    /// The borders of the path sway by up to 12 + 9 + 5 = 26 pixels, so 40 beyond the widest path
    /// still covers them, as long as a look's PathHalf stays within WidestPath.
    /// </summary>
    private const float Left = Middle - PathHalf - 40, Right = Middle + PathHalf + 40;

    private void PaintSlabs()
    {
        const int rows = 26;
        const float height = Size / (float)rows;
        for (int row = 0; row < rows; row++)
        for (float x = Left - row % 2 * 54 - Chance(0, 30); x < Right;)
        {
            // The width includes the joint and moves x on, so it must stay above 0 for the loop to
            // end. The stone ends 5 pixels above the next row, just enough for the lip that Stone
            // draws below it.
            float width = Chance(96, 176);
            Stone(SKRect.Create(x + 3, row * height + 3, width - 6, height - 8), 13, Pick(_look.Stones));
            x += width;
        }
        // Comes last, so that shade, turf and footprints lie on top of the slabs.
        PaintTraces();
    }

    private void PaintPlanks()
    {
        const int rows = 26;
        const float height = Size / (float)rows;
        for (int row = 0; row < rows; row++)
        {
            // Each row has one joint, up to 260 pixels from the middle, with 3 pixels left free on
            // either side of it.
            float joint = Middle + Chance(-260, 260);
            uint color = Pick(_look.Stones);
            Board(Left - 20, joint - 3, row * height, height, color);
            Board(joint + 3, Right + 20, row * height, height, Mix(color, Pick(_look.Stones), 0.6f));
        }
    }

    private void Board(float left, float right, float y, float height, uint color)
    {
        Stone(new SKRect(left, y + 2.5f, right, y + height - 6), 6, color);
        using SKPaint grain = Line(Mix(color, 0x3A2038, 0.35f), 2, 90), nail = Flat(Mix(color, 0x3A2038, 0.6f));
        for (int i = 1; i < 4; i++)
        {
            // The grain lies at 0.23, 0.45 and 0.68 of the height. Its end is held 8 pixels short
            // of the board's end; a start beyond that gives a short stroke backwards.
            float at = y + height * i / 4.4f, start = Chance(left, right);
            _canvas.DrawLine(start, at, Math.Min(right - 8, start + Chance(60, 240)), at + Chance(-2, 2), grain);
        }
        foreach (float x in (ReadOnlySpan<float>)[left + 13, right - 13])
        {
            _canvas.DrawCircle(x, y + height * 0.28f, 3.5f, nail);
            _canvas.DrawCircle(x, y + height * 0.66f, 3.5f, nail);
        }
    }

    /// <summary>Plates of dark rock; the joints between them glow.</summary>
    private void PaintCracks()
    {
        const int rows = 18, columns = 9;
        const float height = Size / (float)rows, width = (Right - Left) / columns;
        var corners = new SKPoint[rows + 1, columns + 1];
        // Neighbouring plates share these shifted corners. The last row copies the first one,
        // moved down by Size, instead of drawing new chances, so the joints meet at the seam. Row
        // 0 must therefore be filled before it.
        for (int row = 0; row <= rows; row++)
        for (int column = 0; column <= columns; column++)
            corners[row, column] = row == rows
                ? new(corners[0, column].X, corners[0, column].Y + Size)
                : new(Left + (column + Chance(-0.28f, 0.28f) + row % 2 * 0.5f) * width, (row + Chance(-0.25f, 0.25f)) * height);
        _canvas.Everywhere(Flat(_look.Shine));
        using SKPaint heat = Soft(0xFFF0A0, 170, 9);
        // Centres keep 60 pixels from the upper and lower edge and radii stay below 46, so no spot
        // needs a second copy at the other edge.
        for (int i = 0; i < 40; i++) _canvas.DrawCircle(Chance(Left, Right), Chance(60, Size - 60), Chance(16, 46), heat);
        for (int row = -1; row <= rows; row++)
        for (int column = 0; column < columns; column++)
        {
            // One extra row above and below repeats the plates that reach over the seam: row -1 is
            // row 17 moved up by Size, row 18 is row 0 moved down. The colour depends on from and
            // column, not on chance, so both copies look alike.
            int from = (row + rows) % rows;
            float shift = row < 0 ? -Size : row == rows ? Size : 0;
            Plate(
                [corners[from, column], corners[from, column + 1], corners[from + 1, column + 1], corners[from + 1, column]],
                shift, _look.Stones[(from * 7 + column * 3) % _look.Stones.Length]);
        }
    }

    private void Plate(SKPoint[] corners, float shift, uint color)
    {
        float x = corners.Average(static corner => corner.X), y = corners.Average(static corner => corner.Y);
        using var builder = new SKPathBuilder();
        for (int i = 0; i < corners.Length; i++)
        {
            // Shrinking towards the centre opens the joint through which the glow shows; the
            // outline of 14 then gives back 7 pixels on each side. The shift is added after the
            // shrinking, since the centre is computed without it.
            var at = new SKPoint(x + (corners[i].X - x) * 0.78f, y + (corners[i].Y - y) * 0.74f + shift);
            if (i == 0) builder.MoveTo(at);
            else builder.LineTo(at);
        }
        builder.Close();
        using SKPath plate = builder.Detach();
        using SKPaint round = Line(color, 14), lip = Line(Mix(color, 0x1A0B26, 0.5f), 14), face = Down(
            y + shift - 55, y + shift + 55, Mix(color, 0xFFD0B0, 0.22f), color);
        lip.Style = round.Style = SKPaintStyle.StrokeAndFill;
        _canvas.Save();
        _canvas.Translate(0, 5);
        _canvas.DrawPath(plate, lip);
        _canvas.Restore();
        _canvas.DrawPath(plate, round);
        _canvas.DrawPath(plate, face);
    }

    /// <summary>Round stepping stones in moss.</summary>
    private void PaintSteps()
    {
        _canvas.Everywhere(Flat(Mix(_look.Joint, _look.Field, 0.5f)));
        for (int i = 0; i < 260; i++)
        {
            (float x, float y, uint color) = (Chance(Left, Right), Chance(0, Size), i % 2 == 0 ? _look.FieldLight : _look.Joint);
            Everywhere(x, y, 60, () => _canvas.Circle(x, y, 34, Soft(color, 60, 11)));
        }
        const int rows = 22;
        const float height = Size / (float)rows;
        for (int row = 0; row < rows; row++)
        for (float x = Left + row % 2 * 62; x < Right; x += 128)
        {
            // Size and place are drawn before Everywhere, which may run the action twice; drawn
            // inside, they would make the two copies differ.
            float width = Chance(88, 116);
            float tall = height * Chance(0.74f, 0.88f);
            float y = row * height + 8 + Chance(-4, 4);
            float left = x + Chance(-9, 9);
            uint color = Pick(_look.Stones);
            Everywhere(x, y, 60, () => Stone(SKRect.Create(left, y, width, tall), tall * 0.47f, color));
        }
    }

    /// <summary>Cut square stones in two shades.</summary>
    private void PaintTiles()
    {
        const int rows = 16;
        const float side = Size / (float)rows;
        for (int row = 0; row < rows; row++)
        for (int column = -5; column < 5; column++)
        {
            // Adding 10 keeps the index from going negative: row 0, column -5 gives 5 % 2 = 1,
            // where -5 % 2 would be -1. The look needs at least two stones.
            uint color = Mix(_look.Stones[(row + column + 10) % 2], Pick(_look.Stones), 0.25f);
            SKRect tile = SKRect.Create(Middle + column * side + 3, row * side + 3, side - 6, side - 9);
            Stone(tile, 9, color);
            using SKPaint inset = Line(Mix(color, 0x2A1538, 0.3f), 3, 70);
            tile.Inflate(-17, -16);
            _canvas.DrawRoundRect(tile, 6, 6, inset);
        }
    }

    private void PaintEmblem()
    {
        const float radius = 330;
        using SKPaint wide = Line(_look.Shine, 40, 150), thin = Line(Mix(_look.Shine, 0xFFFFFF, 0.6f), 9, 200);
        // The wide ring covers 310 to 350 pixels, and the thin ones at 301 and 359 leave a narrow
        // gap on both sides of it.
        _canvas.DrawCircle(Middle, Middle, radius, wide);
        _canvas.DrawCircle(Middle, Middle, radius - 29, thin);
        _canvas.DrawCircle(Middle, Middle, radius + 29, thin);
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12);
            _canvas.DrawLine(Middle + 150 * cos, Middle + 150 * sin, Middle + 275 * cos, Middle + 275 * sin, thin);
        }
        _canvas.DrawCircle(Middle, Middle, 140, thin);
    }

    private void Stone(SKRect box, float radius, uint color)
    {
        // The lip is the same shape 5 pixels lower and is drawn first, so only its lower edge
        // shows. Callers leave room for it. The highlight is shortened by the radius at both ends
        // to stay off the round corners.
        SKRect lip = box;
        lip.Offset(0, 5);
        using SKPaint dark = Flat(Mix(_look.Joint, 0x2A1538, 0.25f)), face = Down(box.Top, box.Bottom, Mix(color, 0xFFFFFF, 0.24f), color);
        _canvas.DrawRoundRect(lip, radius, radius, dark);
        _canvas.DrawRoundRect(box, radius, radius, face);
        using SKPaint edge = Line(0xFFFFFF, 2.5f, 70);
        _canvas.DrawLine(box.Left + radius, box.Top + 2, box.Right - radius, box.Top + 2, edge);
    }
}
