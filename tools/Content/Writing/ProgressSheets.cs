/*
 * Builds the level ladders from closed formulas and returns each as a Sheet. A loop runs from
 * level 1 up to the count set for its ladder, so a longer ladder needs only a larger constant. The
 * methods share no state.
 */
namespace ROzuredura.Authoring;

/// <summary>The long ladders: the goddess's levels with their caps and gifts, and the two tracks of a guild member.</summary>
internal static class ProgressSheets
{
    private const int GoddessLevelCount = 200, ContributionLevelCount = 30, MarathonLevelCount = 20;

    public static Sheet[] Write() => [GoddessLevels(), ContributionLevels(), Marathon()];

    /// <summary>Three stages to the second level, some fifty to the hundredth, three times as many to the last one.</summary>
    private static Sheet GoddessLevels()
    {
        Sheet levels = new("GoddessLevel");
        // Running total, kept as a fraction and cut only where a cell is written. Level 1 uses it
        // while it is still 0, so its limit is 10; level 2 sees 2.3026 and gets 10 + 2 = 12 and
        // stageIndex 1.
        double stage = 0;
        for (int level = 1; level <= GoddessLevelCount; level++)
        {
            int limit = 10 + (int)(stage * 1.1);
            levels.Add(
                ("goddessLevel", level), ("stageIndex", Math.Max(0, (int)stage - 1)), ("CommonDragonLimitLevel", limit),
                ("UncommonRareDragonLimitLevel", limit), ("UncommonEpicDragonLimitLevel", limit + 10),
                ("UncommonLegendaryDragonLimitLevel", limit + 20), ("UncommonChronicleDragonLimitLevel", limit + 40),
                ("RewardRandomBoxId", level == 1 ? "" : "Box_GoddessLevel"),
                ("RewardMultiply", level == 1 ? 0 : level % 10 == 0 ? 10 : level % 5 == 0 ? 5 : 2));
            stage += 2 + 0.3 * level + 0.0026 * level * level;
        }
        return levels;
    }

    private static Sheet ContributionLevels()
    {
        Sheet levels = new("GuildContributionLevelExp");
        // Level 1 needs 125, level 30 needs 3000 + 22500 = 25500.
        for (int level = 1; level <= ContributionLevelCount; level++) levels.Add(("Level", level), ("RequiredExp", 100 * level + 25 * level * level));
        return levels;
    }

    private static Sheet Marathon()
    {
        Sheet rewards = new("GuildMarathonReward");
        // Fives are tested before even numbers, so level 10 gives Gift_Gem_50 and not the soul
        // gift.
        for (int level = 1; level <= MarathonLevelCount; level++)
            rewards.Add(
                ("Level", level), ("RequiredActivityScore", 100 * level + 10 * level * level),
                ("RewardAssetId", level % 5 == 0 ? "Gift_Gem_50" : level % 2 == 0 ? "Gift_Soul_10" : "Gift_Gem_10"));
        return rewards;
    }
}
