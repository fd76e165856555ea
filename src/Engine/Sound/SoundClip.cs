namespace ROzuredura.Engine;

/// <summary>Something to hear. Each time it is played it is opened anew.</summary>
public abstract class SoundClip(string name, float seconds)
{
    /// <summary>Frames a second; a frame is one value for the left ear and one for the right.</summary>
    public const int Rate = 44100;

    public string Name { get; } = name;
    public float Seconds { get; } = seconds;

    public abstract SoundReader Open();
}

/// <summary>Delivers a clip piece by piece, from its start to its end.</summary>
public abstract class SoundReader
{
    /// <summary>Fills left and right values in turn and answers how many values it wrote; fewer than asked for is the end.</summary>
    public abstract int Read(Span<float> stereo);
}
