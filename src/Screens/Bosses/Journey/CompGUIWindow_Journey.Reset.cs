/*
 * Starts the day's roads anew. The button first passes the warning about unopened bundles, then
 * Reset spends a ticket or offers to buy one, and the two Action methods run the game actions and
 * report how they went.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_Journey
{
    /// <summary>
    /// Reset runs at once when no bundles wait, and otherwise only after the player has confirmed
    /// the warning.
    /// </summary>
    public void OnResetButtonClicked() => Ask_AboutBundles(Reset);

    /// <summary>Without a ticket one is bought first, and both happen at once.</summary>
    private void Reset()
    {
        if (Record.ResetTicketAsset.Count >= 1)
        {
            Action_Reset();
            return;
        }
        // No cost means that no further ticket is for sale, so the refusal takes the place of the
        // offer.
        if (Record.Get_TicketChargeCostAsset() is not { } cost)
        {
            Refusal.Pop_Large(Str_UI_JourneyResetConfirm_FailIRechargeChallengeTicketLimit);
            return;
        }
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Journey_PopupResetTitle), JTableManager.Get_String(Str_UI_Journey_PopupResetMsg),
            JTableManager.Get_String(Str_UI_Journey_PopupResetButton), () =>
            {
                // The reset depends on the purchase: if the charge does not succeed, its own
                // message has been shown and the roads stay as they are.
                if (Action_Charge()) Action_Reset();
            },
            JTableManager.Get_String(Str_Word_Cancel), p_SubIcon: ResourceManager.GetSprite_AssetIcon(cost.assetId),
            p_SubText: $"{cost.Count}");
    }

    /// <summary>
    /// The view is refreshed before the message, so the map behind it already shows the new state.
    /// A result that is neither Success nor Fail passes without a word.
    /// </summary>
    public void Action_Reset()
    {
        ActionItem_Journey_Reset action = ActionItem_Journey_Reset.Run(Player, JTimer.Get_UTCNow());
        if (action.actionResultType == ActionResultType.Success)
        {
            RefreshView();
            JPop.PopMessage(JTableManager.Get_String(Str_UI_JourneyResetConfirmPopup_Msg), p_BgType: JPopMessage.BgType.Success);
        }
        if (action.actionResultType != ActionResultType.Fail) return;
        if (action.failType == ActionItem_Journey_Reset.FailType.Closed) PopMessageClosedJourney();
        else Refusal.Pop_Large(Str_UI_JourneyResetConfirm_FailIRechargeChallengeTicketLimit);
    }

    /// <summary>
    /// Returns true only on success. Failures are told apart in order: closed hours, then a missing
    /// asset, and the purchase limit for whatever remains.
    /// </summary>
    public bool Action_Charge()
    {
        ActionItem_Journey_ChargeTicket action = ActionItem_Journey_ChargeTicket.Run(Player, JTimer.Get_UTCNow());
        if (action.actionResultType == ActionResultType.Fail)
        {
            if (action.failType == ActionItem_Journey_ChargeTicket.FailType.Closed) PopMessageClosedJourney();
            else if (action.notEnoughAsset is { } missing) CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing);
            else Refusal.Pop_Large(Str_UI_JourneyResetConfirm_FailIRechargeChallengeTicketLimit);
        }
        return action.actionResultType == ActionResultType.Success;
    }

    public static void PopMessageClosedJourney() => Refusal.Pop_LargeText(Describe_ClosedTime(Str_UI_Journey_LockResetTime));
}
