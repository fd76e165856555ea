namespace ROzuredura;

/// <summary>Conditions about the levels of one dragon, or of all dragons of a type when no id is asked for.</summary>
public abstract class QuestTermsInfo_DragonLevel(SubTableItem_Quest p_SubTableItem, CharacterType p_CharacterType) : QuestTermsInfo(p_SubTableItem)
{
    protected IEnumerable<DataCharacter> Get_Dragons(PlayerData p_PlayerData)
    {
        if (HasStringParam) return Get_DataCharacter(p_PlayerData) is { } dragon ? [dragon] : [];
        return p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values
            .Where(dragon => dragon.CharSubTableItem.characterType == p_CharacterType);
    }

    protected IEnumerable<DataEvolutionSet> Get_Lines(PlayerData p_PlayerData) =>
        Get_Dragons(p_PlayerData).Select(dragon => dragon.DataEvolSet).DistinctBy(line => line.evolSetId);
}

public sealed class QuestTermsInfo_CommonDragonMaxLevel(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Common)
{
    public override string Desc => HasStringParam ? Format(_subTableItem.StrDesc, Get_CommonDragonNum()) : base.Desc;

    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (DataCharacter dragon in Get_Dragons(p_PlayerData)) dragon.OnApplied_MaxLevel += CountUp;
    }

    public override long Get_Count(PlayerData p_PlayerData) => Get_Dragons(p_PlayerData).Count(dragon => dragon.IsMaxLevel);
}

public sealed class QuestTermsInfo_UncommonDragonMaxLevel(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Uncommon)
{
    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (DataCharacter dragon in Get_Dragons(p_PlayerData)) dragon.OnApplied_MaxLevel += CountUp;
    }

    public override long Get_Count(PlayerData p_PlayerData) => Get_Lines(p_PlayerData).Count(line => line.IsMaxLevel);
}

public sealed class QuestTermsInfo_LevelUpCommonDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Common)
{
    public override string Desc => HasStringParam ? Format(_subTableItem.StrDesc, Get_CommonDragonNum()) : base.Desc;

    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (DataCharacter dragon in Get_Dragons(p_PlayerData)) dragon.OnApplied_LevelChanged += CountUp;
    }

    public override long Get_Count(PlayerData p_PlayerData) => (long)Get_Lines(p_PlayerData).Sum(line => (LongFloat)line.totalLevelUpCount);
}

public sealed class QuestTermsInfo_LevelUpUncommonDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Uncommon)
{
    /// <summary>Watches the lines, because all stages of a line report its level.</summary>
    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (DataEvolutionSet line in Get_Lines(p_PlayerData)) line.OnApplied_LevelChanged += CountUp;
    }

    public override long Get_Count(PlayerData p_PlayerData) => (long)Get_Lines(p_PlayerData).Sum(line => (LongFloat)line.totalLevelUpCount);
}

public sealed class QuestTermsInfo_UncommonDragonLevel(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Uncommon)
{
    public string UncommonDragonId => Get_StringParam();
    public int Level => Get_IntParam();
    public override string Desc => Format(_subTableItem.StrDesc, Level);

    /// <summary>Counts the moment in which a line freshly reaches the level.</summary>
    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (DataCharacter dragon in Get_Dragons(p_PlayerData))
            dragon.OnApplied_LevelChanged += _ =>
            {
                if (dragon.DataEvolSet is { expStep: 0 } line && line.bestLevel == Level) CountUp();
            };
    }

    public override long Get_Count(PlayerData p_PlayerData) => Get_Lines(p_PlayerData).Count(line => line.bestLevel >= Level);
}
