/*
 * Waits for the delay in game time and then raises onTime once; each enabling starts the wait
 * anew.
 */
namespace ROzuredura;

/// <summary>Raises an event some seconds after it was enabled.</summary>
public sealed class CompTimer : Component
{
    public float delay = 1;
    public readonly ConfiguredEvent onTime = new();

    private double _invokeTime;
    private bool _isInvoked;

    protected override void WhenEnabled() => (_isInvoked, _invokeTime) = (false, Node.Stage.Time.Game + delay);

    protected override void EachFrame()
    {
        if (_isInvoked || Node.Stage.Time.Game <= _invokeTime) return;
        // Set before the event, so that a listener who enables the timer again does not have its
        // new start overwritten.
        _isInvoked = true;
        onTime.Invoke();
    }
}
