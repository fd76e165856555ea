/*
 * Runs a timeline that starts with Show: each frame compares the game time passed since then with
 * the delay fields and switches the stage message, the bonus call and the reward panel.
 * Show_BasePanel opens the panel once and clears the totals; Roll then adds the rewards that are
 * due and has Update_BasePanel write them. Show must come first, since the other steps read the
 * action it stores.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Rolls through the stages that a rush has passed and counts up what they gave.</summary>
public sealed partial class CompGUIStageRush : StageBanner
{
    /// <summary>
    /// Seconds from Show to Hide. The rolling of the panel is fitted into what is left after its
    /// own delay.
    /// </summary>
    public float lifeTime = 9.5f;
    public required Node basePanel_Go, basePanel_SpecialReward_Go, overBaseMessage_Go;
    public required Text basePanel_Title_Text, basePanel_Gold_Text, basePanel_DragonStone_Text, basePanel_SpecialReward_Text, overBaseMessage_Text;

    /// <summary>Each world has its own bonus.</summary>
    public required Image bonusIcon, specialIcon;
    public List<JUI_ColorAnimation> basePanelColor_List = [];
    public float delayTime_BasePanel_Show = 4;
    public float delayTime_OverBaseMessage_Show, delayTime_OverBaseMessage_Hide = 4;
    public float delayTime_overBaseMessageCountingUpStart = 1.5f, overBaseMessageCountingUpDuration = 1;
    public float delayTime_OverBonusMessage_Show = 1, delayTime_OverBonusMessage_Hide = 2;
    public OverBonusMessageInfo[] overBonusMessageInfo_Array = [];

    private ActionItem_Campaign_Rush _action = null!;
    private OverBonusMessageInfo? _currentOverBonusMessageInfo;
    private double _startedTime, _basePanelShowStartedTime, _basePanelShowLifeTime;
    private bool _isBasePanelShow;
    /// <summary>
    /// The first is the next reward to add, so all before it are already in the totals. The second
    /// is the count last written, or -1 when none has been since Show.
    /// </summary>
    private int _basePanelShowIndex, _shownStageCount;
    private long _assetMoneyTotal, _assetMoneyBonusTotal, _assetMoneySpecialTotal;

    public enum OverBonusMessageType { Normal, Good, Best }

    /// <summary>Shown when more than this part of the possible bonus stages was won.</summary>
    public sealed record OverBonusMessageInfo(OverBonusMessageType overBonusMessageType, Node go, Text Message_Text, float ratioStartValue);

    protected override void EachFrame()
    {
        if (!IsShow) return;
        float time = (float)(Node.Stage.Time.Game - _startedTime);
        if (time > lifeTime)
        {
            Hide();
            return;
        }
        // Happens once for each Show. Roll runs later in the same frame, so the first reward is
        // added at once.
        if (!_isBasePanelShow && time > delayTime_BasePanel_Show) Show_BasePanel();
        Show_BaseMessage(time);
        if (_action.bonusStageCount > 0)
            _currentOverBonusMessageInfo?.go.SetActive(time > delayTime_OverBonusMessage_Show && time <= delayTime_OverBonusMessage_Hide);
        if (_isBasePanelShow) Roll();
    }

    public void Show(ActionItem_Campaign_Rush p_Action)
    {
        _action = p_Action;
        _startedTime = Node.Stage.Time.Game;
        _isBasePanelShow = false;
        _shownStageCount = -1;
        basePanel_Go.SetActive(false);
        overBaseMessage_Go.SetActive(false);
        // The first reward that has such money decides the icon; if none has, the sprite is
        // cleared.
        Show_Icon(bonusIcon, p_Action.stageRewardResultInfo_List.Find(static reward => reward.assetMoneyBonus != null)?.assetMoneyBonus);
        Show_Icon(specialIcon, p_Action.stageRewardResultInfo_List.Find(static reward => reward.assetMoneySpecial != null)?.assetMoneySpecial);
        foreach (OverBonusMessageInfo info in overBonusMessageInfo_Array) info.go.SetActive(false);
        // The cast comes before the division, as whole numbers would give 0 for anything short of
        // the maximum. A maximum of zero is caught first.
        float ratio = p_Action.bonusStageMaxCount == 0 ? 0 : (float)p_Action.bonusStageCount / p_Action.bonusStageMaxCount;
        // With no bonus won the ratio is 0, nothing matches and the first entry is taken, but
        // EachFrame leaves it hidden while the bonus count is 0.
        _currentOverBonusMessageInfo = Array.Find(
            overBonusMessageInfo_Array, info => ratio > 0 && info.ratioStartValue < ratio) ?? overBonusMessageInfo_Array.FirstOrDefault();
        _currentOverBonusMessageInfo?.Message_Text.text = $"+{p_Action.bonusStageCount}";
        Set_IsShow(true);
    }

    /// <summary>
    /// The index only chooses the stage number in the title, counted from 1 for the player. The
    /// money comes from the running totals, so Roll has to add before it calls. An index past the
    /// end, such as 0 with an empty list, changes nothing.
    /// </summary>
    public void Update_BasePanel(int p_Index)
    {
        if (p_Index >= _action.stageRewardResultInfo_List.Count) return;
        basePanel_Gold_Text.text = Grouped(_assetMoneyTotal);
        basePanel_DragonStone_Text.text = Grouped(_assetMoneyBonusTotal);
        basePanel_SpecialReward_Go.SetActive(_assetMoneySpecialTotal > 0);
        basePanel_SpecialReward_Text.text = Grouped(_assetMoneySpecialTotal);
        basePanel_Title_Text.text = (_action.stageRewardResultInfo_List[p_Index].stageIndex + 1).ToString(CultureInfo.InvariantCulture);
        foreach (JUI_ColorAnimation animation in basePanelColor_List) animation.Play();
    }

    private static void Show_Icon(Image p_Icon, AssetMoney? p_Money) =>
        p_Icon.sprite = p_Money == null ? null : ResourceManager.Get_Sprite(p_Money.IconSpriteName);

    private static string Grouped(long p_Value) => p_Value.ToString("N0", CultureInfo.CurrentCulture);

    private void Show_BasePanel()
    {
        _isBasePanelShow = true;
        basePanel_Go.SetActive(true);
        _assetMoneyTotal = _assetMoneyBonusTotal = _assetMoneySpecialTotal = 0;
        _basePanelShowIndex = 0;
        _basePanelShowStartedTime = Node.Stage.Time.Game;
        // Lets the roll finish a second before the banner hides: opened at 4 of 9.5 seconds, it
        // lasts 4.5, and the final totals stand still for the last one.
        _basePanelShowLifeTime = _startedTime + lifeTime - _basePanelShowStartedTime - 1;
        RulesLog.Info($"Rush rewards : {_action.stageRewardResultInfo_List.Count}");
        Update_BasePanel(0);
    }

    /// <summary>First the stages passed, then the bonus is counted on top.</summary>
    private void Show_BaseMessage(float p_Time)
    {
        bool isShown = p_Time > delayTime_OverBaseMessage_Show && p_Time <= delayTime_OverBaseMessage_Hide;
        overBaseMessage_Go.SetActive(isShown);
        if (!isShown) return;
        // Counting waits for the later of the two delays, 1.5 seconds by default. With 10 stages
        // passed and 4 as bonus, the message says 10 until then, 12 at 2 seconds and 14 from 2.5
        // on.
        float start = Math.Max(delayTime_overBaseMessageCountingUpStart, delayTime_OverBonusMessage_Show);
        float part = Math.Clamp((p_Time - start) / overBaseMessageCountingUpDuration, 0, 1);
        int count = _action.passStageCount + (int)MathF.Round(_action.bonusStageCount * part);
        // Spares formatting the same text each frame. The -1 from Show lets the first count
        // through.
        if (count == _shownStageCount) return;
        _shownStageCount = count;
        overBaseMessage_Text.text = JTableManager.Get_StringFormat(Str_BattlePopup_SuccessRushMsg, count);
    }

    private void Roll()
    {
        // With 10 rewards, half of the time gives 9 * 0.5 = 4.5 and so index 4; the last index is
        // reached only when the part is 1. A roll with no time left counts as finished.
        double part = _basePanelShowLifeTime <= 0 ? 1 : Math.Clamp((Node.Stage.Time.Game - _basePanelShowStartedTime) / _basePanelShowLifeTime, 0, 1);
        int index = (int)((_action.stageRewardResultInfo_List.Count - 1) * part);
        // While no new reward is due, texts and flashes are left alone. The check for an empty
        // list keeps the loop from reading index 0 of nothing.
        if (_basePanelShowIndex > index || _action.stageRewardResultInfo_List.Count == 0) return;
        // A long frame can skip several indexes, so each one up to the current is added.
        for (; _basePanelShowIndex <= index; _basePanelShowIndex++)
        {
            ActionItem_Campaign_Rush.StageRewardResultInfo reward = _action.stageRewardResultInfo_List[_basePanelShowIndex];
            _assetMoneyTotal += reward.assetMoney.Count;
            _assetMoneyBonusTotal += reward.assetMoneyBonus?.Count ?? 0;
            _assetMoneySpecialTotal += reward.assetMoneySpecial?.Count ?? 0;
        }
        Update_BasePanel(index);
    }
}
