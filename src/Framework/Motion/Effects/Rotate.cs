/*
 * Takes the node's rotation in degrees once at the start, then adds 100 per second to Y and writes
 * it back.
 */
namespace ROzuredura;

/// <summary>Spins about the upright axis.</summary>
public sealed class Rotate : Component
{
    private const float DegreesPerSecond = 100;

    public Vector3 angle;

    protected override void WhenFirstFrame() => angle = Turn.ToDegrees(Node.Rotation);

    protected override void EachFrame()
    {
        angle.Y += DegreesPerSecond * Node.Stage.Time.Delta;
        Node.Rotation = Turn.FromDegrees(angle);
    }
}
