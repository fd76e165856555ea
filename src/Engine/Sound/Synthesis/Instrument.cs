using System.Numerics;

namespace ROzuredura.Engine.Synthesis;

/// <summary>A part of an instrument's sound: its pitch as a multiple of the note, its strength, and how fast it dies away (per second).</summary>
internal readonly record struct Partial(float Ratio, float Level, float Fade);

/// <summary>How a note sounds. Built from at most four pure tones, so that nothing is harsh.</summary>
internal sealed record Instrument
{
    public static readonly Instrument Harp = new(new(1, 1, 2.6f), new(2, 0.45f, 4), new(3, 0.22f, 6), new(4, 0.1f, 9)) { Level = 0.5f };
    public static readonly Instrument MusicBox = new(new(1, 0.8f, 2.2f), new(3.01f, 0.35f, 4.5f), new(6.27f, 0.12f, 9)) { Level = 0.42f };
    public static readonly Instrument Marimba = new(new(1, 1, 6), new(3.93f, 0.3f, 16), new(9.2f, 0.07f, 40)) { Level = 0.6f };
    public static readonly Instrument Flute = new(new(1, 1, 0), new(2, 0.3f, 0), new(3, 0.12f, 0), new(4, 0.03f, 0))
    {
        Attack = 0.06f, Release = 0.14f, Vibrato = 0.0045f, Level = 0.34f,
    };
    public static readonly Instrument Horn = new(new(1, 0.8f, 0), new(2, 0.55f, 0), new(3, 0.34f, 0), new(4, 0.2f, 0))
    {
        Attack = 0.05f, Release = 0.12f, Vibrato = 0.003f, Level = 0.26f,
    };
    public static readonly Instrument Strings = new(new(1, 0.7f, 0), new(2.003f, 0.42f, 0), new(2.996f, 0.26f, 0), new(4.006f, 0.18f, 0))
    {
        Attack = 0.07f, Release = 0.16f, Vibrato = 0.003f, Level = 0.24f,
    };
    public static readonly Instrument Pad = new(new(0.998f, 0.6f, 0), new(1.003f, 0.6f, 0), new(2.001f, 0.24f, 0), new(2.994f, 0.08f, 0))
    {
        Attack = 0.7f, Release = 0.9f, Level = 0.135f,
    };
    public static readonly Instrument Bass = new(new(1, 1, 1.6f), new(2, 0.4f, 3), new(3, 0.12f, 6))
    {
        Attack = 0.012f, Release = 0.08f, Level = 0.42f,
    };

    public static readonly Instrument Drum = new(new(1, 1, 9), new(1.6f, 0.3f, 18)) { Drop = 1.6f, Level = 0.75f };
    public static readonly Instrument Snare = new(new Partial(1, 0.4f, 16)) { Drop = 0.6f, Hiss = 0.9f, HissFade = 17, Level = 0.4f };
    public static readonly Instrument Shaker = new(new Partial(1, 0, 0))
    {
        Hiss = 0.6f, HissPitch = 7500, HissFade = 34, Attack = 0.012f, Level = 0.24f,
    };

    private Instrument(params ReadOnlySpan<Partial> partials)
    {
        for (int i = 0; i < partials.Length; i++)
        {
            Ratios[i] = partials[i].Ratio;
            Levels[i] = partials[i].Level;
            Fades[i] = partials[i].Fade;
        }
    }

    public readonly Vector4 Ratios, Levels, Fades;

    public float Level { get; init; } = 1;
    public float Attack { get; init; } = 0.003f;

    /// <summary>Seconds that the note needs to end once its time is up.</summary>
    public float Release { get; init; } = 0.35f;

    public float Vibrato { get; init; }

    /// <summary>How much higher the note begins, as a drum skin does.</summary>
    public float Drop { get; init; }

    public float Hiss { get; init; }
    public float HissPitch { get; init; } = 2600;
    public float HissFade { get; init; }
}
