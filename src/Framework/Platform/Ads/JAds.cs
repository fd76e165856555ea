/*
 * Shows rewarded videos and tells the caller whether a reward is due. A platform hands over its
 * networks through Connect; a show method then clears needToReward and stores the caller's
 * callback, the network's events set the flag, and Answer passes it to the callback. One network
 * reports the end and its outcome in a single call, so it is answered at once. The other tells of
 * reward and closing separately, so its answer waits a few frames and its next video is loaded
 * later. Both share one flag and one callback, so only one video can be awaited at a time.
 */
namespace ROzuredura;

/// <summary>Rewarded videos of two networks. It keeps its connections through a restart. A desktop has neither network.</summary>
public sealed partial class JAds : JCoreSingleton<JAds>
{
    private const string OrbelAds_PlacementId = "rewardedVideo";
    /// <summary>
    /// Frames between closing and answering, so that a reward reported just after the closing still
    /// counts.
    /// </summary>
    private const int FramesUntilAnswer = 4;
    private const double ReloadSeconds = 180;

    private static readonly string JAdsLogPrefix = TextUtil.RichText("JAds ", p_Bold: true, p_Color: "#0099ff");

    private IOrbelAds? _orbelAds;
    private IRewardedVideo? admob_RewardBasedVideo;
    /// <summary>
    /// Cleared when a show begins, set by the network's outcome and read by Answer, for both
    /// networks alike.
    /// </summary>
    private bool needToReward;

    /// <summary>Whoever shows a video takes the place of the one before.</summary>
    public event Action<bool>? OnVideoClosed;

    public static bool IsEnabled => !Stage.Current.App.IsEditor;

    /// <summary>Where there is none, nobody is asked to watch anything.</summary>
    public static bool HasNetwork => IsEnabled && (Instance._orbelAds != null || Instance.admob_RewardBasedVideo != null);

    /// <summary>
    /// False as well when no network was accepted in Connect, which includes the editor. Each query
    /// of a connected network writes a log line.
    /// </summary>
    public static bool OrbelAds_IsAdsVideoLoaded
    {
        get
        {
            if (Instance._orbelAds is not { } network) return false;
            bool isReady = network.IsReady(OrbelAds_PlacementId);
            Log($"OrbelAds_IsAdsVideoLoaded : {isReady}");
            return isReady;
        }
    }

    /// <summary>
    /// In the editor this is true without any network; elsewhere it takes a connected network that
    /// reports a loaded video.
    /// </summary>
    public static bool Admob_IsAdsVideoLoaded => !IsEnabled || Instance.admob_RewardBasedVideo?.IsLoaded == true;

    protected override bool DontClearOnReset => true;

    [Template("JAds_Prefab")]
    private static Node Template() => new("JAds") { new JAds() };

    protected override void OnCreated() { }

    /// <summary>Called by a platform that has such networks.</summary>
    public void Connect(IOrbelAds p_OrbelAds, IRewardedVideo p_Admob)
    {
        // In the editor both network fields stay null, so the show methods answer false there.
        if (!IsEnabled) return;
        // The field is filled only for a supported device, so a null field means that this network
        // cannot be used.
        if (p_OrbelAds.IsSupported) (_orbelAds = p_OrbelAds).Initialize(this, ROzureduraConfig.Instance.OrbelAds_AppId, false);
        else RulesLog.Error($"{JAdsLogPrefix}This device shows no videos of the engine's network.");
        admob_RewardBasedVideo = p_Admob;
        // The handlers are attached before Initialize and the first load, so that no early event
        // is missed.
        p_Admob.Rewarded += OnRewarded;
        p_Admob.Closed += OnClosed;
        p_Admob.FailedToLoad += static message => Log($"HandleRewardBasedVideoFailedToLoad event received with message: {message}");
        p_Admob.Loaded += static () => Log("HandleRewardBasedVideoLoaded event received");
        p_Admob.Opening += static () => Log("HandleRewardBasedVideoOpened event received");
        p_Admob.Started += static () => Log("HandleRewardBasedVideoStarted event received");
        p_Admob.LeavingApplication += static () => Log("HandleRewardBasedVideoLeftApplication event received");
        p_Admob.Initialize(ROzureduraConfig.Instance.Admob_AppId);
        Admob_Load_AdsVideo();
    }

