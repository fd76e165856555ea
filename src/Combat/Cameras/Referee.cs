namespace ROzuredura;

/// <summary>
/// Shots hit what they cover in the player's sight, and who stands far back is covered longer and sooner. A fight between equals is therefore
/// judged from straight above, where neither side is nearer.
/// </summary>
public sealed class Referee : Component
{
    private const float Height = 200, FieldOfView = 13;

    private static readonly HostStatic<Referee?> _instance = new(static () => null);

    private readonly Camera _eye = new() { Enabled = false, FieldOfView = FieldOfView };

    /// <summary>The camera before which shots and parts meet.</summary>
    public static Camera? Eye => _instance.Value is { IsRunning: true } referee ? referee._eye : JCamera.CachedMainCamera;

    protected override void WhenCreated()
    {
        var seat = new Node("Referee", position: new(0, Height, 0)) { _eye };
        seat.LocalRotation = Turn.FromDegrees(new Vector3(90, 0, 0));
        Node.Add(seat);
        _instance.Value = this;
    }

    protected override void WhenDestroyed()
    {
        if (_instance.Value == this) _instance.Value = null;
    }
}
