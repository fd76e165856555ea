/*
 * Holds the journey ratings with their weighted rewards. One rating can span several table rows:
 * Create sets the values of the rating itself, and Append adds one reward from the row it is
 * given.
 */
namespace ROzuredura;

public sealed class SubTable_JourneyRating : SubTable<int, SubTableItem_JourneyRating>;

public sealed class SubTableItem_JourneyRating : SubTableItem
{
    public int rating;
    public int rewardCount;
    public int index;
    /// <summary>
    /// Create leaves this empty. RowReferences descends into the list, so a wrong randomBoxId is
    /// reported, while effectId carries no reference mark and goes unchecked.
    /// </summary>
    public List<RewardItem> rewardItem_List = [];

    public sealed class RewardItem
    {
        public int weight;
        [IdOf<SubTableItem_RandomBox>] public string randomBoxId = "";
        public string effectId = "";
    }
}

public sealed class SubTableParser_JourneyRating : SubTableParser<int, SubTableItem_JourneyRating>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Rating");

    protected override SubTableItem_JourneyRating Create(int p_Key, TableRow p_Row) => new()
    {
        rating = p_Key,
        rewardCount = p_Row.Int("RewardCount"),
        index = p_Row.KeyIndex,
    };

    protected override bool Append(SubTableItem_JourneyRating p_Item, TableRow p_Row)
    {
        p_Item.rewardItem_List.Add(
            new() { weight = p_Row.Int("Weight"), randomBoxId = p_Row.String("RandomBoxId"), effectId = p_Row.String("EffectId") });
        return true;
    }
}
