namespace ROzuredura.Engine;

public sealed record WindowOptions
{
    public string Title { get; init; } = "";
    public int Width { get; init; } = 720;
    public int Height { get; init; } = 1280;

    /// <summary>Size and position are those of the last time.</summary>
    public bool KeepsPlace { get; init; }

    /// <summary>The picture stays higher than wide; a broader window has margins beside it.</summary>
    public bool IsUpright { get; init; } = true;

    /// <summary>Where to write a picture of the window, which then closes.</summary>
    public string? PicturePath { get; init; }

    public double PictureAfterSeconds { get; init; } = 2;

    /// <summary>Nobody answers from outside, so the frames before a picture follow each other at once.</summary>
    public bool IsAlone { get; init; }

    /// <summary>Seconds that pass in every frame, however long it takes: two runs then show the same.</summary>
    public double? Step { get; init; }
}
