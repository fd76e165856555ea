namespace ROzuredura;

public sealed class DataQuestCount
{
    public long count;
}

public sealed class DataQuestTutorial
{
    /// <summary>The open step of the group; the group's row count once it is done.</summary>
    public int progress;
}

public sealed class DataQuestAchievement
{
    public int step = 1;
}

public sealed class DataDailyQuest
{
    public bool isComplete;
}

public sealed class DataRecapture
{
    public int progress;
    public bool isTakeReward;
}
