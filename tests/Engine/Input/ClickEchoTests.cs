/*
 * Checks when ClickEcho takes a press for an echo of the one before, judged by the times given to
 * BeginReading.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Input;

public class ClickEchoTests
{
    [Theory]
    [InlineData(0.016, 0, false)]
    [InlineData(0.016, 1, false)]
    [InlineData(0.033, 1, false)]
    [InlineData(0.016, 6, true)]
    [InlineData(0.1, 0, true)]
    public void Only_what_a_hand_can_do_is_a_second_press(double frameSeconds, int framesBetween, bool counts)
    {
        var echo = new ClickEcho();
        echo.BeginReading(5);
        echo.BeginReading(5 + frameSeconds);
        Assert.False(echo.IsEcho());
        // Six frames of 0.016 put the last reading 0.096 seconds after the first press, which
        // counts. With no frames between, both presses share a reading and only the length of that
        // frame differs.
        for (int i = 0; i < framesBetween; i++) echo.BeginReading(5 + frameSeconds * (i + 2));
        Assert.Equal(counts, !echo.IsEcho());
    }
}
