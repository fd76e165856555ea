/*
 * Switches between two window ids by tab and turns clicks on goddess shop items into player
 * actions. A level-up click runs its action, names a missing asset if there is one, and marks the
 * item group. The first purchase of a cloth ends in a popup whose confirm button leads to PutOn,
 * the same path the cloth icons take.
 */
namespace ROzuredura;

/// <summary>Lessons for the whole nest: one room asks for gold, the other for what only travellers bring home.</summary>
public sealed partial class CompGUIWindow_Lab : CompGUIWindow
{
    public required CompGUIViewGoddessShopItemGroup lessonGroup;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_GoddessShop Lessons => Player.Get_SubPlayerData<SubPlayerData_GoddessShop>();

    public override void OnHudTabSelected(int p_Index) =>
        CompGUIWindowManager.Instance!.Change_Window(p_Index == 0 ? WindowId.Lab0 : WindowId.Lab1, false);

    public override void Enter() { }

    public override void Exit() { }

    public void OnLevelUpButtonClicked(CompGUIDeliver p_Deliver)
    {
        // The clicked element carries the item id as a string. Without an id, or with one the shop
        // data does not know, no action is run.
        if (p_Deliver.Get_Object<string>() is not { } id || Lessons.Get_DataGoddessShopItem(id) is not { } item) return;
        ActionItem_Goddess_ShopItemLevelUp action = ActionItem_Goddess_ShopItemLevelUp.Run(Player, JTimer.Get_UTCNow(), id);
        if (action is { actionResultType: ActionResultType.Fail, notEnoughAsset: { } missing })
            CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing);
        lessonGroup.Mark_Next();
        // The lock state from before the action tells a purchase from a later level-up, so cloth
        // that was already unlocked levels up without the popup.
        if (action.actionResultType != ActionResultType.Success || !action.prevIsLock || item.subTableItem.itemType != GoddessShopItemType.Cloth)
            return;
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_GoddessCloth_PopupClothBuySuccessTitle),
            JTableManager.Get_String(Str_UI_GoddessCloth_PopupClothBuySuccessDesc),
            JTableManager.Get_String(Str_Word_Confirm), () => PutOn(id), p_ShowCloseButton: true);
    }

    public void OnGoddessClothIconClicked(CompGUIDeliver p_Deliver)
    {
        if (p_Deliver.Get_Object<string>() is { } id) PutOn(id);
    }

    public static void PutOn(string p_ClothId)
    {
        // Choosing the cloth that is already worn runs no action.
        if (p_ClothId != Lessons.CurrentClothId) ActionItem_Goddess_ClothPutOn.Run(Player, JTimer.Get_UTCNow(), p_ClothId);
    }
}
