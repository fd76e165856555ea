/*
 * Holds attendance events, each with its own list of daily rewards. An event can span several
 * table rows: Create reads the event's settings, and Append adds one day with its reward. The list
 * keeps the order of the rows and is not sorted by dayIndex.
 */
namespace ROzuredura;

public sealed class SubTable_AttendanceNew : SubTable<string, SubTableItem_AttendanceNew>;

public sealed class SubTableItem_AttendanceNew : SubTableItem
{
    public string id = "";
    public bool active;
    public int season;
    public AttendanceTermsType termsType;
    public bool looping;
    /// <summary>
    /// Read from its own column and not derived from dayItemList, so the two have to be kept in
    /// step in the table.
    /// </summary>
    public int count;
    public string bgStyleId = "";
    public string strId_Name = "";
    public string strId_Tip = "";
    public string strId_Caption = "";
    public List<DayItem> dayItemList = [];

    public sealed class DayItem
    {
        public int dayIndex;
        /// <summary>
        /// Carries no reference mark, so RowReferences does not check it, unlike rewardAssetId
        /// below.
        /// </summary>
        public string templateId = "";
        [IdOf<AssetSubTableItem>] public string rewardAssetId = "";
        public int rewardAssetCount;
    }
}

public sealed class SubTableParser_AttendanceNew : SubTableParser<string, SubTableItem_AttendanceNew>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_AttendanceNew Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        active = p_Row.Bool("Active"),
        season = p_Row.Int("Season"),
        termsType = p_Row.Enum<AttendanceTermsType>("Terms"),
        looping = p_Row.Bool("Looping"),
        count = p_Row.Int("Count"),
        bgStyleId = p_Row.String("BgStyleId"),
        strId_Name = p_Row.String("StrId_Name"),
        strId_Tip = p_Row.String("StrId_Tip"),
        strId_Caption = p_Row.String("StrId_Caption"),
    };

    /// <summary>
    /// Adds without looking for an existing entry, so a repeated DayIndex gives two entries.
    /// </summary>
    protected override bool Append(SubTableItem_AttendanceNew p_Item, TableRow p_Row)
    {
        p_Item.dayItemList.Add(new()
        {
            dayIndex = p_Row.Int("DayIndex"),
            templateId = p_Row.String("TemplateId"),
            rewardAssetId = p_Row.String("RewardAssetId"),
            rewardAssetCount = p_Row.Int("RewardAssetCount"),
        });
        return true;
    }
}

public enum AttendanceTermsType { None, NewUser, ComeBackUser }
