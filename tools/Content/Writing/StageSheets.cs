/*
 * Builds the stages wave by wave, then the chapters that list stages and the areas that list
 * chapters. Write goes through the monsters grouped by attribute, adding campaign, boss, lair and
 * guild boss stages, and ends with those that exist once. Every wave is a row in the stage sheet,
 * and waves of one stage share its id and follow each other in order. WorldSheets builds the same
 * area and stage ids from strings, so a changed name or step count must be changed there too.
 */
namespace ROzuredura.Authoring;

/// <summary>
/// The waves of monsters, ten stages a chapter. Every attribute has ten chapters that return on higher levels;
/// on the first round the level rises within a chapter too.
/// </summary>
internal sealed class StageSheets
{
    public const int StagesPerChapter = 10, ChaptersPerRound = 10;

    private static readonly string[] Formations = ["Row", "Arc", "Swarm"];

    private readonly Sheet _stages = new("Stage"), _chapters = new("Chapter"), _areas = new("Area");
    private readonly ILookup<string, TableRow> _monsters = ContentFolder.Design("monsters").ToLookup(row => row.String("Attribute"));

    public Sheet[] Write()
    {
        foreach (IGrouping<string, TableRow> monsters in _monsters)
        {
            for (int chapter = 0; chapter < ChaptersPerRound; chapter++)
            {
                for (int stage = 0; stage < StagesPerChapter; stage++) AddCampaignStage(monsters.Key, chapter, stage);
                // Both chapters point to the same ten stages; only their names and multipliers
                // differ.
                AddChapter(monsters.Key, chapter, isFirstRound: true);
                AddChapter(monsters.Key, chapter, isFirstRound: false);
            }
            // Chapters 10 to 19 are taken because their names lack the suffix of the first round.
            AddArea(
                RoundName(monsters.Key), [.. Enumerable.Range(ChaptersPerRound, ChaptersPerRound).Select(chapter => ChapterName(monsters.Key, chapter))]);
            // Three steps match WorldSheets.Pattern, which yields 0 to 2. Journey bosses are
            // looked up for chapters 0, 4 and 8, the lair's for chapter 0 throughout.
            for (int step = 0; step < 3; step++)
            {
                AddBossStage("BossStage", monsters.Key, step, Boss(monsters.Key, step * 4));
                AddBossStage("LairStage", monsters.Key, step, Boss(monsters.Key, 0));
            }
            AddPhases($"GuildBoss_{monsters.Key}", monsters.Key, count: 5, static phase => Math.Pow(2, phase));
        }
        AddPhases("DealBoss", "Fire", count: 20, static phase => Math.Round(Math.Pow(1.26, phase), 1));
        AddWorldBossStage();
        return [_stages, _chapters, _areas];
    }

    /// <summary>
    /// Chapter 3 is Fire_3_First, while 13, 23 and 33 are all Fire_3, so later rounds share one
    /// row.
    /// </summary>
    public static string ChapterName(string attribute, int chapter) =>
        $"{attribute}_{chapter % ChaptersPerRound}{(chapter < ChaptersPerRound ? "_First" : "")}";

    /// <summary>All ten chapters on one level.</summary>
    public static string RoundName(string attribute) => $"{attribute}_Round";

