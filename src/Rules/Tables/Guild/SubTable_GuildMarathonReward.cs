/*
 * Holds guild marathon reward levels, each with a required activity score and one reward asset.
 */
namespace ROzuredura;

public sealed class SubTable_GuildMarathonReward : SubTable<int, SubTableItem_GuildMarathonReward>
{
    /// <summary>
    /// Returns the last level in the unbroken run of reached scores, which needs rows in ascending
    /// score order. A score equal to the requirement counts; below the first one the result is 0.
    /// </summary>
    public int GetRewardLevel(long p_ActiveScore) =>
        tableItem_Dic.Values.TakeWhile(x => x.requiredActivityScore <= p_ActiveScore).LastOrDefault()?.level ?? 0;
}

public sealed class SubTableItem_GuildMarathonReward : SubTableItem
{
    public int level;
    public long requiredActivityScore;
    [IdOf<AssetSubTableItem>] public string rewardAssetId = "";
}

public sealed class SubTableParser_GuildMarathonReward : SubTableParser<int, SubTableItem_GuildMarathonReward>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Level");

    protected override SubTableItem_GuildMarathonReward Create(int p_Key, TableRow p_Row) => new()
    {
        level = p_Key,
        requiredActivityScore = p_Row.Long("RequiredActivityScore"),
        rewardAssetId = p_Row.String("RewardAssetId"),
    };
}
