/*
 * Writes the artifact tables from the edited sheet "Artifact": two weighted boxes, a reward asset
 * for each artifact and the cost of the levels. Write puts the boxes into the shared BoxSheet and
 * returns only its other two sheets.
 */
namespace ROzuredura.Authoring;

/// <summary>Artifacts as rewards, what a search finds, and what their levels cost.</summary>
internal static class ArtifactSheets
{
    private const int MaxLevel = 50;

    /// <summary>By stars, from 1 to 6.</summary>
    private static readonly int[] FreeWeights = [600, 300, 90, 10, 0, 0], Weights = [300, 350, 219, 90, 32, 9];

    public static Sheet[] Write(BoxSheet boxes)
    {
        TableRow[] artifacts = [.. ContentFolder.Edited("Artifact")];
        boxes.AddChoice("Box_Artifact_Free", "UI_Asset_ArtifactBox", "Str_Box_Artifact", "Artifact", Choices(FreeWeights));
        boxes.AddChoice("Box_Artifact", "UI_Asset_ArtifactBox", "Str_Box_Artifact", "Artifact", Choices(Weights));

        Sheet rewards = new("AssetArtifact");
        foreach (TableRow row in artifacts)
            rewards.Add(
                ("AssetId", $"Asset_Artifact_{row.String("Id")}"), ("ArtifactId", row.String("Id")), ("IconName", row.String("IconSpriteName")),
                ("StrId_Name", row.String("StrId_Name")));
        return [rewards, Costs()];

        // Splits the weight of a star evenly among its artifacts, times ten so that the integer
        // division loses less: weight 90 with 7 artifacts gives 900 / 7 = 128 each. Where the
        // weight is 0, AddChoice leaves the artifact out, so the free box holds none with 5 or 6
        // stars.
        IEnumerable<(string, int)> Choices(int[] weights) => artifacts.Select(row => ($"Asset_Artifact_{row.String("Id")}",
            weights[row.Int("Star") - 1] * 10 / artifacts.Count(other => other.Int("Star") == row.Int("Star"))));
    }

    private static Sheet Costs()
    {
        Sheet costs = new("ArtifactCost");
        // Stops short of MaxLevel, so the rows run from level 1 to 49.
        for (int level = 1; level < MaxLevel; level++)
        {
            // The second part is rounded down: level 3 takes 6 + 1 = 7 stones, level 10 takes 20 +
            // 20 = 40.
            int stones = 2 * level + level * level / 5;
            costs.Add(
                ("Level", level), ("CostCount", 1 + level / 5), ("CostAssetId", "Asset_HealthStone"), ("CostAssetCount_0", stones),
                ("CostAssetCount_1", stones * 3 / 2), ("CostAssetCount_2", stones * 2), ("CostAssetCount_3", stones * 3),
                ("CostAssetCount_4", stones * 5), ("CostAssetCount_5", stones * 8));
        }
        return costs;
    }
}