    private void AddCampaignStage(string attribute, int chapter, int stage)
    {
        string id = $"Stage_{attribute}_{chapter}_{stage}";
        bool isBossStage = stage == StagesPerChapter - 1, isFirstStep = chapter == 0 && stage < 3;
        // Stages 0 to 4 have two waves, 5 to 8 three, and the boss stage two, the second being the
        // boss's.
        int waveCount = isBossStage ? 2 : 2 + stage / 5;
        for (int wave = 0; wave < waveCount; wave++)
        {
            bool isBossWave = isBossStage && wave == waveCount - 1;
            // The factors spread the picks over the known monsters, as Pick wraps the number
            // around. Chapter 1, stage 2, wave 1 gives 7 + 6 + 5 = 18 and a count of 3. The first
            // three stages of chapter 0 count 1, 2 and 3 and have no guest.
            int first = chapter * 7 + stage * 3 + wave * 5, count = isFirstStep ? 1 + stage : 3 + (stage + wave) % 3;
            TableRow main = Pick(attribute, chapter, first), guest = Pick(attribute, chapter, first + 2);
            List<(string Id, double Level, int Count)> enemies = [(IdOf(main), 1, main.String("Kind") == "Tough" ? 2 : count)];
            // With few monsters known both picks can land on the same one, which is then listed
            // only once.
            if (!isFirstStep && IdOf(guest) != IdOf(main)) enemies.Add((IdOf(guest), 1, guest.String("Kind") == "Tough" ? 1 : 2));
            // Replaces the list built above, guest included, so the boss comes first with two
            // escorts.
            if (isBossWave) enemies = [(IdOf(Boss(attribute, chapter)), 1, 1), (IdOf(main), 1, 2)];
            AddWave(id, isBossWave ? "RoadBoss" : Formations[(stage + wave) % Formations.Length], burst: 6, enemies);
        }
    }

    /// <summary>On a journey one meets many; a lair has one master on all its floors.</summary>
    private void AddBossStage(string name, string attribute, int step, TableRow boss)
    {
        string id = $"{name}_{attribute}_{step}";
        // Two friends suffice, as the last step has two waves before the boss. Chapter 9 opens the
        // choice to monsters of all chapters.
        TableRow[] friends = [Pick(attribute, 9, step), Pick(attribute, 9, step + 3)];
        for (int wave = 0; wave < step; wave++) AddWave(id, Formations[wave], burst: 5, [(IdOf(friends[wave]), 1, 4)]);
        AddWave(id, "Boss", burst: 5, [(IdOf(boss), 1, 1)]);
        AddAreaOfOne(id);
    }

    /// <summary>First what crawls through the crack with him.</summary>
    private void AddWorldBossStage()
    {
        AddWave("WorldBoss", "Swarm", burst: 8, [("monster_neutral_mirrorimp", 0.2, 5)]);
        AddWave("WorldBoss", "Boss", burst: 8, [("boss_neutral_watcher", 1, 1)]);
        AddAreaOfOne("WorldBoss");
    }

    /// <summary>One boss a wave, each stronger than the one before.</summary>
    private void AddPhases(string name, string attribute, int count, Func<int, double> level)
    {
        string[] attributes = [.. _monsters.Select(monsters => monsters.Key)];
        for (int phase = 0; phase < count; phase++)
        {
            // The deal boss changes attribute with each phase, while other names keep the one
            // given.
            string home = name == "DealBoss" ? attributes[phase % attributes.Length] : attribute;
            // Phases 0 to 3 look up the boss for chapter 0, phases 4 to 7 the one for chapter 5,
            // and then it alternates. So the fifth guild phase brings the chapter 5 boss at level
            // 16.
            AddWave(name, "Boss", burst: phase == 0 ? 0 : 600, [(IdOf(Boss(home, phase / 4 % 2 * 5)), level(phase), 1)]);
        }
        AddAreaOfOne(name);
    }

    private void AddWave(string stage, string formation, int burst, List<(string Id, double Level, int Count)> enemies)
    {
        List<(string, object?)> cells =
        [
            ("StageId", stage), ("PartySpawnerId", formation), ("BurstInterval", burst), ("SpawnInterval", formation == "Swarm" ? 0.25 : 0.375)
        ];
        for (int i = 0; i < enemies.Count; i++)
            cells.AddRange([($"CharacterId_{i}", enemies[i].Id), ($"Level_{i}", enemies[i].Level), ($"Count_{i}", enemies[i].Count)]);
        _stages.Add([.. cells]);
    }

