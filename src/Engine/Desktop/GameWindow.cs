using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine;

/// <summary>Runs a stage in a window until it is closed.</summary>
public static class GameWindow
{
    public static void Run(Stage stage, WindowOptions options)
    {
        using var window = new DesktopWindow(options.Title, options.Width, options.Height, options.PicturePath == null ? null : 4);
        var pacer = new FramePacer();
        stage.Display.Size = window.PixelSize;
        stage.DrawingDue += Draw;
        while (window.ReadEvents(stage))
        {
            double passed = pacer.Next(window.LimitRate(stage.Time.TargetRate));
            stage.Frame(options.Step ?? passed);
            if (options.PicturePath is { } path && stage.Time.Real >= options.PictureAfterSeconds)
            {
                window.SavePicture(path);
                break;
            }
            window.Show();
        }
        stage.DrawingDue -= Draw;

        void Draw() => window.Draw(stage);
    }
}
