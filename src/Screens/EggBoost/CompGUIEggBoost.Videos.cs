namespace ROzuredura;

/// <summary>Where there are videos, the small fire is lit by watching one to its end.</summary>
public sealed partial class CompGUIEggBoost
{
    private const string HoldStageKey_Show_EggBoostAd = nameof(HoldStageKey_Show_EggBoostAd);

    private bool _triedToShowVideoAds;

    /// <summary>Whether a video is on its way. The player leaves the game for it, which must not count as leaving.</summary>
    public bool Show_EggBoostAd()
    {
        if (_triedToShowVideoAds || _compBattleController_Campaign is not { } campaign) return false;
        if (!JAds.Admob_IsAdsVideoLoaded && !JAds.OrbelAds_IsAdsVideoLoaded)
        {
            JAnalytics.ShowAds("fail_load");
            JAds.Instance.Admob_Load_AdsVideo();
            return false;
        }
        _triedToShowVideoAds = true;
        GameHold.Run(CR_Show_Video(campaign));
        return true;
    }

    /// <summary>What was played so far is safe before the player looks away.</summary>
    private IEnumerator<Wait> CR_Show_Video(CompBattleController_Campaign p_Campaign)
    {
        // The game may start again in the midst of a video, and this label would outlive it.
        using var hold = JKernel.DisallowOnApplicationPause.Hold(nameof(CompGUIEggBoost));
        bool isPaused = false;
        p_Campaign.PauseGame(true, () => isPaused = true);
        yield return Wait.Until(() => isPaused);
        JAnalytics.EggBoost(p_WithGem: false);
        p_Campaign.Add_HoldChangeStageLabel(HoldStageKey_Show_EggBoostAd);
        p_Campaign.Add_HoldAutoCombineLabel(HoldStageKey_Show_EggBoostAd);
        yield return new JWWW.RequestExecutor_RefreshAction(null, null).Answered;
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        bool isSecond = JAds.OrbelAds_IsAdsVideoLoaded && (!JAds.Admob_IsAdsVideoLoaded || Stage.Current.Random.Next(2) == 1);
        if (isSecond) JAds.Instance.OrbelAds_Show_AdsVideo(Did_Show_EggBoostAd);
        else JAds.Instance.Admob_Show_AdsVideo(Did_Show_EggBoostAd);
        yield return Wait.Until(() => !_triedToShowVideoAds);
    }

    /// <summary>The video has ended, or there was none to sit through. A game that has started again meanwhile knows nothing of it.</summary>
    public void Did_Show_EggBoostAd(bool p_IsRewarded)
    {
        if (_compBattleController_Campaign is { IsDestroyed: true }) return;
        if (!p_IsRewarded) JAnalytics.ShowAds("fail_load");
        _compBattleController_Campaign?.PauseGame(false);
        _compBattleController_Campaign?.Remove_HoldChangeStageLabel(HoldStageKey_Show_EggBoostAd);
        _compBattleController_Campaign?.Remove_HoldAutoCombineLabel(HoldStageKey_Show_EggBoostAd);
        _triedToShowVideoAds = false;
        if (p_IsRewarded) GameHold.Run(CR_Light_SmallFire());
        else Pop_VideoFailed();
    }

    private static IEnumerator<Wait> CR_Light_SmallFire()
    {
        yield return Wait.Until(static () => !JWWW.IsWaitingGameServerResponse);
        var action = (ActionItem_Asset_EggBoostAd)ActionItem_Asset_EggBoostAd.Run(Player, UtcNow);
        bool isLit = action.actionResultType == ActionResultType.Success;
        if (isLit) Pop_Lit();
        else
        {
            Pop_VideoFailed();
            RulesLog.Error($"광고 부스팅 보상 지급 에러! {action.actionResultType} {action.resultType} ");
        }
        JAnalytics.ShowAds(isLit ? "success" : "fail_action");
    }

    private static void Pop_NoVideo() => Refusal.Pop_WithTitle(Str_UI_EggBoost_FailShowAdTitle, Str_UI_EggBoostPopup_ShowAdErrorNeedFewTime);

    private static void Pop_VideoFailed() =>
        Refusal.Pop_PlainWithTitle(Str_UI_EggBoost_FailShowAdTitle, Str_UI_EggBoostPopup_ShowAdErrorNeedFewTime);
}
