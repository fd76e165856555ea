/*
 * Builds the two quest panels, achievements and daily quests, from the same list and the same
 * rows. Each template method creates its owner component first, because the rows' buttons call it,
 * then passes it to List, and adds it to the finished panel. List sets up a scrolling stack whose
 * rows come from Row, made on demand through a template. Within a row, small view components hold
 * the texts and images they are to fill.
 */
namespace ROzuredura;

internal static class QuestListTemplate
{
    /// <summary>
    /// The texts and the bar in a row are set by insets from its edges, so another RowHeight
    /// stretches or squeezes them. At 124 the goal has 32 (124 - 12 - 80), the tip 24 and the bar
    /// 28.
    /// </summary>
    private const float ListHeight = 770, RowHeight = 124;

    private static readonly TextStyle _goal = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 14 };
    /// <summary>
    /// Must stay below _goal: static fields are initialized in the order of the text, and this one
    /// copies from it.
    /// </summary>
    private static readonly TextStyle _tip = _goal with { Size = 19, SmallestSize = 12, Color = Kit.Ink.WithAlpha(0.8f) };

    [Template("GUI/Prefab/GUIAchievement_Prefab")]
    private static Node Achievements()
    {
        var owner = new CompGUIAchievement();
        return Kit.PopPanel(
            "GUIAchievement", Str_UI_MainMenu_Achievement,
            List(owner, QuestType.Achievement)).With(owner);
    }

    [Template("GUI/Prefab/GUIDailyQuest_Prefab")]
    private static Node DailyQuests()
    {
        Node ticket = Ticket();
        Node takeAll = Kit.Button("TakeAll", RectShape.Of(592, 70), out Button button, out Text label, ButtonLook.Gold);
        // The owner keeps the ticket and the button, so both have to exist before it does.
        var owner = new CompGUIDailyQuest { dailyQuestTicket = ticket, takeAll = takeAll };
        button.onClick.Add(owner.OnTakeAll);
        label.Node.Add(new JGuiLocalization { strId = Str_UI_Inbox_AllTakeButton });
        return Kit.PopPanel(
            "GUIDailyQuest", Str_UI_MainMenu_DailyQuest, ticket, takeAll,
            List(owner, QuestType.DailyQuest)).With(owner);
    }

    private static Node Ticket()
    {
        // One object in three roles: it sits on the ticket, the refresher lists it in view_Array,
        // and its text is placed in the Time node.
        var time = new CompGUIViewAssetOnTimeRemainTimeUntilCharging { remainedTimeText = new Text { style = _goal, fitsWidth = true } };
        return new("Ticket", RectShape.Of(592, 36))
        {
            time, new CompGUIViewRefresher { view_Array = [time] }, new HorizontalList { spacing = 10, align = Align.Center },
            Kit.Icon("Clock", RectShape.Of(32, 32), "icon/stopwatch/Silver"), new Node("Time", RectShape.Of(0, 34)) { time.remainedTimeText },
        };
    }

    private static Node List(CompGUIQuestList p_Owner, QuestType p_QuestType)
    {
        // The lambda captures the owner, so every row made later reports to the same panel.
        var rows = new CompElementGroup { template = () => Row(p_Owner) };
        Node content = Kit.Stack("Quests", 8, new(0, 4, 14, 12)).With(rows);
        // It gets the very group that was put on the content above; with another one, the quests
        // would not appear in this stack.
        content.With(new CompGUIViewQuestInfoGroup { questAchievementGroup = rows, questType = p_QuestType, isSorting = true });
        return Kit.Scroll(RectShape.Of(592, ListHeight), content, out _);
    }

    /// <summary>The reward, what to do for it and how far that is, and the button that takes it.</summary>
    private static Node Row(CompGUIQuestList p_Owner)
    {
        Text goal = new() { style = _goal }, tip = new() { style = _tip };
        // Each row has its own. The click on Take captures it and it is also added to the row,
        // which is how OnComplete learns which quest is meant.
        var deliver = new CompGUIDeliver();
        Node reward = Kit.AssetCards("Reward", 92, out CompGUIAssetGroup rewards, 92);
        Node progress = Kit.Gauge("Progress", RectShape.Fill(114, 82, 178, 14), "Gold", out Image fill)
            .With(Kit.Fraction("Counts", RectShape.Fill(0, 0, 0, 2), out Text count, out Text most, 19));
        Node take = Kit.Button("Take", RectShape.At(1, 0, -14, 10, 150, 66), () => p_Owner.OnComplete(deliver), look: ButtonLook.Gold);
        Node done = Kit.Icon("Done", RectShape.At(1, 0, -62, 16, 56, 56), "icon/check-mark/Leaf");
        take.Add(Kit.GuideTarget("TakeQuestReward"));
        // The label is looked up by name within what Kit.Button built. If it were called
        // otherwise, Find would have nothing to return and the Add would fail.
        take.Find("Label")!.Add(new JGuiLocalization { strId = Str_Word_GetReward });
        // Moves the reward to the middle of the row's left edge, in front of the texts, which
        // start at 116.
        reward.Rect!.AnchorMin = reward.Rect.AnchorMax = new(0, 0.5f);
        reward.Rect.Position = new(60, 0);
        // Take and Done share the right corner, so no state shows both, and normal shows neither.
        // Each state names both nodes, so nothing is left over from the state before. Tip and
        // progress keep 178 free on the right, for the button that needs 164.
        return new("Quest", RectShape.Of(578, RowHeight))
        {
            new Image { spriteName = "Panel_Row" }, deliver,
            new CompGUIViewQuestInfoDesc { descText = goal }, new CompGUIViewQuestInfoSubDesc { subDescText = tip },
            new CompGUIViewQuestInfoCount { countText = count },
            new CompGUIViewQuestInfoTermsCount { termsCountText = most },
            new CompGUIViewQuestInfoProgressBar { progressBarImage = fill },
            new CompGUIViewQuestInfoRewardGroup { assetGroup = rewards },
            new CompGUIViewQuestInfoState
            {
                normalState = new() { { take, false }, { done, false } },
                termsCompleteState = new() { { take, true }, { done, false } },
                completeState = new() { { take, false }, { done, true } },
            },
            reward,
            new Node("Goal", RectShape.Fill(116, 12, 18, 80)) { goal },
            new Node("Tip", RectShape.Fill(116, 46, 178, 54)) { tip },
            progress, take, done,
        };
    }
}
