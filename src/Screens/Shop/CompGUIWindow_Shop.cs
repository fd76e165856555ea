namespace ROzuredura;

/// <summary>The shop of the house: baskets, goods, promises and the treasury. Whatever is bought is looked at once more before.</summary>
public sealed partial class CompGUIWindow_Shop : CompGUIWindow, IShopWindow
{
    /// <summary>The ways to show a group of items, by the names that the tables use.</summary>
    public Dictionary<string, Func<Node>> shopItemGroupTemplateDic = [];

    /// <summary>The ware on the counter. Its views are on its own object.</summary>
    public required Node popBuyConfirm;

    private DataShopItem? _checkingDataShopItem;

    public enum TabType { Package, General, Special, Charge, Length }

    /// <summary>The tab that is shown, or will be when the shop opens.</summary>
    public TabType tabType { get => (TabType)selectedTabIndex; set => selectedTabIndex = (int)value; }

    public CompGUITab_Shop? CurrentShopTab => tabDatas.ElementAtOrDefault(selectedTabIndex)?.content?.Get<CompGUITab_Shop>();

    public override bool ShowBaseHudOption => false;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    public override void Enter()
    {
        ActionItem_Shop_RefreshAll.Run(Player, JTimer.Get_UTCNow());
        CurrentShopTab!.Open();
        JDozaIAP.Instance.OnCheckIAPInitialized += OnIAPIntializedSuccess;
        if (JDozaIAP.IsInitialized) return;
        JPop.PopLoadingImmediately(0.5f);
        JDozaIAP.Instance.Check_IsIAPInitialized();
    }

    public override void Exit()
    {
        JDozaIAP.Instance.OnCheckIAPInitialized -= OnIAPIntializedSuccess;
        Close_PopBuyConfirm();
        foreach (CompGUITabButton button in CompGUIHUD.Instance.TabGroup.Get_TabButton_List(tabDatas.Length))
        {
            button.Content = null;
            button.Node.GetInChildren<JNoti>(true)?.NotiInfoId = "";
        }
    }

    public override void ReEnter() => CompGUIHUD.Instance.TabGroup.Select_Tab(selectedTabIndex, true);

    public override void OnHudTabSelected(int p_Index)
    {
        selectedTabIndex = p_Index;
        CurrentShopTab!.Open();
        Close_PopBuyConfirm();
    }

    public void Choose_Charge() => tabType = TabType.Charge;

    public void Scroll_To(string p_ShopItemGroupId) => CurrentShopTab?.Set_AutoScroll(p_ShopItemGroupId);

    public Func<Node>? Get_ShopItemGroupTemplate(string p_TemplateId)
    {
        if (shopItemGroupTemplateDic.TryGetValue(p_TemplateId, out Func<Node>? template)) return template;
        RulesLog.Error($"해당 id를 지닌 Template이 없습니다. id : {p_TemplateId}");
        return null;
    }

    public void OnShopItemBuyButtonClicked(CompGUIDeliver p_Deliver) => Open_PopBuyConfirm(p_Deliver.Get_Object<DataShopItem>()!);

    public void Open_PopBuyConfirm(DataShopItem p_Item)
    {
        _checkingDataShopItem = p_Item;
        popBuyConfirm.SetActive(true);
        popBuyConfirm.Set(p_Item);
    }

    public void Close_PopBuyConfirm()
    {
        _checkingDataShopItem = null;
        popBuyConfirm.SetActive(false);
    }

    /// <summary>Shows the chances that have a template of that name.</summary>
    public static void SetActive_PopChance(string p_Id) => JResources.Load(p_Id)?.Create();

    /// <summary>Whatever the store said: prices and open purchases are shown as they are now.</summary>
    private static void OnIAPIntializedSuccess(JDozaIAP.IAPInitStatusType p_Status)
    {
        if (JPop.IsPopLoadingShow) JPop.PopLoadingClose();
        foreach (CompGUIViewShopItemCash view in CompGUIViewShopItemCash.enabled_List) view.Refresh();
        foreach (CompGUIViewShopItemPendingState view in CompGUIViewShopItemPendingState.enabled_List) view.Refresh();
    }
}
