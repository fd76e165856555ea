using System.Globalization;

namespace ROzuredura;

/// <summary>Shows one thing of a quest, and shows it again when the quest's reward was taken.</summary>
public abstract class CompGUIViewQuestInfo : CompGUIView<QuestInfo>, IDataEventQuestInfo_Complete
{
    public void OnComplete(QuestInfo p_QuestInfo) => Refresh();

    protected static string Grouped(long p_Value) => p_Value.ToString("N0", CultureInfo.CurrentCulture);
}

/// <summary>One that also changes while the player works on the quest.</summary>
public abstract class CompGUIViewQuestInfoProgress : CompGUIViewQuestInfo, IDataEventQuestInfo_CountUp, IDataEventQuestInfo_DailyQuestReset
{
    public void OnCountUp(long p_Count) => Refresh();

    public void OnReset(QuestInfo p_QuestInfo) => Refresh();
}

/// <summary>A count may be the place of something that nobody has won yet, and begins at -1.</summary>
public sealed class CompGUIViewQuestInfoCount : CompGUIViewQuestInfoProgress
{
    public required Text countText;

    protected override void Show(QuestInfo p_Data) => countText.text = Grouped(Math.Max(0, p_Data.Count));
}

public sealed class CompGUIViewQuestInfoProgressBar : CompGUIViewQuestInfoProgress
{
    public required Image progressBarImage;

    protected override void Show(QuestInfo p_Data) => progressBarImage.fillAmount = Math.Clamp((float)p_Data.Count / p_Data.TermsCount, 0, 1);
}

public sealed class CompGUIViewQuestInfoTermsCount : CompGUIViewQuestInfo
{
    public required Text termsCountText;

    protected override void Show(QuestInfo p_Data) => termsCountText.text = Grouped(p_Data.TermsCount);
}

public sealed class CompGUIViewQuestInfoDesc : CompGUIViewQuestInfo
{
    public required Text descText;

    protected override void Show(QuestInfo p_Data) => descText.text = p_Data.Desc;
}

public sealed class CompGUIViewQuestInfoSubDesc : CompGUIViewQuestInfo
{
    public required Text subDescText;

    protected override void Show(QuestInfo p_Data) => subDescText.text = p_Data.SubDesc;
}

public sealed class CompGUIViewQuestInfoRewardGroup : CompGUIViewQuestInfo
{
    public required CompGUIAssetGroup assetGroup;

    protected override void Show(QuestInfo p_Data) => assetGroup.Set(p_Data.Get_RewardAsset_List());
}

/// <summary>Still to do, ready for its reward, or done with.</summary>
public sealed class CompGUIViewQuestInfoState : CompGUIViewQuestInfo, IDataEventQuestInfo_TermsComplete, IDataEventQuestInfo_DailyQuestReset
{
    public GUIState normalState = new(), termsCompleteState = new(), completeState = new();

    public void OnTermsComplete(QuestInfo p_QuestInfo) => Refresh();

    public void OnReset(QuestInfo p_QuestInfo) => Refresh();

    protected override void Show(QuestInfo p_Data) =>
        (p_Data.IsComplete ? completeState : p_Data.IsTermsComplete ? termsCompleteState : normalState).Apply();
}
