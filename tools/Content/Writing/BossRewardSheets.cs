/*
 * Fills the shared BoxSheet with the fixed rewards of the boss modes and the journey, and returns
 * the sheet JourneyRating. The amounts grow with the step, phase, stage or rating of each loop,
 * and several loops take their length from WorldSheets. Box ids are put together from the loop
 * values, so whatever refers to a box has to build the same id.
 */
namespace ROzuredura.Authoring;

/// <summary>What every step of every boss mode pays.</summary>
internal static class BossRewardSheets
{
    private static readonly (string Attribute, string Stone)[] Stones =
    [
        ("Neutral", "DragonStone"), ("Fire", "FireStone"), ("Water", "WaterStone"), ("Tree", "TreeStone")
    ];

    public static Sheet[] Write(BoxSheet boxes)
    {
        foreach ((string attribute, string stone) in Stones)
        {
            // Stones grow faster than essences: step 2 pays 20 + 30 + 12 = 62 stones and 60
            // essences.
            for (int step = 0; step < WorldSheets.DailyBossStepCount; step++)
            {
                (string, int)[] contents = [($"Asset_{stone}", 20 + 15 * step + 3 * step * step), ($"Asset_{attribute}Essence", 20 + 20 * step)];
                boxes.Add($"R_DB_{attribute}_{step}", "UI_Asset_BossBox", "Str_Box_Boss", "Boss", contents);
                // The same contents again, under a second id that ends in _S.
                boxes.Add($"R_DB_{attribute}_{step}_S", "UI_Asset_BossBox", "Str_Box_Boss", "Boss", contents);
            }
        }
        // Pays half of what phase 0 below pays, which is 10 souls and 2 shards.
        boxes.Add("Reward_DealBoss_Neutral_Basic", "UI_Asset_BossBox", "Str_Box_Boss", "Boss", ("Asset_DragonSoul", 5), ("Asset_BlackShard", 1));
        // Phases run from 0 to 19, and the last one pays 10 + 6 * 19 = 124 souls and 21 shards.
        for (int phase = 0; phase < 20; phase++)
            boxes.Add(
                $"Reward_DealBoss_Neutral_{phase}", "UI_Asset_BossBox", "Str_Box_Boss", "Boss", ("Asset_DragonSoul", 10 + 6 * phase),
                ("Asset_BlackShard", 2 + phase));
        for (int stage = 0; stage < WorldSheets.WorldBossStageCount; stage++)
            boxes.Add(
                $"Box_WorldBoss_{stage}", "UI_Asset_BossBox", "Str_Box_Boss", "Boss",
                ("Asset_CrackCoin", 20 + 10 * stage), ("Asset_GemFree", 20 + 5 * stage));
        // The three dungeons pay alike; the dungeon changes only the id.
        for (int dungeon = 0; dungeon < 3; dungeon++)
            for (int step = 0; step < WorldSheets.JourneyStepCount; step++)
                boxes.Add(
                    $"Reward_Journey_{dungeon}_{step}", "UI_Asset_JourneyBox", "Str_Box_Journey", "Journey", ("Asset_HealthStone", 8 + 4 * step),
                    ("Asset_DragonSoul", 5 + 5 * step));
        return [Ratings(boxes)];
    }

    /// <summary>A better journey lets the player take more from a better shelf.</summary>
    private static Sheet Ratings(BoxSheet boxes)
    {
        Sheet ratings = new("JourneyRating");
        // Ratings count from 1, while the steps above count from 0, so there are as many ratings
        // as steps.
        for (int rating = 1; rating <= WorldSheets.JourneyStepCount; rating++)
        {
            boxes.Add($"Box_Journey_{rating}_Soul", "UI_Asset_DragonSoul", "Str_Box_Soul", "Journey", ("Asset_DragonSoul", 10 * rating));
            boxes.Add($"Box_Journey_{rating}_Jewel", "UI_Asset_AncientJewel", "Str_Box_Jewel", "Journey", ("Asset_AncientJewel", 5 * rating));
            boxes.Add($"Box_Journey_{rating}_Gem", "UI_Asset_Gem", "Str_Box_Gem", "Journey", ("Asset_GemFree", 10 + 5 * rating));
            // Rounded down, so it rises with every second rating: 1 shard at rating 1, 2 at
            // ratings 2 and 3.
            boxes.Add($"Box_Journey_{rating}_Shiny", "UI_Asset_ShinyShard", "Str_Box_Shard", "Journey", ("Asset_ShinyShard", 1 + rating / 2));
            (string, int, string)[] finds = [("Soul", 45, "Common"), ("Jewel", 30, "Common"), ("Gem", 20, "Rare"), ("Shiny", 5, "Epic")];
            // The names have to match the endings of the four box ids above. The weights add up to
            // 100 and are the same for all ratings; RewardCount is 1 up to rating 3 and 2 from
            // rating 4.
            foreach ((string name, int weight, string effect) in finds)
                ratings.Add(
                    ("Rating", rating), ("RewardCount", 1 + rating / 4), ("Weight", weight), ("RandomBoxId", $"Box_Journey_{rating}_{name}"),
                    ("EffectId", effect));
        }
        return ratings;
    }
}
