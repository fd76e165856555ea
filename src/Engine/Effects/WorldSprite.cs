using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

/// <summary>A picture in the world: upright and turned to the camera, or flat on the ground as a mark, a ring or a shadow.</summary>
public sealed class WorldSprite : WorldPicture
{
    public Sprite Sprite { get; set; } = SpriteCatalog.Find("Glow");
    public Vector2 Size { get; set; } = Vector2.One;
    public Color Color { get; set; } = Color.White;

    /// <summary>It adds light instead of covering.</summary>
    public bool Glows { get; set; }

    public bool IsFlat { get; set; }

    internal override bool IsOnGround => IsFlat;

    internal override void Draw(WorldQuads quads)
    {
        Vector2 half = Size * Node.LossyScale.X / 2;
        Color color = Color.WithAlpha(Color.A * Alpha);
        if (IsFlat) quads.Add(Sprite, Node.Position + new Vector3(0, 0.012f, 0), Node.Right * half.X, Node.Forward * half.Y, color, Glows);
        else quads.Add(Sprite, Node.Position, quads.Right * half.X, quads.Up * half.Y, color, Glows);
    }

    private protected override Material CreateMaterial() => base.CreateMaterial().With("_Color", () => Color, color => Color = color);
}
