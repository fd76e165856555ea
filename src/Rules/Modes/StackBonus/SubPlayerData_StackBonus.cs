/*
 * Keeps a point total and a pick count for each gauge id in the StackBonusConfig table.
 * Apply_TryAddByTerms turns plays into points for the active gauges and passes them to
 * Apply_Add_Stack, which checks the range, stores the new total and tells onStackPointAdded. A
 * negative amount spends points through the same method. PickRewardItem only chooses a reward; it
 * changes neither points nor counts.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Gauges that fill as the player plays and are spent on drawn rewards.</summary>
public sealed class SubPlayerData_StackBonus : SubPlayerData
{
    public SortedSerializableDictionary<string, int> stackPointDic = [];
    /// <summary>Rewards picked from each gauge, which is also the phase of its next pick.</summary>
    public SortedSerializableDictionary<string, long> pickCountDic = [];
    public long totalPickCount;
    /// <summary>Gauge id, the points before and the points asked for.</summary>
    [XmlIgnore] public Action<string, int, int>? onStackPointAdded;
    [XmlIgnore] public Action<string>? onPickReward;

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (string id in p_Table.Get_SubTable<SubTable_StackBonusConfig>().tableItem_Dic.Keys)
        {
            stackPointDic.TryAdd(id, 0);
            pickCountDic.TryAdd(id, 0);
        }
        return true;
    }

    public override void Contract_Data() { }

    /// <summary>
    /// -1 marks an unknown id, which Apply_Add_Stack relies on, as it keeps stored points at 0 or
    /// above.
    /// </summary>
    public int GetStackPoint(string p_Id)
    {
        if (stackPointDic.TryGetValue(p_Id, out int point)) return point;
        RulesLog.Error($"stackPointDic에 해당 키가 존재하지 않습니다. p_Id : {p_Id}");
        return -1;
    }

    public long GetPickCount(string p_Id)
    {
        if (pickCountDic.TryGetValue(p_Id, out long count)) return count;
        RulesLog.Error($"pickCountDic에 해당 키가 존재하지 않습니다. p_Id : {p_Id}");
        return -1;
    }

    public List<SubTableItem_StackBonusContentReward> GetMatchedContentRewardSubTableItems(StackBonusTermsType p_TermsType) =>
    [
        .. playerData.table.Get_SubTable<SubTable_StackBonusContentReward>().tableItem_Dic.Values
            .Where(row => row.itemList.Exists(item => item.termsType == p_TermsType)),
    ];

    /// <summary>Adds the points of so many plays to every gauge that counts them; the changes tell (points before, points of one play).</summary>
    public bool Apply_TryAddByTerms(
        StackBonusTermsType p_TermsType, int p_Count,
        out Dictionary<string, (int prevPoint, int addPoint)> o_ChangeInfoDic)
    {
        o_ChangeInfoDic = [];
        var contentRewards = playerData.table.Get_SubTable<SubTable_StackBonusContentReward>();
        foreach (SubTableItem_StackBonusConfig config in playerData.table.Get_SubTable<SubTable_StackBonusConfig>().tableItem_Dic.Values)
        {
            if (!config.active) continue;
            // A missing row ends the whole call; gauges handled before it keep their new points
            // and stay in o_ChangeInfoDic.
            if (contentRewards.Get_Item(config.contentRewardId) is not { } contentReward) return false;
            if (contentReward.itemList.Find(item => item.termsType == p_TermsType) is not { } reward) continue;
            int prevPoint = GetStackPoint(config.id);
            // The cast comes before the product: 100000 plays of 50000 points are 5000000000,
            // which an int can't hold.
            if (!Apply_Add_Stack(config.id, (long)p_Count * reward.addStackPoint)) return false;
            o_ChangeInfoDic.Add(config.id, (prevPoint, reward.addStackPoint));
        }
        return true;
    }

    public bool Apply_Add_Stack(string p_Id, long p_AddPoint)
    {
        if (playerData.table.Get_SubTable<SubTable_StackBonusConfig>().TryGet_Item(p_Id) is not { } config)
        {
            RulesLog.Error($"SubTable_StackBonusConfig에 해당 키가 존재하지 않습니다. p_Id : {p_Id}");
            return false;
        }
        int point = GetStackPoint(p_Id);
        if (point < 0) return false;
        if (point + p_AddPoint < 0)
        {
            RulesLog.Error($"StackPoint는 음수가 될 수 없습니다. p_Id : {p_Id}, stackPoint : {point}, p_AddPoint : {p_AddPoint}");
            return false;
        }
        // A full gauge takes more points as a success without change or event. A total above a
        // lowered maximum isn't cut either.
        if (p_AddPoint >= 0 && point >= config.maxStackPoint) return true;

        // Only gains are capped: with a maximum of 100, 90 + 25 gives 100, while 120 - 10 gives
        // 110.
        stackPointDic[p_Id] = (int)(p_AddPoint < 0 ? point + p_AddPoint : Math.Min(point + p_AddPoint, config.maxStackPoint));
        // Listeners get the amount asked for, 25 in that case, not the 10 that were added.
        onStackPointAdded?.Invoke(p_Id, point, (int)Math.Min(p_AddPoint, int.MaxValue));
        return true;
    }

    public SubTableItem_StackBonusPickReward.Item? PickRewardItem(SubTableItem_StackBonusPickReward p_SubTableItem, long p_Phase)
    {
        // Weights, the player's seed and the phase decide the pick; a negative index means none
        // and gives null.
        int index = PlayerData.Pick_Index([.. p_SubTableItem.itemList.Select(item => item.weight)], playerData.createdSeed, p_Phase);
        return index < 0 ? null : p_SubTableItem.itemList[index];
    }
}
