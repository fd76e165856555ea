namespace ROzuredura.Engine;

/// <summary>Some window managers hand one click over twice. What follows sooner than any hand can press again is such an echo.</summary>
internal sealed class ClickEcho
{
    private const double QuickestHand = 0.07;

    private double _read = double.MinValue, _formerRead = double.MinValue, _pressedAfter = double.MinValue;

    /// <summary>To be called before events are read: they all happened since the last call.</summary>
    public void BeginReading(double now) => (_formerRead, _read) = (_read, now);

    /// <summary>To be asked once for each press. A slow frame hides when exactly it came, and then it counts.</summary>
    public bool IsEcho()
    {
        if (_read - _pressedAfter < QuickestHand) return true;
        _pressedAfter = _formerRead;
        return false;
    }
}
