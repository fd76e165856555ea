/*
 * Carries out a pick: a press starts a sequence that runs the pick action, plays the opening,
 * waits for it to finish and then shows the reward window. While the sequence holds UI input back,
 * _inputLabel keeps the label needed to release it, so a label that is not null also means a pick
 * is under way. Closing the window sends the characters in and redraws the gauge.
 */
namespace ROzuredura;

public sealed partial class CompGUIStackBonus
{
    private string? _inputLabel;

    /// <summary>The opening tells when the reward may come out.</summary>
    public bool TriggerGetReward { get; set; }

    private static CompBattleGoodPartySpawn? Spawner => CompBattleGoodPartySpawn.Instance;

    public void OnPickButtonClicked() => StartSequence(CR_PickReward());

    private IEnumerator<Wait> CR_PickReward()
    {
        TriggerGetReward = false;
        // Read before the action changes the player's data, so that Show_Grade lights the grade of
        // the pick being taken and not of the one after it.
        Collect();
        JTouchInput.Add_DisallowUIInputLabel(_inputLabel = Node.Name);
        ActionItem_StackBonus_PickReward pick = ActionItem_StackBonus_PickReward.Run(Player, JTimer.Get_UTCNow(), stackBonusId);
        if (pick.actionResultType == ActionResultType.Success)
        {
            animator?.Play("Open");
            Show_Grade(openGradeEffectArray);
            Spawner?.Add_EnterBattleCharacterInfo_For_ShowFromBack(pick.enterBattleCharacterInfo_List);
            while (!getRewardImmediatly && !TriggerGetReward) yield return Wait.NextFrame;
            CompGUIJPopWindowItem_Reward.Create_GetReward(
                JTableManager.Get_String(Str_PopTitle_Reward), "", pick.addedAssets, null, OnRewardClosed);
        }
        else if (pick.actionResultType == ActionResultType.Fail)
        {
            Refusal.Pop_Plain(Str_UI_Event1YearBox_FailMsgNotReadyOpen);
        }
        Release_Input();
    }

    /// <summary>By then the gauge may have gone with its panel, or be opening for the next reward; the dragons come all the same.</summary>
    private void OnRewardClosed()
    {
        Spawner?.Apply_EnterBattleCharacterInfo_For_ShowFromBack();
        // A label still set belongs to a newer pick, whose opening a return to Idle would cut
        // short.
        if (!Node.Exists() || _inputLabel != null) return;
        Collect();
        Refresh();
        animator?.Play("Idle");
    }

    private void Release_Input()
    {
        // The null check lets both the end of the sequence and WhenDisabled call this, in either
        // order.
        if (_inputLabel != null) JTouchInput.Remove_DisallowUIInputLabel(_inputLabel);
        _inputLabel = null;
    }
}
