namespace ROzuredura;

/// <summary>They begin anew whenever their ticket is charged.</summary>
public sealed partial class CompGUIDailyQuest : CompGUIQuestList, IDataEventQuest_TermsComplete, IDataEventQuest_Complete, IDataEventQuest_DailyQuestReset
{
    private const float ListHeight = 680, TakeAllHeight = 70;

    /// <summary>Shows when that will be.</summary>
    public required Node dailyQuestTicket;

    /// <summary>Seen while there is more than one reward to take.</summary>
    public required Node takeAll;

    private Node _quests = null!;

    protected override string SuccessTitleId => Str_UI_DailyQuest_SuccessGetReward;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    private static IEnumerable<QuestInfo> Finished => Player.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Values
        .Where(static quest => quest is { QuestType: QuestType.DailyQuest, IsOpen: true, IsTermsComplete: true, IsComplete: false });

    protected override void WhenEnabled()
    {
        dailyQuestTicket.Set<Asset>(Player.Get_SubPlayerData<SubPlayerData_Quest>().DailyQuestTicket);
        Refresh();
    }

    public void OnTermsComplete(QuestInfo p_QuestInfo) => Refresh();

    public void OnComplete(QuestInfo p_QuestInfo) => Refresh();

    public void OnDailyQuestReset() => Refresh();

    public void OnTakeAll()
    {
        List<Asset> rewards = [];
        foreach (QuestInfo quest in Finished.ToArray())
            rewards.AddRange(ActionItem_Quest_TakeReward.Run(Player, JTimer.Get_UTCNow(), quest.QuestId).rewardAsset_List);
        if (rewards.Count > 0)
            CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(SuccessTitleId), [.. rewards.Merge(p_ExceptZero: true)]);
    }

    /// <summary>The list takes the place of a button that has gone, so that no row moves under the player's finger.</summary>
    private void Refresh()
    {
        bool areMany = Finished.Skip(1).Any();
        takeAll.SetActive(areMany);
        _quests.Rect!.SizeDelta = _quests.Rect.SizeDelta with { Y = areMany ? ListHeight : ListHeight + TakeAllHeight + Kit.PanelSpacing };
    }
}
