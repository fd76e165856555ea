/*
 * Shows what is left of an item's stock, as a number or as a look, and whether a cash item refills
 * by the week or the month. The views built on CompGUIViewShopItemStock redraw on each purchase
 * and stock reset, so they only have to write Show. The refill view stands apart: it reads the
 * player's charges and does not listen to these events.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Shows what purchases and new deliveries change.</summary>
public abstract class CompGUIViewShopItemStock : CompGUIView<DataShopItem>, IDataEventShopItem_Buy, IDataEventShopItem_StockReset
{
    public void OnBuy(DataShopItem p_DataShopItem) => Refresh();

    public void OnStockReset(DataShopItem p_DataShopItem) => Refresh();
}

public sealed class CompGUIViewShopItemRemainStock : CompGUIViewShopItemStock
{
    public required Text reminStockText;
    public bool useFormat;
    public LocalizedFormatter formatter = new();

    protected override void Show(DataShopItem p_Data) => reminStockText.text = useFormat
        ? formatter.LocalizedFormat(p_Data.remainStock)
        : p_Data.remainStock.ToString(CultureInfo.InvariantCulture);
}

/// <summary>How many of all that there are until the next delivery.</summary>
public sealed class CompGUIViewShopItemRemainStockInMonthOrDay : CompGUIViewShopItemStock
{
    public required Text remainStockText;
    public bool useFormat;
    /// <summary>
    /// The first slot takes what is left, the second the full stock from the table, so 3 of 5 reads
    /// 3/5.
    /// </summary>
    public LocalizedFormatter formatter = new("{0}/{1}");

    protected override void Show(DataShopItem p_Data) => remainStockText.text = useFormat
        ? formatter.LocalizedFormat(p_Data.remainStock, p_Data.SubTableItem.stock)
        : p_Data.remainStock.ToString(CultureInfo.InvariantCulture);
}

public sealed class CompGUIViewShopItemStockState : CompGUIViewShopItemStock
{
    public GUIState infiniteState = new(), remainedState = new(), noStockState = new();

    /// <summary>
    /// Infinite is asked first, so the remaining count does not matter for such an item.
    /// </summary>
    protected override void Show(DataShopItem p_Data) =>
        (p_Data.IsInfiniteStock ? infiniteState : p_Data.IsEnoughStock ? remainedState : noStockState).Apply();
}

/// <summary>What others get only once comes again for those who have earned it.</summary>
public sealed class CompGUIViewShopItemRefill : CompGUIView<DataShopItem>
{
    public required GUIState weeklyState, monthlyState;

    protected override void Show(DataShopItem p_Data)
    {
        if (!p_Data.UseCash) return;
        // A charge without a restriction gives null here, not true, and so does not count.
        DataShopItemCharge? refill = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItemCharge_Dic.Values
            .FirstOrDefault(refill => refill.subTableItem.shopItemId == p_Data.shopItemId && refill.Restriction?.IsSatisfied() == true);
        GUIState? state = refill?.subTableItem.repeatDateTime.repeatDateType switch
        {
            RepeatDateType.Weekly => weeklyState,
            RepeatDateType.Monthly => monthlyState,
            _ => null,
        };
        // Without a matching charge, or with another kind of repeat, the look stays as it was.
        state?.Apply();
    }
}
