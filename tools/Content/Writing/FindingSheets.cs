/*
 * Writes how uncommon dragons are won and evolved. Write adds the dragon boxes to the shared
 * BoxSheet and returns the sheets Search and EvolutionCost. Boxes and wilderness give out only
 * stage 0 of a line; the higher stages are priced in Evolutions.
 */
namespace ROzuredura.Authoring;

/// <summary>Where uncommon dragons come from: boxes and the wilderness; and what their evolution costs.</summary>
internal static class FindingSheets
{
    public static Sheet[] Write(BoxSheet boxes)
    {
        AddBoxes(boxes);
        return [Wilderness(), Evolutions()];
    }

    /// <summary>Within a rarity all dragons are equally likely.</summary>
    private static void AddBoxes(BoxSheet boxes)
    {
        // The weight of a rarity is split among its lines, times 24 so that many divisions leave
        // no rest: weight 10 with 4 lines gives 240 / 4 = 60 each. The icon takes what follows
        // Box_Dragon in the id, so Box_Dragon_Rare shows egg_Rare_.
        foreach (TableRow box in ContentFolder.Design("dragonboxes"))
            boxes.AddChoice(box.String("Box"), $"egg{box.String("Box")["Box_Dragon".Length..]}_", box.String("Name"), "Dragon",
                Dragons.Lines.Select(
                    line => ($"Asset_{line.StageId(0)}", box.Int(line.Rarity.Id) * 24 / Dragons.Lines.Count(other => other.Rarity == line.Rarity))));
    }

    private static Sheet Wilderness()
    {
        Sheet search = new("Search");
        // Lines without a search weight are never written, so the wilderness doesn't offer them.
        foreach (DragonLine line in Dragons.Lines.Where(line => line.Row.Int("SearchWeight") > 0))
        {
            int firstFind = line.Row.Int("FirstFind");
            search.Add(
                ("CharacterId", line.StageId(0)), ("IsFirstAppearance1", firstFind == 1), ("IsFirstAppearance2", firstFind == 2),
                ("FirstAppearanceWeight", firstFind > 0 ? 1 : 0), ("firstTamingChance", 100), ("AppearanceWeight", line.Row.Int("SearchWeight")),
                ("TamingChance", line.Row.Int("TamingChance")), ("CatchCostAssetId", "Asset_DragonSoul"),
                ("CatchCostAssetCount", line.Rarity.SoulsPerCopy * 10));
        }
        return search;
    }

    private static Sheet Evolutions()
    {
        Sheet costs = new("EvolutionCost");
        foreach (DragonRarity rarity in Dragons.Rarities.Values)
        {
            // Takes the attributes of all lines together, so each rarity gets rows for each of
            // them.
            foreach (string attribute in Dragons.Lines.Select(line => line.Attribute).Distinct())
            {
                // The last stage has nothing to evolve into and gets no row. Souls grow with the
                // square: at 5 souls per copy, stages 0 to 2 cost 10, 40 and 90.
                for (int stage = 0; stage < rarity.StageCount - 1; stage++)
                    costs.Add(
                        ("EvolutionCostId", $"{rarity.Id}_{attribute}_{stage}"), ("RarityId", rarity.Id), ("AttributeId", attribute),
                        ("EvolutionId", $"Evolution_{stage}"), ("CostEvolutionId", $"Evolution_{stage}"),
                        ("CostCharacterCount", rarity.CopiesToEvolve), ("AssetId_0", "Asset_DragonSoul"),
                        ("AssetCount_0", rarity.SoulsPerCopy * 2 * (stage + 1) * (stage + 1)));
            }
        }
        return costs;
    }
}
