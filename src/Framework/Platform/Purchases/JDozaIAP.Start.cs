/*
 * Brings the shop from NotTriedYet through Waiting to Initialized or Fail. The first loaded table
 * gives the list of products, then the store is asked for prices and after that for open
 * purchases, each answer starting the next step. A null answer goes to Retry, which repeats the
 * same question or ends in Fail. Later tables are only compared with the list, and
 * Check_IsIAPInitialized tells callers and listeners how things stand.
 */
namespace ROzuredura;

/// <summary>What is sold stands in the game's tables, its price and open purchases are asked of the store. Without both nothing is sold.</summary>
public sealed partial class JDozaIAP
{
    private const int MostRetries = 3;

    private IAPInitStatusType _iAPInitStatus;
    private string _initializedTableVersion = "";
    /// <summary>
    /// Shared by both questions to the store and set back to zero after each good answer, so each
    /// question has its own three retries.
    /// </summary>
    private int _reTryCount;

    public enum IAPInitStatusType { NotTriedYet, Waiting, Initialized, Fail }

    public void Check_IsIAPInitialized(Action? p_Success = null, Action? p_Waiting = null, Action? p_Fail = null)
    {
        // The editor counts as initialised here, so p_Success is called there. The event below
        // still passes the field itself, which the editor leaves at NotTriedYet because OnCreated
        // does not subscribe to the tables there.
        switch (IsEditor ? IAPInitStatusType.Initialized : _iAPInitStatus)
        {
            case IAPInitStatusType.NotTriedYet:
                RulesLog.Error($"{JDozaIAPPrefix}로직의 문제로 초기화 조차 시도 되지 않았다.");
                p_Fail?.Invoke();
                break;
            case IAPInitStatusType.Waiting:
                RulesLog.Info($"{JDozaIAPPrefix}The store has not answered yet.");
                p_Waiting?.Invoke();
                break;
            case IAPInitStatusType.Initialized:
                p_Success?.Invoke();
                break;
            case IAPInitStatusType.Fail:
                RulesLog.Error($"{JDozaIAPPrefix}인앱이 아직 초기화되지 않아서 상점을 이용할 수 없음. 게임을 껏다켜야함.");
                p_Fail?.Invoke();
                break;
        }
        OnCheckIAPInitialized?.Invoke(_iAPInitStatus);
    }

    private void OnTableInitialized()
    {
        // While the status is Waiting or Fail, a new table changes nothing.
        if (_iAPInitStatus == IAPInitStatusType.NotTriedYet)
        {
            AddProductFromTable();
            Try_GetProductInfoFromDoza();
        }
        else if (_iAPInitStatus == IAPInitStatusType.Initialized && JTableManager.RootTable!.tableVersion != _initializedTableVersion)
        {
            Check_AddedProduct_WithTable();
        }
    }

    private void AddProductFromTable()
    {
        // Kept so that a later table of the same version skips the search for new items.
        _initializedTableVersion = JTableManager.RootTable!.tableVersion;
        _products = [.. Get_SoldItemIds().Select(static id => new DozaProduct { definitionId = id, productId = Create_ProductId(id) })];
    }

    private void Try_GetProductInfoFromDoza()
    {
        _iAPInitStatus = IAPInitStatusType.Waiting;
        _store.Get_Products(Did_GetProductInfo);
    }

    private void Did_GetProductInfo(List<StoreProduct>? p_Sold)
    {
        if (p_Sold == null)
        {
            Retry(Try_GetProductInfoFromDoza);
            return;
        }
        _reTryCount = 0;
        foreach (StoreProduct sold in p_Sold)
        {
            // Only products found in the table are marked and priced. The rest of the store's list
            // is just logged.
            if (Get_ProductByProductId(sold.ProductId) is { } product)
                (product.isInDoza, product.localizedPriceString, product.isoCurrencyCode) = (true, sold.Price, sold.Currency);
            else RulesLog.Info($"{JDozaIAPPrefix}The shop doesn't have {sold.ProductId}.");
        }
        // These stay in Products with isInDoza false and no price.
        foreach (DozaProduct missing in _products.Where(static product => !product.isInDoza))
            RulesLog.Error($"{JDozaIAPPrefix}getProductInfo : 테이블에 존재하는 상품이 Doza에 등록되지 않았습니다. : {missing.definitionId}");
        Try_RestoreFromDoza();
    }

    private void Try_RestoreFromDoza() => _store.Restore(p_Open =>
    {
        // Null means that the store could not be asked; an empty list is a good answer and lets
        // the start finish.
        if (p_Open == null)
        {
            Retry(Try_RestoreFromDoza);
            return;
        }
        _reTryCount = 0;
        foreach ((string productId, string receipt) in p_Open)
        {
            // What the shop no longer knows can't be asked for; the store keeps it.
            if (Get_ProductByProductId(productId) is { } product) _purchasedPendingProducts.Add(new(product.definitionId, productId, receipt));
            else RulesLog.Warning($"{JDozaIAPPrefix}An open purchase of {productId} is left to the store.");
        }
        // Set before the check, which is called without callbacks just to raise
        // OnCheckIAPInitialized, so that listeners hear Initialized.
        _iAPInitStatus = IAPInitStatusType.Initialized;
        Check_IsIAPInitialized();
    });

    private void Retry(Action p_Ask)
    {
        // The count is raised before it is compared: 1, 2 and 3 ask again at once, 4 gives up. A
        // silent store is thus asked four times in all.
        if (++_reTryCount <= MostRetries)
        {
            p_Ask();
            return;
        }
        RulesLog.Error($"{JDozaIAPPrefix}The store doesn't answer.");
        _iAPInitStatus = IAPInitStatusType.Fail;
        Pop_InitFailure();
    }

    /// <summary>
    /// Confirming restarts the game through JKernel.ResetAll. JOrbelIAP_Old shows the same window
    /// in debug mode.
    /// </summary>
    internal static void Pop_InitFailure() => JPop.PopWindow(
        JTableManager.Get_String(Str_System_ErrorPaymentInitTitle), JTableManager.Get_String(Str_System_ErrorPaymentInitMsg),
        JTableManager.Get_String(Str_System_Confirm), JKernel.ResetAll);

    /// <summary>The store can't learn new products while the game runs.</summary>
    private void Check_AddedProduct_WithTable()
    {
        // Only added items matter: an id that the list from the start lacks asks the player to
        // quit. Items that were removed or changed under the same id pass unnoticed.
        if (Get_SoldItemIds().Any(id => Get_ProductByProductId(Create_ProductId(id)) == null))
            JPop.PopWindow(
                JTableManager.Get_String(Str_System_NeedDataInit), JTableManager.Get_String(Str_System_NeedRestartGame),
                JTableManager.Get_String(Str_System_Confirm), JKernel.GameQuit);
    }

    /// <summary>
    /// Only rows paid with cash go to the store. The root table must be loaded before this is
    /// called.
    /// </summary>
    private static IEnumerable<string> Get_SoldItemIds() =>
        JTableManager.RootTable!.Get_SubTable<SubTable_ShopItem>().tableItem_Dic.Values.Where(static row => row.UseCash).Select(static row => row.shopItemId);
}
