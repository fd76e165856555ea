using System.Numerics;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

/// <summary>A drawn figure that looks along its node's z axis. An animator on its node or above sets it in motion: idle, walk, fly, attack, hit, die, sleep, happy.</summary>
public sealed class Model : Component
{
    /// <summary>Changes of state are never harsher than this.</summary>
    private const float SoftestChange = 0.09f;

    private Animator? _animator;
    private PoseMaker _maker = PoseLibrary.Find("");
    private string _state = "";
    private ModelPose _pose = new(), _former = new();
    private float _clock, _wings, _tail, _fade, _fadeLength, _lastStateTime;

    public ModelLook Look { get; set; } = new DragonLook();

    /// <summary>Light added to the whole figure, as when it is hit.</summary>
    public float Flash { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>How much of the figure has crumbled away, from 0 to 1.</summary>
    public float Dissolve { get; set; }

    public Color Tint { get; set; } = Color.White;
    public bool CastsShadow { get; set; } = true;

    internal Figure? Figure { get; set; }
    internal ModelLook? FigureLook { get; set; }

    protected internal override void WhenEnabled()
    {
        _animator = Node.GetInParents<Animator>();
        _clock = NextPhase();
        Node.Stage.Display.Add(this);
    }

    protected internal override void WhenDisabled() => Node.Stage.Display.Remove(this);

    protected internal override void EachLateFrame()
    {
        StageTime time = Node.Stage.Time;
        float passed = (_animator?.UsesRealTime == true ? time.RealDelta : time.Delta) * (_animator?.Speed ?? 1);
        _clock += passed;
        Follow(passed);
        _wings = (_wings + passed * _pose.WingRate) % MathF.Tau;
        _tail = (_tail + passed * _pose.TailRate) % MathF.Tau;
    }

    internal void Describe(ref FigureInstance instance)
    {
        instance.SetPlace(_pose.Place(Matrix4x4.CreateScale(Node.LossyScale * Look.Size) * Matrix4x4.CreateFromQuaternion(Node.Rotation) * Matrix4x4.CreateTranslation(Node.Position)));
        instance.Wings = new(_pose.WingLift, _pose.WingBeat, _wings, _pose.TailSway);
        instance.Limbs = new(_tail, _pose.HeadPitch, _pose.HeadRoll, _pose.Step);
        instance.Face = new(_pose.EyesOpen, _pose.EyeSlant, _pose.EyeLook, 1);
        instance.Light = new(Flash, Look.Glow, Dissolve, Alpha);
        instance.SetColors(Look, Tint.Rgb);
    }

    private void Follow(float passed)
    {
        string state = _animator?.State ?? "";
        float seconds = _animator?.StateTime ?? _clock;
        if (state != _state || seconds < _lastStateTime)
        {
            if (state != _state) _maker = PoseLibrary.Find(state);
            (_state, _former) = (state, _pose);
            _fade = _fadeLength = Math.Max(_animator?.FadeTime ?? 0, SoftestChange);
        }
        _lastStateTime = seconds;
        _pose = new ModelPose();
        _maker(ref _pose, seconds, _clock);
        if (_fade <= 0) return;
        _fade -= passed;
        _pose = ModelPose.Mix(_pose, _former, Math.Max(0, _fade / _fadeLength));
    }

    /// <summary>Neighbours do not breathe in step.</summary>
    private float NextPhase()
    {
        Vector3 place = Node.Position;
        return MathF.Abs(place.X * 3.7f + place.Z * 5.3f + Node.Stage.Display.Models.Count * 1.7f) % 9;
    }
}
