/*
 * Copies pivot, anchors, size and position of a target rectangle in the late frame, continually
 * or, with isOnce, a single time.
 */
namespace ROzuredura;

/// <summary>Lies exactly where another rectangle lies.</summary>
public sealed class CompSyncRectTransform : Component
{
    public Node? target;
    public bool isOnce;

    private bool _isFirstSync;

    protected override void EachLateFrame()
    {
        if (!isOnce || !_isFirstSync) Synchronize();
    }

    public void Synchronize()
    {
        // Leaving before the flag is set lets a single copy wait until both rectangles exist.
        if (target is not { Rect: { } wanted } || Node.Rect is not { } own) return;
        _isFirstSync = true;
        (own.Pivot, own.AnchorMin, own.AnchorMax, own.SizeDelta) = (wanted.Pivot, wanted.AnchorMin, wanted.AnchorMax, wanted.SizeDelta);
        Node.Position = target.Position;
    }
}