    /// <summary>
    /// The last stage of a chapter has its boss, pays three times as much, gems on the first visit and mana once a run. The fifth one pays essence.
    /// </summary>
    private void AddChapter(string attribute, int chapter, bool isFirstRound)
    {
        string name = ChapterName(attribute, isFirstRound ? chapter : chapter + ChaptersPerRound);
        // Must equal the BaseLevel that WorldSheets gives the same chapter, because the level
        // multipliers below are relative to it.
        int firstLevel = chapter * StagesPerChapter + 1;
        List<(string, object?)> cells = [("ChapterId", name)];
        for (int stage = 0; stage < StagesPerChapter; stage++)
        {
            bool hasBoss = stage == StagesPerChapter - 1;
            // For level 12 in chapter 1, 12/11 is raised to 1.09092, and 11 times that is
            // 12.00012, which cuts to 12. Whole ratios stay as they are. The five decimals are as
            // many as Sheet prints.
            double growth = isFirstRound ? Above((double)(firstLevel + stage) / firstLevel) : 1;
            // Follows the gold curve: stage 1 of chapter 0 pays 12.1 / 10.025, or 1.21. The boss
            // stage there gets 3.04, tripled to 9.12.
            double reward = isFirstRound ? Math.Round(WorldSheets.Gold(firstLevel + stage) / WorldSheets.Gold(firstLevel), 2) : 1;
            cells.AddRange(
            [
                ($"StageId_{stage}", $"Stage_{attribute}_{chapter}_{stage}"), ($"LevelMultiply_{stage}", growth),
                ($"RewardMultiply_{stage}", hasBoss ? reward * 3 : reward),
                ($"FirstClearRewardMultiply_{stage}", hasBoss ? 1 : 0), ($"BonusRewardMultiply_{stage}", stage == 4 ? 1 : 0),
                ($"SpecialRewardMultiply_{stage}", hasBoss ? 1 : 0),
            ]);
        }
        _chapters.Add([.. cells]);
        // A chapter also gets an area of its own name, since worlds refer to areas and not to
        // chapters.
        AddArea(name, name);
    }

    private void AddAreaOfOne(string stage)
    {
        _chapters.Add(("ChapterId", stage), ("StageId_0", stage), ("LevelMultiply_0", 1), ("RewardMultiply_0", 1));
        AddArea(stage, stage);
    }

    private void AddArea(string name, params string[] chapters)
    {
        List<(string, object?)> cells = [("AreaId", name)];
        for (int i = 0; i < chapters.Length; i++)
            cells.AddRange(
            [
                ($"ChapterId_{i}", chapters[i]), ($"LevelMultiply_{i}", 1), ($"RewardMultiply_{i}", 1), ($"FirstClearRewardMultiply_{i}", 1),
                ($"BonusRewardMultiply_{i}", 1), ($"SpecialRewardMultiply_{i}", 1),
            ]);
        _areas.Add([.. cells]);
    }

    private TableRow Pick(string attribute, int chapter, int number)
    {
        // Each attribute needs a monster other than a boss from chapter 0 on; with none known, the
        // remainder below divides by zero.
        TableRow[] known = [.. _monsters[attribute].Where(row => row.String("Kind") != "Boss" && row.Int("FromChapter") <= chapter)];
        return known[number % known.Length];
    }

    /// <summary>
    /// The last matching row wins, so bosses must stand in the design table by rising FromChapter.
    /// Last throws if none matches, hence each attribute needs a boss for chapter 0.
    /// </summary>
    private TableRow Boss(string attribute, int chapter) =>
        _monsters[attribute].Last(row => row.String("Kind") == "Boss" && row.Int("FromChapter") <= Math.Max(chapter, 0) % ChaptersPerRound);

    private static string IdOf(TableRow monster) =>
        DragonSheets.MonsterId(monster.String("Attribute"), monster.String("Monster"), monster.String("Kind"));

    /// <summary>The game cuts fractions; a little more makes level 12 out of 11 × 12/11.</summary>
    private static double Above(double value) => value == Math.Floor(value) ? value : Math.Ceiling(value * 100000 + 1) / 100000;
}
