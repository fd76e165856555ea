/*
 * Works out the free part of the screen as fractions and writes them to the anchors of the node,
 * which must have a Rect. This happens the first time it is enabled, from values that JKernel must
 * hold by then; UpdateSafeArea can also be called directly.
 */
namespace ROzuredura;

/// <summary>Fits a panel to the part of the screen that nothing covers, once.</summary>
public sealed class JUI_CanvasSafeArea : Component
{
    public AreaType areaType;

    private bool _done;

    /// <summary>The free area itself, or the strip above or below it.</summary>
    public enum AreaType { Middle, Top, Bottom }

    protected override void WhenCreated()
    {
        if (!Stage.Current.App.IsEditor && !JKernel.OriginalScreenGetDone) Warn();
    }

    protected override void WhenEnabled()
    {
        if (_done) return;
        _done = true;
        if (JKernel.Instance == null) Warn();
        else if (JKernel.IsOriginalScreenSameWithSafeArea) UpdateSafeArea(new(0, 0, 1, 1), Vector2.One);
        else UpdateSafeArea(JKernel.ScreenSafeArea, new(JKernel.OriginalScreenWidth, JKernel.OriginalScreenHeight));
    }

    public void UpdateSafeArea(Rect safeArea, Vector2 screen)
    {
        // On a screen 2000 high, a free area from 100 to 1900 gives 0.05 and 0.95: Top then spans
        // 0.95 to 1, and Bottom 0 to 0.05.
        Vector2 min = new Vector2(safeArea.x, safeArea.y) / screen, max = min + new Vector2(safeArea.width, safeArea.height) / screen;
        (Node.Rect!.AnchorMin, Node.Rect.AnchorMax) = areaType switch
        {
            AreaType.Middle => (min, max),
            AreaType.Top => (new(0, max.Y), Vector2.One),
            AreaType.Bottom => (Vector2.Zero, new(1, min.Y)),
            _ => (Vector2.Zero, Vector2.Zero),
        };
    }

    private static void Warn() => RulesLog.Warning("Kernel이 정상적으로 초기화 되지않았습니다!");
}
