/*
 * Draws a ribbon through a list of points given in the node's own space. Each Draw converts them
 * to world space again, so the band follows the node without storing anything.
 */
using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

/// <summary>A band along points that move with the object. Its face turns to the camera.</summary>
public sealed class WorldBand : WorldPicture
{
    public IReadOnlyList<Vector3> Points { get; set; } = [];
    public float Width { get; set; } = 0.2f;
    public Color Color { get; set; } = Color.White;
    public Sprite Sprite { get; set; } = SpriteCatalog.Find("Glow");
    public bool Glows { get; set; } = true;

    internal override void Draw(WorldQuads quads)
    {
        var ribbon = new Ribbon(quads, Sprite, Glows);
        Color color = Color.WithAlpha(Color.A * Alpha);
        for (int i = 0; i < Points.Count; i++)
        {
            // The direction at a point runs from its former to its next neighbour, which smooths
            // corners. The ends are clamped: of three points, the first uses 1 - 0 and the last 2
            // - 1.
            Vector3 place = Node.ToWorld(Points[i]), next = Node.ToWorld(Points[Math.Min(i + 1, Points.Count - 1)]), former = Node.ToWorld(Points[Math.Max(i - 1, 0)]);
            ribbon.Add(place, next - former, Width, color);
        }
    }
}
