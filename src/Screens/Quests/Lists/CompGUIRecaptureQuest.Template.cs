/*
 * Builds the recapture window from its nodes, views and states, and ties both take buttons to the
 * component that runs it. Mission makes the box of the current mission, Way the road to the
 * group's reward, and Take the button that both use. The states and views hold the very nodes made
 * here, so a node has to exist before the state that switches it.
 */
namespace ROzuredura;

public sealed partial class CompGUIRecaptureQuest
{
    /// <summary>Of every group.</summary>
    private const int MissionCount = 3;

    private static readonly TextStyle _line = Kit.BodyStyle with { Size = 25, Wraps = false, SmallestSize = 14 };

    [Template("GUI/Prefab/GUIRecapture_Prefab")]
    private static Node Template()
    {
        Text step = new() { style = _line with { Size = 31 } }, level = new() { style = _line with { Size = 22, Color = Color.Of(0xC4284F) } };
        Node take = Take("Take", out Button takeButton);
        Node takeGroup = Take("TakeGroup", out Button groupButton);
        Node about = Kit.Localized("About", RectShape.Of(592, 58), Str_FirstWord_Recapture, _line with { Size = 23, Wraps = true });
        Node done = Kit.Localized("Done", RectShape.Of(592, 60), Str_UI_RecaptureMission_AllClear, _line);
        // Mission has to run before the states below are made, because it puts the level text into
        // the node that level.Node then names.
        Node mission = Mission(step, level, take, out Component[] views), way = Way(takeGroup, out JGuiFixedProgress progress, out Node groupReward);
        // The views sit on the root and not in the mission box, because Refresh hands the quest to
        // currentQuestInfoGo, which is this root.
        Node root = Kit.PopPanel("GUIRecapture", Str_UI_MainMenu_Recapture, Island(), about, mission, done, way).With(views);
        // The states come in pairs over the same nodes, so that applying one undoes the other.
        // With enough level the warning hides and the button is gold; without it the warning shows
        // and the button is grey. A node added to one state of a pair belongs in its partner too.
        var quest = new CompGUIRecaptureQuest
        {
            currentQuestInfoGo = root, groupRewardGo = groupReward, fixedProgress = progress, needPlayerLevelText = level,
            enoughGoddessLevelState = new() { { level.Node, false }, { take.Get<Image>(), "Button_Gold" } },
            notEnoughGoddessLevelState = new() { { level.Node, true }, { take.Get<Image>(), "Button_Grey" } },
            takableRewardState = new() { { takeGroup, true } }, untakableRewardState = new() { { takeGroup, false } },
            normalState = new() { { mission, true }, { done, false } }, allClearState = new() { { mission, false }, { done, true } },
        };
        // The buttons were made before the component, so their handlers can only be added now.
        takeButton.onClick.Add(quest.OnTakeRewardButtonClicked);
        groupButton.onClick.Add(quest.OnGroupTakeRewardButtonClicked);
        // The step title stands on the root as well, and gets the quest by the same Set as the
        // views.
        return root.With(quest, new CompGUIRecaptureQuestInfo { titleText = step });
    }

    /// <summary>The next hill is won already.</summary>
    private static Node Island()
    {
        // Scenery only: nothing on the island depends on the quest or changes with progress.
        Node winner = Kit.Figure("Winner", RectShape.At(0.5f, 0, -36, 4, 200, 176), out ModelView model, 0.66f, 20);
        model.modelName = "dragon_common_05";
        model.Play("happy");
        return new("Island", RectShape.Of(592, 180))
        {
            Kit.Vista("Place", RectShape.Fill(), new Image { spriteName = "Vista_Neutral", catchesTouches = false }),
            Kit.Icon("Flag", RectShape.At(0.5f, 0, 108, 26, 92, 92), "icon/flying-flag/Ember"), winner,
        };
    }

