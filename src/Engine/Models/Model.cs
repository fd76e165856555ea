namespace ROzuredura.Engine;

/// <summary>A drawn figure. An animator on its node or above sets it in motion: idle, walk, attack, hit, die, fly, sleep, happy.</summary>
public sealed class Model : Component
{
    public ModelLook Look { get; set; } = new DragonLook();

    /// <summary>Light added to the whole figure, as when it is hit.</summary>
    public float Flash { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>How much of the figure has crumbled away, from 0 to 1.</summary>
    public float Dissolve { get; set; }

    public Color Tint { get; set; } = Color.White;
    public bool CastsShadow { get; set; } = true;
}