    public void OrbelAds_Show_AdsVideo(Action<bool> p_OnClosed)
    {
        // This check comes before the stored callback is replaced, so a refused request leaves
        // that of an earlier video in place.
        if (!OrbelAds_IsAdsVideoLoaded)
        {
            Log("Reward based video ad is not ready yet");
            p_OnClosed(false);
            return;
        }
        (needToReward, OnVideoClosed) = (false, p_OnClosed);
        // The field cannot be null here, since the check above is true only with a connected
        // network.
        _orbelAds!.Show(OrbelAds_PlacementId);
    }

    public void Admob_Load_AdsVideo() => admob_RewardBasedVideo?.Load(
        ROzureduraConfig.Instance.Admob_RewardedVideoAdUnitId, ROzureduraConfig.Instance.admobTestMode);

    /// <summary>
    /// The callback is stored even when no video is loaded; the caller is then told false directly,
    /// without Answer and its audio step.
    /// </summary>
    public void Admob_Show_AdsVideo(Action<bool> p_OnClosed)
    {
        (needToReward, OnVideoClosed) = (false, p_OnClosed);
        if (admob_RewardBasedVideo is { IsLoaded: true } video)
        {
            video.Show();
            return;
        }
        Log("Reward based video ad is not ready yet");
        p_OnClosed(false);
    }

    public void OnOrbelAdsReady(string p_PlacementId) => Log($"OnOrbelAdsReady : {p_PlacementId}");

    public void OnOrbelAdsDidError(string p_Message) => Log(p_Message);

    public void OnOrbelAdsDidStart(string p_PlacementId) { }

    /// <summary>
    /// The flag is set anew from the result, so only Finished earns a reward; Skipped and Failed
    /// are both answered with false.
    /// </summary>
    public void OnOrbelAdsDidFinish(string p_PlacementId, OrbelAdsResult p_Result)
    {
        needToReward = p_Result == OrbelAdsResult.Finished;
        if (p_Result == OrbelAdsResult.Failed) RulesLog.Error($"{JAdsLogPrefix}Video failed to show");
        else if (needToReward) Log("Video completed - Offer a reward to the player");
        else RulesLog.Warning($"{JAdsLogPrefix}Video was skipped - Do NOT reward the player");
        Answer();
    }

    /// <summary>
    /// Only notes the reward. The caller hears of it through the answer that OnClosed starts.
    /// </summary>
    private void OnRewarded(double p_Amount, string p_Type)
    {
        needToReward = true;
        Log($"Rewarded : {p_Amount} {p_Type}");
    }

    /// <summary>
    /// The two sequences run side by side: the answer comes after 4 frames, the next load after 180
    /// seconds, so the caller does not wait for the load.
    /// </summary>
    private void OnClosed()
    {
        StartSequence(CR_Answer());
        StartSequence(CR_Reload());
    }

    private IEnumerator<Wait> CR_Answer()
    {
        for (int i = 0; i < FramesUntilAnswer; i++) yield return Wait.NextFrame;
        Answer();
    }

    private IEnumerator<Wait> CR_Reload()
    {
        yield return Wait.RealSeconds(ReloadSeconds);
        Admob_Load_AdsVideo();
    }

    /// <summary>
    /// Audio settings are applied again before the caller goes on. The callback stays stored until
    /// the next show replaces it.
    /// </summary>
    private void Answer()
    {
        JAudio.Apply_JAudioSetting();
        OnVideoClosed?.Invoke(needToReward);
    }

    private static void Log(string p_Text) => RulesLog.Info($"{JAdsLogPrefix}{p_Text}");
}
