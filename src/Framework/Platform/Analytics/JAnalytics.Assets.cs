/*
 * Sums the asset changes of the player's pending action results into one analytics event per asset
 * and direction, with one parameter per action type. Contract_Event registers Send_TracedAssets to
 * run before a request is sent; it collects the sums first and then passes them to Send in
 * portions.
 */
namespace ROzuredura;

/// <summary>What the actions that are about to be sent have taken and brought, by currency and kind of action.</summary>
public sealed partial class JAnalytics
{
    /// <summary>
    /// An event with more action types is split: 23 of them go out as three events of the same
    /// name, with 10, 10 and 3 parameters.
    /// </summary>
    private const int MostParameters = 10;

    private static readonly string[] traceAssetIdArray =
    [
        AssetId.Asset_Gold, AssetId.Asset_Gem, AssetId.Asset_GemFree, AssetId.Asset_DragonSoul,
        AssetId.Asset_BlackShard, AssetId.Asset_ShinyShard, AssetId.Asset_HonorCoin, AssetId.Asset_ContributionCoin,
    ];

    private static void Send_TracedAssets()
    {
        OrderedDictionary<string, OrderedDictionary<string, long>> events = [];
        foreach (ActionItem action in Player.SubPlayerData_Action.actionItemResult_List)
        {
            foreach (string id in traceAssetIdArray)
            {
                if (!action.assetChangeDataDic.TryGetValue(id, out AssetChangeData change)) continue;
                // Who counts all gems has counted the free ones.
                if (id == AssetId.Asset_GemFree && action.assetChangeDataDic.ContainsKey(AssetId.Asset_Gem)) continue;
                // Free gems that come without a total are booked as gems, so both cases share one
                // event name.
                string asset = id == AssetId.Asset_GemFree ? AssetId.Asset_Gem : id;
                // The sign picks the name, and a change of 0 counts as "get".
                string name = $"{asset}_{(change.addedCount < 0 ? "Use" : "Get")}".ToLowerInvariant();
                if (!events.TryGetValue(name, out OrderedDictionary<string, long>? sums)) events.Add(name, sums = []);
                // Amounts are added without their sign, as the name already tells the direction:
                // -30 and -20 from one action type give 50 under "use".
                sums[action.ActionTypeName] = sums.GetValueOrDefault(action.ActionTypeName) + Math.Abs(change.addedCount);
            }
        }
        foreach ((string name, OrderedDictionary<string, long> sums) in events)
            foreach (KeyValuePair<string, long>[] part in sums.Chunk(MostParameters))
                Send(name, part.ToDictionary(static sum => sum.Key, static sum => (object)sum.Value));
    }
}
