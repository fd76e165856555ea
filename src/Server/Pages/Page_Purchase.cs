namespace ROzuredura.Server;

/// <summary>For a store that this game does not sell in.</summary>
internal sealed class Page_Purchase : Page<PurchaseRequest, PurchaseResponse>
{
    protected override PurchaseResponse Answer(Session p_Session, PurchaseRequest p_Request) => new()
    {
        purchaseFailResultType = PurchaseFailResultType.Fail_IAPSystem_PurchasingUnavailable,
        definitionId = p_Request.definitionId, storeId = p_Request.storeId,
    };
}
