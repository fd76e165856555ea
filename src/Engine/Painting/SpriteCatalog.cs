using System.Collections.Concurrent;
using ROzuredura.Engine.Painting;
using ROzuredura.Engine.Scenery;

namespace ROzuredura.Engine;

/// <summary>Every name has a picture: a painted panel, an icon that fits the name, or an emblem made from it.</summary>
public static class SpriteCatalog
{
    private static readonly ConcurrentDictionary<string, Sprite> Found = new(StringComparer.Ordinal);

    /// <summary>A white one, for areas of one colour.</summary>
    public static Sprite Blank { get; } = Plain(4, 4, Color.White);

    /// <summary>The rooms and scenes that screens are set in.</summary>
    public static IEnumerable<Sprite> Places => Rooms.AllNames.Concat(ScenePainter.AllNames).Select(Find);

    public static Sprite Plain(int width, int height, Color color) =>
        new("Plain", width, height, canvas => canvas.Clear(new SkiaSharp.SKColorF(color.R, color.G, color.B, color.A)), stretches: true);

    public static Sprite Find(string name) => Found.TryGetValue(name, out Sprite? known) ? known : Found.GetOrAdd(name, Make(name));

    private static Sprite Make(string name) =>
        Panels.Find(name) ?? VistaPainter.Find(name) ?? Rooms.Find(name) ?? ScenePainter.Find(name) ?? SceneryPieces.Find(name)
        ?? Woodwork.Find(name) ?? Goods.Find(name) ?? Trimmings.Find(name) ?? EffectSprites.Find(name) ?? Portraits.Find(name)
        ?? StarSprites.Find(name) ?? EmblemParts.Find(name) ?? IconRules.Find(name) ?? EmblemBrush.Emblem(name);
}
