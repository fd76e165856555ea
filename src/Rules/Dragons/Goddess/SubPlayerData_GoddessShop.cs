/*
 * Holds the shop items, each built from a table row and an ability, and the id of the cloth worn.
 * The contract steps are passed on to each item. An item's level-up comes back through
 * OnItemLevelChanged and leaves as OnApplied_ItemLevelChanged, so listeners can subscribe here
 * once instead of to each item.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The lab: items that the player unlocks and levels, each raising one ability.</summary>
public sealed class SubPlayerData_GoddessShop : SubPlayerData
{
    public SortedSerializableDictionary<string, DataGoddessShopItem> _dataGoddessShopItem_Dic = [];
    public string? _currentClothId;

    public event Action<string>? OnApplied_ClothChanged;
    public event Action<DataGoddessShopItem>? OnApplied_ItemLevelChanged;

    /// <summary>
    /// Shows the same dictionary as the field; without XmlIgnore the serializer would write it a
    /// second time.
    /// </summary>
    [XmlIgnore] public SortedSerializableDictionary<string, DataGoddessShopItem> DataGoddessShopItem_Dic => _dataGoddessShopItem_Dic;

    public string? CurrentClothId => _currentClothId;

    /// <summary>
    /// An unset id returns early, because the lookup logs an error for a key it can't find.
    /// </summary>
    public DataGoddessShopItem? CurrentClothData => string.IsNullOrEmpty(_currentClothId) ? null : Get_DataGoddessShopItem(_currentClothId);

    public override void SetInitialData()
    {
        _dataGoddessShopItem_Dic = [];
        AddDataFromTable(playerData.table);
        // If several cloth rows start at level 1, the last one is worn; if none does, the id is
        // left as it was.
        foreach (SubTableItem_GoddessShop row in playerData.table.Get_SubTable<SubTable_GoddessShop>().tableItem_Dic.Values)
            if (row.itemType == GoddessShopItemType.Cloth && row.firstLevel == 1) _currentClothId = row.id;
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_GoddessShop row in p_Table.Get_SubTable<SubTable_GoddessShop>().tableItem_Dic.Values)
        {
            // Existing items keep their ability and its level.
            if (_dataGoddessShopItem_Dic.ContainsKey(row.id)) continue;
            // A row for which no ability can be created gets no item, and is tried again the next
            // time the table is added.
            if (DataAbility.Create(AbilityGroupType.GoddessShopItem, row) is { } ability)
                _dataGoddessShopItem_Dic.Add(row.id, new DataGoddessShopItem(row, ability));
        }
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataGoddessShopItem item in _dataGoddessShopItem_Dic.Values) item.Contract_PlayerData(p_PlayerData);
    }

    public override void Contract_Data()
    {
        foreach (DataGoddessShopItem item in _dataGoddessShopItem_Dic.Values) item.Contract_Data();
    }

    public override void Contract_Event()
    {
        foreach (DataGoddessShopItem item in _dataGoddessShopItem_Dic.Values)
        {
            // Added on every call, so this method should run once per item, or each level-up would
            // be reported more than once.
            item.OnApplied_LevelUpEvent += OnItemLevelChanged;
            item.Contract_Event();
        }
    }

    public DataGoddessShopItem? Get_DataGoddessShopItem(string p_GoddessShopItemId)
    {
        if (_dataGoddessShopItem_Dic.TryGetValue(p_GoddessShopItemId, out DataGoddessShopItem? item)) return item;
        RulesLog.Error($"{p_GoddessShopItemId} 해당하는 키를 가진 GoddessInfo가 없습니다.");
        return null;
    }

    /// <summary>
    /// The id is stored without a check that the item exists or is unlocked, so the caller makes
    /// sure of that. The event is raised even when the cloth is already worn.
    /// </summary>
    public bool Apply_PutOn_Cloth(string p_ClothId)
    {
        _currentClothId = p_ClothId;
        OnApplied_ClothChanged?.Invoke(p_ClothId);
        return true;
    }

    public void OnItemLevelChanged(DataGoddessShopItem p_DataGoddessShopItem) => OnApplied_ItemLevelChanged?.Invoke(p_DataGoddessShopItem);
}
