/*
 * Paints shop wares, and a cat, on a canvas of 200 by 200 units. Find pairs a name with a painter
 * and returns null for other names. Each painter works from back to front, so the order of its
 * calls decides what covers what. Thing, Gem, Coin, Heap and Seal are the shared pieces:
 * containers are drawn after their heap to hide its foot. Tilts and colours come from loop
 * counters instead of chance, so a ware looks the same at every painting.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>Wares that are worth a picture of their own: gems by the paw and by the nest, gold by the cart, picnics, contracts.</summary>
internal static partial class Goods
{
    private const float Size = 200;
    private const uint Rim = 0x3A1E45;

    public static Sprite? Find(string name) => name switch
    {
        "UI_Shop_Gem_1" => Ware(name, Handful),
        "UI_Shop_Gem_2" => Ware(name, Pocketful),
        "UI_Shop_Gem_3" => Ware(name, Hatful),
        "UI_Shop_Gem_4" => Ware(name, Nestful),
        "UI_Shop_Gold_1" => Ware(name, Purse),
        "UI_Shop_Gold_2" => Ware(name, Bucket),
        "UI_Shop_Gold_3" => Ware(name, Cartload),
        "UI_Shop_Gold_4" => Ware(name, Bed),
        "UI_Shop_Package_Egg" => Ware(name, static canvas => Picnic(canvas, isGrand: false)),
        "UI_Shop_Package_Dragon" => Ware(name, static canvas => Picnic(canvas, isGrand: true)),
        "UI_Shop_Egg_Hand" => Ware(name, Contract),
        "UI_Shop_Growth_1" => Ware(name, static canvas => Promise(canvas, 0x8AE07A, 0x2F9A5A)),
        "UI_Shop_Growth_2" => Ware(name, static canvas => Promise(canvas, 0xFFD86A, 0xE0862E)),
        "Cat" => Ware(name, Cat),
        _ => null,
    };

    private static Sprite Ware(string name, Action<SKCanvas> paint) => new(name, Size, Size, paint);

    /// <summary>
    /// The caller has to dispose the path.
    /// </summary>
    private static SKPath Path(string outline) => SKPath.ParseSvgPathData(outline);

    /// <summary>A shape with the dark rim that all things of the game have.</summary>
    private static void Thing(this SKCanvas canvas, string outline, params ReadOnlySpan<uint> colors)
    {
        using SKPath path = Path(outline);
        // The gradient spans the shape's own height, so the first colour is at its top wherever it
        // stands.
        SKRect bounds = path.TightBounds;
        // The stroke goes first and the fill covers its inner half, which leaves a rim of 3.25
        // units outside the outline. Leave that much room at the edge of the canvas.
        canvas.Shape(path, Line(Rim, 6.5f));
        canvas.Shape(path, Down(bounds.Top, bounds.Bottom, colors));
    }

    /// <summary>
    /// `size` is the full width: the outline is drawn 40 wide around the origin and scaled, its rim
    /// included. The facets are laid over it half clear, so they work with any pair of colours.
    /// </summary>
    private static void Gem(SKCanvas canvas, float x, float y, float size, float turn = 0, uint light = 0xA8F0FF, uint dark = 0x2F86E8)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(size / 40);
        canvas.Thing("M-20 -5 L-11 -17 L11 -17 L20 -5 L0 19 Z", Mix(light, 0xFFFFFF, 0.4f), light, dark);
        using (SKPath crown = Path("M-20 -5 L-11 -17 L-6 -5 Z M6 -5 L11 -17 L20 -5 Z")) canvas.Shape(crown, Flat(dark, 90));
        using (SKPath left = Path("M-6 -5 L6 -5 L0 19 Z")) canvas.Shape(left, Flat(0xFFFFFF, 90));
        using (SKPath table = Path("M-6 -5 L0 -17 L6 -5 Z")) canvas.Shape(table, Flat(0xFFFFFF, 150));
        canvas.Restore();
    }

    /// <summary>
    /// `size` is half the width here, unlike in Gem. The rim and the darker oval lie 3 units lower
    /// than the face, which makes the coin look thick.
    /// </summary>
    private static void Coin(SKCanvas canvas, float x, float y, float size, float turn = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        Oval(0, 3, size + 4, size * 0.62f + 4, Flat(Rim));
        Oval(0, 3, size, size * 0.62f, Flat(0xC07A20));
        Oval(0, 0, size, size * 0.62f, Down(-size * 0.6f, size * 0.6f, 0xFFF6B0, 0xFFCF4A, 0xF2A02E));
        Oval(0, 0, size * 0.62f, size * 0.36f, Line(0xC87E1E, 2.6f, 170));
        canvas.Restore();

        // DrawOval takes a middle and two radii, so `left` and `top` are the middle and `width`
        // and `height` are half sizes.
        void Oval(float left, float top, float width, float height, SKPaint paint)
        {
            using (paint) canvas.DrawOval(left, top, width, height, paint);
        }
    }

    /// <summary>Rows that grow narrower upwards, so high above their foot.</summary>
    private static void Heap(SKCanvas canvas, float x, float foot, float width, int rows, bool isGold)
    {
        // Starts with the top row, so that each lower row covers the feet of the one above.
        for (int row = rows - 1; row >= 0; row--)
        {
            // A width of 118 with gems gives round(118 / 30) = 4, so three rows hold 4, 3 and 2
            // from the foot up. A row has at least one piece.
            int count = Math.Max(1, (int)MathF.Round(width / (isGold ? 34 : 30)) - row);
            for (int i = 0; i < count; i++)
            {
                // Centres the row on `x`: four gems lie at -43.5, -14.5, 14.5 and 43.5 from it.
                // Every other piece is raised by 5, which breaks up the straight line.
                float at = x + (i - (count - 1) / 2f) * (isGold ? 32 : 29), height = foot - row * 21 - (i + row) % 2 * 5;
                // The remainder spreads the tilts unevenly, from -20 to 19 degrees for coins and
                // from -25 to 24 for gems. Each fourth gem of a row is violet.
                if (isGold) Coin(canvas, at, height, 21, (i * 37 + row * 19) % 40 - 20);
                else Gem(canvas, at, height, 39, (i * 53 + row * 31) % 50 - 25, i % 4 == 3 ? 0xE8C8FFu : 0xA8F0FFu,
                    i % 4 == 3 ? 0x9A4AE0u : 0x2F86E8u);
            }
        }
    }

    private static void Handful(SKCanvas canvas)
    {
        Gem(canvas, 72, 88, 54, -16);
        Gem(canvas, 128, 90, 50, 14, 0xE8C8FF, 0x9A4AE0);
        Gem(canvas, 100, 68, 66);
        canvas.Thing("M34 106 C36 92 56 92 62 106 C76 116 124 116 138 106 C144 92 164 92 166 106 C170 150 138 176 100 176 C62 176 30 150 34 106 Z",
            0xFF9A7A, 0xF2664B, 0xC23A44);
        // Whole numbers only: they are written into the path in the current culture, where a
        // fraction could get a comma, which path data reads as a separator.
        foreach (float x in (ReadOnlySpan<float>)[47, 84, 118, 153])
            canvas.Thing($"M{x - 9} 112 C{x - 8} 96 {x - 2} 88 {x} 84 C{x + 2} 88 {x + 8} 96 {x + 9} 112 Z", 0xFFFFFF, 0xFFE9C0);
        canvas.Circle(100, 146, 20, Flat(0xFFC0A0, 150));
    }

    private static void Pocketful(SKCanvas canvas)
    {
        // The foot at 92 lies behind the hem, which is drawn last and spans 80 to 102.
        Heap(canvas, 100, 92, 118, 3, false);
        canvas.Thing("M30 84 L170 84 L164 152 C162 168 142 178 100 178 C58 178 38 168 36 152 Z", 0x7AA8F0, 0x4A78D0, 0x2E4E9A);
        canvas.Thing("M26 80 L174 80 L172 102 L28 102 Z", 0x9AC0FF, 0x5A88DC);
        using SKPaint stitch = Line(0xFFE9B0, 3.2f);
        // Round caps add 1.6 at both ends, so a dash of 8 looks 11.2 long and the gap of 7 shrinks
        // to 3.8.
        stitch.PathEffect = SKPathEffect.CreateDash([8, 7], 0);
        using SKPath seam = Path("M44 110 L50 148 C54 160 76 167 100 167 C124 167 146 160 150 148 L156 110");
        canvas.DrawPath(seam, stitch);
    }

    private static void Hatful(SKCanvas canvas)
    {
        Heap(canvas, 100, 84, 150, 4, false);
        canvas.Thing("M44 90 L156 90 L142 172 C140 180 60 180 58 172 Z", 0x9A6AE0, 0x6A3EB4, 0x45258A);
        canvas.Thing("M50 106 L150 106 L146 128 L54 128 Z", 0xFFE08A, 0xF2A53C);
        // The brim comes last, as it has to cover both the foot of the heap and the upper edge of
        // the hat.
        canvas.Thing("M14 88 C14 74 186 74 186 88 C186 104 150 100 100 100 C50 100 14 104 14 88 Z", 0xB88AF4, 0x7A4CC8);
    }

    private static void Nestful(SKCanvas canvas)
    {
        Heap(canvas, 100, 112, 184, 5, false);
        canvas.Thing("M6 112 C10 100 40 116 100 116 C160 116 190 100 194 112 C196 150 160 180 100 180 C40 180 4 150 6 112 Z", 0xD89A5A, 0xA86A40,
            0x6E3E34);
        for (int i = 0; i < 26; i++)
        {
            // Twigs move right by 6.6 each, while the remainder scatters their heights over 126 to
            // 165. They slope up and down in turn.
            float x = 14 + i * 6.6f, y = 126 + i * 37 % 40, way = i % 2 == 0 ? 12 : -12;
            using SKPaint twig = Line(i % 3 == 0 ? 0xF2C88Au : 0x5E3230u, 4, 210);
            // The factor is 1 in the middle and about 0.34 at the left end, so twigs lie flatter
            // towards the sides.
            canvas.DrawLine(x, y, x + 24, y + way * (1 - Math.Abs(x - 100) / 130), twig);
        }
    }

    private static void Purse(SKCanvas canvas)
    {
        Heap(canvas, 100, 76, 100, 2, true);
        canvas.Thing("M62 84 C20 112 22 178 100 178 C178 178 180 112 138 84 Z", 0xF2A06A, 0xC86A48, 0x8A3E44);
        // The neck closes over the foot of the coins, and only then comes the coin on the front.
        canvas.Thing("M54 74 C70 66 130 66 146 74 C152 84 146 92 138 92 C116 98 84 98 62 92 C54 92 48 84 54 74 Z", 0xFFE08A, 0xE0923C);
        Coin(canvas, 100, 136, 24);
    }

    private static void Bucket(SKCanvas canvas)
    {
        Heap(canvas, 100, 74, 140, 3, true);
        canvas.Thing("M30 76 L170 76 L152 172 C150 180 50 180 48 172 Z", 0xC8D8EC, 0x8EA4C8, 0x5E6E9A);
        canvas.Thing("M26 72 L174 72 L172 90 L28 90 Z", 0xF0F6FF, 0xA8BCDC);
        canvas.Thing("M41 128 L159 128 L156 144 L44 144 Z", 0xE4EEFF, 0x94A8CC);
    }

    private static void Cartload(SKCanvas canvas)
    {
        Heap(canvas, 96, 96, 174, 5, true);
        canvas.Thing("M14 98 L182 98 L168 146 L30 146 Z", 0xE0A066, 0xB06E48, 0x7A4440);
        canvas.Thing("M8 90 L190 90 L188 106 L12 106 Z", 0xF6C48A, 0xC07E50);
        // Wheels come after the boards, since they stand in front of them. Each is a stack of
        // circles: rim, wood, dark hollow, then spokes and hub.
        foreach (float x in (ReadOnlySpan<float>)[58, 140])
        {
            canvas.Circle(x, 152, 30, Flat(Rim));
            canvas.Circle(x, 152, 26, Down(126, 178, 0xF2B878, 0x9A5A40));
            canvas.Circle(x, 152, 17, Flat(0x5A2E3A));
            using (SKPaint spoke = Line(0xD8965A, 5))
                for (int i = 0; i < 3; i++)
                {
                    (float sin, float cos) = MathF.SinCos(i * MathF.PI / 3 + 0.3f);
                    // Each line runs through the middle, so three lines at 60 degrees make six
                    // spokes. They reach 18, just past the hollow of 17, so no gap shows at the
                    // wood.
                    canvas.DrawLine(x - cos * 18, 152 - sin * 18, x + cos * 18, 152 + sin * 18, spoke);
                }
            canvas.Circle(x, 152, 6, Flat(0xFFE08A));
        }
    }

    /// <summary>Soft it is not, but a dragon would not swap it. He has left his pillow.</summary>
    private static void Bed(SKCanvas canvas)
    {
        Heap(canvas, 100, 158, 190, 5, true);
        canvas.Thing("M58 34 C36 24 34 86 56 78 C84 70 116 70 144 78 C166 86 164 24 142 34 C116 42 84 42 58 34 Z", 0xFFB0C8, 0xE8608E);
        using SKPaint seam = Line(0xFFFFFF, 4, 150);
        // Angles run clockwise from the right, so 180 plus 180 is the upper half of the oval.
        canvas.DrawArc(SKRect.Create(62, 44, 76, 14), 180, 180, false, seam);
    }

    /// <summary>Whatever is legendary does not quite fit under the napkin.</summary>
    private static void Picnic(SKCanvas canvas, bool isGrand)
    {
        (uint light, uint dark) = isGrand ? (0xFFE08Au, 0xE08A2Eu) : (0xF6C488u, 0xB87048u);
        // Two strokes over the same arc, 20 and then 12 wide, leave a rim of 4 on both sides. The
        // ends vanish behind the napkin.
        using (SKPaint handle = Line(Rim, 20)) canvas.DrawArc(SKRect.Create(38, 14, 124, 150), 180, 180, false, handle);
        using (SKPaint handle = Line(dark, 12)) canvas.DrawArc(SKRect.Create(38, 14, 124, 150), 180, 180, false, handle);
        if (isGrand)
        {
            // Horns before the head, which hides their roots. The head in turn reaches down to
            // 104, behind the basket that starts at 100.
            canvas.Thing("M68 70 C48 46 52 22 40 8 C66 12 88 32 92 62 Z", 0xFFFFFF, 0xFFE0B0);
            canvas.Thing("M132 70 C152 46 148 22 160 8 C134 12 112 32 108 62 Z", 0xFFFFFF, 0xFFE0B0);
            canvas.Thing("M54 104 C50 40 150 40 146 104 Z", 0xA88AF8, 0x6A48C4);
            foreach (float x in (ReadOnlySpan<float>)[80, 120])
            {
                canvas.Circle(x, 77, 13, Flat(0xFFFFFF));
                canvas.Circle(x, 78, 9.5f, Flat(0x1E1030));
                canvas.Circle(x + 3.5f, 73.5f, 3.5f, Flat(0xFFFFFF));
            }
        }
        else
        {
            // The egg ends at 104, so the basket drawn later covers its flat foot.
            canvas.Thing("M62 104 C56 58 78 36 94 36 C112 36 132 58 126 104 Z", 0xFFF8E7, 0xFFE3B8, 0xE5A56B);
            canvas.Circle(84, 66, 9, Flat(0x9A5AE0));
            canvas.Circle(108, 82, 7, Flat(0x9A5AE0));
            Gem(canvas, 142, 86, 40, 18);
        }
        canvas.Thing("M20 100 L180 100 L166 168 C164 180 36 180 34 168 Z", light, dark, Mix(dark, 0x5A2A3A, 0.5f));
        using (SKPaint weave = Line(Mix(dark, 0x5A2A3A, 0.5f), 4, 150))
            for (int i = 0; i < 9; i++)
            {
                // Nine uprights stand 17 apart at the top and 14.6 at the bottom, because the
                // basket narrows downwards. The first three rounds also draw the crossing bands,
                // each 4 shorter at both ends.
                canvas.DrawLine(34 + i * 17, 108, 42 + i * 14.6f, 172, weave);
                if (i < 3) canvas.DrawLine(28 + i * 4, 122 + i * 18, 172 - i * 4, 122 + i * 18, weave);
            }
        canvas.Thing("M14 92 C40 84 160 84 186 92 L188 112 L164 136 L140 114 L112 142 L84 114 L58 138 L36 114 L12 112 Z", 0xFFFFFF, 0xFFE4E0);
        canvas.Save();
        // The same outline as the napkin above; change both together, or the stripes no longer fit
        // the cloth. The clip also keeps them off its rim, and Restore lifts it.
        using (SKPath napkin = Path("M14 92 C40 84 160 84 186 92 L188 112 L164 136 L140 114 L112 142 L84 114 L58 138 L36 114 L12 112 Z")) canvas.ClipPath(napkin, SKClipOperation.Intersect, antialias: true);
        for (int i = 0; i < 8; i++) canvas.Box(14 + i * 24, 80, 12, 70, 0, Flat(isGrand ? 0x6A4AD0u : 0xF2484Bu, 150));
        // Stripes in both directions are half clear, so they are darker where they cross and make
        // a check.
        for (int i = 0; i < 3; i++) canvas.Box(0, 92 + i * 20, 200, 10, 0, Flat(isGrand ? 0x6A4AD0u : 0xF2484Bu, 120));
        canvas.Restore();
    }

    private static void Contract(SKCanvas canvas)
    {
        canvas.Thing("M40 24 L150 18 L164 166 L52 176 Z", 0xFFFCEE, 0xFBE6BE, 0xE8C08A);
        using (SKPaint ink = Line(0x8A6A5A, 5, 150))
            for (int i = 0; i < 5; i++) canvas.DrawLine(60 + i * 1.2f, 54 + i * 17, (i == 4 ? 100 : 140) + i * 1.2f, 50 + i * 17, ink);
        Seal(canvas, 132, 142, 0xFF7A6B, 0xB81E3E);
        canvas.Thing("M70 172 C62 150 74 130 88 130 C102 130 114 150 106 172 C98 182 78 182 70 172 Z", 0xFFF8E7, 0xFFE3B8, 0xE59A5B);
        canvas.Circle(82, 152, 5, Flat(0x9A5AE0));
        canvas.Circle(96, 164, 4, Flat(0x9A5AE0));
    }

    /// <summary>A certificate with a ribbon.</summary>
    private static void Promise(SKCanvas canvas, uint light, uint dark)
    {
        canvas.Thing("M16 52 L184 52 L184 148 L16 148 Z", Mix(light, 0xFFFFFF, 0.35f), light, dark);
        canvas.Box(28, 64, 144, 72, 8, Flat(0xFFFCEE));
        canvas.Box(33, 69, 134, 62, 6, Line(dark, 2.5f));
        // The ribbon goes before the seal, which covers its upper end.
        canvas.Thing("M80 116 L92 176 L104 164 L116 176 L124 116 Z", 0xFF8A7A, 0xC42A48);
        Seal(canvas, 101, 108, Mix(light, 0xFFFFFF, 0.3f), dark);
        Gem(canvas, 52, 100, 30);
        Gem(canvas, 150, 100, 30);
    }

    private static void Seal(SKCanvas canvas, float x, float y, uint light, uint dark)
    {
        // All dark circles come before the coloured ones. In a single loop, the rim of each would
        // cut into its neighbour. They reach 34 and 30.5 from the middle, so 3.5 of rim shows.
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12);
            canvas.Circle(x + cos * 24, y + sin * 24, 10, Flat(Rim));
        }
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12);
            canvas.Circle(x + cos * 23, y + sin * 23, 7.5f, Flat(dark));
        }
        // Covers the inner halves of the circles, so that only their outer bows remain as a wavy
        // edge.
        canvas.Circle(x, y, 25, Down(y - 25, y + 25, light, dark));
        canvas.Circle(x, y, 16, Line(Mix(dark, Rim, 0.3f), 3));
        using SKPath star = Path("M0 -11 L3 -3 L11 -3 L5 3 L7 11 L0 6 L-7 11 L-5 3 L-11 -3 L-3 -3 Z");
        canvas.Save();
        // The star is drawn around the origin, so the canvas is moved to the seal and then put
        // back.
        canvas.Translate(x, y);
        canvas.Shape(star, Flat(0xFFF6D0));
        canvas.Restore();
    }

    /// <summary>It guards the till.</summary>
    private static void Cat(SKCanvas canvas)
    {
        // Runs clockwise from just right of the top to the lower left, where the body drawn next
        // hides the end. The second, narrower stroke leaves a rim of 4.5.
        using (SKPaint tail = Line(Rim, 26)) canvas.DrawArc(SKRect.Create(118, 96, 66, 74), -70, 200, false, tail);
        using (SKPaint tail = Line(0x5A4A8A, 17)) canvas.DrawArc(SKRect.Create(118, 96, 66, 74), -70, 200, false, tail);
        canvas.Thing("M52 178 C40 130 66 104 92 104 C120 104 146 130 136 178 Z", 0x6E5EA4, 0x4A3C7A, 0x34285A);
        canvas.Thing("M48 84 L44 34 L72 50 C84 46 100 46 112 50 L140 34 L136 84 C136 112 114 124 92 124 C70 124 48 112 48 84 Z", 0x7E6EB4, 0x54458A,
            0x40336E);
        using (SKPath ears = Path("M52 60 L51 46 L62 54 Z M132 60 L133 46 L122 54 Z")) canvas.Shape(ears, Flat(0xFF9AA8));
        foreach (float x in (ReadOnlySpan<float>)[72, 112])
        {
            canvas.Circle(x, 82, 11, Down(71, 93, 0xFFF6A0, 0xFFC02E));
            // The radius is half the width, which makes the pupil a slit with round ends.
            canvas.Box(x - 2.5f, 73, 5, 18, 2.5f, Flat(0x1E1030));
        }
        using (SKPath nose = Path("M87 96 L97 96 L92 102 Z")) canvas.Shape(nose, Flat(0xFF9AA8));
        canvas.Box(62, 122, 60, 9, 4, Flat(0xE23C53));
        canvas.Circle(92, 134, 9, Flat(Rim));
        // One unit higher than its rim, so the bell has 1 unit of dark above and 3 below, like a
        // shadow.
        canvas.Circle(92, 133, 7, Down(126, 141, 0xFFF3A0, 0xF0A02E));
    }
}
