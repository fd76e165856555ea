/*
 * Rewards guild members for playing other content, within a daily limit per content id. A caller
 * asks CanGetRewardByContent, grants through Apply_Add_RewardByContent and records the grant with
 * Apply_Add_ContentRewardGetCount, for granting doesn't count by itself. A grant adds contribution
 * experience, activity score and possibly an asset. The counts go back to zero when the mission
 * ticket is charged by time.
 */
namespace ROzuredura;

/// <summary>What playing other modes gives a guild member.</summary>
public sealed partial class SubPlayerData_Guild
{
    /// <summary>
    /// An id without an entry counts as zero.
    /// </summary>
    public int GetContentRewardGetCount(string p_Id) => contentRewardGetCountDic.GetValueOrDefault(p_Id);

    public bool CanGetRewardByContent(string p_Id) =>
        IsJoinGuild && !playerData.controlSymbolList.Contains("STOP_GUILD")
        && playerData.table.Get_SubTable<SubTable_GuildRewardByContent>().TryGet_Item(p_Id) is { } content
        && GetContentRewardGetCount(p_Id) < content.dailyLimit;

    /// <summary>
    /// Raises existing entries only; AddDataFromTable must have made the key first. An unknown id
    /// is logged and not added.
    /// </summary>
    public void Apply_Add_ContentRewardGetCount(string p_Id, int p_AddValue)
    {
        if (contentRewardGetCountDic.TryGetValue(p_Id, out int count)) contentRewardGetCountDic[p_Id] = count + p_AddValue;
        else RulesLog.Error($"contentRewardRemainCountDic에 해당 키가 존재하지 않습니다. p_GuildRewardByContentId : {p_Id}");
    }

    public bool Apply_Add_RewardByContent(string p_Id) => Apply_Add_RewardByContent(p_Id, out _, out _);

    /// <summary>Grants the reward whatever the daily limit says; callers that have one ask <see cref="CanGetRewardByContent"/> first.</summary>
    public bool Apply_Add_RewardByContent(string p_Id, out long o_AddedExp, out List<Asset> o_AddedAssets)
    {
        o_AddedExp = 0;
        o_AddedAssets = [];
        if (playerData.table.Get_SubTable<SubTable_GuildRewardByContent>().TryGet_Item(p_Id) is not { } content) return false;

        Apply_Add_ContributionExp(content.contributionExp, out o_AddedExp);
        activityScore_CurrentSeason += content.activityScore;
        // True means the id was known, even if no asset comes with it: experience and score have
        // been added by then.
        if (string.IsNullOrEmpty(content.rewardAssetId)) return true;

        if (AssetCountable.Create_Asset(content.rewardAssetId, content.rewardAssetCount, playerData) is not { } reward) return true;
        playerData.SubPlayerData_Asset.Apply_Add_Asset(reward, out List<AssetChangeInfo> changes);
        o_AddedAssets = [.. changes.Select(change => change.addedAsset)];
        return true;
    }

    /// <summary>
    /// Turns experience into levels. With rows needing 100, 200 and 300, level 1 holding 50 and 600
    /// added, 650 pays 100 and 200 and reaches level 3 with 350. That is cut to 300, so o_AddedExp
    /// is 550. A negative amount is logged and changes nothing.
    /// </summary>
    public void Apply_Add_ContributionExp(long p_AddingExp, out long o_AddedExp)
    {
        o_AddedExp = 0;
        if (p_AddingExp < 0)
        {
            RulesLog.Error($"p_AddingExp는 음수일 수 없습니다. p_AddingExp : {p_AddingExp}");
            return;
        }
        // Level n reads row n - 1, so the rows must come in level order, there must be at least
        // one, and the level must start at 1.
        List<SubTableItem_GuildContributionLevelExp> levels = [.. playerData.table.Get_SubTable<SubTable_GuildContributionLevelExp>().tableItem_Dic.Values];
        long exp = contributionExp + p_AddingExp;
        while (contributionLevel < levels.Count && exp >= levels[contributionLevel - 1].requiredExp)
        {
            exp -= levels[contributionLevel - 1].requiredExp;
            contributionLevel++;
        }
        contributionExp = Math.Min(exp, levels[^1].requiredExp);
        // What the cap cut off is subtracted, so the caller learns the amount that really counted.
        o_AddedExp = p_AddingExp - (exp - contributionExp);
    }

    /// <summary>
    /// Goes by the ids in the table; counts of ids no longer listed there keep their value.
    /// </summary>
    public void Apply_Reset_Mission()
    {
        foreach (string id in playerData.table.Get_SubTable<SubTable_GuildRewardByContent>().tableItem_Dic.Keys)
        {
            if (contentRewardGetCountDic.ContainsKey(id)) contentRewardGetCountDic[id] = 0;
            else RulesLog.Error($"contentRewardRemainCountDic에 해당 키가 존재하지 않습니다. key : {id}");
        }
    }

    public void OnMissionTicketCountAddedByTime()
    {
        // The ticket works as a clock here: the one just charged is taken away again, and its
        // arrival renews the limits.
        playerData.SubPlayerData_Asset.Apply_Consume_Asset(AssetId.Asset_GuildMissionTicket, 1, out _);
        Apply_Reset_Mission();
    }
}
