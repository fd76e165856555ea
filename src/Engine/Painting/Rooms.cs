/*
 * Paints whole rooms as backgrounds, each by a method that layers shapes from back to front. Find
 * looks the name up in All and wraps the painter in a Sprite.Place, whose SlowPicture runs it
 * later on a background task, once for each size asked for. Painters may therefore run side by
 * side, and they keep no state: they need only the canvas, fixed numbers and Chance, which answers
 * the same for the same seed. That is why a room looks alike in every size.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>The places behind screens that have a place of their own. The middle 720 units are a phone's window, broad windows see more.</summary>
internal static partial class Rooms
{
    /// <summary>
    /// Side is 180, so rooms reach from -180 to 900. The 900 in many loops is 720 + Side written
    /// out, and has to change along with these.
    /// </summary>
    private const int Width = 1080, Height = 1280, Side = (Width - 720) / 2;

    /// <summary>
    /// Filled once and only read afterwards, since painters and lookups may come from several
    /// threads.
    /// </summary>
    private static readonly Dictionary<string, Action<SKCanvas>> All = new()
    {
        ["Room_Shop"] = Shop, ["Room_Market"] = Market, ["Room_Wardrobe"] = Wardrobe, ["Room_Terrace"] = Terrace, ["Room_Glade"] = Glade,
        ["Room_Attic"] = Attic, ["Room_Nursery"] = Nursery, ["Room_School"] = static canvas => School(canvas, isEvening: false),
        ["Room_Evening"] = static canvas => School(canvas, isEvening: true),
    };

    public static IEnumerable<string> AllNames => All.Keys;

    /// <summary>
    /// Null for an unknown name lets SpriteCatalog.Make ask the next maker. Nothing is painted yet;
    /// each call makes a new sprite, and the catalogue keeps one.
    /// </summary>
    public static Sprite? Find(string name) => All.TryGetValue(name, out Action<SKCanvas>? paint)
        ? Sprite.Place(name, Width, Height, canvas =>
        {
            // Moves x = 0 to the left edge of the phone's window: -180 lands on 0 and 900 on 1080.
            canvas.Translate(Side, 0);
            paint(canvas);
        })
        : null;

    /// <summary>Pseudo-random, but the same in every picture.</summary>
    private static float Chance(int seed, float least, float most) =>
        least + (most - least) * (Names.Hash($"{seed}") % 4096 / 4095f);

    private static void Shop(SKCanvas canvas)
    {
        Boards(canvas, 0, 420, 60, 0xE89A5E, 0xC06A4C, 0x8A4648);
        Light(canvas, 330, 260, 330, 0xF2A04A, 120);
        RoundWindow(canvas, 84, 246, 58);
        Bottles(canvas, 530, 232, 3);
        Bottles(canvas, 600, 316, 11);
        // Painted over the wall and whatever hangs below 400, so it must follow them.
        canvas.Box(-Side, 400, Width, Height - 400, 0, Down(400, Height, 0x4E2944, 0x3A2040, 0x2A1734));
        for (int x = -Side; x < 720 + Side; x += 90) canvas.Box(x, 400, 3, Height - 400, 0, Flat(0x1E1028, 110));
        Light(canvas, 360, 640, 560, 0xF2A060, 70);
        Awning(canvas, 0, 152, 60, 0xFF6A62, 0xFFF8E8);
    }

    private static void Market(SKCanvas canvas)
    {
        canvas.Box(-Side, 0, Width, 700, 0, Down(0, 560, 0x0F0C30, 0x221A58, 0x4A2C82, 0x8E4A94));
        // The seeds start at 0, 500, 900 and 1300 for 110 stars, so no two ranges meet, and place,
        // radius and opacity vary independently.
        for (int i = 0; i < 110; i++)
            canvas.Circle(Chance(i, -Side, 900), Chance(i + 500, 0, 400), Chance(i + 900, 0.7f, 2.3f),
                Flat(0xFFF6E0, (int)Chance(i + 1300, 70, 240)));
        // The second row is shifted by 60, about half the step of 128, to fill the gaps of the
        // first. It is also 30 lower and darker, which brings it nearer.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 9; i++)
                House(canvas, -Side + i * 128 + row * 60, 470 + row * 30, Chance(i + row * 20, 90, 170) - row * 22, row == 0 ? 0x2E2160u : 0x1C1444u,
                    i + row * 9);
        canvas.Box(-Side, 480, Width, Height - 480, 0, Down(480, Height, 0x2A1C50, 0x1B1238, 0x120B28));
        // The first two share the point 260, 128 and so read as one line across the room.
        Garland(canvas, -Side, 150, 260, 128, 46, 7);
        Garland(canvas, 260, 128, 900, 168, 64, 9);
        Garland(canvas, -60, 262, 780, 250, 54, 9);
    }

    private static void Wardrobe(SKCanvas canvas)
    {
        canvas.Box(-Side, 0, Width, Height, 0, Down(0, 820, 0x5E3A8E, 0x9A4E94, 0xC8648C));
        // Odd rows are shifted by 34, half the step. The last two rows, at 662 and 720, start
        // below the floor's edge at 656 and are painted over.
        for (int row = 0; row < 13; row++)
            for (int i = 0; i < 17; i++) Motif(canvas, -Side + i * 68 + row % 2 * 34, 24 + row * 58);
        Mirror(canvas, 360, 92, 356, 492);
        canvas.Box(-Side, 656, Width, Height - 656, 0, Down(656, 960, 0x9A5A56, 0x5A2C42));
        // Seams are 66 apart at the wall and 130 apart at 930, so they fan out from one point,
        // which gives the floor depth.
        for (int i = -9; i <= 9; i++)
            using (SKPaint seam = Line(0x3E1C34, 2.5f, 120)) canvas.DrawLine(360 + i * 66, 656, 360 + i * 130, 930, seam);
        canvas.Box(-Side, 646, Width, 14, 0, Down(646, 660, 0xFFE0A0, 0xC07A48));
        Stage(canvas, 360, 692, 258);
        Light(canvas, 360, 420, 430, 0xFFF0D0, 130);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1]) Curtain(canvas, side);
        canvas.Box(-Side, 0, Width, 74, 0, Down(0, 74, 0x3A1846, 0x7A2456));
        for (int x = -Side - 20; x < 920; x += 80)
        {
            canvas.DrawArcShape(x, 34, 80, 84, Down(30, 118, 0x8E2A5C, 0xD8486E));
            using SKPaint trim = Line(0xFFD27A, 4);
            // Angles run clockwise from the right, so 0 to 180 is the lower half of the oval, from
            // 76 down to 118, just under the band that ends at 74.
            canvas.DrawArc(SKRect.Create(x, 34, 80, 84), 0, 180, false, trim);
        }
    }

    private static void Terrace(SKCanvas canvas)
    {
        canvas.Box(-Side, 0, Width, 700, 0, Down(0, 560, 0x2E2A7E, 0x6A429E, 0xD8649A, 0xFF9E7A, 0xFFD69A));
        Light(canvas, 360, 480, 330, 0xFFE08A, 150);
        for (int i = 0; i < 12; i++) Cloud(canvas, -Side + i * 100 + Chance(i, -30, 30), Chance(i + 40, 150, 470), Chance(i + 70, 0.5f, 1.1f),
            i % 2 == 0 ? 0xFFB8A0u : 0xE08AB0u);
        for (int i = 0; i < 7; i++) Peak(canvas, -120 + i * 160, 580, Chance(i + 12, 120, 230), Mix(0x8A4A94, 0xE07A92, i % 3 * 0.3f));
        // This bank of cloud hides the feet of the peaks, which stand at 580.
        for (int i = 0; i < 16; i++) Cloud(canvas, -Side + i * 74, 582 + i % 3 * 10, 0.9f, 0xFFD8C0);
        canvas.Box(-Side, 592, Width, 30, 0, Down(592, 622, 0xFFF0DC, 0xD8A8A0));
        // The floor begins at 622 and covers the lower half, leaving a shadow of 4 units under the
        // rail.
        canvas.Box(-Side, 618, Width, 8, 0, Flat(0x6A3A5E, 160));
        canvas.Box(-Side, 622, Width, Height - 622, 0, Down(622, Height, 0xC88C92, 0x7A4A78, 0x3E2A5E));
        foreach (float x in (ReadOnlySpan<float>)[-130, 26, 694, 850]) Pillar(canvas, x);
    }

    private static void Glade(SKCanvas canvas)
    {
        canvas.Box(-Side, 0, Width, Height, 0, Down(0, 720, 0x0E2A4A, 0x1C5A66, 0x4EA88A, 0xC8E8A0));
        Light(canvas, 420, 430, 420, 0xFFF8C0, 220);
        // Rows go from far to near: each is lower, shifted by 37 and darker. Dividing by 3f
        // matters, as whole numbers would give 0, 0, 0, 1 instead of even steps.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 12; i++)
                Fir(canvas, -Side + i * 96 + row * 37, 560 + row * 34, Chance(i + row * 30, 260, 430) - row * 30, Mix(0x5EAE92, 0x0E3A44, row / 3f));
        for (int i = 0; i < 5; i++)
        {
            using SKPath ray = SKPath.ParseSvgPathData("M0 0 L46 0 L-90 760 L-230 760 Z");
            canvas.Save();
            canvas.Translate(230 + i * 130, -20);
            // Faded out at 700, before the shape ends at 760, so that no lower edge shows.
            canvas.Shape(ray, Fading(0, 700, 70, 0, 0xFFFBD0, 0xFFFBD0));
            canvas.Restore();
        }
        Mound(canvas, 360, 620, 900, 0x7ACB6A, 0x2E7A5A);
        Mound(canvas, 60, 760, 420, 0x5AB066, 0x1E5A4E);
        Mound(canvas, 680, 800, 460, 0x4EA062, 0x184A46);
        // Darkens the foot of the hills. The tufts come afterwards and stay bright even where they
        // reach down to 1100.
        canvas.Box(-Side, 880, Width, 400, 0, Fading(880, 1240, 0, 255, 0x14404A, 0x0E2A34));
        for (int i = 0; i < 150; i++) Tuft(canvas, Chance(i, -Side, 900), Chance(i + 200, 700, 1100), i);
    }

    private static void Attic(SKCanvas canvas)
    {
        Boards(canvas, 0, 1280, 92, 0xA8645A, 0x74404E, 0x3E2040);
        Light(canvas, 360, 230, 420, 0xF2A04A, 130);
        RoundWindow(canvas, 360, 216, 92);
        for (int i = 0; i < 3; i++)
        {
            using SKPath ray = SKPath.ParseSvgPathData("M-60 0 L60 0 L260 900 L-170 900 Z");
            canvas.Save();
            canvas.Translate(320 + i * 40, 230);
            canvas.Shape(ray, Fading(0, 860, 46, 0, 0xFFEFC0, 0xFFEFC0));
            canvas.Restore();
        }
        // One beam serves both sides, as the scale of -1 mirrors it about 360. A point p lands on
        // 360 + side * (p + 60), so 480 becomes 900 or -180, exactly the room's edges.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            using SKPath beam = SKPath.ParseSvgPathData("M-40 -10 L30 -10 L480 616 L480 1280 L444 1280 L444 722 Z");
            canvas.Save();
            canvas.Translate(360, 0);
            canvas.Scale(side, 1);
            canvas.Translate(60, 0);
            canvas.Shape(beam, Soft(0x1A0E26, 130, 10));
            canvas.Shape(beam, Down(0, 640, 0xB5744E, 0x6E3E44));
            canvas.Restore();
        }
        // Last, to cover the upper ends of the beams.
        canvas.Box(-Side, 0, Width, 40, 0, Down(0, 40, 0x6E3E44, 0x9A5E4C));
    }

    private static void Nursery(SKCanvas canvas)
    {
        canvas.Box(-Side, 0, Width, Height, 0, Down(0, 1100, 0xFFD9A8, 0xF8B48E, 0xD8848A));
        for (int x = -Side; x < 900; x += 72) canvas.Box(x, 0, 36, Height, 0, Flat(0xFFFFFF, 34));
        // Eight stars to a row, odd rows shifted by half a step: i = 9 is the second star of the
        // second row, at 45, 250.
        for (int i = 0; i < 46; i++)
        {
            using SKPaint star = Flat(i % 2 == 0 ? 0xFFFFFFu : 0xFFE9A0u, 90);
            canvas.DrawCircle(-Side + i % 8 * 150 + i / 8 % 2 * 75, 60 + i / 8 * 190, 7, star);
        }
        Light(canvas, 200, 330, 520, 0xFFF6D8, 170);
        canvas.Box(-Side, 1050, Width, 26, 0, Down(1050, 1076, 0xFFF6E6, 0xD8A890));
        canvas.Box(-Side, 1074, Width, 240, 0, Down(1074, 1280, 0x9A5A54, 0x6A3A4A));
    }
}
