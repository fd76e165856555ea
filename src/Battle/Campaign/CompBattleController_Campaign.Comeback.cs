/*
 * Leads from the wish to go home to the restart of the stage. Both entries book the action and
 * pause the game before anything is shown; one then asks through a chain of windows, the other
 * goes straight to the effect. The windows share one rule: going on keeps the game paused, and
 * Cancel_Comeback resumes it and frees the booking. CR_ComebackEffect runs the action, plays the
 * rush and starts the stage again under a loading screen.
 */
namespace ROzuredura;

using RewardType = SubTable_WorldDesignComebackReward.RewardType;

/// <summary>The way home: all progress in this world for a reward, and then another beginning.</summary>
public sealed partial class CompBattleController_Campaign
{
    public void Show_PrepareComeback() => Reserve_Comeback(() => StartSequence(CR_AskForComeback()));

    /// <summary>
    /// Passes true, so this is the comeback with gems, without the price check that
    /// Show_ComebackConfirm makes.
    /// </summary>
    public void PlayComeBackNoConfirm() => Reserve_Comeback(() => StartSequence(CR_ComebackEffect(true)));

    private void Reserve_Comeback(Action p_OnPaused)
    {
        // The callback runs when the booking is taken up, which may be later than this call. A
        // false result means it was not accepted, and the player is told so.
        bool isReserved = ReservedNextUserAction.Set_ReservedNextAction(ReservedNextActionType.Comback, () =>
        {
            _compBattleUIMenu?.Hide();
            // What follows is handed to PauseGame, so that windows or effect start only once the
            // game stands still.
            PauseGame(true, p_OnPaused);
        });
        if (!isReserved) Refusal.Pop(Str_UI_Etc_StageRestartingForFail);
    }

    private IEnumerator<Wait> CR_AskForComeback()
    {
        yield return Wait.For(JPop.CR_Ask(Show_PrepareComeback_Next));
        if (IsGamePaused) Cancel_Comeback();
    }

    private void Show_PrepareComeback_Next()
    {
        Dictionary<RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> rewards = Preview(p_WithGem: false);
        var item = JResources.Load(
            ResourceManager.GetPrefabPath_GUIJPopWindowItem_ComebackReward())!.Create().Get<CompGUIJPopWindowItem_ComebackReward>()!;
        item.Init(rewards, Get_GemPrice());
        // The two choices lead to the same confirmation, without gems and with them; closing the
        // window gives the comeback up.
        JPop.PopWindow(
            item.jPopWindowItem, "", "", "", () => Show_ComebackConfirm(false), "", () => Show_ComebackConfirm(true), true, Cancel_Comeback);
    }

