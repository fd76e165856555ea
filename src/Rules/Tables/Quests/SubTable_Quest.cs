/*
 * Holds the quests: their type, opening level, condition, step growth and reward. The parser
 * copies a row as it stands, and some column names differ from the fields, such as Terms for
 * termsName. Texts and the guide are looked up through table when read, so the item must be linked
 * first.
 */
namespace ROzuredura;

public sealed class SubTable_Quest : SubTable<string, SubTableItem_Quest>;

public sealed class SubTableItem_Quest : SubTableItem
{
    public string questId = "";
    public int progress;
    [IdOf<SubTableItem_Guide>] public string guideId = "";
    public QuestType questType;
    public QuestCountingType questCountingType;
    public int groupIndex;
    public int openGoddessLevel;
    /// <summary>
    /// Names a class, not a row: the text "X" stands for the type QuestTermsInfo_X. Renaming such a
    /// class therefore means changing the table too.
    /// </summary>
    [KindOf<QuestTermsInfo>] public string termsName = "";
    public string paramString = "";
    public int paramInt;
    public long paramLong;
    /// <summary>
    /// This count is a long while termsCountAddPerStep is an int, so arithmetic on both should stay
    /// in long.
    /// </summary>
    public long termsCount;
    public int paramAddPerStep;
    public int termsCountAddPerStep;
    public int maxStep;
    [IdOf<AssetSubTableItem>] public string rewardAssetId = "";
    public string strId_Desc = "";
    public string strId_SubDesc = "";

    public string StrDesc => Get_StringOrEmpty(strId_Desc);
    public string StrSubDesc => Get_StringOrEmpty(strId_SubDesc);
    /// <summary>
    /// A quest may have no guide: a blank id gives null without a lookup. An id that is set but
    /// unknown also gives null, after Get_Item has logged it.
    /// </summary>
    public SubTableItem_Guide? SubTableItem_Guide => string.IsNullOrEmpty(guideId) ? null : table.Get_SubTable<SubTable_Guide>().Get_Item(guideId);
}

public sealed class SubTableParser_Quest : SubTableParser<string, SubTableItem_Quest>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("QuestId");

    protected override SubTableItem_Quest Create(string p_Key, TableRow p_Row) => new()
    {
        questId = p_Key,
        progress = p_Row.Int("Progress"),
        guideId = p_Row.String("GuideId"),
        questType = p_Row.Enum<QuestType>("QuestType"),
        questCountingType = p_Row.Enum<QuestCountingType>("CountingType"),
        groupIndex = p_Row.Int("GroupIndex"),
        openGoddessLevel = p_Row.Int("OpenGoddessLevel"),
        termsName = p_Row.String("Terms"),
        paramString = p_Row.String("ParamString"),
        paramInt = p_Row.Int("ParamInt"),
        paramLong = p_Row.Long("ParamLong"),
        termsCount = p_Row.Long("TermsCount"),
        paramAddPerStep = p_Row.Int("ParamAddPerStep"),
        termsCountAddPerStep = p_Row.Int("TermsCountAddPerStep"),
        maxStep = p_Row.Int("MaxStep"),
        rewardAssetId = p_Row.String("RewardAssetId"),
        strId_Desc = p_Row.String("StrId_Description"),
        strId_SubDesc = p_Row.String("StrId_SubDescription"),
    };
}

public enum QuestType { Tutorial, Achievement, DailyQuest, Recapture }

public enum QuestCountingType { Accumulate, Temporary }
