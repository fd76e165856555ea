/*
 * Writes the time into a label, in UTC or server local time, and only when the second has changed.
 */
using System.Globalization;

namespace ROzuredura;

public sealed class CompGUIViewTimeNow : Component
{
    public required Text dateText;
    public bool showLocalTime;

    /// <summary>
    /// Starts at 0, which no present time matches, so the first frame draws.
    /// </summary>
    private long _shownSecond;

    protected override void EachLateFrame()
    {
        DateTime now = showLocalTime ? JTimer.Get_ServerLocalNow() : JTimer.Get_UTCNow();
        long second = now.Ticks / TimeSpan.TicksPerSecond;
        if (_shownSecond == second) return;
        _shownSecond = second;
        dateText.text = now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
    }
}
