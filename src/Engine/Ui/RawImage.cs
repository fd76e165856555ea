using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A whole picture stretched over the rectangle; nothing while it has none.</summary>
public sealed class RawImage : Graphic
{
    public Sprite? texture;

    protected internal override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        if (texture != null) painter.Draw(texture, min, size, tint * color);
    }
}
