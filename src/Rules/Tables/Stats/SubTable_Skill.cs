/*
 * Holds the skills: ability data plus a team flag and the two numbers of the level cost.
 */
namespace ROzuredura;

public sealed class SubTable_Skill : SubTable<string, SubTableItem_Skill>;

public sealed class SubTableItem_Skill : SubTableItem_Ability
{
    public string skillId = "";
    public bool isTeamSkill;
    /// <summary>
    /// Cost at level 0 and the step per level are only stored here; the cost itself is worked out
    /// by the reader.
    /// </summary>
    public int costLevel0Value;
    public int costAddPerLevel;
}

public sealed class SubTableParser_Skill : SubTableParser<string, SubTableItem_Skill>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_Skill Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_Skill
        {
            skillId = p_Key,
            isTeamSkill = p_Row.Bool("IsTeamSkill"),
            costLevel0Value = p_Row.Int("Cost_Level0Value"),
            costAddPerLevel = p_Row.Int("Cost_AddPerLevel"),
        };
        // Adds the ability columns of the same row to the item.
        SubTableParser_Ability.ParseAbility(p_Row.Parser, item, p_Row.Index);
        return item;
    }
}
