/*
 * Relays the events of one quest record, held in Data, to views and to plain actions. Each handler
 * picks the interface to call and hands Tell the action that goes with it. The mission listener
 * derives from this class and adds the daily reset.
 */
namespace ROzuredura;

/// <summary>
/// Names the derived mission listener, so a view that implements these and the reset interface gets
/// a single listener for both.
/// </summary>
public interface IDataEventQuestInfo : IDataEvent<CompDataEventListenerQuestInfoMission>;
public interface IDataEventQuestInfo_CountUp : IDataEventQuestInfo { void OnCountUp(long p_Count); }
public interface IDataEventQuestInfo_TermsComplete : IDataEventQuestInfo { void OnTermsComplete(QuestInfo p_QuestInfo); }
public interface IDataEventQuestInfo_Complete : IDataEventQuestInfo { void OnComplete(QuestInfo p_QuestInfo); }

public class CompDataEventListenerQuestInfo : CompDataEventListener<QuestInfo>
{
    public Action? onCountUp, onTermsComplete, onRewardTake;

    protected override void Add_Event()
    {
        Data!.OnApplied_CountUpEvent += OnCountUp;
        Data!.OnApplied_TermsCompleteEvent += OnTermsComplete;
        Data!.OnApplied_RewardTakeEvent += OnRewardTake;
    }

    protected override void Remove_Event()
    {
        Data!.OnApplied_CountUpEvent -= OnCountUp;
        Data!.OnApplied_TermsCompleteEvent -= OnTermsComplete;
        Data!.OnApplied_RewardTakeEvent -= OnRewardTake;
    }

    private void OnCountUp(long p_Count) => Tell<IDataEventQuestInfo_CountUp>(view => view.OnCountUp(p_Count), onCountUp);

    private void OnTermsComplete() => Tell<IDataEventQuestInfo_TermsComplete>(view => view.OnTermsComplete(Data!), onTermsComplete);

    /// <summary>
    /// A taken reward is what views hear as OnComplete; terms that are merely met reach them
    /// through OnTermsComplete.
    /// </summary>
    private void OnRewardTake() => Tell<IDataEventQuestInfo_Complete>(view => view.OnComplete(Data!), onRewardTake);
}
