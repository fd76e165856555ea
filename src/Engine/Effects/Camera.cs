using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>
/// Looks along its node's z axis. Viewport places go from (0, 0) at the
/// lower left to (1, 1); screen places count pixels from there.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>The upright angle of view in degrees.</summary>
    public float FieldOfView { get; set; } = 24;

    public float NearClip { get; set; } = 0.3f;
    public float FarClip { get; set; } = 100;

    /// <summary>Cameras and canvases are drawn from the lowest to the highest.</summary>
    public int Order { get; set; }

    /// <summary>The one camera through which the player watches the world.</summary>
    public bool IsMain { get; set; }

    /// <summary>One bit for each layer that it sees.</summary>
    public uint LayerMask { get; set; } = uint.MaxValue;

    /// <summary>The height at which shadows of all that it sees fall. Without one they fall on the ground in its sight.</summary>
    public float? ShadowFloor { get; set; }

    /// <summary>The part of the screen it fills.</summary>
    public Vector2 ViewportMin { get; set; }

    public Vector2 ViewportMax { get; set; } = Vector2.One;

    public bool Sees(int layer) => layer is >= 0 and < 32 && (LayerMask >> layer & 1) != 0;

    /// <summary>x and y in the viewport, z the distance along the camera's axis.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        Vector3 seen = Vector3.Transform(world, View);
        Vector2 reach = Reach * seen.Z;
        return new(0.5f + seen.X / (2 * reach.X), 0.5f + seen.Y / (2 * reach.Y), seen.Z);
    }

    public Vector3 ToScreen(Vector3 world)
    {
        Vector3 viewport = ToViewport(world);
        Vector2 place = (ViewportMin + (ViewportMax - ViewportMin) * new Vector2(viewport.X, viewport.Y)) * Screen;
        return new(place, viewport.Z);
    }

    public Vector2 ScreenToViewport(Vector2 screen) => (screen / Screen - ViewportMin) / (ViewportMax - ViewportMin);

    /// <summary>The world place seen at a viewport place, this far along the camera's axis.</summary>
    public Vector3 ToWorld(Vector2 viewport, float depth)
    {
        Vector2 seen = (viewport * 2 - Vector2.One) * Reach * depth;
        return Node.Position + Vector3.Transform(new(seen, depth), Node.Rotation);
    }

    /// <summary>Where the line of sight through a screen place meets a plane; none when it never does.</summary>
    public Vector3? OnPlane(Vector2 screen, Plane plane)
    {
        Vector3 start = Node.Position, direction = ToWorld(ScreenToViewport(screen), 1) - start;
        float approach = Vector3.Dot(plane.Normal, direction);
        float distance = -Plane.DotCoordinate(plane, start) / approach;
        return MathF.Abs(approach) < 1e-6f || distance < 0 ? null : start + direction * distance;
    }

    internal Matrix4x4 View => Matrix4x4.CreateLookToLeftHanded(Node.Position, Node.Forward, Node.Up);

    internal Matrix4x4 Projection =>
        Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, Aspect, NearClip, FarClip);

    protected internal override void WhenEnabled() => Node.Stage.Display.Add(this);

    protected internal override void WhenDisabled() => Node.Stage.Display.Remove(this);

    private Vector2 Screen => Node.Stage.Display.Size;

    private float Aspect
    {
        get
        {
            Vector2 size = (ViewportMax - ViewportMin) * Screen;
            return size.X / Math.Max(1, size.Y);
        }
    }

    /// <summary>Half of what is seen at distance 1.</summary>
    private Vector2 Reach
    {
        get
        {
            float up = MathF.Tan(FieldOfView * MathF.PI / 360);
            return new(up * Aspect, up);
        }
    }
}
