namespace ROzuredura.Server;

/// <summary>Chooses and raises the dragons of a bot.</summary>
internal static class BotTeam
{
    /// <summary>What rarer dragons need before they are common in teams: stages that their owner has behind him.</summary>
    private static readonly int[] RarityStages = [0, 30, 120, 500, 1500];

    public static NetDataTeamPreset Create(Table p_Table, Bot p_Bot, DateTime p_UtcNow, int p_Count) =>
        new() { netDataCharacter_List = Create(p_Table, p_Bot, p_Bot.Get_StageIndex(p_UtcNow), p_Count) };

    /// <summary>Teams for a league, together exactly as strong as asked, and raised like those of the player.</summary>
    public static NetDataPVPDeck Create_Deck(Session p_Session, Bot p_Bot, ModeId p_ModeId, long p_Power)
    {
        const int teamSize = 3;
        PlayerData player = p_Session.PlayerData;
        Table table = player.table;
        string formationId = table.Get_SubTable<SubTable_Mode>().Get_Item(p_ModeId)!.formationId;
        List<NetDataCharacter> dragons = Create(table, p_Bot, (int)Progress.With(p_Power).Stage, 2 * teamSize);
        NetDataPVPDeck? own = p_ModeId == ModeId.FriendlyPVP
            ? player.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().CheckAndCreate_NetDataPVPDeck()
            : player.Get_SubPlayerData<SubPlayerData_RankingPVP>().CheckAndCreate_NetDataPVPDeck();
        if (own != null) Imitate(table, dragons, [.. own.netDataTeamPreset_List.SelectMany(static team => team.netDataCharacter_List)], p_Power);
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

    private static List<NetDataCharacter> Create(Table p_Table, Bot p_Bot, int p_StageIndex, int p_Count) =>
        [.. Choose_Lines(p_Table, p_Bot, p_StageIndex, p_Count).Select((line, i) => Raise(p_Table, p_Bot, line, p_StageIndex, i))];

    private static IEnumerable<SubTableItem_EvolutionSet> Choose_Lines(Table p_Table, Bot p_Bot, int p_StageIndex, int p_Count) =>
        p_Table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.Values
            .Where(static line => line.CharItem_List?[0].characterType == CharacterType.Uncommon)
            .Index()
            .OrderBy(line => Dice.Roll(p_Bot.Uid, 22, line.Index) * (1 + RarityStages[(int)line.Item.CharItem_List![0].rarityId] / (p_StageIndex + 50.0)))
            .Take(p_Count)
            .Select(static line => line.Item);

    private static NetDataCharacter Raise(Table p_Table, Bot p_Bot, SubTableItem_EvolutionSet p_Line, int p_StageIndex, int p_Place)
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
    /// Most of a real team's strength comes from what its owner has collected. Equal numbers are no equal fight where one has armor and the
    /// other a high level, so others have collected the same as the player, only more or less of it. Levels grow more slowly than strength.
    /// </summary>
    private static void Imitate(Table p_Table, List<NetDataCharacter> p_Dragons, List<NetDataCharacter> p_Models, long p_Power)
    {
        double growth = Math.Pow(p_Power / Get_Power(p_Table, p_Models), 0.4);
        foreach ((NetDataCharacter dragon, NetDataCharacter model) in p_Dragons.Zip(p_Models))
            (dragon.level, dragon.stat) = (Math.Max(1, (int)(model.level * growth)), new(model.stat));
    }

    private static void Train(Table p_Table, List<NetDataCharacter> p_Dragons, long p_Power)
    {
        float factor = (float)(p_Power / Get_Power(p_Table, p_Dragons));
        foreach (NetDataCharacter dragon in p_Dragons)
        {
            dragon.stat.DamagePerSec *= factor;
            dragon.stat.MaxHp *= factor;
        }
    }

    private static double Get_Power(Table p_Table, List<NetDataCharacter> p_Dragons) =>
        p_Dragons.Sum(dragon => (double)dragon.stat.Get_PowerAmount(p_Table));
}
