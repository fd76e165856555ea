namespace ROzuredura.Server;

/// <summary>Another player. All about him follows from his number and the calendar.</summary>
internal sealed record Bot(long Uid, string Nickname, DateTime Created)
{
    /// <summary>After so many days one begins to look in less often.</summary>
    private const double EagerDays = 4;

    /// <summary>How much of the game he plays a day; 1 is everybody's average.</summary>
    public double Zeal { get; } = 0.3 + 1.3 * Dice.Roll(Uid, 1);

    /// <summary>How well he plays it; from 0 to 1.</summary>
    public double Skill { get; } = Dice.Roll(Uid, 2);

    /// <summary>The farthest stage of all worlds.</summary>
    public int Get_StageIndex(DateTime p_UtcNow) => (int)Math.Max(0, Get_Progress(p_UtcNow).Stage - 1);

    /// <summary>The strength of his six best dragons.</summary>
    public long Get_Power(DateTime p_UtcNow) => (long)(Get_Progress(p_UtcNow).Strength * (0.7 + 0.6 * Skill));

    /// <summary>What he deals in his best duel. Equally strong teams differ much there.</summary>
    public long Get_Duel(DateTime p_UtcNow) => (long)(Get_Progress(p_UtcNow).Duel * Math.Pow(10, Skill - 0.5));

    public int Get_Level(Table p_Table, DateTime p_UtcNow)
    {
        int stageIndex = Get_StageIndex(p_UtcNow);
        return p_Table.Get_SubTable<SubTable_GoddessLevel>().tableItem_Dic.Values.Last(row => row.stageIndex <= stageIndex).goddessLevel;
    }

    /// <summary>Who looks in more often also stays longer, so zeal counts twice.</summary>
    private Progress Get_Progress(DateTime p_UtcNow) =>
        Progress.After(Zeal * Zeal * EagerDays * Math.Log(1 + Math.Max(0, (p_UtcNow - Created).TotalDays) / EagerDays));
}
