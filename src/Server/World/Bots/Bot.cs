namespace ROzuredura.Server;

/// <summary>Another player. All about him follows from his number and the calendar.</summary>
internal sealed record Bot(long Uid, string Nickname, DateTime Created)
{
    /// <summary>How much of the game he plays a day; 1 is everybody's average.</summary>
    public double Zeal { get; } = 0.3 + 1.3 * Dice.Roll(Uid, 1);

    /// <summary>How well he plays it; from 0 to 1.</summary>
    public double Skill { get; } = Dice.Roll(Uid, 2);

    /// <summary>The farthest stage of all worlds: a long first evening, then some forty stages a day.</summary>
    public int Get_StageIndex(DateTime p_UtcNow)
    {
        double days = Math.Max(0, (p_UtcNow - Created).TotalDays) * Zeal;
        return (int)(120 * Math.Min(1, Math.Sqrt(days)) + 42 * days);
    }

    /// <summary>The strength of six dragons who have come as far as his.</summary>
    public long Get_Power(DateTime p_UtcNow) => (long)Math.Pow(10, Math.Min(17, 1.2 + 0.37 * Math.Sqrt(Get_StageIndex(p_UtcNow)))) + 1000;

    public int Get_Level(Table p_Table, DateTime p_UtcNow)
    {
        int stageIndex = Get_StageIndex(p_UtcNow);
        return p_Table.Get_SubTable<SubTable_GoddessLevel>().tableItem_Dic.Values.Last(row => row.stageIndex <= stageIndex).goddessLevel;
    }

    public NetDataUserBasic Create_NetDataUserBasic(Table p_Table, DateTime p_UtcNow)
    {
        var clothes = p_Table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic;
        return new()
        {
            uid = Uid,
            createdDateTime = Created,
            level = Get_Level(p_Table, p_UtcNow),
            nickname = Nickname,
            goddessClothId = clothes.GetAt(Dice.Pick(clothes.Count, Uid, 3)).Key,
        };
    }
}
