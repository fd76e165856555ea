/*
 * Runs the growth reward popup: it picks the tracks to show, gives each a tab, and lets the player
 * take gifts or go to the shop. WhenCreated builds tabInfoArray, in which a track's position
 * equals its tab index, and OnSelectTab relies on that to find the group for the wall. When a gift
 * has been taken, the reward window gets Go_On as its callback, which may move to another track.
 */
namespace ROzuredura;

/// <summary>What was promised for growing up: at some levels a gift, on one track or on several.</summary>
public sealed partial class CompGUIGrowthReward : Component
{
    public required CompGUITabGroup compGUITabGroup;
    public required CompScrollSlider compScrollSlider;
    public required CompGUIViewGrowthRewardGroup compGUIViewGrowthRewardGroup;

    /// <summary>Seen while the promise has not been made, and while there is none yet for somebody so small.</summary>
    public required Node needPurchaseGo, tooSmallGo;
    public TabInfo[] tabInfoArray = [];

    public sealed record TabInfo(int index, CompGUIViewGrowthRewardGroup comp);

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    protected override void WhenCreated()
    {
        JKernel.DontDestroyOnLoad(Node);
        // A group without a SubTableItem yields null in the comparison, which counts as false. It
        // drops out here, so the sorting and the loop below can use SubTableItem without a check.
        DataGrowthRewardGroup[] groups =
        [
            .. Player.Get_SubPlayerData<SubPlayerData_GrowthReward>().dataGroup_Dic.Values
                .Where(static group => group.SubTableItem?.showPlayerLevel <= Player.level).OrderBy(static group => group.SubTableItem.index),
        ];
        List<CompGUITabButton> buttons = compGUITabGroup.Get_TabButton_List(groups.Length);
        tabInfoArray = new TabInfo[groups.Length];
        for (int i = 0; i < groups.Length; i++)
        {
            CompGUIViewGrowthRewardGroup view = buttons[i].Node.Get<CompGUIViewGrowthRewardGroup>()!;
            view.Data = groups[i];
            view.Refresh();
            buttons[i].Node.GetInChildren<JNoti>()!.NotiInfoId = groups[i].SubTableItem.notiInfoId;
            tabInfoArray[i] = new(i, view);
        }
        needPurchaseGo.SetActive(false);
        tooSmallGo.SetActive(groups.Length == 0);
        compGUIViewGrowthRewardGroup.Node.SetActive(groups.Length > 0);
        // The listener is added before the first selection, so that OnSelectTab can answer to it
        // and fill the wall.
        compGUITabGroup.OnSelect.AddListener(OnSelectTab);
        if (FindTakableTabInfo() is { } takable) Select(takable);
        else compGUITabGroup.Select_Tab(0, true);
    }

    /// <summary>The first track with a gift that can be taken now.</summary>
    public TabInfo? FindTakableTabInfo() => Array.Find(tabInfoArray, static tab => Has_Takable(tab.comp.Data!));

    public void OnSelectTab(int p_Index)
    {
        DataGrowthRewardGroup group = tabInfoArray[p_Index].comp.Data!;
        compGUIViewGrowthRewardGroup.Data = group;
        compGUIViewGrowthRewardGroup.Refresh();
        needPurchaseGo.SetActive(!group.isOpen);
    }

    public void OnGetRewardButtonClicked(CompGUIViewGrowthRewardItem p_Row)
    {
        // Kept in a local, because the row may show another gift by the time the callback asks for
        // the track.
        DataGrowthRewardItem item = p_Row.DataGrowthRewardItem!;
        ActionItem_GrowthReward_Take action = ActionItem_GrowthReward_Take.Run(Player, JTimer.Get_UTCNow(), item.id);
        // Tell has words for two reasons only. With any other the method ends in silence, as it
        // does for a result that is neither Fail nor Success.
        if (action.actionResultType == ActionResultType.Fail) Tell(action.failType);
        if (action.actionResultType != ActionResultType.Success) return;
        CompGUIJPopWindowItem_Reward.Create_GetReward(
            JTableManager.Get_String(Str_UI_Etc_GrowthBenefitReward), action.rewardAssets, null, () => Go_On(item.DataGroup!));
    }

    public void OnMoveToShopButtonClicked()
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        // The tab and the scroll target are set only if there is a shop window to set them on; the
        // change of window follows in either case.
        if (CompGUIWindowManager.Exists(WindowId.Shop) && windows.Get_Window<CompGUIWindow_Shop>(WindowId.Shop) is { } shop)
        {
            shop.tabType = CompGUIWindow_Shop.TabType.Package;
            shop.CurrentShopTab?.Set_AutoScroll("ShopItemGroup1_GrowthBenefit");
        }
        windows.Change_Window(WindowId.Shop, true);
    }

    /// <summary>After a track's last gift the next track that has one.</summary>
    private void Go_On(DataGrowthRewardGroup p_Group)
    {
        // The popup may be gone when the callback comes, hence the test of Node. The selection
        // stays if this track still has a gift, or if no track has one.
        if (Node.Exists() && !Has_Takable(p_Group) && FindTakableTabInfo() is { } next) Select(next);
    }

    private void Select(TabInfo p_Tab)
    {
        compGUITabGroup.Select_Tab(p_Tab.index, true);
        compScrollSlider.TargetRt = compGUITabGroup.Get_TabButton(p_Tab.index).Node;
        compScrollSlider.MoveToTarget();
    }

    /// <summary>
    /// Only the gifts are looked at; whether the track is open is a separate matter, which
    /// OnSelectTab shows through needPurchaseGo.
    /// </summary>
    private static bool Has_Takable(DataGrowthRewardGroup p_Group) => p_Group.DataItem_List.Exists(static item => item is { isSatisfied: true, isTaked: false });

    private static void Tell(ActionItem_GrowthReward_Take.FailType p_FailType)
    {
        if (p_FailType == ActionItem_GrowthReward_Take.FailType.NotEnoughPlayerLevel) Refusal.Pop_Plain(Str_UI_GrowthProduct_FailNotEnoughPlayerLevel);
        else if (p_FailType == ActionItem_GrowthReward_Take.FailType.NotOpenGroup) Refusal.Pop_Plain(Str_UI_GrowthProduct_FailNeedPurchase);
    }
}
