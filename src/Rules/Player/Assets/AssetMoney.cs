/*
 * Models a currency whose count and totals include up to two colony currencies, named in its table
 * row. Colonies are looked up only when a player owns the asset; otherwise the stored count stands
 * alone. Spending draws on both colonies and then the own count, while adding and the cap concern
 * the own count only.
 */
namespace ROzuredura;

/// <summary>A currency. It may have colonies, other currencies that count as its own and are spent first.</summary>
public class AssetMoney : AssetCountable
{
    public new SubTableItem_AssetMoney SubTableItem => (SubTableItem_AssetMoney)base.SubTableItem;
    /// <summary>
    /// A colony may be a currency with colonies too, so the ids must not form a circle, or this
    /// would recurse without end.
    /// </summary>
    public override long Count => _count + (ColonyAsset1?.Count ?? 0) + (ColonyAsset2?.Count ?? 0);
    public override long MaxCount => SubTableItem.maxCount;
    public override long TotalAddedCount => _totalAddedCount + (ColonyAsset1?.TotalAddedCount ?? 0) + (ColonyAsset2?.TotalAddedCount ?? 0);
    public override long TotalConsumedCount =>
        _totalConsumedCount + (ColonyAsset1?.TotalConsumedCount ?? 0) + (ColonyAsset2?.TotalConsumedCount ?? 0);
    public long CountWithoutColony => _count;
    public AssetCountable? ColonyAsset1 => _isOwnedByPlayer ? Colony(SubTableItem.colonyAssetId) : null;
    public AssetCountable? ColonyAsset2 => _isOwnedByPlayer ? Colony(SubTableItem.colonyAssetId2) : null;

    /// <summary>Spends the colonies first. Test the whole amount before: what they gave is not given back.</summary>
    public override bool Apply_Consume(long p_ConsumeValue)
    {
        if (p_ConsumeValue <= 0) return true;
        Consume_Colony(ColonyAsset1, ref p_ConsumeValue);
        Consume_Colony(ColonyAsset2, ref p_ConsumeValue);
        // For a price of 100 with colonies holding 30 and 50, the own count pays the last 20.
        return p_ConsumeValue == 0 || base.Apply_Consume(p_ConsumeValue);
    }

    private AssetCountable? Colony(string p_AssetId) =>
        string.IsNullOrEmpty(p_AssetId) ? null : playerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(p_AssetId);

    private static void Consume_Colony(AssetCountable? p_Colony, ref long p_Remaining)
    {
        if (p_Colony == null || p_Remaining == 0) return;
        long part = Math.Min(p_Colony.Count, p_Remaining);
        p_Colony.Apply_Consume(part);
        p_Remaining -= part;
    }
}
