/*
 * Takes assets out of the wallet while an action runs. The overloads for an id and for a
 * collection end in the single-asset one, which finds the owned asset by key and either lowers a
 * countable's count or removes an uncountable from both asset_Dic and the type index. Only
 * countable charges are recorded on the action and returned as change infos; removing an
 * uncountable leaves the list empty.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Asset
{
    /// <summary>Takes an asset from the player, or refuses and changes nothing.</summary>
    public bool Apply_Consume_Asset(Asset p_ConsumeAsset, out List<AssetChangeInfo> o_AssetChangeInfoList)
    {
        o_AssetChangeInfoList = [];
        // Gems are charged as a whole; the paid and the free ones follow by themselves.
        if (p_ConsumeAsset.assetId is AssetId.Asset_GemFree or AssetId.Asset_GemCash) RulesLog.Error($"Consume {p_ConsumeAsset.assetId}!");

        if (playerData.SubPlayerData_Action.currentActionItem is not { } action)
        {
            RulesLog.Error("현재 실행중인 액션이 없는 상태에서 Apply_Consume_Asset을 실행할 수 없습니다.");
            return false;
        }
        switch (Get_Asset(p_ConsumeAsset.Key))
        {
            case AssetCountable owned when p_ConsumeAsset is AssetCountable asked:
                return Consume_Countable(owned, asked.Count, action, o_AssetChangeInfoList);
            case AssetUncountable owned:
                // The dictionary and the type index must both lose it, or Get_AssetList would go
                // on returning an asset that is no longer owned.
                asset_Dic.Remove(owned.Key);
                Remove_FromIndex(owned);
                return true;
            default:
                RulesLog.Error($"소비하고자 하는 애셋이 존재하지 않습니다. AssetKey : {p_ConsumeAsset.Key}");
                return false;
        }
    }

    public bool Apply_Consume_Asset(string p_AssetId, long p_Count, out List<AssetChangeInfo> o_AssetChangeInfoList)
    {
        o_AssetChangeInfoList = [];
        // An uncountable made here has an empty uid, so its key does not match one stored under a
        // numbered uid. To take one of those, pass the asset itself.
        return Create_Asset(p_AssetId, p_Count) is { } asset && Apply_Consume_Asset(asset, out o_AssetChangeInfoList);
    }

    /// <summary>Stops at the first refusal and keeps what was charged before it: test the merged list first.</summary>
    public bool Apply_Consume_Asset<TAsset>(IEnumerable<TAsset> p_ConsumeAssetCollection, out List<AssetChangeInfo> o_AssetChangeInfoList)
        where TAsset : Asset
    {
        o_AssetChangeInfoList = [];
        foreach (TAsset asset in p_ConsumeAssetCollection)
        {
            // With 5 owned and two entries of 3, the first takes 3, the second finds only 2 and
            // refuses, and the player is left with 2.
            if (!Apply_Consume_Asset(asset, out List<AssetChangeInfo> changes)) return false;
            o_AssetChangeInfoList.AddRange(changes);
        }
        return true;
    }

    private bool Consume_Countable(AssetCountable p_Owned, long p_Count, ActionItem p_Action, List<AssetChangeInfo> p_Changes)
    {
        string assetId = p_Owned.assetId;
        // For an owned timed ticket this already includes charges that are due but not yet stored.
        long before = p_Owned.Count;
        if (before < p_Count)
        {
            RulesLog.Error($"현재 가지고 있는 개수({before})보다 소비하고자 하는 개수({p_Count})가 더 많습니다. assetId : {assetId}");
            return false;
        }
        p_Action.AddAssetChangeData(new(assetId) { prevCount = before, addedCount = -p_Count });
        // Read before the charge, because Record_OtherGems finds what moved by comparing these
        // counts with those after it.
        List<(string, long)> gems = Get_OtherGems(assetId);
        if (!p_Owned.Apply_Consume(p_Count)) return false;

        // Consuming 3 of 10 passes -3 as adding and added, 10 as previous and the count read
        // afterwards as current. These are separate assets, so later changes to the owned one do
        // not show in them.
        p_Changes.Add(new()
        {
            addingAsset = Value(assetId, -p_Count),
            addedAsset = Value(assetId, -p_Count),
            prevAsset = Value(assetId, before),
            currAsset = Value(assetId, p_Owned.Count),
        });
        Record_OtherGems(gems, p_Action);
        return true;
    }

    private void Remove_FromIndex(Asset p_Asset)
    {
        if (!_cachedAssetByType_Dic.TryGetValue(p_Asset.GetType(), out OrderedDictionary<string, Asset>? assets))
            RulesLog.Error($"해당 AssetType이 존재하지 않습니다. assetType : {p_Asset.GetType()}");
        else if (!assets.Remove(p_Asset.Key))
            RulesLog.Error($"해당 Asset이 존재하지 않습니다. assetKey : {p_Asset.Key}");
    }
}
