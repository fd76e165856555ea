/*
 * Measures quests about the daily boss and the deal boss. Contract_Event filters each event
 * against the row and reports one step for each that passes, whatever the size of the result.
 * Get_Count may answer in another unit, a farthest stage index or a best amount, so its figure
 * cannot be swapped for a tally of events.
 */
namespace ROzuredura;

public sealed class QuestTermsInfo_ClearDailyBoss(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_DailyBoss>(p_SubTableItem)
{
    public int NeedStageIndex => Get_IntParam();
    /// <summary>
    /// The text shows the index plus one: index 4 reads as 5.
    /// </summary>
    public override string Desc => Format(_subTableItem.StrDesc, NeedStageIndex + 1);

    protected override void Contract_Event(SubPlayerData_DailyBoss p_DailyBoss) => p_DailyBoss.OnApplied_Success += (worldId, stageIndex, _) =>
    {
        // Stages beyond the needed one count too: with index 4 needed, clearing 4 and then 7
        // reports two steps.
        if (IsAsked(worldId) && stageIndex >= NeedStageIndex) CountUp();
    };

    /// <summary>The farthest step cleared, which is -1 before the first.</summary>
    protected override long Get_Count(SubPlayerData_DailyBoss p_DailyBoss) => HasStringParam
        ? p_DailyBoss.Get_DataDailyBossWorldSuccess(Get_StringParam())?.farthestSuccessStageIndex ?? -1
        : p_DailyBoss.DataDailyBossWorldSuccess_Dic.Values.Select(world => world.farthestSuccessStageIndex).DefaultIfEmpty(-1).Max();
}

public sealed class QuestTermsInfo_EnterDailyBoss(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_DailyBoss>(p_SubTableItem)
{
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    protected override void Contract_Event(SubPlayerData_DailyBoss p_DailyBoss) => p_DailyBoss.OnApplied_StartWorld += worldId =>
    {
        if (IsAsked(worldId)) CountUp();
    };

    /// <summary>
    /// Without a world id the total is used, to match the handler, which then accepts any world.
    /// </summary>
    protected override long Get_Count(SubPlayerData_DailyBoss p_DailyBoss) =>
        HasStringParam ? p_DailyBoss.Get_DailyBossWorldEnterCount(Get_StringParam()) : p_DailyBoss.Get_TotalDailyBossWorldEnterCount();
}

public sealed class QuestTermsInfo_DealBossAchieveDeal(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_DealBoss>(p_SubTableItem)
{
    public long TargetDealAmount => Get_LongParam();
    public override string Desc => Format(_subTableItem.StrDesc, TargetDealAmount);

    protected override void Contract_Event(SubPlayerData_DealBoss p_DealBoss) => p_DealBoss.OnApplied_StageEnd += totalDealAmount =>
    {
        // The amount only decides whether the fight counts: 5000 against a target of 1000 still
        // adds 1.
        if (totalDealAmount >= TargetDealAmount) CountUp();
    };

    /// <summary>
    /// Looks only at the current world, and gives 0 while that has no record.
    /// </summary>
    protected override long Get_Count(SubPlayerData_DealBoss p_DealBoss) => p_DealBoss.Get_DataRecord(p_DealBoss.CurrentWorldId)?.bestDealAmount ?? 0;
}
