/*
 * Answers questions about tutorials, recapture missions, achievements and daily quests without
 * changing them. Tutorials and recaptures are found by group index and then by progress, and the
 * current group index says which group is open. Lookups with GetValueOrDefault quietly give null,
 * while those with Get_Valid also log the missing key.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Quest
{
    public static string Get_RecaptureGroupRewardId(int p_GroupIndex) => $"RandomBox_RecaptureMissionGroupReward_{p_GroupIndex}";

    public List<Asset> Get_RecaptureGroupRewardAsset_List(int p_GroupIndex) =>
        [.. playerData.SubPlayerData_Asset.Simulate_Pick_Recursively(Get_RecaptureGroupRewardId(p_GroupIndex))];

    /// <summary>
    /// An unknown group counts as 0 steps.
    /// </summary>
    public int Get_TutorialTotalProgressCount(int p_GroupIndex) => _tutorialInfo_Dic.GetValueOrDefault(p_GroupIndex)?.Count ?? 0;

    public int Get_RecaptureTotalProgressCount(int p_GroupIndex) => _recaptureInfo_Dic.GetValueOrDefault(p_GroupIndex)?.Count ?? 0;

    public QuestInfo? Get_QuestInfo(string p_QuestId) => _questInfo_Dic.GetValueOrDefault(p_QuestId);

    public DataQuestTutorial? Get_DataTutorial(int p_GroupIndex) => _dataTutorial_Dic.GetValueOrDefault(p_GroupIndex);

    public DataRecapture? Get_DataRecapture(int p_GroupIndex) => _dataRecapture_Dic.GetValueOrDefault(p_GroupIndex);

    public QuestInfo_Tutorial? Get_TutorialInfo(int p_GroupIndex, int p_Progress) =>
        _tutorialInfo_Dic.GetValueOrDefault(p_GroupIndex)?.GetValueOrDefault(p_Progress);

    public QuestInfo_Recapture? Get_RecaptureInfo(int p_GroupIndex, int p_Progress) =>
        _recaptureInfo_Dic.GetValueOrDefault(p_GroupIndex)?.GetValueOrDefault(p_Progress);

    public QuestInfo_Tutorial? Get_CurrentTutorialInfo() => Get_DataTutorial(currentTutorialGroupIndex) is { } tutorial
        ? Get_TutorialInfo(currentTutorialGroupIndex, tutorial.progress)
        : null;

    /// <summary>Stays on the last quest of a group until the group's reward is taken, and on the very last one for good.</summary>
    public QuestInfo_Recapture? Get_CurrentRecaptureInfo()
    {
        // Once the index has moved past the last group there is no record under it, so the group
        // before it is used.
        int groupIndex = _dataRecapture_Dic.ContainsKey(currentRecaptureGroupIndex) ? currentRecaptureGroupIndex : currentRecaptureGroupIndex - 1;
        // In a finished group, progress is one past the last quest. With quests 0 to 2 and a
        // progress of 3, the first lookup finds nothing and the second gives quest 2.
        return Get_DataRecapture(groupIndex) is { } recapture
            ? Get_RecaptureInfo(groupIndex, recapture.progress) ?? Get_RecaptureInfo(groupIndex, recapture.progress - 1)
            : null;
    }

    /// <summary>
    /// Logs an error for a missing id, so use it only for quests that must have a record.
    /// </summary>
    public DataQuestAchievement? Get_DataAchievement(string p_AchievementQuestId) =>
        _dataAchievement_Dic.Get_Valid(p_AchievementQuestId, "해당 키가 존재하지 않습니다. p_AchievementQuestId : ");

    public DataQuestCount? Get_DataCount(string p_QuestId) => _dataCount_Dic.Get_Valid(p_QuestId, "해당 키가 존재하지 않습니다. p_QuestId : ");

    public DataDailyQuest? Get_DataDailyQuest(string p_QuestId) => _dataDailyQuest_Dic.Get_Valid(p_QuestId, "해당 키가 존재하지 않습니다. p_QuestId : ");

    /// <summary>
    /// Relies on groups being finished in ascending order, as Apply_TutorialProgressUp moves the
    /// index on by one per group.
    /// </summary>
    public bool IsCompleteTutorialGroup(int p_GroupIndex) => p_GroupIndex < currentTutorialGroupIndex;

    public bool IsCompleteTutorial() => !_dataTutorial_Dic.ContainsKey(currentTutorialGroupIndex);

    /// <summary>
    /// The current quest stays on the last group even after its reward is taken, so isTakeReward is
    /// what keeps that reward from being offered again.
    /// </summary>
    public bool IsTakableRecaptureGroupReward() => Get_CurrentRecaptureInfo() is { } quest
        && quest.DataRecapture is { isTakeReward: false } recapture && recapture.progress >= quest.TotalProgressCount;
}
