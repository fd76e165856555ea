namespace ROzuredura.Engine;

/// <summary>Three colours and a set of parts: enough for hundreds of dragons that nobody mistakes for each other.</summary>
public sealed record DragonLook : ModelLook
{
    public Color Body { get; init; } = Color.Of(0xFF5A4F);
    public Color Belly { get; init; } = Color.Of(0xFFE0A8);
    public Color Wing { get; init; } = Color.Of(0xFFB02E);
}
