using System.Numerics;
using ROzuredura.Engine.Scenery;

namespace ROzuredura.Engine;

/// <summary>
/// A place: sky, a path that never ends towards z, what grows beside it, and its light. It repeats every 20 units,
/// so a camera that has travelled so far may jump back unseen.
/// </summary>
public sealed class Ground : Component
{
    public const float Period = 20;

    private Node? _weather;

    public GroundLook Look { get; set; } = GroundLook.MeadowIsle;

    /// <summary>The part of the picture's height at which the ground ends and the sky begins.</summary>
    public float Horizon { get; set; } = 0.84f;

    /// <summary>False where somebody else is the large thing of the picture.</summary>
    public bool HasLandmark { get; set; } = true;

    internal List<(PropLook Look, Matrix4x4 Place)> Props { get; private set; } = [];

    /// <summary>On every further piece of land beside the one with the path.</summary>
    internal List<(PropLook Look, Matrix4x4 Place)> PropsBeyond => field ??= Planting.Beyond(Look);

    protected internal override void WhenEnabled()
    {
        if (Props.Count == 0) Props = Planting.Of(Look);
        Node.Stage.Display.Light = Look.Light;
        Node.Stage.Display.Grounds.Add(this);
        if (_weather != null || Look.Weather is not { } weather) return;
        Node.Add(_weather = new Node("Weather", layer: Node.Layer) { new ParticleSystem { Look = weather } });
    }

    /// <summary>The weather is where somebody looks. It jumps along with a camera that begins its way anew.</summary>
    protected internal override void EachLateFrame()
    {
        if (_weather?.Get<ParticleSystem>() is not { } weather || FindSight() is not { } place) return;
        float jump = place.Z - _weather.Position.Z;
        if (MathF.Abs(jump) > Period / 2)
            foreach (ref Particle particle in weather.Particles) particle.Position.Z += jump;
        _weather.Position = place + Vector3.UnitY;
    }

    protected internal override void WhenDisabled() => Node.Stage.Display.Grounds.Remove(this);

    private Vector3? FindSight()
    {
        Display display = Node.Stage.Display;
        for (int i = 0; i < display.Cameras.Count; i++)
            if (display.Cameras[i].Sees(Node.Layer)) return display.Cameras[i].OnPlane(display.Size / 2, new Plane(Vector3.UnitY, -Node.Position.Y));
        return null;
    }
}
