/*
 * Fills in the facts that support needs and decides which links and actions the player is offered.
 * WhenCreated does this once, from the configuration, the player's data and the shop, through Bind
 * for each button. Withdrawal runs from a question to a server request in Withdraw, then to a
 * notice whose confirmation resets the game. Cancelling a pending purchase also asks first.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>What support asks for, ways to reach it, and the end of everything.</summary>
public sealed partial class CompGUISettingEtc : Component
{
    public required Button homepagebutton, agreementbutton, emailButton, inquiryButton, pendingProductCancelButton;
    public required Text clientVersionText, tableVersionText, uidText, utcOffsetText, dozaPlayerIdText;
    public required Node etc2Parent;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    protected override void WhenCreated()
    {
        ROzureduraConfig config = ROzureduraConfig.Instance;
        // The address is tested now for showing the button and read again on the click.
        Bind(homepagebutton, config.Get_HomePageUrl() != "", static () => Stage.Current.App.OpenUrl(ROzureduraConfig.Instance.Get_HomePageUrl()));
        Bind(agreementbutton, config.hasPlatformPages, static () => Open_PlatformPage(static () => AuthV4.showTerms(static _ => { })));
        Bind(emailButton, config.emailAddress != "", static () => Stage.Current.App.OpenUrl(SupportMail.Create(Player)));
        Bind(inquiryButton, config.hasPlatformPages, static () => Open_PlatformPage(static () => AuthV4.showInquiry(static _ => { })));
        // Has to follow the four Bind calls above, since it looks at which links they left active.
        // The account links are children of the same row and count too.
        homepagebutton.Node.Parent!.SetActive(homepagebutton.Node.Parent.Children.Any(static link => link.ActiveSelf));
        Bind(pendingProductCancelButton, JDozaIAP.Instance.IsExistPendingProduct(), OnPendingProductCancelButtonClicked);
        // The row follows its button, so the label does not stay behind alone.
        etc2Parent.SetActive(pendingProductCancelButton.Node.ActiveSelf);

        clientVersionText.text = config.clientVersion;
        tableVersionText.text = Player.tableVersion;
        uidText.text = Player.uid.ToString(CultureInfo.InvariantCulture);
        // The sign comes from the whole offset, not from the hours: minus 30 minutes has 0 hours
        // and still reads "-0:30".
        utcOffsetText.text = Get_OffsetText(Player.CreatedServerUtcOffset);
        dozaPlayerIdText.text = JMarketPlatform.Instance.dozaPlayerId.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>"+9:00", "-3:30", "0:00".</summary>
    public static string Get_OffsetText(TimeSpan p_Offset) =>
        $"{(p_Offset > TimeSpan.Zero ? "+" : p_Offset < TimeSpan.Zero ? "-" : "")}{Math.Abs(p_Offset.Hours)}:{Math.Abs(p_Offset.Minutes):00}";

    /// <summary>
    /// The default is kept off the confirm button, so that accepting the default does not withdraw
    /// the account.
    /// </summary>
    public static void FromGUI_WithdrawalButton_OnClick() => JPop.PopWindow(
        JTableManager.Get_String(Str_UI_Setting_WithdrawalTitle), JTableManager.Get_String(Str_UI_Setting_WithdrawalDesc),
        JTableManager.Get_String(Str_UI_Setting_WithdrawalButton), Withdraw, p_ShowCloseButton: true, p_DefaultIsConfirmButton: false);

    private static void Withdraw() => GuildUtil.Ask<WithdrawalResponse>(
        static done => new JWWW.RequestExecutor_Withdrawal(new() { actionType = WithdrawalRequest.ActionType.SetTrue, playerUid = Player.uid }, done).Answered,
        static answer =>
        {
            bool isGone = answer.resultType == WithdrawalResponse.ResultType.Success;
            // Only success passes ResetAll, which runs when the notice is confirmed. Any other
            // result is named in the text, and confirming it leaves the session as it is.
            JPop.PopWindow(
                JTableManager.Get_String(Str_System_PopupTitleNotice),
                isGone ? JTableManager.Get_String(Str_UI_Setting_WithdrawalDone)
                    : JTableManager.Get_StringFormat(Str_UI_Setting_WithdrawalFailed, answer.resultType),
                JTableManager.Get_String(Str_Word_Confirm), isGone ? JKernel.ResetAll : null);
        });

    private static void OnPendingProductCancelButtonClicked()
    {
        // Asked again because the button was shown when the screen was created, and the purchase
        // may have been settled since.
        if (!JDozaIAP.Instance.IsExistPendingProduct()) return;
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Setting_ResetPurchaseWaiting), JTableManager.Get_String(Str_UI_Setting_ResetPurchaseWaitingPopupMsgRich),
            JTableManager.Get_String(Str_UI_Setting_ResetPurchaseWaitingPopupButton), JDozaIAP.Instance.Force_CancelPendingProduct,
            JTableManager.Get_String(Str_Word_Cancel));
    }

    /// <summary>What leads nowhere on this device is not there.</summary>
    private static void Bind(Button p_Button, bool p_HasTarget, Action p_OnClick)
    {
        // A button without a target is hidden and gets no handler. Each call adds a handler, so
        // bind a button once.
        p_Button.Node.SetActive(p_HasTarget);
        if (p_HasTarget) p_Button.onClick.Add(p_OnClick);
    }

    private static void Open_PlatformPage(Action p_Open)
    {
        // In the editor the page is not opened and only a log line is written.
        if (Stage.Current.App.IsEditor) RulesLog.Info("게스트 모드에서는 사용 불가");
        else p_Open();
    }
}
