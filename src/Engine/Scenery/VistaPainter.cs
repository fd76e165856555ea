/*
 * Paints the landscape for a name that starts with "Vista_", and Find answers null for other
 * names. GroundLook.FromName turns the name into colours and plants, and Paint lays these on the
 * canvas from back to front: sky, ground, two far hills, the near hill, then what grows. Later
 * layers hide the edges of earlier ones, so the order of the calls in Paint matters. The picture
 * is laid out in a space of 720 by 480, and the same name scatters the same plants.
 */
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>A hill in the land that a name speaks of, such as "Vista_Fire": whoever is introduced stands on it.</summary>
internal static class VistaPainter
{
    private const int Width = 720, Height = 480, Horizon = 300;

    public static Sprite? Find(string name) => name.StartsWith("Vista_", StringComparison.Ordinal)
        ? Sprite.Place(name, Width, Height, canvas => Paint(canvas, GroundLook.FromName(name)))
        : null;

    private static void Paint(SKCanvas canvas, GroundLook look)
    {
        DrawSky(canvas, look);
        canvas.Box(0, Horizon + 30, Width, Height, 0, Down(Horizon + 30, Height, Mix(look.FieldDark, look.Sky[^1], 0.4f), look.FieldDark));
        // The far hills mix in the lowest sky colour, 0.35 for the left and 0.2 for the right, so
        // they look hazier than the near hill, which takes the pure field colours.
        Hill(canvas, look, 130, 318, 460, Mix(look.FieldDark, look.Sky[^1], 0.35f), Mix(look.FieldDark, look.Sky[^1], 0.15f));
        Hill(canvas, look, 620, 326, 480, Mix(look.FieldDark, look.Sky[^1], 0.2f), look.FieldDark);
        Hill(canvas, look, 360, 332, 760, look.FieldLight, look.Field);
        Grow(canvas, look);
    }

    /// <summary>A part of the sky that the battlefield has.</summary>
    private static void DrawSky(SKCanvas canvas, GroundLook look)
    {
        const float shown = 1.15f, top = SkyPainter.Height * 0.24f;
        // With these numbers the section is 1.15 * 720 / 300 / 1.5 = 1.84 times as wide as the sky
        // is high.
        float width = SkyPainter.Height * shown * Width / Horizon / 1.5f;
        canvas.Save();
        // The sky reaches down to 346, while the ground starts at 330, so no gap shows between
        // them.
        canvas.ClipRect(SKRect.Create(Width, Horizon + 46));
        canvas.Scale(Width / width, (Horizon + 46) / (SkyPainter.Height - top));
        // Translate comes after Scale and so counts in units of the sky: the section ends 60 units
        // before its right edge, and its top 24 percent is cut off.
        canvas.Translate(width + 60 - SkyPainter.Width, -top);
        SkyPainter.Paint(look, canvas);
        canvas.Restore();
    }

    /// <summary>Its crest lies in the light.</summary>
    private static void Hill(SKCanvas canvas, GroundLook look, float x, float top, float radius, uint light, uint dark)
    {
        // The oval ends below the picture, for the near hill at 332 + 532 = 864, so only its upper
        // part is seen as a hill.
        SKRect round = new(x - radius, top, x + radius, top + radius * 0.7f);
        using (SKPaint face = Down(top, Height + 20, light, dark, Mix(dark, 0x2A1A4A, 0.25f))) canvas.DrawOval(round, face);
        using SKPaint crest = Line(Mix(look.FieldLight, 0xFFFFFF, 0.45f), 3, 150);
        // Angles run clockwise from the right, so 200 to 340 degrees is centred on the top at 270.
        canvas.DrawArc(round, 200, 140, false, crest);
    }

    private static void Grow(SKCanvas canvas, GroundLook look)
    {
        uint seed = Names.Hash(look.Name) | 1;
        for (int i = 0; i < 90; i++)
        {
            // Lower means nearer and larger: y = 376 gives a size of about 0.84, y = 490 about
            // 1.87.
            float x = Chance(-20, Width + 20), y = Chance(376, Height + 10), size = 0.6f + (y - 350) / 110;
            // Each fourth place takes the next flower colour in turn; the length test also keeps
            // the remainder from dividing by zero.
            if (i % 4 == 0 && look.Flowers.Length > 0) canvas.Circle(x, y, 3.2f * size, Flat(look.Flowers[i / 4 % look.Flowers.Length]));
            else if (look.IsGrassy) Tuft(x, y, size);
            else canvas.Circle(x, y, 2.6f * size, Flat(i % 2 == 0 ? look.FieldLight : look.FieldDark, 170));
        }

        float Chance(float least, float most)
        {
            seed = seed * 1664525 + 1013904223;
            // The upper 24 bits divided by 2^24 give a fraction from 0 to just below 1.
            return least + (most - least) * ((seed >> 8) / 16777216f);
        }

        void Tuft(float x, float y, float size)
        {
            using SKPaint blade = Line(look.FieldDark, 1.8f * size, 200);
            // The middle blade is 8 high and upright; the outer two are 8 - 2 = 6 high and lean 4
            // to the side, all times size.
            for (int i = -1; i <= 1; i++) canvas.DrawLine(x, y, x + i * 4 * size, y - (8 - i * i * 2) * size, blade);
        }
    }
}
