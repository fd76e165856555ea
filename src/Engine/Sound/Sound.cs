namespace ROzuredura.Engine;

/// <summary>Twelve sources and two groups with a volume of their own. Without a device all of it works and is silent.</summary>
public sealed class Sound
{
    public const int SourceCount = 12;

    /// <summary>The volume at which nothing is heard any more, in decibels.</summary>
    public const float Silence = -80;

    internal const int Ahead = SoundClip.Rate * 2, Portion = 16384;

    internal readonly float[] Buffer = new float[4096];

    private readonly Stage _stage;
    private readonly SoundSource[] _sources = new SoundSource[SourceCount];

    internal Sound(Stage stage)
    {
        _stage = stage;
        for (int i = 0; i < SourceCount; i++) _sources[i] = new SoundSource(this, i);
        stage.App.Hidden += OnHidden;
    }

    public IReadOnlyList<SoundSource> Sources => _sources;

    /// <summary>From -80 (silent) to 0 (as loud as the clips are).</summary>
    public float MusicVolume { get; set => SetVolume(SoundGroup.Music, field = Math.Clamp(value, Silence, 0)); }

    public float EffectVolume { get; set => SetVolume(SoundGroup.Effects, field = Math.Clamp(value, Silence, 0)); }

    internal double Now => _stage.Time.Real;

    internal ISoundDevice Device
    {
        get;
        set
        {
            field = value;
            foreach (SoundSource source in _sources) source.Introduce();
            SetVolume(SoundGroup.Music, MusicVolume);
            SetVolume(SoundGroup.Effects, EffectVolume);
        }
    } = new NoSoundDevice();

    internal void Step()
    {
        foreach (SoundSource source in _sources) source.Feed();
    }

    /// <summary>What began and ended unheard still waits in the device, and would all sound at once.</summary>
    private void OnHidden(bool hidden)
    {
        if (!hidden)
            foreach (SoundSource source in _sources)
                if (!source.IsPlaying) source.Stop();
        Device.SetPaused(hidden);
    }

    private void SetVolume(SoundGroup group, float decibels) => Device.SetGroupGain(group, decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20));
}
