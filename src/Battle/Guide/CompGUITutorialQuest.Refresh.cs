/*
 * Keeps the quest bar in step with the current tutorial and answers its buttons. Refresh reads the
 * quest, decides whether the bar shows, sets the guide arrow and fills texts and gauge. Quest
 * events and a new goddess level go through Wake, which unfolds the bar first. The complete button
 * takes the reward and opens a popup, whose confirmation brings new dragons onto a campaign's
 * field.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class CompGUITutorialQuest
{
    public void Refresh()
    {
        CurrentTutorialInfo = _subPlayerData_Quest.Get_CurrentTutorialInfo();
        IsShow = IsActiveQuestBar && !CompGUIWindowManager.IsScreenOpen && CurrentTutorialInfo is { IsOpen: true }; // not every screen would hide it
        // Comes before the early return, so that the arrow is also closed when no open quest is
        // left.
        Refresh_Guide();
        if (CurrentTutorialInfo is not { IsOpen: true } quest) return;

        long terms = quest.TermsCount, count = Math.Max(0, quest.Count); // a lair that nobody has won yet counts -1
        // The cast comes before the division, as whole numbers would give 0 until the end. The
        // percentage is cut, not rounded: 2 of 3 shows 66%.
        float part = (float)count / terms;
        currentProgressText.text = string.Create(CultureInfo.InvariantCulture, $"{(int)(part * 100)}%");
        progressBarImage.fillAmount = part;
        mainText.text = $"{quest.Desc} ({count}/{terms})";
        tipText.Node.SetActive(!string.IsNullOrEmpty(quest.SubDesc));
        tipText.text = quest.SubDesc;
        (quest.IsTermsComplete ? completeState : normalState).Apply();
    }

    /// <summary>
    /// The arrow looks for the last step of the way first, so that it points at
    /// whatever is on the screen now. It follows the task, not the bar.
    /// </summary>
    public void Refresh_Guide()
    {
        if (CurrentTutorialInfo is { IsOpen: true, UseGuide: true } quest && !IsAlpha)
            JPop.PopGuideArrow([.. Enumerable.Reverse(quest.GuideTargetLabel_List)]);
        else JPop.PopGuideClose();
        JPop.PopGuideArrowShow(IsShowGuideArrow);
    }

    public void Refresh_AlphaTimer()
    {
        // Each call starts the delay anew; a hidden or folded bar has no timer running.
        _isOnAlphaTimer = IsShow && !IsAlpha;
        if (_isOnAlphaTimer) _toAlphaTime = Node.Stage.Time.Game + toAlphaDelay;
    }

    public void OnActiveButtonClicked()
    {
        // Refresh has to follow, because the arrow is closed while the bar is folded.
        IsAlpha = !IsAlpha;
        Refresh();
    }

    public void OnCompleteButtonClicked()
    {
        if (CurrentTutorialInfo is not { } quest) return;
        if (!quest.IsTermsComplete)
        {
            RulesLog.Error($"조건이 완료 되지 않았습니다. questId : {quest.QuestId}");
            return;
        }
        ActionItem_Quest_TakeReward action = ActionItem_Quest_TakeReward.Run(PlayerData, JTimer.Get_UTCNow(), quest.QuestId);
        if (action.actionResultType == ActionResultType.Success)
            CompGUIJPopWindowItem_Reward.Create_GetReward(
                JTableManager.Get_String(Str_BattlePopup_TutorialGetRewardTitle), action.rewardAsset_List, null,
                OnRewardPopConfirmButtonClicked);
    }

    /// <summary>Dragons among the gifts walk onto the field.</summary>
    public void OnRewardPopConfirmButtonClicked()
    {
        if (CompBattleController.Instance is CompBattleController_Campaign campaign)
            campaign.Node.Get<CompBattleGoodPartySpawn>()?.Apply_EnterBattleCharacterInfo_For_ShowFromBack();
    }

    public void OnGoddessLevelChanged() => Wake();

    public void OnTutorialCountUp(long p_UpValue) => Wake();

    public void OnTutorialComplete() => Wake();

    public void OnWindowShowStateChanged(bool p_IsShow) => Refresh();

    private void Wake()
    {
        IsAlpha = false;
        Refresh();
    }
}
