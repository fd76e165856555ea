/*
 * Maps effect names to sprites whose pictures are drawn by code. Find draws nothing itself: it
 * gives each Sprite a callback that paints onto a canvas in the sprite's own units, and returns
 * null for a name it does not know. The callbacks keep no state and use fixed numbers or fixed
 * seeds, so painting again gives the same picture. Most shapes are white, but Shadow_Round and
 * Vignette bring their own dark colours.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>White shapes for light, sparks and weather. They take their colour when drawn.</summary>
internal static class EffectSprites
{
    /// <summary>
    /// Radial lights end in a clear colour at 47 of 48 units, and the clamped gradient carries it
    /// on into the corners, so no square edge shows. Vignette works the other way: its radius of 90
    /// nearly reaches the corners of a square of 128, which become darkest.
    /// </summary>
    public static Sprite? Find(string name) => name switch
    {
        "Glow" => Soft(
            name, 96,
            static canvas =>
                canvas.Everywhere(Around(48, 48, 47, [Rgb(0xFFFFFF), Rgb(0xFFFFFF, 150), Rgb(0xFFFFFF, 40), Rgb(0xFFFFFF, 0)], [0, 0.22f, 0.55f, 1]))),
        "Ember" => Soft(name, 48, static canvas =>
        {
            // The blurred halo goes first and the solid core over it. The class name is needed
            // here, because the Soft of this class hides the one from Brushes.
            canvas.Circle(24, 24, 16, Brushes.Soft(0xFFFFFF, 130, 4));
            canvas.Circle(24, 24, 10, Flat(0xFFFFFF));
        }),
        "Spark" => Soft(name, 64, static canvas => Fill(canvas, "M32 1 Q34 30 63 32 Q34 34 32 63 Q30 34 1 32 Q30 30 32 1 Z")),
        "Ring" => Soft(name, 96, static canvas =>
        {
            SKPaint ring = Line(0xFFFFFF, 7);
            // Brushes.Soft would fill the circle, so the blur is added to a stroke instead. The
            // stroke ends at 43.5, which leaves the blur 4.5 units up to the edge.
            ring.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f);
            canvas.Circle(48, 48, 40, ring);
        }),
        "Smoke" => Soft(name, 96, static canvas =>
        {
            // Seven faint puffs with radii of 19, 22 and 25 in turn. Where they overlap their
            // alphas add up, so the middle is denser than the rim.
            for (int i = 0; i < 7; i++)
                canvas.Circle(48 + 19 * MathF.Cos(i * 0.9f), 48 + 17 * MathF.Sin(i * 0.9f), 19 + i % 3 * 3, Brushes.Soft(0xFFFFFF, 90, 6));
        }),
        "Petal" => Soft(name, 48, static canvas => Fill(canvas, "M24 3 C42 14 42 36 24 45 C19 34 19 16 24 3 Z")),
        "Leaf" => Soft(name, 48, static canvas =>
        {
            Fill(canvas, "M24 2 C42 16 38 36 24 46 C10 36 6 16 24 2 Z");
            canvas.DrawLine(24, 6, 24, 42, Line(0x000000, 2, 60));
        }),
        "Bubble" => Soft(name, 48, static canvas =>
        {
            canvas.Circle(24, 24, 20, Flat(0xFFFFFF, 40));
            canvas.Circle(24, 24, 20, Line(0xFFFFFF, 2.5f, 200));
            canvas.Circle(17, 16, 4.5f, Flat(0xFFFFFF, 230));
        }),
        "Crescent" => Soft(
            name, 96,
            static canvas => Fill(canvas, "M2 74 C10 24 34 8 48 8 C62 8 86 24 94 74 C80 42 64 34 48 34 C32 34 16 42 2 74 Z")),
        "Shard" => Soft(name, 48, static canvas => Fill(canvas, "M22 2 L40 20 L30 46 L10 34 Z")),
        "Shadow_Round" =>
            Soft(
                name, 96,
                static canvas => canvas.Everywhere(Around(48, 48, 47, [Rgb(0x2A2358, 150), Rgb(0x2A2358, 120), Rgb(0x2A2358, 0)], [0, 0.55f, 1]))),
        "Vignette" => Soft(
            name, 128,
            static canvas => canvas.Everywhere(Around(64, 64, 90, [Rgb(0x1B0B33, 0), Rgb(0x1B0B33, 0), Rgb(0x1B0B33, 150)], [0, 0.55f, 1]))),
        "Fade" => new(name, 8, 32, static canvas => canvas.Everywhere(Fading(0, 32, 255, 0, 0xFFFFFF, 0xFFFFFF)), stretches: true),
        "Beam" => new(name, 32, 8, static canvas => canvas.Everywhere(Between(32, 0)), stretches: true),
        "Band" => new(name, 8, 32, static canvas => canvas.Everywhere(Between(0, 32)), stretches: true),
        "Lightning" => Soft(name, 256, Lightning),
        "Rays" => Soft(name, 256, Rays),
        _ => null,
    };

    /// <summary>
    /// Square sprites only; the paint callback has to draw within 0 to `size` on both axes.
    /// </summary>
    private static Sprite Soft(string name, float size, Action<SKCanvas> paint) => new(name, size, size, paint, stretches: true);

    private static void Fill(SKCanvas canvas, string outline)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        canvas.Shape(path, Flat(0xFFFFFF));
    }

    /// <summary>White in the middle between a corner and a place, clear at both.</summary>
    private static SKPaint Between(float x, float y) => new()
    {
        Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(x, y),
            [Rgb(0xFFFFFF, 0), Rgb(0xFFFFFF), Rgb(0xFFFFFF, 0)],
            [0, 0.5f, 1],
            SKShaderTileMode.Clamp),
    };

    /// <summary>Light breaking out behind a reward.</summary>
    private static void Rays(SKCanvas canvas)
    {
        // The layer keeps the rays apart from the canvas, so that the fading below wipes only them
        // and not what was painted before.
        canvas.SaveLayer();
        for (int i = 0; i < 12; i++)
        {
            // Without Save and Restore the turns would add up from ray to ray.
            canvas.Save();
            canvas.RotateDegrees(i * 30, 128, 128);
            using SKPath ray = SKPath.ParseSvgPathData("M128 128 L110 -10 L146 -10 Z");
            canvas.Shape(ray, Flat(0xFFFFFF, i % 2 == 0 ? 190 : 110));
            canvas.Restore();
        }
        using SKPaint edge = Around(128, 128, 127, [Rgb(0xFFFFFF), Rgb(0xFFFFFF, 160), Rgb(0xFFFFFF, 0)], [0, 0.4f, 1]);
        // DstIn keeps what is in the layer, multiplied by the alpha of this paint. It has to come
        // after the last ray; the rays reach 138 units out, so their cut ends vanish beyond the
        // radius of 127.
        edge.BlendMode = SKBlendMode.DstIn;
        canvas.DrawPaint(edge);
        canvas.Restore();
    }

    /// <summary>Four flashes under one another. Each ends at the height where it began, so that they can follow each other.</summary>
    private static void Lightning(SKCanvas canvas)
    {
        for (int flash = 0; flash < 4; flash++)
        {
            // Seeded with the number of the flash, so each strip of 64 units looks different but
            // is the same at every painting. Another order of the calls to Next changes the
            // shapes.
            var random = new Random(flash);
            float middle = flash * 64 + 32;
            using SKPathBuilder way = new(), twigs = new();
            way.MoveTo(0, middle);
            for (int x = 16; x < 256; x += 16)
            {
                // The upper bounds are exclusive: up to 5 sideways and 17 up or down. With steps
                // of 16, the way still advances by at least 6.
                var turn = new SKPoint(x + random.Next(-5, 6), middle + random.Next(-17, 18));
                way.LineTo(turn);
                // About one turn in three grows a twig.
                if (random.Next(3) > 0) continue;
                twigs.MoveTo(turn);
                twigs.LineTo(turn.X + 12, middle + (turn.Y - middle) * 1.2f);
                // Twigs end 27 from the middle, on the side to which the turn leans, and so stay
                // within the 32 units that belong to their flash.
                twigs.LineTo(turn.X + 22, middle + MathF.CopySign(27, turn.Y - middle));
            }
            way.LineTo(256, middle);
            using SKPath flashing = way.Detach(), aside = twigs.Detach();
            // Wide blurred light first, then the twigs, then the sharp core. Shape disposes only
            // the paint, so the same path can serve twice.
            SKPaint light = Line(0xFFFFFF, 8, 120);
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
            canvas.Shape(flashing, light);
            canvas.Shape(aside, Line(0xFFFFFF, 1.5f, 170));
            canvas.Shape(flashing, Line(0xFFFFFF, 3.5f));
        }
    }
}
