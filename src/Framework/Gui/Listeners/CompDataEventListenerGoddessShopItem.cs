/*
 * Reports level-ups and unlocking of one goddess shop item to the views of its own object, then to
 * the two actions. The base class hooks and unhooks both handlers as the record is replaced or the
 * component is enabled and disabled.
 */
namespace ROzuredura;

public interface IDataEventGoddessShopItem : IDataEvent<CompDataEventListenerGoddessShopItem>;
public interface IDataEventGoddessShopItem_LevelUp : IDataEventGoddessShopItem { void OnGoddessShopItemLevelUp(DataGoddessShopItem p_Item); }
public interface IDataEventGoddessShopItem_Unlock : IDataEventGoddessShopItem { void OnUnlock(DataGoddessShopItem p_Item); }

public sealed class CompDataEventListenerGoddessShopItem : CompDataEventListener<DataGoddessShopItem>
{
    public Action? OnLevelUpEvent, onUnlockEvent;

    protected override void Add_Event()
    {
        Data!.OnApplied_LevelUpEvent += OnLevelUp;
        Data!.OnApplied_UnlockEvent += OnUnlock;
    }

    protected override void Remove_Event()
    {
        Data!.OnApplied_LevelUpEvent -= OnLevelUp;
        Data!.OnApplied_UnlockEvent -= OnUnlock;
    }

    /// <summary>
    /// Hands on the item that the event brings, whereas OnUnlock, whose event brings none, takes it
    /// from Data.
    /// </summary>
    private void OnLevelUp(DataGoddessShopItem p_Item) =>
        Tell<IDataEventGoddessShopItem_LevelUp>(view => view.OnGoddessShopItemLevelUp(p_Item), OnLevelUpEvent);

    private void OnUnlock() => Tell<IDataEventGoddessShopItem_Unlock>(view => view.OnUnlock(Data!), onUnlockEvent);
}
