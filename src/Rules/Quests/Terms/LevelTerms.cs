/*
 * Measures quests about dragon levels through two views from the base class: Get_Dragons selects
 * dragons, and Get_Lines reduces them to their distinct evolution sets. Figures such as
 * totalLevelUpCount and bestLevel sit on the set, so adding them up per dragon would count a set
 * once for each selected member. Handlers are attached to whatever the selection returns when
 * Contract_Event runs, so the character data must be filled first.
 */
namespace ROzuredura;

/// <summary>Conditions about the levels of one dragon, or of all dragons of a type when no id is asked for.</summary>
public abstract class QuestTermsInfo_DragonLevel(SubTableItem_Quest p_SubTableItem, CharacterType p_CharacterType)
    : QuestTermsInfo<SubPlayerData_Character>(p_SubTableItem)
{
    protected IEnumerable<DataCharacter> Get_Dragons(SubPlayerData_Character p_Characters)
    {
        // An asked id wins over the type: that dragon is taken whatever its characterType. If it
        // has no data the result is empty, which means no handlers and a count of 0.
        if (HasStringParam) return p_Characters.Get_DataCharacter(Get_StringParam()) is { } dragon ? [dragon] : [];
        return p_Characters.dataCharacter_Dic.Values.Where(dragon => dragon.CharSubTableItem.characterType == p_CharacterType);
    }

    /// <summary>
    /// Three dragons that share an evolSetId give one line, so a set with 7 level-ups adds 7 and
    /// not 21.
    /// </summary>
    protected IEnumerable<DataEvolutionSet> Get_Lines(SubPlayerData_Character p_Characters) =>
        Get_Dragons(p_Characters).Select(dragon => dragon.DataEvolSet).DistinctBy(line => line.evolSetId);
}

public sealed class QuestTermsInfo_CommonDragonMaxLevel(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Common)
{
    public override string Desc => HasStringParam ? Format(_subTableItem.StrDesc, Get_CommonDragonNum()) : base.Desc;

    protected override void Contract_Event(SubPlayerData_Character p_Characters)
    {
        foreach (DataCharacter dragon in Get_Dragons(p_Characters)) dragon.OnApplied_MaxLevel += CountUp;
    }

    /// <summary>
    /// Counts dragons, not lines, so with an asked id the result is 0 or 1.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Character p_Characters) => Get_Dragons(p_Characters).Count(dragon => dragon.IsMaxLevel);
}

public sealed class QuestTermsInfo_UncommonDragonMaxLevel(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Uncommon)
{
    protected override void Contract_Event(SubPlayerData_Character p_Characters)
    {
        foreach (DataCharacter dragon in Get_Dragons(p_Characters)) dragon.OnApplied_MaxLevel += CountUp;
    }

    /// <summary>
    /// Counts lines, so two selected stages of one line at its maximum add 1, not 2.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Character p_Characters) => Get_Lines(p_Characters).Count(line => line.IsMaxLevel);
}

public sealed class QuestTermsInfo_LevelUpCommonDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Common)
{
    public override string Desc => HasStringParam ? Format(_subTableItem.StrDesc, Get_CommonDragonNum()) : base.Desc;

    protected override void Contract_Event(SubPlayerData_Character p_Characters)
    {
        // The event carries one argument, which binds to CountUp(long): the progress is that
        // amount, not one step per event.
        foreach (DataCharacter dragon in Get_Dragons(p_Characters)) dragon.OnApplied_LevelChanged += CountUp;
    }

    protected override long Get_Count(SubPlayerData_Character p_Characters) => Get_Lines(p_Characters).Sum(line => line.totalLevelUpCount);
}

public sealed class QuestTermsInfo_LevelUpUncommonDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Uncommon)
{
    /// <summary>Watches the lines, because all stages of a line report its level.</summary>
    protected override void Contract_Event(SubPlayerData_Character p_Characters)
    {
        foreach (DataEvolutionSet line in Get_Lines(p_Characters)) line.OnApplied_LevelChanged += CountUp;
    }

    protected override long Get_Count(SubPlayerData_Character p_Characters) => Get_Lines(p_Characters).Sum(line => line.totalLevelUpCount);
}

public sealed class QuestTermsInfo_UncommonDragonLevel(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo_DragonLevel(p_SubTableItem, CharacterType.Uncommon)
{
    public string UncommonDragonId => Get_StringParam();
    public int Level => Get_IntParam();
    public override string Desc => Format(_subTableItem.StrDesc, Level);

    /// <summary>Counts the moment in which a line freshly reaches the level.</summary>
    protected override void Contract_Event(SubPlayerData_Character p_Characters)
    {
        // Each pass has its own dragon variable, so each handler checks the dragon it was attached
        // to.
        foreach (DataCharacter dragon in Get_Dragons(p_Characters))
            dragon.OnApplied_LevelChanged += _ =>
            {
                // With Level 10, an event at bestLevel 10 and expStep 0 counts, while one at
                // expStep 1 or bestLevel 11 does not. This keeps a line from counting again as it
                // goes on growing.
                if (dragon.DataEvolSet is { expStep: 0 } line && line.bestLevel == Level) CountUp();
            };
    }

    /// <summary>
    /// Uses &gt;= where the handler uses ==, because stored state must include lines that are
    /// already past the level.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Character p_Characters) => Get_Lines(p_Characters).Count(line => line.bestLevel >= Level);
}
