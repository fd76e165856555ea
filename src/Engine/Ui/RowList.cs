using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Children one after the other. Along is the direction of the list, across the other one.</summary>
public abstract class RowList : LayoutList
{
    private readonly bool _isVertical;

    private protected RowList(bool isVertical)
    {
        _isVertical = isVertical;
        align = isVertical ? Align.Upper : Align.Left;
    }

    public float spacing { get; set => Change(ref field, value); }

    /// <summary>The children become as broad as the list.</summary>
    public bool fillsAcross { get; set => Change(ref field, value); }

    /// <summary>The children share the whole length equally.</summary>
    public bool sharesLength { get; set => Change(ref field, value); }

    /// <summary>Becomes smaller when its children are too long for it.</summary>
    public bool shrinks { get; set => Change(ref field, value); }

    /// <summary>The length of every child; at 0 each keeps its own.</summary>
    private protected float Length { get; set => Change(ref field, value); }

    protected override Vector2 Place(Vector2 room)
    {
        (float along, float across) = Split(room);
        int count = 0;
        float sum = 0, broadest = 0;
        foreach (Node child in Node.OwnChildren)
        {
            if (!TakesPart(child)) continue;
            (float length, float breadth) = Split(child.Rect!.Size);
            sum += Length > 0 ? Length : length;
            broadest = Math.Max(broadest, breadth);
            count++;
        }
        if (count == 0) return default;
        float gaps = spacing * (count - 1), shared = sharesLength ? Math.Max(0, (along - gaps) / count) : Length;
        if (sharesLength) sum = shared * count;

        Vector2 rest = align.ToFraction();
        (float atAlong, float atAcross) = Split(new(rest.X, 1 - rest.Y));
        float spare = along - sum - gaps, next = (shrinks ? spare : Math.Max(0, spare)) * atAlong;
        if (shrinks) Node.LocalScale = new(Math.Min(1, along / (sum + gaps)));
        foreach (Node child in Node.OwnChildren)
        {
            if (!TakesPart(child)) continue;
            (float length, float breadth) = Split(child.Rect!.Size);
            if (shared > 0 || sharesLength) length = shared;
            if (fillsAcross) breadth = across;
            Put(child.Rect, Join(next, (across - breadth) * atAcross), Join(length, breadth));
            next += length + spacing;
        }
        return Join(sum + gaps, fillsAcross ? across : broadest);
    }

    /// <summary>Across, who fills has the last word, not who fits.</summary>
    internal Vector2 KeepBreadth(Vector2 size, Vector2 wanted) => _isVertical ? new(size.X, wanted.Y) : new(wanted.X, size.Y);

    protected override void Fit(RectShape rect, Vector2 content) => base.Fit(rect, fillsAcross ? KeepBreadth(rect.Size, content) : content);

    private (float Along, float Across) Split(Vector2 size) => _isVertical ? (size.Y, size.X) : (size.X, size.Y);

    private Vector2 Join(float along, float across) => _isVertical ? new(across, along) : new(along, across);
}

public sealed class VerticalList() : RowList(isVertical: true)
{
    /// <inheritdoc cref="RowList.Length"/>
    public float rowHeight { get => Length; set => Length = value; }
}

public sealed class HorizontalList() : RowList(isVertical: false)
{
    /// <inheritdoc cref="RowList.Length"/>
    public float columnWidth { get => Length; set => Length = value; }
}
