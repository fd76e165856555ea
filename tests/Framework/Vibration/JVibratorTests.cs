/*
 * Switches a node off and on within its vibrator's delay, to show that the delay starts anew and
 * that the user setting decides about the pulse.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JVibratorTests : GameTest
{
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void One_pulse_follows_each_appearance_if_the_player_wants_it(bool p_IsWanted, int p_Pulses)
    {
        UserSettings.useVibration.Value = p_IsWanted;
        int pulses = 0;
        Game.Stage.App.Vibrated += () => pulses++;
        var node = new Node("Effect") { new JVibrator { delay = 0.5f } };
        Game.Stage.Add(node);
        Game.Wait(0.4);
        node.SetActive(false);
        node.SetActive(true);
        // With the 0.4 s before the switch this makes 0.8 s, so a delay of 0.5 s that had run on
        // would already have pulsed.
        Game.Wait(0.4);
        Assert.Equal(0, pulses);
        Game.Wait(1);
        Assert.Equal(p_Pulses, pulses);
    }
}
