namespace ROzuredura.Authoring;

/// <summary>The worlds: which chapters they lead through, on which level, and what a stage pays there.</summary>
internal sealed class WorldSheets
{
    public const int DailyBossStepCount = 20, JourneyStepCount = 12, WorldBossStageCount = 10;

    /// <summary>Whoever plays two hours a day comes two thirds of the way in a year.</summary>
    private const int CampaignChapterCount = 1500;

    /// <summary>From here on the level rises once a round. A hundred stages more or less no longer matter, and the table stays short.</summary>
    private const int FirstWholeRound = 280;

    /// <summary>From here on a week leads through hundreds of stages, and gems would be worth little.</summary>
    private const int FarChapter = 50;

    /// <summary>Where the first dragons come near the level from which on lessons cost mana.</summary>
    private const int ManaChapter = 180;

    /// <summary>What a place among all players is worth every day.</summary>
    private const string DailyRanks = "RankRange_Daily";

    private static readonly string[] Attributes = ["Neutral", "Fire", "Water", "Tree"];

    /// <summary>Of the first boss in a guild's hall, by what each boss there counts. The fifth is sixteen times as high.</summary>
    private static readonly int[] HallLevels = [20, 80, 200, 400];

    private readonly Sheet _worlds = new("World");

    public Sheet[] Write()
    {
        foreach (string attribute in Attributes)
        {
            for (int chapter = 0; chapter < FirstWholeRound; chapter++) AddCampaignArea(attribute, chapter, StageSheets.ChapterName(attribute, chapter));
            for (int chapter = FirstWholeRound; chapter < CampaignChapterCount; chapter += StageSheets.ChaptersPerRound)
                AddCampaignArea(attribute, chapter, StageSheets.RoundName(attribute));
        }
        foreach (string attribute in Attributes)
        {
            for (int step = 0; step < DailyBossStepCount; step++)
                Add(
                    $"DailyBoss_{attribute}", "DailyBoss", attribute, $"Str_World_DailyBoss_{attribute}", $"LairStage_{attribute}_{Pattern(step)}",
                    $"{attribute}_BossLair", BossLevel(step));
        }
        Add("DealBoss_Neutral", "DealBoss", "Neutral", "Str_World_DealBoss", "DealBoss", "DealBossNeutral", 40);
        for (int dungeon = 0; dungeon < 3; dungeon++)
        {
            for (int step = 0; step < JourneyStepCount; step++)
            {
                string attribute = Attributes[(dungeon + step) % 3 + 1];
                Add(
                    $"Journey_{dungeon}", "Journey", Attributes[dungeon + 1], $"Str_World_Journey_{dungeon}",
                    $"BossStage_{attribute}_{Pattern(step)}", $"{attribute}_Journey", JourneyLevel(step));
            }
        }
        for (int stage = 0; stage < WorldBossStageCount; stage++)
            Add(
                "WorldBoss_0", "WorldBoss", "Neutral", "Str_World_WorldBoss", "WorldBoss", "Neutral_BossAbyss", 60 * (stage + 1) + 18 * stage * stage + 2 * stage * stage * stage,
                $"Box_WorldBoss_{stage}");
        foreach (string attribute in Attributes)
        {
            for (int worth = 1; worth <= HallLevels.Length; worth++)
                Add(
                    worth == 1 ? $"GuildBoss_{attribute}" : $"GuildBoss_{attribute}_{worth}", "GuildBoss", attribute, $"Str_World_GuildBoss_{attribute}",
                    $"GuildBoss_{attribute}", $"{attribute}_GuildHall", HallLevels[worth - 1]);
        }
        return [_worlds];
    }

    /// <summary>The gold of a stage, by the level of its monsters.</summary>
    public static double Gold(int level) => 8 + 2 * level + level * (double)level / 40;

    private static int Pattern(int step) => Math.Min(step / 5, 2);

    /// <summary>Two dragons walk a road. They come halfway in the first days, and to its end after a month.</summary>
    private static int JourneyLevel(int step) => (int)(22 * Math.Pow(1.47, step));

    private static int BossLevel(int step) => 30 + 10 * step + 4 * step * step + step * step * step / 4;

    private void AddCampaignArea(string attribute, int chapter, string area)
    {
        int level = chapter * StageSheets.StagesPerChapter + 1;
        _worlds.Add(
            ("WorldId", $"Campaign_{attribute}"), ("ModeId", "Campaign"), ("MainAttributeId", attribute),
            ("ShowRandomBoxId", $"Box_Campaign_{attribute}"), ("RankRangeId", DailyRanks), ("StrId_Name", $"Str_CampaignWorldName_{attribute}"),
            ("AreaId", area), ("SceneName", SceneName(attribute, chapter)), ("BaseLevel", level),
            ("RandomBoxId", "Box_Stage_Gold"), ("BaseRewardMultiply", Math.Round(Gold(level), 1)), ("FirstClearRandomBoxId", "Box_Stage_Gem"),
            ("BaseFirstClearRewardMultiply", chapter < FarChapter ? 1 : 0.5), ("BonusRewardRandomBoxId", $"Box_Stage_{attribute}Essence"),
            ("BaseBonusRewardMultiply", 1 + chapter / 5), ("SpecialRewardRandomBoxId", "Box_Stage_Mana"),
            ("BaseSpecialRewardMultiply", chapter < ManaChapter ? 0 : chapter / 20));
    }

    private static string SceneName(string attribute, int chapter) => $"{attribute}_{new[] { "Isle", "Hills", "Heart" }[chapter / 5 % 3]}";

    private void Add(string id, string mode, string attribute, string name, string area, string scene, int level, string? box = null) => _worlds.Add(
        ("WorldId", id), ("ModeId", mode), ("MainAttributeId", attribute), ("ShowRandomBoxId", box ?? ""), ("StrId_Name", name), ("AreaId", area),
        ("SceneName", scene), ("BaseLevel", level),
        ("RandomBoxId", box ?? ""), ("BaseRewardMultiply", 1), ("RankRangeId", mode == "DealBoss" ? DailyRanks : ""));
}
