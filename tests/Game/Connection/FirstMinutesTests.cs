/*
 * Takes a new player from the title into the fight and then lets him leave the game three times,
 * under worse conditions each time. After the first two absences the fight must go on by itself.
 * The third falls into an open request, and there the way leads through the title again. Dispose
 * demands an empty error list, so errors that a step provokes on purpose must be taken out before.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Game.Connection;

/// <summary>The whole game as a new player meets it, on a connection that is not always there.</summary>
public sealed class FirstMinutesTests : IDisposable
{
    private readonly OnlineGame _online = new();

    private GameHost Game => _online.Game;

    private static bool IsFighting => CompBattleController.Instance is { IsPlaying: true } && !JPop.IsPopLoadingShow && !JPop.IsPopWaitingShow;

    public void Dispose()
    {
        _online.Dispose();
        Assert.Empty(Game.Errors);
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void The_fight_begins_at_a_tap_and_goes_on_after_every_absence()
    {
        _online.StartTitle(hasMain: true);
        Enter();
        Game.Wait(5);

        Leave(TimeSpan.FromMinutes(1));
        _online.Until(() => IsFighting);

        _online.Wire.Refuse();
        _online.Wire.Cut(0.3);
        Leave(TimeSpan.FromHours(3));
        _online.Until(() => IsFighting);
        Assert.Equal(0, _online.Wire.SpoilCount);
        // The broken connection may log errors; taking them empties the list that Dispose checks.
        Game.TakeErrors();

        // In the middle of a request nothing is sure, so that the game starts anew.
        _online.Wire.IsSilent = true;
        _ = new JWWW.RequestExecutor_RefreshAction();
        // Remembered before the absence, so that a higher number afterwards shows that actions
        // went on from the old count rather than from zero.
        long last = JPlayerDataManager.MyPlayerData.SubPlayerData_Action.lastActionSerialNumber;
        Leave(TimeSpan.FromMinutes(1));
        _online.Wire.IsSilent = false;
        Enter();
        Assert.True(JPlayerDataManager.MyPlayerData.SubPlayerData_Action.lastActionSerialNumber > last);
    }

    private void Enter()
    {
        _online.Until(() => Game.Stage.FindActive("Tap") != null && !JPop.IsPopWaitingShow);
        Game.Click("Tap");
        _online.Until(() => IsFighting);
    }

    /// <summary>
    /// No frame runs between pause and return, so the absence shows only as a jump of the device
    /// clock, which the server's clock follows.
    /// </summary>
    private void Leave(TimeSpan time)
    {
        Game.Stage.App.SetPaused(true);
        Game.DeviceUtcNow += time;
        Game.Stage.App.SetPaused(false);
    }
}
