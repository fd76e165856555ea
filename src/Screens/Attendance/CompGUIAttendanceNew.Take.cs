namespace ROzuredura;

/// <summary>Taking a day's present, and what follows from it.</summary>
public sealed partial class CompGUIAttendanceNew
{
    public void OnTakeRewardButtonClicked(CompGUIAttendanceNewItem p_Item)
    {
        if (CurTabInfo is not { } tab) return;
        ActionItem_AttendanceNew_TakeReward action = ActionItem_AttendanceNew_TakeReward.Run(Player, JTimer.Get_UTCNow(), tab.subTableItem.id);
        if (action.actionResultType == ActionResultType.Success)
        {
            p_Item.PlayTakeEffect();
            RefreshTabButtons();
            // A full row stays in sight until the player has seen it.
            if (action.isLastDayInCycle) p_Item.SetState(CompGUIAttendanceNewItem.StateType.RewardTaked);
            else RefreshPanel();
            CompBattleController_Mode.Show_Contribution(action, "CheckAttendance");
            CompGUIJPopWindowItem_Reward.Create_GetReward(
                JTableManager.Get_String(Str_UI_Attendance_RewardTitle), action.addedAsset_List, null, Get_NextStep(tab, action.isLastDayInCycle));
        }
        CompBattleGoodPartySpawn.Instance?.Apply_EnterBattleCharacterInfo_For_ShowFromBack();
    }

    /// <summary>On to the next calendar that has something, or to a new row of the same one.</summary>
    private Action? Get_NextStep(TabInfo p_Tab, bool p_IsLastDayInCycle)
    {
        if (p_Tab.dataAttendance.RemainRewardCount > 0) return p_IsLastDayInCycle ? Tell_OfNewCycle : null;
        int next = Find_BoardWithReward(_currentTabIndex + 1);
        return next < 0 ? null : () =>
        {
            if (Node.Exists()) OnTabSelected(next);
        };
    }

    private void Tell_OfNewCycle() => JPop.PopWindow(
        JTableManager.Get_String(Str_UI_Attendance_InitializePopupTitle),
        JTableManager.Get_String(Str_UI_Attendance_InitializePopupMsg),
        JTableManager.Get_String(Str_Word_Confirm), () =>
        {
            if (Node.Exists()) RefreshAll();
        });
}
