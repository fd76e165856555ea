namespace ROzuredura;

/// <summary>The street where the bosses live, one behind each door.</summary>
public sealed partial class CompGUIWindow_BossAttributeSelect : CompGUIWindow
{
    public required CompElementGroup attributeButtonGroup;

    protected override void WhenCreated() => JTimer.OnEveryHour += OnEveryHour;

    protected override void WhenDestroyed()
    {
        if (!JTimer.IsNull) JTimer.OnEveryHour -= OnEveryHour;
    }

    public override void Enter() => Refresh();

    public override void Exit() { }

    /// <summary>At midnight others are at home.</summary>
    public void OnEveryHour(DateTime p_Now) => Refresh();

    /// <summary>Arrows point only at doors that are open today.</summary>
    private void Refresh() => attributeButtonGroup.Fill(
        [.. JTableManager.RootTable!.Get_SubTable<SubTable_DailyBossAttribute>().tableItem_Dic.Values],
        static (door, row) =>
        {
            door.Set(row);
            door.GetInChildren<JGameObject_GuideArrowTarget>(true)?.Set_Label(
                door.Get<CompGUIViewBossAttributeEnableState>()!.IsEnable ? "DailyBossSelect_EnterBoss" : "");
        });
}
