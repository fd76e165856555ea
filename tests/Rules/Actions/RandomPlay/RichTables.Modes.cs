/*
 * Fills a TableFixture with small made-up tables for boss modes, journeys, leagues, guilds,
 * attendance, bonuses and quests, so that random moves find rows to work on. Rows refer to each
 * other by ids that are written out or built from a loop index, so an id must be changed in every
 * place at once. Several of them, such as "RankRange" and "StackBonus", are also the fixed answers
 * of RandomMoves.Text. Amounts and limits are kept small, so that a short play can reach them.
 */
namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

public static partial class RichTables
{
    private static void Add_Modes(TableFixture p_Tables)
    {
        p_Tables.ChargeCost("ChargeCost_DailyBossTicket", 10, 20)
            .ChargeCost("ChargeCost_DealBossTicket", 10)
            .ChargeCost("ChargeCost_JourneyTicket", 5)
            .ChargeCost("ChargeCost_RankingPVPTicket", 1, 2, 3);
        // The world id has the same form, "DailyBoss_" plus the attribute, that RandomMoves.Text
        // makes up for daily boss actions.
        foreach (string attribute in Attributes)
        {
            p_Tables.Add(
                attribute,
                new SubTableItem_DailyBossAttribute { attributeId = attribute, worldId = $"DailyBoss_{attribute}", maxStepCount = 4 });
            // Four boxes with the indexes 0 to 3 go with the maxStepCount of 4 above; change both
            // together.
            for (int i = 0; i < 4; i++) Draw(p_Tables, $"R_DB_{attribute}_{i}", (AssetId.Asset_Gold, 10, 1000, 1), ("RandomRare", 1, 2, 1));
        }
        // RandomMoves draws a phase from -1 to 2. The phases 0, 1 and 2 have a box named after
        // them, and -1 has none under its own number.
        foreach (string phase in new[] { "Basic", "0", "1", "2" })
            Draw(p_Tables, $"Reward_DealBoss_Neutral_{phase}", (AssetId.Asset_HonorCoin, 1, 9, 1));
        // All three bosses share one world, so the single area added below serves them all. Each
        // has one stage, which is why RandomMoves uses stage index 0 for world boss actions.
        foreach (string id in new[] { "WorldBoss_Neutral", "WorldBoss_Fire", "WorldBoss_Water" })
            p_Tables.Add(
                id,
                new SubTableItem_WorldBossConfig { id = id, worldId = "WorldBoss_Neutral", stageList = [new() { needPlayerLevel = 2 }] });
        p_Tables.Area("WorldBoss_Neutral", static area => area.randomBoxId = "RandomEpic")
            .Config(ConfigId.WorldBossActiveHourRangeMin, 2)
            .Config(ConfigId.WorldBossActiveHourRangeMax, 30);
        // The loop follows DungeonCount, so a further dungeon gets its rows by itself. World,
        // dungeon and reward boxes are tied by the index: "Dungeon_2" points to "Journey_2", whose
        // boxes are "Reward_Journey_2_0" to "Reward_Journey_2_3".
        for (int i = 0; i < SubPlayerData_Journey.DungeonCount; i++)
        {
            p_Tables.Add(
                $"Journey_{i}",
                new SubTableItem_World { worldId = $"Journey_{i}", modeId = ModeId.Journey, mainAttributeId = AttributeId.Neutral });
            p_Tables.Add($"Dungeon_{i}", new SubTableItem_JourneyDungeon { id = $"Dungeon_{i}", worldId = $"Journey_{i}" });
            for (int step = 0; step < 4; step++) Draw(p_Tables, $"Reward_Journey_{i}_{step}", (AssetId.Asset_CrackCoin, 1, 5, 1));
            // Ratings share the dungeon loop, so there are as many ratings as dungeons. Rating 0
            // has a reward count of 1, rating 1 of 2, and so on.
            p_Tables.Add(
                i,
                new SubTableItem_JourneyRating { rating = i, rewardCount = i + 1, rewardItem_List = [new() { weight = 1, randomBoxId = "RandomRare" }, new() { weight = 2, randomBoxId = "SpecialReward" }] });
        }
    }

