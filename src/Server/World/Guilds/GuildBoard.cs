using System.Globalization;

namespace ROzuredura.Server;

/// <summary>The boss board of the player's guild: the season's cells with the battles of its members on them.</summary>
internal static class GuildBoard
{
    /// <summary>So long a cell is kept for whoever fights on it.</summary>
    public static readonly TimeSpan LongestBattle = TimeSpan.FromMinutes(30);

    /// <summary>At night only dragons are awake.</summary>
    private const double FirstHour = 7, LastHour = 23.5;

    private static readonly TimeSpan BotBattle = TimeSpan.FromMinutes(3);

    public static NetDataGuildBingo Create(Session p_Session, GuildBossSeason p_Season)
    {
        NetDataGuildBingo board = Place_Battles(p_Session, p_Season);
        foreach (GuildBossSeason.Battle battle in p_Season.battle_List)
        {
            ref NetDataGuildBingo.Cell cell = ref board.cellArray[battle.cellIndex];
            (cell.userBasic, cell.teamPreset) = BotIntroduction.Create(p_Session, p_Session.Population.Find(battle.uid), TeamPresetId.GuildBoss, 4);
        }
        return board;
    }

    public static long Get_Score(Session p_Session, GuildBossSeason p_Season) => Place_Battles(p_Session, p_Season).GetScore();

    /// <summary>Gives up battles that nobody ended, and lets every bot fight once at his hour of the day.</summary>
    public static void Run(Session p_Session, GuildBossSeason p_Season, DataGuild p_Guild, DateTime p_Until)
    {
        p_Season.battle_List.RemoveAll(battle => battle.endUtcTime == default && battle.startUtcTime + LongestBattle <= p_Until);
        DateTime start = TimeUtil.ToUtcTime(
            DateTime.Parse(p_Season.seasonId, CultureInfo.InvariantCulture), p_Session.PlayerData.CreatedServerUtcOffset);
        NetDataGuildBingo board = NetDataGuildBingo.CreateBingo(p_Season.seasonId, p_Session.PlayerData.table);
        foreach ((DateTime time, Bot bot) in
            from uid in p_Guild.memberList
            let bot = p_Session.Population.Find(uid)
            where bot != null && Dice.Roll(uid, start.Ticks, 1) < 0.65 + 0.35 * bot.Zeal
            let time = start.AddHours(FirstHour + (LastHour - FirstHour) * Dice.Roll(uid, start.Ticks, 2))
            where time > p_Season.lastBattleTime && time > p_Session.PlayerWorld.guild.Get_JoinTime(uid) && time <= p_Until
            orderby time
            select (time, bot))
        {
            double level = bot.Get_StageIndex(time) * (0.5 + 0.7 * Dice.Roll(bot.Uid, start.Ticks, 3));
            int[] phases = [.. board.cellArray.Select(cell => Get_Phases(p_Session.PlayerData.table, cell, level))];
            if (Choose_Cell(board, p_Season, phases) is not { } cellIndex) break;
            p_Season.battle_List.Add(
                new() { cellIndex = cellIndex, uid = bot.Uid, startUtcTime = time, endUtcTime = time + BotBattle, clearPhase = phases[cellIndex] });
        }
        p_Season.lastBattleTime = p_Until;
    }

    /// <summary>Bosses of halls are as strong as those of the road on their level: whoever has come far there comes far here.</summary>
    private static int Get_Phases(Table p_Table, NetDataGuildBingo.Cell p_Cell, double p_Level)
    {
        StageTotalInfo hall = p_Table.Get_StageTotalInfo(p_Cell.worldId, 0)!;
        int beaten = hall.stageSubTableItem.spawnInfo_List.Count(wave => (double)(hall.baseLevel * wave.enemyInfo_List[0].levelMultiply) <= p_Level);
        return Math.Clamp(beaten, 1, p_Cell.maxPhase);
    }

    private static NetDataGuildBingo Place_Battles(Session p_Session, GuildBossSeason p_Season)
    {
        NetDataGuildBingo board = NetDataGuildBingo.CreateBingo(p_Season.seasonId, p_Session.PlayerData.table);
        foreach (GuildBossSeason.Battle battle in p_Season.battle_List)
        {
            ref NetDataGuildBingo.Cell cell = ref board.cellArray[battle.cellIndex];
            (cell.startUtcTime, cell.endUtcTime, cell.clearPhase) = (battle.startUtcTime, battle.endUtcTime, battle.clearPhase);
            cell.state = battle.endUtcTime == default ? NetDataGuildBingo.CellStateType.InBattle : NetDataGuildBingo.CellStateType.Clear;
        }
        return board;
    }

    /// <summary>Everybody helps the line that lacks least, the dearer one first, and best of all two lines at once, where most can be won.</summary>
    private static int? Choose_Cell(NetDataGuildBingo p_Board, GuildBossSeason p_Season, int[] p_Phases)
    {
        HashSet<int> taken = [.. p_Season.battle_List.Select(static battle => battle.cellIndex)];
        int[] free = [.. Enumerable.Range(0, p_Board.cellArray.Length).Where(cell => !taken.Contains(cell))];
        if (free.Length == 0) return null;
        double most = 1 + p_Board.lineArray.Max(static line => line.score);
        double[] lines = [.. p_Board.lineArray.Select((line, i) => p_Board.GetThisLineCells(i)!.Count(taken.Contains) + line.score / most)];
        return free.MaxBy(cell =>
        {
            p_Board.GetRowColIndex(cell, out int row, out int column);
            (double across, double down) = (lines[row], lines[p_Board.rowSize + column]);
            return (Math.Max(across, down), Math.Min(across, down), p_Phases[cell] * p_Board.cellArray[cell].multiply);
        });
    }
}
