/*
 * Holds the player's shop items, groups and restock rules by id, along with the purchase records.
 * AddDataFromTable fills in entries for table rows, Contract_PlayerData hands the player down, and
 * Contract_Data then links the rows; a refresh relies on all three. Apply_Refresh_All takes its
 * time from the last action run rather than from the clock, and moves stock, daily payouts and
 * restock rules on before it drops old records and raises OnApplied_RefreshAll.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The player's side of the shop: stock, restock rules and purchases.</summary>
public sealed class SubPlayerData_Shop : SubPlayerData
{
    public SortedSerializableDictionary<string, DataShopItem> _dataShopItem_Dic = [];
    public SortedSerializableDictionary<string, DataShopItemGroup> _dataShopItemGroup_Dic = [];
    public SortedSerializableDictionary<string, DataShopItemCharge> _dataShopItemCharge_Dic = [];
    public List<DataPurchaseInfo> _dataPurchaseInfo_List = [];
    public long totalBuyCount;
    public long totalBuyCash;
    public SortedSerializableDictionary<string, DateTime> _purchasedTransactionId_Dic = [];

    public event Action<DataShopItem>? OnApplied_Buy;
    public event Action? OnApplied_RefreshAll;

    public int WithdrawalOfSubscriptionDays => playerData.table.Get_ConfigInt(ConfigId.WithdrawalOfSubscriptionDays);
    public int PurchaseInfoSaveDays => playerData.table.Get_ConfigInt(ConfigId.ShopPurchaseInfoSaveDays);
    [XmlIgnore] public SortedSerializableDictionary<string, DataShopItem> DataShopItem_Dic => _dataShopItem_Dic;
    [XmlIgnore] public SortedSerializableDictionary<string, DataShopItemGroup> DataShopItemGroup_Dic => _dataShopItemGroup_Dic;
    [XmlIgnore] public SortedSerializableDictionary<string, DataShopItemCharge> DataShopItemCharge_Dic => _dataShopItemCharge_Dic;
    [XmlIgnore] public SortedSerializableDictionary<string, DateTime> PurchasedTransactionId_Dic => _purchasedTransactionId_Dic;
    [XmlIgnore] public List<DataPurchaseInfo> DataPurchaseInfo_List => _dataPurchaseInfo_List;

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    public override bool AddDataFromTable(Table p_Table)
    {
        var items = p_Table.Get_SubTable<SubTable_ShopItem>();
        // TryAdd leaves an entry that is already there alone, so saved stock and counts survive a
        // table change.
        foreach (SubTableItem_ShopItem row in items.tableItem_Dic.Values)
            _dataShopItem_Dic.TryAdd(row.shopItemId, new(row));
        foreach (SubTableItem_ShopItemGroup row in p_Table.Get_SubTable<SubTable_ShopItemGroup>().tableItem_Dic.Values)
            _dataShopItemGroup_Dic.TryAdd(row.shopItemGroupId, new(row));
        foreach (SubTableItem_ShopItemCharge row in p_Table.Get_SubTable<SubTable_ShopItemCharge>().tableItem_Dic.Values)
            _dataShopItemCharge_Dic.TryAdd(row.id, new(row));
        // Saved items may lack new payouts of their row. Items without a row are passed over and
        // keep what they have.
        foreach (DataShopItem item in _dataShopItem_Dic.Values)
            if (items.TryGet_Item(item.shopItemId) is { } row) item.UpdateTable(row);
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataShopItem item in _dataShopItem_Dic.Values) item.Contract_PlayerData(p_PlayerData);
        foreach (DataShopItemGroup group in _dataShopItemGroup_Dic.Values) group.Contract_PlayerData(p_PlayerData);
        foreach (DataShopItemCharge charge in _dataShopItemCharge_Dic.Values) charge.Contract_PlayerData(p_PlayerData);
    }

    public override void Contract_Data()
    {
        // Items come first: a group picks its members by item.SubTableItem.shopItemGroupId, and
        // SubTableItem is null until the item has its row.
        foreach (DataShopItem item in _dataShopItem_Dic.Values) item.Contract_Data();
        foreach (DataShopItemGroup group in _dataShopItemGroup_Dic.Values) group.Contract_Data();
        foreach (DataShopItemCharge charge in _dataShopItemCharge_Dic.Values) charge.Contract_Data();
    }

    public DataShopItem? Get_DataShopItem(string p_ShopItemId) => _dataShopItem_Dic.Get_Valid(p_ShopItemId, "해당 키가 존재하지 않습니다. ");

    public DataShopItemGroup? Get_ShopItemGroup(string p_ShopItemGroupId) =>
        _dataShopItemGroup_Dic.Get_Valid(p_ShopItemGroupId, "해당 키가 존재하지 않습니다. ");

    /// <summary>
    /// Adds up the items whose current row uses cash; the field totalBuyCash is not involved.
    /// </summary>
    public long Get_TotalBuyCash() => _dataShopItem_Dic.Values.Where(item => item.UseCash).Sum(item => item.TotalBuyCash);

    public List<DataPurchaseInfo> Get_DataPurchaseInfo_List(string p_ShopItemId) =>
        [.. _dataPurchaseInfo_List.Where(info => info.shopItemId == p_ShopItemId)];

    /// <summary>Applies everything in the shop that time alone decides, at the running action's time.</summary>
    public void Apply_Refresh_All()
    {
        DateTime utcTime = playerData.SubPlayerData_Action.lastActionRun_UtcTime;
        DateTime localTime = playerData.SubPlayerData_Action.LastActionRun_LocalTime;
        foreach (DataShopItem item in _dataShopItem_Dic.Values)
        {
            item.Apply_Refresh_Stock();
            item.Apply_Refresh_EventNoti(utcTime);
            item.Apply_Refresh_PeriodNoti(utcTime);
            foreach (DataDailyPay dailyPay in item.dataDailyPay_List)
                if (dailyPay.IsPossibleDailyPay(localTime)) dailyPay.Apply_DailyPay();
            // Raised for each item, also when no payout was due, so listeners can't take it as
            // proof of one.
            item.OnDailyPay();
        }
        foreach (DataShopItemCharge charge in _dataShopItemCharge_Dic.Values)
        {
            // Has to come before the check of isCharge: a reset clears it, so a new cycle can
            // charge in this same pass.
            charge.Apply_Refresh(utcTime);
            // A rule without a restriction gives null, and null != true holds, so it is skipped
            // and never charges here.
            if (charge.isCharge || charge.Restriction?.IsSatisfied() != true) continue;
            // The cycle counts as used even if Charge finds no item and returns at once.
            charge.isCharge = true;
            charge.Charge(utcTime);
        }
        Apply_Refresh_DataPurchaseInfo(utcTime);
        Invoke_RefreshAll();
    }

    public void Apply_Refresh_DataPurchaseInfo(DateTime p_UtcTime)
    {
        // From MinValue there are no days to count back: the result would leave the range of
        // DateTime.
        if (p_UtcTime == DateTime.MinValue) return;
        DateTime oldest = p_UtcTime.AddDaysForAction(-PurchaseInfoSaveDays);
        // A record exactly at the limit stays.
        _dataPurchaseInfo_List.RemoveAll(info => info.purchaseUtcTime < oldest);
    }

    public void Apply_Add_DataPurchaseInfo(DataPurchaseInfo p_DataPurchaseInfo) => _dataPurchaseInfo_List.Add(p_DataPurchaseInfo);

    /// <summary>
    /// Lets code outside this class raise the event, which C# forbids it to do directly.
    /// </summary>
    public void Invoke_OnBuy(DataShopItem p_DataShopItem) => OnApplied_Buy?.Invoke(p_DataShopItem);

    public void Invoke_RefreshAll() => OnApplied_RefreshAll?.Invoke();
}
