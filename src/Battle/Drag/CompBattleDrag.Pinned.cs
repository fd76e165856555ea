/*
 * Counts the touches refused by the pin and shows the reason once enough of them fall into one
 * time window.
 */
namespace ROzuredura;

/// <summary>The player may pin the uncommon dragons; who keeps trying to move one is told why it stays.</summary>
public sealed partial class CompBattleDrag
{
    public bool blockDragUncommon;
    public int blockDargUncommonAlertCount = 3;
    public float blockDragUncommonTime = 10;

    private int _blockDargUncommonAlertCurrentCount;
    private double _blockDragUncommonCurrentTime;

    private void Count_Refusal()
    {
        // With the defaults, a refusal that opens a window at second 20 is followed by others at
        // 24 and 29: that makes three and shows the message. A third one at 30 would start over at
        // 1.
        if (Node.Stage.Time.Game >= _blockDragUncommonCurrentTime + blockDragUncommonTime) Restart_RefusalWindow(1);
        else _blockDargUncommonAlertCurrentCount++;
        if (_blockDargUncommonAlertCurrentCount < blockDargUncommonAlertCount) return;
        Refusal.Pop_Plain(Str_UncommonHolding_FailMoveWithActiveeMsg);
        Restart_RefusalWindow(0);
    }

    private void Restart_RefusalWindow(int p_Count)
    {
        _blockDargUncommonAlertCurrentCount = p_Count;
        _blockDragUncommonCurrentTime = Node.Stage.Time.Game;
    }
}
