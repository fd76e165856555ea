/*
 * Creates, moves and removes particles in an array that the drawing half of the class reads. Play
 * starts emission and adds the burst; EachFrame then calls Advance, which adds what is due and
 * ages and moves everything alive. WhenEnabled puts the system into the display's list of world
 * pictures unless a canvas lies above it, and WhenDisabled takes it out and clears it. Random
 * values come from a seed of its own.
 */
using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

/// <summary>Sparks, smoke, petals. In a canvas it is painted in its place there, elsewhere in the world.</summary>
public sealed partial class ParticleSystem : Graphic
{
    /// <summary>
    /// The first _count entries are alive, in no lasting order; the rest is room to reuse.
    /// </summary>
    private Particle[] _particles = [];
    private LinkedListNode<IWorldPicture>? _place;
    private Sprite? _sprite;
    private float _due, _playTime;
    private int _count;
    private uint _seed;

    public ParticleSystem() => catchesTouches = false;

    /// <summary>
    /// Setting a look drops the cached sprite, so that the next drawing finds the one the new look
    /// names.
    /// </summary>
    public ParticleLook Look { get; set => (field, _sprite) = (value, null); } = new();

    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Multiplies the length of stretched particles.</summary>
    public float LengthScale { get; set; } = 1;

    /// <summary>Runs on while the game stands still.</summary>
    public bool UsesRealTime { get; set; }

    public bool IsEmitting { get; private set; }
    public bool IsAlive => IsEmitting || _count > 0;

    /// <summary>Those that live, to be read and changed.</summary>
    public Span<Particle> Particles => _particles.AsSpan(0, _count);

    public void Play(bool withChildren = true)
    {
        IsEmitting = true;
        _playTime = _due = 0;
        Emit(Look.Burst);
        if (withChildren) ForChildren(static system => system.Play());
    }

    /// <summary>What flies already lives on, unless it is cleared.</summary>
    public void Stop(bool withChildren = true, bool clear = false)
    {
        IsEmitting = false;
        if (clear) _count = 0;
        if (withChildren) ForChildren(clear ? static system => system.Stop(clear: true) : static system => system.Stop());
    }

    public void Emit(int count)
    {
        for (int i = 0; i < count; i++) Add();
    }

    /// <summary>Lets so many seconds pass at once.</summary>
    public void Simulate(float seconds)
    {
        const float step = 1 / 30f;
        // Long spans are cut up so that gravity and drag act in small steps: 0.05 seconds become
        // 1/30 and then 1/60.
        for (; seconds > 0; seconds -= step) Advance(Math.Min(seconds, step));
    }

    protected internal override void WhenEnabled()
    {
        // The generator would never leave a seed of 0, so 0 marks one not yet set. The sibling
        // index gives neighbours different rows.
        if (_seed == 0) _seed = 0x9E3779B9 + (uint)Node.SiblingIndex * 0x85EBCA6B;
        if (Node.GetInParents<Canvas>() == null) Node.Stage.Display.Pictures.AddLast(_place ??= new LinkedListNode<IWorldPicture>(new ParticlePicture(this)));
        // Child systems are left out, as each has its own WhenEnabled and PlaysOnEnable.
        if (PlaysOnEnable) Play(withChildren: false);
    }

    protected internal override void WhenDisabled()
    {
        Stop(withChildren: false, clear: true);
        _place?.List?.Remove(_place);
    }

    protected internal override void EachFrame() => Advance(UsesRealTime ? Node.Stage.Time.RealDelta : Node.Stage.Time.Delta);

