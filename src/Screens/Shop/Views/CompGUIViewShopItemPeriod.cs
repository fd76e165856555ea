/*
 * Two views of an item's sale time, each judged against the UTC clock at the moment of showing.
 * The state view also redraws itself when a sale starts or ends, while the remaining time is
 * worked out only when Show runs.
 */
namespace ROzuredura;

/// <summary>Whether the sale is still to come, is on, or is over.</summary>
public sealed class CompGUIViewShopItemSellPeriodState : CompGUIView<DataShopItem>, IDataEventShopItem_SellStarted, IDataEventShopItem_SellEnded
{
    public GUIState beforeState = new(), inPeriodState = new(), afterState = new();

    public void OnSellStarted(DataShopItem p_DataShopItem)
    {
        RulesLog.Info("OnSellStarted");
        Refresh();
    }

    public void OnSellEnded(DataShopItem p_DataShopItem)
    {
        RulesLog.Info("OnSellEnded");
        Refresh();
    }

    protected override void Show(DataShopItem p_Data)
    {
        // Both ends belong to the sale: at exactly StartUtcTime or EndUtcTime the item counts as
        // in its period.
        DateTime now = JTimer.Get_UTCNow();
        (now < p_Data.StartUtcTime ? beforeState : now > p_Data.EndUtcTime ? afterState : inPeriodState).Apply();
    }
}

/// <summary>How long an offer is still there, if it ends at all.</summary>
public sealed class CompGUIViewShopItemRemainTime : CompGUIView<DataShopItem>
{
    public required Text remainTimeText;
    public Node[] setActiveGoArray = [];

    protected override void Show(DataShopItem p_Data)
    {
        DateTime now = JTimer.Get_UTCNow();
        // Zero stands for nothing to show, be it an item without a term or a moment outside it.
        TimeSpan left = p_Data.PeriodType == ShopPeriodType.Term && p_Data.IsIncludePeriod(now) ? p_Data.Get_RemainTime(now) : TimeSpan.Zero;
        foreach (Node part in setActiveGoArray) part.SetActive(left > TimeSpan.Zero);
        if (left > TimeSpan.Zero) remainTimeText.text = GameUtil.RemainTimeFitText(left);
    }
}
