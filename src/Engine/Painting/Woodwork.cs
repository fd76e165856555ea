/*
 * Draws the wooden, paper and cloth pieces of the interface as layered shapes on a Skia canvas.
 * Find turns a name into a new Sprite, which pairs a size with a painting routine and, for some,
 * with border widths or the stretches flag. Pieces that come in several colours go through a
 * helper that captures its palette in the painting lambda; the others hand over a method directly.
 * The routines share no state, only the brushes, and they paint from back to front: shadow, dark
 * outline, lit face, highlights. Their coordinates are fixed to the size given beside the name, so
 * both must change together.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>What shops, stalls and cabinets are built from: shelves, counters, signs, paper and cloth. All but the cloth stretch.</summary>
internal static class Woodwork
{
    /// <summary>
    /// Matches the exact name, upper and lower case included, and gives null for one it doesn't
    /// know, so other sources can be asked. Every call builds a new Sprite, because nothing is kept
    /// here.
    /// </summary>
    public static Sprite? Find(string name) => name switch
    {
        "Wood_Shelf" => Shelf(name, 0xF6C088, 0xC8804E, 0x8A4A44),
        "Wood_ShelfNight" => Shelf(name, 0xA888E0, 0x6E4EAE, 0x3E2A78),
        "Wood_Counter" => Counter(name, 0xFFD89A, 0xD8925A, 0x9A5648, 0x6A3444),
        "Wood_CounterNight" => Counter(name, 0xC0A0F0, 0x7E58C0, 0x4A3290, 0x2C1C5E),
        "Wood_Sign" => new(name, 96, 60, Sign, new(28, 20, 28, 20)),
        "Wood_Case" => Case(name, 0xE8A868, 0xA8623E, 0x4A2440, 0x331A34),
        "Wood_CaseNight" => Case(name, 0x9A7AE0, 0x4E3690, 0x241748, 0x150D30),
        "Wood_CaseGold" => Case(name, 0xFFF0A0, 0xE8962E, 0x6A3470, 0x3A1A50),
        "Slate" => Slate(name, 0x3E6E62, 0x2C5550, 0x24464A),
        "Slate_Evening" => Slate(name, 0x4E4E96, 0x383A7A, 0x2A2A60),
        "Paper" => new(name, 96, 96, static canvas => Sheet(canvas, 0xFFFDF2, 0xFBE9C8, 0xE2B888), new(28)),
        "Paper_Blue" => new(name, 96, 96, static canvas => Sheet(canvas, 0xF2FAFF, 0xCFE6FA, 0x8AB0DC), new(28)),
        "Paper_Rose" => new(name, 96, 96, static canvas => Sheet(canvas, 0xFFF6F6, 0xFFD8DA, 0xE09AA8), new(28)),
        "Letter" => new(name, 120, 100, Letter, new(20, 20, 20, 20)),
        "Deed_Rose" => Deed(name, 0xD8486E),
        "Deed_Leaf" => Deed(name, 0x3E9A5E),
        "Deed_Gold" => Deed(name, 0xD0842E),
        "Blanket_Rose" => Blanket(name, 0xF2505A),
        "Blanket_Violet" => Blanket(name, 0x7A58D8),
        "Paper_Tag" => new(name, 84, 48, Tag, new(36, 16, 16, 16)),
        "Podium_Broad" => new(name, 680, 236, Podium, stretches: true),
        "Cushion_Broad" => new(name, 236, 110, Cushion),
        "Glass_Dome" => new(name, 298, 336, Dome),
        "Ruler" => new(name, 130, 900, Ruler, stretches: true),
        "Present" => new(name, 160, 160, Present),
        "Bubble_Tail" => new(name, 44, 34, Tail),
        "Moon" => new(name, 120, 120, static canvas =>
        {
            using SKPath moon = SKPath.ParseSvgPathData(
                "M66 4 C26 8 -2 34 2 68 C6 104 40 122 74 112 C100 104 114 86 116 68 C96 86 64 86 48 64 C34 44 42 18 66 4 Z");
            canvas.Shape(moon, Down(4, 114, 0xFFFFFF, 0xFFEFC0));
        }),
        "Pin" => new(name, 40, 48, Pin),
        "Cork" => new(name, 120, 120, Cork, new(26)),
        "Cloth_Cover" => new(name, 200, 200, Cover),
        "Awning_Night" => new(name, 720, 130, Awning, new(1, 0, 1, 0)),
        _ => null,
    };

    /// <summary>Seen a little from above: things stand on its upper half, the light catches its edge.</summary>
    private static Sprite Shelf(string name, uint light, uint middle, uint dark) => new(name, 120, 62, canvas =>
    {
        // The shadow goes first and reaches to 56, below the outline's end at 40; painted later it
        // would darken the wood.
        canvas.Box(8, 34, 104, 22, 4, Soft(0x120820, 190, 5));
        canvas.Box(0, 2, 120, 38, 6, Flat(0x2A1230));
        // The upper face ends at 17 and the front starts at 16, so they overlap by one and no dark
        // seam shows between them.
        canvas.Box(3, 4, 114, 13, 3, Down(4, 17, Mix(middle, dark, 0.5f), middle));
        canvas.Box(3, 16, 114, 21, 4, Down(16, 37, light, middle, dark));
        canvas.Box(4, 16, 112, 3, 1.5f, Flat(0xFFFFFF, 130));
    }, new(14, 0, 14, 0));

    /// <summary>A phone's width of it. Panels with a bevel, under a board that catches the light.</summary>
    private static Sprite Counter(string name, uint light, uint top, uint front, uint dark) => new(name, 720, 100, canvas =>
    {
        // This and the other full-width bands start at -10 and are 740 wide, so both ends lie
        // outside the 720 and no side edge is seen.
        canvas.Box(-10, 24, 740, 74, 0, Down(26, 96, Mix(front, dark, 0.7f), front, dark));
        // Six panels of 120 fill the 720 exactly. Each is 100 wide with 10 free on either side,
        // which leaves 20 between neighbours and lets the pattern meet itself at the ends.
        for (int x = 0; x < 720; x += 120)
        {
            canvas.Box(x + 10, 42, 100, 46, 9, Flat(Mix(dark, 0x2A1230, 0.5f)));
            canvas.Box(x + 12, 44, 96, 43, 8, Down(44, 87, Mix(front, top, 0.55f), front, Mix(front, dark, 0.5f)));
            canvas.Box(x + 20, 51, 80, 29, 5, Down(51, 80, front, Mix(front, top, 0.45f)));
        }
        canvas.Box(-10, 94, 740, 6, 0, Flat(0x2A1230));
        // The shadow under the board fades out from 26 to 38. It comes before the board, whose
        // outline then covers it down to 30.
        canvas.Box(-10, 26, 740, 12, 0, Fading(26, 38, 170, 0, 0x1A0A26, 0x1A0A26));
        canvas.Box(-10, 0, 740, 30, 0, Flat(0x2A1230));
        canvas.Box(-10, 3, 740, 12, 0, Down(3, 15, top, light));
        // The outline behind reaches to 30 while this face ends at 27, so 3 of the dark stay as
        // the board's lower line.
        canvas.Box(-10, 14, 740, 13, 0, Down(14, 27, light, top, front));
        canvas.Box(-10, 13, 740, 3, 0, Flat(0xFFFFFF, 150));
    }, stretches: true);

    /// <summary>
    /// The border given in Find is 28 at the sides and 20 above and below. The screws end at 17.5
    /// from the left and 18.5 from the top, so they lie within it; moving them inwards means
    /// widening it.
    /// </summary>
    private static void Sign(SKCanvas canvas)
    {
        canvas.Box(4, 8, 88, 50, 12, Soft(0x120820, 160, 4));
        canvas.Box(1, 1, 94, 52, 13, Flat(0x3A1A30));
        canvas.Box(4, 4, 88, 46, 10, Down(4, 50, 0xF6C488, 0xD08E58, 0xA8624A));
        canvas.Box(6, 5.5f, 84, 3, 1.5f, Flat(0xFFFFFF, 120));
        canvas.Box(20, 21, 56, 2, 1, Flat(0x8A4A3E, 70));
        canvas.Box(14, 37, 60, 2, 1, Flat(0x8A4A3E, 70));
        foreach (float x in (ReadOnlySpan<float>)[13, 83])
        {
            canvas.Circle(x, 14, 4.5f, Flat(0x4A2432));
            // The bright head is smaller than the dark circle and shifted up and left, so more of
            // the dark shows at the lower right, like a shadow.
            canvas.Circle(x - 0.6f, 13, 3.2f, Down(10, 17, 0xFFF3C0, 0xC08A4A));
        }
    }

    /// <summary>A compartment with depth: what stands in it is lit from above.</summary>
    private static Sprite Case(string name, uint light, uint dark, uint back, uint deep) => new(name, 112, 112, canvas =>
    {
        canvas.Box(3, 6, 106, 105, 18, Soft(0x120820, 150, 3));
        canvas.Box(1, 1, 110, 108, 19, Flat(0x241030));
        canvas.Box(4, 4, 104, 102, 16, Down(4, 106, light, Mix(light, dark, 0.6f), dark));
        // The rim around the hollow is uneven: against the back wall at 14, 15 it leaves 2 at the
        // sides, 3 above and 1 below, which makes the upper edge look deeper.
        canvas.Box(12, 12, 88, 86, 11, Flat(0x1A0C28));
        canvas.Box(14, 15, 84, 82, 9, Down(15, 97, deep, back, Mix(back, light, 0.25f)));
        // Shade from the upper edge, gone at 31. It must follow the back wall and precede the
        // floor.
        canvas.Box(14, 15, 84, 16, 8, Fading(15, 31, 150, 0, 0x0A0414, 0x0A0414));
        // The floor begins at 84, inside the lower border that starts at 112 - 30 = 82, so it lies
        // wholly in that strip.
        canvas.Box(14, 84, 84, 13, 6, Down(84, 97, Mix(light, dark, 0.35f), dark));
        canvas.Box(16, 84, 80, 2.5f, 1, Flat(0xFFFFFF, 90));
    }, new(30));

    /// <summary>A board to write on. It was wiped, though not well.</summary>
    private static Sprite Slate(string name, uint light, uint middle, uint dark) => new(name, 140, 140, canvas =>
    {
        canvas.Box(4, 8, 132, 130, 15, Soft(0x120820, 160, 4));
        canvas.Box(1, 1, 138, 136, 16, Flat(0x3A1A30));
        canvas.Box(4, 4, 132, 130, 13, Down(4, 134, 0xFFD89A, 0xD08E58, 0x9A5648));
        canvas.Box(6, 5.5f, 128, 3, 1.5f, Flat(0xFFFFFF, 140));
        canvas.Box(16, 16, 108, 106, 7, Flat(0x3A1A30));
        // The palette runs backwards here, darkest at the top, since the raised frame shades the
        // board beneath it.
        canvas.Box(18, 18, 104, 102, 5, Down(18, 120, dark, middle, light));
        // Three faint smears at an opacity of 16, all between 52 and 103, so they stay in the
        // middle that the border of 34 leaves free.
        foreach (float y in (ReadOnlySpan<float>)[52, 74, 92]) canvas.Box(30, y, 80, 11, 5, Soft(0xFFFFFF, 16, 5));
    }, new(34));

    /// <summary>
    /// Laid out for 96 by 96 with the face from 4.5 to 91.5. Deed uses it at another size by
    /// scaling the canvas first, so a change here also shows on every deed.
    /// </summary>
    private static void Sheet(SKCanvas canvas, uint light, uint middle, uint dark)
    {
        canvas.Box(6, 9, 84, 84, 7, Soft(0x1A0B26, 150, 3.5f));
        // The outline is the paper's own dark tone mixed with a fixed brown, so each paper gets an
        // edge that suits its colour.
        canvas.Box(3, 2, 90, 89, 8, Flat(Mix(dark, 0x5A2A3A, 0.55f)));
        canvas.Box(4.5f, 3.5f, 87, 86, 6.5f, Down(3, 90, light, light, middle));
    }

    /// <summary>Gingham with a fringe. It keeps its checks square, so it is made for one size.</summary>
    private static Sprite Blanket(string name, uint color) => new(name, 692, 320, canvas =>
    {
        canvas.Box(10, 16, 672, 298, 20, Soft(0x120820, 170, 7));
        // 44 strands, 15.2 apart, run the whole height from 3 to 317. The cloth painted over them
        // covers 11 to 309, so only 8 at the top and at the bottom remain as fringe.
        for (int i = 0; i < 44; i++)
        {
            canvas.Box(14 + i * 15.2f, 3, 9, 314, 4, Flat(0x5A2A3A));
            canvas.Box(15.5f + i * 15.2f, 4.5f, 6, 311, 3, Flat(0xFFF0DC));
        }
        canvas.Box(3, 11, 686, 298, 16, Flat(0x5A2A3A));
        canvas.Box(6, 14, 680, 292, 13, Down(14, 306, 0xFFFDF6, 0xFFF0DE));
        using var face = new SKRoundRect(SKRect.Create(6, 14, 680, 292), 13, 13);
        canvas.Save();
        // The stripes run past the cloth, the last upright one from 680 to 714, so they are cut to
        // its rounded face. Restore ends the clip again.
        canvas.ClipRoundRect(face, SKClipOperation.Intersect, antialias: true);
        // Stripes of 34 with gaps of 34 repeat every 68. Both directions are half transparent, so
        // where two cross the colour lies twice and gives the darker squares of the gingham.
        for (int x = 0; x < 692; x += 68) canvas.Box(x, 0, 34, 320, 0, Flat(color, 46));
        for (int y = 14; y < 320; y += 68) canvas.Box(0, y, 692, 34, 0, Flat(color, 46));
        canvas.Restore();
        canvas.Box(14, 22, 664, 276, 9, Line(color, 3, 150));
    }, stretches: true);

    /// <summary>Paper with the striped rim of mail that has come far.</summary>
    private static void Letter(SKCanvas canvas)
    {
        canvas.Box(4, 8, 112, 90, 8, Soft(0x1A0B26, 150, 3.5f));
        canvas.Box(2, 2, 116, 94, 9, Flat(0x6A3A44));
        canvas.Box(4, 4, 112, 90, 7, Down(4, 94, 0xFFFDF2, 0xFBE9C8));
        // Two nested outlines, red at 8 and blue at 12, with a little paper between them. Both lie
        // within the border of 20.
        canvas.Box(8, 8, 104, 82, 5, Line(0xE0566A, 3, 120));
        canvas.Box(12, 12, 96, 74, 4, Line(0x4E8AE0, 1.6f, 130));
    }

    /// <summary>Paper that means it: a double line with a flourish in each corner.</summary>
    private static Sprite Deed(string name, uint ink) => new(name, 128, 128, canvas =>
    {
        canvas.Save();
        // Sheet is made for 96, so 128 / 96 enlarges it to this size: its face edge at 4.5 comes
        // to 6. Restore must follow before the lines, which are measured in 128.
        canvas.Scale(128 / 96f);
        Sheet(canvas, 0xFFFDF4, Mix(0xFFF2D8, ink, 0.10f), Mix(0xE2B888, ink, 0.3f));
        canvas.Restore();
        canvas.Box(14, 14, 99, 98, 4, Line(ink, 3, 190));
        canvas.Box(20, 20, 87, 86, 2, Line(ink, 1.4f, 150));
        foreach (float x in (ReadOnlySpan<float>)[20, 107])
            foreach (float y in (ReadOnlySpan<float>)[20, 106])
            {
                // The corner points are those of the inner line: 20 + 87 = 107 and 20 + 86 = 106.
                // A patch of paper colour first blanks both lines there, then ring and dot go on
                // top. With radius 10 it ends at 30, inside the border of 36.
                canvas.Circle(x, y, 10, Flat(0xFFFDF4));
                canvas.Circle(x, y, 9, Line(ink, 2.4f, 200));
                canvas.Circle(x, y, 4, Flat(ink, 210));
            }
    }, new(36));

    /// <summary>
    /// The left border in Find is 36 against 16 elsewhere, because the point and the ringed hole,
    /// which ends near 25, sit on that side.
    /// </summary>
    private static void Tag(SKCanvas canvas)
    {
        using SKPath tag = SKPath.ParseSvgPathData("M18 4 L76 4 Q80 4 80 8 L80 40 Q80 44 76 44 L18 44 L3 24 Z");
        canvas.Save();
        // Moves only the shadow down by 3; without the Restore the tag itself would move too.
        canvas.Translate(0, 3);
        canvas.Shape(tag, Soft(0x1A0B26, 150, 2.5f));
        canvas.Restore();
        // The line lies half inside the shape and the fill then covers that half, so of 5 about
        // 2.5 stay visible as outline.
        canvas.Shape(tag, Line(0x5A2A3A, 5));
        canvas.Shape(tag, Down(4, 44, 0xFFFFFF, 0xFFF2D0, 0xF2CE96));
        canvas.Circle(17, 24, 4.5f, Flat(0x5A2A3A));
        canvas.Circle(17, 24, 6.5f, Line(0xE0A04A, 2.4f));
    }

    /// <summary>Three steps, the highest in the middle.</summary>
    private static void Podium(SKCanvas canvas)
    {
        canvas.Box(6, 218, 668, 16, 8, Soft(0x1A0A26, 170, 5));
        // Each step stands on 226 and differs only in its top: 62 gives a height of 164, 84 gives
        // 142 and 14 gives 212. Side by side they meet exactly, at 12 + 216 = 228 and 228 + 224 =
        // 452.
        foreach ((float x, float top, uint light, uint dark, string number) in (ReadOnlySpan<(float, float, uint, uint, string)>)
            [(12, 62, 0xF4F8FF, 0x8A9CC8, "II"), (452, 84, 0xFFD0A0, 0xB0683E, "III"), (228, 14, 0xFFF0A0, 0xE8962E, "I")])
        {
            // The middle step is recognised by its x, so moving it in the table means changing
            // this number as well.
            float width = x == 228 ? 224 : 216;
            canvas.Box(x, top, width, 226 - top, 8, Flat(0x3A1A3E));
            canvas.Box(x + 3.5f, top + 22, width - 7, 201 - top, 4, Down(top + 22, 226, Mix(light, dark, 0.55f), dark, Mix(dark, 0x3A1A4E, 0.45f)));
            canvas.Box(x + 3.5f, top + 3.5f, width - 7, 22, 5, Down(top, top + 24, Mix(light, dark, 0.25f), light));
            canvas.Box(x + 4, top + 23, width - 8, 3, 1, Flat(0xFFFFFF, 170));
            // Here height is the y on which the numerals are centred, the same for all three
            // steps.
            float middle = x + width / 2, height = 190;
            // Only the length of the text counts: each character becomes one upright bar, whatever
            // it is.
            for (int i = 0; i < number.Length; i++)
            {
                // Spreads the bars evenly about the middle, 22 apart. For III the middle is 452 +
                // 108 = 560 and the left edges come to 532, 554 and 576; the 6 is about half a
                // bar's width.
                float left = middle + (i - (number.Length - 1) / 2f) * 22 - 6;
                canvas.Box(left - 2.5f, height - 26, 18, 54, 5, Flat(Mix(dark, 0x3A1A4E, 0.6f)));
                canvas.Box(left, height - 24, 13, 48, 3, Down(height - 24, height + 24, 0xFFFFFF, light));
            }
        }
    }

    private static void Cushion(SKCanvas canvas)
    {
        using SKPath pillow = SKPath.ParseSvgPathData(
            "M20 46 C60 34 176 34 216 46 C230 44 230 60 222 64 C228 80 226 94 212 92 C170 104 66 104 24 92 C10 94 8 80 14 64 C6 60 6 44 20 46 Z");
        canvas.Save();
        canvas.Translate(0, 8);
        canvas.Shape(pillow, Soft(0x120820, 170, 6));
        canvas.Restore();
        canvas.Shape(pillow, Line(0x3A1A3E, 7));
        canvas.Shape(pillow, Down(36, 100, 0xF47A9A, 0xC8386A, 0x7E1E50));
        canvas.Shape(pillow, Line(0xFFD27A, 2.5f));
        // DrawOval is Skia's own call and leaves the paint to the caller, so it is disposed here.
        using (SKPaint dent = Soft(0x5A1442, 150, 8)) canvas.DrawOval(118, 54, 64, 12, dent);
        // The buttons sit at 100 to either side of the dent's centre at 118, over the corners of
        // the piping.
        foreach (float x in (ReadOnlySpan<float>)[18, 218])
            foreach (float y in (ReadOnlySpan<float>)[50, 88])
            {
                canvas.Circle(x, y, 8, Flat(0x3A1A3E));
                canvas.Circle(x, y, 5.5f, Down(y - 6, y + 6, 0xFFF0A8, 0xE09A3C));
            }
    }

    private static void Dome(SKCanvas canvas)
    {
        using SKPath glass = SKPath.ParseSvgPathData("M34 276 L34 148 C34 70 86 24 149 24 C212 24 264 70 264 148 L264 276 Z");
        // Barely opaque, so what stands behind the dome stays visible through it.
        canvas.Shape(glass, Flat(0xD8F0FF, 34));
        canvas.Shape(glass, Line(0xFFFFFF, 4, 190));
        using (SKPath glare = SKPath.ParseSvgPathData("M58 250 L58 150 C58 104 82 70 112 56 C92 80 82 110 82 150 L82 250 Z")) canvas.Shape(
            glare, Flat(0xFFFFFF, 90));
        using (SKPath glare = SKPath.ParseSvgPathData("M238 236 L238 158 C238 128 230 106 218 88 C246 104 250 130 250 158 L250 236 Z")) canvas.Shape(
            glare, Flat(0xFFFFFF, 50));
        canvas.Circle(149, 18, 13, Flat(0x3A1A3E));
        canvas.Circle(149, 18, 9.5f, Down(8, 28, 0xFFF6B0, 0xE8962E));
        // The base comes last and starts above the glass's lower edge at 276, so it hides that
        // edge and the dome seems to stand in it.
        canvas.Box(10, 270, 278, 54, 16, Soft(0x120820, 150, 6));
        canvas.Box(12, 268, 274, 50, 15, Flat(0x3A1A3E));
        canvas.Box(15.5f, 271.5f, 267, 43, 12, Down(271, 314, 0xE8A868, 0xA8623E, 0x6E3A3E));
        canvas.Box(22, 274, 254, 4, 2, Flat(0xFFFFFF, 120));
        canvas.Box(12, 292, 274, 4, 0, Flat(0x5A2A34, 90));
    }

    /// <summary>A door frame that knows how tall everybody was.</summary>
    private static void Ruler(SKCanvas canvas)
    {
        canvas.Box(10, 8, 116, 894, 4, Soft(0x5A2A3A, 150, 6));
        // Begins at -6 and ends at 906, beyond both ends of the 900, so the frame shows no top or
        // bottom edge.
        canvas.Box(6, -6, 112, 912, 0, Flat(0x6A3A44));
        canvas.Box(10, -6, 104, 912, 0, Down(0, 900, 0xFFFDF4, 0xFFF0DC, 0xF4D8BE));
        canvas.Box(12, -6, 10, 912, 0, Flat(0xE8B898, 110));
        canvas.Box(102, -6, 10, 912, 0, Flat(0xE8B898, 110));
        // Marks stand 20 apart, from 20 to 880; a 45th would fall on the edge at 900. Every fifth
        // is long, so these are 100 apart.
        for (int i = 1; i < 45; i++)
        {
            bool isLong = i % 5 == 0;
            // Both kinds end at the face's right edge: 58 + 56 and 80 + 34 are 114.
            canvas.Box(isLong ? 58 : 80, i * 20 - 2, isLong ? 56 : 34, isLong ? 5 : 3, 1, Flat(isLong ? 0xD8486Au : 0xB07A78u, isLong ? 230 : 170));
        }
    }

    private static void Present(SKCanvas canvas)
    {
        using (SKPaint shadow = Soft(0x1A0A26, 150, 4)) canvas.DrawOval(80, 148, 68, 10, shadow);
        canvas.Box(18, 66, 124, 84, 8, Flat(0x3A1A3E));
        canvas.Box(22, 70, 116, 76, 5, Down(70, 146, 0xC89AFF, 0x8A4CDC, 0x5A2AA0));
        canvas.Box(10, 46, 140, 32, 8, Flat(0x3A1A3E));
        canvas.Box(14, 50, 132, 24, 5, Down(50, 74, 0xE4C4FF, 0xA46CF0));
        // Painted after box and lid, so the ribbon runs over both.
        canvas.Box(66, 50, 28, 96, 0, Down(50, 146, 0xFFF3A0, 0xFFC03C, 0xE8862E));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            canvas.Save();
            canvas.Translate(80, 46);
            // A side of -1 mirrors the loop about the x of 80 set just before. Save and Restore
            // keep one side's move and mirroring out of the next.
            canvas.Scale(side, 1);
            using SKPath loop = SKPath.ParseSvgPathData("M0 0 C10 -34 44 -44 54 -26 C60 -8 26 2 0 4 Z");
            canvas.Shape(loop, Line(0x3A1A3E, 7));
            canvas.Shape(loop, Down(-40, 4, 0xFFF6B0, 0xFFB83C));
            canvas.Restore();
        }
        // The knot comes last to cover the place where the two loops meet.
        canvas.Circle(80, 44, 13, Flat(0x3A1A3E));
        canvas.Circle(80, 44, 9.5f, Down(34, 54, 0xFFF6B0, 0xF2962E));
    }

    /// <summary>Continues the bubble that it hangs on.</summary>
    private static void Tail(SKCanvas canvas)
    {
        using SKPath tail = SKPath.ParseSvgPathData("M10 0 C10 14 8 22 2 30 C18 28 34 18 38 0");
        // The path is left open at the top, so the line draws no edge there, while the fill closes
        // it by itself.
        canvas.Shape(tail, Line(0x2B1844, 4.5f));
        canvas.Shape(tail, Flat(0xF3ECFF));
        // Covers the upper ends of the outline down to 2, so the tail runs into the bubble without
        // a line between.
        canvas.Box(8, -4, 33, 6, 0, Flat(0xF3ECFF));
    }

    /// <summary>Of brass: a red one would be taken for the dot of what waits.</summary>
    private static void Pin(SKCanvas canvas)
    {
        // The shadow's centre lies 12 lower and 2 to the right, which lifts the head off the
        // board.
        canvas.Circle(22, 30, 12, Soft(0x1A0B26, 150, 3));
        canvas.Circle(20, 18, 15, Flat(0x4A2418));
        canvas.Circle(20, 17, 12.5f, Down(5, 30, 0xFFF0B4, 0xF2BC48, 0xB0701E));
        canvas.Circle(15.5f, 12, 4, Flat(0xFFFFFF, 190));
    }

    /// <summary>
    /// Built like the slate: shadow, outline, wooden frame, dark groove, then the face, which is
    /// inset 3 from the groove's top and 2 from its sides.
    /// </summary>
    private static void Cork(SKCanvas canvas)
    {
        canvas.Box(4, 8, 112, 110, 16, Soft(0x120820, 160, 4));
        canvas.Box(1, 1, 118, 116, 17, Flat(0x3A1A30));
        canvas.Box(4, 4, 112, 110, 14, Down(4, 114, 0xFFD89A, 0xC8804E, 0x8E4E48));
        canvas.Box(13, 13, 94, 92, 8, Flat(0x5A2E34));
        canvas.Box(15, 16, 90, 88, 6, Down(16, 104, 0xD8A070, 0xE6B482, 0xDCA878));
    }

    /// <summary>A cloth over something that is gone, or not yet to be seen. It takes its colour when drawn.</summary>
    private static void Cover(SKCanvas canvas)
    {
        using SKPath cloth = SKPath.ParseSvgPathData(
            "M58 44 C78 26 122 26 142 44 C158 74 164 130 186 168 C176 184 164 172 152 182 C140 190 128 176 114 184 C100 192 86 176 74 184 C60 190 48 174 36 182 C28 184 18 178 14 168 C36 130 42 74 58 44 Z");
        canvas.Shape(cloth, Line(0x3A1E45, 8));
        canvas.Shape(cloth, Down(30, 188, 0xFFFFFF, 0xE8E0F4, 0xB4A6CC));
        canvas.Save();
        // The folds run down past the hem in places, and their broad strokes must not leave the
        // cloth.
        canvas.ClipPath(cloth, SKClipOperation.Intersect, antialias: true);
        foreach (string fold in (ReadOnlySpan<string>)["M74 40 C70 90 58 140 50 186", "M100 34 C100 90 96 140 94 190",
            "M126 40 C132 90 142 140 150 186"])
        {
            using SKPath way = SKPath.ParseSvgPathData(fold);
            canvas.Shape(way, Line(0x5A4A7A, 9, 70));
            // The light stroke lies 7 to the left of its dark one. Moving back by 7 afterwards
            // keeps the next fold in place; the clip doesn't move along.
            canvas.Translate(-7, 0);
            canvas.Shape(way, Line(0xFFFFFF, 5, 150));
            canvas.Translate(7, 0);
        }
        canvas.Restore();
    }

    private static void Awning(SKCanvas canvas)
    {
        // The hanging scallops go first, because the stripes reach down to 86 and cover their
        // upper ends, which start at 60.
        for (int i = 0; i < 12; i++)
        {
            (uint color, uint dark) = i % 2 == 0 ? (0x7A4AD0u, 0x3E2288u) : (0xFFD27Au, 0xC87A48u);
            canvas.Box(i * 60 + 1, 70, 58, 54, 27, Flat(0x1E1038));
            canvas.Box(i * 60 + 3, 60, 54, 60, 25, Down(60, 120, color, dark));
        }
        for (int i = 0; i < 12; i++)
        {
            (uint color, uint dark) = i % 2 == 0 ? (0xA87AF4u, 0x6A3EC0u) : (0xFFF0C0u, 0xF2AE5Au);
            using SKPath stripe = SKPath.ParseSvgPathData($"M{60 + i * 50} 2 L{110 + i * 50} 2 L{(i + 1) * 60} 86 L{i * 60} 86 Z");
            canvas.Shape(stripe, Down(2, 86, dark, color));
        }
        canvas.Box(0, 84, 720, 4, 0, Flat(0x1E1038, 170));
        canvas.Box(58, 0, 604, 6, 3, Flat(0x1E1038));
    }
}
