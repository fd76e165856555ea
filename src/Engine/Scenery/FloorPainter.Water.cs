/*
 * Paints water with its swell, glints, crust and foam, in two situations. Beside a path,
 * PaintWater keeps a swaying strip of land free and foams along its shore. Beyond it there is no
 * land, so water covers the whole picture, and PaintSurf then rings each prop with foam.
 */
using System.Numerics;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>The sea around an island, or something hotter.</summary>
internal sealed partial class FloorPainter
{
    /// <summary>On both sides the land ends in shallows.</summary>
    private void PaintWater()
    {
        using SKPath land = _isBeyond ? new SKPath() : Band(ShoreHalf, 1.8f);
        _canvas.Save();
        // Everything up to Restore falls outside the land only. An empty land takes nothing away,
        // so the water then fills the picture.
        _canvas.ClipPath(land, SKClipOperation.Difference, antialias: true);
        _canvas.Everywhere(Flat(_look.Water));
        for (int i = 0; i < 70; i++)
        {
            (float x, float y, float width, float height) = (Chance(0, Size), Chance(0, Size), Chance(60, 190), Chance(24, 70));
            uint color = i % 3 == 0 ? Mix(_look.Water, 0xFFFFFF, 0.4f) : Mix(_look.Water, _look.SkylineDark, 0.6f);
            int alpha = (int)Chance(30, 80);
            // The reach of 210 covers the widest swell of 190 and leaves 20 for its soft edge.
            Everywhere(x, y, 210, () =>
            {
                using SKPaint swell = Soft(color, alpha, 12);
                _canvas.DrawOval(x, y, width, height, swell);
            });
        }
        for (int i = 0; i < 90; i++)
        {
            (float x, float y, float width) = (Chance(0, Size), Chance(0, Size), Chance(30, 90));
            Everywhere(x, y, 100, () =>
            {
                using SKPaint glint = Line(Mix(_look.Water, 0xFFFFFF, 0.45f), 5, 150);
                _canvas.DrawLine(x, y, x + width, y, glint);
            });
        }
        if (_look.Crust != 0) PaintCrust();
        // The strokes are centred on the shore and the clip hides their landward half, so the
        // widest shows 60 of its 120 pixels. Going from wide and faint to narrow and strong makes
        // the foam denser towards the land.
        foreach ((float width, int alpha) in (ReadOnlySpan<(float, int)>)[(120, 70), (64, 110), (20, 230)])
            _canvas.Shape(land, Line(Mix(_look.Water, 0xFFFFFF, 0.75f), width, alpha));
        _canvas.Restore();
    }

    private void PaintCrust()
    {
        for (int i = 0; i < 58; i++)
        {
            (float x, float y, float size) = (Chance(0, Size), Chance(0, Size), Chance(26, 96));
            using var builder = new SKPathBuilder();
            // Seven corners go round the centre. Each angle strays by at most a quarter of a step,
            // so neighbours never swap places. The smaller factor for y flattens the plate.
            for (int corner = 0; corner < 7; corner++)
            {
                (float sin, float cos) = MathF.SinCos((corner + Chance(-0.25f, 0.25f)) * MathF.Tau / 7);
                var at = new SKPoint(x + cos * size * Chance(0.8f, 1.15f), y + sin * size * Chance(0.5f, 0.75f));
                if (corner == 0) builder.MoveTo(at);
                else builder.LineTo(at);
            }
            builder.Close();
            using SKPath plate = builder.Detach();
            uint color = Mix(_look.Crust, _look.Water, Chance(0, 0.45f));
            // A corner lies at most 96 * 1.15 = 110 pixels out and the glow adds 11, which stays
            // within 130.
            Everywhere(x, y, 130, () =>
            {
                // The glowing outline is 22 wide and the plate's own 10, so a rim of 6 pixels
                // stays visible around it.
                _canvas.Shape(plate, Line(Mix(_look.Water, 0xFFE070, 0.6f), 22, 170));
                _canvas.Shape(plate, Line(color, 10));
                _canvas.Shape(plate, Flat(color));
            });
        }
    }

    /// <summary>Around everything that looks out of the water.</summary>
    private void PaintSurf(List<(PropLook Look, Matrix4x4 Place)> props)
    {
        // World x counts from the middle, and z grows towards the upper edge: z = 0 is y = 2048, z
        // = 20 is y = 0. The radius follows the matrix's M22; a value of 1 gives about 63 pixels.
        foreach ((_, Matrix4x4 place) in props)
        {
            (float x, float y, float radius) = (Middle + place.M41 * PerUnit, Size - place.M43 * PerUnit, place.M22 * PerUnit * 0.62f);
            foreach ((float width, int alpha) in (ReadOnlySpan<(float, int)>)[(58, 70), (16, 220)])
                Everywhere(x, y, radius + width, () =>
                {
                    using SKPaint foam = Line(Mix(_look.Water, 0xFFFFFF, 0.75f), width, alpha);
                    _canvas.DrawOval(x, y, radius, radius * 0.92f, foam);
                });
        }
    }
}
