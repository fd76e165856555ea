namespace ROzuredura;

/// <summary>What every screen says when something is missing or locked.</summary>
public sealed partial class CompGUIWindowManager
{
    public const string GemGroupId = "ShopItemGroup_Gem";
    private const string ShopContentId = "Shop";

    public void PopWindowNotEnoughGem(long p_NotEnoughCount, Action? p_OnBeforeChangeToShop = null, Action? p_OnCancel = null) => JPop.PopWindow(
        JTableManager.Get_String(Str_FailMsgPopup_IsNotEnoughGemTitle),
        JTableManager.Get_StringFormat(Str_FailMsgPopup_IsNotEnoughGemContent, p_NotEnoughCount),
        JTableManager.Get_String(Str_FailMsgPopup_IsNotEnoughGemButton), () => Open_ShopCharge(GemGroupId, p_OnBeforeChangeToShop),
        JTableManager.Get_String(Str_Word_Cancel), p_OnCancel);

    public void PopNotEnoughAsset(Asset p_NotEnoughAsset, Action? p_OnBeforeChangeToShop = null, Action? p_OnCancel = null)
    {
        if (p_NotEnoughAsset is AssetCountable { assetId: AssetId.Asset_Gem } gem)
            PopWindowNotEnoughGem(gem.Count, p_OnBeforeChangeToShop, p_OnCancel);
        else Refusal.Pop(Str_FailMsgNotEnoughCost_Asset, p_NotEnoughAsset.AssetName);
    }

    /// <summary>Opens the shop where money buys money, at one of its groups.</summary>
    public void Open_ShopCharge(string p_ShopItemGroupId, Action? p_OnBeforeChangeToShop = null)
    {
        if (!Check_ContentUnlock(ShopContentId)) return;
        p_OnBeforeChangeToShop?.Invoke();
        var shop = Exists(WindowId.Shop) ? Get_Window<CompGUIWindow>(WindowId.Shop) as IShopWindow : null;
        shop?.Choose_Charge();
        Change_Window(WindowId.Shop, true);
        shop?.Scroll_To(p_ShopItemGroupId);
    }

    /// <summary>Opens the player's dragons to change a mode's team.</summary>
    public void Open_TeamEdit(ModeId p_ModeId, string p_TeamPresetId, IEnumerable<string>? p_ExcludedEvolSetIds = null, string p_ExcludedStrId = "")
    {
        (Get_Window(WindowId.UncommonDragonManage) as ITeamWindow)?.Edit_Team(p_ModeId, p_TeamPresetId, p_ExcludedEvolSetIds ?? [], p_ExcludedStrId);
        Change_Window(WindowId.UncommonDragonManage, true);
    }

    /// <summary>Tells the player what opens the content if it is still locked. A content without rules is open.</summary>
    public static bool Check_ContentUnlock(string p_ContentId)
    {
        DataContent? content = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Content>().Get_DataContent(p_ContentId);
        return content?.Tell_Lock() != true;
    }
}
