namespace ROzuredura.Engine.Models;

/// <summary>How much there is to see on a figure's skin. Each has its own shader: without a graphics card every pixel pays for what it might show.</summary>
internal enum FigureSurface { Plain, Marked, Fine }
