/*
 * Answers whether the wallet covers a price and whether a grant would go over an owned cap,
 * without charging or granting anything. The collection overloads repeat the single test against
 * the same unchanged counts, so entries do not see each other. A shortage comes back as an asset
 * holding the missing amount.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Asset
{
    public bool IsEnough_Asset(Asset p_Asset) => IsEnough_Asset(p_Asset, out _);

    public bool IsEnough_Asset(string p_AssetId) => Create_Asset(p_AssetId, 1) is { } asset && IsEnough_Asset(asset);

    /// <summary>Whether the wallet holds that much, and if not, what is missing. A box is never in the wallet.</summary>
    public bool IsEnough_Asset(Asset p_Asset, out Asset? o_NotEnoughAsset)
    {
        o_NotEnoughAsset = null;
        // An asset that is not in the wallet gives false with no missing asset, so callers must
        // expect null beside a refusal.
        if (Get_Asset(p_Asset.Key) is not { } owned) return false;
        if (p_Asset is AssetRandomBox)
        {
            RulesLog.Error($"AssetRandomBox는 해당 함수 이용 불가. AssetId : {p_Asset.assetId}");
            return false;
        }
        if (p_Asset is AssetBox) return IsEnough_Asset(Pick(p_Asset, true, true), out o_NotEnoughAsset);
        // An uncountable is enough as soon as its key is found; only countables compare amounts.
        if (owned is not AssetCountable countable || p_Asset is not AssetCountable asked || countable.Count >= asked.Count) return true;

        // Asking 50 with 30 owned reports 20.
        o_NotEnoughAsset = Value(p_Asset.assetId, asked.Count - countable.Count);
        return false;
    }

    public bool IsEnough_Asset<TAsset>(IEnumerable<TAsset> p_AssetCollection) where TAsset : Asset => IsEnough_Asset(p_AssetCollection, out _);

    /// <summary>Tests each asset by itself: merge equal ids first.</summary>
    public bool IsEnough_Asset<TAsset>(IEnumerable<TAsset> p_AssetCollection, out Asset? o_NotEnoughAsset) where TAsset : Asset
    {
        o_NotEnoughAsset = null;
        // With 5 owned, two entries of 3 both pass although they need 6 together.
        foreach (TAsset asset in p_AssetCollection)
            if (!IsEnough_Asset(asset, out o_NotEnoughAsset)) return false;
        return true;
    }

    /// <summary>Whether a part of the asset would be lost at the cap of what is owned.</summary>
    public bool IsOverMaxCount(Asset p_Asset, out Tuple<AssetCountable, AssetCountable>? o_OverInfo)
    {
        o_OverInfo = null;
        if (p_Asset is not AssetCountable asset)
        {
            RulesLog.Error($"p_Asset은 AssetCountable이 아닙니다. assetId : {p_Asset.assetId}");
            return false;
        }
        // Reaching the cap exactly is not over it: with a cap of 100 and 95 owned, 5 more fit and
        // 6 do not. An asset that is not owned yet is never reported.
        if (Get_Asset<AssetCountable>(asset.Key) is not { } owned || owned.MaxCount >= owned.Count + asset.Count) return false;
        // The asset to be added comes first, the owned one second.
        o_OverInfo = new(asset, owned);
        return true;
    }

    public bool IsOverMaxCount(IEnumerable<Asset> p_AssetCollection, out List<Tuple<AssetCountable, AssetCountable>> o_OverInfoList)
    {
        o_OverInfoList = [];
        foreach (Asset asset in p_AssetCollection)
            if (IsOverMaxCount(asset, out Tuple<AssetCountable, AssetCountable>? over)) o_OverInfoList.Add(over!);
        return o_OverInfoList.Count > 0;
    }
}
