/*
 * Keeps what one player has of one shop item and answers whether it can be sold now, for what and
 * until when. Saved counts and times live in the public fields, while prices, limits and payouts
 * are read from the table row. Contract_PlayerData has to run before Contract_Data, which looks up
 * the row; the members that read the row or the player fail until then. IsSellable joins stock,
 * restriction and period, and IsSatisfiedRestriction looks back through SubPlayerData_Shop at
 * other items and groups.
 */
namespace ROzuredura;

/// <summary>The player's side of one shop item: its stock, its own sale period and what was bought of it.</summary>
public sealed partial class DataShopItem
{
    public string shopItemId = "";
    public long remainStock;
    /// <summary>
    /// While set, type, start and end all come from the override fields instead of the row.
    /// DataShopItemCharge.Charge sets it.
    /// </summary>
    public bool overridePeriod;
    public ShopPeriodType overridePeriodType;
    public DateTime overrideStartUtcTime;
    public DateTime overrideEndUtcTime;
    public int _buyCount;
    public long _totalBuyCount;
    public long _totalBuyCash;
    public DateTime _lastBuyLocalTime;
    public DateTime _lastStockResetLocalTime;
    public DateTime _lastBuyUtcTime;
    public DateTime _lastStockResetUtcTime;
    public List<DataDailyPay> dataDailyPay_List = [];

    public event Action? OnApplied_StockChanged;
    public event Action? OnApplied_Buy;
    public event Action? OnApplied_ResetStock;
    public event Action? OnApplied_DailyPay;
    public event Action? OnStartSellEvent;
    public event Action? OnEndSellEvent;

    private PlayerData _playerData = null!;
    private SubTableItem_ShopItem _subTableItem = null!;

    public DataShopItem() { }

    public DataShopItem(SubTableItem_ShopItem p_SubTableItem)
    {
        shopItemId = p_SubTableItem.shopItemId;
        remainStock = p_SubTableItem.stock;
        // One track for each payout of the row, matched by position from here on, so the order of
        // the row's list matters.
        dataDailyPay_List = [.. p_SubTableItem.dailyPayInfo_List.Select(_ => new DataDailyPay())];
    }

    public SubTableItem_ShopItem SubTableItem => _subTableItem;
    public bool IsInfiniteStock => !_subTableItem.isLimitedStock;
    public bool IsEnoughStock => IsInfiniteStock || remainStock > 0;
    public ShopPeriodType PeriodType => overridePeriod ? overridePeriodType : _subTableItem.periodType;
    public DateTime StartUtcTime => overridePeriod ? overrideStartUtcTime : _subTableItem.startUtcTime;
    public DateTime EndUtcTime => overridePeriod ? overrideEndUtcTime : _subTableItem.endUtcTime;
    public bool UseCash => _subTableItem.UseCash;
    public bool UseResetStock => _subTableItem.UseResetStock;
    public bool UseDailyPay => dataDailyPay_List.Count > 0;
    public int BuyCount => _buyCount;
    public long TotalBuyCount => _totalBuyCount;
    public long TotalBuyCash => _totalBuyCash;
    /// <summary>
    /// Worked out from the UTC field with the player's own offset; _lastBuyLocalTime is not read
    /// here.
    /// </summary>
    public DateTime LastBuyLocalTime => TimeUtil.ToLocalTime(_lastBuyUtcTime, _playerData.CreatedServerUtcOffset);
    public DateTime LastStockResetLocalTime => TimeUtil.ToLocalTime(_lastStockResetUtcTime, _playerData.CreatedServerUtcOffset);
    public string ResetStockAlarmId => $"ResetStock_{shopItemId}";
    public string StartSellAlarmId => $"StartSell_{shopItemId}";
    public string EndSellAlarmId => $"EndSell_{shopItemId}";
    public string DailyPayAlarmId => $"DailyPay_{shopItemId}";

    /// <summary>The player's level and the earlier purchases that the item asks for.</summary>
    public bool IsSatisfiedRestriction
    {
        get
        {
            if (_playerData.level < _subTableItem.playerLevel) return false;
            if (_subTableItem.Restriction is not { } restriction) return true;
            var shop = _playerData.Get_SubPlayerData<SubPlayerData_Shop>();
            // Zip pairs ids and counts by position and stops at the shorter list. With counts 1
            // and 3, purchases of 1 and 2 fail, since 2 >= 3 is false. An id that is not found
            // gives null, and null >= a number is false, so the item stays locked.
            return restriction.shopItemGroupId_List.Zip(restriction.shopItemGroupBuyCount_List)
                    .All(need => shop.Get_ShopItemGroup(need.First)?.TotalBuyCount >= need.Second)
                && restriction.shopItemId_List.Zip(restriction.shopItemBuyCount_List)
                    .All(need => shop.Get_DataShopItem(need.First)?.TotalBuyCount >= need.Second);
        }
    }

