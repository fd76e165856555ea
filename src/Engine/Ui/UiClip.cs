namespace ROzuredura.Engine;

/// <summary>Nothing below its object is seen or touched outside the object's rectangle.</summary>
public sealed class UiClip : Component;
