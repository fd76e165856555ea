using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>A canvas 720 units wide that a developer fills by hand, from the top downwards.</summary>
internal abstract class GalleryPage : Component, ICanvasPainter
{
    protected const float Width = 720;

    protected float Height { get; private set; }

    public int Order => 0;

    public void Paint(Painter painter)
    {
        Vector2 pixels = Stage.Current.Display.Size;
        Height = Width * pixels.Y / pixels.X;
        painter.BeginCanvas(Matrix3x2.CreateScale(pixels.X / Width), pixels);
        Fill(painter);
    }

    protected abstract void Fill(Painter p_Painter);

    protected override void WhenEnabled() => Stage.Current.Display.Add(this);

    protected override void WhenDisabled() => Stage.Current.Display.Remove(this);

    /// <summary>Places count from the upper left corner here.</summary>
    protected void Draw(Painter painter, string sprite, float x, float y, float width, float height) =>
        painter.Draw(SpriteCatalog.Find(sprite), new(x, Height - y - height), new(width, height), Color.White);
}
