/*
 * Measures quests about skill and artifact levels, an unlocked goddess shop item and nickname
 * changes. The skill and artifact conditions subscribe to each object that exists when
 * Contract_Event runs, so the data has to be filled before that. The nickname condition uses the
 * non-generic base because its event and counter sit on PlayerData itself.
 */
namespace ROzuredura;

public sealed class QuestTermsInfo_SkillLevelUp(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Character>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Character p_Characters)
    {
        foreach (DataSkill skill in p_Characters.Get_AllDataSkill_List()) skill.OnApplied_LevelUp += CountUp;
    }

    /// <summary>
    /// Sums full levels, with no starting level taken off. The cast gives the sum the range of a
    /// long.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Character p_Characters) => p_Characters.Get_AllDataSkill_List().Sum(skill => (long)skill.Level);
}

public sealed class QuestTermsInfo_LevelUpArtifact(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Artifact>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Artifact p_Artifacts)
    {
        foreach (DataArtifact artifact in p_Artifacts.dataArtifact_Dic.Values) artifact.OnApplied_LevelUp += CountUp;
    }

    /// <summary>
    /// Level 1 counts as nothing gained: owned artifacts at levels 1, 4 and 6 give 0 + 3 + 5 = 8.
    /// The Has filter matters because an entry at level 0 would take 1 away.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Artifact p_Artifacts) =>
        p_Artifacts.dataArtifact_Dic.Values.Where(artifact => artifact.Has).Sum(artifact => (long)artifact.Level - 1);
}

public sealed class QuestTermsInfo_UnlockGoddessShopItem(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_GoddessShop>(p_SubTableItem)
{
    /// <summary>
    /// When the item is not found, the null-conditional assignment skips the subscription.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_GoddessShop p_GoddessShop) =>
        p_GoddessShop.Get_DataGoddessShopItem(Get_StringParam())?.OnApplied_UnlockEvent += CountUp;

    /// <summary>
    /// The pattern also rejects a missing item, so 1 needs an item that exists and is unlocked.
    /// </summary>
    protected override long Get_Count(SubPlayerData_GoddessShop p_GoddessShop) =>
        p_GoddessShop.Get_DataGoddessShopItem(Get_StringParam()) is { IsLock: false } ? 1 : 0;
}

public sealed class QuestTermsInfo_ChangeNickName(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData) => p_PlayerData.OnApplied_NicknameChange += CountUp;

    public override long Get_Count(PlayerData p_PlayerData) => p_PlayerData.NicknameChangeCount;
}
