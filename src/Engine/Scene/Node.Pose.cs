/*
 * Keeps a node's local pose and works out the world pose only when asked. Setters call MarkMoved,
 * which drops what was computed here and below. A read goes through Place, which settles
 * rectangles from the root down, and World then combines the parent's pose with the local values.
 * With a Rect, _localPosition is itself a result, computed from the rectangle and its parent's.
 */
using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>x points right, y up and z away from the camera.</summary>
public sealed partial class Node
{
    private Vector3 _localPosition;
    private WorldPose? _world;
    private bool _isPlaced;

    public Vector3 LocalPosition
    {
        get
        {
            Place();
            return _localPosition;
        }
        set
        {
            // With a Rect the stored position may be out of date here, so comparing with it would
            // prove nothing.
            if (Rect == null && value == _localPosition) return;
            if (Rect != null)
            {
                // The move is measured from the settled place: from (10, 0) to (15, 0) adds (5, 0)
                // to Rect.Position, whatever the anchors are.
                Place();
                Rect.Position += new Vector2(value.X - _localPosition.X, value.Y - _localPosition.Y);
            }
            // With a Rect only z lasts, because Resolve computes x and y again and passes z
            // through.
            _localPosition = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            MarkMoved();
        }
    } = Quaternion.Identity;

    public Vector3 LocalScale
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            MarkMoved();
        }
    } = Vector3.One;

    public Vector3 Position
    {
        get => World.Position;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => World.Rotation;
        set => LocalRotation = Parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    public Vector3 LossyScale => World.Scale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorld(Vector3 local) => World.ToWorld(local);

    public Vector3 ToLocal(Vector3 world) => World.ToLocal(world);

    /// <summary>A size or a place above has changed: everything below is computed again when next asked for.</summary>
    internal void MarkMoved()
    {
        // Place settles parents first, so below an unplaced node nothing is placed and the walk
        // can end here.
        if (!_isPlaced) return;
        _isPlaced = false;
        _world?.IsKnown = false;
        foreach (Node child in _children) child.MarkMoved();
    }

    /// <summary>Made when first asked for: nearly no object of the interface ever is.</summary>
    private WorldPose World
    {
        get
        {
            WorldPose pose = _world ??= new();
            if (pose.IsKnown) return pose;
            Place();
            if (Parent == null) pose.Set(_localPosition, LocalRotation, LocalScale);
            else pose.Set(Parent.World, _localPosition, LocalRotation, LocalScale);
            return pose;
        }
    }

    private void SetWorldPose(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Vector3 above = Parent?.LossyScale ?? Vector3.One;
        LocalScale = WorldPose.Divide(scale, above);
        Rotation = rotation;
        Position = position;
    }

    /// <summary>Settles where the rectangle lies in its parent's, and with it all above.</summary>
    private void Place()
    {
        if (_isPlaced) return;
        // Resolve reads the size of the parent's rectangle, which the parent's own Place has to
        // set first.
        Parent?.Place();
        if (Rect != null) _localPosition = Rect.Resolve(Parent?.Rect, _localPosition);
        _isPlaced = true;
    }
}
