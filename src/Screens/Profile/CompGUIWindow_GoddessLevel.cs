/*
 * Shows the player's level, the reward that waits for it and the nickname. WhenCreated fetches the
 * level data and ties Refresh_Level to its level event, and WhenDestroyed unties it; Enter fills
 * the window anew on each visit. Refresh_Level draws the level and ends in Refresh_LevelReward, so
 * a change of level brings both up to date. The take button runs an action on the player's data
 * and, if that succeeds, redraws the reward before popping up what was gained.
 */
namespace ROzuredura;

/// <summary>Who the player is: his level and its gifts, his name, and how far others have travelled.</summary>
public sealed partial class CompGUIWindow_GoddessLevel : CompGUIWindow
{
    private const string Label = nameof(CompGUIWindow_GoddessLevel);

    public required CompGUIGoddessLevelWithChallengeGrade _compGUIGoddessLevelWithChallengeGrade;
    public required Node toGoTextGroup;
    public required Text toGoStage_Text, levelRewardTitleText;
    public required CompGUIAssetGroup levelRewardAssetGroup;
    public required Button levelRewardTakeButton;
    public GUIState enableTakeRewardState = new(), showNextRewardState = new(), noMoreRewardState = new();

    /// <summary>
    /// Set once in WhenCreated and read by the refreshes and by WhenDestroyed, so none of them may
    /// run earlier.
    /// </summary>
    private SubPlayerData_Basic _subPlayerData_Basic = null!;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    protected override void WhenCreated()
    {
        _subPlayerData_Basic = Player.Get_SubPlayerData<SubPlayerData_Basic>();
        nickname_Text.Take_Literally();
        nickname_Button.onClick.Add(FromGUI_Change_Nickname);
        levelRewardTakeButton.onClick.Add(FromGUI_LevelRewardTakeButtonClicked);
        Create_RankingTabs();
        // Must be paired with the removal in WhenDestroyed, or the data would go on calling a
        // window that is gone.
        _subPlayerData_Basic.OnApplied_Level += Refresh_Level;
    }

    /// <summary>The game may start again while a name is being chosen, and that label would outlive it.</summary>
    protected override void WhenDestroyed()
    {
        _subPlayerData_Basic.OnApplied_Level -= Refresh_Level;
        JKernel.Remove_DisallowOnApplicationPauseLabel(Label);
    }

    public override void Enter()
    {
        Refresh_Level();
        nickname_Text.text = Player.nickname;
        // Both pops are hidden on entry, so that one left open at the last visit doesn't greet the
        // player.
        popRankReward.SetActive(false);
        popUserInfo.Node.SetActive(false);
        Refresh_NicknameState();
        Request_RankingInfo();
    }

    /// <summary>Dragons that came as a gift walk in now.</summary>
    public override void Exit() => CompBattleGoodPartySpawn.Instance?.Apply_EnterBattleCharacterInfo_For_ShowFromBack();

    /// <summary>
    /// Chooses one of three states, in order: all rewards taken, level high enough to take one, or
    /// else a look at the next. With all taken, noMoreRewardState wins whatever the level test
    /// says.
    /// </summary>
    public void Refresh_LevelReward()
    {
        levelRewardTitleText.text = JTableManager.Get_StringFormat(Str_UI_PlayerInfor_LevelReward, _subPlayerData_Basic.CurrentRewardLevel);
        levelRewardAssetGroup.Set(_subPlayerData_Basic.Get_CurrentRewardAsset_List());
        (_subPlayerData_Basic.IsTakedAllReward ? noMoreRewardState
            : _subPlayerData_Basic.IsEnoughGoddessLevelForTakeReward ? enableTakeRewardState : showNextRewardState).Apply();
    }

    public void FromGUI_LevelRewardTakeButtonClicked()
    {
        ActionItem_Basic_TakeGoddessLevelReward action = ActionItem_Basic_TakeGoddessLevelReward.Run(Player, JTimer.Get_UTCNow());
        // Only a level that is too low is told to the player; other failures end at the next check
        // without a word.
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Basic_TakeGoddessLevelReward.FailType.NotEnoughGoddessLevel })
            Refusal.Pop(Str_PlayerInforMessege_RewardLevelNotEnough);
        if (action.actionResultType != ActionResultType.Success) return;
        Refresh_LevelReward();
        // Takes the last dragon that is new or Uncommon: from a new one, a known common one and an
        // Uncommon one, the third is chosen. Its pop is passed to the reward pop as a callback
        // instead of being opened here, and is null if no dragon fits.
        EnterBattleCharacterInfo? guest = action.enterBattleCharacterInfo_List.FindLast(
            static info => info.isNewChar || info.dataCharacter.CharSubTableItem.characterType == CharacterType.Uncommon);
        CompGUIJPopWindowItem_Reward.Create_GetReward(
            JTableManager.Get_String(Str_PlayerLevelMessege_SuccessGetReward), action.addedAssetList, null,
            guest == null ? null : () => CompGUIJPopWindowItem_GetCharacter.Create(guest.dataCharacter, JTableManager.Get_String(Str_UI_Etc_GetNewDragon)));
    }

    /// <summary>The dragons march on while the player looks at himself.</summary>
    private void Refresh_Level()
    {
        _compGUIGoddessLevelWithChallengeGrade.Refresh(true);
        // Looks one level ahead: at level 9 it asks for row 10. A null row means there is no
        // further level, and the line about the stage still needed is hidden.
        SubTableItem_GoddessLevel? next = _subPlayerData_Basic.SubTable_GoddessLevel.TryGet_Item(_subPlayerData_Basic.Level + 1);
        toGoTextGroup.SetActive(next != null);
        if (next != null) toGoStage_Text.text = JTableManager.Get_StringFormat(Str_UI_PlayerInfor_NeedStage, next.StageNum);
        Refresh_LevelReward();
    }
}
