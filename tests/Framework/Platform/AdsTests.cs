/*
 * Checks when JAds pays for a watched video, with the test class itself playing both ad services.
 * Connect hands this object to JAds twice, once for each interface; the tests then report results
 * or raise the events a real service would raise. Answers collect in _answers and load requests in
 * _loads.
 */
namespace ROzuredura.Tests.Framework.Platform;

public sealed class AdsTests : GameTest, IOrbelAds, IRewardedVideo
{
    private readonly List<bool> _answers = [];
    private JAds _ads = null!;
    private int _loads;

    public event Action<double, string>? Rewarded;
    public event Action? Closed;
    public event Action<string>? FailedToLoad;

    public bool IsSupported => true;
    public bool IsLoaded { get; private set; }

    [Theory]
    [InlineData(OrbelAdsResult.Finished, true)]
    [InlineData(OrbelAdsResult.Skipped, false)]
    public void Only_a_video_seen_to_its_end_pays(OrbelAdsResult result, bool isPaid)
    {
        Connect();
        _ads.OrbelAds_Show_AdsVideo(_answers.Add);
        // The result counts for the placement that IsReady accepts. A skipped video still gets an
        // answer, but it is false.
        _ads.OnOrbelAdsDidFinish("rewardedVideo", result);
        Assert.Equal([isPaid], _answers);
    }

    [Fact]
    public void A_closed_video_answers_some_frames_later_and_the_next_one_comes_after_three_minutes()
    {
        Connect();
        IsLoaded = true;
        _ads.Admob_Show_AdsVideo(_answers.Add);
        // Raising the events with ! needs JAds to have subscribed in Connect; otherwise the call
        // throws.
        Rewarded!(1, "egg");
        Closed!();
        IsLoaded = false;
        // The answer is held back for some frames after closing: nothing after two, present after
        // six.
        Game.Frames(2);
        Assert.Empty(_answers);
        Game.Frames(4);
        // Nothing is loaded now, so this request gets its false at once, without waiting for
        // frames.
        _ads.Admob_Show_AdsVideo(_answers.Add);
        Assert.Equal([true, false], _answers);
        // The next load is due after 180 seconds: 170 are too few, and 185 are enough.
        Game.Wait(170);
        Assert.Equal(1, _loads);
        Game.Wait(15);
        Assert.Equal(2, _loads);
        FailedToLoad!("nobody pays today");
    }

    void IOrbelAds.Initialize(JAds p_Listener, string p_AppId, bool p_TestMode) { }

    bool IOrbelAds.IsReady(string p_PlacementId) => p_PlacementId == "rewardedVideo";

    void IOrbelAds.Show(string p_PlacementId) { }

    void IRewardedVideo.Initialize(string p_AppId) { }

    void IRewardedVideo.Load(string p_AdUnitId, bool p_IsTest) => _loads++;

    void IRewardedVideo.Show() { }

    /// <summary>
    /// Must run first in each test, since _ads is null until then.
    /// </summary>
    private void Connect() => (_ads = JAds.Create()).Connect(this, this);
}
