using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A rectangle that hangs on its parent's: anchors are fractions of the parent (0, 0 is its lower left corner), y points up.</summary>
public sealed class RectShape
{
    private Node? _node;
    private Vector2 _size;

    public Vector2 AnchorMin { get; set => Change(ref field, value); }
    public Vector2 AnchorMax { get; set => Change(ref field, value); }
    public Vector2 Pivot { get; set => Change(ref field, value); } = new(0.5f);

    /// <summary>The pivot's distance from its anchor.</summary>
    public Vector2 Position { get; set => Change(ref field, value); }

    /// <summary>What the rectangle is larger than the space between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get;
        set
        {
            if (field == value) return;
            Change(ref field, value);
            _node?.Parent?.NoteChildren();
        }
    }

    /// <summary>The lower left corner's distance from its anchor.</summary>
    public Vector2 OffsetMin
    {
        get => Position - SizeDelta * Pivot;
        set
        {
            Vector2 way = value - OffsetMin;
            SizeDelta -= way;
            Position += way * (Vector2.One - Pivot);
        }
    }

    /// <summary>The upper right corner's distance from its anchor.</summary>
    public Vector2 OffsetMax
    {
        get => Position + SizeDelta * (Vector2.One - Pivot);
        set
        {
            Vector2 way = value - OffsetMax;
            SizeDelta += way;
            Position += way * Pivot;
        }
    }

    /// <summary>Lists leave the rectangle where it is.</summary>
    public bool IsFree { get; set; }

    public Vector2 Size
    {
        get
        {
            _ = _node?.LocalPosition;
            return _node == null ? SizeDelta : _size;
        }
    }

    /// <summary>The lower left corner, seen from the pivot.</summary>
    public Vector2 Min => -Pivot * Size;

    public static RectShape Fill(float margin = 0) => Fill(margin, margin, margin, margin);

    public static RectShape Fill(float left, float top, float right, float bottom) => new()
    {
        AnchorMax = Vector2.One,
        Position = new((left - right) / 2, (bottom - top) / 2),
        SizeDelta = new(-left - right, -top - bottom),
    };

    /// <summary>Anchor and pivot in one: (1, 1) hangs the upper right corner on the parent's.</summary>
    public static RectShape At(float anchorX, float anchorY, float x, float y, float width, float height) => new()
    {
        AnchorMin = new(anchorX, anchorY),
        AnchorMax = new(anchorX, anchorY),
        Pivot = new(anchorX, anchorY),
        Position = new(x, y),
        SizeDelta = new(width, height),
    };

    public static RectShape Of(float width, float height) => At(0.5f, 0.5f, 0, 0, width, height);

    /// <summary>As wide as the parent, hung on its upper edge (1) or its lower one (0).</summary>
    public static RectShape Band(float anchorY, float y, float height, float margin = 0) => new()
    {
        AnchorMin = new(0, anchorY),
        AnchorMax = new(1, anchorY),
        Pivot = new(0.5f, anchorY),
        Position = new(0, y),
        SizeDelta = new(-2 * margin, height),
    };

    /// <summary>For what lies in a list without being a part of it, such as a background.</summary>
    public RectShape Free()
    {
        IsFree = true;
        return this;
    }

    /// <summary>Gives the rectangle this size whatever its anchors are.</summary>
    public void SetSize(Vector2 size) => SizeDelta += size - Size;

    /// <summary>World corners: lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        Vector2 min = Min, max = min + Size;
        corners[0] = _node!.ToWorld(new(min.X, min.Y, 0));
        corners[1] = _node.ToWorld(new(min.X, max.Y, 0));
        corners[2] = _node.ToWorld(new(max.X, max.Y, 0));
        corners[3] = _node.ToWorld(new(max.X, min.Y, 0));
    }

    internal void Own(Node node)
    {
        if (_node != null) throw new InvalidOperationException($"{node.Name} was given the rectangle of {_node.Name}.");
        _node = node;
    }

    internal Vector3 Resolve(RectShape? parent, Vector3 local)
    {
        if (parent == null)
        {
            _size = SizeDelta;
            return new(Position, local.Z);
        }
        Vector2 space = parent._size;
        _size = space * (AnchorMax - AnchorMin) + SizeDelta;
        Vector2 anchor = space * (AnchorMin + (AnchorMax - AnchorMin) * Pivot) - space * parent.Pivot;
        return new(anchor + Position, local.Z);
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        _node?.MarkMoved();
    }
}
