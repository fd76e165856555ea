namespace ROzuredura.Engine;

/// <summary>What a model looks like. Any name gives a look, and always the same one.</summary>
public abstract record ModelLook
{
    /// <summary>How tall it stands in world units, horns and crests left out.</summary>
    public float Size { get; init; } = 1;
}
