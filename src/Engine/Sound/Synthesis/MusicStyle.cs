namespace ROzuredura.Engine.Synthesis;

/// <summary>What a composer needs to know to fill some minutes.</summary>
internal sealed record MusicStyle
{
    public required int Seed { get; init; }

    /// <summary>Beats a minute, four in a bar.</summary>
    public required float Tempo { get; init; }

    /// <summary>The key note, counted in half tones; 60 is the middle C.</summary>
    public required int Key { get; init; }

    public required int[] Scale { get; init; }

    /// <summary>Eight bars each: the step of the scale on which the chord of the bar stands.</summary>
    public required int[][] Chords { get; init; }

    /// <summary>The order of the parts, each a letter that picks chords and a melody; a small letter rests the melody.</summary>
    public required string Form { get; init; }

    public required Instrument[] Leads { get; init; }
    public required Instrument Ripple { get; init; }

    /// <summary>Steps above the chord's root, an eighth each; -9 is silent.</summary>
    public required int[] RipplePattern { get; init; }

    /// <summary>Eighths in which the bass plays: 1 the root, 5 the fifth, 8 the octave, a dot nothing.</summary>
    public string Bass { get; init; } = "1...5...";

    /// <summary>Sixteenths: K and k drum, S and s snare, h shaker, a dot nothing.</summary>
    public string Drums { get; init; } = "";

    /// <summary>How quickly the melody moves, from 0 to 1.</summary>
    public float Liveliness { get; init; } = 0.4f;

    public float Echo { get; init; } = 2.2f;

    public float BarSeconds => 240 / Tempo;
    public float Seconds => Form.Length * 8 * BarSeconds;
}
