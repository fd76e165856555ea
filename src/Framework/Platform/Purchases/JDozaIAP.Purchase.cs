/*
 * Carries one purchase at a time through a chain of callbacks, with the _currentProduct fields as
 * its shared state. Initiate_PurchaseProduct buys afresh and ReInitiate_PendingPurchasedProduct
 * starts from the pending list; both meet in Request_ConfirmPurchasedPendingProduct, which goes on
 * to Verify, Finish and Did_Finish. Success ends in Did_Finish and failure in Invoke_FailEvent,
 * and both clear the fields so that the next purchase may begin.
 */
namespace ROzuredura;

/// <summary>
/// The way of a purchase: the store gives a receipt, the list keeps it, the game server checks it and sends the goods,
/// the store closes the purchase, and whoever asked is told. Wherever that breaks off, it goes on from the list.
/// </summary>
public sealed partial class JDozaIAP
{
    /// <summary>
    /// The definition id is also the busy sign: while it is not empty, Is_Refused turns new
    /// requests away.
    /// </summary>
    private string _currentProduct_DefinitionId = "", _currentProduct_ProductId = "";
    private Action<string, List<Asset>>? _currentProduct_SuccessCallback;
    private Action<PurchaseFailResultType>? _currentProduct_FailCallback;

    public void Initiate_PurchaseProduct(string p_DefinitionId, Action<string, List<Asset>>? p_Success, Action<PurchaseFailResultType>? p_Fail)
    {
        // A refused request hears nothing through its callbacks; only the log tells of it.
        if (Is_Refused("이전 구매가 아직 처리중입니다.")) return;
        if (_iAPInitStatus != IAPInitStatusType.Initialized)
        {
            p_Fail?.Invoke(PurchaseFailResultType.Fail_JOrbelIAP_NotInitialized);
            return;
        }
        // The fields must be filled before the store is asked, for JOrbelIAP_Old answers inside
        // the call to Purchase, and the answer reads them.
        Begin(p_DefinitionId, p_Success, p_Fail);
        _currentProduct_ProductId = Create_ProductId(p_DefinitionId);
        _store.Purchase(_currentProduct_ProductId, (receipt, failure) =>
        {
            if (receipt == null)
            {
                Invoke_FailEvent(_currentProduct_DefinitionId, failure);
                return;
            }
            var pending = new PurchasedDozaProduct(_currentProduct_DefinitionId, _currentProduct_ProductId, receipt);
            // Listed before the server is asked, so that a failed check leaves the receipt here
            // for ReInitiate_PendingPurchasedProduct.
            _purchasedPendingProducts.Add(pending);
            Request_ConfirmPurchasedPendingProduct(pending);
        });
    }

    /// <summary>Goes on with a purchase that broke off.</summary>
    public void ReInitiate_PendingPurchasedProduct(
        string p_DefinitionId, Action<string, List<Asset>>? p_Success, Action<PurchaseFailResultType>? p_Fail)
    {
        if (Is_Refused("이전 구매 처리가 진행 중 입니다.")) return;
        Begin(p_DefinitionId, p_Success, p_Fail);
        // Begin has already run, so a missing entry reaches the new caller's fail callback through
        // Invoke_FailEvent.
        if (Get_PurchasedPendingProduct(p_DefinitionId) is { } pending)
        {
            Request_ConfirmPurchasedPendingProduct(pending);
            return;
        }
        RulesLog.Error($"{JDozaIAPPrefix}Pending된 상품이 아닙니다.");
        Invoke_FailEvent(p_DefinitionId, PurchaseFailResultType.Fail_JOrbelIAP_NoPendingProduct);
    }

    /// <summary>Gives up the first open purchase, goods and all.</summary>
    public void Force_CancelPendingProduct()
    {
        if (_purchasedPendingProducts.FirstOrDefault() is not { } pending) return;
        // The entry goes only when the store says it is closed, but the current purchase is
        // cleared without waiting for a later answer.
        _store.Finish(pending.productId, isFinished =>
        {
            if (isFinished) _purchasedPendingProducts.Remove(pending);
        });
        Clear_CurrentProduct();
    }

    private bool Is_Refused(string p_BusyMessage)
    {
        if (!IsEditor && _currentProduct_DefinitionId == "") return false;
        RulesLog.Error($"{JDozaIAPPrefix}{(IsEditor ? "에디터에서는 사용할 수 없습니다." : p_BusyMessage)}");
        return true;
    }

    private void Begin(string p_DefinitionId, Action<string, List<Asset>>? p_Success, Action<PurchaseFailResultType>? p_Fail) =>
        (_currentProduct_DefinitionId, _currentProduct_SuccessCallback, _currentProduct_FailCallback) = (p_DefinitionId, p_Success, p_Fail);

    private void Request_ConfirmPurchasedPendingProduct(PurchasedDozaProduct p_Pending) => _store.Verify(p_Pending, verdict =>
    {
        // The entry is looked up by the id in the verdict, not by the one sent. When none matches,
        // the null id keeps OnFailPendingPurchasedProduct silent and only the callback hears of
        // it. A receipt that is not granted stays on the list.
        if (Get_PurchasedPendingProduct(verdict.DefinitionId) is not { } pending)
            Invoke_FailEvent(null, PurchaseFailResultType.Fail_JOrbelIAP_NoPendingProduct);
        else if (!verdict.IsGranted) Invoke_FailEvent(verdict.DefinitionId, verdict.Failure);
        else _store.Finish(verdict.ProductId, isFinished => Did_Finish(pending, verdict.Goods, isFinished));
    });

    private void Did_Finish(PurchasedDozaProduct p_Pending, List<Asset> p_Goods, bool p_IsFinished)
    {
        // The entry stays on the list, so the purchase can be taken up again.
        if (!p_IsFinished)
        {
            Invoke_FailEvent(_currentProduct_DefinitionId, PurchaseFailResultType.Fail_IAPSystem_Unknown);
            return;
        }
        _purchasedPendingProducts.Remove(p_Pending);
        string definitionId = _currentProduct_DefinitionId;
        if (_currentProduct_SuccessCallback == null) RulesLog.Error($"{JDozaIAPPrefix}_currentProduct_SuccessCallback == null");
        _currentProduct_SuccessCallback?.Invoke(definitionId, p_Goods);
        OnConfirmedPendingPurchasedProduct?.Invoke(definitionId);
        // Cleared last, so a purchase started from within the success callback or the event is
        // still refused as busy.
        Clear_CurrentProduct();
    }

    private void Invoke_FailEvent(string? p_DefinitionId, PurchaseFailResultType p_Type)
    {
        // The callback comes first, then the event, and the clearing last; clearing earlier would
        // lose the callback.
        _currentProduct_FailCallback?.Invoke(p_Type);
        if (!string.IsNullOrEmpty(p_DefinitionId)) OnFailPendingPurchasedProduct?.Invoke(p_DefinitionId);
        Clear_CurrentProduct();
    }

    private void Clear_CurrentProduct()
    {
        _currentProduct_DefinitionId = _currentProduct_ProductId = "";
        _currentProduct_SuccessCallback = null;
        _currentProduct_FailCallback = null;
    }
}
