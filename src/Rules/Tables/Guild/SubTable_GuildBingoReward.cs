/*
 * Holds the guild bingo reward steps, each with a score threshold and an asset; the table turns a
 * score into the step reached.
 */
namespace ROzuredura;

public sealed class SubTable_GuildBingoReward : SubTable<string, SubTableItem_GuildBingoReward>
{
    /// <summary>
    /// Stops at the first threshold above the score, so rows must ascend by needScore. With 100,
    /// 300 and 600, a score of 350 gives the 300 row; 99 gives null.
    /// </summary>
    public SubTableItem_GuildBingoReward? Get_Item(long p_Score) => tableItem_Dic.Values.TakeWhile(x => x.needScore <= p_Score).LastOrDefault();
}

public sealed class SubTableItem_GuildBingoReward : SubTableItem
{
    public string id = "";
    public int step;
    public int needScore;
    [IdOf<AssetSubTableItem>] public string rewardAssetId = "";
    public int rewardAssetCount;
}

public sealed class SubTableParser_GuildBingoReward : SubTableParser<string, SubTableItem_GuildBingoReward>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GuildBingoReward Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        step = p_Row.Int("Step"),
        needScore = p_Row.Int("NeedScore"),
        rewardAssetId = p_Row.String("RewardAssetId"),
        rewardAssetCount = p_Row.Int("RewardAssetCount"),
    };
}
