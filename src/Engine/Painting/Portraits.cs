using ROzuredura.Engine.Models;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>Names that begin like a figure's, such as "dragon_fire_cinder_2", show that figure.</summary>
internal static class Portraits
{
    private const float Size = 96;

    private static readonly string[] Kinds = ["dragon_", "monster_", "boss_", "goddess_", "dress_", "egg_", "chest_", "servant_"];

    public static Sprite? Find(string name)
    {
        int start = Kinds.Max(kind => name.IndexOf(kind, StringComparison.OrdinalIgnoreCase));
        if (start < 0 || start > 0 && name[start - 1] != '_') return null;
        var picture = new SlowPicture(_ => PortraitPainter.Paint(ModelLook.FromName(name[start..])), new(PortraitPainter.Size, PortraitPainter.Size));
        return new Sprite(name, Size, Size, canvas => Paint(canvas, picture)) { Source = picture };
    }

    /// <summary>Shoulders end at a round border, like the cards on which portraits lie.</summary>
    private static void Paint(SKCanvas canvas, SlowPicture picture)
    {
        using var border = new SKRoundRect(SKRect.Create(Size, Size), 13);
        canvas.ClipRoundRect(border, SKClipOperation.Intersect, antialias: true);
        picture.Paint(canvas, SKRect.Create(Size, Size));
    }
}
