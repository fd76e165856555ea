namespace ROzuredura;

/// <summary>Something that can be started and stopped by whoever does not know what it is.</summary>
public interface IPlayable
{
    void Play();
    void Stop();
}

public abstract class JPlayableMono : Component, IPlayable
{
    public bool playOnEnable;

    /// <summary>An owner starts it instead.</summary>
    public bool dontUsePlayOnEnable;
    public string whoDisablePlayOnEnable = "";
    public bool dontStopOnEnable;
    public bool unscaledTime;

    public bool IsPlaying { get; protected set; }

    /// <summary>Its way is given by the places of other objects.</summary>
    public virtual bool IsDependOnOthersPosition => false;

    protected double CurrentTime => unscaledTime ? Stage.Current.Time.Real : Stage.Current.Time.Game;

    protected float DeltaTime => unscaledTime ? Stage.Current.Time.RealDelta : Stage.Current.Time.Delta;

    protected override void WhenEnabled()
    {
        if (IsPlaying && !dontStopOnEnable) Stop();
        if (playOnEnable && !dontUsePlayOnEnable) Play();
    }

    public virtual void Play() => IsPlaying = true;

    public virtual void Stop() => IsPlaying = false;
}
