namespace ROzuredura;

public sealed class QuestTermsInfo_SkillLevelUp(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (DataSkill skill in p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_AllDataSkill_List()) skill.OnApplied_LevelUp += CountUp;
    }

    public override long Get_Count(PlayerData p_PlayerData) =>
        (long)p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_AllDataSkill_List().Sum(skill => (LongFloat)skill.Level);
}

public sealed class QuestTermsInfo_LevelUpArtifact(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (DataArtifact artifact in p_PlayerData.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic.Values) artifact.OnApplied_LevelUp += CountUp;
    }

    public override long Get_Count(PlayerData p_PlayerData) =>
        (long)p_PlayerData.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic.Values
            .Where(artifact => artifact.Has).Sum(artifact => (LongFloat)(artifact.Level - 1));
}

public sealed class QuestTermsInfo_UnlockGoddessShopItem(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => Get_ShopItem(p_PlayerData)?.OnApplied_UnlockEvent += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => Get_ShopItem(p_PlayerData) is { IsLock: false } ? 1 : 0;

    private DataGoddessShopItem? Get_ShopItem(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_GoddessShop>().Get_DataGoddessShopItem(Get_StringParam());
}

public sealed class QuestTermsInfo_ChangeNickName(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.OnApplied_NicknameChange += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.NicknameChangeCount;
}
