/*
 * Fills the fixture's tables with the rows that game modes need: one stage, one chapter, one area,
 * the worlds above them, two search rows and config values. A world names the area, the area names
 * the chapter and the chapter names the stage, so a change to a shared row reaches the worlds that
 * lead to it. Add_Modes runs in the constructor, before a test adds rows, so a test can replace a
 * row by adding another under its key.
 */
namespace ROzuredura.Tests.Rules;

public sealed partial class TableFixture
{
    private const int StageCount = 20;

    private void Add_Modes()
    {
        Add("Stage", new SubTableItem_Stage { stageId = "Stage" });
        // The multipliers are 1, so when a test sets one on a world's area, the payout shows that
        // factor alone.
        Add("Chapter", new SubTableItem_Chapter
        {
            chapterId = "Chapter",
            stageInfo_List = [.. Enumerable.Range(0, StageCount).Select(_ => new SubTableItem_Chapter.StageInfo
            {
                stageId = "Stage", levelMultiply = 1, rewardMultiply = 1, firstClearRewardMultiply = 1,
                bonusRewardMultiply = 1, specialRewardMultiply = 1,
            })],
        });
        Add("Area", new SubTableItem_Area
        {
            areaId = "Area",
            chapterInfo_List =
            [
                new()
                {
                    chapterId = "Chapter", levelMultiply = 1, rewardMultiply = 1, firstClearRewardMultiply = 1,
                    bonusRewardMultiply = 1, specialRewardMultiply = 1,
                },
            ],
        });
        // This makes four campaign worlds, and a campaign test counts them, so another attribute
        // here would break it.
        foreach (string attribute in new[] { AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree })
        {
            Add_World(ModeId.Campaign, attribute);
            Add_World(ModeId.DailyBoss, attribute);
            // The key is the attribute, not the world id. DailyBossTests relies on that to shorten
            // a boss to two steps.
            Add(
                attribute,
                new SubTableItem_DailyBossAttribute { attributeId = attribute, worldId = $"DailyBoss_{attribute}", maxStepCount = StageCount });
        }
        Add_World(ModeId.DealBoss, AttributeId.Neutral);
        Add_World(ModeId.WorldBoss, AttributeId.Neutral);

        Add("fire_1", new SubTableItem_Search { characterId = "fire_1", isFirstAppearance1 = true, firstAppearanceWeight = 1, appearanceWeight = 1 });
        Add(
            "water_1",
            new SubTableItem_Search { characterId = "water_1", isFirstAppearance2 = true, firstAppearanceWeight = 1, appearanceWeight = 1 });

        Config(ConfigId.SecretMarketItemCount, 0);
        Config(ConfigId.AssetDailyBossTicketId, AssetId.Asset_DailyBossTicket);
        Config(ConfigId.AssetArtifactSearchTicketId, AssetId.Asset_ArtifactSearchTicket);
        Config(ConfigId.AssetAttendanceTicketId, AssetId.Asset_AttendanceTicket);
        Config(ConfigId.SearchDragonTicketId, AssetId.Asset_DragonSearchTicket);
        Config(ConfigId.TamingInitialCount, 3);
    }

    /// <summary>A world of twenty stages, named after its mode and attribute.</summary>
    private void Add_World(ModeId p_ModeId, string p_AttributeId)
    {
        // Campaign and Neutral give "Campaign_Neutral". Tests write such ids out, so the pattern
        // must stay.
        string id = $"{p_ModeId}_{p_AttributeId}";
        Add(id, new SubTableItem_World
        {
            worldId = id,
            modeId = p_ModeId,
            mainAttributeId = p_AttributeId,
            areaInfo_List =
            [
                new()
                {
                    areaId = "Area", baseLevel = 1, baseRewardMultiply = 1, baseFirstClearRewardMultiply = 1,
                    baseBonusRewardMultiply = 1, baseSpecialRewardMultiply = 1,
                },
            ],
        });
        // Add picks the table by the row's class, so the same id can be the key in both tables.
        Add(id, new SubTableItem_WorldDesignBasic { worldId = id, modeId = p_ModeId, mainAttributeId = p_AttributeId, unlockLevel = 1 });
    }
}
