namespace ROzuredura;

/// <summary>Nothing to see, but it can be touched.</summary>
public sealed class JEmptyGraphic : Graphic;
