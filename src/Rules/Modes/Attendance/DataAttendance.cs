namespace ROzuredura;

/// <summary>The player's days on one attendance board.</summary>
public sealed class DataAttendance
{
    public bool isStart;
    /// <summary>No day is counted any more, but rewards still waiting can be taken.</summary>
    public bool isEnd;
    public int season;
    public int rewardTakeCount;
    public int checkCount;
    public long totalCheckCount;
    public long totalRewardTakeCount;

    public int RemainRewardCount => checkCount - rewardTakeCount;

    public void Apply_Start()
    {
        isStart = true;
        isEnd = false;
        rewardTakeCount = 0;
        checkCount = 0;
    }
}
