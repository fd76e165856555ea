/*
 * Fills one rarity block of a chance chart: a heading with name and total, then one element per
 * dragon. Refresh is the way in and does nothing without a root table. With
 * distributeToDragonChance on, it has Distribute rewrite the dragons' chances before the elements
 * read them.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The dragons of one rarity. They share its chance, or each has its own.</summary>
public sealed class CompGUIDragonChanceChartPerRarity : Component
{
    public string rarityName = "희귀";
    public float rarityChance = 75;
    public bool distributeToDragonChance = true;
    public DragonChanceData[] dragonChanceDataArray = [];

    /// <summary>Dragons that do not share.</summary>
    public DragonChanceData[] fixedDragonChanceDataArray = [];
    public Text? rarityNameText, rarityChanceText;
    public CompElementGroup? itemGroup;
    public string rarityChanceFormat = "{0:f1}%", dragonChanceFormat = "{0:f2}%";

    public void Refresh()
    {
        if (JTableManager.RootTable is not { } table) return;
        rarityNameText?.text = rarityName;
        rarityChanceText?.text = string.Format(CultureInfo.CurrentCulture, rarityChanceFormat, rarityChance);
        if (distributeToDragonChance) Distribute();
        if (itemGroup == null) return;
        List<Node> items = itemGroup.Get_Element_List(dragonChanceDataArray.Length, true);
        for (int i = 0; i < items.Count; i++)
        {
            DragonChanceData dragon = dragonChanceDataArray[i];
            items[i].Find("NameText")?.Get<Text>()?.text = table.Get_SubTable<SubTable_Character>().Get_Item(dragon.charId)!.CharacterName;
            items[i].Find("ChanceText")?.Get<Text>()?.text = string.Format(CultureInfo.CurrentCulture, dragonChanceFormat, dragon.chance);
        }
    }

    private void Distribute()
    {
        // A fixed dragon is expected in both arrays, so the lengths are subtracted to count the
        // sharers. With rarityChance 75, five dragons and one of them fixed at 35, each of the
        // other four gets (75 − 35) / 4 = 10. With no sharers the share is 0, which avoids
        // dividing by zero.
        int sharing = dragonChanceDataArray.Length - fixedDragonChanceDataArray.Length;
        float share = sharing <= 0 ? 0 : (rarityChance - fixedDragonChanceDataArray.Sum(static dragon => dragon.chance)) / sharing;
        dragonChanceDataArray =
        [
            .. dragonChanceDataArray.Select(dragon =>
                dragon with { chance = Array.Find(fixedDragonChanceDataArray, other => other.charId == dragon.charId) is { charId: not null } own ? own.chance : share }),
        ];
    }
}
