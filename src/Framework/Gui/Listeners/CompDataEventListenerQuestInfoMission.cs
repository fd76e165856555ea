/*
 * Extends the quest listener with the reset that only mission records raise. Set puts the mission
 * in Data, and the overrides hook the base events first, then the reset.
 */
namespace ROzuredura;

public interface IDataEventQuestInfo_DailyQuestReset : IDataEvent<CompDataEventListenerQuestInfoMission> { void OnReset(QuestInfo p_QuestInfo); }

/// <summary>Missions begin anew each day; other quests are followed all the same.</summary>
public sealed class CompDataEventListenerQuestInfoMission : CompDataEventListenerQuestInfo, ISet<QuestInfo_Mission>
{
    public Action? onReset;

    public void Set(QuestInfo_Mission p_Mission) => Data = p_Mission;

    protected override void Add_Event()
    {
        base.Add_Event();
        // Data may hold a quest of another kind, which gets the base handlers alone.
        if (Data is QuestInfo_Mission mission) mission.OnApplied_Reset += OnReset;
    }

    protected override void Remove_Event()
    {
        base.Remove_Event();
        // The same type test as in Add_Event keeps hooking and unhooking in step.
        if (Data is QuestInfo_Mission mission) mission.OnApplied_Reset -= OnReset;
    }

    private void OnReset() => Tell<IDataEventQuestInfo_DailyQuestReset>(view => view.OnReset(Data!), onReset);
}
