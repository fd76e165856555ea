/*
 * Works out the due moment when enabled, waits for it in EachFrame, vibrates once and marks itself
 * done; enabling the object again starts a new wait.
 */
namespace ROzuredura;

/// <summary>One pulse, some game time after the object appeared.</summary>
public sealed class JVibrator : Component
{
    public float delay;

    private bool _isEnd;
    private double _start;

    protected override void WhenEnabled()
    {
        _isEnd = false;
        _start = Node.Stage.Time.Game + delay;
    }

    protected override void EachFrame()
    {
        if (_isEnd || Node.Stage.Time.Game < _start) return;
        Vibrate();
        _isEnd = true;
    }

    public void Vibrate() => Vibration.Vibrate();
}
