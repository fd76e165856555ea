/*
 * Checks that Loudness.Soften, working in place, leaves 0.1 and -0.4 untouched and presses 0.6,
 * 1.5 and -3 between 0.4 and 0.75, still ordered by size.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Sounds;

public class LoudnessTests
{
    [Fact]
    public void Quiet_sound_stays_and_loud_sound_keeps_its_order_below_the_ceiling()
    {
        float[] values = [0.1f, -0.4f, 0.6f, 1.5f, -3];
        Loudness.Soften(values);
        Assert.Equal([0.1f, -0.4f], values[..2]);
        Assert.True(0.4f < values[2] && values[2] < values[3] && values[3] < -values[4] && -values[4] <= 0.75f);
    }
}
