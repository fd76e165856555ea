/*
 * Hands the receipt to ReceiptDesk.Take and turns its verdict into the answer.
 */
namespace ROzuredura.Server;

/// <summary>Sells what the device's own store has a receipt for.</summary>
internal sealed class Page_Purchase : Page<PurchaseRequest, PurchaseResponse>
{
    protected override PurchaseResponse Answer(Session p_Session, PurchaseRequest p_Request)
    {
        // Null means sold. The failure type then falls back to the enum's default value, so
        // success has to be read first.
        PurchaseFailResultType? failure =
            ReceiptDesk.Take(p_Session, p_Request.definitionId, p_Request.storeId, p_Request.receipt, out ServerActionItem_Shop_Buy? purchase);
        return new()
        {
            success = failure == null, purchaseFailResultType = failure ?? default, definitionId = p_Request.definitionId,
            storeId = p_Request.storeId, serverActionItem_Shop_Buy = purchase,
        };
    }
}
