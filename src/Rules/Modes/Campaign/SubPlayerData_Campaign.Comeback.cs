/*
 * Counts comebacks, remembers the stage one was made from, works out where the next run starts,
 * and computes or pays the rewards. The reward methods lead to
 * ApplyOrSimulate_Take_Comeback_Reward, which builds one entry per reward type and lets
 * Take_ComebackBox turn the box's picks into money. Apply_Comeback itself pays nothing, so the
 * caller has to take the reward. Get_StartStageIndex reads the stage that Apply_NeedWorldSelect
 * stored, so that call must come first.
 */
using RewardType = ROzuredura.SubTable_WorldDesignComebackReward.RewardType;

namespace ROzuredura;

public sealed partial class SubPlayerData_Campaign
{
    /// <summary>
    /// Keeps the factors next to the outcome. The amounts in assetMoneyList already contain
    /// pureAmount, multiply and effieciency, so they must not be multiplied again.
    /// </summary>
    public sealed class ComebackRewardItemInfo
    {
        /// <summary>
        /// Null in the gem price entry, which has no box and leaves its money list empty.
        /// </summary>
        public string? randomboxId;
        public RewardType rewardType;
        public LongFloat pureAmount;
        public LongFloat multiply;
        public LongFloat effieciency;
        public List<AssetMoney> assetMoneyList = [];
    }

    public void Apply_Comeback(string p_WorldId, int p_StageIndex, bool p_WithGem)
    {
        _comebackCount++;
        OnApplied_ComebackCount?.Invoke();
        OnApplied_Comeback?.Invoke(p_WorldId, p_StageIndex, p_WithGem);
    }

    /// <summary>
    /// Setting the flag needs p_Time, since a null throws here. Clearing it leaves the old time and
    /// stage in place, and Get_StartStageIndex can still use that stage.
    /// </summary>
    public void Apply_NeedWorldSelect(bool p_Flag, int p_ComebackStageIndex = 0, DateTime? p_Time = null)
    {
        _needWorldSelcet = p_Flag;
        if (!p_Flag) return;
        _needWorldSelectTime = p_Time!.Value;
        _comebackStageIndex = p_ComebackStageIndex;
    }

    /// <summary>
    /// Scales the stored comeback stage by a percentage, adds a flat bonus and caps the sum at the
    /// farthest cleared stage. Stage 200 with values 25 and 10 gives 200 * 0.25 + 10 = 60, or 40 if
    /// the farthest is 40. A world that is unknown or not yet cleared starts at 0.
    /// </summary>
    public int Get_StartStageIndex(string p_WorldId)
    {
        if (Get_DataWorldSuccess(p_WorldId) is not { IsNeverCleared: false } world) return 0;
        var ability = playerData.Get_SubPlayerData<SubPlayerData_Ability>();
        LongFloat start = _comebackStageIndex * (
            ability.Get_Value1<DataAbility_StartStageJump>() / 100) + ability.Get_Value2<DataAbility_StartStageJump>();
        return Math.Min(world.farthestSuccessStageIndex, (int)start);
    }

    public Dictionary<RewardType, ComebackRewardItemInfo> Apply_Take_Comeback_Reward(string p_WorldId, int p_ClearedStageIndex) =>
        ApplyOrSimulate_Take_Comeback_Reward(p_WorldId, p_ClearedStageIndex, 1, false);

    /// <summary>Pays the gem price and grants twice the reward; none when the gems are short.</summary>
    public Dictionary<RewardType, ComebackRewardItemInfo>? Apply_Take_Comeback_Reward_WithGem(string p_WorldId, int p_ClearedStageIndex)
    {
        // The gems are taken first, and a failed payment skips the reward call altogether.
        return playerData.SubPlayerData_Asset.Apply_Consume_Asset(AssetId.Asset_Gem, Get_ComebackGemPrice(p_ClearedStageIndex), out _)
            ? ApplyOrSimulate_Take_Comeback_Reward(p_WorldId, p_ClearedStageIndex, 2, false)
            : null;
    }

