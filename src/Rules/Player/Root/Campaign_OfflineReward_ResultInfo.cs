namespace ROzuredura;

/// <summary>What happened while the player was away, for the pop-up that tells it.</summary>
public sealed class Campaign_OfflineReward_ResultInfo
{
    public bool getOfflineReward;
    public int clearedStageIndexStart;
    public int clearedStageIndexEnd;
    public int repeatedLastStageCount;
    public string assetMoneyId = "";
    public long prevAssetCount;
    public long appliedAssetCount;
    public string specialAssetMoneyId = "";
    public long prevSpecialAssetCount;
    public long appliedSpecialAssetCount;
    public LongFloat multiplyOfflineEfficiency;
    public LongFloat multiplyOfflineMarchSpeed;
    public long realElapseTimeSec;

    /// <summary>Seconds that counted after the time limit.</summary>
    public long trimElapseTimeSec;
    public Dictionary<string, (int prevPoint, int addPoint)> stackPointChangeInfoDic = [];

    /// <summary>Common dragons by grade.</summary>
    public int[] actualAddedDragonCount = new int[CharacterId.CommonDragonIdArray.Length];
    public bool useCombineAutoPlay;
    public bool appliedOfflineAutoPlay;
}
