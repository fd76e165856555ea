/*
 * Defines the items of the goddess shop: tab, type, unlock conditions, asset values and level
 * limits, keyed by GoddessShopId. Items derive from SubTableItem_Ability, so the parser works in
 * two steps: it first fills the shop columns, then hands the same item to the shared ability
 * parser.
 */
namespace ROzuredura;

public sealed class SubTable_GoddessShop : SubTable<string, SubTableItem_GoddessShop>;

public sealed class SubTableItem_GoddessShop : SubTableItem_Ability
{
    public string id = "";
    public int index;
    public int tabIndex;
    public GoddessShopItemType itemType;
    public int firstLevel;
    [IdOf<AssetSubTableItem>] public string assetId = "";
    public int unlockComebackCount;
    public int unlockGoddessLevel;
    public int unlockPrice;
    public LongFloat assetFirstValue;
    public LongFloat assetAddPerLevel;
    public int levelLimit_Step;
    public int levelLimit_GoddessLevelStep;
    public string iconName = "";

    /// <summary>
    /// Zero or less in the step column turns the limit off, so levelLimit_GoddessLevelStep matters
    /// only when this is true.
    /// </summary>
    public bool UseLevelLimit => levelLimit_Step > 0;
    /// <summary>
    /// This and the two conditions below are independent, and a value of zero or less switches each
    /// one off.
    /// </summary>
    public bool UseUnlockComebackCount => unlockComebackCount > 0;
    public bool UseUnlockGoddessLevel => unlockGoddessLevel > 0;
    public bool UseUnlockPrice => unlockPrice > 0;
}

public sealed class SubTableParser_GoddessShop : SubTableParser<string, SubTableItem_GoddessShop>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("GoddessShopId");

    /// <summary>
    /// Has a full body because the ability parser needs an existing item to work on, which an
    /// object initializer alone can't offer.
    /// </summary>
    protected override SubTableItem_GoddessShop Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_GoddessShop
        {
            id = p_Key,
            index = p_Row.Index,
            tabIndex = p_Row.Int("Tab"),
            itemType = p_Row.Enum<GoddessShopItemType>("ItemType"),
            firstLevel = p_Row.Int("FirstLevel"),
            assetId = p_Row.String("AssetId"),
            unlockComebackCount = p_Row.Int("UnlockComebackCount"),
            unlockGoddessLevel = p_Row.Int("UnlockGoddessLevel"),
            unlockPrice = p_Row.Int("UnlockPrice"),
            assetFirstValue = p_Row.LongFloat("AssetFirstValue"),
            assetAddPerLevel = p_Row.LongFloat("AssetAddPerLevel"),
            levelLimit_Step = p_Row.Int("LevelLimit_Step"),
            levelLimit_GoddessLevelStep = p_Row.Int("LevelLimit_GoddessLevelStep"),
            iconName = p_Row.String("IconId"),
        };
        // Passes the row's parser and index rather than the row itself, so the ability columns are
        // read from the same row.
        SubTableParser_Ability.ParseAbility(p_Row.Parser, item, p_Row.Index);
        return item;
    }
}

public enum GoddessShopItemType { ShopItem, Cloth }
