/*
 * Draws one chart for each item of dataItemArray. OverrideDataFromTable gives an item its rarity's
 * name, the dragons of that rarity and their summed chance, taken from a box or, without one, from
 * the search table. Refresh then copies the items into the charts of rarityChanceGroup. With
 * overrideOnAwake this happens on creation, so the items and the group must be set before;
 * otherwise they are drawn as given once Refresh is called.
 */
namespace ROzuredura;

/// <summary>Which dragons a box can hold, or an expedition can meet, rarity by rarity.</summary>
public sealed class CompGUIDragonChanceChartPerGroup : Component
{
    public bool overrideOnAwake;
    public DataItem[] dataItemArray = [];
    public CompElementGroup? rarityChanceGroup;

    public sealed record DataItem
    {
        public RarityId rarityId;
        public string rarityName = "";

        /// <summary>Where the template names none, it follows from the tables that draw the dragons.</summary>
        public float rarityChance;

        /// <summary>Without one it is the expedition.</summary>
        public string randomBoxId = "";
        public DragonChanceData[] dragonChanceDataArray = [];
    }

    protected override void WhenCreated()
    {
        if (overrideOnAwake) OverrideDataFromTable();
    }

    public void OverrideDataFromTable()
    {
        // Without loaded tables the items keep what they have, and nothing is drawn.
        if (JTableManager.RootTable is not { } table) return;
        foreach (DataItem item in dataItemArray)
        {
            item.rarityName = table.Get_SubTable<SubTable_Rarity>().Get_Item(item.rarityId)!.StrName;
            // The chances are worked out over the whole box or search table and sorted by rarity
            // only afterwards, so a dragon's figure is its share of everything, not of its rarity.
            item.dragonChanceDataArray =
            [
                .. (item.randomBoxId == "" ? Get_Wild(table) : Get_Contents(table, item.randomBoxId))
                    .Where(dragon => table.Get_SubTable<SubTable_Character>().Get_Item(dragon.charId)!.rarityId == item.rarityId),
            ];
            // Dragons of 5 and 2.5 percent make a rarity of 7.5. A chance that is not 0, set by
            // the caller or by an earlier run, is kept.
            if (item.rarityChance == 0) item.rarityChance = item.dragonChanceDataArray.Sum(static dragon => dragon.chance);
        }
        Refresh();
    }

    public void Clear()
    {
        dataItemArray = [];
        Refresh();
    }

    public void Refresh()
    {
        if (rarityChanceGroup == null) return;
        // One chart for each item in the same order, which lets one index serve both lists below.
        // An empty array, as Clear leaves it, asks for none.
        List<CompGUIDragonChanceChartPerRarity> charts =
            rarityChanceGroup.Get_Element_List<CompGUIDragonChanceChartPerRarity>(dataItemArray.Length, true);
        for (int i = 0; i < charts.Count; i++)
        {
            (charts[i].rarityName, charts[i].rarityChance, charts[i].dragonChanceDataArray) =
                (dataItemArray[i].rarityName, dataItemArray[i].rarityChance, dataItemArray[i].dragonChanceDataArray);
            charts[i].Refresh();
        }
    }

    /// <summary>
    /// What is not a dragon fails the cast and drops out, but the rest is not scaled up: if half of
    /// a box is other things, its dragons add up to 50.
    /// </summary>
    private static IEnumerable<DragonChanceData> Get_Contents(Table p_Table, string p_RandomBoxId) =>
        from content in p_Table.Get_SubTable<SubTable_RandomBox>().Get_Item(p_RandomBoxId)!.Get_Chance_List()
        let asset = p_Table.Get_AssetSubTableItem(content.assetId) as SubTableItem_AssetCharacter
        where asset != null
        select new DragonChanceData(asset.characterId, content.percent);

    private static IEnumerable<DragonChanceData> Get_Wild(Table p_Table)
    {
        ICollection<SubTableItem_Search> rows = [.. p_Table.Get_SubTable<SubTable_Search>().tableItem_Dic.Values];
        // Summed as a float, so the division below keeps its fraction. Weights of 1 and 3 add up
        // to 4 and give 25 and 75 percent.
        float all = rows.Sum(static row => (float)row.appearanceWeight);
        return rows.Select(row => new DragonChanceData(row.characterId, 100 * row.appearanceWeight / all));
    }
}

/// <summary>A dragon and how likely it is, in percent.</summary>
public readonly record struct DragonChanceData(string charId, float chance);
