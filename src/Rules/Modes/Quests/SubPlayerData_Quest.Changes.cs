namespace ROzuredura;

public sealed partial class SubPlayerData_Quest
{
    public void Apply_TutorialProgressUp(int p_GroupIndex)
    {
        if (Get_DataTutorial(p_GroupIndex) is not { } tutorial) return;
        tutorial.progress++;
        if (tutorial.progress >= Get_TutorialTotalProgressCount(p_GroupIndex))
        {
            currentTutorialGroupIndex++;
            InvokeTutorialGroupComplete(p_GroupIndex);
        }
        if (IsCompleteTutorial()) InvokeTutorialAllComplete();
    }

    /// <summary>The ticket that announces a new day is used up by the reset.</summary>
    public void Apply_Reset_DailyQuest()
    {
        playerData.SubPlayerData_Asset.Apply_Consume_Asset(_dailyQuestTicket.assetId, 1, out _);
        foreach (QuestInfo_Mission mission in _missionInfo_Dic.Values) mission.Apply_Reset();
        playerData.SubPlayerData_Noti.Apply_RemoveKey(NotiInfoId.MainMenu_DailyQuest, [.. _missionInfo_Dic.Keys]);
        InvokeDailyQuestReset();
    }

    public void Apply_Refresh_AchievementNoti(QuestInfo p_QuestInfo) => Refresh_Noti(NotiInfoId.MainMenu_Achievement, p_QuestInfo);

    public void Apply_Refresh_DailyQuestNoti(QuestInfo p_QuestInfo) => Refresh_Noti(NotiInfoId.MainMenu_DailyQuest, p_QuestInfo);

    /// <summary>They come one after the other, and the goal of a later one may be reached before its turn. Then it lights up in its turn.</summary>
    public void Apply_Refresh_RecaptureNoti(QuestInfo_Recapture p_QuestInfo)
    {
        foreach (QuestInfo_Recapture quest in _recaptureInfo_Dic[p_QuestInfo.GroupIndex].Values)
            playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_RecaptureMission, quest.QuestId, quest is { IsOpen: true, IsTermsComplete: true });
        if (IsTakableRecaptureGroupReward())
            playerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.MainMenu_RecaptureMission, RecaptureGroupRewardNotiKey);
    }

    /// <summary>What was reached before its turn came, or before its level, counts up no more.</summary>
    private void Refresh_CurrentRecaptureNoti()
    {
        if (Get_CurrentRecaptureInfo() is { } quest) Apply_Refresh_RecaptureNoti(quest);
    }

    private void Refresh_Noti(string p_NotiInfoId, QuestInfo p_QuestInfo) =>
        playerData.SubPlayerData_Noti.Apply_SetKey(p_NotiInfoId, p_QuestInfo.QuestId, p_QuestInfo is { IsComplete: false, IsTermsComplete: true });

    private Action? Get_NotiRefresh(QuestInfo p_QuestInfo) => p_QuestInfo switch
    {
        QuestInfo_Achievement => () => Apply_Refresh_AchievementNoti(p_QuestInfo),
        QuestInfo_Mission => () => Apply_Refresh_DailyQuestNoti(p_QuestInfo),
        QuestInfo_Recapture recapture => () => Apply_Refresh_RecaptureNoti(recapture),
        _ => null,
    };
}
