using System.Numerics;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine.Effects;

/// <summary>Draws what a camera sees of the world.</summary>
internal sealed class WorldRenderer(IGpu gpu)
{
    private readonly FigureRenderer _figures = new(gpu);

    public void Draw(Display display, Camera camera)
    {
        Vector2 min = camera.ViewportMin * display.Size, size = (camera.ViewportMax - camera.ViewportMin) * display.Size;
        var view = new CameraView(camera.View * camera.Projection, camera.Node.Position, camera.Node.Forward, size);
        _figures.Begin();
        foreach (Model model in display.Models)
            if (camera.Sees(model.Node.Layer)) _figures.Add(model, 1);
        _figures.Upload();
        gpu.SetViewport((int)min.X, (int)min.Y, (int)size.X, (int)size.Y);
        gpu.ClearDepth();
        _figures.Draw(view, display.Light);
    }
}
