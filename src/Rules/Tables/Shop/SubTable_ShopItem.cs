/*
 * Holds the shop items with their price, stock, period and payouts. Parsing has two steps: Create
 * fills the single values of an item, and Append adds payouts from table rows to its two lists.
 * After loading, Contract resolves the group and restriction ids to rows and enters the item in
 * its group. The text properties look their ids up on each read, so they need a linked row and
 * attached texts.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// The class name is also the key of the table in Table.subTable_Dic, and authoring texts reach it
/// as "SubTable_" plus their name, here "ShopItem". Renaming the class breaks both lookups.
/// </summary>
public sealed class SubTable_ShopItem : SubTable<string, SubTableItem_ShopItem>;

public sealed class SubTableItem_ShopItem : SubTableItem
{
    public int index;
    public string shopItemId = "";
    [IdOf<SubTableItem_ShopItemGroup>] public string shopItemGroupId = "";
    public bool isHide;
    public bool isEvent;
    public int characterLuck;
    [IdOf<AssetSubTableItem>] public string costAssetId = "";
    public int costAssetCount;
    public string cash = "";
    public int cashAmount;
    /// <summary>
    /// One entry for each appended row that names a sold asset, in the order of the calls to
    /// Append.
    /// </summary>
    public List<PayInfo> payInfoList = [];
    public bool sendInbox;
    [IdOf<AssetSubTableItem>] public string sellAssetId = "";
    public int sellAssetCount;
    public bool isLimitedStock;
    public int stock;
    public int maxStock;
    public ShopResetStockType resetStockType;
    public int resetStockDayOfMonth;
    public int resetStockDayOfWeek;
    public int resetStockTimeOfDay;
    public ShopPeriodType periodType;
    public DateTime startUtcTime;
    public DateTime endUtcTime;
    public int playerLevel;
    /// <summary>
    /// May be empty, which leaves Restriction null.
    /// </summary>
    [IdOf<SubTableItem_ShopItemRestriction>] public string shopItemRestrictionId = "";
    public bool dailyPayOverlap;
    public List<DailyPayInfo> dailyPayInfo_List = [];
    public string strId_Name = "";
    public string strId_Desc = "";
    public string strId_DescBold = "";
    public string strId_Warning = "";
    public string[] imageSpriteNameArray = [];

    /// <summary>
    /// Null before Contract, and afterwards too when the id finds no group. Only the id is stored
    /// in the XML; the link is rebuilt on loading.
    /// </summary>
    [XmlIgnore] public SubTableItem_ShopItemGroup? ShopItemGroup { get; private set; }
    [XmlIgnore] public SubTableItem_ShopItemRestriction? Restriction { get; private set; }

    /// <summary>
    /// Relies on the number read from the Cash column: 0 means the item is not bought with cash.
    /// </summary>
    public bool UseCash => cashAmount > 0;
    /// <summary>
    /// True for Daily, Weekly and Monthly alike, whereas IsMonthlyReset singles out the last.
    /// </summary>
    public bool UseResetStock => resetStockType != ShopResetStockType.None;
    public bool IsMonthlyReset => resetStockType == ShopResetStockType.Monthly;
    public string StrName => Get_StringOrEmpty(strId_Name);
    public string StrDesc => Get_StringOrEmpty(strId_Desc);
    public string StrDescBold => Get_StringOrEmpty(strId_DescBold);
    public string StrWarning => Get_StringOrEmpty(strId_Warning);

    /// <summary>
    /// The base call comes first because it sets the table field that the lookups below use.
    /// </summary>
    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        ShopItemGroup = table.Get_SubTable<SubTable_ShopItemGroup>().Get_Item(shopItemGroupId);
        // Groups do not search for their items, so this call is what fills ShopItem_List. It works
        // whether or not the group itself is linked yet, since adding does not touch the group's
        // table.
        ShopItemGroup?.Add_ShopItem(this);
        // The guard skips the lookup for items without a restriction, where an empty id is normal.
        if (!string.IsNullOrEmpty(shopItemRestrictionId))
            Restriction = table.Get_SubTable<SubTable_ShopItemRestriction>().Get_Item(shopItemRestrictionId);
        foreach (DailyPayInfo dailyPay in dailyPayInfo_List) dailyPay.Contract(p_Table);
    }

    public sealed class PayInfo
    {
        public bool sendInbox;
        public bool hideView;
        [IdOf<AssetSubTableItem>] public string assetId = "";
        public int assetCount;
    }
}

public sealed class SubTableParser_ShopItem : SubTableParser<string, SubTableItem_ShopItem>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("ShopItemId");

    /// <summary>
    /// The Cash column is read twice, as text for cash and as a number for cashAmount. Both payout
    /// lists are left empty for Append to fill.
    /// </summary>
    protected override SubTableItem_ShopItem Create(string p_Key, TableRow p_Row) => new()
    {
        index = p_Row.KeyIndex,
        shopItemId = p_Key,
        shopItemGroupId = p_Row.String("ShopItemGroupId"),
        isHide = p_Row.Bool("IsHide"),
        isEvent = p_Row.Bool("IsEvent"),
        characterLuck = p_Row.Int("CharacterLuck"),
        costAssetId = p_Row.String("CostAssetId"),
        costAssetCount = p_Row.Int("CostAssetCount"),
        cash = p_Row.String("Cash"),
        cashAmount = p_Row.Int("Cash"),
        sendInbox = p_Row.Bool("SendInbox"),
        sellAssetId = p_Row.String("SellAssetId"),
        sellAssetCount = p_Row.Int("SellAssetCount"),
        isLimitedStock = p_Row.Bool("IsLimitedStock"),
        stock = p_Row.Int("Stock"),
        maxStock = p_Row.Int("MaxStock"),
        resetStockType = p_Row.Enum<ShopResetStockType>("ResetStockType"),
        resetStockDayOfMonth = p_Row.Int("ResetStockDayOfMonth"),
        resetStockDayOfWeek = p_Row.Int("ResetStockDayOfWeek"),
        resetStockTimeOfDay = p_Row.Int("ResetStockTimeOfDay"),
        periodType = p_Row.Enum<ShopPeriodType>("PeriodType"),
        startUtcTime = p_Row.DateTime("StartUtcTime"),
        endUtcTime = p_Row.DateTime("EndUtcTime"),
        playerLevel = p_Row.Int("PlayerLevel"),
        shopItemRestrictionId = p_Row.String("ShopItemRestrictionId"),
        dailyPayOverlap = p_Row.Bool("DailyPayOverlap"),
        strId_Name = p_Row.String("StrId_Name"),
        strId_Desc = p_Row.String("StrId_Desc"),
        strId_DescBold = p_Row.String("StrId_DescBold"),
        strId_Warning = p_Row.String("StrId_Warning"),
        imageSpriteNameArray = p_Row.StringArray("ImageSpriteName{0}", 3),
    };

    /// <summary>
    /// Takes a payment, a daily payment, both or neither from one row. A row with an empty
    /// SellAssetId and a DailyPayDayCount of 7 adds only a daily payment.
    /// </summary>
    protected override bool Append(SubTableItem_ShopItem p_Item, TableRow p_Row)
    {
        if (p_Row.String("SellAssetId") != "")
        {
            // SendInbox is read from this row, so each payment keeps its own flag, apart from the
            // one Create stored on the item.
            p_Item.payInfoList.Add(new()
            {
                sendInbox = p_Row.Bool("SendInbox"),
                hideView = p_Row.Bool("HideView"),
                assetId = p_Row.String("SellAssetId"),
                assetCount = p_Row.Int("SellAssetCount"),
            });
        }
        if (p_Row.Int("DailyPayDayCount") > 0)
        {
            p_Item.dailyPayInfo_List.Add(new()
            {
                dayCount = p_Row.Int("DailyPayDayCount"),
                timeOfDay = p_Row.Int("DailyPayTimeOfDay"),
                isSendInbox = p_Row.Bool("DailyPayIsSendInbox"),
                assetId = p_Row.String("DailyPayAssetId"),
                assetCount = p_Row.Int("DailyPayAssetCount"),
                strId_Name = p_Row.String("DailyPayStrId_Name"),
            });
        }
        return true;
    }
}

/// <summary>
/// None comes first and so is the default value: an item whose type was never set has no stock
/// reset.
/// </summary>
public enum ShopResetStockType { None, Daily, Weekly, Monthly }

/// <summary>
/// Always is the default value, so it must stay first for unset periods to mean no term.
/// </summary>
public enum ShopPeriodType { Always, Term }
