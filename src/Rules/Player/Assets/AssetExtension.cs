/*
 * Combines and scales collections of assets. Merge sums countable assets with the same id into new
 * ones, while Multiply changes the given assets themselves.
 */
namespace ROzuredura;

public static class AssetExtension
{
    /// <summary>One new asset for each key, in the order of first appearance. It works when it is enumerated.</summary>
    public static IEnumerable<TAsset> Merge<TAsset>(this IEnumerable<TAsset> p_AssetCollection, bool p_ExceptZero) where TAsset : Asset
    {
        var byId = new Dictionary<string, AssetCountable>();
        var merged = new List<TAsset>();
        foreach (TAsset asset in p_AssetCollection)
        {
            var countable = asset as AssetCountable;
            if (countable != null && p_ExceptZero && countable.Count <= 0) continue;
            // Uncountable assets are never entered in the dictionary, so each gets a new asset of
            // its own.
            if (countable == null || !byId.TryGetValue(asset.assetId, out AssetCountable? sum))
            {
                if (Asset.Create_Asset<TAsset>(asset.assetId, asset.playerData) is not { } fresh) continue;
                merged.Add(fresh);
                sum = fresh as AssetCountable;
                if (sum != null) byId.Add(asset.assetId, sum);
            }
            // Apply_Set needs no owning player, unlike Apply_Add, and leaves the totals alone.
            sum?.Apply_Set(sum.Count + countable!.Count);
        }
        // Nothing is handed out until the whole source is read, since a later item may still raise
        // an earlier sum.
        foreach (TAsset asset in merged) yield return asset;
    }

    /// <summary>Multiplies the counts in place.</summary>
    public static void Multiply<TAsset>(this IEnumerable<TAsset> p_AssetCollection, int p_MultiplyValue) where TAsset : Asset
    {
        foreach (TAsset asset in p_AssetCollection)
            if (asset is AssetCountable countable) countable.Apply_Set(p_MultiplyValue * countable.Count);
    }
}
