/*
 * Builds the groups of one shop tab once, on creation, and afterwards only shows or hides them.
 * WhenCreated gets a template for each group from the window above and keeps the node under the
 * group's id. Refresh asks the shop data which groups are on offer and picks the keeper's words to
 * match; it runs when the tab opens, after a purchase and after a refresh of the shop.
 */
namespace ROzuredura;

/// <summary>The wares of one tab, group by group. A group stands there while any of its items can be had.</summary>
public sealed class CompGUITab_Shop : Component, IDataEventShop_Buy, IDataEventShop_RefreshAll
{
    public CompGUIHUD.OptionData hudOptionData = new();
    public required ShopTabType tabType;
    public required Node content;
    public required CompScrollSlider compScrollSlider;

    /// <summary>What the keeper says: while there are wares, when everything is sold, and whenever the gems are.</summary>
    public required Node greeting, regret, gemRegret;

    /// <summary>Lies on the empty shelf.</summary>
    public required Node empty;

    private readonly Dictionary<string, Node> _shopItemGroupGo_Dic = [];

    private static SubPlayerData_Shop Shop => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Shop>();

    protected override void WhenCreated()
    {
        CompGUIWindow_Shop window = this.GetComponentInParent<CompGUIWindow_Shop>(p_IncludeInactive: true)!;
        foreach (DataShopItemGroup group in Shop.DataShopItemGroup_Dic.Values
            .Where(group => group.SubTableItem.shopTabType == tabType).OrderBy(static group => group.SubTableItem.index))
        {
            // A group whose template the window does not know is left out of the dictionary too,
            // so neither Refresh nor Set_AutoScroll will meet it.
            if (window.Get_ShopItemGroupTemplate(group.SubTableItem.groupTemplateId) is not { } template) continue;
            Node shown = template();
            content.Add(shown);
            shown.Set(group);
            _shopItemGroupGo_Dic.Add(group.shopItemGroupId, shown);
        }
    }

    public void Open()
    {
        CompGUIHUD.Instance.Set_Option(hudOptionData);
        CompGUIHUD.Instance.Refresh();
        Refresh();
    }

    public void OnBuy(DataShopItem p_DataShopItem) => Refresh();

    public void OnRefreshAll() => Refresh();

    public void Refresh()
    {
        // One moment is taken for the whole pass, so that two groups are not judged by different
        // times.
        DateTime now = JTimer.Get_UTCNow();
        bool isEmpty = true;
        foreach ((string id, Node group) in _shopItemGroupGo_Dic)
        {
            group.SetActive(Shop.Get_ShopItemGroup(id)!.Is_OnOffer(now));
            // One visible group is enough to make this false for the rest of the loop; a tab
            // without groups stays empty.
            isEmpty &= !group.ActiveSelf;
        }
        // True only where the tab has a gem group and it is hidden. One of the three greetings
        // shows at a time: with gems hidden and gold on offer it is gemRegret, with nothing left
        // in a tab that has no gem group it is regret. The empty sign goes by isEmpty alone and
        // can stand beside gemRegret.
        bool lacksGems = _shopItemGroupGo_Dic.TryGetValue(CompGUIWindowManager.GemGroupId, out Node? gems) && !gems.ActiveSelf;
        greeting.SetActive(!isEmpty && !lacksGems);
        regret.SetActive(isEmpty && !lacksGems);
        gemRegret.SetActive(lacksGems);
        empty.SetActive(isEmpty);
    }

    /// <summary>Goes to a group of the tab.</summary>
    public void Set_AutoScroll(string p_ShopItemGroupId)
    {
        if (!_shopItemGroupGo_Dic.TryGetValue(p_ShopItemGroupId, out Node? group))
        {
            RulesLog.Error($"해당 키를 찾을 수 없습니다. shopItemGroupId : {p_ShopItemGroupId}");
            return;
        }
        // The target has to be set before the move, which takes no argument of its own.
        compScrollSlider.TargetRt = group;
        compScrollSlider.MoveToTarget();
    }
}
