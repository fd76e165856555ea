/*
 * Builds a two-level list of artifact chances: a grade for each entry of starArray, and under it a
 * child for each artifact with that star. OverrideFromTable writes the names and, if randomBoxId
 * is set, the chances from Get_Chances; then Refresh has the grades draw them. It has to run again
 * after starArray or randomBoxId changes.
 */
namespace ROzuredura;

/// <summary>Which artifacts a box can hold, star by star.</summary>
public sealed class CompGUIEssenceChance : Component
{
    public int[] starArray = [];

    /// <summary>Where the chances come from. Without one they stay as the template says.</summary>
    public string randomBoxId = "";
    public CompElementGroup? chanceItemGroup;
    public bool overrideOnAwake = true;

    protected override void WhenCreated()
    {
        if (overrideOnAwake) OverrideFromTable();
    }

    public void OverrideFromTable()
    {
        if (JTableManager.RootTable is not { } table) return;
        Dictionary<string, float> chances = Get_Chances(table);
        List<CompGUIChanceItem> grades = chanceItemGroup?.Get_Element_List<CompGUIChanceItem>(starArray.Length) ?? [];
        for (int i = 0; i < grades.Count; i++)
        {
            SubTableItem_Artifact[] rows = [.. table.Get_SubTable<SubTable_Artifact>().tableItem_Dic.Values.Where(row => row.star == starArray[i])];
            grades[i].chanceName = table.Get_StarString(starArray[i]);
            List<CompGUIChanceItem> children = grades[i].GetChilds(rows.Length);
            for (int k = 0; k < children.Count; k++)
            {
                children[k].chanceName = rows[k].StrName;
                if (randomBoxId != "") children[k].chanceValue = chances.GetValueOrDefault(rows[k].artifactId);
            }
            if (randomBoxId != "") grades[i].chanceValue = rows.Sum(row => chances.GetValueOrDefault(row.artifactId));
        }
        Refresh();
    }

    public void Refresh()
    {
        foreach (CompGUIChanceItem grade in chanceItemGroup?.Get_Element_List<CompGUIChanceItem>(starArray.Length) ?? []) grade.Refresh();
    }

    /// <summary>
    /// A box may hold one artifact in several entries, so their percents are added up: 1.5 and 0.5
    /// give 2. Other contents are dropped first, and the cast in the grouping relies on that. An
    /// artifact that the box lacks has no key, and the caller reads it as 0.
    /// </summary>
    private Dictionary<string, float> Get_Chances(Table p_Table) => randomBoxId == "" ? [] :
        p_Table.Get_SubTable<SubTable_RandomBox>().Get_Item(randomBoxId)!.Get_Chance_List()
            .Where(content => p_Table.Get_AssetSubTableItem(content.assetId) is SubTableItem_AssetArtifact)
            .GroupBy(content => ((SubTableItem_AssetArtifact)p_Table.Get_AssetSubTableItem(content.assetId)!).artifactId, static content => content.percent)
            .ToDictionary(static group => group.Key, static group => group.Sum());
}