    private static void Add_Leagues(TableFixture p_Tables)
    {
        // Every league type gets a row under its enum name, the same text that RandomMoves.Record
        // writes as leagueId. A new enum value is covered without a change here.
        foreach (RankingPVPLeagueType type in Enum.GetValues<RankingPVPLeagueType>())
            p_Tables.Add(
                $"{type}",
                new SubTableItem_RankingPVPLeague { id = $"{type}", leagueType = type, maxChallengeCount = 20, winRewardAssetId = "RandomRare", defeatRewardAssetId = "SpecialReward" });
        p_Tables.Config(ConfigId.RankingPVPWinPointLeagueTopWin, 10).Config(ConfigId.RankingPVPWinPointLeagueTopLose, 2);
        p_Tables.Config(ConfigId.RankingPVPWinPointLeagueMiddleWin, 8).Config(ConfigId.RankingPVPWinPointLeagueMiddleLose, 1);
        p_Tables.Config(ConfigId.RankingPVPWinPointLeagueBottomFactorDefault, 7)
            .Config(ConfigId.RankingPVPWinPointLeagueBottomFactorWin, 1.5)
            .Config(ConfigId.RankingPVPWinPointLeagueBottomFactorLose, 0.3);
        p_Tables.Config(ConfigId.RankingPVPWinPointLeagueBottomMax, 30).Config(ConfigId.RankingPVPWinPointLeagueBottomMin, 1);
        // This row covers the ranks 1 to 10; no row is added for a rank beyond that.
        p_Tables.Add(
            "RankRange",
            new SubTableItem_RankRange { rankRangeId = "RankRange", row_List = [new() { rankMin = 1, rankMax = 10, rewardRandomBoxId = "RandomEpic" }] });
    }

    private static void Add_Guild(TableFixture p_Tables)
    {
        foreach (string id in new[] { "DailyBossClear", "DealBossClear", "JourneyClear", "CheckAttendance", "GuildBossClear", "PickRareDragon", "PickEpicDragon", "PickLegendDragon" })
        {
            // The test on the first letter marks the three "Pick" ids as coin events and the other
            // five not. A new id that starts with P would become one too.
            p_Tables.Add(id, new SubTableItem_GuildRewardByContent
            {
                id = id, dailyLimit = 2, contributionExp = 30, activityScore = 7,
                rewardAssetId = AssetId.Asset_ContributionCoin, rewardAssetCount = 3, isCoinEvent = id[0] == 'P',
            });
        }
        // Levels 1 to 5 ask for 50 to 250 experience and for 100 to 500 marathon activity.
        // RandomMoves draws guild activity scores from 0 to 599, so they can fall below the first
        // marathon step or pass the last.
        for (int i = 1; i <= 5; i++)
        {
            p_Tables.Add(i, new SubTableItem_GuildContributionLevelExp { level = i, requiredExp = i * 50 });
            p_Tables.Add(i, new SubTableItem_GuildMarathonReward { level = i, requiredActivityScore = i * 100, rewardAssetId = "SpecialReward" });
            // The first bingo row is an edge case: it needs a score of 0 and has a reward count of
            // 0. The fifth needs 40 and has a count of 4. These rows are keyed by text, the two
            // above by number.
            p_Tables.Add(
                $"{i}",
                new SubTableItem_GuildBingoReward { id = $"{i}", needScore = (i - 1) * 10, rewardAssetId = AssetId.Asset_HonorCoin, rewardAssetCount = i - 1 });
        }
        p_Tables.Config(ConfigId.GuildFoundingCost, 10).Config(ConfigId.GuildNameModifyCost, 10).Config(ConfigId.GuildEmblemModifyCost, 10);
    }

    private static void Add_Attendance(TableFixture p_Tables)
    {
        // Days 1 to 6 give the same box, and only day 7 a different one.
        for (int i = 1; i <= 7; i++)
            p_Tables.Add(i, new SubTableItem_Attendance { day = i, rewardRandomBoxId = i == 7 ? "RandomRare" : "SpecialReward" });
        foreach ((string id, AttendanceTermsType terms, bool looping) in new[]
        {
            ("Attendance_Default", AttendanceTermsType.None, true),
            ("Attendance_NewUser", AttendanceTermsType.NewUser, false),
            ("Attendance_ComeBack", AttendanceTermsType.ComeBackUser, false),
        })
        {
            // The three calendars differ in their terms and in looping, which only the default one
            // does. The count of 3 must match the number of entries in dayItemList.
            p_Tables.Add(id, new SubTableItem_AttendanceNew
            {
                id = id, active = true, season = 1, termsType = terms, looping = looping, count = 3,
                dayItemList =
                [
                    new() { rewardAssetId = "SpecialReward", rewardAssetCount = 1 },
                    new() { rewardAssetId = "Asset_fire_1", rewardAssetCount = 2 },
                    new() { rewardAssetId = AssetId.Asset_Gem, rewardAssetCount = 50 },
                ],
            });
        }
        p_Tables.Add("Growth", new SubTableItem_GrowthRewardGroup { id = "Growth", needAssetId = AssetId.Asset_Event1YearCoin });
        // The items join their group through groupId and ask for the player levels 2, 4 and 6.
        for (int i = 1; i <= 3; i++)
            p_Tables.Add(
                $"Growth_{i}",
                new SubTableItem_GrowthRewardItem { id = $"Growth_{i}", groupId = "Growth", playerLevel = i * 2, assetId = AssetId.Asset_Gem, assetCount = 10 });
        // Both reward ids must name the two rows added next, "Content" and "Pick".
        p_Tables.Add(
            "StackBonus",
            new SubTableItem_StackBonusConfig { id = "StackBonus", active = true, pickStackPoint = 10, maxStackPoint = 100, contentRewardId = "Content", pickRewardId = "Pick" });
        // One item for each terms type, so that none is without points. Each adds 3, so four of
        // them make 12 and pass the 10 of pickStackPoint.
        p_Tables.Add(
            "Content",
            new SubTableItem_StackBonusContentReward { id = "Content", itemList = [.. Enum.GetValues<StackBonusTermsType>().Select(static type => new SubTableItem_StackBonusContentReward.Item { termsType = type, addStackPoint = 3 })] });
        p_Tables.Add(
            "Pick",
            new SubTableItem_StackBonusPickReward { id = "Pick", itemList = [new() { weight = 1, rewardAssetId = "Asset_water_1", rewardAssetCount = 1 }, new() { weight = 3, rewardAssetId = AssetId.Asset_Gold, rewardAssetCount = 77 }] });
    }

