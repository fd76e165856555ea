/*
 * Turns the random boxes named in a stage's table row into rewards. The success, first clear and
 * bonus rewards each pick one AssetMoney, scale its count and add the result to the player through
 * Add_Money. The special reward is different: it may hold several assets, is returned for the
 * caller to grant, and is held back by _specialRewardIndex once the run has passed the stage.
 * Whether a stage was really cleared is for the caller to know, as the methods do not check it.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class SubPlayerData_Campaign
{
    /// <summary>
    /// Uses the current stage, so it has to be called before the run moves to the next one.
    /// </summary>
    public AssetMoney? Apply_Take_Success_Reward() => Apply_Take_Success_Reward(_currentWorldId, _currentStageIndex);

    public AssetMoney? Apply_Take_Success_Reward(string p_WorldId, int p_StageIndex) =>
        Apply_Take_Success_Reward(p_WorldId, p_StageIndex, 1);

    /// <summary>
    /// Null means that nothing was added: the stage is unknown, the box did not give exactly one
    /// AssetMoney, or the money could not be created. Otherwise 100 picked * 1.5 for the stage * 2
    /// for p_Multiply pays 300.
    /// </summary>
    public AssetMoney? Apply_Take_Success_Reward(string p_WorldId, int p_StageIndex, LongFloat p_Multiply)
    {
        if (Get_Stage(p_WorldId, p_StageIndex) is not { } stage) return null;
        AssetMoney? picked = Pick_Reward(stage.rewardRandomBoxId, false);
        return picked == null ? null : Add_Money(picked.assetId, (long)(picked.Count * stage.rewardMultiply * p_Multiply));
    }

    /// <summary>
    /// Pays from the same box as a normal clear, with the configured factor in place of 1.
    /// </summary>
    public AssetMoney? Apply_Take_TreasureBox_Reward(string p_WorldId, int p_StageIndex) =>
        Apply_Take_Success_Reward(p_WorldId, p_StageIndex, playerData.table.Get_ConfigLongFloat(ConfigId.TreasureBoxGoldRewardMultiply));

    public AssetMoney? Apply_Take_FirstClearReward() => Apply_Take_FirstClearReward(_currentWorldId, _currentStageIndex);

    /// <summary>
    /// Does not test for a first clear. CampaignClear asks for it when Apply_Success has reported
    /// one.
    /// </summary>
    public AssetMoney? Apply_Take_FirstClearReward(string p_WorldId, int p_StageIndex) =>
        Get_Stage(p_WorldId, p_StageIndex) is { } stage ? Take_ExtraReward(stage.firstClearRewardRandomBoxId, stage.firstClearRewardMultiply) : null;

    public AssetMoney? Apply_Take_BonusReward() => Apply_Take_BonusReward(_currentWorldId, _currentStageIndex);

    public AssetMoney? Apply_Take_BonusReward(string p_WorldId, int p_StageIndex) =>
        Get_Stage(p_WorldId, p_StageIndex) is { } stage ? Take_ExtraReward(stage.bonusRewardRandomBoxId, stage.bonusRewardMultiply) : null;

    /// <summary>
    /// Returns the box's own count, without the stage's factor and without a call to Add_Money.
    /// </summary>
    public AssetMoney? Apply_Success_Pick_Reward(string p_BoxId) => Pick_Reward(p_BoxId, false);

    public AssetMoney? Simulate_Success_Pick_Reward(string p_BoxId) => Pick_Reward(p_BoxId, true);

    public AssetMoney? Pick_Reward(string p_BoxId, bool p_Simulate) =>
        Pick_Money(p_BoxId, p_Simulate, "보상은 한종류의 AssetMoney만 지급해야합니다. randomBoxId : {0}");

    /// <summary>What a stage pays once in a run; none for a stage that does not exist. The caller grants it and remembers the stage.</summary>
    public List<Asset>? Get_SpecialRewardAsset_List(string p_WorldId, int p_StageIndex)
    {
        if (Get_Stage(p_WorldId, p_StageIndex) is not { } stage) return null;
        // An empty list says that the stage exists but has no special reward, while null says that
        // there is no such stage.
        if (stage.specialRewardMultiply == 0 || string.IsNullOrEmpty(stage.specialRewardRandomBoxId)) return [];

        // The pick is a simulation, as granting is left to the caller.
        List<Asset> assets = playerData.SubPlayerData_Asset.Pick(stage.specialRewardRandomBoxId, true, true);
        // Here the factor is made whole before it multiplies, whereas the money rewards cast the
        // finished product.
        assets.Multiply((int)stage.specialRewardMultiply);
        return assets;
    }

    /// <summary>The same for a run that passes the stage now. It gets nothing for a stage that it has passed before.</summary>
    public List<Asset> Apply_Pass_SpecialReward(string p_WorldId, int p_StageIndex)
    {
        // With the index at 5, stage 5 gives nothing and stage 6 pays and moves the index to 6. A
        // jump from 5 to 9 pays for stage 9 alone.
        if (_specialRewardIndex >= p_StageIndex) return [];
        // Set before the lookup, so a stage without a special reward also counts as passed.
        _specialRewardIndex = p_StageIndex;
        return Get_SpecialRewardAsset_List(p_WorldId, p_StageIndex) ?? [];
    }

    /// <summary>Whether every area of a world pays for its stages, to be asked before several are cleared at once.</summary>
    public bool IsPaying(string p_WorldId) =>
        playerData.table.Get_SubTable<SubTable_World>()
            .Get_Item(p_WorldId)?.areaInfo_List.TrueForAll(area => Pick_Reward(area.randomBoxId ?? "", true) != null) == true;

    private StageTotalInfo? Get_Stage(string p_WorldId, int p_StageIndex) =>
        Table_Extension.Get_StageTotalInfo(playerData.table, p_WorldId, p_StageIndex);

    private AssetMoney? Take_ExtraReward(string p_BoxId, LongFloat p_Multiply)
    {
        // A factor of 0 marks a stage without this reward. Leaving before the pick avoids an error
        // log for a box that need not exist.
        if (p_Multiply == 0) return null;
        AssetMoney? picked = Pick_Money(p_BoxId, false, "캠패인 클리어 보상은 한종류의 AssetMoney만 지급해야합니다. randomBoxId : {0}");
        return picked == null ? null : Add_Money(picked.assetId, (long)(picked.Count * p_Multiply));
    }

    private AssetMoney? Pick_Money(string p_BoxId, bool p_Simulate, string p_WrongCountMessage)
    {
        List<Asset> assets = [];
        // Both ways leave the picked assets in the local list. The real pick hands them to the
        // callback, which stores them and accepts exactly one AssetMoney; the list stays empty if
        // the callback is not run.
        if (p_Simulate) assets = playerData.SubPlayerData_Asset.Pick(p_BoxId, false, true);
        else playerData.SubPlayerData_Asset.Apply_Pick_If(p_BoxId, false, picked => (assets = picked) is [AssetMoney]);
        if (assets is [AssetMoney money]) return money;

        // One asset of the wrong type gets its own message. No asset or several get the caller's
        // message, with the box id put in for {0}.
        RulesLog.Error(assets switch
        {
            [var other] => $"보상이 재화 타입이어야 합니다. randomBoxId : {p_BoxId}, assetType : {other.SubTableItem.AssetType.Name}",
            _ => string.Format(CultureInfo.InvariantCulture, p_WrongCountMessage, p_BoxId),
        });
        return null;
    }

    private AssetMoney? Add_Money(string p_AssetId, long p_Count)
    {
        AssetMoney? money = AssetCountable.Create_Asset<AssetMoney>(p_AssetId, p_Count, playerData);
        if (money != null) playerData.SubPlayerData_Asset.Apply_Add_Asset(money, out _);
        return money;
    }
}