    public int Get_ComebackGemPrice(int p_ClearedStageIndex) => (int)Get_ComebackAmount(RewardType.DoubleRewardGemCost, p_ClearedStageIndex);

    public Dictionary<RewardType, ComebackRewardItemInfo> Simulate_Take_Comeback_Reward(string p_WorldId, int p_ClearedStageIndex) =>
        ApplyOrSimulate_Take_Comeback_Reward(p_WorldId, p_ClearedStageIndex, 1, true);

    public Dictionary<RewardType, ComebackRewardItemInfo> Simulate_Take_Comeback_Reward_WithGem(string p_WorldId, int p_ClearedStageIndex)
    {
        var rewards = ApplyOrSimulate_Take_Comeback_Reward(p_WorldId, p_ClearedStageIndex, 2, true);
        // The price type is not among the three reward types, so Add meets no duplicate key.
        rewards.Add(RewardType.DoubleRewardGemCost, new()
        {
            rewardType = RewardType.DoubleRewardGemCost,
            pureAmount = Get_ComebackAmount(RewardType.DoubleRewardGemCost, p_ClearedStageIndex),
        });
        return rewards;
    }

    public Dictionary<RewardType, ComebackRewardItemInfo> ApplyOrSimulate_Take_Comeback_Reward(
        string p_WorldId, int p_ClearedStageIndex, LongFloat p_Multiply, bool p_Simulate)
    {
        // Stays 1 for a world without a clear, as there is no farthest stage to compare with.
        LongFloat efficiency = 1;
        if (Get_DataWorldSuccess(p_WorldId) is { IsNeverCleared: false } world)
            efficiency = playerData.table.Get_SubTable<SubTable_ComebackMultiply>()
                .Get_Multiply(p_ClearedStageIndex, world.farthestSuccessStageIndex);

        Dictionary<RewardType, ComebackRewardItemInfo> rewards = [];
        // An unknown world gives an empty dictionary. Null is left to mean that the gems were
        // short.
        if (playerData.table.Get_SubTable<SubTable_WorldDesignBasic>().Get_Item(p_WorldId) is not { } design) return rewards;
        foreach ((RewardType type, string boxId) in new[]
        {
            (RewardType.Gold, design.CombackReward_gold), (RewardType.Main, design.CombackReward_main), (RewardType.Sub, design.CombackReward_sub),
        })
        {
            ComebackRewardItemInfo reward = new()
            {
                randomboxId = boxId,
                rewardType = type,
                pureAmount = Get_ComebackAmount(type, p_ClearedStageIndex),
                multiply = p_Multiply,
                effieciency = efficiency,
            };
            Take_ComebackBox(reward, p_Simulate);
            rewards.Add(type, reward);
        }
        return rewards;
    }

    private void Take_ComebackBox(ComebackRewardItemInfo p_Reward, bool p_Simulate)
    {
        foreach (Asset asset in playerData.SubPlayerData_Asset.Pick(p_Reward.randomboxId!, false, p_Simulate))
        {
            if (asset is not AssetMoney picked)
            {
                RulesLog.Error("보상은 반드시 Asset Money여야합니다!");
                continue;
            }
            // The cast comes last, so fractions in the factors count until then: 10 picked * 3 * 2
            // * 0.5 gives 30.
            long count = (long)(picked.Count * p_Reward.pureAmount * p_Reward.multiply * p_Reward.effieciency);
            if (AssetCountable.Create_Asset<AssetMoney>(picked.assetId, count, playerData) is not { } money) continue;
            p_Reward.assetMoneyList.Add(money);
            // A simulation fills the list in the same way but does not add the money to the
            // player.
            if (!p_Simulate) playerData.SubPlayerData_Asset.Apply_Add_Asset(money, out _);
        }
    }

    private LongFloat Get_ComebackAmount(RewardType p_Type, int p_ClearedStageIndex) =>
        playerData.table.Get_SubTable<SubTable_WorldDesignComebackReward>().Get_ComebackReward(p_Type, p_ClearedStageIndex);
}
