/*
 * Holds the PVP leagues: group sizes, promotion and demotion counts, power ratios and rewards. The
 * parser copies one table row into one item, and the item resolves its name through table once it
 * is linked. Rank rewards are not stored here but reached through rankRangeId, which names a row
 * of SubTable_RankRange.
 */
namespace ROzuredura;

public sealed class SubTable_RankingPVPLeague : SubTable<string, SubTableItem_RankingPVPLeague>;

public sealed class SubTableItem_RankingPVPLeague : SubTableItem
{
    public string id = "";
    /// <summary>
    /// Taken from the row's own Index and not from a column, so it follows the position of the row
    /// in the table.
    /// </summary>
    public int index;
    public RankingPVPLeagueType leagueType;
    public int groupCount;
    public int countPerGroup;
    public int promotionCount;
    public int demotionCount;
    public float lowerPowerRatio;
    public float upperPowerRatio;
    public int maxChallengeCount;
    /// <summary>
    /// Asset ids are checked against the table's shared asset dictionary, not against one sub
    /// table.
    /// </summary>
    [IdOf<AssetSubTableItem>] public string winRewardAssetId = "";
    [IdOf<AssetSubTableItem>] public string defeatRewardAssetId = "";
    [IdOf<SubTableItem_RankRange>] public string rankRangeId = "";
    public string strId_Name = "";
    public string leagueIconSpriteName = "";

    /// <summary>
    /// What remains of a group after both moves: 50 places with 10 promoted and 5 demoted leave 35.
    /// Nothing clamps it, so the two counts must not exceed countPerGroup or the result turns
    /// negative.
    /// </summary>
    public int StayCount => countPerGroup - promotionCount - demotionCount;
    public string StrName => table.Get_String(strId_Name);
}

public sealed class SubTableParser_RankingPVPLeague : SubTableParser<string, SubTableItem_RankingPVPLeague>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_RankingPVPLeague Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        index = p_Row.Index,
        leagueType = p_Row.Enum<RankingPVPLeagueType>("LeagueType"),
        groupCount = p_Row.Int("GroupCount"),
        countPerGroup = p_Row.Int("CountPerGroup"),
        promotionCount = p_Row.Int("PromotionCount"),
        demotionCount = p_Row.Int("DemotionCount"),
        lowerPowerRatio = p_Row.Float("LowerPowerRatio"),
        upperPowerRatio = p_Row.Float("UpperPowerRatio"),
        maxChallengeCount = p_Row.Int("MaxChallengeCount"),
        winRewardAssetId = p_Row.String("WinRewardAssetId"),
        defeatRewardAssetId = p_Row.String("DefeatRewardAssetId"),
        rankRangeId = p_Row.String("RankRangeId"),
        strId_Name = p_Row.String("StrId_Name"),
        leagueIconSpriteName = p_Row.String("LeagueIconSpriteName"),
    };
}

public enum RankingPVPLeagueType { Top, Middle, Bottom }
