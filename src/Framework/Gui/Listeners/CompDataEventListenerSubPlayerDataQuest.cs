/*
 * Relays quest events for the player's whole quest data, where the listener for a single record
 * follows only one quest. Views therefore receive the quest concerned as an argument, except at
 * the daily reset, which names none. The handlers are hooked to the quest part and taken off it
 * again in pairs.
 */
namespace ROzuredura;

public interface IDataEventQuest : IDataEvent<CompDataEventListenerSubPlayerDataQuest>;
/// <summary>
/// Gives the quest and not the count, whereas the single quest's interface gives the count and not
/// the quest.
/// </summary>
public interface IDataEventQuest_CountUp : IDataEventQuest { void OnCountUp(QuestInfo p_QuestInfo); }
public interface IDataEventQuest_TermsComplete : IDataEventQuest { void OnTermsComplete(QuestInfo p_QuestInfo); }
public interface IDataEventQuest_Complete : IDataEventQuest { void OnComplete(QuestInfo p_QuestInfo); }
public interface IDataEventQuest_DailyQuestReset : IDataEventQuest { void OnDailyQuestReset(); }

public sealed class CompDataEventListenerSubPlayerDataQuest : CompDataEventListener
{
    /// <summary>
    /// The actions do not say which quest changed; they suit code that redraws everything.
    /// </summary>
    public Action? onCountUp, onTermsComplete, onComplete, onDailyQuestReset;

    protected override void Add_Event()
    {
        var part = Get_Part<SubPlayerData_Quest>();
        part.OnApplied_CountUp += OnCountUp;
        part.OnApplied_TermsComplete += OnTermsComplete;
        // OnComplete hangs on the taking of the reward, not on the terms being met, which is
        // reported one line above.
        part.OnApplied_RewardTaked += OnComplete;
        part.OnApplied_DailyQuestReset += OnDailyQuestReset;
    }

    protected override void Remove_Event()
    {
        var part = Get_Part<SubPlayerData_Quest>();
        part.OnApplied_CountUp -= OnCountUp;
        part.OnApplied_TermsComplete -= OnTermsComplete;
        part.OnApplied_RewardTaked -= OnComplete;
        part.OnApplied_DailyQuestReset -= OnDailyQuestReset;
    }

    private void OnCountUp(QuestInfo p_QuestInfo) => Tell<IDataEventQuest_CountUp>(view => view.OnCountUp(p_QuestInfo), onCountUp);

    private void OnTermsComplete(QuestInfo p_QuestInfo) =>
        Tell<IDataEventQuest_TermsComplete>(view => view.OnTermsComplete(p_QuestInfo), onTermsComplete);

    private void OnComplete(QuestInfo p_QuestInfo) => Tell<IDataEventQuest_Complete>(view => view.OnComplete(p_QuestInfo), onComplete);

    private void OnDailyQuestReset() => Tell<IDataEventQuest_DailyQuestReset>(static view => view.OnDailyQuestReset(), onDailyQuestReset);
}
