using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Connection;

/// <summary>The whole game as a new player meets it, on a connection that is not always there.</summary>
public sealed class FirstMinutesTests : OnlineTest
{
    private static bool IsFighting => CompBattleController.Instance is { IsPlaying: true } && !JPop.IsPopLoadingShow && !JPop.IsPopWaitingShow;

    [Fact]
    [Trait("Category", "Slow")]
    public void The_fight_begins_at_a_tap_and_goes_on_after_every_absence()
    {
        Online.StartTitle(hasMain: true);
        Enter();
        Game.Wait(5);

        Leave(TimeSpan.FromMinutes(1));
        Online.Until(() => IsFighting);

        Wire.Refuse();
        Wire.Cut(0.3);
        Leave(TimeSpan.FromHours(3));
        Online.Until(() => IsFighting);
        Assert.Equal(0, Wire.SpoilCount);
        Game.TakeErrors();

        // In the middle of a request nothing is sure, so that the game starts anew.
        Wire.IsSilent = true;
        _ = new JWWW.RequestExecutor_RefreshAction();
        long last = JPlayerDataManager.MyPlayerData.SubPlayerData_Action.lastActionSerialNumber;
        Leave(TimeSpan.FromMinutes(1));
        Wire.IsSilent = false;
        Enter();
        Assert.True(JPlayerDataManager.MyPlayerData.SubPlayerData_Action.lastActionSerialNumber > last);
    }

    [Fact]
    public void A_killed_game_loses_at_most_the_stage_that_was_played()
    {
        Online.StartTitle(hasMain: true);
        Enter();
        double lastFlush = JWWW.LastResponseRealtime;
        Hatch();
        CompBattleController.Instance!.Start_Stage();
        Hatch();
        Online.Until(() => IsFighting && !JWWW.IsBusy);
        Assert.Equal((2L, lastFlush), (HatchCount, JWWW.LastResponseRealtime));

        Online.KillGame();
        Online.StartTitle(hasMain: true);
        Enter();
        Assert.Equal(1, HatchCount);
    }

    /// <summary>The guild's talk asks all the time, and nothing waits for it.</summary>
    [Fact]
    public void Whoever_closes_the_game_while_something_is_asked_keeps_what_he_has_played()
    {
        Online.StartTitle(hasMain: true);
        Enter();
        Hatch();
        _ = new JWWW.RequestExecutor_GuildTalk(new() { time = JTimer.Get_UTCNow() });
        Game.Stage.App.AskToClose();
        Online.KillGame();
        Online.StartTitle(hasMain: true);
        Enter();
        Assert.Equal(1, HatchCount);
    }

    private void Enter()
    {
        Online.Until(() => Game.Stage.FindActive("Tap") != null && !JPop.IsPopWaitingShow);
        Game.Click("Tap");
        Online.Until(() => IsFighting);
    }

    private void Leave(TimeSpan time)
    {
        Game.Stage.App.SetPaused(true);
        Game.DeviceUtcNow += time;
        Game.Stage.App.SetPaused(false);
    }
}
