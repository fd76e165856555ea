using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>Carries a figure from pose to pose, softly.</summary>
internal sealed class ModelMotion(float clock)
{
    /// <summary>Changes of state are never harsher than this.</summary>
    private const float SoftestChange = 0.09f;

    private PoseMaker _maker = PoseLibrary.Find("");
    private string _state = "";
    private ModelPose _pose = new(), _former = new();
    private float _clock = clock, _wings, _tail, _fade, _fadeLength, _lastSeconds;

    public void Advance(float passed, string state, float seconds, float fade)
    {
        _clock += passed;
        if (state != _state || seconds < _lastSeconds)
        {
            if (state != _state) _maker = PoseLibrary.Find(state);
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
        (float open, float slant, float look) = EyesOf(expression);
        instance.Face = new(Math.Min(_pose.EyesOpen, open), _pose.EyeSlant + slant, _pose.EyeLook + look, 1);
    }

    private static (float Open, float Slant, float Look) EyesOf(Expression expression) => expression switch
    {
        Expression.Angry => (0.85f, 0.40f, 0),
        Expression.Fury => (0.72f, 0.62f, 0),
        Expression.Smile => (0.72f, -0.10f, 0),
        Expression.Happy => (0.16f, -0.18f, 0),
        Expression.Sleep => (0.08f, 0, 0),
        Expression.Disappoint => (0.62f, -0.38f, 0),
        Expression.LookLeft => (1, 0, -0.022f),
        Expression.LookRight => (1, 0, 0.022f),
        _ => (1, 0, 0),
    };
}
