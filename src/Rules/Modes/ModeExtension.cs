namespace ROzuredura;

internal static class ModeExtension
{
    /// <summary>The record of a key that must exist: a missing one is logged, the message ending in the key.</summary>
    internal static T? Get_Valid<TKey, T>(
        this SerializableDictionary<TKey, T> p_Dic, TKey p_Key, string p_Message) where TKey : notnull where T : class
    {
        if (p_Dic.TryGetValue(p_Key, out T? data)) return data;
        RulesLog.Error($"{p_Message}{p_Key}");
        return null;
    }

    /// <summary>Puts the key on the node while the condition holds and takes it off otherwise.</summary>
    internal static void Apply_SetKey(this SubPlayerData_Abstract_Noti p_Noti, string p_NotiInfoId, string p_Key, bool p_On)
    {
        if (p_On) p_Noti.Apply_AddKey(p_NotiInfoId, p_Key);
        else p_Noti.Apply_RemoveKey(p_NotiInfoId, p_Key);
    }

    /// <summary>The price of one more ticket, which rises with those already bought since the counter last refilled.</summary>
    internal static AssetCountable? Get_TicketChargeCostAsset(this PlayerData p_PlayerData, string p_ChargeCostId, string p_RemainCountAssetId)
    {
        if (p_PlayerData.table.Get_SubTable<SubTable_ChargeCost>().Get_Item(p_ChargeCostId) is not { } cost) return null;
        if (p_PlayerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(p_RemainCountAssetId) is not { } remain) return null;
        // Newer tables may allow fewer than are still open to the player today.
        int boughtCount = (int)Math.Max(remain.MaxCount - remain.Count, 0);
        return AssetCountable.Create_Asset(cost.Get_CostAssetId(boughtCount), cost.Get_CostAssetCount(boughtCount), p_PlayerData);
    }
}
