/*
 * Bundles awakening skill groups by id, the top of a chain from bundle to group to skill; Contract
 * replaces the parsed ids with the items.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_AwakeningSkillBundle : SubTable<string, SubTableItem_AwakeningSkillBundle>;

public sealed class SubTableItem_AwakeningSkillBundle : SubTableItem
{
    public string id = "";
    [IdOf<SubTableItem_AwakeningSkillGroup>] public List<string> skillGroupIdList = [];

    /// <summary>
    /// Empty until Contract has run.
    /// </summary>
    [XmlIgnore] public List<SubTableItem_AwakeningSkillGroup> SkillGroupList { get; private set; } = [];

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        SkillGroupList = table.Get_SubTable<SubTable_AwakeningSkillGroup>().Get_Items(skillGroupIdList);
    }
}

public sealed class SubTableParser_AwakeningSkillBundle : SubTableParser<string, SubTableItem_AwakeningSkillBundle>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    /// <summary>
    /// Reads SkillGroupId_0 to SkillGroupId_4 and leaves empty cells out, so a list index may
    /// differ from the column number.
    /// </summary>
    protected override SubTableItem_AwakeningSkillBundle Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        skillGroupIdList = p_Row.Strings("SkillGroupId_{0}", 5),
    };
}
