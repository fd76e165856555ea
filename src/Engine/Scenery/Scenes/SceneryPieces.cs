/*
 * Paints the movable pieces of the scenes, each as a sprite of fixed size. Find splits a name at
 * its underscores, matches the parts, and returns a sprite with a callback that paints it, so the
 * painting methods work in the coordinates of their own picture. They share no changing state and
 * use no random numbers, so a name gives the same picture each time. Most build a shape from back
 * to front: shadow, dark outline, body, then gloss.
 */
using ROzuredura.Engine.Painting;
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Scenery;

/// <summary>What stands in the scenes and changes: doors, panes of glass, steps, a podium, a banner.</summary>
internal static class SceneryPieces
{
    /// <summary>
    /// The arches are drawn for a picture of 300 by 340, and their feet stand at 326, where the
    /// doorstep hides them. A new entry has to keep to that, since Door uses the same places for
    /// every lair.
    /// </summary>
    private static readonly Dictionary<string, Lair> Lairs = new()
    {
        ["Neutral"] = new("M52 326 V190 C52 116 100 84 150 46 C200 84 248 116 248 190 V326 Z", "ringing-bell", IconTint.Gold, 0xB4A0E8, 0x6A54A8,
            0xE8D0FF),
        ["Fire"] = new("M48 326 V142 C56 92 104 74 150 74 C196 74 244 92 252 142 V326 Z", "flame", IconTint.Ember, 0xE88A6A, 0x9A3E4A, 0xFFC070),
        ["Water"] = new("M104 326 C20 280 14 140 90 88 C126 62 174 62 210 88 C286 140 280 280 196 326 Z", "anchor", IconTint.Sky, 0x8AC8E0, 0x2E6EA0,
            0x9AF0FF),
        ["Tree"] = new("M46 326 C70 270 36 200 66 132 C92 74 208 74 234 132 C264 200 230 270 254 326 Z", "oak-leaf", IconTint.Leaf, 0xC09A6A,
            0x6A4A44, 0xD8FF9A),
    };

    /// <summary>
    /// "Door_Fire_Open" gives the open door of Fire. Any other third part gives a shut one, and a
    /// lair that is not in Lairs falls through to null. For glass and slabs an unknown colour is no
    /// failure but gets the default shade. Only the first letter of a cut counts, so it may not be
    /// empty.
    /// </summary>
    public static Sprite? Find(string name) => name.Split('_') switch
    {
        ["Door", var lair, var state] when Lairs.ContainsKey(lair) => new(name, 300, 340, canvas => Door(canvas, Lairs[lair], state == "Open")),
        ["Glass", var color, var cut] => new(name, 104, 104, canvas => Pane(canvas, color, cut[0])),
        ["Slab", var color] => new(name, 230, 92, canvas => Slab(canvas, color)),
        ["Podium"] => new(name, 620, 190, Podium),
        ["Pillar"] => new(name, 110, 160, Pillar, new(20, 30, 20, 60)),
        ["Pennant"] => new(name, 200, 250, Pennant),
        ["Hoop"] => new(name, 300, 316, Hoop),
        ["Cushion"] => new(name, 100, 64, Cushion),
        ["Flame"] => new(name, 120, 150, Flame),
        ["Lantern", var state] => new(name, 72, 84, canvas => Lantern(canvas, state == "Lit")),
        ["Rift", "Hole"] => new(name, 684, 470, static canvas => Shape(canvas, ScenePainter.Hole, Flat(0xFFFFFF))),
        ["Rift", "Eye"] => new(name, 420, 420, Eye),
        _ => null,
    };

