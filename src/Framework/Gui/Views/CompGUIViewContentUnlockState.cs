/*
 * Finds a content's record by id and draws from it the level and comeback count it asks for, and
 * one of three looks. Enabling finds the record, draws, and then follows its unlock event, so that
 * the view redraws when that is raised; disabling lets go of the event. While a lock holds the
 * button is enabled, and a press has the record tell the player about it.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Shows whether a content is locked and by what. Its button lies over the locked thing and says what opens it.</summary>
public sealed class CompGUIViewContentUnlockState : CompGUIView
{
    public string contentId = "";
    public Text? unlockGoddessLevelText, unlockComebackCountText;

    /// <summary>Without one the label shows the bare number.</summary>
    public LocalizedFormatter? unlockGoddessLevelFormatter, unlockComebackCountFormatter;
    public Button? button;
    public GUIState lockGoddessLevelState = new(), lockComebackCountState = new(), unlockState = new();

    private DataContent? _dataContent;

    /// <summary>
    /// Setting it finds the new record but draws nothing; that waits for the next Refresh.
    /// </summary>
    public string ContentId
    {
        get => contentId;
        set
        {
            contentId = value;
            Find_DataContent();
        }
    }

    /// <summary>
    /// -1 when there is no record or the record has no table row.
    /// </summary>
    public int UnlockGoddessLevel => _dataContent?.SubTableItem?.goddessLevel ?? -1;
    public int UnlockComebackCount => _dataContent?.SubTableItem?.comebackCount ?? -1;
    public bool IsValidContentId => _dataContent != null;

    protected override void WhenEnabled()
    {
        // Must come before the base call, which draws at once and would find no record.
        Find_DataContent();
        base.WhenEnabled();
        _dataContent?.OnApplied_Unlock += Refresh;
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        _dataContent?.OnApplied_Unlock -= Refresh;
    }

    protected override void WhenFirstFrame()
    {
        if (button == null) return;
        // A fresh event drops the listeners that the button had until now.
        button.onClick = new ConfiguredEvent();
        button.onClick.Add(OnClicked);
    }

    public override void Refresh()
    {
        if (_dataContent == null) return;
        Show(unlockGoddessLevelText, unlockGoddessLevelFormatter, UnlockGoddessLevel);
        Show(unlockComebackCountText, unlockComebackCountFormatter, UnlockComebackCount);
        // When both locks hold, the level is the one shown.
        bool isLockedByLevel = _dataContent.IsLockByGoddessLevel(), isLockedByComeback = _dataContent.IsLockByComebackCount();
        (isLockedByLevel ? lockGoddessLevelState : isLockedByComeback ? lockComebackCountState : unlockState).Apply();
        button?.Enabled = isLockedByLevel || isLockedByComeback;
    }

    private void Find_DataContent()
    {
        // An empty id leaves the record that was found earlier.
        if (contentId != "") _dataContent = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Content>().Get_DataContent(contentId);
    }

    private void OnClicked() => _dataContent?.Tell_Lock();

    private static void Show(Text? p_Text, LocalizedFormatter? p_Formatter, int p_Value) =>
        p_Text?.text = p_Formatter?.LocalizedFormat(p_Value) ?? p_Value.ToString(CultureInfo.InvariantCulture);
}
