namespace ROzuredura;

/// <summary>A store, and the page of the game server that reads its receipts. Each call is answered once.</summary>
public interface IPurchaseStore
{
    /// <summary>What it sells; none when it could not be asked.</summary>
    void Get_Products(Action<List<StoreProduct>?> p_Done);

    /// <summary>What left it and has not been closed; none when it could not be asked.</summary>
    void Restore(Action<List<(string ProductId, string Receipt)>?> p_Done);

    /// <summary>Without a receipt the failure counts.</summary>
    void Purchase(string p_ProductId, Action<string?, PurchaseFailResultType> p_Done);

    void Verify(JDozaIAP.PurchasedDozaProduct p_Pending, Action<PurchaseVerdict> p_Done);

    /// <summary>Closes a purchase, whose goods have arrived.</summary>
    void Finish(string p_ProductId, Action<bool> p_Done);
}

public sealed record StoreProduct(string ProductId, string Price, string Currency);

/// <summary>What the game server says of a receipt. The goods are only to be shown.</summary>
public sealed record PurchaseVerdict(bool IsGranted, PurchaseFailResultType Failure, string DefinitionId, string ProductId, List<Asset> Goods);
