/*
 * Groups awakening skills by id, for the bundles to use; Contract looks up the parsed ids in
 * SubTable_AwakeningSkill.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_AwakeningSkillGroup : SubTable<string, SubTableItem_AwakeningSkillGroup>;

public sealed class SubTableItem_AwakeningSkillGroup : SubTableItem
{
    public string id = "";
    [IdOf<SubTableItem_AwakeningSkill>] public List<string> skillIdList = [];

    /// <summary>
    /// Empty until Contract has run.
    /// </summary>
    [XmlIgnore] public List<SubTableItem_AwakeningSkill> SkillList { get; private set; } = [];

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        SkillList = table.Get_SubTable<SubTable_AwakeningSkill>().Get_Items(skillIdList);
    }
}

public sealed class SubTableParser_AwakeningSkillGroup : SubTableParser<string, SubTableItem_AwakeningSkillGroup>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    /// <summary>
    /// Reads SkillId_0 to SkillId_2; empty cells are left out, so later skills move forward.
    /// </summary>
    protected override SubTableItem_AwakeningSkillGroup Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        skillIdList = p_Row.Strings("SkillId_{0}", 3),
    };
}
