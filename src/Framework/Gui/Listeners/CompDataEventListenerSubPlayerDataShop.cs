/*
 * Relays purchases and full refreshes of the player's shop data to actions and views. Unlike a
 * listener on one shop item, it hears of every purchase the shop part reports and passes the item
 * along.
 */
namespace ROzuredura;

public interface IDataEventShop : IDataEvent<CompDataEventListenerSubPlayerDataShop>;
public interface IDataEventShop_Buy : IDataEventShop { void OnBuy(DataShopItem p_DataShopItem); }
public interface IDataEventShop_RefreshAll : IDataEventShop { void OnRefreshAll(); }

/// <summary>Its own events come before the views: a screen may put new items in place first.</summary>
public sealed class CompDataEventListenerSubPlayerDataShop : CompDataEventListener
{
    public Action? onBuy, onRefreshAll;

    protected override void Add_Event()
    {
        var part = Get_Part<SubPlayerData_Shop>();
        part.OnApplied_Buy += OnBuy;
        part.OnApplied_RefreshAll += OnRefreshAll;
    }

    protected override void Remove_Event()
    {
        var part = Get_Part<SubPlayerData_Shop>();
        part.OnApplied_Buy -= OnBuy;
        part.OnApplied_RefreshAll -= OnRefreshAll;
    }

    private void OnBuy(DataShopItem p_DataShopItem)
    {
        Raise(onBuy);
        // Tell gets no action here, as Raise has run it already; passing onBuy too would name it
        // twice for one purchase.
        Tell<IDataEventShop_Buy>(view => view.OnBuy(p_DataShopItem));
    }

    private void OnRefreshAll()
    {
        Raise(onRefreshAll);
        Tell<IDataEventShop_RefreshAll>(static view => view.OnRefreshAll());
    }
}
