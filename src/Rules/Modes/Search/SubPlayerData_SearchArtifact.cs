/*
 * Draws a list of artifact offers and tracks which of them are bought. Apply_Search replaces the
 * list with one artifact per table row, each drawn by Apply_FindOne from the random box of its
 * row, so list positions follow the order of the table. The Apply_ConfirmPurchase methods mark
 * offers and raise events; they neither charge the price nor hand over the artifact themselves.
 * The price comes from Get_PurchaseAllPriceAsset or from the offer.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The artifacts that the last search put up for sale.</summary>
public sealed class SubPlayerData_SearchArtifact : SubPlayerData
{
    public const string CountUpNotiKey = "CountUp";

    public int _searchSeed;
    public List<DataArtifactSellItem> _sellItem_List = [];
    public long _totalSearchCount;

    public event Action? OnApplied_Search;
    public event Action<DataArtifactSellItem>? OnApplied_Purchase;
    public event Action? OnApplied_PurchaseAll;

    [XmlIgnore] public List<DataArtifactSellItem> SellItem_List => _sellItem_List;
    public long TotalSearchCount => _totalSearchCount;
    public string SearchTicketAssetId => playerData.table.Get_ConfigString(ConfigId.AssetArtifactSearchTicketId);

    public override void SetInitialData() => _sellItem_List = [];

    public override void LateSetInitialData()
    {
        base.LateSetInitialData();
        // The draw goes through SubPlayerData_Asset, so the first offers come in this late step
        // and not in SetInitialData. It counts as a search: if it succeeds, a new player's total
        // starts at 1.
        Apply_Search();
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        // Loaded offers come without their PlayerData, which is not serialized, and could not look
        // up their row or price until it is passed on.
        foreach (DataArtifactSellItem item in _sellItem_List) item.Contract_PlayerData(p_PlayerData);
    }

    public override void Contract_Data() { }

    public override void Contract_Event()
    {
        base.Contract_Event();
        // The configured ticket id has to name an AssetEnergy the player data holds, as the result
        // is used without a null check.
        Get_SearchTicket().OnApplied_CountAdded += () =>
            playerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.HudTab_Search_Artifact, CountUpNotiKey);
    }

    public AssetEnergy Get_SearchTicket() => playerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(SearchTicketAssetId)!;

    /// <summary>
    /// Takes a position in the list and throws when it is out of range.
    /// </summary>
    public DataArtifactSellItem Get_SellItem(int p_Index) => _sellItem_List[p_Index];

    public bool IsExistEnablePurchaseSellItem() => _sellItem_List.Exists(item => !item.isPurchase);

    /// <summary>The price of everything left. All offers share one price asset; the first one found is charged.</summary>
    public AssetCountable? Get_PurchaseAllPriceAsset() => _sellItem_List
        .Where(item => !item.SubTableItem.freeOnAllPurchase)
        .Select(item => item.isPurchase ? item.Get_EmptyPriceAsset() : item.Get_PriceAsset(true))
        .OfType<AssetCountable>()
        .Merge(false)
        .FirstOrDefault();

    /// <summary>Whether every row's box yields one artifact, to be asked before a ticket is spent.</summary>
    public bool CanSearch() => playerData.table.Get_SubTable<SubTable_SearchArtifact>().tableItem_Dic.Values
        .All(row => playerData.SubPlayerData_Asset.Simulate_Pick_Recursively(row.randomBoxId).ToList() is [AssetArtifact]);

    public bool Apply_Search()
    {
        // The old offers are gone before the first draw. If a row fails, the list keeps what was
        // drawn up to then, and neither the total nor the event follows; this is why CanSearch is
        // asked first.
        _sellItem_List.Clear();
        foreach (SubTableItem_SearchArtifact row in playerData.table.Get_SubTable<SubTable_SearchArtifact>().tableItem_Dic.Values)
        {
            if (Apply_FindOne(row) is not { } item) return false;
            _sellItem_List.Add(item);
        }
        _totalSearchCount++;
        OnApplied_Search?.Invoke();
        return true;
    }

    public DataArtifactSellItem? Apply_FindOne(SubTableItem_SearchArtifact p_SubTableItem)
    {
        List<Asset> assets = [.. playerData.SubPlayerData_Asset.Apply_Pick_Recursively(p_SubTableItem.randomBoxId)];
        // An offer holds exactly one artifact, so a box that yields nothing or several assets is a
        // table error and ends the search.
        if (assets.Count != 1)
        {
            RulesLog.Error($"유물 탐색 랜덤 박스로 뽑을 수 있는 아이템의 개수는 1개이어야 합니다. index : {p_SubTableItem.index}");
            return null;
        }
        if (assets[0] is not AssetArtifact artifact)
        {
            RulesLog.Error($"유물 탐색 랜덤 박스로 뽑히는 Asset의 타입은 AssetArtifact 이어야 합니다. index : {p_SubTableItem.index}");
            return null;
        }
        // Here index is the key of the table row, which SubTableItem uses for its lookup, and not
        // the position in the list.
        DataArtifactSellItem item = new() { index = p_SubTableItem.index, assetArtifact = artifact };
        item.Contract_PlayerData(playerData);
        return item;
    }

    public bool Apply_ConfirmPurchase(int p_Index)
    {
        // Unlike the index stored in an offer, p_Index is a position in the list.
        if (p_Index < _sellItem_List.Count) return Apply_ConfirmPurchase(_sellItem_List[p_Index]);
        RulesLog.Error($"유효하지 않은 Index입니다. index : {p_Index}, sellItem_List.Count : {_sellItem_List.Count}");
        return false;
    }

    public bool Apply_ConfirmPurchase(DataArtifactSellItem p_Item)
    {
        // Refusing a bought offer keeps OnApplied_Purchase to one call per offer.
        if (p_Item.isPurchase)
        {
            RulesLog.Error($"이미 구입한 아이템입니다. index : {_sellItem_List.IndexOf(p_Item)}");
            return false;
        }
        p_Item.isPurchase = true;
        OnApplied_Purchase?.Invoke(p_Item);
        return true;
    }

    public bool Apply_ConfirmPurchaseAll()
    {
        // Bought offers are skipped, as confirming them again would fail the whole call. With
        // three offers and one bought, OnApplied_Purchase is raised twice and
        // OnApplied_PurchaseAll once after them; with nothing left, only the latter is raised.
        foreach (DataArtifactSellItem item in _sellItem_List)
            if (!item.isPurchase && !Apply_ConfirmPurchase(item)) return false;
        OnApplied_PurchaseAll?.Invoke();
        return true;
    }
}
