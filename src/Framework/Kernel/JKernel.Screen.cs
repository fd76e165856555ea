/*
 * Records the screen's original size and safe area, then sets the configured resolution, where one
 * side is fixed and the other follows the aspect ratio. Boot measures first and fixes a frame
 * later, so the original size is read before this code changes it. Both steps write to one shared
 * state, whose flags make later calls return at once.
 */
namespace ROzuredura;

/// <summary>The screen is measured and fixed once, not again by a restart.</summary>
public sealed partial class JKernel
{
    private static readonly HostStatic<ScreenState> _screen = new(static () => new ScreenState());

    public static bool OriginalScreenGetDone => _screen.Value.isMeasured;
    public static float OriginalScreenWidth => _screen.Value.original.X;
    public static float OriginalScreenHeight => _screen.Value.original.Y;
    public static Rect ScreenSafeArea => _screen.Value.safeArea;
    public static bool IsOriginalScreenSameWithSafeArea => ScreenSafeArea == new Rect(0, 0, OriginalScreenWidth, OriginalScreenHeight);
    public static bool ScreenSetResolutionDone => _screen.Value.isFixed;
    /// <summary>
    /// Width and height stay 0 when the config leaves the resolution alone, although
    /// ScreenSetResolutionDone is true even then.
    /// </summary>
    public static int ChangedScreenWidth => _screen.Value.changedWidth;
    public static int ChangedScreenHeight => _screen.Value.changedHeight;

    private static void Measure_Screen()
    {
        ScreenState screen = _screen.Value;
        if (screen.isMeasured) return;
        screen.isMeasured = true;
        screen.original = Stage.Current.Display.Size;
        ROzureduraConfig config = ROzureduraConfig.Instance;
        // On a device the system reports the area. In the editor each margin is split over both
        // sides: with a width of 1080 and simulateMarginX of 100, the area starts at 50 and is 980
        // wide.
        Vector4 area = !App.IsEditor ? App.SafeArea
            : config.simulateSafeArea_ForEditor
                ? new(
                    config.simulateMarginX * 0.5f, config.simulateMarginY * 0.5f,
                    screen.original.X - config.simulateMarginX, screen.original.Y - config.simulateMarginY)
                : new(Vector2.Zero, screen.original.X, screen.original.Y);
        screen.safeArea = new Rect(area.X, area.Y, area.Z, area.W);
    }

    private static void Fix_Resolution()
    {
        ScreenState screen = _screen.Value;
        ROzureduraConfig config = ROzureduraConfig.Instance;
        if (screen.isFixed) return;
        screen.isFixed = true;
        if (!config.fixScreenResolution) return;

        Vector2 size = Stage.Current.Display.Size;
        if (config.fixScreenWidth)
        {
            // Height per width. A screen of 1080 x 2400 gives about 2.22; with an upper limit of 2
            // and a fixed width of 720 the height becomes 1440.
            float ratio = size.Y / size.X;
            if (config.limit_H_W_AspectRatio) ratio = Math.Max(Math.Min(ratio, config.limit_H_W_AspectRatioMax), config.limit_H_W_AspectRatioMin);
            (screen.changedWidth, screen.changedHeight) = (config.fixScreenWidthValue, (int)(ratio * config.fixScreenWidthValue));
        }
        else
        {
            // Width per height here, with limits of its own. A screen of 1000 x 2000 gives 0.5, so
            // a fixed height of 1600 makes the width 800. The cast cuts off fractions.
            float ratio = size.X / size.Y;
            if (config.limit_W_H_AspectRatio) ratio = Math.Max(Math.Min(ratio, config.limit_W_H_AspectRatioMax), config.limit_W_H_AspectRatioMin);
            (screen.changedWidth, screen.changedHeight) = ((int)(ratio * config.fixScreenHeightValue), config.fixScreenHeightValue);
        }
        App.SetResolution(screen.changedWidth, screen.changedHeight);
    }

    private static void Log_Device()
    {
        RulesLog.Info($"Device : {App.DeviceModel} Desktop {App.DeviceName}");
        RulesLog.Info($"Language : {App.SystemLanguage} -> {ROzureduraConfig.Language}");
        RulesLog.Info($"Screen : {OriginalScreenWidth} x {OriginalScreenHeight}, {ScreenSafeArea}, {ChangedScreenWidth} x {ChangedScreenHeight}");
    }

    /// <summary>
    /// It must stay a class: the methods change it through a local variable, and with a struct they
    /// would change only a copy.
    /// </summary>
    private sealed class ScreenState
    {
        public bool isMeasured, isFixed;
        public Vector2 original;
        public Rect safeArea;
        public int changedWidth, changedHeight;
    }
}
