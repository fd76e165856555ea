using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Puts the active children of its object in place. It works only after one of them or its own rectangle has changed.</summary>
public abstract class LayoutList : Component, ILayoutPart
{
    private Vector2 _size;
    private int _childrenVersion = -1;

    public Padding padding { get; set => Change(ref field, value); }

    /// <summary>Where the children stand when there is room left.</summary>
    public Align align { get; set => Change(ref field, value); }

    /// <summary>The list's own rectangle becomes as large as what it holds.</summary>
    public bool fitsContent { get; set => Change(ref field, value); }

    bool ILayoutPart.IsDue => _childrenVersion != Node.ChildrenVersion || _size != Node.Rect!.Size;

    void ILayoutPart.Settle()
    {
        RectShape rect = Node.Rect!;
        Vector2 content = Place(rect.Size - padding.Size) + padding.Size;
        if (fitsContent)
            Fit(
                rect,
                TakesPart(Node) && Node.Parent?.Get<RowList>() is { fillsAcross: true } outer ? outer.KeepBreadth(rect.Size, content) : content);
        if (fitsContent && _size != rect.Size) Place(rect.Size - padding.Size);
        _childrenVersion = Node.ChildrenVersion;
        _size = rect.Size;
    }

    protected internal override void WhenEnabled()
    {
        if (Node.Rect == null) throw new InvalidOperationException("A list needs a rectangle.");
        Node.Stage.Layout.Add(this);
    }

    protected internal override void WhenDisabled() => Node.Stage.Layout.Remove(this);

    /// <summary>Places the children inside the padding and answers the room that they take.</summary>
    protected abstract Vector2 Place(Vector2 room);

    protected virtual void Fit(RectShape rect, Vector2 content) => rect.SetSize(content);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        _childrenVersion = -1;
    }

    protected static bool TakesPart(Node child) => child.ActiveSelf && child.Rect is { IsFree: false };

    /// <summary>The corner counts from the upper left inside the padding, downwards.</summary>
    protected void Put(RectShape child, Vector2 corner, Vector2 size)
    {
        child.AnchorMin = child.AnchorMax = new(0, 1);
        child.SizeDelta = size;
        child.Position = new(padding.Left + corner.X + size.X * child.Pivot.X, -(padding.Top + corner.Y + size.Y * (1 - child.Pivot.Y)));
    }
}