    private static void Shape(SKCanvas canvas, string outline, SKPaint paint)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        canvas.Shape(path, paint);
    }

    /// <summary>Open, it is full of light. Shut, somebody sleeps behind the small window in it.</summary>
    private static void Door(SKCanvas canvas, Lair lair, bool isOpen)
    {
        using SKPath arch = SKPath.ParseSvgPathData(lair.Arch);
        canvas.Save();
        canvas.Translate(0, 8);
        canvas.Shape(arch, Line(0x0E0628, 58, 150));
        canvas.Restore();
        // These strokes lie centred on the arch, so half of each falls inside, where the doorway
        // is painted over it later. Outside remain 27 of the outline, 23 of the dark edge and 20
        // of the stones, as rings one within another.
        canvas.Shape(arch, Line(0x24123E, 54));
        canvas.Shape(arch, Line(lair.Dark, 46));
        SKPaint stones = Line(lair.Stone, 40);
        stones.StrokeCap = SKStrokeCap.Butt;
        stones.PathEffect = SKPathEffect.CreateDash([37, 5], 12);
        canvas.Shape(arch, stones);
        SKPaint gloss = Line(0xFFFFFF, 5, 70);
        gloss.StrokeCap = SKStrokeCap.Butt;
        // Dash and gap add up to 42, as they do for the stones. With its phase 3 less, each gloss
        // starts 3 after its stone and ends 4 before it. Change both patterns together.
        gloss.PathEffect = SKPathEffect.CreateDash([30, 12], 9);
        canvas.Save();
        // The clip is set before the shift, so it stays on the arch while the gloss moves up by 5,
        // and no gloss falls into the doorway.
        canvas.ClipPath(arch, SKClipOperation.Difference, antialias: true);
        canvas.Translate(0, -5);
        canvas.Shape(arch, gloss);
        canvas.Restore();
        canvas.Shape(arch, Line(0x24123E, 9));
        canvas.Save();
        // Whatever fills the doorway may be larger than the arch, because this clip cuts it to
        // shape.
        canvas.ClipPath(arch, antialias: true);
        if (isOpen)
            canvas.Everywhere(Around(150, 240, 220, [Rgb(Mix(lair.Light, 0xFFFFFF, 0.5f)), Rgb(lair.Light), Rgb(lair.Dark)], [0, 0.35f, 1]));
        else Leaf(canvas, lair);
        canvas.Restore();
        // The step comes after the clip is lifted, since it is wider than the doorway and covers
        // the feet of the arch.
        canvas.Box(14, 312, 272, 28, 9, Flat(0x24123E));
        canvas.Box(18, 315, 264, 20, 7, Down(315, 335, Mix(lair.Stone, 0xFFFFFF, 0.35f), lair.Dark));
        using SKPath sign = IconPaths.Read(lair.Icon);
        IconBrush.Paint(canvas, sign, lair.Tint, SKRect.Create(111, 0, 78, 78));
    }

    /// <summary>
    /// Needs the clip that Door has set: the background fills the whole canvas, and planks and
    /// bands run past the arch.
    /// </summary>
    private static void Leaf(SKCanvas canvas, Lair lair)
    {
        uint wood = Mix(lair.Dark, 0x5A3A4A, 0.5f);
        canvas.Everywhere(Flat(Mix(wood, 0x120828, 0.5f)));
        // Planks 31 wide stand 34 apart, so 3 of the dark ground shows between them.
        for (int i = 0; i < 7; i++) canvas.Box(34 + i * 34, 20, 31, 320, 4,
            Down(60, 330, Mix(wood, 0xFFFFFF, 0.12f), wood, Mix(wood, 0x120828, 0.4f)));
        foreach (float y in (ReadOnlySpan<float>)[128, 276]) canvas.Box(20, y, 260, 15, 4, Down(y, y + 15, 0x8A84A8, 0x3E385C));
        canvas.Box(106, 164, 88, 60, 22, Flat(0x8A84A8));
        canvas.Box(112, 170, 76, 48, 18, Flat(0x140A26));
        // Two shut eyes: each line is 20 wide and sags by 5.5 in the middle, half the depth of its
        // control point.
        foreach (float x in (ReadOnlySpan<float>)[132, 168]) Shape(canvas, FormattableString.Invariant($"M{x - 10} 193 q10 11 20 0"),
            Line(lair.Light, 4.5f, 220));
        canvas.Circle(228, 246, 9, Down(237, 255, 0xFFE08A, 0xB8702E));
    }

    /// <summary>Pieces of glass in lead. Each letter is another cut.</summary>
    private static void Pane(SKCanvas canvas, string color, char cut)
    {
        (uint light, uint dark) = color switch
        {
            "Neutral" => (0xE8B8FFu, 0x8A4AE0u), "Fire" => (0xFFC880u, 0xF0502Eu), "Water" => (0xA8F4FFu, 0x2A86E8u),
            "Tree" => (0xDCFF9Au, 0x2EA058u),
            "Gold" => (0xFFFBD0u, 0xFFB020u), _ => (0x8A80B8u, 0x4A3E7Au),
        };
        canvas.Box(0, 0, 104, 104, 9, Flat(0x120B2E));
        canvas.Save();
        using (var pane = new SKRoundRect(SKRect.Create(4, 4, 96, 96), 7)) canvas.ClipRoundRect(pane, antialias: true);
        canvas.Everywhere(Flat(dark));
        // A turns the pattern by 0 degrees, B by 37 and C by 74.
        float tilt = (cut - 'A') * 37;
        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos((i * 40 + tilt) * MathF.PI / 180);
            (float sin2, float cos2) = MathF.SinCos((i * 40 + 40 + tilt) * MathF.PI / 180);
            // Nine wedges of 40 degrees fill the circle. The middle of each outer edge is still
            // about 84 from the centre, and the corners of the pane are less than 68 away, so none
            // stays bare.
            string facet = FormattableString.Invariant($"M52 52 L{52 + cos * 90} {52 + sin * 90} L{52 + cos2 * 90} {52 + sin2 * 90} Z");
            // For A, which is 65, the first three remainders are 2, 0 and 5, giving 0.32, 0.12 and
            // 0.62. Neighbours differ by 5 modulo 7, the last and the first too, so no two wedges
            // side by side have the same shade.
            Shape(canvas, facet, Flat(Mix(dark, light, 0.12f + (i * 5 + cut) % 7 * 0.10f)));
            Shape(canvas, facet, Line(0x1A1038, 2.6f, 210));
        }
        canvas.Circle(52, 52, 33, Flat(0x1A1038));
        canvas.Circle(52, 52, 30, Down(20, 84, Mix(light, 0xFFFFFF, 0.35f), Mix(light, dark, 0.55f)));
        Shape(canvas, "M-10 40 L40 -10 L62 -10 L-10 62 Z", Flat(0xFFFFFF, 46));
        canvas.Restore();
    }

    /// <summary>A step of a stair, seen from above its edge.</summary>
    private static void Slab(SKCanvas canvas, string color)
    {
        uint stone = color switch { "Gold" => 0xFFC85Au, "Done" => 0xB8A8E8u, _ => 0x5A4E8Cu };
        canvas.Box(8, 22, 214, 68, 26, Soft(0x0C0628, 170, 5));
        canvas.Box(3, 14, 224, 66, 26, Flat(0x24123E));
        canvas.Box(7, 20, 216, 56, 23, Down(20, 76, Mix(stone, 0x3A1E5A, 0.45f), Mix(stone, 0x24123E, 0.65f)));
        // The top has the size of the front but lies 15 higher, so a strip of the front shows
        // below it as the thickness of the step.
        canvas.Box(7, 5, 216, 56, 24, Down(5, 61, Mix(stone, 0xFFFFFF, 0.45f), stone));
        canvas.Box(30, 11, 150, 6, 3, Flat(0xFFFFFF, 110));
    }

    private static void Podium(SKCanvas canvas)
    {
        // The middle step comes last because it starts at 206, while the left one ends at 208.
        foreach ((float x, float y, uint color) in (ReadOnlySpan<(float, float, uint)>)[(8, 56, 0xC8D0F0u), (412, 78, 0xE8A06Au),
            (206, 8, 0xFFCC4Au)])
        {
            canvas.Box(x, y, 200, 200, 12, Flat(0x24123E));
            // Outline and front go past the picture's height of 190, so no step shows a lower
            // edge. The gradient still ends at 190, where the picture does.
            canvas.Box(x + 5, y + 34, 190, 180, 4, Down(y + 34, 190, Mix(color, 0x5A2A6A, 0.35f), Mix(color, 0x24123E, 0.75f)));
            canvas.Box(x + 5, y + 5, 190, 34, 9, Down(y + 5, y + 39, Mix(color, 0xFFFFFF, 0.6f), color));
        }
    }

    private static void Pillar(SKCanvas canvas)
    {
        canvas.Box(13, 30, 84, 130, 0, Flat(0x24123E));
        canvas.Box(18, 30, 74, 130, 0, Down(30, 160, 0xF0DCC8, 0xD8B8B0, 0xB08AA0));
        for (int i = 0; i < 4; i++) canvas.Box(25 + i * 17, 46, 8, 114, 0, Flat(0x7A4A6A, 60));
        // The head covers the top of the shaft, which starts at 30, and reaches down to 46, where
        // the grooves begin.
        canvas.Box(1, 6, 108, 40, 11, Flat(0x24123E));
        canvas.Box(5, 10, 100, 31, 8, Down(10, 41, 0xFFF6E0, 0xF0D0A8, 0xC89A80));
        canvas.Box(14, 13, 80, 5, 2, Flat(0xFFFFFF, 190));
    }

    /// <summary>White cloth with a golden fringe: the guild gives it its colour.</summary>
    private static void Pennant(SKCanvas canvas)
    {
        const string cloth = "M14 10 H186 V206 L100 240 L14 206 Z";
        Shape(canvas, cloth, Line(0x24123E, 12));
        // The cloth hides the inner half of both strokes, which leaves 3.5 of gold and 2.5 of dark
        // around it.
        Shape(canvas, cloth, Line(0xC8963C, 7));
        Shape(canvas, cloth, Down(10, 240, 0xFFFFFF, 0xE8E0F0, 0xB0A0C8));
        foreach (float x in (ReadOnlySpan<float>)[40, 100, 160]) canvas.Box(x - 12, 10, 24, 196, 0, Soft(0x3A1E5A, 26, 8));
        Shape(canvas, "M28 22 H172 V196 L100 224 L28 196 Z", Line(0xFFFFFF, 3, 130));
    }

    /// <summary>Linen, stretched in a wooden ring with a screw.</summary>
    private static void Hoop(SKCanvas canvas)
    {
        // The screw is painted first, so that the ring, whose top is at 20, covers its lower end.
        canvas.Box(134, 0, 32, 34, 6, Flat(0x24123E));
        canvas.Box(139, 5, 22, 24, 4, Down(5, 29, 0xFFE9A0, 0xC8862E));
        canvas.Circle(150, 172, 142, Soft(0x0C0628, 150, 5));
        canvas.Circle(150, 166, 146, Flat(0x24123E));
        canvas.Circle(150, 166, 141, Down(25, 307, 0xF0C08A, 0xC8885A, 0x8A5240));
        canvas.Circle(150, 166, 124, Flat(0x5A3038));
        canvas.Circle(150, 166, 120, Down(46, 286, 0xFFFBF0, 0xF4E6D4, 0xE0CCC0));
        canvas.Save();
        // The arc stops 0.1 short of its start, because an arc that ends where it starts is not
        // drawn at all. The result is as good as a circle of radius 118 around the centre of the
        // ring.
        using (SKPath cloth = SKPath.ParseSvgPathData("M150 48 a118 118 0 1 1 -0.1 0 Z")) canvas.ClipPath(cloth, antialias: true);
        for (int i = 0; i < 34; i++)
        {
            canvas.Box(30 + i * 7.2f, 40, 1.3f, 250, 0, Flat(0xB89A90, 60));
            canvas.Box(24, 46 + i * 7.2f, 250, 1.3f, 0, Flat(0xB89A90, 60));
        }
        canvas.Restore();
        using SKPaint gloss = Line(0xFFFFFF, 5, 110);
        // The radius of 132 puts the gloss midway on the wood, between 124 and 141. It runs from
        // 200 to 260 degrees, which is the upper left.
        canvas.DrawArc(new SKRect(18, 34, 282, 298), 200, 60, false, gloss);
    }

    private static void Cushion(SKCanvas canvas)
    {
        canvas.Box(6, 26, 88, 36, 18, Soft(0x0C0628, 150, 4));
        // The dark box is 4 larger than the cloth on every side, which makes the outline.
        canvas.Box(3, 10, 94, 44, 20, Flat(0x24123E));
        canvas.Box(7, 14, 86, 36, 17, Down(14, 50, 0xF07A8A, 0xC8486A, 0x8A2E5A));
        canvas.Box(18, 17, 62, 9, 4, Flat(0xFFFFFF, 70));
        canvas.Circle(50, 31, 5, Flat(0xFFD24C));
    }

    private static void Flame(SKCanvas canvas)
    {
        foreach ((float size, uint top, uint bottom) in (ReadOnlySpan<(float, uint, uint)>)[(1, 0xF0502Eu, 0xFF8A2Eu), (0.74f, 0xFF9A2Eu, 0xFFC23Cu),
            (0.46f, 0xFFD85Au, 0xFFFBD0u)])
        {
            canvas.Save();
            // The origin moves to the foot before the scaling, so all three tongues stand on one
            // point and rise about 140, 104 and 64. The gradient shrinks with them.
            canvas.Translate(60, 146);
            canvas.Scale(size);
            Shape(canvas, "M0 0 C-40 0 -54 -30 -44 -62 C-40 -50 -34 -46 -28 -46 C-34 -80 -12 -104 4 -140 C6 -112 30 -96 26 -66 C32 -68 36 -76 38 -84 C58 -50 50 0 0 0 Z", Down(-140, 0, top, bottom));
            canvas.Restore();
        }
    }

    /// <summary>Paper on a hoop.</summary>
    private static void Lantern(SKCanvas canvas, bool isLit)
    {
        (uint top, uint middle, uint bottom) = isLit ? (0xFFFBD0u, 0xFFD060u, 0xF08A3Cu) : (0x6A5EA8u, 0x50448Eu, 0x3A2E74u);
        // Lit or not, the boxes keep their places and only colours and strengths change, so one
        // picture can take the place of the other.
        canvas.Box(33, 0, 6, 14, 2, Flat(0x24123E));
        canvas.Box(5, 12, 62, 58, 27, Flat(0x24123E));
        canvas.Box(9, 16, 54, 50, 24, Down(16, 66, top, middle, bottom));
        for (int i = 0; i < 4; i++) canvas.Box(10, 25 + i * 10, 52, 2.4f, 1, Flat(0x5A1838, isLit ? 70 : 110));
        canvas.Box(18, 9, 36, 9, 3, Flat(0x24123E));
        canvas.Box(18, 65, 36, 8, 3, Flat(0x24123E));
        canvas.Box(33, 72, 6, 11, 2, Flat(isLit ? 0xE2574Cu : 0x50448Eu));
        canvas.Box(18, 22, 12, 16, 6, Flat(0xFFFFFF, isLit ? 150 : 40));
    }

    private static void Eye(SKCanvas canvas)
    {
        canvas.Circle(210, 210, 208, Around(210, 190, 210, [Rgb(0xFFFDF0), Rgb(0xFFE8D8), Rgb(0xD890B8)], [0, 0.7f, 1]));
        for (int i = 0; i < 22; i++)
        {
            canvas.Save();
            // Without Save and Restore the turns would add up. At 16.4 degrees, 22 veins go once
            // around, with a slightly narrower last gap.
            canvas.RotateDegrees(i * 16.4f, 210, 210);
            Shape(canvas, "M210 6 q9 22 -3 42 q-10 14 2 30", Line(0xE0507A, 3.4f, 120));
            canvas.Restore();
        }
        canvas.Circle(210, 210, 118, Flat(0x3A0E5A));
        canvas.Circle(210, 210, 111, Around(210, 240, 120, [Rgb(0xFFF08A), Rgb(0xFFA83C), Rgb(0xC83A8A)], [0, 0.5f, 1]));
        for (int i = 0; i < 40; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 9, 210, 210);
            // The rays run from 54 to 106 out from the centre, inside the iris of 111. Forty turns
            // of 9 degrees close the circle, and as forty is even, the two colours alternate
            // across the start as well.
            canvas.Box(208, 104, 3.4f, 52, 1.5f, Flat(i % 2 == 0 ? 0xFFF6C0u : 0x8A1E7Au, 120));
            canvas.Restore();
        }
        using (SKPaint slit = Flat(0x1A0630)) canvas.DrawOval(210, 210, 31, 92, slit);
        canvas.Circle(176, 152, 27, Flat(0xFFFFFF, 235));
        canvas.Circle(250, 262, 12, Flat(0xFFFFFF, 170));
    }

    /// <summary>
    /// Stone, Dark and Light colour the frame, the leaf and the glow, and Icon names the sign above
    /// the arch.
    /// </summary>
    private sealed record Lair(string Arch, string Icon, IconTint Tint, uint Stone, uint Dark, uint Light);
}
