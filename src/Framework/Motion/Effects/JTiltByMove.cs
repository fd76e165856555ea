/*
 * Measures how far the node moved in each frame, averages the recent ways and turns the node
 * towards a tilt for that average at a limited speed. Aim sets a new target only when the way
 * differs from the average; the turning goes on every frame.
 */
namespace ROzuredura;

/// <summary>Banks into the way that its object takes.</summary>
public sealed class JTiltByMove : Component
{
    public int frameCountForAverage = 5;

    /// <summary>A slower way, by frame, tilts nothing.</summary>
    public Vector3 threshold = new(0.2f);
    public Vector3 angle = new(30, 0, 30);

    /// <summary>In degrees a second.</summary>
    public float tiltSpeed = 100;
    public bool useLocal = true;

    private readonly Queue<Vector3> _directionQueue = [];
    private Vector3 _averageDirection, _currPosition;
    private Quaternion _targetRotation = Quaternion.Identity;

    /// <summary>
    /// Otherwise the first way would be measured from zero.
    /// </summary>
    protected override void WhenFirstFrame() => _currPosition = Node.Position;

    protected override void EachFrame()
    {
        Vector3 way = Node.Position - _currPosition;
        _currPosition = Node.Position;
        if (way != _averageDirection) Aim(way);
        float most = tiltSpeed * Node.Stage.Time.Delta;
        if (useLocal) Node.LocalRotation = Turn.Toward(Node.LocalRotation, _targetRotation, most);
        else Node.Rotation = Turn.Toward(Node.Rotation, _targetRotation, most);
    }

    /// <summary>
    /// After a single way of 1 along X, standing still gives averages of 0.5, 0.33, 0.25 and 0.2;
    /// the last no longer exceeds a threshold of 0.2, so the target is level again.
    /// </summary>
    private void Aim(Vector3 p_Way)
    {
        _directionQueue.Enqueue(p_Way);
        if (_directionQueue.Count > frameCountForAverage) _directionQueue.Dequeue();
        _averageDirection = Vector3.Zero;
        foreach (Vector3 way in _directionQueue) _averageDirection += way / _directionQueue.Count;
        // A way along Z tips the node about X, and a way along X rolls it about Z with the
        // opposite sign.
        float x = MathF.Abs(_averageDirection.Z) > threshold.Z ? MathF.Sign(_averageDirection.Z) * angle.X : 0;
        float z = MathF.Abs(_averageDirection.X) > threshold.X ? -MathF.Sign(_averageDirection.X) * angle.Z : 0;
        _targetRotation = Turn.FromDegrees(new(x, 0, z));
    }
}
