namespace ROzuredura.Server;

/// <summary>The purchases that were granted. A receipt counts once.</summary>
internal sealed class PurchaseStore(Database p_Database)
{
    /// <summary>Who has used the receipt; 0 for a new one.</summary>
    public long Get_Owner(string p_TransactionId) =>
        p_Database.Read<long>("SELECT uid FROM purchase WHERE transaction_id = $id", ("$id", p_TransactionId));

    public void Add(string p_TransactionId, long p_Uid, string p_ShopItemId, DateTime p_UtcNow) => p_Database.Run(
        "INSERT INTO purchase (transaction_id, uid, shop_item, granted) VALUES ($id, $uid, $item, $now)",
        ("$id", p_TransactionId), ("$uid", p_Uid), ("$item", p_ShopItemId), ("$now", p_UtcNow.Ticks));
}
