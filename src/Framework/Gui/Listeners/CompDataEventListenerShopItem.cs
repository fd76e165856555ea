/*
 * Relays what happens to one shop item: a purchase, a stock reset, the start and end of its sale,
 * and a daily payment. Add_Event hooks one handler to each event of the record in Data. A handler
 * calls Tell with its own interface, so a view hears just the changes whose interfaces it
 * implements.
 */
namespace ROzuredura;

public interface IDataEventShopItem : IDataEvent<CompDataEventListenerShopItem>;
public interface IDataEventShopItem_Buy : IDataEventShopItem { void OnBuy(DataShopItem p_DataShopItem); }
public interface IDataEventShopItem_StockReset : IDataEventShopItem { void OnStockReset(DataShopItem p_DataShopItem); }
public interface IDataEventShopItem_SellStarted : IDataEventShopItem { void OnSellStarted(DataShopItem p_DataShopItem); }
public interface IDataEventShopItem_SellEnded : IDataEventShopItem { void OnSellEnded(DataShopItem p_DataShopItem); }
public interface IDataEventShopItem_DailyPaid : IDataEventShopItem { void OnDailyPaid(DataShopItem p_DataShopItem); }

/// <summary>
/// A new event needs four things here: an interface, an action, a handler, and a line in both
/// Add_Event and Remove_Event.
/// </summary>
public sealed class CompDataEventListenerShopItem : CompDataEventListener<DataShopItem>
{
    public Action? onBuy, onStockReset, onSellStarted, onSellEnded, onDailyPaid;

    protected override void Add_Event()
    {
        Data!.OnApplied_Buy += OnBuy;
        Data!.OnApplied_ResetStock += OnStockReset;
        Data!.OnStartSellEvent += OnSellStared;
        Data!.OnEndSellEvent += OnSellEnded;
        Data!.OnApplied_DailyPay += OnDailyPaid;
    }

    /// <summary>
    /// An event left out here would keep a reference to this listener and go on calling it after
    /// the item is dropped.
    /// </summary>
    protected override void Remove_Event()
    {
        Data!.OnApplied_Buy -= OnBuy;
        Data!.OnApplied_ResetStock -= OnStockReset;
        Data!.OnStartSellEvent -= OnSellStared;
        Data!.OnEndSellEvent -= OnSellEnded;
        Data!.OnApplied_DailyPay -= OnDailyPaid;
    }

    private void OnBuy() => Tell<IDataEventShopItem_Buy>(view => view.OnBuy(Data!), onBuy);

    /// <summary>
    /// The lambda reads Data when it runs, so views get the item held at that moment.
    /// </summary>
    private void OnStockReset() => Tell<IDataEventShopItem_StockReset>(view => view.OnStockReset(Data!), onStockReset);

    private void OnSellStared() => Tell<IDataEventShopItem_SellStarted>(view => view.OnSellStarted(Data!), onSellStarted);

    private void OnSellEnded() => Tell<IDataEventShopItem_SellEnded>(view => view.OnSellEnded(Data!), onSellEnded);

    private void OnDailyPaid() => Tell<IDataEventShopItem_DailyPaid>(view => view.OnDailyPaid(Data!), onDailyPaid);
}
