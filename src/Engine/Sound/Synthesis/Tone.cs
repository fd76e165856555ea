namespace ROzuredura.Engine.Synthesis;

/// <summary>One stroke of a sound effect.</summary>
internal sealed record Tone(float Pitch, float Seconds)
{
    public float At { get; init; }
    public float Level { get; init; } = 1;
    public float Attack { get; init; } = 0.002f;

    /// <summary>Where the pitch has slid to at the end; 0 stays.</summary>
    public float To { get; init; }

    /// <summary>How much brighter the beginning is, like metal that was struck.</summary>
    public float Bell { get; init; }

    /// <summary>The bell's second voice, as a multiple of the pitch.</summary>
    public float Ratio { get; init; } = 3.5f;

    /// <summary>Above 0 the tone is a hiss around its pitch, this wide.</summary>
    public float Hiss { get; init; }

    /// <summary>Adds overtones, from a hum to a growl.</summary>
    public float Grit { get; init; }

    /// <summary>Trembling of the pitch, as a share of it.</summary>
    public float Tremble { get; init; }

    /// <summary>The part of its length in which the tone keeps its strength instead of fading from the start.</summary>
    public float Hold { get; init; }

    public void AddTo(Span<float> samples, uint seed)
    {
        var noise = new Noise(seed);
        int start = (int)(At * SoundClip.Rate), count = Math.Min((int)(Seconds * SoundClip.Rate), samples.Length - start);
        float phase = 0, second = 0, end = To > 0 ? To : Pitch;
        for (int i = 0; i < count; i++)
        {
            float time = i / (float)SoundClip.Rate, part = time / Seconds;
            float pitch = Pitch * MathF.Pow(end / Pitch, part);
            if (Tremble > 0) pitch *= 1 + Tremble * Sine.At(time * 23) * (1 + 0.5f * noise.White());
            float strength = Strength(time, part);
            samples[start + i] += Level * strength * (Hiss > 0 ? noise.Around(pitch, Hiss) * 2 : Voice(phase, second, strength));
            phase += pitch / SoundClip.Rate;
            second += pitch * Ratio / SoundClip.Rate;
        }
    }

    private float Strength(float time, float part)
    {
        float rise = Math.Min(1, time / Attack), fading = Math.Max(0, part - Hold) / (1 - Hold);
        return rise * MathF.Exp(-5 * fading) * Math.Min(1, (1 - part) * 12);
    }

    private float Voice(float phase, float second, float strength)
    {
        float voice = Sine.At(phase + 8 + Bell * strength * strength * Sine.At(second) / MathF.Tau);
        for (int overtone = 2; Grit > 0 && overtone < 8; overtone++) voice += Grit * Sine.At(phase * overtone) / overtone;
        return voice;
    }
}
