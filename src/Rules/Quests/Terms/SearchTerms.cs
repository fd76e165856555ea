namespace ROzuredura;

public sealed class QuestTermsInfo_Research(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().OnApplied_Search += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().TotalSearchCount;
}

public sealed class QuestTermsInfo_TamingTry(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().OnApplied_TamingTry += _ => CountUp();

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().TotalTamingTryCount;
}

public sealed class QuestTermsInfo_TamingSuccess(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().OnApplied_TamingSuccess += _ => CountUp();

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().TotalTamingSuccessCount;
}

public sealed class QuestTermsInfo_Catch(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().OnApplied_Catch += _ => CountUp();

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().TotalCatchCount;
}