    /// <summary>Gives payouts that the row has gained their own tracks, running like the first one.</summary>
    public void UpdateTable(SubTableItem_ShopItem p_SubTableItem_ShopItem)
    {
        // What was endless held no stock. It would be sold out for good once it is limited.
        if (remainStock == 0 && _totalBuyCount == 0) remainStock = p_SubTableItem_ShopItem.stock;
        // Tracks are only added: with one saved and three in the row, two new ones copy the first
        // one's start and end.
        while (dataDailyPay_List.Count < p_SubTableItem_ShopItem.dailyPayInfo_List.Count)
        {
            DataDailyPay? first = dataDailyPay_List.FirstOrDefault();
            dataDailyPay_List.Add(new() { startUtcTime = first?.startUtcTime ?? default, endUtcTime = first?.endUtcTime ?? default });
        }
    }

    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        _playerData = p_PlayerData;
        foreach (DataDailyPay dailyPay in dataDailyPay_List) dailyPay.Contract_PlayerData(p_PlayerData);
    }

    public void Contract_Data()
    {
        // An item that the tables no longer sell keeps its counts, out of sight.
        _subTableItem = _playerData.table.Get_SubTable<SubTable_ShopItem>().TryGet_Item(shopItemId) ?? new()
        {
            shopItemId = shopItemId, isHide = true,
        };
        foreach ((DataDailyPay dailyPay, DailyPayInfo info) in dataDailyPay_List.Zip(_subTableItem.dailyPayInfo_List))
            dailyPay.Contract_DailyPayInfo(info);
    }

    public AssetCountable? Get_CostAsset() => string.IsNullOrEmpty(_subTableItem.costAssetId)
        ? null
        : AssetCountable.Create_Asset(_subTableItem.costAssetId, _subTableItem.costAssetCount, _playerData);

    /// <summary>
    /// The first payout stands for the item, so the row must have at least one; an empty list
    /// throws.
    /// </summary>
    public AssetCountable? Get_HeadSellAsset() => Create_SellAsset(_subTableItem.payInfoList[0]);

    /// <summary>
    /// A payout with both hideView and sendInbox needs both flags to be listed. Payouts for which
    /// no asset could be made are dropped by OfType.
    /// </summary>
    public List<AssetCountable> Get_SellAssets(bool p_IncludeHideView, bool p_IncludeSendInbox) =>
    [
        .. _subTableItem.payInfoList
            .Where(pay => (p_IncludeHideView || !pay.hideView) && (p_IncludeSendInbox || !pay.sendInbox))
            .Select(Create_SellAsset)
            .OfType<AssetCountable>(),
    ];

    /// <summary>
    /// Negative once the end has passed.
    /// </summary>
    public TimeSpan Get_RemainTime(DateTime p_UtcTime) => EndUtcTime - p_UtcTime;

    public bool IsIncludePeriod(DateTime p_UtcTime)
    {
        switch (PeriodType)
        {
            case ShopPeriodType.Always: return true;
            // Both ends belong to the period.
            case ShopPeriodType.Term: return StartUtcTime <= p_UtcTime && p_UtcTime <= EndUtcTime;
            default:
                RulesLog.Error($"정의 되지 않은 타입입니다. shopItemId : {shopItemId}");
                return false;
        }
    }

    /// <summary>
    /// The row that Contract_Data puts in for a missing one has isHide set, so such an item is
    /// refused before anything else is asked.
    /// </summary>
    public bool IsSellable(DateTime p_UtcTime) =>
        !_subTableItem.isHide && IsEnoughStock && IsSatisfiedRestriction && IsIncludePeriod(p_UtcTime);

    /// <summary>
    /// Reads the first track alone; UpdateTable starts later ones with the same times.
    /// </summary>
    public int Get_RemainDailyPayDayCount(DateTime p_LocalTime) => UseDailyPay ? dataDailyPay_List[0].Get_RemainDailyPayDayCount(p_LocalTime) : 0;

    public void OnStartSell() => OnStartSellEvent?.Invoke();

    public void OnEndSell() => OnEndSellEvent?.Invoke();

    /// <summary>
    /// C# lets only the declaring class raise an event, so SubPlayerData_Shop.Apply_Refresh_All
    /// announces payouts through this method.
    /// </summary>
    public void OnDailyPay() => OnApplied_DailyPay?.Invoke();

    private AssetCountable? Create_SellAsset(SubTableItem_ShopItem.PayInfo p_PayInfo) =>
        AssetCountable.Create_Asset(p_PayInfo.assetId, p_PayInfo.assetCount, _playerData);
}
