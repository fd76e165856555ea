namespace ROzuredura.Engine;

/// <summary>A component that is seen in the world.</summary>
public interface IRenderer
{
    /// <summary>Its own ones: what changes in them is seen on nothing else.</summary>
    IReadOnlyList<Material> Materials { get; }
}
