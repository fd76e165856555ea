/*
 * Shows one of two notices, news or events, on the same sheet and lets the player collect its
 * reward. WhenFirstFrame fetches both data objects and wires the events; after that the drawing
 * goes through Refresh, called on a tab change and whenever either object reports an applied
 * reward. _tabIndex decides which data and which reward count, and _gotReward holds what the last
 * Refresh read for that tab. Refresh_State and the reward button rely on it.
 */
namespace ROzuredura;

/// <summary>The board by the door: the news, and what goes on in the player's own world. Whoever has read them gets a little something.</summary>
public sealed partial class CompGUINotice : Component
{
    public required Text gameVersionText, registrationDateText, contentText, inspectionText;
    public required Button getRewardButton;
    public required Node updateButton, rewardAssetGo, inspectionGo;
    public required CompGUITabGroup compGUITabGroup;
    public ScrollView? scroll;
    public GUIState normalState = new(), gotRewardState = new();

    private int _tabIndex;
    private SubPlayerData_Notice _subPlayerData_Notice = null!;
    private SubPlayerData_NoticeEvent _subPlayerData_NoticeEvent = null!;
    private Asset _noticeRewardAsset = null!, _eventRewardAsset = null!;
    private bool _gotReward;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    private bool IsEvent => _tabIndex == 1;

    /// <summary>
    /// The label is the node's name, and WhenDisabled removes it by the same name, so the node must
    /// not be renamed while enabled.
    /// </summary>
    protected override void WhenEnabled() => JTouchInput.Add_DisallowRayInputLabel(Node.Name);

    protected override void WhenDisabled() => JTouchInput.Remove_DisallowRayInputLabel(Node.Name);

    protected override void WhenFirstFrame()
    {
        _subPlayerData_Notice = Player.Get_SubPlayerData<SubPlayerData_Notice>();
        _subPlayerData_NoticeEvent = Player.Get_SubPlayerData<SubPlayerData_NoticeEvent>();
        _subPlayerData_Notice.OnAppliedGetReward += Refresh;
        _subPlayerData_NoticeEvent.OnAppliedGetReward += Refresh;
        (_noticeRewardAsset, _eventRewardAsset) = (_subPlayerData_Notice.Get_ConfirmRewardAsset(), _subPlayerData_NoticeEvent.Get_ConfirmRewardAsset());
        getRewardButton.onClick.Add(OnGetRewardButtonClicked);
        updateButton.SetActive(Is_Newer(JMarketPlatform.newestClientVersion, ROzureduraConfig.Instance.clientVersion));
        // News comes first if both are lit; with just the event one lit the board opens on 1, and
        // with neither on the initial 0.
        _tabIndex = IsOn(NotiInfoId.MainMenu_Notice) ? 0 : IsOn(NotiInfoId.MainMenu_NoticeEvent) ? 1 : _tabIndex;
        // Selected before the listener is attached, so this choice does not run OnTabSelected; the
        // Refresh at the end draws it.
        compGUITabGroup.Select_Tab(_tabIndex, false);
        compGUITabGroup.OnSelect.AddListener(OnTabSelected);
        Refresh();
    }

    protected override void WhenDestroyed()
    {
        // The data is null until WhenFirstFrame has run, and the board can be destroyed before
        // that.
        _subPlayerData_Notice?.OnAppliedGetReward -= Refresh;
        _subPlayerData_NoticeEvent?.OnAppliedGetReward -= Refresh;
    }

    public void OnTabSelected(int p_TabIndex)
    {
        _tabIndex = p_TabIndex;
        Refresh();
        scroll?.normalizedPosition = new(0, 1);
    }

    public void Refresh()
    {
        Refresh_Inspection();
        SubPlayerData_Abstract_Notice notice = IsEvent ? _subPlayerData_NoticeEvent : _subPlayerData_Notice;
        _gotReward = notice.gotReward;
        // An empty message is not decoded, and one that decodes to nothing also ends up as the
        // no-message text.
        string message = notice.message == "" ? "" : EnvelopeCode.Decode(notice.message);
        contentText.text = message == "" ? JTableManager.Get_String(Str_UI_Notice_NoMessage) : message;
        gameVersionText.text = JTableManager.Get_StringFormat(Str_UI_Etc_NoticePopupClientVersion, ROzureduraConfig.Instance.clientVersion);
        registrationDateText.text = notice.dateTimeUtc == default ? "" : JTableManager.Get_StringFormat(
            Str_UI_Etc_NoticePopupRegistrationDate, notice.dateTimeUtc.ToPlayerLocalTime().Round(TimeSpan.FromMinutes(10)).ToStringByCultureInfo());
        rewardAssetGo.Set(IsEvent ? _eventRewardAsset : _noticeRewardAsset);
        Refresh_State();
    }

    public void Refresh_State() => (_gotReward ? gotRewardState : normalState).Apply();

    public void OnGetRewardButtonClicked()
    {
        if (_gotReward)
        {
            Refusal.Pop_Plain(Str_UI_Etc_NoticePopupButtonAlreadyGetReward);
            return;
        }
        Asset reward = IsEvent ? _eventRewardAsset : _noticeRewardAsset;
        DateTime now = JTimer.Get_UTCNow();
        ActionItem action = IsEvent ? ActionItem_NoticeEvent_GetReward.Run(Player, now) : ActionItem_Notice_GetReward.Run(Player, now);
        if (action.actionResultType != ActionResultType.Success) return;
        // _gotReward is not set here. It changes in Refresh, which OnAppliedGetReward calls, and
        // this line applies what that left.
        Refresh_State();
        CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_UI_Etc_NoticePopupConfirmRewardTitle), [reward]);
    }

    public void OnUpdateButtonClicked() => JMarketPlatform.Show_UpdatePopup(true);

    /// <summary>Nothing was announced as long as the newest one is empty.</summary>
    public static bool Is_Newer(string p_Newest, string p_Running)
    {
        (string newest, string running) = (p_Newest.Trim(), p_Running.Trim());
        // Equal versions have to be ruled out because the comparison accepts them: "1.2.0 "
        // against "1.2.0" is trimmed, found equal and gives false.
        return newest != "" && newest != running && Version.IsEqualOrHigher(newest, running) == true;
    }

    private void Refresh_Inspection()
    {
        // Without a response the left side is null, and null compared with a time gives false, so
        // the strip is hidden. Otherwise it shows until the opening time has passed.
        bool isAnnounced = JWWW.Instance.LastCommonResponse?.serverOpenTime >= JTimer.Get_UTCNow();
        inspectionGo.SetActive(isAnnounced);
        if (!isAnnounced) return;
        (DateTime close, DateTime open) = (JWWW.ServerCloseDeviceTime, JWWW.ServerOpenDeviceTime);
        inspectionText.text = JTableManager.Get_StringFormat(
            Str_UI_Etc_NoticePopupServerStopTime, close.ToStringByCultureInfo(), open.ToStringByCultureInfo(), open - close);
    }

    private static bool IsOn(string p_NotiInfoId) => Player.SubPlayerData_Noti.Get_NotiInfo(p_NotiInfoId)?.IsOn == true;
}
