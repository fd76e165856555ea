namespace ROzuredura.Server;

/// <summary>How strong somebody must be, measured by the player, whom he beats in half of all fights.</summary>
internal static class EvenMatch
{
    /// <summary>
    /// Whoever attacks loses when the time is up, so nine tenths make an even fight for most teams. The first ones may be a little easier.
    /// </summary>
    private const double FirstShare = 0.88;

    /// <summary>
    /// What kinds of dragons a team is made of decides more than can be computed, and the fights tell: as with a chess player's number,
    /// a surprise counts, and what was to be expected hardly does. Who is a tenth stronger wins four of five fights.
    /// </summary>
    private const double Steepness = 16, Surprise = 0.05;

    /// <param name="p_Records">The player's last fights, in their order.</param>
    /// <param name="p_FieldShare">How much of the strength that others were sent with the records tell.</param>
    public static double Get_Share(IEnumerable<DataBattleRecord> p_Records, double p_FieldShare = 1)
    {
        double even = Math.Log(FirstShare);
        foreach (DataBattleRecord record in p_Records)
        {
            double strength = Math.Log(Math.Max(1, record.evilPlayer.battlePower / p_FieldShare) / Math.Max(1, record.goodPlayer.battlePower));
            even += Surprise * ((record.isWin ? 1 : 0) - 1 / (1 + Math.Exp(Steepness * (strength - even))));
        }
        return Math.Exp(even);
    }
}
