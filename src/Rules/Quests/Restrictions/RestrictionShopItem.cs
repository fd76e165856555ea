/*
 * Tests up to two purchase bounds of one shop item, and tests them again after each purchase while
 * watching is on.
 */
namespace ROzuredura;

/// <summary>A shop item was bought so often, ever or since its last stock reset.</summary>
public sealed class RestrictionShopItem : Restriction<SubTableItem_RestrictionShopItem>
{
    private DataShopItem? DataShopItem => playerData.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem(subTableItem.shopItemId);
    /// <summary>
    /// With neither bound set the condition holds from the start, so there is nothing to wait for.
    /// </summary>
    private bool HasBound => subTableItem.totalBuyCount.isTrue || subTableItem.buyCount.isTrue;

    /// <summary>
    /// Each bound that is set must be met, and reaching it exactly suffices. A missing item
    /// compares as null and fails a set bound.
    /// </summary>
    public override bool IsSatisfied() =>
        (!subTableItem.totalBuyCount.isTrue || DataShopItem?.TotalBuyCount >= subTableItem.totalBuyCount.value)
        && (!subTableItem.buyCount.isTrue || DataShopItem?.BuyCount >= subTableItem.buyCount.value);

    public override void ContractEvent()
    {
        if (HasBound) DataShopItem?.OnApplied_Buy += InvokeIfSatisfied;
    }

    public override void DiscontractEvent()
    {
        if (HasBound) DataShopItem?.OnApplied_Buy -= InvokeIfSatisfied;
    }
}
