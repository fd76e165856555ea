using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>The root of an interface. It covers the window, or hangs in the world like a sign when its template says so.</summary>
public sealed class Canvas : Component, ICanvasPainter
{
    /// <summary>Higher is drawn later. With a camera it counts from the camera's own order.</summary>
    public int order { get; set; }

    /// <summary>
    /// The canvas fills this camera's view at the plane distance, so that places
    /// in the interface can be compared with places in the world.
    /// </summary>
    public Camera? camera { get; set; }

    public float planeDistance { get; set; } = 10;

    /// <summary>The canvas keeps the place, the size and the turn of its object in the world.</summary>
    public bool isInWorld { get; set; }

    /// <summary>Canvas units in a world unit.</summary>
    public float referencePixelsPerUnit => 1 / Math.Max(1e-6f, Node.LossyScale.X);

    /// <summary>The outermost canvas that this one lies in; mostly itself.</summary>
    public Canvas Root => Node.Parent?.GetInParents<Canvas>()?.Root ?? this;

    public int Order => (camera?.Order ?? 0) + order;

    /// <summary>A canvas inside another one is drawn in its place there, unless its order says otherwise.</summary>
    internal bool IsApart => Node.Parent?.GetInParents<Canvas>() is not { IsRunning: true } outer || outer.Order != Order;

    private bool IsRoot => Root == this;

    /// <summary>From the object's own units to pixels.</summary>
    internal Matrix3x2 ToPixels
    {
        get
        {
            if (!IsRoot) return Node.ToMatrix() * Node.Parent!.MatrixToPixels();
            if (isInWorld) return Project();
            float scale = Node.Stage.Canvases.PixelsPerUnit;
            Vector2 corner = -(Node.Rect?.Min ?? default) * scale;
            return new(scale, 0, 0, scale, corner.X, corner.Y);
        }
    }

    /// <summary>A place on the screen, in the units of this object.</summary>
    public Vector2 FromScreen(Vector2 pixels) => Node.FromScreen(pixels);

    public void Paint(Painter painter)
    {
        if (IsApart) CanvasWalk.Draw(this, painter);
    }

    protected internal override void WhenCreated() => Fit();

    protected internal override void WhenEnabled()
    {
        Fit();
        Node.Stage.Canvases.Add(this);
    }

    protected internal override void WhenDisabled() => Node.Stage.Canvases.Remove(this);

    internal void Fit()
    {
        if (isInWorld || Node.Rect is not { } rect || !IsRoot) return;
        Vector2 size = Node.Stage.Canvases.Size;
        rect.SizeDelta = size;
        if (camera is not { } eye || !eye.Exists()) return;
        Vector3 middle = eye.ToWorld(new(0.5f), planeDistance), edge = eye.ToWorld(new(0.5f, 1), planeDistance);
        float scale = Vector3.Distance(middle, edge) * 2 / size.Y;
        if (Node.Position != middle) Node.Position = middle;
        if (Node.Rotation != eye.Node.Rotation) Node.Rotation = eye.Node.Rotation;
        if (Node.LocalScale.X != scale) Node.LocalScale = new(scale);
    }

    private Matrix3x2 Project()
    {
        if (camera is not { } eye) return default;
        Vector3 origin = eye.ToScreen(Node.Position);
        Vector3 right = eye.ToScreen(Node.ToWorld(Vector3.UnitX));
        Vector3 up = eye.ToScreen(Node.ToWorld(Vector3.UnitY));
        return origin.Z <= eye.NearClip ? default : new(right.X - origin.X, right.Y - origin.Y, up.X - origin.X, up.Y - origin.Y, origin.X, origin.Y);
    }
}
