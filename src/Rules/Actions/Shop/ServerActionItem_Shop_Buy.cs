/*
 * Decides whether a shop purchase may go ahead and, as a server action, hands it to Apply and logs
 * it. Check_CanBuy gives the verdict and is shared with the client action. Run turns that verdict
 * into failure or success and is more lenient when no cost is to be taken from the wallet.
 * IsGranted lets a repeated transaction through both Run and Apply without a second grant.
 */
namespace ROzuredura;

/// <summary>A purchase that the server has verified.</summary>
public sealed partial class ServerActionItem_Shop_Buy : ServerActionItem
{
    public string shopItemId = "";
    public string transactionId = "";
    /// <summary>
    /// Tells Apply whether to take the item's cost from the wallet, and Run how strict to be about
    /// the verdict.
    /// </summary>
    public bool useCost;
    public FailType failType;
    public List<Asset>? sellAssets;

    public enum FailType { Success, Stockless, ExcludePeriod, NotEnoughCost, DailyPayOverlap, Unknown }

    public static ServerActionItem_Shop_Buy Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ShopItemId, string p_TransactionId, bool p_UseCost) =>
        Start(
            new ServerActionItem_Shop_Buy { shopItemId = p_ShopItemId, transactionId = p_TransactionId, useCost = p_UseCost },
            p_PlayerData, p_ActionDateTime);

    public static FailType Check_CanBuy(PlayerData p_PlayerData, DateTime p_ActionUtcTime, string p_ShopItemId) =>
        Check_CanBuy(p_PlayerData, p_ActionUtcTime, p_ShopItemId, out _);

    public static FailType Check_CanBuy(PlayerData p_PlayerData, DateTime p_ActionUtcTime, string p_ShopItemId, out Asset? o_NotEnoughAsset)
    {
        // The first reason found is returned, so an item that is both sold out and outside its
        // period reports Stockless. The asset stays null unless the wallet check is reached.
        o_NotEnoughAsset = null;
        if (p_PlayerData.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem(p_ShopItemId) is not { } item) return FailType.Unknown;
        if (!item.IsEnoughStock) return FailType.Stockless;
        if (!item.IsIncludePeriod(p_ActionUtcTime)) return FailType.ExcludePeriod;
        if (item.Get_CostAsset() is { } cost && !p_PlayerData.SubPlayerData_Asset.IsEnough_Asset(cost, out o_NotEnoughAsset))
            return FailType.NotEnoughCost;
        // Remaining days are counted in the local time of the player's server. With an offset of
        // nine hours, 20:00 UTC is already 05:00 of the next day.
        DateTime localTime = TimeUtil.ToLocalTime(p_ActionUtcTime, p_PlayerData.CreatedServerUtcOffset);
        return item.UseDailyPay && !item.SubTableItem.dailyPayOverlap && item.Get_RemainDailyPayDayCount(localTime) > 0
            ? FailType.DailyPayOverlap
            : FailType.Success;
    }

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // The store may tell of a purchase again after it was granted.
        failType = IsGranted(playerData, transactionId) ? FailType.Success : Check_CanBuy(playerData, actionDateTime, shopItemId);
        // A missed sale period or a short wallet stops the purchase only if the wallet is to pay;
        // Stockless and Unknown stop it either way. failType keeps its verdict even when the run
        // then succeeds.
        bool isUnpaid = failType is FailType.ExcludePeriod or FailType.NotEnoughCost;
        if (failType is FailType.Stockless or FailType.Unknown || (isUnpaid && useCost)) return Fail();
        if (!Apply(playerData, actionDateTime, shopItemId, transactionId, useCost, out sellAssets)) return Error();
        actionLog = new Log { shopItemId = shopItemId, transactionId = transactionId };
        return Success();
    }

    private static bool IsGranted(PlayerData p_PlayerData, string p_TransactionId) =>
        p_TransactionId != "" && p_PlayerData.Get_SubPlayerData<SubPlayerData_Shop>().PurchasedTransactionId_Dic.ContainsKey(p_TransactionId);

    public sealed class Log : ActionLog
    {
        public string shopItemId = "";
        public string transactionId = "";
    }
}