    /// <summary>
    /// Hands its views back instead of adding them to the box, since the caller must put them on
    /// the node that receives the quest.
    /// </summary>
    private static Node Mission(Text p_Step, Text p_Level, Node p_Take, out Component[] o_Views)
    {
        Text goal = new() { style = _line };
        Node rewards = Kit.AssetCards("Rewards", 200, out CompGUIAssetGroup reward, 104);
        Node counts = Kit.Gauge("Progress", RectShape.Of(440, 30), "Gold", out Image fill)
            .With(Kit.Fraction("Counts", RectShape.Fill(0, 0, 0, 3), out Text count, out Text most));
        // The last view shows the take button only while the terms are met and the reward is still
        // to be taken. Its colour is a separate matter, set by the level states in Template.
        o_Views =
        [
            new CompGUIViewQuestInfoDesc { descText = goal }, new CompGUIViewQuestInfoCount { countText = count },
            new CompGUIViewQuestInfoTermsCount { termsCountText = most },
            new CompGUIViewQuestInfoProgressBar { progressBarImage = fill }, new CompGUIViewQuestInfoRewardGroup { assetGroup = reward },
            new CompGUIViewQuestInfoState
            {
                normalState = new() { { p_Take, false } }, termsCompleteState = new() { { p_Take, true } },
                completeState = new() { { p_Take, false } },
            },
        ];
        return new("Mission", RectShape.Of(592, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new VerticalList { padding = new(20, 18, 20, 20), spacing = 12, align = Align.Upper, fitsContent = true },
            new Node("Step", RectShape.Of(540, 40)) { p_Step },
            new Node("Goal", RectShape.Of(540, 34)) { goal },
            counts, rewards,
            new Node("Level", RectShape.Of(540, 28)) { p_Level },
            p_Take,
        };
    }

    /// <summary>From mission to mission, up to the chest at the end.</summary>
    private static Node Way(Node p_Take, out JGuiFixedProgress o_Progress, out Node o_Reward)
    {
        // Shared by the bar and the points, so that the last point falls on the bar's end.
        const float length = 420;
        Node bar = Kit.Gauge("Bar", RectShape.At(0, 0.5f, 30, 24, length, 22), "Gold", out Image fill);
        Node mark = Kit.Icon("Flag", RectShape.Of(46, 46), "icon/flying-flag/Ember");
        // One point more than there are missions, because the start has its own: with 3 missions
        // over 420 units they stand at 0, 140, 280 and 420. Their parent has the same offset as
        // the bar, 30 and 24, which keeps them in line with it.
        Node[] points = [.. Enumerable.Range(0, MissionCount + 1).Select(static i => new Node("Point", RectShape.At(0, 0.5f, i * length / MissionCount, 0, 26, 26)))];
        Image[] lamps = [.. points.Select(static _ => new Image { spriteName = "Round_Gold", catchesTouches = false })];
        // Lamp and point share an index, and the progress component receives both arrays, so they
        // must keep the same length and order.
        for (int i = 0; i < points.Length; i++) points[i].Add(lamps[i]);
        o_Reward = Kit.AssetCard(92);
        (o_Reward.Rect!.AnchorMin, o_Reward.Rect.AnchorMax, o_Reward.Rect.Position) = (new(1, 0.5f), new(1, 0.5f), new(-60, 24));
        o_Progress = new JGuiFixedProgress
        {
            fillAmountImage = fill, pointArray = points, graphicArray = lamps, emptyColor = Color.Of(0x8A7C8C),
            currentMark = mark,
        };
        // In Mission a vertical list places this kind of button; here no list does, so it gets its
        // position by hand.
        p_Take.Rect!.Position = new(-80, -44);
        return new("Way", RectShape.Of(592, 160))
        {
            o_Progress, bar,
            new Node("Points", RectShape.At(0, 0.5f, 30, 24, 0, 0)).With(points),
            mark, o_Reward, p_Take,
        };
    }

    /// <summary>
    /// Both take buttons carry the same guide target, whatever name is passed in.
    /// </summary>
    private static Node Take(string p_Name, out Button o_Button)
    {
        Node take = Kit.Button(p_Name, RectShape.Of(220, 76), out o_Button, out Text label, ButtonLook.Gold);
        label.Node.Add(new JGuiLocalization { strId = Str_Word_Take });
        take.Add(Kit.GuideTarget("TakeRecapture"));
        return take;
    }
}
