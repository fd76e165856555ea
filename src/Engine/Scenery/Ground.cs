using System.Numerics;
using ROzuredura.Engine.Models;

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

    internal List<(PropLook Look, Matrix4x4 Place)> Props { get; } = [];

    protected internal override void WhenEnabled()
    {
        if (Props.Count == 0) PlantProps();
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

    /// <summary>Each thing keeps its distance from the ones before it, as far as there is room.</summary>
    private void PlantProps()
    {
        uint seed = Painting.Names.Hash(Look.Name) | 1;
        var taken = new List<Vector3>();
        foreach (PropGroup group in Look.Props)
        for (int i = 0; i < group.Count; i++)
        {
            if (group.LinesPath)
            {
                int side = i % 2 * 2 - 1;
                taken.Add(new(side * group.Distance.At(Chance()), 0, (i / 2 + 0.5f) * Period * 2 / group.Count));
                Props.Add((group.Look, Matrix4x4.CreateScale(group.Size.At(Chance())) * Matrix4x4.CreateRotationY(side * MathF.PI / 2) * Matrix4x4.CreateTranslation(taken[^1])));
                continue;
            }
            Vector3 best = default;
            float most = -1;
            for (int attempt = 0; attempt < 12; attempt++)
            {
                var place = new Vector3(group.Distance.At(Chance()) * (i % 2 == 0 ? 1 : -1), 0, Chance() * Period);
                float room = taken.Count == 0 ? 1 : taken.Min(other => Distance(place, other));
                if (room > most) (best, most) = (place, room);
            }
            taken.Add(best);
            Props.Add((group.Look, Matrix4x4.CreateScale(group.Size.At(Chance())) * Matrix4x4.CreateRotationY(group.FacesPath ? (Chance() - 0.5f) * 0.5f : Chance() * MathF.Tau) * Matrix4x4.CreateTranslation(best)));
        }

        float Chance()
        {
            seed = seed * 1664525 + 1013904223;
            return (seed >> 8) / 16777216f;
        }

        static float Distance(Vector3 a, Vector3 b)
        {
            float along = MathF.Abs(a.Z - b.Z);
            return new Vector2(a.X - b.X, Math.Min(along, Period - along)).Length();
        }
    }
}
