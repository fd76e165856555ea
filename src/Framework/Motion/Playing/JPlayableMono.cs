namespace ROzuredura;

public abstract class JPlayableMono : Component, IPlayable
{
    public bool playOnEnable;

    /// <summary>An owner starts it instead.</summary>
    public bool dontUsePlayOnEnable;
    public string whoDisablePlayOnEnable = "";
    public bool dontStopOnEnable;
    public bool unscaledTime;

    public bool IsPlaying { get; protected set; }

    /// <summary>Its way is given by the places of other objects, so these must stand before it is played.</summary>
    public virtual bool IsDependOnOthersPosition => false;

    protected double CurrentTime => unscaledTime ? Node.Stage.Time.Real : Node.Stage.Time.Game;

    protected float DeltaTime => unscaledTime ? Node.Stage.Time.RealDelta : Node.Stage.Time.Delta;

    protected override void WhenAuthored()
    {
        if (dontUsePlayOnEnable) playOnEnable = false;
        else whoDisablePlayOnEnable = "";
    }

    protected override void WhenEnabled()
    {
        if (IsPlaying && !dontStopOnEnable) Stop();
        if (playOnEnable && !dontUsePlayOnEnable) Play();
    }

    /// <summary>From now on an owner starts it, and being enabled doesn't.</summary>
    public void Leave_StartTo(string p_Owner) => (playOnEnable, dontUsePlayOnEnable, whoDisablePlayOnEnable) = (false, true, p_Owner);

    public virtual void Play() => IsPlaying = true;

    public virtual void Stop() => IsPlaying = false;
}
