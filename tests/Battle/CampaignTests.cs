/*
 * Plays the campaign through OnlineGame, from the login to fights, restarts and long absences. The
 * constructor calls Start, which enters the game and waits for a playing stage; Fight_Until and
 * Play then run frames until a condition holds, and Leave_For moves the device clock while the app
 * is paused or asleep. What a test does goes through the one _online of its instance. Dispose
 * shuts it down and fails a test whose game has recorded errors.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Battle;

/// <summary>The campaign as a player meets it: with the shipped content and a game server that replays every action.</summary>
public sealed class CampaignTests : IDisposable
{
    private readonly OnlineGame _online = new();

    public CampaignTests() => Start();

    /// <summary>
    /// Read anew at each use, because a restarted game puts another controller in Instance; a test
    /// that must recognise the old one keeps it in a local.
    /// </summary>
    private static CompBattleController_Campaign Campaign => (CompBattleController_Campaign)CompBattleController.Instance!;

    public void Dispose()
    {
        _online.Dispose();
        Assert.Empty(_online.Game.Errors);
    }

    [Fact]
    public void A_new_player_wins_his_first_stages_and_finds_them_won_at_the_next_start()
    {
        Fight_Until(2);
        _online.Flush();

        _online.KillGame();
        Start();
        Assert.Equal(2, Campaign.stageIndex);
    }

    [Fact]
    public void Nobody_attacks_while_the_first_words_are_said()
    {
        Play(static () => JPop.IsPopTalkingSceneShow);
        _online.Game.Wait(30);
        Assert.True(JPop.IsPopTalkingSceneShow);
        Assert.DoesNotContain(CompActor.enabledCompActor_Dic.Values, static actor => actor.PartyMember?.myAlly == AllyFlagsType.Evil);

        JPop.PopTalkingSceneClose();
        Play(static () => CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Words_that_a_new_start_of_the_stage_cuts_off_are_said_again_before_anybody_attacks(bool p_IsAway)
    {
        Play(static () => JPop.IsPopTalkingSceneShow && Campaign.IsPlaying);
        if (p_IsAway) Leave_For(600, false);
        else Campaign.Try_StageRestart();
        // The stop has to be seen first: the old stage may still be playing here, and the second
        // wait alone would be content with it.
        Play(static () => !Campaign.IsPlaying);
        Play(static () => Campaign.IsPlaying);
        _online.Game.Wait(30);
        Assert.True(JPop.IsPopTalkingSceneShow);
        Assert.DoesNotContain(CompActor.enabledCompActor_Dic.Values, static actor => actor.PartyMember?.myAlly == AllyFlagsType.Evil);
    }

    /// <summary>Away from the game for so long, with the window minimised or the whole computer asleep.</summary>
    [Theory]
    [InlineData(119, false, true, false)]
    [InlineData(119, true, true, false)]
    [InlineData(600, false, false, true)]
    [InlineData(3 * 3600, false, false, true)]
    [InlineData(3 * 3600, true, false, true)]
    public void A_short_absence_is_no_interruption_and_a_long_one_is_paid(int p_Seconds, bool p_IsAsleep, bool p_GoesOn, bool p_IsWelcomed)
    {
        Fight_Until(2);
        // One dragon of the player serves as a probe: if the same object later bears another uid,
        // it was taken off the field meanwhile.
        CompActor dragon = CompActor.enabledCompActor_Dic.Values.First(static actor => actor.PartyMember!.isUser);
        long uid = dragon.compActorUid, gold = Count(AssetId.Asset_Gold);
        Leave_For(p_Seconds, p_IsAsleep);
        Play(() => Campaign.IsPlaying && !Campaign.IsUnpausingAppFromOffline && !JPop.IsPopLoadingShow);
        // After 119 seconds the uid and the gold are as before and no window is open; after 600 or
        // 10800 the uid is another, the gold differs and a window is shown. Time has to run at
        // scale 1 in both cases.
        Assert.Equal((p_GoesOn, 1f), (dragon.compActorUid == uid, _online.Game.Stage.Time.Scale));
        Assert.Equal(p_IsWelcomed, JPop.IsPopWindowShow);
        Assert.Equal(p_GoesOn, Count(AssetId.Asset_Gold) == gold);
        _online.Flush();
    }

    /// <summary>The computer had started with yesterday's date, and was told the right one while the game ran.</summary>
    [Fact]
    public void A_clock_that_is_put_right_does_not_end_the_game()
    {
        JGameStarterStep_AfterLogIn.Alarm_Shop_RefreshAll();
        // One day back here and 24 hours on in Leave_For: the clock ends at the right date.
        _online.Game.DeviceUtcNow -= TimeSpan.FromDays(1);
        _online.Flush();
        CompBattleController_Campaign campaign = Campaign;
        Leave_For(24 * 3600, true);
        // Ends also when the controller was exchanged, so that this shows as a failed comparison
        // and not as a wait that runs out.
        Play(() => CompBattleController.Instance != campaign || campaign is { IsPlaying: true, IsUnpausingAppFromOffline: false });
        Assert.Same(campaign, CompBattleController.Instance);
    }

    [Fact]
    public void A_way_home_that_nobody_saw_to_its_end_is_neither_seen_nor_heard_afterwards()
    {
        Fight_Until(2);
        Campaign.PlayComeBackNoConfirm();
        Play(static () => Campaign.StageStatus == StageStatusType.StopPlaying);
        _online.Game.Wait(2);
        // Proves that the effect was there before the absence; without it the later Null would say
        // nothing.
        Assert.NotNull(_online.Game.FindIfAny("RushEffect"));
        Leave_For(600, false);
        Play(static () => Campaign.IsPlaying);
        Assert.Null(_online.Game.FindIfAny("RushEffect"));
        Assert.DoesNotContain(JAudio.Instance.Get_AudioSource(JAudio.AudioType.Effect)!, static source => source is { IsPlaying: true, Loop: true });
    }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    private static long Count(string p_Id) => Player.SubPlayerData_Asset.Get_Asset<AssetCountable>(p_Id)!.Count;

    private void Leave_For(double p_Seconds, bool p_IsAsleep)
    {
        Play(static () => !JWWW.IsBusy);
        GameHost game = _online.Game;
        var time = TimeSpan.FromSeconds(p_Seconds);
        // Asleep, the app gets no pause signal and only sees the clock, once before the jump and
        // once after it; minimised, it is paused and resumed. No frame runs while the clock jumps,
        // so three hours cost two frames.
        if (p_IsAsleep) game.Stage.App.SeeClock(game.DeviceUtcNow);
        else game.Stage.App.SetPaused(true);
        game.Frame();
        game.DeviceUtcNow += time;
        if (p_IsAsleep) game.Stage.App.SeeClock(game.DeviceUtcNow);
        else game.Stage.App.SetPaused(false);
        game.Frame();
    }

    private void Start()
    {
        _online.StartGame();
        _online.Enter();
        _online.Game.Stage.LoadScene("GameMain");
        Play(static () => CompBattleController.Instance is { IsPlaying: true });
    }

    /// <summary>As a new player does: listens to nobody and taps the egg.</summary>
    private void Fight_Until(int p_StageIndex) => Play(() =>
    {
        JPop.PopTalkingSceneClose();
        // The condition acts, too: it closes the talk, which holds the enemies back, and tries for
        // a dragon in one of 60 frames.
        if (_online.Game.Stage.Time.Frame % 60 == 0) Campaign.Node.Get<CompBattleEggSpawn>()!.Try_Add_CommonDragon(true);
        return Campaign.IsPlaying && Campaign.stageIndex == p_StageIndex;
    });

    private void Play(Func<bool> p_Until) => _online.Until(p_Until, mostSeconds: 200);
}
