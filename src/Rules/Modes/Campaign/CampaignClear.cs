namespace ROzuredura;

/// <summary>Clears the current stage of the campaign, with everything that the stage pays, and tells what it was.</summary>
internal sealed class CampaignClear(SubPlayerData_Campaign p_Campaign)
{
    internal AssetMoney? assetMoney;
    internal AssetMoney? assetMoney_FirstClear;
    internal AssetMoney? assetMoney_Bonus;
    internal AssetMoney? assetMoney_Special;
    internal bool isFirstClear;
    internal bool isUpdatedFarthestStage_ForAllWorld;
    internal bool isNewRecord;
    internal bool isFarthestClearedStage;

    /// <summary>False, with nothing changed, when the stage does not pay as it should.</summary>
    internal bool Apply(short p_Duration)
    {
        assetMoney = p_Campaign.Apply_Take_Success_Reward();
        if (assetMoney == null) return false;

        p_Campaign.Apply_Success(p_Duration, out isNewRecord, out isUpdatedFarthestStage_ForAllWorld, out isFirstClear, out isFarthestClearedStage);
        assetMoney_FirstClear = isFirstClear ? p_Campaign.Apply_Take_FirstClearReward() : null;
        assetMoney_Bonus = p_Campaign.Apply_Take_BonusReward();
        List<Asset> special = p_Campaign.Apply_Pass_SpecialReward(p_Campaign.CurrentWorldId, p_Campaign.CurrentStageIndex);
        p_Campaign.playerData.SubPlayerData_Asset.Apply_Add_Asset(special, out List<AssetChangeInfo> changes);
        assetMoney_Special = changes.FirstOrDefault()?.addedAsset as AssetMoney;
        p_Campaign.Apply_CurrentStage(p_Campaign.Get_NextStageIndex());
        return true;
    }

    /// <summary>Tells the listeners, who get the stage to be played now.</summary>
    internal void Invoke(short p_Duration)
    {
        (string worldId, int stageIndex) = (p_Campaign.CurrentWorldId, p_Campaign.CurrentStageIndex);
        if (isFirstClear) p_Campaign.InvokeFarthestSuccessStageIndex(worldId, stageIndex);
        if (isFirstClear || (isNewRecord && isFarthestClearedStage)) p_Campaign.InvokeNewRecordOfFarthestClearedStage(worldId, stageIndex);
        p_Campaign.InvokeSuccess(worldId, stageIndex, p_Duration);
        p_Campaign.InovkeSuccessChanged();
    }
}
