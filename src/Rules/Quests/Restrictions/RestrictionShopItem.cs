namespace ROzuredura;

/// <summary>A shop item was bought so often, ever or since its last stock reset.</summary>
public sealed class RestrictionShopItem : Restriction<SubTableItem_RestrictionShopItem>
{
    private DataShopItem? DataShopItem => playerData.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem(Row.shopItemId);
    private bool HasBound => Row.totalBuyCount.isTrue || Row.buyCount.isTrue;

    public override bool IsSatisfied() =>
        (!Row.totalBuyCount.isTrue || DataShopItem?.TotalBuyCount >= Row.totalBuyCount.value)
        && (!Row.buyCount.isTrue || DataShopItem?.BuyCount >= Row.buyCount.value);

    public override void ContractEvent()
    {
        if (HasBound) DataShopItem?.OnApplied_Buy += InvokeIfSatisfied;
    }

    public override void DiscontractEvent()
    {
        if (HasBound) DataShopItem?.OnApplied_Buy -= InvokeIfSatisfied;
    }
}
