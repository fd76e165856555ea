using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine;

/// <summary>Runs a stage in a window until it is closed.</summary>
public static class GameWindow
{
    public static void Run(Stage stage, WindowOptions options)
    {
        using var window = new DesktopWindow(options.Title, options.Width, options.Height, options.PicturePath == null ? null : 4);
        using SdlSoundDevice? loudspeakers = options.PicturePath == null ? SdlSoundDevice.TryOpen() : null;
        if (options.KeepsPlace) window.RestorePlace(stage.Store);
        var pacer = new FramePacer();
        stage.App.Desktop = new SdlDesktop();
        if (loudspeakers != null) stage.Sound.Device = loudspeakers;
        stage.Display.Size = window.PixelSize;
        stage.DrawingDue += Draw;
        while (!stage.App.IsQuitting)
        {
            window.ReadEvents(stage);
            double passed = pacer.Next(window.LimitRate(stage.Time.TargetRate));
            stage.Frame(options.Step ?? passed);
            if (options.PicturePath is { } path && stage.Time.Real >= options.PictureAfterSeconds)
            {
                window.SavePicture(path);
                stage.App.Quit();
            }
            window.Show();
        }
        stage.DrawingDue -= Draw;
        if (options.KeepsPlace) window.RememberPlace(stage.Store);

        void Draw() => window.Draw(stage);
    }
}
