using ROzuredura.Engine.Desktop;

namespace ROzuredura.Engine;

/// <summary>Runs a stage in a window until it is closed.</summary>
public static class GameWindow
{
    /// <summary>After a pause or a long load the game goes on where it was, not where it would be by now.</summary>
    private const double LongestStep = 0.35;

    /// <summary>Before a picture is taken, only some frames are drawn, and the last ones.</summary>
    private const int UnseenFrames = 20;
    private const double SeenSeconds = 0.1;

    /// <summary>For faults without a window.</summary>
    public static void ShowError(string text) => new SdlDesktop().ShowError(text);

    public static void Run(Stage stage, WindowOptions options)
    {
        using var window = new DesktopWindow(options);
        using SdlSoundDevice? loudspeakers = options.PicturePath == null ? SdlSoundDevice.TryOpen() : null;
        if (options.KeepsPlace) window.RestorePlace(stage.Store);
        var pacer = new FramePacer();
        stage.Time.LongestStep = LongestStep;
        stage.App.Desktop = new SdlDesktop();
        if (loudspeakers != null) stage.Sound.Device = loudspeakers;
        stage.Display.Size = window.PictureSize;
        stage.DrawingDue += Draw;
        while (!stage.App.IsQuitting)
        {
            double passed = options is { IsAlone: true, PicturePath: not null } ? 0 : pacer.Next(window.LimitRate(stage.Time.TargetRate, stage.App.IsHidden));
            // After the wait, so that the frame answers the newest touch.
            window.ReadEvents(stage);
            // Windows counts a sleep into the frame. The game's clock, just set by the device's, would have it twice.
            if (options.Step == null && stage.App.SeeClock(DateTime.UtcNow)) passed = 0;
            stage.Frame(options.Step ?? passed);
            if (options.PicturePath is { } path && stage.Time.Real >= options.PictureAfterSeconds)
            {
                window.SavePicture(path);
                stage.App.Quit();
            }
            if (!stage.App.IsHidden) window.Show();
        }
        stage.DrawingDue -= Draw;
        if (options.KeepsPlace) window.RememberPlace(stage.Store);

        void Draw()
        {
            if (stage.App.IsHidden)
            {
                stage.Display.LookAway();
                return;
            }
            if (options.PicturePath == null || stage.Time.Real > options.PictureAfterSeconds - SeenSeconds || stage.Time.Frame % UnseenFrames == 0)
                window.Draw(stage);
        }
    }
}
