/*
 * Counts down in game time from the moment of enabling, draws the rest as image fill and whole
 * seconds, and raises onTime once; enabling it again starts it anew.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Calls once, some game time after it was enabled, and shows the time running out.</summary>
public sealed class CompGUIDelayTimer : Component
{
    public float delay = 1;
    public Image[] imageArray = [];
    public Text[] textArray = [];

    public readonly ConfiguredEvent onTime = new();

    private bool _isInvoked;
    private double _invokeTime;
    private int _shownSeconds;

    protected override void WhenEnabled()
    {
        _isInvoked = false;
        _invokeTime = Stage.Current.Time.Game + delay;
        _shownSeconds = -1;
    }

    protected override void EachFrame()
    {
        if (_isInvoked) return;
        double now = Stage.Current.Time.Game;
        // A delay of 0 shows nothing, which also keeps Show from dividing by zero.
        if (delay > 0) Show((float)Math.Max(_invokeTime - now, 0));
        if (now <= _invokeTime) return;
        // Set before the call, so that a listener that restarts the timer does not have its reset
        // overwritten.
        _isInvoked = true;
        onTime.Invoke();
    }

    private void Show(float p_Remain)
    {
        foreach (Image image in imageArray) image.fillAmount = p_Remain / delay;
        // Rounded up: 2.1 seconds left read as 3, and 0 appears only when the time is up.
        int seconds = (int)MathF.Ceiling(p_Remain);
        if (_shownSeconds == seconds) return;
        _shownSeconds = seconds;
        foreach (Text text in textArray) text.text = seconds.ToString(CultureInfo.InvariantCulture);
    }
}
