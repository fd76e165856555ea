namespace ROzuredura.Engine.Painting;

/// <summary>A part of a page of the atlas that the graphics card does not know yet.</summary>
internal readonly record struct PageChange(int Left, int Top, int Width, int Height, IntPtr Pixels);
