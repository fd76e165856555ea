/*
 * Works out a comeback reward per RewardType from the index of the cleared stage, using one row of
 * coefficients for each type. The amount is a base plus a linear and a cubic term in the number of
 * whole steps reached.
 */
namespace ROzuredura;

public sealed class SubTable_WorldDesignComebackReward : SubTable<SubTable_WorldDesignComebackReward.RewardType, SubTableItem_WorldDesignComebackReward>
{
    public enum RewardType { Gold, Main, Sub, DoubleRewardGemCost }

    public LongFloat Get_ComebackReward(RewardType p_RewardType, long p_ClearedStageIndex)
    {
        if (Get_Item(p_RewardType) is not { } item) return 0;
        // Integer division drops the unfinished step: index 24 with step 10 gives 25 / 10 = 2. A
        // step of 0 counts as no steps, which avoids dividing by 0 and leaves base_Value alone.
        long n = item.step == 0 ? 0 : (p_ClearedStageIndex + 1) / item.step;
        // The cubic term is scaled down by 100: base 100, n = 2, revision 50 and 5 per step give
        // 100 + 8 * 50 / 100 + 2 * 5 = 114.
        return item.base_Value + n * n * n * item.revision1_Value / 100 + n * item.addPerStep_Value;
    }
}

public sealed class SubTableItem_WorldDesignComebackReward : SubTableItem
{
    public SubTable_WorldDesignComebackReward.RewardType rewardType;
    public int step;
    public int base_Value;
    public int addPerStep_Value;
    public LongFloat revision1_Value;
}

public sealed class SubTableParser_WorldDesignComebackReward : SubTableParser<SubTable_WorldDesignComebackReward.RewardType, SubTableItem_WorldDesignComebackReward>
{
    protected override SubTable_WorldDesignComebackReward.RewardType Get_Key(TableRow p_Row) =>
        p_Row.Enum<SubTable_WorldDesignComebackReward.RewardType>("RewardType");

    protected override SubTableItem_WorldDesignComebackReward Create(SubTable_WorldDesignComebackReward.RewardType p_Key, TableRow p_Row) => new()
    {
        rewardType = p_Key,
        step = p_Row.Int("Step"),
        base_Value = p_Row.Int("Base_Value"),
        addPerStep_Value = p_Row.Int("AddPerStep_Value"),
        revision1_Value = p_Row.LongFloat("Revision1_Value"),
    };
}
