/*
 * Turns names of the form "Emblem_kind_part" into white sprites. Find splits the name and puts
 * kind and part into a callback, and Paint then draws either a centred symbol or one of the fixed
 * shapes. Unknown parts do not fail: they fall back to a plain square or a round star.
 */
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>The white pieces of a guild's emblem, such as "Emblem_Outline_Shield": it gives them their colours.</summary>
internal static class EmblemParts
{
    private const float Size = 128;

    /// <summary>
    /// Drawn in units of 128. The last entry is the fallback for unknown parts, so the order
    /// matters. The arc of "Round" stops at 63.9, because an arc that ends where it starts draws
    /// nothing.
    /// </summary>
    private static readonly (string Name, string Outline)[] Shapes =
    [
        ("Shield", "M64 8 C84 18 102 20 116 20 C118 66 104 102 64 122 C24 102 10 66 12 20 C26 20 44 18 64 8 Z"),
        ("Banner", "M18 10 H110 V116 L64 96 L18 116 Z"),
        ("Egg", "M64 8 C94 8 114 50 114 78 C114 106 92 122 64 122 C36 122 14 106 14 78 C14 50 34 8 64 8 Z"),
        ("Star", "M64 6 L80 42 L119 46 L90 73 L98 112 L64 92 L30 112 L38 73 L9 46 L48 42 Z"),
        ("Round", "M64 8 A56 56 0 1 1 63.9 8 Z"),
        ("Plain", "M0 0 H128 V128 H0 Z"),
    ];

    private static readonly (string Name, string Icon)[] Symbols =
    [
        ("Dragon", "spiked-dragon-head"), ("Egg", "dinosaur-egg"), ("Crown", "crown"), ("Fire", "flame"),
        ("Leaf", "oak-leaf"), ("Water", "water-drop"), ("Sword", "crossed-swords"), ("Heart", "hearts"),
        ("Star", "round-star"), ("Castle", "castle"), ("Moon", "moon"), ("Sun", "sun"), ("Owl", "owl"), ("Fox", "fox-head"),
        ("Bear", "bear-face"), ("Snail", "snail"), ("Paw", "paw"), ("Feather", "feather"), ("Mountain", "mountains"), ("Anchor", "anchor"),
        ("Pine", "pine-tree"), ("Acorn", "acorn"), ("Mushroom", "mushroom"), ("Clover", "clover"), ("Rose", "rose"), ("Lantern", "old-lantern"),
        ("Bell", "ringing-bell"), ("Teapot", "teapot"), ("Cake", "cupcake"), ("Key", "key"),
    ];

    /// <summary>
    /// Needs exactly three pieces: "Emblem_Symbol_Owl" fits, while fewer or more underscores give
    /// null.
    /// </summary>
    public static Sprite? Find(string name) =>
        name.Split('_') is ["Emblem", var kind, var part] ? new Sprite(name, Size, Size, canvas => Paint(canvas, kind, part)) : null;

    private static void Paint(SKCanvas canvas, string kind, string part)
    {
        if (kind == "Symbol")
        {
            // The sprite exists all the same, but stays empty.
            if (part == "None") return;
            using SKPath symbol = Read(part);
            SKRect bounds = symbol.TightBounds;
            // Brings the longer side to 56 % of the sprite, about 72 units: a symbol 512 wide is
            // scaled by 0.14.
            float scale = Size * 0.56f / Math.Max(bounds.Width, bounds.Height);
            // Applied to the path from the last call to the first: its middle goes to the origin,
            // is scaled there and then moved to the middle of the sprite. Another order would
            // shift it by a scaled distance.
            canvas.Translate(Size / 2, Size / 2);
            canvas.Scale(scale);
            canvas.Translate(-bounds.MidX, -bounds.MidY);
            canvas.Shape(symbol, Brushes.Flat(0xFFFFFF));
            return;
        }
        using SKPath shape = SKPath.ParseSvgPathData(Array.Find(Shapes, it => it.Name == part).Outline ?? Shapes[^1].Outline);
        // Find gives a null outline if no name fits, hence the fallback above. A kind other than
        // "Outline" is filled.
        canvas.Shape(shape, kind == "Outline" ? Brushes.Line(0xFFFFFF, 9) : Brushes.Flat(0xFFFFFF));
    }

    /// <summary>Plain pieces of cloth lie behind the others, as bands or as rounds.</summary>
    private static SKPath Read(string part) => part switch
    {
        "Dot" => SKPath.ParseSvgPathData("M50 0 A50 50 0 1 1 49.9 0 Z"),
        "Cloth" => SKPath.ParseSvgPathData("M0 0 H100 V100 H0 Z"),
        _ => IconPaths.Read(Array.Find(Symbols, it => it.Name == part).Icon ?? "round-star"),
    };
}
