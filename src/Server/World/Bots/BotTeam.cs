namespace ROzuredura.Server;

/// <summary>Chooses and raises the dragons of a bot.</summary>
internal static class BotTeam
{
    /// <summary>What rarer dragons need before they are common in teams: stages that their owner has behind him.</summary>
    private static readonly int[] RarityStages = [0, 30, 120, 500, 1500];

    public static NetDataTeamPreset Create(Table p_Table, Bot p_Bot, DateTime p_UtcNow, int p_Count)
    {
        int stageIndex = p_Bot.Get_StageIndex(p_UtcNow), level = p_Bot.Get_Level(p_Table, p_UtcNow);
        IEnumerable<SubTableItem_EvolutionSet> lines = Choose_Lines(p_Table, p_Bot, stageIndex, p_Count);
        return new() { netDataCharacter_List = [.. lines.Select((line, i) => Raise(p_Table, p_Bot, line, stageIndex, level, i))] };
    }

    /// <summary>Teams for a league, together exactly as strong as asked.</summary>
    public static NetDataPVPDeck Create_Deck(Session p_Session, Bot p_Bot, ModeId p_ModeId, long p_Power)
    {
        const int teamSize = 3;
        Table table = p_Session.PlayerData.table;
        string formationId = table.Get_SubTable<SubTable_Mode>().Get_Item(p_ModeId)!.formationId;
        List<NetDataCharacter> dragons = Create(table, p_Bot, p_Session.World.UtcNow, 2 * teamSize).netDataCharacter_List;
        Train(table, dragons, p_Power);
        return new()
        {
            userBasic = BotIntroduction.Create(p_Session, p_Bot),
            netDataTeamPreset_List =
            [
                .. dragons.Chunk(teamSize).Select(team => new NetDataTeamPreset { netDataCharacter_List = [.. team], formationId = formationId })
            ],
            battlePowerAmount = (long)Get_Power(table, dragons),
        };
    }

    private static IEnumerable<SubTableItem_EvolutionSet> Choose_Lines(Table p_Table, Bot p_Bot, int p_StageIndex, int p_Count) =>
        p_Table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.Values
            .Where(static line => line.CharItem_List?[0].characterType == CharacterType.Uncommon)
            .Index()
            .OrderBy(line => Dice.Roll(p_Bot.Uid, 22, line.Index) * (1 + RarityStages[(int)line.Item.CharItem_List![0].rarityId] / (p_StageIndex + 50.0)))
            .Take(p_Count)
            .Select(static line => line.Item);

    private static NetDataCharacter Raise(Table p_Table, Bot p_Bot, SubTableItem_EvolutionSet p_Line, int p_StageIndex, int p_Level, int p_Place)
    {
        List<SubTableItem_Character> stages = p_Line.CharItem_List!;
        SubTableItem_Character row = stages[Math.Min(stages.Count - 1, (int)(p_StageIndex / 250.0 + Dice.Roll(p_Bot.Uid, 20, p_Place)))];
        int mostLevel = p_Table.Get_SubTable<SubTable_GoddessLevel>().Get_CharacterLimitLevel(p_Level, row.characterType, row.rarityId);
        int level = Math.Max(1, (int)(mostLevel * (0.8 + 0.2 * Dice.Roll(p_Bot.Uid, 21, p_Place))));
        return new()
        {
            characterId = row.id,
            level = level,
            awakeningLevel = Math.Clamp((p_StageIndex - 600) / 300, 0, p_Line.awakeningMaxLevel),
            stat = row.StatSubTableItem!.Get_Stat(Stat.Get_StatLevel(level, row.addStatLevel, row.addStatLevelRatio)),
        };
    }

    /// <summary>
    /// Most of a real team's strength comes from what its owner has collected. Here it is simply given. Power grows with the first to the
    /// second power of the stats, so each round goes a little more than half the way.
    /// </summary>
    private static void Train(Table p_Table, List<NetDataCharacter> p_Dragons, long p_Power)
    {
        for (int i = 0; i < 12; i++)
        {
            float factor = (float)Math.Pow(p_Power / Get_Power(p_Table, p_Dragons), 0.6);
            foreach (NetDataCharacter dragon in p_Dragons)
            {
                dragon.stat.DamagePerSec *= factor;
                dragon.stat.Defense *= factor;
                dragon.stat.MaxHp *= factor;
            }
        }
    }

    private static double Get_Power(Table p_Table, List<NetDataCharacter> p_Dragons) =>
        p_Dragons.Sum(dragon => (double)dragon.stat.Get_PowerAmount(p_Table));
}
