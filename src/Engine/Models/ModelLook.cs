using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

/// <summary>What a figure looks like.</summary>
public abstract partial record ModelLook
{
    public Color Body { get; init; } = Color.Of(0xFF5A4F);
    public Color Belly { get; init; } = Color.Of(0xFFE0A8);
    public Color Accent { get; init; } = Color.Of(0xFFB02E);

    /// <summary>How large it is drawn; 1 is a common dragon.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Light of its own, from 0 to 1.</summary>
    public float Glow { get; init; }

    public DragonPattern Pattern { get; init; }

    internal abstract Mesh Sculpt(float detail);
}
