namespace ROzuredura.Engine;

/// <summary>
/// Remembers what is played and set, with or without art. States and values move what a template hangs on them:
/// a pose gets how far its state has come, from 0 to 1.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, AnimationState> _states = new(StringComparer.Ordinal);
    private readonly Dictionary<string, int> _values = new(StringComparer.Ordinal);
    private readonly List<Blend> _blends = [];
    private AnimationState? _playing;

    /// <summary>The state played last.</summary>
    public string State { get; private set; } = "";

    /// <summary>Seconds since the state began.</summary>
    public double StateTime { get; private set; }

    /// <summary>How long the state before this one still mixes in.</summary>
    public float FadeTime { get; private set; }

    public float Speed { get; set; } = 1;

    /// <summary>Interfaces keep moving while the game stands still.</summary>
    public bool UsesRealTime { get; set; }

    /// <summary>Played whenever the object appears.</summary>
    public string? StateOnEnable { get; set; }

    /// <summary>Raised when a state is played, triggers included.</summary>
    public event Action<string>? Played;

    public Animator AddState(string name, float seconds, Action<float> pose, bool loops = false, string? next = null)
    {
        _states[name] = new(name, seconds, pose, loops, next);
        return this;
    }

    /// <summary>The pose follows a yes-or-no value and takes this long from one end to the other.</summary>
    public Animator AddBlend(string name, float seconds, Action<float> pose)
    {
        _blends.Add(new Blend(name, seconds, pose));
        return this;
    }

    /// <summary>Plays the state from its start, or from a fraction of its length.</summary>
    public void Play(string state, float fraction = 0) => CrossFade(state, 0, fraction);

    public void CrossFade(string state, float seconds, float fraction = 0)
    {
        State = state;
        _playing = _states.GetValueOrDefault(state);
        StateTime = fraction * (_playing?.Seconds ?? 1);
        FadeTime = seconds;
        Played?.Invoke(state);
    }

    /// <summary>Moves on by so many seconds; 0 shows at once what was played and set.</summary>
    public void Advance(float seconds)
    {
        StateTime += seconds;
        FadeTime = Math.Max(0, FadeTime - seconds);
        if (_playing is { } playing)
        {
            bool isOver = !playing.Loops && StateTime >= playing.Seconds;
            double part = playing.Seconds <= 0 ? 1 : StateTime / playing.Seconds;
            playing.Pose(isOver ? 1 : (float)(playing.Loops ? part - Math.Floor(part) : part));
            if (isOver && _playing == playing)
            {
                _playing = null;
                if (playing.Next != null) Play(playing.Next);
            }
        }
        foreach (Blend blend in _blends) blend.Follow(GetBool(blend.Name), seconds);
    }

    public void SetBool(string name, bool on) => SetInt(name, on ? 1 : 0);

    public bool GetBool(string name) => GetInt(name) != 0;

    public void SetInt(string name, int value) => _values[name] = value;

    public int GetInt(string name) => _values.GetValueOrDefault(name);

    /// <summary>A trigger plays the state of its name.</summary>
    public void SetTrigger(string name) => Play(name);

    protected internal override void WhenEnabled()
    {
        if (StateOnEnable != null) Play(StateOnEnable);
        Advance(0);
    }

    protected internal override void EachFrame()
    {
        StageTime time = Node.Stage.Time;
        Advance((UsesRealTime ? time.RealDelta : time.Delta) * Speed);
    }

    private sealed record AnimationState(string Name, float Seconds, Action<float> Pose, bool Loops, string? Next);

    private sealed class Blend(string name, float seconds, Action<float> pose)
    {
        private float _part = -1;

        public string Name => name;

        public void Follow(bool on, float passed)
        {
            float target = on ? 1 : 0;
            if (_part == target) return;
            float step = seconds <= 0 || _part < 0 ? 1 : passed / seconds;
            _part = _part < target ? Math.Min(target, Math.Max(0, _part) + step) : Math.Max(target, _part - step);
            pose(_part);
        }
    }
}
