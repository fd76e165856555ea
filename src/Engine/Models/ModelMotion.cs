using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Carries a figure from pose to pose, softly.</summary>
internal sealed class ModelMotion(float clock)
{
    /// <summary>Changes of state are never harsher than this.</summary>
    private const float SoftestChange = 0.09f;

    /// <summary>By then every sway is back where it began. A sum that only grew would swallow the short steps of a frame in a few days.</summary>
    private const float Round = 600 * MathF.Tau;

    private PoseMaker? _maker;
    private string _state = "";
    private ModelPose _pose = new(), _former = new();
    private float _clock = clock, _wings, _tail, _fade, _fadeLength, _lastSeconds;

    public void Advance(float passed, ModelLook? look, string state, float seconds, float fade)
    {
        _clock += passed;
        bool isRoundOver = _clock >= Round;
        _clock %= Round;
        if (state != _state || seconds < _lastSeconds || _maker == null || isRoundOver)
        {
            if (state != _state || _maker == null) _maker = PoseLibrary.Find(state, look is CreatureLook { IsThing: true });
            (_state, _former) = (state, _pose);
            _fade = _fadeLength = Math.Max(fade, SoftestChange);
        }
        _lastSeconds = seconds;
        _pose = new ModelPose();
        _maker(ref _pose, seconds, _clock);
        _wings = (_wings + passed * _pose.WingRate) % MathF.Tau;
        _tail = (_tail + passed * _pose.TailRate) % MathF.Tau;
        if (_fade <= 0) return;
        _fade -= passed;
        _pose = ModelPose.Mix(_pose, _former, Math.Max(0, _fade / _fadeLength));
    }

    /// <summary>Everything about a figure but its colours and its light.</summary>
    public void Describe(ref FigureInstance instance, in Matrix4x4 place, Expression expression = Expression.Normal)
    {
        instance.SetPlace(_pose.Place(place));
        instance.Wings = new(_pose.WingLift, _pose.WingBeat, _wings, _pose.TailSway);
        instance.Limbs = new(_tail, _pose.HeadPitch, _pose.HeadRoll, _pose.Step);
        FaceOf face = FaceOf.Find(expression);
        float open = Math.Min(_pose.EyesOpen, face.Open);
        instance.Face = new(open, _pose.EyeSlant + face.Slant, _pose.EyeLook + face.Look, 1);
        instance.SetLife(Math.Max(_pose.Mouth, face.Mouth), _pose.EyeArch + face.Arch, _clock * 0.5f % MathF.Tau);
    }
}
