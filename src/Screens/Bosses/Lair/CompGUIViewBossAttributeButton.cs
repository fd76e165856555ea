/*
 * Fills one boss's entry with his rewards and the days of the week, and moves a marker to today.
 * Pressing it opens the step selection for his world.
 */
namespace ROzuredura;

/// <summary>What a boss leaves behind, on which days he is at home, and the way to him.</summary>
public sealed class CompGUIViewBossAttributeButton : CompGUIView<SubTableItem_DailyBossAttribute>
{
    public required Image[] rewardIconImage_Array;
    public required Text[] rewardNameText_Array;
    public required Node weekGroup, todayMarker;

    /// <summary>Sunday comes first.</summary>
    public required Text[] dayOfWeekText_Array;
    public Color enableDayColor = Color.Of(0x5A2A10), disableDayColor = Color.Of(0x8A80B8);
    public required Button button;

    protected override void WhenCreated() => button.onClick.Add(OnButtonClicked);

    public void OnButtonClicked()
    {
        if (Data == null) return;
        // The world is set before the change of window, so the next window already knows the boss
        // when it opens.
        CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_DailyBossStepSelect>(WindowId.DailyBossStepSelect)!.worldId = Data.worldId;
        CompGUIWindowManager.Instance.Change_Window(WindowId.DailyBossStepSelect, true);
    }

    /// <summary>
    /// There must be at least as many icons and name texts as the row has rewards, or the index
    /// runs out of range. Surplus ones are not touched.
    /// </summary>
    protected override void Show(SubTableItem_DailyBossAttribute p_Data)
    {
        for (int i = 0; i < p_Data.delegateRewardIconSpriteName_Array.Length; i++)
            rewardIconImage_Array[i].sprite = ResourceManager.Get_Sprite(p_Data.delegateRewardIconSpriteName_Array[i]);
        for (int i = 0; i < p_Data.delegateRewardName_Array.Length; i++) rewardNameText_Array[i].text = p_Data.delegateRewardName_Array[i];
        // The index is the DayOfWeek itself, where Sunday is 0, so the order of the texts must not
        // change.
        for (int day = 0; day < dayOfWeekText_Array.Length; day++)
        {
            dayOfWeekText_Array[day].text = StringUtil.Get_DayOfWeekName((DayOfWeek)day);
            dayOfWeekText_Array[day].color = p_Data.IsEnableDay((DayOfWeek)day) ? enableDayColor : disableDayColor;
        }
        // New names can change the widths, so the layout is settled before today's position is
        // read from it.
        weekGroup.SettleLayout();
        todayMarker.Position = todayMarker.Position with
        {
            X = dayOfWeekText_Array[(int)JTimer.Get_ServerLocalNow().DayOfWeek].Node.Position.X
        };
    }
}
