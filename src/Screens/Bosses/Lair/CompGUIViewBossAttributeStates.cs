/*
 * Three views of the same boss row, each for a different part of his entry: whether he is at home,
 * the look of his attribute, and the boss himself with his days. They do not depend on each other,
 * and each draws when it is given the row.
 */
namespace ROzuredura;

/// <summary>Whether the boss is at home today.</summary>
public sealed class CompGUIViewBossAttributeEnableState : CompGUIView<SubTableItem_DailyBossAttribute>
{
    public required GUIState enableState, disableState;

    /// <summary>
    /// Holds the answer of the last Show; it does not change by itself when the day does.
    /// </summary>
    public bool IsEnable { get; private set; }

    protected override void Show(SubTableItem_DailyBossAttribute p_Data)
    {
        IsEnable = p_Data.IsEnableDay(JTimer.Get_ServerLocalNow().DayOfWeek);
        (IsEnable ? enableState : disableState).Apply();
    }
}

/// <summary>The look of an attribute. The table's first four rows have one each.</summary>
public sealed class CompGUIViewBossAttributeState : CompGUIView<SubTableItem_DailyBossAttribute>
{
    public required GUIState neutralState, fireState, waterState, treeState;

    private readonly Dictionary<string, GUIState> _stateDic = [];

    protected override void WhenCreated()
    {
        GUIState[] states = [neutralState, fireState, waterState, treeState];
        // Zip pairs the table's keys with the states in order and stops at the shorter side, so a
        // fifth row gets no state. Moving rows in the table would change the looks.
        foreach (var (id, state) in JTableManager.RootTable!.Get_SubTable<SubTable_DailyBossAttribute>().tableItem_Dic.Keys.Zip(states))
            _stateDic[id] = state;
    }

    /// <summary>
    /// An attribute without a state leaves the present look as it is.
    /// </summary>
    protected override void Show(SubTableItem_DailyBossAttribute p_Data) => _stateDic.GetValueOrDefault(p_Data.attributeId)?.Apply();
}

/// <summary>Who lives in a lair, what it is called, and when he is back if he is out.</summary>
public sealed class CompGUIViewBossHome : CompGUIView<SubTableItem_DailyBossAttribute>
{
    public ModelView? model;
    public Text? nameText, descText, nextDayText;

    public Image[] landImages = [];

    /// <summary>They are lit on his days, Sunday first.</summary>
    public Image[] dayLamps = [];

    protected override void Show(SubTableItem_DailyBossAttribute p_Data)
    {
        SubTableItem_World? world = p_Data.table.Get_SubTable<SubTable_World>().Get_Item(p_Data.worldId);
        model?.Show_Boss(world);
        foreach (Image land in landImages) land.spriteName = $"Vista_{world?.areaInfo_List[0].groundSceneName}";
        nameText?.text = world?.StrName ?? "";
        descText?.text = p_Data.Description1;
        for (int day = 0; day < dayLamps.Length; day++) dayLamps[day].spriteName = p_Data.IsEnableDay((DayOfWeek)day) ? "Bar_Gold" : "Pill_Soft";
        int today = (int)JTimer.Get_ServerLocalNow().DayOfWeek;
        // Counts from tomorrow through to today a week on. On a Wednesday, 3, the range 4 to 10
        // becomes 4, 5, 6, 0, 1, 2, 3, so today is tried last.
        IEnumerable<DayOfWeek> days = Enumerable.Range(today + 1, 7).Select(static day => (DayOfWeek)(day % 7));
        // A boss with no days at all gets an empty text.
        nextDayText?.text = days.Where(p_Data.IsEnableDay).Select(StringUtil.Get_DayOfWeekName).FirstOrDefault("");
    }
}