    private void Show_ComebackConfirm(bool p_WithGem)
    {
        // A price of 300 with 120 gems in hand leaves 180 missing. Without gems the result is 0,
        // and with enough of them it is 0 or less, so both pass the check below.
        long missing = p_WithGem
            ? Get_GemPrice() - PlayerData.Get_SubPlayerData<SubPlayerData_Asset>().Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Count
            : 0;
        if (missing > 0)
        {
            // The booking is given up before the gem window opens, so its first callback only has
            // to resume the game. The other returns to the choice of rewards.
            ReservedNextUserAction.Clear_ReservedNextAction();
            CompGUIWindowManager.Instance!.PopWindowNotEnoughGem(missing, () => PauseGame(false), Show_PrepareComeback_Next);
            return;
        }
        Dictionary<RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> rewards = Preview(p_WithGem);
        var item = JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_Reward())!.Create().Get<CompGUIJPopWindowItem_Reward>()!;
        // Gold, Main and Sub must all be in the preview, since a missing key throws here.
        item.mainAsset_List = [.. rewards[RewardType.Gold].assetMoneyList, .. rewards[RewardType.Main].assetMoneyList];
        item.subAsset_List = [.. rewards[RewardType.Sub].assetMoneyList];
        item.enableTitleEffect = item.enableAssetEffect = p_WithGem;
        item.Init();
        // Stepping back from here returns to the choice of rewards and does not cancel the
        // comeback.
        JPop.PopWindow(
            item.jPopWindowItem,
            JTableManager.Get_String(p_WithGem ? Str_UI_Comeback_RewardConfirmPopupTitleGem : Str_UI_Comeback_RewardConfirmPopupTitleNormal), "",
            JTableManager.Get_String(Str_Word_Confirm), () => StartSequence(CR_ComebackEffect(p_WithGem)), true, Show_PrepareComeback_Next,
            p_SubText: p_WithGem ? JTableManager.Get_StringFormat(Str_UI_Comeback_RewardConfirmDoubleRewardDesc, Get_GemPrice()) : "");
    }

    private void Cancel_Comeback()
    {
        PauseGame(false);
        ReservedNextUserAction.Clear_ReservedNextAction();
    }

    /// <summary>
    /// The price goes by the last stage cleared, one below the current index: at index 41 it is
    /// that of stage 40. Preview counts the same way, so price and reward belong together.
    /// </summary>
    private int Get_GemPrice() => _subPlayerData_Campaign.Get_ComebackGemPrice(_subPlayerData_Campaign.CurrentStageIndex - 1);

    private Dictionary<RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> Preview(bool p_WithGem)
    {
        string world = _subPlayerData_Campaign.CurrentWorldId;
        int cleared = _subPlayerData_Campaign.CurrentStageIndex - 1;
        // Has to precede the simulation, which works out the amounts for the windows before any
        // comeback is run.
        PlayerData.SubPlayerData_Asset.Sync_SimulatePhase();
        Dictionary<RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> rewards = p_WithGem
            ? _subPlayerData_Campaign.Simulate_Take_Comeback_Reward_WithGem(world, cleared)
            : _subPlayerData_Campaign.Simulate_Take_Comeback_Reward(world, cleared);
        foreach (AssetMoney money in rewards.Values.SelectMany(static reward => reward.assetMoneyList))
            RulesLog.Info($"{money.assetId} {money.Count}");
        return rewards;
    }

    private IEnumerator<Wait> CR_ComebackEffect(bool p_WithGem)
    {
        Begin_Show();
        CompGUIWorldSelector.Expect_FirstWorld();
        CompGUIWindowManager.Instance?.Close_Window();
        // Saved while the party still stands in the old stage, ahead of the action and the
        // clearing.
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        if (ActionItem_Campaign_Comeback.Run(PlayerData, JTimer.Get_UTCNow(), p_WithGem).actionResultType == ActionResultType.Error)
            RulesLog.Error("!");
        _compBattleEvilPartySpawn!.Clear();
        Kill_Ally(AllyFlagsType.Evil);
        // The waits below count game time, which has to run again for the effect to move on.
        PauseGame(false);
        JTouchInput.Add_DisallowRayInputLabel(GetType().Name);
        JTouchInput.Add_DisallowUIInputLabel(GetType().Name);
        JAudio.Play(rushStart_JAudioClip);
        JAudio.Play(rushLoop_JAudioClip);
        yield return Wait.NextFrame;

        foreach (CompActor actor in Own_Actors()) actor.ShowEffect_Comeback(true);
        Invoke_OnStageToComeback();
        Show_RushEffect(true, p_WithGoddess: false);
        // The rush lasts 5 seconds of game time in all: shots still in flight are removed after
        // 1.5, and 3.5 more follow.
        yield return Wait.GameSeconds(1.5);
        CompShot.DespawnAll_ShotTag();
        yield return Wait.GameSeconds(3.5);

        // If the app is paused from here on, UnpauseApp finds this status and resets the game
        // instead of resuming a stage half taken down.
        StageStatus = StageStatusType.InitializingStage;
        yield return Wait.NextFrame;
        CompGUITutorialQuest.SetActive(true);
        // Clearing the field and ending the show are left to the callback of the loading screen,
        // and the new stage waits for the answer to the refresh request.
        JPop.PopLoading(() =>
        {
            JAudio.Stop_Effect();
            DespawnAll(true, false);
            Show_RushEffect(false);
            End_Show();
            new JWWW.RequestExecutor_RefreshAction(null, _ => Start_Stage());
        }, JTableManager.Get_String(Str_UI_Etc_ReservedComeback_Ing));
    }
}
