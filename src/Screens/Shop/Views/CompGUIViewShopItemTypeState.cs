namespace ROzuredura;

/// <summary>A look for each kind of item. The first that fits is taken.</summary>
public sealed class CompGUIViewShopItemTypeState : CompGUIView<DataShopItem>
{
    public GUIState fallbackState = new();
    public OptionalState[] optionalStateArray = [];

    /// <summary>Only what is to be checked must agree. The kind of restock counts together with whether there is one.</summary>
    public sealed record OptionalState
    {
        public bool checkPeriodType;
        public ShopPeriodType periodType;
        public bool checkUseCash, useCash;
        public bool checkIsEvent, isEvent;
        public bool checkUseResetStock, useResetStock, checkResetStockType;
        public ShopResetStockType resetStockType;
        public bool checkUseDailyPay, useDailyPay;
        public GUIState? state;

        public bool Fits(DataShopItem p_Item) =>
            (!checkPeriodType || periodType == p_Item.PeriodType)
            && (!checkUseCash || useCash == p_Item.UseCash)
            && (!checkIsEvent || isEvent == p_Item.SubTableItem.isEvent)
            && (!checkUseResetStock || (useResetStock == p_Item.UseResetStock
                && (!checkResetStockType || resetStockType == p_Item.SubTableItem.resetStockType)))
            && (!checkUseDailyPay || useDailyPay == p_Item.UseDailyPay);
    }

    protected override void Show(DataShopItem p_Data) =>
        (Array.Find(optionalStateArray, option => option.Fits(p_Data))?.state ?? fallbackState).Apply();
}
