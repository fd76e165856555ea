namespace ROzuredura;

/// <summary>
/// The store of machines that have none. It has whatever the shop sells and takes no money for it. A purchase lies in its file
/// until the game closes it.
/// </summary>
internal sealed class LocalStore
{
    private const string FileName = "store.dat";

    private readonly List<StoreReceipt> _openPurchases = [];

    public LocalStore()
    {
        if (!PersistentDataPath.FileExists(FileName)) return;
        foreach (string line in PersistentDataPath.Load_Text(FileName, p_Encoded: false).Split('\n'))
            if (StoreReceipt.TryRead(line, out StoreReceipt? receipt)) _openPurchases.Add(receipt);
    }

    public IReadOnlyList<StoreReceipt> OpenPurchases => _openPurchases;

    public static List<StoreProduct> Products =>
    [
        .. JTableManager.RootTable!.Get_SubTable<SubTable_ShopItem>().tableItem_Dic.Values
            .Where(static row => row.UseCash)
            .Select(static row => new StoreProduct(JDozaIAP.Create_ProductId(row.shopItemId), JTableManager.Get_String(Str_UI_Shop_Free), "")),
    ];

    /// <summary>What is still open is not sold again. None for what it doesn't have, and when the purchase can't be kept.</summary>
    public StoreReceipt? Sell(string p_ProductId)
    {
        if (_openPurchases.Find(receipt => receipt.ProductId == p_ProductId) is { } open) return open;
        if (!Products.Exists(product => product.ProductId == p_ProductId)) return null;
        var sold = new StoreReceipt(p_ProductId, $"{Guid.NewGuid():N}");
        _openPurchases.Add(sold);
        if (Save()) return sold;
        _openPurchases.Remove(sold);
        return null;
    }

    public void Close(string p_ProductId)
    {
        _openPurchases.RemoveAll(receipt => receipt.ProductId == p_ProductId);
        Save();
    }

    private bool Save()
    {
        if (_openPurchases.Count > 0) return PersistentDataPath.Save_Text(FileName, string.Join('\n', _openPurchases), p_Encode: false);
        PersistentDataPath.Delete(FileName);
        return true;
    }
}
