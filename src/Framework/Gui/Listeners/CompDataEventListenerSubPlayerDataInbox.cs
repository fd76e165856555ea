/*
 * Relays three inbox events from the player's data: an item received, an item deleted, and the
 * expired items cleared. The first two hand the item to views, and the third has none to give.
 * Add_Event and Remove_Event must name the same handlers, since each looks up the inbox part for
 * itself.
 */
namespace ROzuredura;

public interface IDataEventInbox : IDataEvent<CompDataEventListenerSubPlayerDataInbox>;
public interface IDataEventInbox_Receive : IDataEventInbox { void OnReceive(AssetInboxItem p_Item); }
public interface IDataEventInbox_Delete : IDataEventInbox { void OnDelete(AssetInboxItem p_Item); }
/// <summary>
/// A view that draws the list needs this as well as OnDelete, because the clearing has its own
/// event and names no items.
/// </summary>
public interface IDataEventInbox_DeleteExpiredInboxList : IDataEventInbox { void OnDeleteExpiredInboxList(); }

public sealed class CompDataEventListenerSubPlayerDataInbox : CompDataEventListener
{
    public Action? onReceive, onDelete, onDeleteExpiredInboxList;

    protected override void Add_Event()
    {
        var part = Get_Part<SubPlayerData_Inbox>();
        part.OnApplied_ReceiveInbox += OnReceive;
        part.OnApplied_DeleteInbox += OnDelete;
        part.OnApplied_DeleteExpiredInboxList += OnDeleteExpiredInboxList;
    }

    protected override void Remove_Event()
    {
        var part = Get_Part<SubPlayerData_Inbox>();
        part.OnApplied_ReceiveInbox -= OnReceive;
        part.OnApplied_DeleteInbox -= OnDelete;
        part.OnApplied_DeleteExpiredInboxList -= OnDeleteExpiredInboxList;
    }

    private void OnReceive(AssetInboxItem p_Item) => Tell<IDataEventInbox_Receive>(view => view.OnReceive(p_Item), onReceive);

    private void OnDelete(AssetInboxItem p_Item) => Tell<IDataEventInbox_Delete>(view => view.OnDelete(p_Item), onDelete);

    /// <summary>
    /// The lambda captures nothing and can be static, unlike those that carry an item.
    /// </summary>
    private void OnDeleteExpiredInboxList() =>
        Tell<IDataEventInbox_DeleteExpiredInboxList>(static view => view.OnDeleteExpiredInboxList(), onDeleteExpiredInboxList);
}
