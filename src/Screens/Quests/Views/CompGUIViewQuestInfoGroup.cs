/*
 * Fills a group with one element for each quest of questType and does so again when such a quest
 * meets its terms or is completed. Refresh reads the player's quests anew each time, so the order
 * follows their state.
 */
namespace ROzuredura;

/// <summary>One element for each quest of a type. What can be taken may stand first, what is done last.</summary>
public sealed class CompGUIViewQuestInfoGroup : CompGUIView, IDataEventQuest_TermsComplete, IDataEventQuest_Complete
{
    public required CompElementGroup questAchievementGroup;
    public QuestType questType = QuestType.Achievement;
    public bool isSorting;

    public override void Refresh()
    {
        IEnumerable<QuestInfo> quests = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Values.Where(quest => quest.QuestType == questType);
        // False sorts before true, so completed quests go last, and among the others those with
        // their terms met come first. Quests that tie keep their order, since the sort is stable.
        if (isSorting) quests = quests.OrderBy(static quest => quest.IsComplete).ThenByDescending(static quest => quest.IsTermsComplete);
        questAchievementGroup.Fill([.. quests], static (element, quest) =>
        {
            element.Set(quest);
            // Set twice on purpose: the views take a QuestInfo, while the deliver behind the take
            // button gets its quest as a plain object.
            element.Set<object>(quest);
        });
    }

    public void OnTermsComplete(QuestInfo p_QuestInfo) => Refresh_IfOwn(p_QuestInfo);

    public void OnComplete(QuestInfo p_QuestInfo) => Refresh_IfOwn(p_QuestInfo);

    /// <summary>
    /// Events of other quest types are ignored, which spares this list a needless refill.
    /// </summary>
    private void Refresh_IfOwn(QuestInfo p_QuestInfo)
    {
        if (p_QuestInfo.QuestType == questType) Refresh();
    }
}
