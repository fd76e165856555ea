/*
 * Maps a player's rank to a reward box. An item is a list of bands built up by Append, and a band
 * is given either in absolute ranks or in percent of all users. Get_SatisfiedRow walks the bands
 * and IsSatisfied decides.
 */
namespace ROzuredura;

public sealed class SubTable_RankRange : SubTable<string, SubTableItem_RankRange>
{
    /// <summary>
    /// Builds the key from both parts: "A" and 3 look up "RankRange_A_3". A missing key is logged
    /// and gives null.
    /// </summary>
    public SubTableItem_RankRange? Get_Item(string p_WorldAttributeId, int p_ChallengeStep) =>
        Get_Item($"RankRange_{p_WorldAttributeId}_{p_ChallengeStep}");
}

public sealed class SubTableItem_RankRange : SubTableItem
{
    public string rankRangeId = "";
    public List<SubTableElement_RankRangeRow> row_List = [];

    /// <summary>
    /// The first match in table order wins, so overlapping bands depend on row order. Returns null
    /// when no band fits.
    /// </summary>
    public SubTableElement_RankRangeRow? Get_SatisfiedRow(long p_RankNum, long p_TotalUserCount) =>
        row_List.FirstOrDefault(x => x.IsSatisfied(p_RankNum, p_TotalUserCount));
}

public sealed class SubTableParser_RankRange : SubTableParser<string, SubTableItem_RankRange>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("RankRangeId");

    protected override SubTableItem_RankRange Create(string p_Key, TableRow p_Row) => new()
    {
        rankRangeId = p_Key,
    };

    protected override bool Append(SubTableItem_RankRange p_Item, TableRow p_Row)
    {
        var row = new SubTableElement_RankRangeRow
        {
            rankMin = p_Row.Int("RankMin"),
            rankMax = p_Row.Int("RankMax"),
            topMin = p_Row.Int("TopMin"),
            topMax = p_Row.Int("TopMax"),
            rewardRandomBoxId = p_Row.String("RewardRandomBoxId"),
        };
        // A zero in either rank column marks a percent band: 1 and 10 give Fixed, 0 and 0 give
        // Ratio.
        row.rankRangeType = row.rankMin == 0 || row.rankMax == 0 ? RankRangeType.Ratio : RankRangeType.Fixed;
        p_Item.row_List.Add(row);
        return true;
    }
}

public sealed class SubTableElement_RankRangeRow
{
    public int rankMin;
    public int rankMax;
    public int topMin;
    public int topMax;
    public RankRangeType rankRangeType;
    [IdOf<SubTableItem_RandomBox>] public string rewardRandomBoxId = "";

    public bool IsSatisfied(long p_Rank, long p_TotalUserCount)
    {
        if (p_Rank < 1) return false;
        if (rankRangeType == RankRangeType.Fixed) return rankMin <= p_Rank && p_Rank <= rankMax;
        // The cast comes before the division, which would otherwise be done in whole numbers and
        // drop the fraction. Rank 5 of 200 users gives 2.5.
        LongFloat percent = (LongFloat)p_Rank / p_TotalUserCount * 100;
        // The lower edge is open and the upper closed, so bands 0 to 3 and 3 to 10 meet without
        // overlap: exactly 3 percent falls in the first.
        return topMin < percent && percent <= topMax;
    }

    /// <summary>
    /// The unit follows rankRangeType: a rank for Fixed, a percent for Ratio. The Fixed minimum
    /// belongs to the band, the Ratio minimum does not.
    /// </summary>
    public int Get_RangeMin() => rankRangeType switch { RankRangeType.Fixed => rankMin, RankRangeType.Ratio => topMin, _ => 0 };

    public int Get_RangeMax() => rankRangeType switch { RankRangeType.Fixed => rankMax, RankRangeType.Ratio => topMax, _ => 0 };
}

public enum RankRangeType { Fixed, Ratio }
