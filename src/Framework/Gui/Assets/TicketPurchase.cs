namespace ROzuredura;

/// <summary>One more try at something, for gems. Only so many can be bought in a day.</summary>
internal static class TicketPurchase
{
    /// <param name="p_Price">None when the last one has been bought.</param>
    public static void Ask(
        AssetCountable p_Ticket, AssetCountable? p_Price, string p_TitleStrId, string p_AboutStrId, string p_LimitStrId, Action p_OnBuy)
    {
        if (p_Price == null) Refusal.Pop_Plain(p_LimitStrId);
        // One more than fits would be paid for and lost.
        else if (p_Ticket.Count >= p_Ticket.MaxCount) Refusal.Pop(Str_UI_Inbox_CaptionLimitOverDesc, p_Ticket.AssetName);
        else
            JPop.PopWindow(
                JTableManager.Get_String(p_TitleStrId), JTableManager.Get_StringFormat(p_AboutStrId, 1), JTableManager.Get_String(Str_Word_Confirm),
                p_OnBuy, JTableManager.Get_String(Str_Word_Cancel), p_SubIcon: ResourceManager.GetSprite_AssetIcon(p_Price.assetId),
                p_SubText: $"{p_Price.Count}");
    }

    /// <summary>Tells how it went; true when there is one ticket more.</summary>
    public static bool Settle(ChargeTicketActionItem p_Action, string p_SuccessStrId, string p_LimitStrId)
    {
        if (p_Action.actionResultType == ActionResultType.Success)
            JPop.PopMessageRise(JTableManager.Get_String(p_SuccessStrId), p_BgType: JPopMessage.BgType.Success);
        else if (p_Action.actionResultType == ActionResultType.Fail) Refuse(p_Action, p_LimitStrId);
        return p_Action.actionResultType == ActionResultType.Success;
    }

    private static void Refuse(ChargeTicketActionItem p_Action, string p_LimitStrId)
    {
        if (p_Action.notEnoughAsset is { } missing) CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing);
        else Refusal.Pop_Plain(p_LimitStrId);
    }
}
