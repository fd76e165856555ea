namespace ROzuredura.Server;

/// <summary>How strong somebody must be whom the player beats in half of all fights.</summary>
internal static class EvenMatch
{
    /// <summary>
    /// Measured in fights. Whoever attacks loses when the time is up, so the longer a team needs to bring down its like, the weaker that has to be.
    /// </summary>
    private const double UsualSeconds = 11, TimeWeight = 0.14;

    /// <summary>What kinds of dragons a team is made of decides more than can be computed. The last fights tell.</summary>
    private const double FormWeight = 0.015;
    private const int FormFights = 10;

    public static double Get_Power(Table p_Table, NetDataPVPDeck p_Deck, List<DataBattleRecord> p_Record_List)
    {
        List<NetDataCharacter> dragons = p_Deck.Get_NetDataCharacterList();
        int level = (int)dragons.Average(static dragon => dragon.level);
        double life = dragons.Sum(dragon => (double)Stat.Get_DefenseDegree(p_Table, dragon.stat, level));
        double seconds = life / dragons.Sum(dragon => (double)dragon.stat.Get_TotalDps(p_Table));
        double form = FormWeight * p_Record_List.TakeLast(FormFights).Sum(static record => record.isWin ? 1 : -1);
        return BotTeam.Get_Power(p_Table, dragons) * (Math.Pow(UsualSeconds / seconds, TimeWeight) + form);
    }
}
