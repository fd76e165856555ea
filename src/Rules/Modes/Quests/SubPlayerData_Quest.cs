/*
 * Keeps the stored progress of quests in serialized dictionaries and pairs each usable quest row
 * with a live QuestInfo object. AddDataFromTable creates the progress entries, Contract_Data
 * builds the live objects from rows that have them, and Contract_Event forwards the events of
 * those objects to the events of this class. The order matters: Contract_Event walks
 * _questInfo_Dic and subscribes to _dailyQuestTicket, and Contract_Data sets both. Tutorial and
 * recapture progress is stored per group, achievement and daily progress per quest id.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The stored progress of all quests, and the live quest objects built from it.</summary>
public sealed partial class SubPlayerData_Quest : SubPlayerData
{
    public int currentTutorialGroupIndex;
    public int currentRecaptureGroupIndex;
    public SortedSerializableDictionary<string, DataQuestCount> _dataCount_Dic = [];
    public SortedSerializableDictionary<int, DataQuestTutorial> _dataTutorial_Dic = [];
    public SortedSerializableDictionary<string, DataQuestAchievement> _dataAchievement_Dic = [];
    public SortedSerializableDictionary<string, DataDailyQuest> _dataDailyQuest_Dic = [];
    public SortedSerializableDictionary<int, DataRecapture> _dataRecapture_Dic = [];

    public event Action<QuestInfo>? OnApplied_CountUp;
    public event Action<QuestInfo>? OnApplied_TermsComplete;
    public event Action<QuestInfo>? OnApplied_RewardTaked;
    public event Action<QuestInfo_Tutorial>? OnApplied_TutorialRewardTaked;
    public event Action<int>? OnApplied_TutorialGroupComplete;
    public event Action? OnApplied_TutorialAllComplete;
    public event Action<int>? OnApplied_RecaptureGroupRewardTaked;
    public event Action? OnApplied_DailyQuestReset;

    /// <summary>
    /// The live objects are not stored. They are rebuilt from the table and the progress
    /// dictionaries, so a change to progress has to reach the stored data to survive a reload.
    /// </summary>
    private OrderedDictionary<string, QuestInfo> _questInfo_Dic = [];
    private Dictionary<int, Dictionary<int, QuestInfo_Tutorial>> _tutorialInfo_Dic = [];
    private Dictionary<int, Dictionary<int, QuestInfo_Recapture>> _recaptureInfo_Dic = [];
    private OrderedDictionary<string, QuestInfo_Mission> _missionInfo_Dic = [];
    private AssetOnTime _dailyQuestTicket = null!;

    [XmlIgnore] public SortedSerializableDictionary<string, DataQuestCount> DataCount_Dic => _dataCount_Dic;
    [XmlIgnore] public SortedSerializableDictionary<int, DataQuestTutorial> DataTutorial_Dic => _dataTutorial_Dic;
    [XmlIgnore] public SortedSerializableDictionary<string, DataQuestAchievement> DataAchievement_Dic => _dataAchievement_Dic;
    [XmlIgnore] public SortedSerializableDictionary<string, DataDailyQuest> DataDailyQuest_Dic => _dataDailyQuest_Dic;
    [XmlIgnore] public SortedSerializableDictionary<int, DataRecapture> RecaptureProgress_Dic => _dataRecapture_Dic;
    [XmlIgnore] public OrderedDictionary<string, QuestInfo> QuestInfo_Dic => _questInfo_Dic;
    [XmlIgnore] public Dictionary<int, Dictionary<int, QuestInfo_Tutorial>> TutorialInfo_Dic => _tutorialInfo_Dic;
    [XmlIgnore] public OrderedDictionary<string, QuestInfo_Mission> MissionInfo_Dic => _missionInfo_Dic;
    [XmlIgnore] public Dictionary<int, Dictionary<int, QuestInfo_Recapture>> RecaptureInfo_Dic => _recaptureInfo_Dic;
    public AssetOnTime DailyQuestTicket => _dailyQuestTicket;
    public string RecaptureGroupRewardNotiKey => "takableGroupReward";
    /// <summary>
    /// Compares the group index with the number of stored groups. With three groups, indexes 0 to 2
    /// are still open and 3 means all clear; with no group stored, index 0 already counts as clear.
    /// </summary>
    public bool IsRecaptureAllClear => currentRecaptureGroupIndex >= _dataRecapture_Dic.Count;

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    /// <summary>
    /// TryAdd leaves an existing entry alone, so running this over loaded data adds progress for
    /// new rows without resetting old progress. Entries whose row has left the table stay stored.
    /// </summary>
    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_Quest row in p_Table.Get_SubTable<SubTable_Quest>().tableItem_Dic.Values)
        {
            // Temporary quests need a counter of their own in addition to the entry for their
            // type; Create_QuestInfo refuses such a quest when the counter is missing.
            if (row.questCountingType == QuestCountingType.Temporary) _dataCount_Dic.TryAdd(row.questId, new());
            switch (row.questType)
            {
                // Rows of one group share a single entry: the first row of group 2 creates it, and
                // the later ones change nothing.
                case QuestType.Tutorial: _dataTutorial_Dic.TryAdd(row.groupIndex, new()); break;
                case QuestType.Achievement: _dataAchievement_Dic.TryAdd(row.questId, new()); break;
                case QuestType.DailyQuest: _dataDailyQuest_Dic.TryAdd(row.questId, new()); break;
                case QuestType.Recapture: _dataRecapture_Dic.TryAdd(row.groupIndex, new()); break;
            }
        }
        return true;
    }

    public override void Contract_Data()
    {
        // Starts from empty dictionaries because the quests are filed with Add, which throws on a
        // key that is already there; a second run over filled ones would fail.
        _questInfo_Dic = [];
        _tutorialInfo_Dic = [];
        _recaptureInfo_Dic = [];
        _missionInfo_Dic = [];
        // Create_QuestInfo also files the quest under its group or as a mission, so the
        // specialised dictionaries fill up during this same loop.
        foreach (SubTableItem_Quest row in playerData.table.Get_SubTable<SubTable_Quest>().tableItem_Dic.Values)
            if (Create_QuestInfo(row) is { } quest) _questInfo_Dic.Add(row.questId, quest);
        // The asset data has to hold the ticket by now, since Contract_Event subscribes to it
        // without a null check.
        _dailyQuestTicket = playerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(AssetId.Asset_DailyQuestTicket)!;
    }

    /// <summary>
    /// Nothing here unsubscribes, so a second call on the same objects would make each handler run
    /// twice.
    /// </summary>
    public override void Contract_Event()
    {
        base.Contract_Event();
        foreach (QuestInfo quest in _questInfo_Dic.Values)
        {
            quest.Contract_Event();
            quest.OnApplied_CountUpEvent += _ => InvokeCountUp(quest);
            quest.OnApplied_TermsCompleteEvent += () => InvokeTermsComplete(quest);
            quest.OnApplied_RewardTakeEvent += () => InvokeRewardTaked(quest);
            // A tutorial reward raises two events, the general OnApplied_RewardTaked first and
            // then the tutorial one, because handlers run in the order they were added.
            if (quest is QuestInfo_Tutorial tutorial) quest.OnApplied_RewardTakeEvent += () => InvokeTutorialRewardTaked(tutorial);
        }
        _dailyQuestTicket.OnApplied_CountAdded += Apply_Reset_DailyQuest;
        // A second pass puts the notification refresh behind the forwarding handlers above, so
        // listeners of this class hear of a change before the notification is refreshed.
        foreach (QuestInfo quest in _questInfo_Dic.Values)
        {
            if (Get_NotiRefresh(quest) is not { } refresh) continue;
            // Not when the goal is reached: a player who has just been loaded doesn't remember whether it was before.
            quest.OnApplied_CountUpEvent += _ => refresh();
            quest.OnApplied_RewardTakeEvent += refresh;
        }
        // The recapture notification is refreshed on a level change and after a group reward,
        // neither of which comes from the count or reward event of a single quest.
        playerData.Get_SubPlayerData<SubPlayerData_Basic>().OnApplied_Level += Refresh_CurrentRecaptureNoti;
        OnApplied_RecaptureGroupRewardTaked += _ => Refresh_CurrentRecaptureNoti();
    }

    /// <summary>
    /// An event can be raised only from inside its own class; this public method and the ones below
    /// let other code raise them.
    /// </summary>
    public void InvokeCountUp(QuestInfo p_QuestInfo) => OnApplied_CountUp?.Invoke(p_QuestInfo);

    public void InvokeTermsComplete(QuestInfo p_QuestInfo) => OnApplied_TermsComplete?.Invoke(p_QuestInfo);

    public void InvokeRewardTaked(QuestInfo p_QuestInfo) => OnApplied_RewardTaked?.Invoke(p_QuestInfo);

    public void InvokeTutorialRewardTaked(QuestInfo_Tutorial p_QuestInfo) => OnApplied_TutorialRewardTaked?.Invoke(p_QuestInfo);

    public void InvokeTutorialGroupComplete(int p_GroupIndex) => OnApplied_TutorialGroupComplete?.Invoke(p_GroupIndex);

    public void InvokeTutorialAllComplete() => OnApplied_TutorialAllComplete?.Invoke();

    public void InvokeRecaptureGroupRewardTaked(int p_GroupIndex) => OnApplied_RecaptureGroupRewardTaked?.Invoke(p_GroupIndex);

    public void InvokeDailyQuestReset() => OnApplied_DailyQuestReset?.Invoke();

    /// <summary>The live quest of a row, filed under its group; none when its stored progress or its condition is missing.</summary>
    private QuestInfo? Create_QuestInfo(SubTableItem_Quest p_Row)
    {
        if (p_Row.questCountingType == QuestCountingType.Temporary && !_dataCount_Dic.ContainsKey(p_Row.questId)) return null;
        if (QuestTermsInfo.Create(p_Row) is not { } terms) return null;
        // A row whose progress entry is missing fails its when clause and falls through to
        // default, so it gives null and is filed nowhere.
        switch (p_Row.questType)
        {
            case QuestType.Tutorial when _dataTutorial_Dic.ContainsKey(p_Row.groupIndex):
                QuestInfo_Tutorial tutorial = new(playerData, p_Row, terms);
                File(_tutorialInfo_Dic, p_Row, tutorial);
                return tutorial;
            case QuestType.Achievement when _dataAchievement_Dic.ContainsKey(p_Row.questId):
                return new QuestInfo_Achievement(playerData, p_Row, terms);
            case QuestType.DailyQuest when _dataDailyQuest_Dic.ContainsKey(p_Row.questId):
                QuestInfo_Mission mission = new(playerData, p_Row, terms);
                _missionInfo_Dic.Add(p_Row.questId, mission);
                return mission;
            case QuestType.Recapture when _dataRecapture_Dic.ContainsKey(p_Row.groupIndex):
                QuestInfo_Recapture recapture = new(playerData, p_Row, terms);
                File(_recaptureInfo_Dic, p_Row, recapture);
                return recapture;
            default:
                return null;
        }
    }

    /// <summary>
    /// Files a quest by group and then by progress, creating the group on first use. Rows with
    /// group 2 and progress 0 and 1 end up at [2][0] and [2][1].
    /// </summary>
    private static void File<T>(Dictionary<int, Dictionary<int, T>> p_Dic, SubTableItem_Quest p_Row, T p_QuestInfo)
    {
        if (!p_Dic.TryGetValue(p_Row.groupIndex, out Dictionary<int, T>? group)) p_Dic.Add(p_Row.groupIndex, group = []);
        // The indexer replaces instead of throwing: if two rows share group and progress, the
        // later one is found here, while both stay in _questInfo_Dic.
        group[p_Row.progress] = p_QuestInfo;
    }
}
