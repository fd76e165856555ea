namespace ROzuredura.Server;

/// <summary>Chooses and raises the dragons of a bot.</summary>
internal static class BotTeam
{
    /// <summary>Over the weeks levels grow more slowly than strength.</summary>
    private const double PowerToLevel = 0.36;

    private const int TeamSize = 3;

    /// <summary>What a team of a league may take to beat, by the damage of its rivals alone. Two teams and their footwork need four times as long.</summary>
    private const double MostSeconds = 10;

    /// <summary>What rarer dragons need before they are common in teams: stages that their owner has behind him.</summary>
    private static readonly int[] RarityStages = [0, 30, 120, 500, 1500];

    public static NetDataTeamPreset Create(Table p_Table, Bot p_Bot, DateTime p_UtcNow, int p_Count) =>
        new() { netDataCharacter_List = Create(p_Table, p_Bot, p_Bot.Get_StageIndex(p_UtcNow), p_Count) };

    /// <summary>Teams for a league, together exactly as strong as asked.</summary>
    /// <param name="p_Rival">Whom they are to fight.</param>
    public static NetDataPVPDeck Create_Deck(Session p_Session, Bot p_Bot, ModeId p_ModeId, double p_Power, NetDataPVPDeck? p_Rival = null)
    {
        Table table = p_Session.PlayerData.table;
        string formationId = table.Get_SubTable<SubTable_Mode>().Get_Item(p_ModeId)!.formationId;
        List<NetDataCharacter> dragons = Create(table, p_Bot, (int)Progress.With(p_Power).Stage, 2 * TeamSize);
        if (p_Rival != null) Equip(table, dragons, p_Rival.Get_NetDataCharacterList(), p_Power);
        Train(table, dragons, p_Power);
        if (p_Rival != null) Hurry(table, dragons, p_Rival, p_Power);
        return new()
        {
            userBasic = BotIntroduction.Create(p_Session, p_Bot),
            netDataTeamPreset_List =
            [
                .. dragons.Chunk(TeamSize).Select(team => new NetDataTeamPreset { netDataCharacter_List = [.. team], formationId = formationId })
            ],
            battlePowerAmount = (long)p_Power,
        };
    }

    /// <summary>What those dragons bring to the field.</summary>
    public static double Get_Power(Table p_Table, List<NetDataCharacter> p_Dragons) =>
        p_Dragons.Sum(dragon => (double)dragon.stat.Get_PowerAmount(p_Table));

    private static List<NetDataCharacter> Create(Table p_Table, Bot p_Bot, int p_StageIndex, int p_Count) =>
        [.. Choose_Lines(p_Table, p_Bot, p_StageIndex, p_Count).Select((line, i) => Raise(p_Bot, line, p_StageIndex, i))];

    private static IEnumerable<SubTableItem_EvolutionSet> Choose_Lines(Table p_Table, Bot p_Bot, int p_StageIndex, int p_Count) =>
        p_Table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.Values
            .Where(static line => line.CharItem_List?[0].characterType == CharacterType.Uncommon)
            .Index()
            .OrderBy(line => Dice.Roll(p_Bot.Uid, 22, line.Index) * (1 + RarityStages[(int)line.Item.CharItem_List![0].rarityId] / (p_StageIndex + 50.0)))
            .Take(p_Count)
            .Select(static line => line.Item);

    private static NetDataCharacter Raise(Bot p_Bot, SubTableItem_EvolutionSet p_Line, int p_StageIndex, int p_Place)
    {
        List<SubTableItem_Character> stages = p_Line.CharItem_List!;
        SubTableItem_Character row = stages[Math.Min(stages.Count - 1, (int)(p_StageIndex / 250.0 + Dice.Roll(p_Bot.Uid, 20, p_Place)))];
        int level = Math.Max(1, (int)(Get_UsualLevel(p_StageIndex) * (0.8 + 0.2 * Dice.Roll(p_Bot.Uid, 21, p_Place))));
        return new()
        {
            characterId = row.id,
            level = level,
            awakeningLevel = Math.Clamp((p_StageIndex - 600) / 300, 0, p_Line.awakeningMaxLevel),
            stat = row.StatSubTableItem!.Get_Stat(Stat.Get_StatLevel(level, row.addStatLevel, row.addStatLevelRatio)),
        };
    }

    /// <summary>How far players have raised their best dragons by then, see the table in docs/balance.md. The limit is many times as high.</summary>
    private static double Get_UsualLevel(int p_StageIndex) => p_StageIndex * (0.13 + p_StageIndex / 17000.0);

    /// <summary>
    /// Most of a real team's strength comes from what its owner has collected, and equal numbers are no equal fight where one side has armor and
    /// the other life, or higher levels. So each dragon is as good at everything as the player's in the same place, only more or less so.
    /// </summary>
    private static void Equip(Table p_Table, List<NetDataCharacter> p_Dragons, List<NetDataCharacter> p_Models, double p_Power)
    {
        double growth = Math.Pow(p_Power / Get_Power(p_Table, p_Models), PowerToLevel);
        foreach ((NetDataCharacter dragon, NetDataCharacter model) in p_Dragons.Zip(p_Models))
            (dragon.level, dragon.stat) = (Math.Max(1, (int)(model.level * growth)), new(model.stat));
    }

    private static void Train(Table p_Table, List<NetDataCharacter> p_Dragons, double p_Power)
    {
        float factor = (float)(p_Power / Get_Power(p_Table, p_Dragons));
        foreach (NetDataCharacter dragon in p_Dragons)
        {
            dragon.stat.DamagePerSec *= factor;
            dragon.stat.MaxHp *= factor;
        }
    }

    /// <summary>
    /// Two patient teams would fight until the time is up. So whoever meets one strikes harder and lives less long. The number that tells a
    /// team's strength counts life for more than it is worth then: half of what it has lost comes back, and the fight is as even as before.
    /// </summary>
    private static void Hurry(Table p_Table, List<NetDataCharacter> p_Dragons, NetDataPVPDeck p_Rival, double p_Power)
    {
        foreach ((NetDataCharacter[] team, NetDataTeamPreset rival) in p_Dragons.Chunk(TeamSize).Zip(p_Rival.netDataTeamPreset_List))
        {
            int level = rival.netDataCharacter_List.Max(static dragon => dragon.level);
            double seconds = team.Sum(dragon => (double)Stat.Get_DefenseDegree(p_Table, dragon.stat, level))
                / rival.netDataCharacter_List.Sum(dragon => (double)dragon.stat.Get_TotalDps(p_Table));
            float haste = (float)Math.Max(1, seconds / MostSeconds);
            foreach (NetDataCharacter dragon in team)
            {
                dragon.stat.DamagePerSec *= haste;
                dragon.stat.MaxHp /= haste;
            }
        }
        Train(p_Table, p_Dragons, Math.Sqrt(p_Power * Get_Power(p_Table, p_Dragons)));
    }
}
