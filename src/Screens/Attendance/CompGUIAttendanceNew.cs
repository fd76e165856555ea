/*
 * Runs the attendance window from its creation to its end. WhenCreated picks the running calendars
 * and gives each a tab, and the first frame draws the tabs and the panel. From then on
 * _currentTabIndex decides what is shown: a tab press sets it and refreshes everything. Taking a
 * present changes the data, after which the tabs and, save for a row just completed, the days are
 * drawn again from it.
 */
namespace ROzuredura;

/// <summary>The calendars that run at present. Every day that the player comes by brings a present on each.</summary>
public sealed partial class CompGUIAttendanceNew : Component
{
    private const string PrefabPath = "GUI/Prefab/GUIAttendanceNew_Prefab", InputLabel = "Attendance";

    private static readonly HostStatic<CompGUIAttendanceNew?> _enableInstance = new(static () => null);

    public required CompGUIStateGroup bgStyleStateGroup;
    public required CompGUITabGroup tabGroup;
    public required CompLocalPool compLocalPool;
    public required Node itemContainer;
    public required Text tipText, captionText;

    /// <summary>
    /// In the order of the tab buttons, so the index that a pressed tab reports is also the index
    /// here.
    /// </summary>
    private readonly List<TabInfo> _tabInfoList = [];
    private int _currentTabIndex;

    public sealed record TabInfo(SubTableItem_AttendanceNew subTableItem, DataAttendance dataAttendance, CompGUITabButton tabButton);

    /// <summary>The open one.</summary>
    public static CompGUIAttendanceNew? enableInstance { get => _enableInstance.Value; private set => _enableInstance.Value = value; }

    /// <summary>
    /// Null when no calendar runs; callers check for it instead of checking the index.
    /// </summary>
    public TabInfo? CurTabInfo => _tabInfoList.ElementAtOrDefault(_currentTabIndex);

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    public static Node? Create()
    {
        Node? made = JResources.Load(PrefabPath)?.Create();
        if (made != null) JKernel.DontDestroyOnLoad(made);
        return made;
    }

    protected override void WhenCreated()
    {
        enableInstance = this;
        // A calendar is kept if its row is active and it has started, and if it has not ended or
        // still owes presents. One that ended with 2 presents untaken therefore stays until they
        // are taken. Rows without data drop out at the pattern.
        var boards = Player.Get_SubPlayerData<SubPlayerData_AttendanceNew>();
        (SubTableItem_AttendanceNew Row, DataAttendance Data)[] running =
        [
            .. Player.table.Get_SubTable<SubTable_AttendanceNew>().tableItem_Dic.Values.Where(static row => row.active)
                .Select(row => (row, boards.GetDataAttendance(row.id)!))
                    .Where(static board => board.Item2 is { isStart: true } data && (!data.isEnd || data.RemainRewardCount > 0)),
        ];
        List<CompGUITabButton> buttons = tabGroup.Get_TabButton_List(running.Length);
        for (int i = 0; i < running.Length; i++)
        {
            buttons[i].TabName = JTableManager.Get_String(running[i].Row.strId_Name);
            _tabInfoList.Add(new(running[i].Row, running[i].Data, buttons[i]));
        }
        // Opens on the first calendar with a present. If there is none, the search gives -1, which
        // is raised to 0.
        _currentTabIndex = Math.Max(0, Find_BoardWithReward(0));
        tabGroup.OnSelect.AddListener(OnTabSelected);
    }

    protected override void WhenEnabled() => JTouchInput.Add_DisallowRayInputLabel(InputLabel);

    protected override void WhenFirstFrame() => RefreshAll();

    /// <summary>
    /// Takes back the label set on enabling, so that touches are held off only while the window is
    /// up.
    /// </summary>
    protected override void WhenDisabled() => JTouchInput.Remove_DisallowRayInputLabel(InputLabel);

    protected override void WhenDestroyed()
    {
        enableInstance = null;
        if (!JSuddenPopTrigger.IsNull) JSuddenPopTrigger.Done(nameof(CompGUIAttendanceNew));
    }

    public void RefreshAll()
    {
        RefreshTabButtons();
        RefreshPanel();
    }

    public void RefreshTabButtons()
    {
        // OnTabSelected leads back here through RefreshAll, so a selection that raised OnSelect
        // from this place would go round in circles.
        tabGroup.Select_Tab(_currentTabIndex, false);
        if (CurTabInfo is { } current) bgStyleStateGroup.Apply(current.subTableItem.bgStyleId);
        foreach (TabInfo tab in _tabInfoList)
            tab.tabButton.Node.Get<CompGUIStateGroup>()?.Apply(tab.dataAttendance.RemainRewardCount > 0 ? "ExistReward" : "NoReward");
    }

    public void RefreshPanel()
    {
        if (CurTabInfo is not { } tab) return;
        SubTableItem_AttendanceNew row = tab.subTableItem;
        int remain = row.count - tab.dataAttendance.checkCount;
        Show_Line(tipText, row.strId_Tip, remain);
        string time = Player.Get_SubPlayerData<SubPlayerData_AttendanceNew>().TicketAsset is { } ticket ? ClockText.Of_NextCharge(ticket) : "";
        Show_Line(captionText, row.strId_Caption, remain, time);
        // Clears the last calendar's days first, or the new ones would be added behind them.
        compLocalPool.DespawnAll();
        // Place within the present row. With 7 days and 9 presents taken it is 2: days 0 and 1 are
        // taken, day 2 is Checked if a present remains, and the rest are Normal. After exactly 7
        // it is 0, a fresh row. Max keeps an empty day list from dividing by zero.
        int position = tab.dataAttendance.rewardTakeCount % Math.Max(1, row.dayItemList.Count);
        for (int i = 0; i < row.dayItemList.Count; i++)
        {
            SubTableItem_AttendanceNew.DayItem day = row.dayItemList[i];
            // A day that the pool cannot make is left out, but i still counts it, so the states of
            // the others stay right.
            if (compLocalPool.Spawn<CompGUIAttendanceNewItem>(day.templateId, itemContainer, false) is not { } item) continue;
            item.Show(day.dayIndex, AssetCountable.Create_Asset(day.rewardAssetId, day.rewardAssetCount, Player)!);
            item.SetState(
                i < position ? CompGUIAttendanceNewItem.StateType.RewardTaked
                : i == position && tab.dataAttendance.RemainRewardCount > 0
                    ? CompGUIAttendanceNewItem.StateType.Checked
                    : CompGUIAttendanceNewItem.StateType.Normal);
        }
    }

    public void OnTabSelected(int p_Index)
    {
        _currentTabIndex = p_Index;
        RefreshAll();
    }

    /// <summary>
    /// Gives -1 when nothing is found. A start just behind the last tab is allowed and finds
    /// nothing, which the step after the last calendar relies on.
    /// </summary>
    private int Find_BoardWithReward(int p_From) => _tabInfoList.FindIndex(p_From, static tab => tab.dataAttendance.RemainRewardCount > 0);

    private static void Show_Line(Text p_Text, string p_StrId, params object[] p_Params)
    {
        // An empty id hides the whole line, so it does not keep the text of the calendar shown
        // before.
        p_Text.Node.SetActive(p_StrId != "");
        if (p_StrId != "") p_Text.text = JTableManager.Get_StringFormat(p_StrId, p_Params);
    }
}
