/*
 * Queues requests and decides which may start. Request wraps its arguments in a JWWWItem, adds it
 * to _items and calls Pick_JWWWItem, which starts waiting items as far as the limit, the exclusive
 * channel and the options of active items allow. When no item is waiting or running any more,
 * Pick_JWWWItem calls StopAll, which empties the list and clears the busy flag.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    private const int MostStartedAtOnce = 3;

    private readonly List<JWWWItem> _items = [];
    private long _jWWWItemUid;
    private JWWWItem? _exclusiveChannelOwner;
    private bool _isBusy;

    /// <summary>A request is queued or under way.</summary>
    public static bool IsBusy { get => Instance._isBusy; internal set => Instance._isBusy = value; }

    public bool IsExclusiveChannelBusy => _exclusiveChannelOwner != null;

    /// <summary>False when the request cannot be put into words; then nothing is sent.</summary>
    public static bool Request(
        ItemType p_ItemType, string p_RequestPath, string p_RequestString, Dictionary<OptionType, object>? p_OptionDic, JWWWCallback p_Callback)
    {
        if (string.IsNullOrEmpty(p_RequestPath))
        {
            RulesLog.Error("JWWW : Resource Path is NULL !!!");
            return false;
        }
        var item = new JWWWItem(Instance, p_ItemType, p_RequestPath, p_RequestString, p_OptionDic, p_Callback);
        // An item that is not ready is dropped before it touches the queue, the busy flag or the
        // hold on actions.
        if (!item.IsReady) return false;
        item.Hold_Actions();
        IsBusy = true;
        Instance._items.Add(item);
        Instance.Pick_JWWWItem();
        return true;
    }

    /// <summary>Ends all requests. A check whether the device is connected goes on: the game is held until it is answered.</summary>
    public static void StopAll()
    {
        JWWW client = Instance;
        // The loop runs over a copy and the list is emptied first, so a Stop that reaches back
        // into the queue does not disturb the loop.
        JWWWItem[] items = [.. client._items];
        client._items.Clear();
        foreach (JWWWItem item in items)
            if (item.Status != ItemStatus.SUCCESS) item.Stop();
        client._exclusiveChannelOwner = null;
        client._isBusy = false;
        RulesLog.Info($"{JWWWLogPrefix}Item is all done. (isBusy = false;)");
    }

    private void Pick_JWWWItem()
    {
        RulesLog.Info($"{JWWWLogPrefix}Pick_JWWWItem : try to find");
        List<JWWWItem> active = _items.FindAll(static item => item.Status is ItemStatus.COMMUNICATING or ItemStatus.WAITING_RETRY);
        // True for an empty list as well. An item with status NONE still waits for its start and
        // keeps the queue alive.
        if (_items.TrueForAll(static item => item.Status is ItemStatus.SUCCESS or ItemStatus.FAIL or ItemStatus.UNLOADED))
        {
            StopAll();
            return;
        }

        // Active requests of type GAMESERVER do not count: one of them beside two others leaves 3
        // - 2 = 1 start. In the loop below a start uses up a place whatever its type.
        int free = MostStartedAtOnce - active.Count(static item => item.itemType != ItemType.GAMESERVER);
        // One active request that does not allow others keeps the whole queue waiting.
        if (active.Exists(static item => !item.Has(OptionType.Allow_Other_Connection))) return;
        foreach (JWWWItem item in _items.ToArray())
        {
            if (free <= 0) return;
            if (item.Status != ItemStatus.NONE || (item.Has(OptionType.Use_Exclusive_Channel) && IsExclusiveChannelBusy)) continue;
            RulesLog.Info($"{JWWWLogPrefix}Pick_JWWWItem : {item.FileName}");
            item.StartRequest();
            free--;
            // The same rule for the item just started: nothing may join it in this pass.
            if (!item.Has(OptionType.Allow_Other_Connection)) return;
        }
    }
}
