/*
 * Checks the stove's video fire with this class standing in for both video providers. JAds gets
 * the same object twice: as IOrbelAds it counts the videos shown, and as IRewardedVideo it counts
 * the loads asked for but never has one ready. No video ends by itself, so a test reports the
 * result through OnOrbelAdsDidFinish and then looks at the fire and at what the game was holding
 * back.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Screens.EggBoost;

/// <summary>The stove where there are videos to watch.</summary>
public sealed class VideoTests : OnlineTest, IOrbelAds, IRewardedVideo
{
    private readonly CompBattleController_Campaign _campaign;
    private JAds _ads = null!;
    /// <summary>
    /// The answer to IsReady. A test sets it to false to act as if no video were there.
    /// </summary>
    private bool _isReady = true;
    private int _shown, _loads;

    public VideoTests()
    {
        Online.StartGame();
        Online.Enter();
        Game.Stage.LoadScene("GameMain");
        // Both conditions are needed: the battle must be playing and the loading picture gone
        // before clicks can reach the stove.
        Online.Until(static () => CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true } && !JPop.IsPopLoadingShow);
        JPop.PopTalkingSceneClose();
        _campaign = (CompBattleController_Campaign)CompBattleController.Instance!;
        _campaign.AddHoldSuccessAndFailStage(nameof(VideoTests));
        (_ads = JAds.Create()).Connect(this, this);
        JResources.Load("GUI/Prefab/GUIEggBoost_Prefab")!.Create();
        Game.Wait(0.5);
    }

    /// <summary>
    /// The empty accessors keep no handler, so this provider can never report a reward, a closing
    /// or a failure.
    /// </summary>
    event Action<double, string>? IRewardedVideo.Rewarded { add { } remove { } }
    event Action? IRewardedVideo.Closed { add { } remove { } }
    event Action<string>? IRewardedVideo.FailedToLoad { add { } remove { } }

    bool IOrbelAds.IsSupported => true;
    bool IRewardedVideo.IsLoaded => false;

    private static AssetEnergy Egg => JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;

    /// <summary>
    /// The last part is negated so that four times true means everything is held and four times
    /// false means everything is free again.
    /// </summary>
    private (bool, bool, bool, bool) Held => (_campaign.IsGamePaused, _campaign.HoldChangeStage, _campaign.HoldAutoCombine, !JKernel.AllowOnApplicationPause);

    [Theory]
    [InlineData(OrbelAdsResult.Finished, "Ad")]
    [InlineData(OrbelAdsResult.Skipped, "")]
    public void A_video_seen_to_its_end_lights_the_small_fire_and_the_game_waits_for_it(OrbelAdsResult result, string tag)
    {
        Game.Click("Ad/Light");
        Online.Until(() => _shown == 1);
        Assert.Equal((true, true, true, true), Held);
        Assert.Equal("", Egg.BoostingTag);
        _ads.OnOrbelAdsDidFinish("rewardedVideo", result);
        Game.Wait(0.3);
        Assert.Equal((false, false, false, false), Held);
        Assert.Equal((tag, 1), (Egg.BoostingTag, _shown));
    }

    [Fact]
    public void Without_a_video_one_may_ask_again_at_once()
    {
        (_isReady, _loads) = (false, 0);
        // With the load count back at zero, two clicks must give two loads and no show. A first
        // click that left the stove locked would stop at one.
        Game.Click("Ad/Light");
        Game.Click("Ad/Light");
        Assert.Equal((2, 0, ""), (_loads, _shown, Egg.BoostingTag));
        Assert.Equal((false, false, false, false), Held);
        _isReady = true;
        Game.Click("Ad/Light");
        Online.Until(() => _shown == 1);
    }

    [Fact]
    public void A_game_that_starts_again_in_a_video_notices_pauses_and_knows_of_no_fire()
    {
        Game.Click("Ad/Light");
        Online.Until(() => _shown == 1);
        // The reset comes while the video is still open, so the hold on pauses must be lifted
        // without its result.
        JKernel.ResetAll();
        Game.Wait(1);
        Assert.True(JKernel.AllowOnApplicationPause);
        // The result arrives after the reset. Nothing is asserted afterwards: the test passes if
        // the late call does not throw.
        _ads.OnOrbelAdsDidFinish("rewardedVideo", OrbelAdsResult.Finished);
    }

    void IOrbelAds.Initialize(JAds p_Listener, string p_AppId, bool p_TestMode) { }

    bool IOrbelAds.IsReady(string p_PlacementId) => _isReady;

    void IOrbelAds.Show(string p_PlacementId) => _shown++;

    void IRewardedVideo.Initialize(string p_AppId) { }

    void IRewardedVideo.Load(string p_AdUnitId, bool p_IsTest) => _loads++;

    void IRewardedVideo.Show() { }
}
