using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Cells of one size, filled row by row.</summary>
public sealed class GridList : LayoutList
{
    public Vector2 cellSize { get; set => Change(ref field, value); } = new(100);
    public Vector2 spacing { get; set => Change(ref field, value); }

    /// <summary>At 0, as many as the width holds.</summary>
    public int columns { get; set => Change(ref field, value); }

    /// <summary>A last row that is not full stands where the align puts it, and not below the first cells.</summary>
    public bool alignsLastRow { get; set => Change(ref field, value); }

    protected override Vector2 Place(Vector2 room)
    {
        int count = 0;
        foreach (Node child in Node.OwnChildren)
            if (TakesPart(child)) count++;
        if (count == 0) return default;

        Vector2 step = cellSize + spacing;
        int across = columns > 0 ? columns : Math.Max(1, (int)((room.X + spacing.X + 0.01f) / step.X));
        int down = (count + across - 1) / across;
        Vector2 used = step * new Vector2(Math.Min(across, count), down) - spacing, rest = align.ToFraction();
        Vector2 start = Vector2.Max(default, room - used) * new Vector2(rest.X, 1 - rest.Y);
        int full = count - count % across;
        float shift = alignsLastRow && full > 0 ? (across - count % across) * step.X * rest.X : 0;
        int next = 0;
        foreach (Node child in Node.OwnChildren)
        {
            if (!TakesPart(child)) continue;
            Put(child.Rect!, start + step * new Vector2(next % across, next / across) + new Vector2(next < full ? 0 : shift, 0), cellSize);
            next++;
        }
        return used;
    }

    /// <summary>Without a fixed number of columns the width decides how many there are, so only the height follows.</summary>
    protected override void Fit(RectShape rect, Vector2 content) => base.Fit(rect, columns > 0 ? content : new(rect.Size.X, content.Y));
}
