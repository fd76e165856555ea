/*
 * Holds, for each content reward id, the points added per kind of event. Create makes a row with
 * an empty list, and Append then adds one entry per table row it is given.
 */
namespace ROzuredura;

public sealed class SubTable_StackBonusContentReward : SubTable<string, SubTableItem_StackBonusContentReward>;

public sealed class SubTableItem_StackBonusContentReward
{
    public string id = "";
    public List<Item> itemList = [];

    public sealed class Item
    {
        public StackBonusTermsType termsType;
        public int addStackPoint;
    }
}

public sealed class SubTableParser_StackBonusContentReward : SubTableParser<string, SubTableItem_StackBonusContentReward>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_StackBonusContentReward Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
    };

    /// <summary>
    /// Entries are neither merged nor checked for duplicates: two rows with the same TermsType stay
    /// two entries.
    /// </summary>
    protected override bool Append(SubTableItem_StackBonusContentReward p_Item, TableRow p_Row)
    {
        p_Item.itemList.Add(new() { termsType = p_Row.Enum<StackBonusTermsType>("TermsType"), addStackPoint = p_Row.Int("AddStackPoint") });
        return true;
    }
}

/// <summary>
/// The first member is the default value, so an entry whose type was never set reads as
/// CombineRareDragon.
/// </summary>
public enum StackBonusTermsType
{
    CombineRareDragon, CombineEpicDragon, CombineLegendDragon, DailyBossClear, DealBossClear,
    JourneyClear, GuildBossClear, WorldBossClear, TakeAttendanceReward, SpawnEgg,
}
