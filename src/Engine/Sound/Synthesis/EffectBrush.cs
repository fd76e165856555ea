namespace ROzuredura.Engine.Synthesis;

/// <summary>Renders the strokes of an effect into samples of even loudness.</summary>
internal static class EffectBrush
{
    private const float Peak = 0.9f;

    public static SampledClip Render(string name, EffectRecipe recipe)
    {
        float length = recipe.Tones.Max(tone => tone.At + tone.Seconds) + recipe.Echo * 0.5f;
        float[] samples = new float[(int)(length * SoundClip.Rate) + 1];
        for (int i = 0; i < recipe.Tones.Length; i++) recipe.Tones[i].AddTo(samples, (uint)i + 1);
        if (recipe.Echo > 0) AddEcho(samples, recipe.Echo);
        float loudest = samples.Max(MathF.Abs), gain = Peak * recipe.Level / loudest;
        int fade = SoundClip.Rate / 50;
        for (int i = 0; i < samples.Length; i++) samples[i] *= gain * Math.Min(1, (samples.Length - 1 - i) / (float)fade);
        return new SampledClip(name, samples);
    }

    private static void AddEcho(Span<float> samples, float seconds)
    {
        var room = new Room(seconds);
        foreach (ref float sample in samples)
        {
            (float left, float right) = room.Echo(sample, sample);
            sample += (left + right) * 0.35f;
        }
    }
}

internal sealed record EffectRecipe(params Tone[] Tones)
{
    /// <summary>How loud it is beside the others.</summary>
    public float Level { get; init; } = 1;

    /// <summary>Seconds until its echo has died away; 0 is dry.</summary>
    public float Echo { get; init; }
}
