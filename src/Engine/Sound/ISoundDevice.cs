namespace ROzuredura.Engine;

/// <summary>What mixes and is heard: for each source a queue of values, and a volume for each group.</summary>
internal interface ISoundDevice
{
    /// <summary>Values that the source has been given and that nobody has heard yet.</summary>
    int Waiting(int source);

    void Put(int source, ReadOnlySpan<float> stereo);

    /// <summary>Forgets what still waits.</summary>
    void Silence(int source);

    void SetGain(int source, float gain);
    void SetGroup(int source, SoundGroup group);
    void SetGroupGain(SoundGroup group, float gain);

    /// <summary>Holds everything where it is.</summary>
    void SetPaused(bool paused);
}

/// <summary>Hears nothing and always wants more, so that nothing is computed for it.</summary>
internal sealed class NoSoundDevice : ISoundDevice
{
    public int Waiting(int source) => Sound.Ahead;

    public void Put(int source, ReadOnlySpan<float> stereo) { }

    public void Silence(int source) { }

    public void SetGain(int source, float gain) { }

    public void SetGroup(int source, SoundGroup group) { }

    public void SetGroupGain(SoundGroup group, float gain) { }

    public void SetPaused(bool paused) { }
}