    private void Advance(float seconds)
    {
        if (seconds <= 0) return;
        if (IsEmitting)
        {
            _playTime += seconds;
            _due += seconds * Look.Rate;
            // The fraction left in _due carries over. At a rate of 20 and frames of 1/30 second,
            // the first frame reaches 0.67 and adds none; the second reaches 1.33, adds one and
            // keeps 0.33.
            for (; _due >= 1; _due--) Add();
            // Without a rate only the burst is sent, so emission ends at the first step and
            // IsAlive depends on the particles left.
            if (Look.Duration > 0 && _playTime >= Look.Duration || Look.Rate <= 0) IsEmitting = false;
        }
        // Drag 2 over 0.1 seconds keeps 0.8 of the speed. The floor of 0 stops a long step from
        // reversing the flight.
        float kept = Math.Max(0, 1 - Look.Drag * seconds);
        for (int i = 0; i < _count; i++)
        {
            ref Particle particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                // The last live particle fills the gap, and stepping i back lets it have its own
                // turn in this pass.
                particle = _particles[--_count];
                i--;
                continue;
            }
            particle.Velocity.Y -= Look.Gravity * seconds;
            particle.Velocity *= kept;
            particle.Position += particle.Velocity * seconds;
            particle.Turn += particle.Spin * seconds;
        }
    }

    private void Add()
    {
        // Room grows from 16 by doubling. Resizing replaces the array, so a Particles span taken
        // earlier no longer shows the live ones.
        if (_count == _particles.Length) Array.Resize(ref _particles, Math.Max(16, _count * 2));
        Vector3 place = Look.Area * new Vector3(Chance() * 2 - 1, Chance() * 2 - 1, Chance() * 2 - 1);
        Vector3 velocity = PickDirection() * Look.Speed.At(Chance());
        if (!IsLocal)
        {
            place = Node.ToWorld(place);
            velocity = Vector3.Transform(velocity, Node.Rotation) * Node.LossyScale.X;
        }
        _particles[_count++] = new Particle
        {
            Position = place,
            Velocity = velocity,
            Life = Look.Life.At(Chance()),
            Size = Look.Size.At(Chance()),
            Turn = Look.Spin == default ? 0 : Chance(),
            Spin = Look.Spin.At(Chance()),
            Alpha = 1,
        };
    }

    /// <summary>
    /// _place is set only outside a canvas. There, unattached particles are stored in world space
    /// and stay behind when the node moves.
    /// </summary>
    private bool IsLocal => Look.IsAttached || _place == null;

    private Vector3 PickDirection()
    {
        // Drawing the cosine evenly spreads directions evenly over the cap of the sphere. Spread
        // 180 gives -1 to 1, the whole sphere; spread 0 gives 1, straight ahead.
        float lowest = MathF.Cos(Look.Spread * MathF.PI / 180), up = lowest + (1 - lowest) * Chance();
        (float sin, float cos) = MathF.SinCos(Chance() * MathF.Tau);
        float aside = MathF.Sqrt(Math.Max(0, 1 - up * up));
        Vector3 forward = Vector3.Normalize(Look.Direction);
        // A cross product with a nearly parallel axis would be close to zero, so steep directions
        // use X instead of Y.
        Vector3 side = Vector3.Normalize(Vector3.Cross(MathF.Abs(forward.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, forward));
        return forward * up + (side * cos + Vector3.Cross(forward, side) * sin) * aside;
    }

    /// <summary>From 0 to 1, the same row of numbers in every run, but not the one of its neighbours.</summary>
    private float Chance()
    {
        _seed ^= _seed << 13;
        _seed ^= _seed >> 17;
        _seed ^= _seed << 5;
        // The upper 24 bits fit a float exactly, so the result stays below 1.
        return (_seed >> 8) / 16777216f;
    }

    private void ForChildren(Action<ParticleSystem> call)
    {
        foreach (Node child in Node.Children) Visit(child, call);

        static void Visit(Node node, Action<ParticleSystem> call)
        {
            // The walk ends at a running system because the call passes on to that one's children
            // itself; going deeper here would reach them twice.
            if (node.Get<ParticleSystem>() is { IsRunning: true } system)
            {
                call(system);
                return;
            }
            foreach (Node child in node.Children) Visit(child, call);
        }
    }
}
