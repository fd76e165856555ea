/*
 * Joins one shop row to the one ability it raises. The item keeps no level of its own: level and
 * lock state are read from the ability, and the ability's events are raised again as the item's.
 * Items without an unlock price open by themselves when the comeback count or goddess level
 * changes and both terms are met. The contract methods run in the order player data, data, events,
 * as each uses references set by the one before.
 */
using System.Globalization;
using System.Xml.Serialization;

namespace ROzuredura;

[XmlType("D_Gsi")]
public sealed class DataGoddessShopItem
{
    public string id = "";
    [XmlElement("a")] public DataAbility dataAbility = null!;

    [XmlIgnore] public PlayerData playerData = null!;
    [XmlIgnore] public SubPlayerData_Basic subPlayerData_Basic = null!;
    [XmlIgnore] public SubTableItem_GoddessShop subTableItem = null!;

    public event Action<DataGoddessShopItem>? OnApplied_LevelUpEvent;
    public event Action? OnApplied_UnlockEvent;

    public DataGoddessShopItem()
    {
    }

    public DataGoddessShopItem(SubTableItem_GoddessShop p_SubTableItem, DataAbility p_DataAbility)
    {
        id = p_SubTableItem.id;
        dataAbility = p_DataAbility;
        // The starting level is written into the ability, the one place where the level is stored.
        dataAbility.level = p_SubTableItem.firstLevel;
    }

    public int Level => dataAbility.level;

    public bool IsLock => dataAbility.IsLock;

    public int MaxLevel => subTableItem.maxLevel;

    public bool IsMaxLevel => Level >= MaxLevel;

    /// <summary>
    /// Both terms are tested against the row's numbers, so a term of 0 is met by any count from 0
    /// up.
    /// </summary>
    public bool IsSatisfiedUnlockTerms_ComebackCount => Campaign.ComebackCount >= subTableItem.unlockComebackCount;

    public bool IsSatisfiedUnlockTerms_GoddessLevel => subPlayerData_Basic.Level >= subTableItem.unlockGoddessLevel;

    /// <summary>The goddess level that the item's next level waits for.</summary>
    public int LimitGoddessLevel => subTableItem.unlockGoddessLevel
        + (subTableItem.levelLimit_Step == 0 ? 0 : subTableItem.levelLimit_GoddessLevelStep * (Level / subTableItem.levelLimit_Step));

    /// <summary>
    /// With an unlock level of 10, a step of 5 and an addition of 3, item levels 0 to 4 need
    /// goddess level 10 and levels 5 to 9 need 13. The division drops the remainder, and a step of
    /// 0 leaves the limit at the unlock level.
    /// </summary>
    public bool IsLimitGoddessLevel => subPlayerData_Basic.Level < LimitGoddessLevel;

    private SubPlayerData_Campaign Campaign => playerData.Get_SubPlayerData<SubPlayerData_Campaign>();

    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        playerData = p_PlayerData;
        dataAbility.Contract_PlayerData(p_PlayerData);
    }

    public void Contract_Data()
    {
        // The row comes first because the ability is given it below, before its own data step.
        subTableItem = playerData.table.Get_SubTable<SubTable_GoddessShop>().Get_Item(id)!;
        subPlayerData_Basic = playerData.Get_SubPlayerData<SubPlayerData_Basic>();
        dataAbility.Contract_SubTableItem(subTableItem);
        dataAbility.Contract_Data();
    }

    public void Contract_Event()
    {
        dataAbility.OnApplied_LevelUp += () => OnApplied_LevelUpEvent?.Invoke(this);
        dataAbility.OnApplied_Unlock += () => OnApplied_UnlockEvent?.Invoke();
        Campaign.OnApplied_ComebackCount += OnApplied_ComebackCount;
        subPlayerData_Basic.OnApplied_Level += OnApplied_GoddessLevel;
    }

    public AssetMoney Get_PriceToNextLevel()
    {
        // A locked item costs its unlock price. After that, a first value of 100 and an addition
        // of 50 make the step from level 3 cost 200.
        long price = IsLock ? subTableItem.unlockPrice : subTableItem.assetFirstValue + subTableItem.assetAddPerLevel * (Level - 1);
        return AssetCountable.Create_Asset<AssetMoney>(subTableItem.assetId, price, playerData)!;
    }

    /// <summary>Why the item can't be unlocked or levelled now; empty when nothing holds it back.</summary>
    public string Get_TermsMessage()
    {
        // The first unmet condition gives the message, so just one is shown at a time. The maximum
        // level is not looked at here.
        if (!IsSatisfiedUnlockTerms_ComebackCount) return Format(Str_UI_GoddessShop_UnlockTermsComeback, subTableItem.unlockComebackCount);
        if (!IsSatisfiedUnlockTerms_GoddessLevel) return Format(Str_UI_GoddessShop_UnlockTermsGoddessLevel, subTableItem.unlockGoddessLevel);
        return IsLimitGoddessLevel ? Format(Str_UI_GoddessShop_UnlockTermsGoddessLevel, LimitGoddessLevel) : "";
    }

    /// <summary>
    /// Terms, price and maximum level are not tested here, so the caller checks them first.
    /// </summary>
    public void Apply_Upgrade_Level(int p_UpgradeValue) => dataAbility.Apply_LevelUp(p_UpgradeValue);

    private void OnApplied_ComebackCount()
    {
        // An item whose row does not use this term ignores the event. The same holds for the
        // goddess level below.
        if (subTableItem.UseUnlockComebackCount) Apply_TryUnlock();
    }

    private void OnApplied_GoddessLevel()
    {
        if (subTableItem.UseUnlockGoddessLevel) Apply_TryUnlock();
    }

    private void Apply_TryUnlock()
    {
        // Both terms are tested whichever event came, so the later one to be met opens the item.
        // The lock test keeps further events from raising an open item, and an item with an unlock
        // price waits to be bought.
        if (IsLock && !subTableItem.UseUnlockPrice && IsSatisfiedUnlockTerms_ComebackCount && IsSatisfiedUnlockTerms_GoddessLevel)
            dataAbility.Apply_LevelUp(1);
    }

    private string Format(string p_StringId, int p_Value) =>
        string.Format(CultureInfo.InvariantCulture, playerData.table.Get_String(p_StringId), p_Value);
}
