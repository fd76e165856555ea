/*
 * Holds the recipes for small interface parts, picked by exact name in Find. Each painter works in
 * the units of the size given there and stacks its layers from back to front, mostly dark rim,
 * coloured body and then gloss. A border makes the sprite stretch with its edges kept, while parts
 * without one keep their shape. Unknown names give null, and SpriteCatalog asks elsewhere.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>The small parts that lie on panels: bars, badges, switches, round buttons, the bar at the foot.</summary>
internal static class Trimmings
{
    /// <summary>
    /// Two opposite borders must leave a middle to stretch: Pill is 56 by 44 with 21 on each side,
    /// which leaves 14 by 2. Size, border and painter belong together and change together.
    /// </summary>
    public static Sprite? Find(string name) => name switch
    {
        "Pill" => new(name, 56, 44, Pill, new(21)),
        "Pill_Soft" => new(name, 40, 40, static canvas => canvas.Box(1, 1, 38, 38, 12, Flat(0x150A29, 150)), new(14)),
        "Select" => new(name, 56, 56, Select, new(22)),
        "Bar_Back" => new(name, 28, 20, BarBack, new(9)),
        "Bar_Green" => Bar(name, 0xD4FF7A, 0x6FDB3F, 0x2FA84A),
        "Bar_Gold" => Bar(name, 0xFFF3A0, 0xFFC93C, 0xF08A1C),
        "Bar_Red" => Bar(name, 0xFF9F8A, 0xF2484B, 0xC0243F),
        "Bar_Blue" => Bar(name, 0xA8F4FF, 0x3FB8F5, 0x2A74DB),
        "Bar_Violet" => Bar(name, 0xEFC4FF, 0xB069F0, 0x7A3CCB),
        "Bar_White" => Bar(name, 0xFFFFFF, 0xF4F0FF, 0xD9D0F0),
        "Button_Round" => new(name, 96, 100, RoundButton, stretches: false),
        "Button_Plus" => new(name, 40, 40, Plus),
        "Nav_Bar" => new(name, 48, 112, NavBar, new(8, 40, 8, 40)),
        "Nav_Active" => new(name, 96, 120, NavActive, new(30)),
        "Badge" => new(name, 36, 36, Badge, new(17)),
        "Knob" => new(name, 48, 48, Knob),
        "Toggle_Off" => new(name, 84, 44, static canvas => Track(canvas, 0x6C6784, 0x4A4566), new(21)),
        "Toggle_On" => new(name, 84, 44, static canvas => Track(canvas, 0x8FE35A, 0x3FB04A), new(21)),
        "Round_Dark" => new(name, 72, 72, Round),
        "Round_Gold" => new(name, 72, 72, static canvas => canvas.Circle(36, 36, 35, Down(1, 71, 0xFFF3A0, 0xFFC93C, 0xF08A1C))),
        "Egg" => new(name, 100, 112, Egg),
        _ => null,
    };

    /// <summary>
    /// A border of 7 leaves 10 by 2 units to stretch, so a long bar keeps its round ends. The
    /// colours run from top to bottom.
    /// </summary>
    private static Sprite Bar(string name, uint top, uint middle, uint bottom) => new(name, 24, 16, canvas =>
    {
        canvas.Box(0, 0, 24, 16, 8, Down(0, 16, top, middle, bottom));
        canvas.Box(3, 2, 18, 4.5f, 2.2f, Flat(0xFFFFFF, 120));
    }, new(7));

    private static void Pill(SKCanvas canvas)
    {
        canvas.Box(1, 1, 54, 42, 21, Flat(0x140A26, 225));
        // Inset by 2 units and a little more, so the darker box behind it remains as a rim.
        canvas.Box(3, 3.5f, 50, 37, 18, Down(3, 41, 0x241845, 0x40306F));
        canvas.Box(8, 33, 40, 4, 2, Flat(0xFFFFFF, 18));
    }

    /// <summary>A golden frame around what is chosen.</summary>
    private static void Select(SKCanvas canvas)
    {
        // Strokes only, so the middle stays clear and the chosen thing shows through. Eight wide
        // on a box from 4 to 52, this one reaches from 0 to 56, the full sprite; the gold over it
        // leaves 1.5 dark on both sides.
        canvas.Box(4, 4, 48, 48, 16, Line(0x3B2147, 8));
        canvas.Box(4, 4, 48, 48, 16, Line(0xFFC93C, 5));
        canvas.Box(3.4f, 3.2f, 49.2f, 49, 16.5f, Line(0xFFF6C0, 1.6f));
    }

    private static void BarBack(SKCanvas canvas)
    {
        canvas.Box(0.5f, 0.5f, 27, 19, 9.5f, Flat(0x1D1030));
        // Set 2.5 below the rim's top but only 2 above its foot, so the bar looks hollow.
        canvas.Box(2.5f, 3, 23, 14.5f, 7, Flat(0x4B3A6B));
    }

    private static void Badge(SKCanvas canvas)
    {
        canvas.Box(3, 4, 30, 31, 15, Soft(0x1A0B26, 120, 1.5f));
        canvas.Box(2, 1, 32, 32, 16, Flat(0xFFFFFF));
        // Leaves a white ring of 2.5 units from the box before it.
        canvas.Box(4.5f, 3.5f, 27, 27, 13.5f, Down(4, 30, 0xFF7A6B, 0xE3263F));
        canvas.Box(9, 5.5f, 18, 8, 4, Flat(0xFFFFFF, 70));
    }

    private static void Knob(SKCanvas canvas)
    {
        // Its centre is 3 lower than the knob's, so the shadow shows only underneath.
        canvas.Circle(24, 26, 20, Soft(0x1A0B26, 120, 2));
        canvas.Circle(24, 23, 21, Flat(0x3B2147));
        canvas.Circle(24, 23, 18.5f, Down(4, 42, 0xFFFFFF, 0xF0E6FF, 0xC9BCE6));
        canvas.Circle(24, 23, 8, Down(15, 31, 0xFFE08A, 0xF2A23F));
    }

    private static void Track(SKCanvas canvas, uint top, uint bottom)
    {
        canvas.Box(1, 1, 82, 42, 21, Flat(0x2B1844));
        // The colours are passed in reverse, bottom first, so the darker one lies along the upper
        // edge and the track looks sunken.
        canvas.Box(4, 4.5f, 76, 35, 17.5f, Down(4, 40, bottom, top));
    }

    private static void RoundButton(SKCanvas canvas)
    {
        canvas.Box(5, 9, 86, 86, 43, Soft(0x160822, 140, 2.5f));
        canvas.Box(2, 1, 92, 94, 46, Flat(0x2B1844));
        // The next box starts 6 units further in, and what stays uncovered of this one is the
        // golden ring.
        canvas.Box(5, 4, 86, 88, 43, Down(4, 92, 0xFFE9A8, 0xE09A42, 0xA75B2B));
        canvas.Box(11, 10, 74, 75, 37, Flat(0x3A2256));
        canvas.Box(13, 12.5f, 70, 71, 35, Down(12, 84, 0x6A55B4, 0x3E2E7C));
        canvas.Box(24, 16, 48, 22, 11, Flat(0xFFFFFF, 26));
    }

    private static void Plus(SKCanvas canvas)
    {
        canvas.Circle(20, 20, 19, Flat(0x1F4A2C));
        // One unit higher than the dark disc and 3 smaller, so the rim is 2 thick above and 4
        // below.
        canvas.Circle(20, 19, 16, Down(3, 35, 0xC8F56B, 0x74D645, 0x2FA84A));
        canvas.Box(11, 16.5f, 18, 5.5f, 2, Flat(0xFFFFFF));
        canvas.Box(17.2f, 10.2f, 5.5f, 18, 2, Flat(0xFFFFFF));
    }

    private static void NavBar(SKCanvas canvas)
    {
        canvas.Everywhere(Down(0, 112, 0x58458F, 0x3A2D6B, 0x261C4C));
        // The lines run from -4 to 52, past both sides of the 48 units, so no ends show. They lie
        // within the upper border of 40 and keep their thickness.
        canvas.Box(-4, -2, 56, 6, 0, Flat(0x1B1033));
        canvas.Box(-4, 4, 56, 3, 0, Flat(0x8C77C9));
    }

    private static void NavActive(SKCanvas canvas)
    {
        // Much taller than the sprite on purpose: the box ends at 142 and its lower corners begin
        // at 120, just where the sprite stops. Only the top looks round.
        canvas.Box(2, 2, 92, 140, 22, Flat(0x1B1033));
        canvas.Box(5, 5, 86, 140, 19, Down(4, 120, 0xFFE08A, 0xF2A23F, 0xD0702F));
        canvas.Box(10, 10, 76, 140, 15, Down(10, 120, 0xF9A65A, 0xE06A55, 0xB8456A));
        canvas.Box(15, 13, 66, 26, 11, Flat(0xFFFFFF, 46));
    }

    private static void Round(SKCanvas canvas)
    {
        canvas.Circle(36, 36, 35, Flat(0x2B1844));
        canvas.Circle(36, 36, 31, Down(5, 67, 0x6A55B4, 0x3E2E7C));
        canvas.Box(20, 9, 32, 14, 7, Flat(0xFFFFFF, 26));
    }

    private static void Egg(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        // Four curves run clockwise from the top through 90, 66 and 50, 104 and 10, 66 back to the
        // start, so the outline closes itself.
        builder.MoveTo(50, 7);
        builder.CubicTo(72, 7, 90, 42, 90, 66);
        builder.CubicTo(90, 90, 72, 104, 50, 104);
        builder.CubicTo(28, 104, 10, 90, 10, 66);
        builder.CubicTo(10, 42, 28, 7, 50, 7);
        using SKPath shell = builder.Detach();
        canvas.Shape(shell, Line(0x2A1538, 9));
        canvas.Shape(shell, Down(7, 104, 0xFFF8E7, 0xFFE3B8, 0xE59A5B));
        canvas.Save();
        // Keeps spots and shade within the shell; the spot at 80, 72 with radius 15 would
        // otherwise stick out at 95.
        canvas.ClipPath(shell, antialias: true);
        foreach ((float x, float y, float radius) in (ReadOnlySpan<(float, float, float)>)[(24, 50, 11), (66, 34, 8), (80, 72, 15), (46, 76, 9), (22, 92, 12), (62, 104, 10)])
            canvas.Circle(x, y, radius, Down(y - radius, y + radius, 0xC77BF2, 0x7F45C9));
        canvas.Circle(96, 110, 52, Soft(0x5A1838, 70, 14));
        canvas.Restore();
        // Turns the canvas about the middle of the highlight, so the oval tilts in place. It is
        // not turned back, so anything drawn after it here would tilt as well.
        canvas.RotateDegrees(24, 36, 36);
        canvas.DrawOval(36, 36, 8, 15, Flat(0xFFFFFF, 190));
    }
}
