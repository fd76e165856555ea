/*
 * Relays the artifact search from the player's data: a search made, one item bought, or everything
 * bought at once. Only the single purchase tells views which item it was. Each handler sends its
 * event to one interface and one action.
 */
namespace ROzuredura;

public interface IDataEventSearchArtifact : IDataEvent<CompDataEventListenerSubPlayerDataSearchArtifact>;
public interface IDataEventSearchArtifact_Search : IDataEventSearchArtifact { void OnSearch(); }
public interface IDataEventSearchArtifact_Purchase : IDataEventSearchArtifact { void OnPurchase(DataArtifactSellItem p_Item); }
/// <summary>
/// Has no item list, so a view must refresh all it shows.
/// </summary>
public interface IDataEventSearchArtifact_PurchaseAll : IDataEventSearchArtifact { void OnPurchaseAll(); }

public sealed class CompDataEventListenerSubPlayerDataSearchArtifact : CompDataEventListener
{
    public Action? onSearch, onPurchase, onPurchaseAll;

    protected override void Add_Event()
    {
        var part = Get_Part<SubPlayerData_SearchArtifact>();
        part.OnApplied_Search += OnSearch;
        part.OnApplied_Purchase += OnPurchase;
        part.OnApplied_PurchaseAll += OnPurchaseAll;
    }

    /// <summary>
    /// Must stay the exact counterpart of Add_Event: a handler missing here would still be called
    /// after the listener has let go of the data.
    /// </summary>
    protected override void Remove_Event()
    {
        var part = Get_Part<SubPlayerData_SearchArtifact>();
        part.OnApplied_Search -= OnSearch;
        part.OnApplied_Purchase -= OnPurchase;
        part.OnApplied_PurchaseAll -= OnPurchaseAll;
    }

    private void OnSearch() => Tell<IDataEventSearchArtifact_Search>(static view => view.OnSearch(), onSearch);

    private void OnPurchase(DataArtifactSellItem p_Item) => Tell<IDataEventSearchArtifact_Purchase>(view => view.OnPurchase(p_Item), onPurchase);

    private void OnPurchaseAll() => Tell<IDataEventSearchArtifact_PurchaseAll>(static view => view.OnPurchaseAll(), onPurchaseAll);
}
