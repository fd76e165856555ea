namespace ROzuredura.Engine;

/// <summary>How a text looks. Alignments go from 0 (left, bottom) over 0.5 (centre) to 1 (right, top).</summary>
public sealed record TextStyle
{
    public float Size { get; init; } = 24;
    public Color Color { get; init; } = Color.White;

    /// <summary>The colour at the lower end of each letter, for a gradient.</summary>
    public Color? BottomColor { get; init; }

    /// <summary>How far the rim reaches beyond the letters.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.Of(0x2A1538);

    /// <summary>How much lower a second rim lies, which gives the letters weight.</summary>
    public float Drop { get; init; }

    public float AlignX { get; init; }
    public float AlignY { get; init; } = 1;
    public bool Bold { get; init; }
    public bool Italic { get; init; }
    public float LineHeight { get; init; } = 1.25f;
    public bool Wraps { get; init; } = true;

    /// <summary>Off for texts that people type.</summary>
    public bool HasTags { get; init; } = true;

    /// <summary>Above zero the text shrinks down to this size until it fits its box.</summary>
    public float SmallestSize { get; init; }
}
