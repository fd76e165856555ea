/*
 * Sets what a guild member's content gives: contribution experience, activity score and an asset,
 * with a daily limit.
 */
namespace ROzuredura;

public sealed class SubTable_GuildRewardByContent : SubTable<string, SubTableItem_GuildRewardByContent>;

public sealed class SubTableItem_GuildRewardByContent : SubTableItem
{
    public string id = "";
    public int dailyLimit;
    /// <summary>
    /// The amounts are long, unlike dailyLimit, and are read with Long; keep field type and reader
    /// in step when changing one.
    /// </summary>
    public long contributionExp;
    public long activityScore;
    [IdOf<AssetSubTableItem>] public string rewardAssetId = "";
    public long rewardAssetCount;
    /// <summary>
    /// Only carried along as data; nothing here treats flagged rows differently.
    /// </summary>
    public bool isCoinEvent;
}

public sealed class SubTableParser_GuildRewardByContent : SubTableParser<string, SubTableItem_GuildRewardByContent>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GuildRewardByContent Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        dailyLimit = p_Row.Int("DailyLimit"),
        contributionExp = p_Row.Long("ContributionExp"),
        activityScore = p_Row.Long("ActivityScore"),
        rewardAssetId = p_Row.String("RewardAssetId"),
        rewardAssetCount = p_Row.Long("RewardAssetCount"),
        isCoinEvent = p_Row.Bool("IsCoinEvent"),
    };
}
