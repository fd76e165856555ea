namespace ROzuredura;

public sealed class PurchaseRequest
{
    public string definitionId = "";
    public string storeId = "";
    public string receipt = "";
}

public sealed class PurchaseResponse
{
    public bool success;
    public PurchaseFailResultType purchaseFailResultType;
    public string definitionId = "";
    public string storeId = "";
    public ServerActionItem_Shop_Buy? serverActionItem_Shop_Buy;
}

public sealed class PurchaseDozaRequest
{
    /// <summary>The item of the shop.</summary>
    public string definitionId = "";

    /// <summary>The store's name of it; empty for what game assets buy.</summary>
    public string productId = "";

    /// <summary>What the store wrote for the game server.</summary>
    public string bypassInfo = "";
}

public sealed class PurchaseDozaResponse
{
    public bool success;
    public PurchaseFailResultType purchaseFailResultType;
    public string definitionId = "";
    public string productId = "";

    /// <summary>Only shows what was granted. The grant itself comes as an action of the envelope.</summary>
    public ServerActionItem_Shop_Buy? serverActionItem_Shop_Buy;
}

public enum PurchaseFailResultType
{
    Fail_IAPSystem_PurchasingUnavailable,
    Fail_IAPSystem_ExistingPurchasePending,
    Fail_IAPSystem_ProductUnavailable,
    Fail_IAPSystem_SignatureInvalid,
    Fail_IAPSystem_UserCancelled,
    Fail_IAPSystem_PaymentDeclined,
    Fail_IAPSystem_DuplicateTransaction,
    Fail_IAPSystem_Unknown,
    Fail_JOrbelIAP_NotInitialized,
    Fail_JOrbelIAP_NoReceipt,
    Fail_JOrbelIAP_NoPendingProduct,
    Fail_Server_ProductError,
    Fail_Server_ReceiptError,
    Fail_Doza_IAPV4RestrictPayments,
}
