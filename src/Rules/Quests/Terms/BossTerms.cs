namespace ROzuredura;

public sealed class QuestTermsInfo_ClearDailyBoss(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public int NeedStageIndex => Get_IntParam();
    public override string Desc => Format(_subTableItem.StrDesc, NeedStageIndex + 1);

    public override void Contract_Event(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>().OnApplied_Success += (worldId, stageIndex, _) =>
        {
            if (IsAsked(worldId) && stageIndex >= NeedStageIndex) CountUp();
        };

    /// <summary>The farthest step cleared, which is -1 before the first.</summary>
    public override long Get_Count(PlayerData p_PlayerData)
    {
        var dailyBoss = p_PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>();
        return HasStringParam
            ? dailyBoss.Get_DataDailyBossWorldSuccess(Get_StringParam())?.farthestSuccessStageIndex ?? -1
            : dailyBoss.DataDailyBossWorldSuccess_Dic.Values.Select(world => world.farthestSuccessStageIndex).DefaultIfEmpty(-1).Max();
    }
}

public sealed class QuestTermsInfo_EnterDailyBoss(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    public override void Contract_Event(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>().OnApplied_StartWorld += worldId =>
        {
            if (IsAsked(worldId)) CountUp();
        };

    public override long Get_Count(PlayerData p_PlayerData)
    {
        var dailyBoss = p_PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>();
        return HasStringParam ? dailyBoss.Get_DailyBossWorldEnterCount(Get_StringParam()) : dailyBoss.Get_TotalDailyBossWorldEnterCount();
    }
}

public sealed class QuestTermsInfo_DealBossAchieveDeal(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public long TargetDealAmount => Get_LongParam();
    public override string Desc => Format(_subTableItem.StrDesc, TargetDealAmount);

    public override void Contract_Event(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_DealBoss>().OnApplied_StageEnd += totalDealAmount =>
        {
            if (totalDealAmount >= TargetDealAmount) CountUp();
        };

    public override long Get_Count(PlayerData p_PlayerData)
    {
        var dealBoss = p_PlayerData.Get_SubPlayerData<SubPlayerData_DealBoss>();
        return string.IsNullOrEmpty(dealBoss.CurrentWorldId) ? 0 : dealBoss.Get_DataRecord(dealBoss.CurrentWorldId)?.bestDealAmount ?? 0;
    }
}
