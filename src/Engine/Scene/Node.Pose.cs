using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>x points right, y up and z away from the camera.</summary>
public sealed partial class Node
{
    private Vector3 _localPosition, _position, _scale = Vector3.One;
    private Quaternion _rotation = Quaternion.Identity;
    private bool _isPoseKnown;

    public Vector3 LocalPosition
    {
        get
        {
            if (Rect != null) Refresh();
            return _localPosition;
        }
        set
        {
            if (Rect != null)
            {
                Refresh();
                Rect.Position += new Vector2(value.X - _localPosition.X, value.Y - _localPosition.Y);
            }
            _localPosition = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    } = Quaternion.Identity;

    public Vector3 LocalScale
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    } = Vector3.One;

    public Vector3 Position
    {
        get
        {
            Refresh();
            return _position;
        }
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return _rotation;
        }
        set => LocalRotation = Parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    public Vector3 LossyScale
    {
        get
        {
            Refresh();
            return _scale;
        }
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorld(Vector3 local)
    {
        Refresh();
        return _position + Vector3.Transform(local * _scale, _rotation);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Refresh();
        Vector3 turned = Vector3.Transform(world - _position, Quaternion.Inverse(_rotation));
        return new(Divide(turned.X, _scale.X), Divide(turned.Y, _scale.Y), Divide(turned.Z, _scale.Z));

        static float Divide(float value, float by) => by == 0 ? 0 : value / by;
    }

    /// <summary>A size or a place above has changed: everything below is computed again when next asked for.</summary>
    internal void MarkMoved()
    {
        if (!_isPoseKnown) return;
        _isPoseKnown = false;
        foreach (Node child in _children) child.MarkMoved();
    }

    private void SetWorldPose(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        Vector3 above = Parent?.LossyScale ?? Vector3.One;
        LocalScale = new(above.X == 0 ? 0 : scale.X / above.X, above.Y == 0 ? 0 : scale.Y / above.Y, above.Z == 0 ? 0 : scale.Z / above.Z);
        Rotation = rotation;
        Position = position;
    }

    private void Refresh()
    {
        if (_isPoseKnown) return;
        Parent?.Refresh();
        if (Rect != null) _localPosition = Rect.Resolve(Parent?.Rect, _localPosition);
        if (Parent == null)
        {
            _position = _localPosition;
            _rotation = LocalRotation;
            _scale = LocalScale;
        }
        else
        {
            _position = Parent._position + Vector3.Transform(_localPosition * Parent._scale, Parent._rotation);
            _rotation = Parent._rotation * LocalRotation;
            _scale = Parent._scale * LocalScale;
        }
        _isPoseKnown = true;
    }
}
