namespace ROzuredura;

public sealed class QuestTermsInfo_OpenEgg(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().OnApplied_CommonSpawnCount += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().CommonSpawnCount;
}

public sealed class QuestTermsInfo_CombineDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override string Desc => HasStringParam ? Format(_subTableItem.StrDesc, Get_CommonDragonNum()) : base.Desc;
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    public override void Contract_Event(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().OnApplied_CharacterCombined += (removedId, _) =>
        {
            if (IsAsked(removedId)) CountUp();
        };

    public override long Get_Count(PlayerData p_PlayerData)
    {
        var characters = p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        return HasStringParam ? characters.Get_CombineCount(Get_StringParam()) : characters.CommonCombineCount;
    }
}

public sealed class QuestTermsInfo_CreateDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override string Desc => Get_CommonDragonNum() is > 0 and int num ? Format(_subTableItem.StrDesc, num) : "";

    public override void Contract_Event(PlayerData p_PlayerData) => Get_DataCharacter(p_PlayerData)?.OnApplied_CountAdded += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => Get_DataCharacter(p_PlayerData)?.totalAddedCount ?? 0;
}

public sealed class QuestTermsInfo_CreateUncommonDragonByCombine(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().OnApplied_UncommonCombineCount += _ => CountUp();

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().UncommonCombineCount;
}
