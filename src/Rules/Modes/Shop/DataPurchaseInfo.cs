namespace ROzuredura;

/// <summary>One purchase with real money, kept while it can still be withdrawn.</summary>
public sealed class DataPurchaseInfo
{
    public string shopItemId = "";
    public string transactionId = "";
    public DateTime purchaseUtcTime;
    public DateTime expireUtcTime;
    public bool isRefund;
    public List<string> inboxUid_List = [];
}