    private static void Add_Quests(TableFixture p_Tables)
    {
        string[] terms =
        [
            "CampaignStageClear", "Catch", "ChangeNickName", "ClearDailyBoss", "CombineDragon", "Comeback",
            "CommonDragonMaxLevel", "CreateDragon", "CreateUncommonDragonByCombine",
            "DealBossAchieveDeal", "EnterCampaignWorld", "EnterDailyBoss", "GetTreasureBox", "LevelUpArtifact",
            "LevelUpCommonDragon", "LevelUpUncommonDragon", "OpenEgg", "Research",
            "SkillLevelUp", "TamingSuccess", "TamingTry", "UncommonDragonLevel", "UncommonDragonMaxLevel", "UnlockGoddessShopItem", "UseRush",
        ];
        // Each term makes three quests, for example "Achievement_Catch_0_0",
        // "Achievement_Catch_0_1" and "DailyQuest_Catch_0_0".
        foreach (string term in terms)
        {
            Add_Quest(p_Tables, term, QuestType.Achievement, QuestCountingType.Accumulate, 0, 0);
            Add_Quest(p_Tables, term, QuestType.Achievement, QuestCountingType.Temporary, 0, 1);
            Add_Quest(p_Tables, term, QuestType.DailyQuest, QuestCountingType.Temporary, 0, 0);
        }
        for (int i = 0; i < 4; i++)
        {
            // With i from 0 to 3 the pairs of group and progress are 0/0, 0/1, 1/0 and 1/1: two
            // groups with two steps each.
            Add_Quest(p_Tables, i % 2 == 0 ? "OpenEgg" : "CombineDragon", QuestType.Tutorial, QuestCountingType.Temporary, i / 2, i % 2);
            Add_Quest(p_Tables, i % 2 == 0 ? "GetTreasureBox" : "CampaignStageClear", QuestType.Recapture, QuestCountingType.Temporary, i / 2, i % 2);
        }
        // One box for each of the two Recapture groups made above. The id comes from the game's
        // own method, so it cannot drift from what the rules look up.
        for (int i = 0; i < 2; i++) Draw(p_Tables, SubPlayerData_Quest.Get_RecaptureGroupRewardId(i), ("Asset_tree_1", 1, 1, 1));
    }

    private static void Add_Quest(TableFixture p_Tables, string p_Terms, QuestType p_Type, QuestCountingType p_Counting, int p_Group, int p_Progress)
    {
        // The counting type is not part of the id. Two quests that differ only in that would
        // collide, which is why the Temporary achievement takes progress 1.
        string id = $"{p_Type}_{p_Terms}_{p_Group}_{p_Progress}";
        // The terms start at a count of 1 and grow by 1 per step over 20 steps, so a quest can be
        // completed again and again. Three terms get the id of a certain target in paramString;
        // the others leave it empty.
        p_Tables.Add(id, new SubTableItem_Quest
        {
            questId = id, questType = p_Type, questCountingType = p_Counting, groupIndex = p_Group,
            progress = p_Progress, termsName = p_Terms, termsCount = 1, termsCountAddPerStep = 1, maxStep = 20,
            paramLong = 1000, paramInt = 1, rewardAssetId = "SpecialReward",
            paramString = p_Terms switch
            {
                "CampaignStageClear" => "Campaign_Neutral", "CreateDragon" => "fire_1",
                "UnlockGoddessShopItem" => "CommonCapacity", _ => "",
            },
        });
    }
}
