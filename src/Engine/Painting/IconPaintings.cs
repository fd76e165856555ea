/*
 * Finds the painter for an icon name and holds the tools that painters share. Find looks the name
 * up in Known and hands back a method, which the caller runs with a canvas and a tint. Painters
 * build a thing from Part and Disc, which add a shadow and a rim, then put Mark, Stroke and Glint
 * on top. Nothing is kept between calls except the state of the canvas, so a painter must leave
 * its matrix and clip as it found them.
 */
using SkiaSharp;
using static ROzuredura.Engine.Painting.Brushes;

namespace ROzuredura.Engine.Painting;

/// <summary>
/// Icons that players see most, painted as things with a body of their own: 100 units wide and high, light from above left,
/// in the colour that is asked for and one or two that belong to the thing.
/// </summary>
internal static partial class IconPaintings
{
    /// <summary>
    /// The side of the square that painters draw in; a caller scales the canvas by its own size
    /// divided by this, so 64 pixels need 0.64.
    /// </summary>
    public const float Size = 100;

    /// <summary>
    /// Colours are plain RGB without alpha, which Flat, Line and Rgb take as a separate argument.
    /// </summary>
    private const uint Rim = 0x3A1E45, Cream = 0xFFF8E4, Straw = 0xF0D0A0, Brass = 0xFFD860, Bronze = 0xD0802C, Wood = 0xD8925C, Bark = 0x8A4C40;

    /// <summary>
    /// Names are compared exactly, case included, and several may share a painter, as "drop" and
    /// "water-drop" do. A name entered twice raises no error here: the later entry replaces the
    /// earlier.
    /// </summary>
    private static readonly Dictionary<string, Action<SKCanvas, IconTint>> Known = new(StringComparer.Ordinal)
    {
        ["spiked-dragon-head"] = Dragon, ["spyglass"] = Spyglass, ["bubbling-flask"] = Flask, ["angel-outfit"] = Dress, ["amphora"] = Vase,
        ["treasure-map"] = Map, ["daemon-skull"] = Skull, ["giant"] = Giant, ["trophy"] = Trophy, ["crossed-swords"] = Swords,
        ["three-friends"] = Friends, ["shop"] = Stall, ["swap-bag"] = Bag, ["open-chest"] = Chest, ["dragon-breath"] = Breath,
        ["checklist"] = Checklist, ["medal"] = Medal, ["calendar"] = Calendar, ["sprout"] = Sprout, ["flying-flag"] = Flag,
        ["envelope"] = Letter, ["megaphone"] = Megaphone, ["help"] = Question, ["cog"] = Cog, ["night-sleep"] = Moon, ["world"] = Globe,
        ["castle"] = Castle, ["house"] = House, ["padlock"] = Padlock, ["plain-padlock"] = Padlock,
        ["two-coins"] = Coins, ["cut-diamond"] = Gem, ["dragon-orb"] = Orb, ["fluffy-flame"] = Soul, ["ticket"] = Ticket, ["skeleton-key"] = Key,
        ["flame"] = Flame, ["water-drop"] = Drop, ["drop"] = Drop, ["oak-leaf"] = Leaf, ["yin-yang"] = Balance, ["dinosaur-egg"] = Egg,
        ["crystal-growth"] = Crystals, ["crystal-cluster"] = Crystals, ["clover"] = Clover, ["stone-sphere"] = Pebble, ["potion-ball"] = ManaBall,
        ["crown-coin"] = CrownCoin, ["gem-pendant"] = Pendant, ["laurel-crown"] = Wreath, ["fireplace"] = Hearth, ["magic-portal"] = Portal,
        ["cake-slice"] = Cake, ["open-treasure-chest"] = Chest, ["feather"] = Feather, ["hand-of-god"] = Hand, ["magnifying-glass"] = Lens,
        ["hunting-horn"] = Horn, ["lantern"] = Lantern, ["winged-shield"] = WingedShield, ["shield"] = Shield, ["scroll-unfurled"] = Scroll,
        ["wingfoot"] = Boot, ["hearts"] = Heart, ["stopwatch"] = Stopwatch, ["crown"] = Crown, ["bullseye"] = Target, ["campfire"] = Bonfire,
        ["fangs"] = Fangs, ["horned-helm"] = Helm, ["lightning-branches"] = Lightning, ["shield-reflect"] = Pierced, ["magic-swirl"] = Swirl,
        ["upgrade"] = Upgrade, ["podium"] = Podium, ["chat-bubble"] = Bubble, ["exit-door"] = Door, ["check-mark"] = Check, ["vertical-banner"] = Banner,
        ["spell-book"] = Book, ["fireball"] = Fireball, ["sprint"] = Runner, ["sparkles"] = Sparkles, ["auto-repair"] = Helper,
    };

    public static IEnumerable<string> Icons => Known.Keys;

    /// <summary>
    /// An icon without a painter gives null, as "compass" does, so the caller needs another way to
    /// draw it.
    /// </summary>
    public static Action<SKCanvas, IconTint>? Find(string icon) => Known.GetValueOrDefault(icon);

    /// <summary>Between white and orange lies more than half of what makes gold look like gold.</summary>
    private static uint Middle(IconTint tint) => tint == IconTint.Gold ? 0xFFCC44 : Mix(tint.Light, tint.Dark, 0.58f);

    /// <summary>
    /// The outline has to be valid SVG path data, since ParseSvgPathData returns null for anything
    /// else. The path lives only for this call.
    /// </summary>
    private static void Part(SKCanvas canvas, string outline, params ReadOnlySpan<uint> colors)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        Part(canvas, path, colors);
    }

    /// <summary>
    /// Takes a path that stays with the caller, who also disposes it.
    /// </summary>
    private static void Part(SKCanvas canvas, SKPath path, params ReadOnlySpan<uint> colors)
    {
        // The faint line, 3 units lower, becomes the shadow. The shift follows the current axes,
        // so on a turned or scaled canvas the shadow turns and scales too. Moving back by the same
        // amount stands in for Save and Restore.
        canvas.Translate(0, 3);
        canvas.Shape(path, Line(Rim, 7, 90));
        canvas.Translate(0, -3);
        // Half of the 7 units falls inside the outline, where the body is painted next, so the rim
        // stands out about 3.5 units.
        canvas.Shape(path, Line(Rim, 7));
        canvas.Body(path, colors);
    }

    private static void Disc(SKCanvas canvas, float x, float y, float radius, params ReadOnlySpan<uint> colors)
    {
        using var builder = new SKPathBuilder();
        // Detach hands the circle over as a path of its own, which is why both the builder and the
        // path are disposed.
        builder.AddCircle(x, y, radius);
        using SKPath path = builder.Detach();
        Part(canvas, path, colors);
    }

    /// <summary>A mark on a part, without a rim of its own.</summary>
    private static void Mark(SKCanvas canvas, string outline, uint color, int alpha = 255)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        canvas.Shape(path, Flat(color, alpha));
    }

    /// <summary>
    /// For open lines. A caller who wants a rim first draws the same outline wider in Rim.
    /// </summary>
    private static void Stroke(SKCanvas canvas, string outline, uint color, float width, int alpha = 255)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        canvas.Shape(path, Line(color, width, alpha));
    }

    private static void Glint(SKCanvas canvas, float x, float y, float length)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(35);
        // DrawOval takes half axes, so a length of 9 gives a highlight 18 long and 9 wide, tilted
        // by 35 degrees.
        using (SKPaint light = Flat(0xFFFFFF, 215)) canvas.DrawOval(0, 0, length * 0.5f, length, light);
        canvas.Restore();
    }
}
