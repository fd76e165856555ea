/*
 * Puts assets into the wallet while an action runs, and holds the helpers for creating, storing
 * and counting that charging uses as well. The overloads lead to the single-asset one, which
 * chooses by class; what a box yields goes back through the collection overload, so each content
 * is handled by its own kind. Countables are added to the one owned instance, with a record on the
 * action and a change info, while uncountables are stored under a new uid with neither.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Asset
{
    /// <summary>Gives the player an asset. Boxes open, dragons and artifacts are used, everything else is stored.</summary>
    public void Apply_Add_Asset(Asset p_AddAsset, out List<AssetChangeInfo> o_AssetChangeInfoList)
    {
        o_AssetChangeInfoList = [];
        // Tested before a box is opened, so a refused grant draws nothing and no seed phase moves.
        if (playerData.SubPlayerData_Action.currentActionItem is not { } action)
        {
            RulesLog.Error("현재 실행중인 액션이 없는 상태에서 Apply_Add_Asset을 실행할 수 없습니다.");
            return;
        }
        switch (p_AddAsset)
        {
            // Must stand before the countable and uncountable cases: AssetPotion and AssetExp
            // match those too and would be stored instead of used.
            case IUseable useable:
                useable.Use();
                o_AssetChangeInfoList.Add(new() { addingAsset = p_AddAsset, addedAsset = p_AddAsset });
                action.AddAssetChangeData(new(p_AddAsset.assetId) { addedCount = 1 });
                break;
            case AssetRandomBox or AssetBox:
                // A real, recursive pick: it advances the stored phases.
                Apply_Add_Asset(Pick(p_AddAsset, true, false), out o_AssetChangeInfoList);
                break;
            case AssetUncountable uncountable:
                // The uid has to be set before Key is read, since Key contains it. The counter
                // only goes up here, so a removed asset's uid is not given out again.
                uncountable.uid = FormattableString.Invariant($"{uncountableAssetUidCounter++}");
                if (!asset_Dic.ContainsKey(uncountable.Key)) Store(uncountable);
                break;
            case AssetCountable countable:
                o_AssetChangeInfoList.Add(Add_Countable(countable, action));
                break;
        }
    }

    public void Apply_Add_Asset(string p_AssetId, int p_Count, out List<AssetChangeInfo> o_AssetChangeInfoList)
    {
        o_AssetChangeInfoList = [];
        // The count reaches countables only; an uncountable id gives a single asset whatever the
        // count.
        if (Create_Asset(p_AssetId, p_Count) is { } asset) Apply_Add_Asset(asset, out o_AssetChangeInfoList);
    }

    public void Apply_Add_Asset<TAsset>(IEnumerable<TAsset?> p_AddAssetCollection, out List<AssetChangeInfo> o_AssetChangeInfoList)
        where TAsset : Asset
    {
        o_AssetChangeInfoList = [];
        foreach (TAsset? asset in p_AddAssetCollection)
        {
            if (asset == null) continue;
            Apply_Add_Asset(asset, out List<AssetChangeInfo> changes);
            o_AssetChangeInfoList.AddRange(changes);
        }
    }

    /// <summary>Overwrites an owned count: no record, no totals, no events.</summary>
    public void Apply_Set_Asset(AssetCountable p_AssetCountable) =>
        Get_Asset<AssetCountable>(p_AssetCountable.assetId)?.Apply_Set(p_AssetCountable.Count);

    public void Apply_Set_Asset<T>(IEnumerable<T> p_AssetCountableCollection) where T : AssetCountable
    {
        foreach (T asset in p_AssetCountableCollection) Apply_Set_Asset(asset);
    }

    private AssetChangeInfo Add_Countable(AssetCountable p_AddAsset, ActionItem p_Action)
    {
        if (Get_Asset<AssetCountable>(p_AddAsset.Key) is not { } owned)
        {
            // A first grant starts from an owned zero, so it takes the same path through Apply_Add
            // and the records as later ones. The passed asset itself is not stored.
            owned = Value(p_AddAsset.assetId, 0);
            Store(owned);
        }
        long before = owned.Count;
        List<(string, long)> gems = Get_OtherGems(owned.assetId);
        owned.Apply_Add(p_AddAsset.Count, out long added);
        // Records what Apply_Add reports as added, which need not be what was asked; the asked
        // amount stays visible in addingAsset.
        p_Action.AddAssetChangeData(new(owned.assetId) { prevCount = before, addedCount = added });
        Record_OtherGems(gems, p_Action);
        return new()
        {
            addingAsset = p_AddAsset,
            addedAsset = Value(owned.assetId, added),
            prevAsset = Value(owned.assetId, before),
            currAsset = Value(owned.assetId, owned.Count),
        };
    }

    private void Store(Asset p_Asset)
    {
        p_Asset.Apply_Set_PlayerOwner();
        asset_Dic.Add(p_Asset.Key, p_Asset);
        p_Asset.Contract_PlayerData(playerData);
        // Keeps the type index in step, so that Get_AssetList finds the asset without another
        // Contract_Data.
        Index(p_Asset);
    }

    /// <summary>
    /// A new asset outside the wallet, used as a snapshot of an amount. The id must name a
    /// countable, since a null result is not checked.
    /// </summary>
    private AssetCountable Value(string p_AssetId, long p_Count) => AssetCountable.Create_Asset(p_AssetId, p_Count, playerData)!;

    private Asset? Create_Asset(string p_AssetId, long p_Count)
    {
        Asset? asset = Asset.Create_Asset(p_AssetId, playerData);
        if (asset is AssetCountable countable) countable.Apply_Set(p_Count);
        return asset;
    }

    /// <summary>One gem kind can move with another, since gems spend their colonies.</summary>
    private List<(string Id, long Count)> Get_OtherGems(string p_AssetId) =>
        AssetId.assetGemIdHashSet.Contains(p_AssetId) ? [.. AssetId.assetGemIdHashSet.Where(i => i != p_AssetId).Select(i => (i, Get_Count(i)))] : [];

    private void Record_OtherGems(List<(string Id, long Count)> p_Before, ActionItem p_Action)
    {
        // A kind that went from 10 to 7 is recorded with 10 before and -3 added; unchanged kinds
        // leave no record. The gem being granted or charged is not in the list, as its caller
        // records it.
        foreach ((string id, long count) in p_Before)
            if (Get_Count(id) != count) p_Action.AddAssetChangeData(new(id) { prevCount = count, addedCount = Get_Count(id) - count });
    }

    private long Get_Count(string p_AssetId) => Get_Asset<AssetCountable>(p_AssetId)?.Count ?? 0;
}
