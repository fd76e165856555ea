/*
 * Shows how far the guild's score has come along the marathon's steps and lets the player take the
 * rewards one by one. Init gets the score, fills the lanterns and calls Refresh, which hangs the
 * box on the first lantern not yet taken. A press on the box claims that step, and on success
 * Refresh runs again. The level last taken comes from the player's own data and the score from the
 * caller, so the two need not match.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>What the guild does in a week lights one lantern after the other. Each gives something, in order.</summary>
public sealed partial class CompGUIGuildMarathonRewardGroup : Component
{
    public required Text currentSeasonRemainTimeText, scoreText;
    public required CompElementGroup itemGroup;
    public required CompGUIGuildMarathonRewardBox box;
    public required Image scoreProgressBar;
    public required ScrollView scroll;

    /// <summary>The rope goes on to the edge of the screen, also where no lantern hangs yet.</summary>
    public required Node[] bareRope;

    /// <summary>
    /// Kept from Init, because Refresh also runs after a reward is taken and needs it for the
    /// missing score.
    /// </summary>
    private long _score;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Guild Own => Player.Get_SubPlayerData<SubPlayerData_Guild>();

    private static IReadOnlyCollection<SubTableItem_GuildMarathonReward> Steps =>
        [.. Player.table.Get_SubTable<SubTable_GuildMarathonReward>().tableItem_Dic.Values];

    private List<CompGUIGuildMarathonRewardItem> Items => itemGroup.Get_Element_List<CompGUIGuildMarathonRewardItem>(false);

    /// <summary>Shows all steps that are reached or taken, and the next one. Another guild may have come less far than the player's last.</summary>
    public void Init(long p_Score, long p_GuildUid)
    {
        if (p_GuildUid <= 0) return;
        _score = p_Score;
        scoreText.text = p_Score.ToString("n0", CultureInfo.CurrentCulture);
        int taken = Own.activityScore_LastGetMarationRewardLevel;
        // The first step neither taken nor reached; this relies on the steps coming in rising
        // order. With 2 taken, a score of 3000 and needs of 1000, 2000, 2500, 4000 and 6000, it is
        // step 4: steps 1 and 2 are complete, 3 is ready, 4 is the target and 5 stays hidden. Null
        // means that no such step is left, and all are shown.
        SubTableItem_GuildMarathonReward? target = Steps.FirstOrDefault(step => step.level > taken && step.requiredActivityScore > p_Score);
        itemGroup.Fill([.. Steps.Where(step => target == null || step.level <= target.level)], (item, step) =>
            item.Get<CompGUIGuildMarathonRewardItem>()!.Init(
                step.level <= taken ? CompGUIGuildMarathonRewardItem.StateType.Complete
                : step == target ? CompGUIGuildMarathonRewardItem.StateType.Target : CompGUIGuildMarathonRewardItem.StateType.ReadyReward, step.level));
        // The cast avoids a whole-number division, which would give 0 here. In the example above
        // the bar stands at 3000 / 4000 = 0.75.
        scoreProgressBar.fillAmount = target == null ? 1 : (float)p_Score / target.requiredActivityScore;
        int count = Items.Count;
        // Four lanterns leave two of six bare pieces; six or more leave none.
        for (int i = 0; i < bareRope.Length; i++) bareRope[i].SetActive(count + i < bareRope.Length);
        Refresh();
    }

    /// <summary>Hangs the box below the next lantern. After the last one there is none.</summary>
    public void Refresh()
    {
        // The number of steps taken is also the index of the next lantern, as levels start at 1
        // and the list at 0.
        int taken = Own.activityScore_LastGetMarationRewardLevel;
        List<CompGUIGuildMarathonRewardItem> items = Items;
        box.Node.SetActive(taken < items.Count);
        if (taken >= items.Count) return;
        box.Node.SetParent(items[taken].Node);
        box.Init(taken + 1, _score, items[taken].stateType);
        // The layout has to settle after the box has moved and been filled, so that ScrollTo works
        // with the final positions.
        Node.SettleLayout();
        scroll.ScrollTo(items[taken].Node, 0);
    }

    public void FromGUI_GetMarathonRewardButton_OnClick()
    {
        const string caller = $"{nameof(CompGUIGuildMarathonRewardGroup)}.{nameof(FromGUI_GetMarathonRewardButton_OnClick)}() ";
        (int taken, List<CompGUIGuildMarathonRewardItem> items) = (Own.activityScore_LastGetMarationRewardLevel, Items);
        RulesLog.Info($"{caller}lastCompleteRewardIndex: {taken}, itemListTransform.childCount: {items.Count}");
        // Valid because the box, and with it the button, shows only while taken is below the
        // number of lanterns.
        CompGUIGuildMarathonRewardItem item = items[taken];
        var action = ActionItem_Guild_GetMarathonReward.Run(Player, JTimer.Get_UTCNow(), item.rewardIndex);
        if (action.actionResultType != ActionResultType.Success)
        {
            RulesLog.Info($"{caller}GetMarathonReward Action Fail. failType: {action.failType}");
            return;
        }
        CompGUIJPopWindowItem_Reward.Create_GetReward(
            JTableManager.Get_String(Str_UI_Guild_RewardTitleContributionSeasonStep), "", action.addedAssets);
        item.Init(CompGUIGuildMarathonRewardItem.StateType.Complete, 0);
        // Reads the level taken anew, so the box moves on to the next lantern or disappears after
        // the last.
        Refresh();
    }
}
