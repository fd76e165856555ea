/*
 * Covers quests fed by the campaign data: clearing a stage, entering a world, and the comeback,
 * rush and treasure box counters. The first two filter their events by the row's world id; the
 * other three pass an event straight to CountUp and read the matching counter. The stage condition
 * joins two sources, a won stage and a finished rush, in OnStageCleared, whose rule Get_Count
 * applies to the stored worlds.
 */
namespace ROzuredura;

public sealed class QuestTermsInfo_CampaignStageClear(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Campaign>(p_SubTableItem)
{
    public string CampaignWorldId => Get_StringParam();
    public int NeedStageIndex => Get_IntParam();
    public override string Desc => Format(_subTableItem.StrDesc, NeedStageIndex + 1);

    /// <summary>
    /// The index of a won stage is looked up when the event arrives, so the world's success data
    /// must exist and be updated before the event is raised.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Campaign p_Campaign)
    {
        // The event tells the stage that comes next, not the one that was won.
        p_Campaign.OnApplied_Success += (worldId, _, _) => OnStageCleared(worldId, p_Campaign.Get_DataWorldSuccess(worldId)!.currentSuccessStageIndex);
        p_Campaign.OnApplied_RushFinish += OnStageCleared;
    }

    /// <summary>
    /// Answers 1 or 0, not a number of clears. The IsNeverCleared test keeps out a world without a
    /// clear, whatever its farthest index says.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Campaign p_Campaign) => p_Campaign._dataWorldSuccess_Dic
        .Any(world => IsAsked(world.Key) && !world.Value.IsNeverCleared && world.Value.farthestSuccessStageIndex >= NeedStageIndex) ? 1 : 0;

    private void OnStageCleared(string p_WorldId, int p_StageIndex)
    {
        if (IsAsked(p_WorldId) && p_StageIndex >= NeedStageIndex) CountUp();
    }
}

public sealed class QuestTermsInfo_EnterCampaignWorld(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Campaign>(p_SubTableItem)
{
    /// <summary>
    /// A missing world row or attribute leaves a gap in the text instead of failing. With no world
    /// asked for, the text is shown without filling in anything.
    /// </summary>
    public override string Desc =>
        HasStringParam ? Format(_subTableItem.StrDesc, World?.SubTableItem_MainAttribute?.AttributeName1 ?? "") : base.Desc;
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    private SubTableItem_World? World => _subTableItem.table.Get_SubTable<SubTable_World>().Get_Item(Get_StringParam());

    /// <summary>
    /// The event carries no id, so the world is read from the campaign at that moment;
    /// CurrentWorldId must be set before the event is raised.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Campaign p_Campaign) => p_Campaign.OnApplied_CurrentWorld += () =>
    {
        if (IsAsked(p_Campaign.CurrentWorldId)) CountUp();
    };

    protected override long Get_Count(SubPlayerData_Campaign p_Campaign) =>
        HasStringParam ? p_Campaign.Get_WorldEnterCount(Get_StringParam()) : p_Campaign.TotalWorldEnterCount;
}

public sealed class QuestTermsInfo_Comeback(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Campaign>(p_SubTableItem)
{
    /// <summary>
    /// The event's delegate type picks the CountUp overload: one that carries a long adds that
    /// amount, one without arguments adds 1.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Campaign p_Campaign) => p_Campaign.OnApplied_ComebackCount += CountUp;

    protected override long Get_Count(SubPlayerData_Campaign p_Campaign) => p_Campaign.ComebackCount;
}

public sealed class QuestTermsInfo_UseRush(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Campaign>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Campaign p_Campaign) => p_Campaign.OnApplied_RushCount += CountUp;

    protected override long Get_Count(SubPlayerData_Campaign p_Campaign) => p_Campaign.RushCount;
}

public sealed class QuestTermsInfo_GetTreasureBox(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Campaign>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Campaign p_Campaign) => p_Campaign.OnApplied_TreasureBoxCountUp += CountUp;

    protected override long Get_Count(SubPlayerData_Campaign p_Campaign) => p_Campaign.TreasureBoxCount;
}
