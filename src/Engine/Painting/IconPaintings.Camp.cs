/*
 * Paints icons from layered vector shapes, one method to an icon, in a square of about 100 units a
 * side. IconBrush looks a painting up with Find, moves and scales the canvas to the target box,
 * and then calls it with the tint. Layers go down from back to front, so the order of calls
 * decides what hides what. The tint colours some parts, while fixed colours keep the rest
 * recognisable. The methods share helpers such as Part, Mark, Stroke and Disc but keep nothing
 * between calls, and one that transforms the canvas restores it before it returns.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;
using static System.FormattableString;

namespace ROzuredura.Engine.Painting;

internal static partial class IconPaintings
{
    /// <summary>
    /// Horns and ears go down before the head, whose outline then covers their inner ends. The
    /// cream muzzle has to precede the nostrils, which sit on it at a height of 73.
    /// </summary>
    private static void Dragon(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M31 34 C18 28 12 16 14 5 C27 9 40 18 46 30 Z", Cream, Straw);
        Part(canvas, "M69 34 C82 28 88 16 86 5 C73 9 60 18 54 30 Z", Cream, Straw);
        Part(canvas, "M22 50 L5 40 L10 58 L6 70 L24 68 Z", 0xFFE08A, 0xF0923C);
        Part(canvas, "M78 50 L95 40 L90 58 L94 70 L76 68 Z", 0xFFE08A, 0xF0923C);
        Part(canvas, "M50 20 C72 20 83 36 82 56 C81 78 68 92 50 92 C32 92 19 78 18 56 C17 36 28 20 50 20 Z", tint.Light, Middle(tint), tint.Dark);
        Mark(canvas, "M50 66 C64 64 72 70 70 78 C66 87 58 90 50 90 C42 90 34 87 30 78 C28 70 36 64 50 66 Z", Cream, 215);
        // The eyes are centred at 34 and 66, equally far from the middle at 50. The white spot is
        // shifted by +2.5 in both, to 36.5 and 68.5, so the light seems to come from one side
        // instead of being mirrored.
        foreach (float x in (ReadOnlySpan<float>)[34, 66])
        {
            canvas.Box(x - 8, 42, 16, 22, 8, Flat(0x2A1238));
            canvas.Circle(x + 2.5f, 48, 4, Flat(0xFFFFFF));
        }
        canvas.Circle(44, 73, 2, Flat(Rim));
        canvas.Circle(56, 73, 2, Flat(Rim));
        Part(canvas, "M50 10 L58 25 L50 32 L42 25 Z", 0xFFF0A0, 0xF0A030);
    }

    /// <summary>
    /// The tube is drawn lying flat, which keeps its coordinates simple, and the canvas turns it.
    /// The sections overlap a little, for example between 42 and 44, and the bronze ring from 37 to
    /// 48 covers that joint.
    /// </summary>
    private static void Spyglass(SKCanvas canvas, IconTint tint)
    {
        canvas.Save();
        // The transform set last reaches the points first: the tube is turned 38 degrees
        // anticlockwise, which lifts its narrow end, and then shrunk to 93%.
        canvas.Scale(0.93f, 0.93f, 52, 50);
        canvas.RotateDegrees(-38, 50, 50);
        Part(canvas, "M70 41 L97 43 L97 57 L70 59 Z", 0xFFF0B0, Bronze);
        Part(canvas, "M42 36 L72 39 L72 61 L42 64 Z", 0xB88AF0, 0x6A3EB4);
        Part(canvas, "M8 30 L44 33 L44 67 L8 70 Z", tint.Light, tint.Dark);
        Part(canvas, "M37 31 L48 32 L48 68 L37 69 Z", 0xFFF6C0, Bronze);
        Part(canvas, "M9 25 C17 25 17 75 9 75 C0 75 0 25 9 25 Z", 0xE8FFFF, 0x4AA8F0);
        Glint(canvas, 8, 41, 6);
        // Pairs with the Save above. Without it, the single Restore in IconBrush would undo this
        // state and leave its own open.
        canvas.Restore();
    }

    /// <summary>
    /// Glass first, then the liquid, then collar and cork, which close the neck from above. The
    /// cork comes after the collar because the two overlap between 17 and 18.
    /// </summary>
    private static void Flask(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M38 22 L62 22 L62 42 C78 48 88 60 88 72 C88 88 72 93 50 93 C28 93 12 88 12 72 C12 60 22 48 38 42 Z", 0xFFFFFF, 0xC4E4F8);
        // The dark shape fills the liquid down to the bottom. The next one repeats its wavy upper
        // edge and returns about 8 units lower, leaving a light strip as the surface. Change the
        // wave in both paths together, or the strip comes away from the liquid.
        Mark(canvas, "M18 66 C30 58 42 72 54 66 C66 60 76 64 83 68 C84 84 70 88 50 88 C30 88 16 84 18 66 Z", tint.Dark);
        Mark(canvas, "M18 66 C30 58 42 72 54 66 C66 60 76 64 83 68 L82 74 C70 70 62 70 54 74 C42 80 30 68 18 74 Z", tint.Light);
        canvas.Circle(38, 80, 4, Flat(tint.Light));
        canvas.Circle(60, 79, 5.5f, Flat(tint.Light));
        Part(canvas, "M33 17 L67 17 L67 26 L33 26 Z", 0xF4FCFF, 0xA8C8E8);
        Part(canvas, "M41 5 L59 5 L57 18 L43 18 Z", 0xF0B880, 0xA8683C);
        Glint(canvas, 29, 57, 8);
    }

    /// <summary>
    /// Wings lie behind the dress, so its body hides their inner ends. The skirt folds start at 60,
    /// just under the belt that ends at 57, and the jewel of radius 6 sits at the belt's middle
    /// height of 52.
    /// </summary>
    private static void Dress(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M40 40 C30 16 14 12 4 18 C4 40 14 58 38 60 Z", 0xFFFFFF, 0xC8D0F4);
        Part(canvas, "M60 40 C70 16 86 12 96 18 C96 40 86 58 62 60 Z", 0xFFFFFF, 0xC8D0F4);
        Part(canvas, "M36 16 L44 24 C47 28 53 28 56 24 L64 16 L70 30 L64 50 L84 90 C66 96 34 96 16 90 L36 50 L30 30 Z",
            tint.Light, Middle(tint), tint.Dark);
        Stroke(canvas, "M46 60 L40 90 M56 60 L62 90", Mix(tint.Dark, Rim, 0.4f), 3, 130);
        Part(canvas, "M34 47 L66 47 L68 57 L32 57 Z", 0xD8A0FF, 0x7E3CC8);
        Disc(canvas, 50, 52, 6, 0xE0FFFF, 0x48B0F0);
    }

    /// <summary>
    /// The handles come first so that the body covers the places where they join it. Neck and foot
    /// trims come last and hide the cut ends of the body.
    /// </summary>
    private static void Vase(SKCanvas canvas, IconTint tint)
    {
        // Both handles share one path, stroked at 15 and then at 7, which leaves a border of (15 -
        // 7) / 2 = 4 on each side. The two strokes need the same path to stay concentric.
        Stroke(canvas, "M36 24 C12 22 14 48 28 52 M64 24 C88 22 86 48 72 52", Rim, 15);
        Stroke(canvas, "M36 24 C12 22 14 48 28 52 M64 24 C88 22 86 48 72 52", Brass, 7);
        Part(canvas, "M38 18 L62 18 L60 32 C80 38 86 54 76 68 C70 78 64 84 64 90 L36 90 C36 84 30 78 24 68 C14 54 20 38 40 32 Z",
            tint.Light, Middle(tint), tint.Dark);
        // The band runs from 49 to 65, and the zigzag on it moves between 53 and 61, so a stroke
        // of width 4 keeps 2 units clear of either edge.
        Mark(canvas, "M20 49 L80 49 C81 55 80 60 77 65 L23 65 C20 60 19 55 20 49 Z", 0xFFE488);
        Stroke(canvas, "M24 61 L32 53 L40 61 L48 53 L56 61 L64 53 L72 61", 0xC0603C, 4);
        Part(canvas, "M32 9 L68 9 L66 20 L34 20 Z", 0xFFF0B0, Bronze);
        Part(canvas, "M33 86 L67 86 L70 95 L30 95 Z", 0xFFF0B0, Bronze);
    }

    /// <summary>
    /// The sheet has folds at 36 and 64, where its upper and lower edges change direction. Land,
    /// shade, route and cross are laid on it in that order.
    /// </summary>
    private static void Map(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M8 22 L36 12 L64 22 L92 12 L92 78 L64 90 L36 78 L8 90 Z", 0xFFFAE0, 0xF0CC90);
        Mark(canvas, "M14 34 C24 26 34 32 36 42 C38 54 26 56 24 64 C20 72 14 70 14 62 Z", tint.Dark);
        Mark(canvas, "M64 30 C74 22 84 26 87 34 C84 46 72 44 64 40 Z", tint.Dark);
        // A faint dark cover over the middle panel only makes the sheet look folded. It comes
        // before the route, so the route keeps its full colour across the folds.
        Mark(canvas, "M36 12 L64 22 L64 90 L36 78 Z", 0x6A3A40, 36);
        Stroke(canvas, "M28 74 C38 66 40 56 50 56 C58 56 60 62 66 62", 0xB05A40, 4.5f);
        // The cross is centred on (75, 63), just right of where the route ends at 66. Widths of 12
        // and 7 leave a dark edge of 2.5 around it.
        Stroke(canvas, "M68 56 L82 70 M82 56 L68 70", Rim, 12);
        Stroke(canvas, "M68 56 L82 70 M82 56 L68 70", 0xFF4A58, 7);
    }

    /// <summary>
    /// The horns precede the skull so that it covers their roots. The right eye socket is the left
    /// one with each x replaced by 100 - x, for example 24 and 76; keep that when moving either.
    /// </summary>
    private static void Skull(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M28 36 C10 34 4 18 8 4 C18 14 30 16 40 24 Z", 0xFFD890, 0xB8583C);
        Part(canvas, "M72 36 C90 34 96 18 92 4 C82 14 70 16 60 24 Z", 0xFFD890, 0xB8583C);
        Part(canvas, "M50 18 C74 18 86 34 84 52 C83 64 76 68 72 72 L70 90 L58 94 L50 90 L42 94 L30 90 L28 72 C24 68 17 64 16 52 C14 34 26 18 50 18 Z",
            tint.Light, Middle(tint), tint.Dark);
        Mark(canvas, "M24 46 L44 52 C44 64 38 68 32 66 C25 64 23 56 24 46 Z", 0x2A1038);
        Mark(canvas, "M76 46 L56 52 C56 64 62 68 68 66 C75 64 77 56 76 46 Z", 0x2A1038);
        canvas.Circle(35, 58, 4.5f, Flat(0xFFC840));
        canvas.Circle(65, 58, 4.5f, Flat(0xFFC840));
        Mark(canvas, "M50 62 L56 72 L44 72 Z", 0x2A1038);
        // The middle line stops at 88 and the outer ones at 90, because the jaw outline rises to
        // 90 at the centre but reaches 94 at 42 and 58.
        Stroke(canvas, "M42 80 L42 90 M50 80 L50 88 M58 80 L58 90", 0x2A1038, 4);
    }

    /// <summary>
    /// Built upwards: shoulders, then the head over them, then the crown over the head. The crown's
    /// lower edge at 34 covers the top of the head at 30, so no gap shows between them.
    /// </summary>
    private static void Giant(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M5 92 C3 62 20 48 50 48 C80 48 97 62 95 92 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M27 30 L73 30 L78 56 L64 72 L36 72 L22 56 Z", Mix(tint.Light, 0xFFFFFF, 0.4f), Middle(tint));
        // One path holds both eye hollows, mirrored about 50. They slope down towards the nose,
        // from 45 to 51, which gives the scowl; the bright pupils must follow, or the hollows
        // would cover them.
        Mark(canvas, "M30 45 L46 51 L44 58 L32 55 Z M70 45 L54 51 L56 58 L68 55 Z", 0x2A1038);
        canvas.Circle(39, 53, 2.6f, Flat(0xFFE060));
        canvas.Circle(61, 53, 2.6f, Flat(0xFFE060));
        Stroke(canvas, "M42 65 L58 65", 0x2A1038, 4);
        Part(canvas, "M23 34 L19 8 L36 20 L50 4 L64 20 L81 8 L77 34 Z", 0xFFF6A8, 0xFFC440, 0xE0882C);
        Disc(canvas, 50, 25, 4.5f, 0xFF9AA8, 0xD8264E);
    }

    /// <summary>
    /// Handles and stem are painted before the cup and the foot, which hide their ends: the stem
    /// spans 58 to 78, the cup reaches down to 64 and the foot starts at 76.
    /// </summary>
    private static void Trophy(SKCanvas canvas, IconTint tint)
    {
        // Strokes of 16 and 8 along the same path leave a dark border of 4 on each side of the
        // handles.
        Stroke(canvas, "M28 20 C4 16 8 48 34 48 M72 20 C96 16 92 48 66 48", Rim, 16);
        Stroke(canvas, "M28 20 C4 16 8 48 34 48 M72 20 C96 16 92 48 66 48", Middle(tint), 8);
        Part(canvas, "M43 58 L57 58 L60 78 L40 78 Z", tint.Light, tint.Dark);
        Part(canvas, "M24 9 L76 9 C77 40 68 62 50 64 C32 62 23 40 24 9 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M27 76 L73 76 L78 93 L22 93 Z", 0xC89AF8, 0x6A3CB8);
        Mark(canvas, "M50 18 L54.5 29 L66 30 L57 37.5 L60 49 L50 42.5 L40 49 L43 37.5 L34 30 L45.5 29 Z", 0xFFFFFF, 235);
    }

    /// <summary>
    /// One upright sword is drawn twice, turned and mirrored. The pass with -1 comes first and so
    /// lies underneath where the blades cross.
    /// </summary>
    private static void Swords(SKCanvas canvas, IconTint tint)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            canvas.Save();
            // Scale comes before the rotation, so the sword is first turned 43 degrees and then
            // flipped about x = 50. The tip at (50, -8) lies outside the square as written, but
            // lands near (89.6, 7.6), or near (10.4, 7.6) when flipped.
            canvas.Scale(side, 1, 50, 50);
            canvas.RotateDegrees(43, 50, 50);
            Part(canvas, "M43 62 L43 8 L50 -8 L57 8 L57 62 Z", 0xFFFFFF, Mix(tint.Light, tint.Dark, 0.4f), tint.Dark);
            Mark(canvas, "M50 -2 L55 9 L55 60 L50 60 Z", Mix(tint.Dark, Rim, 0.3f), 110);
            Part(canvas, "M45 70 L55 70 L55 92 L45 92 Z", 0xE86A6A, 0x9A2848);
            // The guard spans 60 to 71 and covers both the end of the blade at 62 and the start of
            // the grip at 70, so it has to follow them.
            Part(canvas, "M31 60 L69 60 L67 71 L33 71 Z", 0xFFF0A0, Bronze);
            Disc(canvas, 50, 95, 6, 0xFFF0A0, Bronze);
            canvas.Restore();
        }
    }

    /// <summary>
    /// The two smaller figures are painted first and stand behind the third. Only the front figure
    /// takes the tint; the others have fixed colours, so the group stays varied under any tint.
    /// </summary>
    private static void Friends(SKCanvas canvas, IconTint tint)
    {
        Friend(24, 36, 0.78f, 0xFFD0A0, 0xF0683C);
        Friend(76, 36, 0.78f, 0xD0FF9A, 0x3AA85A);
        Friend(50, 42, 1, tint.Light, tint.Dark);

        // Draws one figure around its own origin, the centre of the head, with the body reaching
        // down to 50. At size 0.78 and y 36 the feet end at 36 + 50 * 0.78 = 75; the front one
        // ends at 92.
        void Friend(float x, float y, float size, uint light, uint dark)
        {
            canvas.Save();
            // Moving before scaling keeps x and y in icon units. The other way round, a position
            // of 24 would shrink to about 18.7 at size 0.78.
            canvas.Translate(x, y);
            canvas.Scale(size);
            Part(canvas, "M-24 50 C-26 24 -14 16 0 16 C14 16 26 24 24 50 Z", light, dark);
            Part(canvas, "M-16 -14 L-20 -32 L-5 -21 Z M16 -14 L20 -32 L5 -21 Z", Cream, Straw);
            Disc(canvas, 0, 0, 21, light, Mix(light, dark, 0.75f));
            canvas.Box(-11, -5, 7, 11, 3.5f, Flat(0x2A1238));
            canvas.Box(4, -5, 7, 11, 3.5f, Flat(0x2A1238));
            Stroke(canvas, "M-5 10 C-2 13 2 13 5 10", 0x2A1238, 2.5f);
            canvas.Restore();
        }
    }

    /// <summary>
    /// Wall, window, goods and door come first, and the awning last, because it hangs over the top
    /// of the wall.
    /// </summary>
    private static void Stall(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M15 44 L85 44 L85 92 L15 92 Z", 0xFFE8BC, 0xD89A68);
        Mark(canvas, "M22 52 L52 52 L52 74 L22 74 Z", 0x5A2E4A);
        // The shading range 62 to 74 is the circle's own extent, 68 - 6 to 68 + 6. Move it along
        // with the circle, or one of the two colours is cut short.
        canvas.Circle(31, 68, 6, Down(62, 74, 0xFFF0A0, 0xF0A030));
        canvas.Circle(43, 68, 6, Down(62, 74, 0xB0F4FF, 0x3A90E8));
        Part(canvas, "M60 56 L78 56 L78 92 L60 92 Z", 0xC87A50, 0x7A3C40);
        canvas.Box(20, 76, 34, 6, 2, Flat(0x9A5A48));
        const string awning = "M18 10 L82 10 L95 40 C95 54 77 54 77 41 C77 54 59 54 59 41 C59 54 41 54 41 41 C41 54 23 54 23 41 C23 54 5 54 5 40 Z";
        Part(canvas, awning, tint.Light, Middle(tint), tint.Dark);
        // The white stripes fall on the second and fourth of five scallops, each 18 wide. Their
        // curves bottom out at 42 + 0.75 * 9 = 48.75 against 50.75 for the awning, so a coloured
        // edge remains below them.
        Mark(canvas, "M33 11 L45 11 L41 42 C40 51 24 51 23 42 Z M57 11 L69 11 L77 42 C76 51 60 51 59 42 Z", 0xFFFFFF, 235);
    }

    /// <summary>
    /// The gold tie between 23 and 33 covers the seam at 26 where the ruffle meets the sack, so it
    /// follows both. Cloth takes the tint, while tie, coin and star stay the same.
    /// </summary>
    private static void Bag(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M34 26 L26 7 L42 13 L50 5 L58 13 L74 7 L66 26 Z", tint.Light, tint.Dark);
        Part(canvas, "M36 26 L64 26 C82 40 94 60 90 76 C87 90 72 94 50 94 C28 94 13 90 10 76 C6 60 18 40 36 26 Z",
            tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M31 23 L69 23 L70 33 L30 33 Z", 0xFFF0A0, Bronze);
        Disc(canvas, 50, 64, 17, 0xFFF6B8, 0xFFC840, 0xE8902C);
        Mark(canvas, "M50 53 L53.5 60 L61 61 L55.5 66 L57 74 L50 70 L43 74 L44.5 66 L39 61 L46.5 60 Z", 0xFFFFFF, 230);
    }

    /// <summary>
    /// Painted from the inside out: open lid, dark inside, glow, coins, and only then the front,
    /// which hides the lower parts of the glow and the coins.
    /// </summary>
    private static void Chest(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M12 44 L18 16 C22 8 78 8 82 16 L88 44 Z", tint.Light, tint.Dark);
        Mark(canvas, "M20 42 L24 22 L76 22 L80 42 Z", 0x4A2038);
        // The gradient has the same centre and radius as the circle and ends fully transparent, so
        // the glow fades out without a visible edge.
        canvas.Circle(50, 44, 36, Around(50, 44, 36, [Rgb(0xFFF6A0, 230), Rgb(0xFFE070, 0)], [0, 1]));
        foreach ((float x, float y) in (ReadOnlySpan<(float, float)>)
                 [(34, 44), (66, 44), (50, 38)]) Disc(canvas, x, y, 11, 0xFFF8B8, 0xFFC43C, 0xE0882C);
        // Has to follow the coins: those centred at 44 with radius 11 reach down to 55, and the
        // front with its band from 46 makes them look as if they lie inside.
        Part(canvas, "M9 50 L91 50 L88 90 L12 90 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M6 46 L94 46 L94 57 L6 57 Z", 0xFFF0A0, Bronze);
        Part(canvas, "M40 50 L60 50 L60 70 L50 76 L40 70 Z", 0xFFFAC8, 0xE8A038);
        canvas.Circle(50, 61, 4, Flat(Rim));
    }

    /// <summary>Fresh from the fire, and more likely today.</summary>
    private static void Breath(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 95 C20 95 6 74 14 50 C18 56 22 58 26 56 C18 32 34 22 36 4 C52 12 56 24 56 34 C62 30 64 22 62 14 C82 26 94 48 88 68 C84 86 70 95 50 95 Z",
            0xFFF08A, 0xFFA030, 0xF0503A);
        // Only this inner flame takes the tint. The outer one keeps fixed fire colours, so the
        // icon still reads as fire under a cold tint.
        Part(canvas, "M50 36 C64 36 74 56 74 68 C74 82 64 90 50 90 C36 90 26 82 26 68 C26 56 36 36 50 36 Z", Cream, tint.Light, tint.Dark);
        Mark(canvas, "M50 52 L54 61 L64 62 L56.5 68 L59 78 L50 72.5 L41 78 L43.5 68 L36 62 L46 61 Z", 0xFFFFFF, 240);
    }

    /// <summary>
    /// Board, paper and clip are stacked in that order, then three rows are written 17 units apart.
    /// Paper and its shading both run from 24 to 86.
    /// </summary>
    private static void Checklist(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M14 14 L86 14 L86 94 L14 94 Z", tint.Light, tint.Dark);
        canvas.Box(22, 24, 56, 62, 3, Down(24, 86, 0xFFFFFF, 0xFFF0D4));
        Part(canvas, "M34 8 L66 8 L68 24 L32 24 Z", 0xE8F0FF, 0x8A9CC8);
        foreach (float y in (ReadOnlySpan<float>)[36, 53, 70])
        {
            canvas.Box(49, y + 1, 23, 6, 3, Flat(0xC8A890));
            // Path text needs a point as its decimal mark, whatever the user's culture; a comma
            // would split one number into two. For y = 36 this gives M29 39 L35 45 L44 34, level
            // with the bar beside it.
            Stroke(canvas, Invariant($"M29 {y + 3} L35 {y + 9} L44 {y - 2}"), 0x2FA84A, 6);
        }
    }

    /// <summary>
    /// The ribbons cross, the blue one on top, and end between 46 and 52. The disc starts at 65 -
    /// 28 = 37 and is painted later, so it hides those ends.
    /// </summary>
    private static void Medal(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M20 6 L44 6 L58 46 L38 52 Z", 0xFF9A9A, 0xD8304E);
        Part(canvas, "M80 6 L56 6 L42 46 L62 52 Z", 0xA8E4FF, 0x3A78E0);
        Disc(canvas, 50, 65, 28, tint.Light, Middle(tint), tint.Dark);
        canvas.Circle(50, 65, 20, Line(Mix(tint.Dark, Rim, 0.3f), 3, 150));
        Mark(canvas, "M50 49 L54.5 60 L66 61 L57 68.5 L60 80 L50 73.5 L40 80 L43 68.5 L34 61 L45.5 60 Z", 0xFFFFFF, 240);
    }

    /// <summary>
    /// Page, coloured header, rings and then the days. The rings reach from 8 to 28 and so stand
    /// across the page's top edge at 18.
    /// </summary>
    private static void Calendar(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M10 18 L90 18 L90 92 L10 92 Z", 0xFFFFFF, 0xF4E4D8);
        Part(canvas, "M10 18 L90 18 L90 40 L10 40 Z", tint.Light, tint.Dark);
        foreach (float x in (ReadOnlySpan<float>)[30, 70]) Part(canvas, Invariant($"M{x - 4} 8 L{x + 4} 8 L{x + 4} 28 L{x - 4} 28 Z"), 0xFFFFFF, 0xA8B4D8);
        // The remainder picks the column and the whole-number quotient the row. For i = 4 that is
        // column 1, row 1, a box at (43, 69); it alone is highlighted, and the tick below is
        // placed by hand to lie on it.
        for (int i = 0; i < 6; i++) canvas.Box(20 + i % 3 * 23, 49 + i / 3 * 20, 14, 13, 3, Flat(i == 4 ? 0xFFC23Cu : 0xD8C4CCu));
        Stroke(canvas, "M45 74 L49 79 L58 67", 0x2FA84A, 6);
    }

    /// <summary>
    /// The stem ends at 74, inside the pot, and the pot with its rim is painted last to cover that
    /// end. Stem strokes of 13 and 6 leave a border of 3.5 on each side.
    /// </summary>
    private static void Sprout(SKCanvas canvas, IconTint tint)
    {
        Stroke(canvas, "M50 74 C50 60 48 50 50 36", Rim, 13);
        Stroke(canvas, "M50 74 C50 60 48 50 50 36", tint.Dark, 6);
        Part(canvas, "M50 46 C28 50 8 38 7 12 C32 10 52 22 50 46 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M50 42 C52 22 68 12 93 16 C94 38 76 54 50 42 Z", tint.Light, Middle(tint), tint.Dark);
        Stroke(canvas, "M46 40 C36 32 26 24 18 20 M56 38 C66 32 74 26 84 22", Mix(tint.Dark, Rim, 0.2f), 3, 160);
        Part(canvas, "M22 70 L78 70 L71 94 L29 94 Z", 0xF8A878, 0xC85A44);
        Part(canvas, "M17 64 L83 64 L81 75 L19 75 Z", 0xFFC49A, 0xD8704C);
    }

    /// <summary>
    /// The cloth starts at 25 and the pole covers 18 to 27, so painting the pole second hides the
    /// cloth's straight edge. The knob then caps the pole.
    /// </summary>
    private static void Flag(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M25 16 C42 4 58 26 94 12 L86 38 L94 60 C60 72 44 50 25 62 Z", tint.Light, Middle(tint), tint.Dark);
        Mark(canvas, "M56 24 L60 33 L70 34 L62 40 L65 50 L56 44.5 L47 50 L50 40 L42 34 L52 33 Z", 0xFFFFFF, 240);
        Part(canvas, "M18 14 L27 14 L27 95 L18 95 Z", 0xF0B880, 0x8A4C40);
        Disc(canvas, 22.5f, 12, 7, 0xFFF6A8, Bronze);
    }

    /// <summary>
    /// The lower fold lines must precede the flap, and the seal must follow it: centred at (50, 56)
    /// with radius 13, it covers the flap's tip. The small heart is placed by hand within the seal.
    /// </summary>
    private static void Letter(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M7 22 L93 22 L93 82 L7 82 Z", 0xFFFFFF, 0xFFE8D8);
        Stroke(canvas, "M10 79 L38 52 M90 79 L62 52", 0xC88A90, 4, 190);
        Part(canvas, "M7 22 L93 22 L55 58 C52 61 48 61 45 58 Z", Mix(tint.Light, 0xFFFFFF, 0.35f), Middle(tint));
        Disc(canvas, 50, 56, 13, tint.Light, tint.Dark);
        Mark(canvas, "M50 64 C42 58 42 52 46 51 C48 50.5 50 52 50 54 C50 52 52 50.5 54 51 C58 52 58 58 50 64 Z", 0xFFFFFF, 235);
    }

    /// <summary>
    /// Handle, cone, back piece and mouth overlap in this order. The mouth runs from 8 to 88 and so
    /// covers the cone's open end, which spans 12 to 84.
    /// </summary>
    private static void Megaphone(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M30 58 L46 58 L52 88 L36 90 Z", 0xB89AF0, 0x5A3EA0);
        Part(canvas, "M24 38 L72 12 L72 84 L24 62 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M8 40 C8 34 30 32 30 38 L30 62 C30 68 8 66 8 60 Z", 0xFF9A9A, 0xD0304E);
        Part(canvas, "M72 8 C84 8 84 88 72 88 C62 88 62 8 72 8 Z", 0xFFF8D0, 0xE8A038);
        Stroke(canvas, "M89 34 L96 29 M91 48 L98 48 M89 62 L96 67", 0xFFF6C0, 5);
    }

    /// <summary>
    /// The sign is a stroked curve with a separate dot, so no font is involved. The wider stroke
    /// beneath leaves (17 - 10) / 2 = 3.5 of soft shadow around it; both strokes must share one
    /// path.
    /// </summary>
    private static void Question(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 7 C76 7 94 23 94 45 C94 67 76 82 52 82 L32 95 L33 79 C16 74 6 61 6 45 C6 23 24 7 50 7 Z",
            tint.Light, Middle(tint), tint.Dark);
        Stroke(canvas, "M37 34 C38 18 64 19 63 35 C62 44 51 44 50 54", Rim, 17, 130);
        Stroke(canvas, "M37 34 C38 18 64 19 63 35 C62 44 51 44 50 54", 0xFFFFFF, 10);
        canvas.Circle(50, 68, 7, Flat(0xFFFFFF));
    }

    /// <summary>
    /// The toothed outline is computed, unlike the other shapes here, and then painted like any
    /// path. Hub and hole lie on top of it, centred on the same (50, 50).
    /// </summary>
    private static void Cog(SKCanvas canvas, IconTint tint)
    {
        using var builder = new SKPathBuilder();
        for (int i = 0; i < 32; i++)
        {
            // Four points make one tooth, two at radius 44 and two at 33, so 32 points give 8
            // teeth. Half a step of offset puts the first point at 5.625 degrees, near (93.8,
            // 54.3). A point count that is not a multiple of 4 would leave a broken tooth.
            float angle = (i + 0.5f) * MathF.Tau / 32, radius = i % 4 < 2 ? 44 : 33;
            (float sin, float cos) = MathF.SinCos(angle);
            // The first point opens the contour; Close later draws the edge from the last point
            // back to it.
            if (i == 0) builder.MoveTo(50 + cos * radius, 50 + sin * radius);
            else builder.LineTo(50 + cos * radius, 50 + sin * radius);
        }
        builder.Close();
        using SKPath teeth = builder.Detach();
        Part(canvas, teeth, tint.Light, Middle(tint), Mix(tint.Dark, 0x6A78A8, 0.4f));
        Disc(canvas, 50, 50, 17, 0xFFE890, 0xE8962C);
        canvas.Circle(50, 50, 8, Flat(Rim));
    }

    /// <summary>
    /// The moon keeps its fixed yellow, and the tint goes to the two letters. The smaller one is
    /// painted second, lower and further right, so it comes out in front where they meet.
    /// </summary>
    private static void Moon(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M56 8 C34 20 32 60 66 74 C76 78 86 76 92 70 C84 90 62 97 42 91 C16 84 4 58 12 36 C18 18 36 6 56 8 Z",
            0xFFFCC8, 0xFFDC70, 0xE8A048);
        Part(canvas, "M55 12 L80 12 L80 20 L67 34 L81 34 L81 43 L53 43 L53 35 L66 21 L55 21 Z", 0xFFFFFF, tint.Light, tint.Dark);
        Part(canvas, "M74 48 L93 48 L93 54 L84 63 L94 63 L94 70 L73 70 L73 64 L82 55 L74 55 Z", 0xFFFFFF, tint.Light, tint.Dark);
    }

    /// <summary>
    /// Sea and land are both mixed from the tint and a fixed blue or green, so they shift with it
    /// but stay distinct. The land's end points lie within about 39.3 of the centre, inside the
    /// radius of 42.
    /// </summary>
    private static void Globe(SKCanvas canvas, IconTint tint)
    {
        Disc(canvas, 50, 50, 42, Mix(tint.Light, 0x8AE0FF, 0.5f), 0x2F86E8);
        Mark(canvas, "M18 30 C30 14 46 14 52 20 C56 32 42 36 44 46 C38 58 26 48 20 50 C12 44 12 36 18 30 Z M56 52 C70 42 86 48 88 56 C82 76 66 86 58 84 C60 72 46 64 56 52 Z M68 18 C78 22 86 32 88 40 C78 40 66 32 68 18 Z",
            Mix(tint.Dark, 0x5AC850, 0.6f));
        Glint(canvas, 27, 30, 8);
    }

    /// <summary>
    /// Pennant and keep stand at the back, the two towers before them, and the front wall with its
    /// gate overlaps the towers' inner sides.
    /// </summary>
    private static void Castle(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M50 4 L72 10 L50 18 Z", 0xFF9A9A, 0xD8304E);
        Part(canvas, "M36 22 L36 14 L43 14 L43 19 L57 19 L57 14 L64 14 L64 22 L64 70 L36 70 Z", tint.Light, Middle(tint));
        // x is the left reference of a tower. For 8 the wall spans 10 to 32 and the roof 5 to 37,
        // overhanging by 5 on each side; 66 gives the mirror image, 68 to 90.
        foreach (float x in (ReadOnlySpan<float>)[8, 66])
        {
            Part(canvas, Invariant($"M{x + 2} 46 L{x + 24} 46 L{x + 24} 92 L{x + 2} 92 Z"), tint.Light, tint.Dark);
            Part(canvas, Invariant($"M{x - 3} 48 L{x + 13} 24 L{x + 29} 48 Z"), 0xFF9A8A, 0xC8344E);
            canvas.Box(x + 9, 56, 8, 13, 4, Flat(0x4A2440));
        }
        Part(canvas, "M28 60 L72 60 L72 92 L28 92 Z", tint.Light, tint.Dark);
        Part(canvas, "M39 92 L39 78 C39 66 61 66 61 78 L61 92 Z", 0xB8704C, 0x6A3040);
        canvas.Box(45, 32, 10, 16, 5, Flat(0x4A2440));
    }

    /// <summary>
    /// The chimney goes first, and its lower end at 40 disappears behind the roof band. The roof
    /// follows the wall too, so that it covers the wall's upper corners.
    /// </summary>
    private static void House(SKCanvas canvas, IconTint tint)
    {
        Part(canvas, "M66 12 L80 12 L80 40 L66 40 Z", 0xE8C8C0, 0xA87080);
        Part(canvas, "M18 44 L82 44 L82 92 L18 92 Z", 0xFFF6E0, 0xF0C898);
        Part(canvas, "M50 8 L96 50 L86 58 L50 28 L14 58 L4 50 Z", tint.Light, Middle(tint), tint.Dark);
        Part(canvas, "M56 62 L74 62 L74 92 L56 92 Z", 0xC87A50, 0x7A3C40);
        Part(canvas, "M28 58 L46 58 L46 76 L28 76 Z", 0xFFFCC0, 0xFFC040);
    }

    /// <summary>
    /// The shackle is stroked at 20 and then 11, leaving a border of 4.5. Its ends reach 50, below
    /// the body's top edge at 44, so the body has to be painted after it to hide them.
    /// </summary>
    private static void Padlock(SKCanvas canvas, IconTint tint)
    {
        Stroke(canvas, "M30 50 L30 32 C30 8 70 8 70 32 L70 50", Rim, 20);
        Stroke(canvas, "M30 50 L30 32 C30 8 70 8 70 32 L70 50", 0xB8C4E0, 11);
        Stroke(canvas, "M28 48 L28 32 C29 16 40 12 48 12", 0xFFFFFF, 3);
        Part(canvas, "M16 44 L84 44 C87 44 88 46 88 48 L86 86 C86 91 82 93 78 93 L22 93 C18 93 14 91 14 86 L12 48 C12 46 13 44 16 44 Z",
            tint.Light, Middle(tint), tint.Dark);
        Mark(canvas, "M50 56 C58 56 61 66 55 70 L58 83 L42 83 L45 70 C39 66 42 56 50 56 Z", Rim);
    }
}
