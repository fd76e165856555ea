namespace ROzuredura;

public sealed class QuestTermsInfo_CampaignStageClear(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public string CampaignWorldId => Get_StringParam();
    public int NeedStageIndex => Get_IntParam();
    public override string Desc => Format(_subTableItem.StrDesc, NeedStageIndex + 1);

    public override void Contract_Event(PlayerData p_PlayerData)
    {
        var campaign = p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        campaign.OnApplied_Success += (worldId, stageIndex, _) => OnStageCleared(worldId, stageIndex);
        campaign.OnApplied_RushFinish += OnStageCleared;
    }

    public override long Get_Count(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_DataWorldSuccess(CampaignWorldId) is { IsNeverCleared: false } world
        && world.farthestSuccessStageIndex >= NeedStageIndex ? 1 : 0;

    private void OnStageCleared(string p_WorldId, int p_StageIndex)
    {
        if (p_WorldId == CampaignWorldId && p_StageIndex >= NeedStageIndex) CountUp();
    }
}

public sealed class QuestTermsInfo_EnterCampaignWorld(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override string Desc => HasStringParam
        ? Format(_subTableItem.StrDesc, _subTableItem.table.Get_SubTable<SubTable_World>().Get_Item(Get_StringParam())?.SubTableItem_MainAttribute?.AttributeName1 ?? "")
        : base.Desc;
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    public override void Contract_Event(PlayerData p_PlayerData)
    {
        var campaign = p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        campaign.OnApplied_CurrentWorld += () =>
        {
            if (IsAsked(campaign.CurrentWorldId)) CountUp();
        };
    }

    public override long Get_Count(PlayerData p_PlayerData)
    {
        var campaign = p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        return HasStringParam ? campaign.Get_WorldEnterCount(Get_StringParam()) : campaign.TotalWorldEnterCount;
    }
}

public sealed class QuestTermsInfo_Comeback(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().OnApplied_ComebackCount += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().ComebackCount;
}

public sealed class QuestTermsInfo_UseRush(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().OnApplied_RushCount += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().RushCount;
}

public sealed class QuestTermsInfo_GetTreasureBox(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().OnApplied_TreasureBoxCountUp += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().TreasureBoxCount;
}
