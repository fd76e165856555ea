/*
 * Builds the scrolling list and the single row that the quest windows share. List joins a group of
 * rows to a view that fills it with the quests of one type, and calls the window's own factory for
 * more rows. Create lays out a row and gives it the views that show the quest, along with a
 * deliver that carries the quest to the owner when the button is pressed.
 */
namespace ROzuredura;

/// <summary>One quest of a list: what to do, how far that is, the reward and the button that takes it.</summary>
internal static class QuestRow
{
    private const float Height = 124;

    /// <param name="p_Row">Makes one more row, and hears how many there are.</param>
    public static Node List(QuestType p_QuestType, float p_Height, Func<int, Node> p_Row)
    {
        var rows = new CompElementGroup();
        // Set after the group exists, because the factory reads the group's own count each time it
        // is called.
        rows.template = () => p_Row(rows.ElementCount);
        Node content = Kit.Stack("Quests", 8, new(0, 8, 14, 12)).With(rows);
        content.With(new CompGUIViewQuestInfoGroup { questAchievementGroup = rows, questType = p_QuestType, isSorting = true });
        return Kit.Scroll(RectShape.Of(592, p_Height), content, out _);
    }

    /// <param name="p_Room">What is left free at the right, beside how far it is.</param>
    public static Node Create(
        CompGUIQuestList p_Owner, string p_SpriteName, Color p_Ink, float p_Room, out Node o_Reward, params ReadOnlySpan<Node> p_Parts)
    {
        TextStyle style = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 14, Color = p_Ink };
        Text goal = new() { style = style }, tip = new() { style = style with { Size = 19, SmallestSize = 12, Color = p_Ink.WithAlpha(0.8f) } };
        // The same deliver goes into the row and into the click handler. The list puts the quest
        // into it, and the owner's OnComplete takes it out, so the two must not be different
        // objects.
        var deliver = new CompGUIDeliver();
        o_Reward = Kit.AssetCards("Reward", 92, out CompGUIAssetGroup rewards, 92);
        // The insets count against the row's 578 by 124: a room of 250 leaves a gauge 578 - 114 -
        // 250 = 214 wide, and 124 - 82 - 14 = 28 high. A change of Height moves these sums, and
        // those of goal and tip.
        Node progress = Kit.Gauge("Progress", RectShape.Fill(114, 82, p_Room, 14), "Gold", out Image fill)
            .With(Kit.Fraction("Counts", RectShape.Fill(0, 0, 0, 2), out Text count, out Text most, 19));
        Node take = Kit.Button("Take", RectShape.At(1, 0, -14, 10, 150, 66), () => p_Owner.OnComplete(deliver), look: ButtonLook.Gold);
        // Shares the right side with the take button, so the states below show at most one of
        // them: neither while the quest runs, Take once its terms are met, Done when it is
        // complete.
        Node done = Kit.Icon("Done", RectShape.At(1, 0, -62, 16, 56, 56), "icon/check-mark/Leaf");
        take.Add(Kit.GuideTarget("TakeQuestReward"));
        take.Find("Label")!.Add(new JGuiLocalization { strId = Str_Word_Take });
        // Left and centred unless the caller moves it, which is why the node is handed out.
        o_Reward.Rect!.AnchorMin = o_Reward.Rect.AnchorMax = new(0, 0.5f);
        o_Reward.Rect.Position = new(60, 0);
        return new Node("Quest", RectShape.Of(578, Height))
        {
            new Image { spriteName = p_SpriteName }, deliver,
            new CompGUIViewQuestInfoDesc { descText = goal }, new CompGUIViewQuestInfoSubDesc { subDescText = tip },
            new CompGUIViewQuestInfoCount { countText = count },
            new CompGUIViewQuestInfoTermsCount { termsCountText = most },
            new CompGUIViewQuestInfoProgressBar { progressBarImage = fill },
            new CompGUIViewQuestInfoRewardGroup { assetGroup = rewards },
            new CompGUIViewQuestInfoState
            {
                normalState = Kit.Only([take, done]), termsCompleteState = Kit.Only([take, done], take), completeState = Kit.Only([take, done], done),
            },
            new Node("Goal", RectShape.Fill(116, 12, 18, 80)) { goal },
            new Node("Tip", RectShape.Fill(116, 46, p_Room, 54)) { tip },
            progress, take, done, o_Reward,
        }.With(p_Parts);
    }
}
