/*
 * Turns a player away when something is missing or locked, and shows what a guild or event gave. A
 * shortage comes in through PopNotEnoughAsset, which offers the shop for gems and a refusal text
 * for other assets. The way to the shop leads through Open_ShopCharge, which first asks
 * Check_ContentUnlock; that takes its text from Get_LockMessage, where null means open. The reward
 * pops come from prefabs and get their start values before Play.
 */
namespace ROzuredura;

/// <summary>What every screen says when something is missing or locked.</summary>
public sealed partial class CompGUIWindowManager
{
    private const string ShopContentId = "Shop";

    /// <summary>
    /// The first button goes through Open_ShopCharge, so p_OnBeforeChangeToShop runs only if the
    /// shop is unlocked. p_OnCancel belongs to the second button.
    /// </summary>
    public void PopWindowNotEnoughGem(long p_NotEnoughCount, Action? p_OnBeforeChangeToShop = null, Action? p_OnCancel = null) => JPop.PopWindow(
        JTableManager.Get_String(Str_FailMsgPopup_IsNotEnoughGemTitle),
        JTableManager.Get_StringFormat(Str_FailMsgPopup_IsNotEnoughGemContent, p_NotEnoughCount),
        JTableManager.Get_String(Str_FailMsgPopup_IsNotEnoughGemButton), () => Open_ShopCharge("ShopItemGroup_Gem", p_OnBeforeChangeToShop),
        JTableManager.Get_String(Str_Word_Cancel), p_OnCancel);

    public void PopNotEnoughAsset(Asset p_NotEnoughAsset, Action? p_OnBeforeChangeToShop = null, Action? p_OnCancel = null)
    {
        // The pattern needs both the countable type, which holds the missing count, and the gem
        // id. For other assets neither callback is used.
        if (p_NotEnoughAsset is AssetCountable { assetId: AssetId.Asset_Gem } gem)
            PopWindowNotEnoughGem(gem.Count, p_OnBeforeChangeToShop, p_OnCancel);
        else Refusal.Pop(Str_FailMsgNotEnoughCost_Asset, p_NotEnoughAsset.AssetName);
    }

    /// <summary>Opens the shop where money buys money, at one of its groups.</summary>
    public void Open_ShopCharge(string p_ShopItemGroupId, Action? p_OnBeforeChangeToShop = null)
    {
        // Check_ContentUnlock has already told the player why, so a locked shop ends here, before
        // the caller's callback runs.
        if (!Check_ContentUnlock(ShopContentId)) return;
        p_OnBeforeChangeToShop?.Invoke();
        CompGUIWindow_Shop? shop = Exists(WindowId.Shop) ? Get_Window<CompGUIWindow_Shop>(WindowId.Shop) : null;
        // The tab is chosen before the window changes, while CurrentShopTab is read after it, so
        // the scroll goes to the tab that is current by then.
        shop?.tabType = CompGUIWindow_Shop.TabType.Charge;
        Change_Window(WindowId.Shop, true);
        shop?.CurrentShopTab?.Set_AutoScroll(p_ShopItemGroupId);
    }

    /// <summary>Tells the player what opens the content if it is still locked. A content without rules is open.</summary>
    public static bool Check_ContentUnlock(string p_ContentId)
    {
        DataContent? content = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Content>().Get_DataContent(p_ContentId);
        // Null comes either from an unknown content or from one without a lock, and both count as
        // open.
        if (content?.Get_LockMessage() is not { } message) return true;
        Refusal.Pop_Text(message);
        return false;
    }

    public void PopGetGuildContributionReward(int p_Level, long p_Exp, long p_AddedExp, List<Asset> p_Assets, bool p_IsCoinEvent)
    {
        if (JResources.Load(ResourceManager.Instance.popGetGuildContributionRewardPrefabPath)?.Create() is not { } pop) return;
        JKernel.DontDestroyOnLoad(pop);
        CompGUIGuildContributionReward reward = pop.Get<CompGUIGuildContributionReward>()!;
        // The required exp of each table row, in the order of the dictionary. Like the start level
        // and exp it must be there before Play, which is handed only the exp that was added.
        reward.needExpArray = [.. JTableManager.RootTable!.Get_SubTable<SubTable_GuildContributionLevelExp>().tableItem_Dic.Values.Select(static row => row.requiredExp)];
        (reward.startLevel, reward.startExp) = (p_Level, p_Exp);
        reward.assetGroup.Set(p_Assets);
        reward.coinEventStateGroup.Apply(p_IsCoinEvent ? "Enable" : "Disable");
        reward.Play(p_AddedExp);
    }

    /// <summary>Of all bonuses only the event's has a chest to fill.</summary>
    public void PopGetStackPoint(Dictionary<string, (int prevPoint, int addPoint)> p_StackPointChangeInfoDic)
    {
        if (p_StackPointChangeInfoDic.TryGetValue("StackBonus_EventDragon", out (int prevPoint, int addPoint) change))
            PopGetStackPointForSpecialDragonEvent(change.prevPoint, change.addPoint);
    }

    public void PopGetStackPointForSpecialDragonEvent(int p_PrevPoint, int p_AddPoint)
    {
        // A director that is already enabled is used again, so a second gain restarts it instead
        // of stacking another pop. The prefab is loaded only if there is none.
        CompGUIGetStackPointDirector? director = CompGUIGetStackPointDirector.enabledList.FirstOrDefault() ?? JResources.Load(
            ResourceManager.Instance.popGetStackPointPrefabPath)?.Create().Get<CompGUIGetStackPointDirector>();
        if (director == null) return;
        (director.startPoint, director.addPoint) = (p_PrevPoint, p_AddPoint);
        director.Play();
    }
}

/// <summary>
/// SubTableItem is read only behind a lock check that returned true. With both locks on, the player
/// reads about the goddess level alone.
/// </summary>
public static class DataContentExtension
{
    /// <summary>None when the content is open. The level counts first.</summary>
    public static string? Get_LockMessage(this DataContent p_Content) =>
        p_Content.IsLockByGoddessLevel() ? JTableManager.Get_StringFormat(Str_LockContent_PlayerLevel, p_Content.SubTableItem!.goddessLevel)
        : p_Content.IsLockByComebackCount() ? JTableManager.Get_StringFormat(Str_LockContent_ComebackCount, p_Content.SubTableItem!.comebackCount)
        : null;
}
