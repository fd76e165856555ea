/*
 * Relays two events of the goddess shop data. A change of cloth goes to views and to an action,
 * while a change of an item's level goes to an action alone.
 */
namespace ROzuredura;

public interface IDataEventGoddessShop_ClothChanged : IDataEvent<CompDataEventListenerSubPlayerDataGoddessShop> { void OnClothChanged(DataGoddessShopItem? p_Cloth); }

public sealed class CompDataEventListenerSubPlayerDataGoddessShop : CompDataEventListener
{
    public Action? onClothChanged, onItemLevelChanged;

    protected override void Add_Event()
    {
        var part = Get_Part<SubPlayerData_GoddessShop>();
        part.OnApplied_ClothChanged += OnClothChanged;
        part.OnApplied_ItemLevelChanged += OnItemLevelChanged;
    }

    protected override void Remove_Event()
    {
        var part = Get_Part<SubPlayerData_GoddessShop>();
        part.OnApplied_ClothChanged -= OnClothChanged;
        part.OnApplied_ItemLevelChanged -= OnItemLevelChanged;
    }

    private void OnClothChanged(string p_ClothId)
    {
        // The id from the event is not used: views get what the shop data holds as current by now,
        // which may be null.
        DataGoddessShopItem? cloth = Get_Part<SubPlayerData_GoddessShop>().CurrentClothData;
        Tell<IDataEventGoddessShop_ClothChanged>(view => view.OnClothChanged(cloth), onClothChanged);
    }

    /// <summary>
    /// No interface exists for this event, so Raise is enough, and the item is not passed on.
    /// </summary>
    private void OnItemLevelChanged(DataGoddessShopItem p_Item) => Raise(onItemLevelChanged);
}
