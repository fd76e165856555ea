/*
 * Runs the recapture window: it shows the current mission and the progress of its group, and takes
 * both kinds of reward. Events don't redraw at once; they set _readyRefresh, and EachLateFrame
 * then calls Refresh, which reads the current quest afresh and hands it to the views. The two
 * button handlers run actions on the player's data and pop up the result. The second class writes
 * the step title from the same quest.
 */
namespace ROzuredura;

/// <summary>The missions that win back the islands: one at a time, and a reward for each group.</summary>
public sealed partial class CompGUIRecaptureQuest : Component, IDataEventQuestInfo_Complete
{
    public required Text needPlayerLevelText;
    public required Node currentQuestInfoGo, groupRewardGo;
    public required JGuiFixedProgress fixedProgress;
    public GUIState enoughGoddessLevelState = new();
    public GUIState notEnoughGoddessLevelState = new();
    public GUIState takableRewardState = new();
    public GUIState untakableRewardState = new();
    public GUIState normalState = new();
    public GUIState allClearState = new();

    private SubPlayerData_Quest _subPlayerData_Quest = null!;
    /// <summary>
    /// The mission on show, null until Refresh has found one. The take button and OnComplete both
    /// go by it.
    /// </summary>
    private QuestInfo_Recapture? _currentQuestInfo;
    /// <summary>
    /// Asks for a redraw at the next EachLateFrame, so several events in one frame cost a single
    /// Refresh.
    /// </summary>
    private bool _readyRefresh;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    protected override void WhenCreated() => _subPlayerData_Quest = Player.Get_SubPlayerData<SubPlayerData_Quest>();

    protected override void WhenEnabled()
    {
        // The label is the node's name, and WhenDisabled removes it by that name, so the node must
        // not be renamed while enabled or the block on touches would stay.
        JTouchInput.Add_DisallowRayInputLabel(Node.Name);
        _subPlayerData_Quest.OnApplied_RecaptureGroupRewardTaked += OnGroupRewardTaked;
        // Changes made while the window was off were not heard, so enabling it asks for a redraw.
        _readyRefresh = true;
    }

    protected override void WhenDisabled()
    {
        JTouchInput.Remove_DisallowRayInputLabel(Node.Name);
        _subPlayerData_Quest.OnApplied_RecaptureGroupRewardTaked -= OnGroupRewardTaked;
    }

    protected override void EachLateFrame()
    {
        if (!_readyRefresh) return;
        // Cleared before Refresh, so that a request raised during it survives to the next frame.
        _readyRefresh = false;
        Refresh();
    }

    /// <summary>
    /// With no current quest it leaves the display as it was. The group's reward is takable only if
    /// it wasn't taken yet and progress has reached the total: of 3 missions, progress 2 shows it
    /// untakable and 3 takable.
    /// </summary>
    public void Refresh()
    {
        if (_subPlayerData_Quest.Get_CurrentRecaptureInfo() is not { } quest) return;
        _currentQuestInfo = quest;
        currentQuestInfoGo.Set<QuestInfo>(quest);
        needPlayerLevelText.text = JTableManager.Get_StringFormat(Str_UI_RecaptureMission_NeePlayerLevel, quest.NeedPlayerLevel);
        fixedProgress.Index = quest.DataRecapture.progress;
        // The card shows only the first reward of the group, and keeps its former content if the
        // list is empty.
        if (_subPlayerData_Quest.Get_RecaptureGroupRewardAsset_List(quest.GroupIndex).FirstOrDefault() is { } reward) groupRewardGo.Set(reward);
        (quest.IsEnoughGoddessLevel ? enoughGoddessLevelState : notEnoughGoddessLevelState).Apply();
        (quest.DataRecapture.isTakeReward
            || quest.DataRecapture.progress < quest.TotalProgressCount ? untakableRewardState : takableRewardState).Apply();
        (_subPlayerData_Quest.IsRecaptureAllClear ? allClearState : normalState).Apply();
    }

    /// <summary>
    /// Quests of other kinds are passed over. A finished mission must be the one on show, and the
    /// redraw then brings up whichever is current; a different one is logged as an error and
    /// changes nothing here.
    /// </summary>
    public void OnComplete(QuestInfo p_QuestInfo)
    {
        if (p_QuestInfo is not QuestInfo_Recapture) return;
        if (p_QuestInfo == _currentQuestInfo) _readyRefresh = true;
        else RulesLog.Error($"Complete이 되면 안됩니다. questInfoId : {p_QuestInfo.QuestId}");
    }

    /// <summary>
    /// Does not redraw by itself, but leaves that to OnComplete. Only unmet terms are explained to
    /// the player; other failures pass without a message.
    /// </summary>
    public void OnTakeRewardButtonClicked()
    {
        if (_currentQuestInfo == null) return;
        ActionItem_Quest_TakeReward action = ActionItem_Quest_TakeReward.Run(Player, JTimer.Get_UTCNow(), _currentQuestInfo.QuestId);
        if (action.actionResultType == ActionResultType.Success) Show_Reward(action.rewardAsset_List);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Quest_TakeReward.FailType.NotTermsComplete })
            Refusal.Pop_Plain(Str_AchievementMessege_FailNotComplete);
    }

    /// <summary>
    /// Needs no quest id, since the action is given only the player and the time. A failure other
    /// than AlreadyTaked is told as not complete yet.
    /// </summary>
    public void OnGroupTakeRewardButtonClicked()
    {
        ActionItem_QuestRecapture_TakeReward action = ActionItem_QuestRecapture_TakeReward.Run(Player, JTimer.Get_UTCNow());
        if (action.actionResultType == ActionResultType.Fail)
            Refusal.Pop_Plain(action.failType == ActionItem_QuestRecapture_TakeReward.FailType.AlreadyTaked
                ? Str_UI_RecaptureMission_FailMsgAlreadyRewardObtained : Str_UI_RecaptureMission_FailMsgCompleteYet);
        if (action.actionResultType != ActionResultType.Success) return;
        // The dragons are handed over before the pop opens, because its confirm button is what
        // lets them in.
        CompBattleGoodPartySpawn.Instance?.Add_EnterBattleCharacterInfo_For_ShowFromBack(action.enterBattleCharacterInfo_List);
        Show_Reward(action.addedAssetList);
    }

    private static void Show_Reward(List<Asset> p_Assets) =>
        CompGUIJPopWindowItem_Reward.Create_GetReward(
            JTableManager.Get_String(Str_BattlePopup_TutorialGetRewardTitle), "", p_Assets, null,
            OnRewardPopConfirmButtonClicked);

    /// <summary>Dragons among the rewards come to the battle that runs.</summary>
    private static void OnRewardPopConfirmButtonClicked() => CompBattleGoodPartySpawn.Instance?.Apply_EnterBattleCharacterInfo_For_ShowFromBack();

    private void OnGroupRewardTaked(int p_GroupIndex) => _readyRefresh = true;
}

/// <summary>Which step of its group a mission is.</summary>
public sealed class CompGUIRecaptureQuestInfo : Component, ISet<QuestInfo>
{
    public required Text titleText;

    public QuestInfo_Recapture? questInfo;

    protected override void WhenEnabled() => Refresh();

    public void Set(QuestInfo p_T)
    {
        // Another kind of quest becomes null here, and Refresh then leaves the old title standing.
        questInfo = p_T as QuestInfo_Recapture;
        Refresh();
    }

    public void Refresh()
    {
        if (questInfo != null) titleText.text = JTableManager.Get_StringFormat(Str_UI_RecaptureMission_StepTitle, questInfo.TableProgressNum);
    }
}
