/*
 * Builds the marathon track: a rope that scrolls sideways with a lantern for each step, a foot
 * with score, progress and time, and the box for the next reward. Lanterns are made from a
 * template when the group fills its list, and bare pieces of rope stand behind them. Every lantern
 * is itself a piece of rope with lights on it, so the rope runs on without a gap. The box starts
 * inactive on the track and is later hung onto a lantern by Refresh.
 */
namespace ROzuredura;

public sealed partial class CompGUIGuildMarathonRewardGroup
{
    /// <summary>
    /// Step is the width of one piece of rope. Of Height, 38 go to the foot, which is 34 high, and
    /// a gap of 4; the rope gets the other 134.
    /// </summary>
    private const float Step = 118, Height = 172;
    private const int LeastPieces = 6;

    private static readonly TextStyle _small = Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 11 };

    /// <summary>A rope with lanterns, and below it how far it is to the next one.</summary>
    internal static Node Create(RectShape p_Rect, Action p_OnHelp, out CompGUIGuildMarathonRewardGroup o_Group)
    {
        // Filled in further down. The take button's callback captures the variable, so it finds
        // the group when pressed.
        CompGUIGuildMarathonRewardGroup group = null!;
        // isSiblingFirst puts the lanterns before the bare pieces, which therefore continue the
        // rope after the last lantern.
        var lanterns = new CompElementGroup { template = Lantern, isSiblingFirst = true };
        // Six pieces of 118 make 708. Init switches off one of them for each lantern, so the rope
        // never gets shorter than that.
        Node[] bare = [.. Enumerable.Range(0, LeastPieces).Select(static _ => Rope("Rope"))];
        Node box = Box(() => group.FromGUI_GetMarathonRewardButton_OnClick(), out CompGUIGuildMarathonRewardBox boxView),
            rope = new Node("Rope", new RectShape { AnchorMax = new(0, 1), Pivot = new(0, 0.5f) }) { new HorizontalList { fitsContent = true }, lanterns }.With(bare);
        var view = new ScrollView { content = rope, horizontal = true, vertical = false };
        Node bar = Kit.Gauge("Way", RectShape.Fill(150, 0, 172, 0), "Gold", out Image fill, 4),
            score = Kit.Figure("Score", RectShape.At(0, 0.5f, 6, 0, 136, 34), "icon/campfire/Ember", out Text scoreText),
            time = Kit.Figure("Time", RectShape.At(1, 0.5f, -52, 0, 112, 34), "icon/stopwatch/Silver", out Text timeText);
        group = o_Group = new()
        {
            currentSeasonRemainTimeText = timeText, scoreText = scoreText, itemGroup = lanterns, box = boxView, scoreProgressBar = fill, scroll = view,
            bareRope = bare,
        };
        return new("Track", p_Rect)
        {
            o_Group, new Node("Line", RectShape.Band(1, 0, Height - 38)) { new UiClip(), view, rope },
            new Node("Foot", RectShape.Band(0, 0, 34))
            {
                score, bar, time, Kit.SignButton("Help", RectShape.At(1, 0.5f, -4, 2, 44, 42), "icon/help/Sky", p_OnHelp, ButtonLook.Grey, 26),
            },
            box,
        };
    }

    /// <summary>
    /// The keys are the names of the item's states. Only shows the named nodes out of parts, so all
    /// four must be in that array, or one would stay visible in the wrong state.
    /// </summary>
    private static Node Lantern()
    {
        Node lit = Kit.Icon("Lit", RectShape.At(0.5f, 1, 0, 0, 62, 74), "Lantern_Lit"), dark = Kit.Icon("Dark", RectShape.At(0.5f, 1, 0, 0, 62, 74), "Lantern_Dark"),
            light = Kit.Glimmer("Light", RectShape.At(0.5f, 1, 0, 32, 140, 140), 0xFFE070, 0.8f), check = Kit.Icon("Taken", RectShape.At(0.5f, 1, 0, -76, 40, 40), "icon/check-mark/Leaf");
        Node[] parts = [lit, dark, light, check];
        var state = new CompGUIStateGroup
        {
            items = { ["Target"] = Kit.Only(parts, dark), ["ReadyReward"] = Kit.Only(parts, lit, light), ["Complete"] = Kit.Only(parts, lit, check) },
        };
        return Rope("Lantern").With(light, dark, lit, check).With(state, new CompGUIGuildMarathonRewardItem { compStateGroup = state });
    }

    /// <summary>A piece of the rope, hanging through a little.</summary>
    private static Node Rope(string p_Name)
    {
        const int knots = 8;
        var rope = new Node(p_Name, RectShape.Of(Step, Height - 38));
        for (int i = 0; i < knots; i++)
        {
            // The middle of the knot as a share of the piece, from 0.0625 to 0.9375. The parabola
            // lowers it by 3 + 8 * 0.234 = 4.875 at both ends and by 10.875 beside the middle.
            // Equal ends let the next piece join at the same height, and knots 18 wide at a
            // distance of 14.75 overlap.
            float part = (i + 0.5f) / knots;
            rope.Add(new Node("Knot", Kit.Spot(part * Step - 9, 3 + 8 * (1 - MathF.Pow(part * 2 - 1, 2)), 18, 6))
            {
                new Image { spriteName = "Bar_White", color = Color.Of(0xB88A68), catchesTouches = false },
            });
        }
        return rope;
    }

    private static Node Box(Action p_OnTake, out CompGUIGuildMarathonRewardBox o_Box)
    {
        var gifts = new CompElementGroup { template = static () => Kit.AssetCard(54) };
        Node title = Kit.Label("Title", RectShape.Band(0, 17, 22), out Text titleText, _small with { Color = Color.Of(0x9FD8FF) }),
            left = Kit.Label("Left", RectShape.Band(0, -3, 24), out Text leftText, _small with { Size = 20 }),
            step = Kit.Label("Step", RectShape.Band(1, 6, 22), out Text stepText, _small with { Color = Color.Of(0xFFE9A0) }),
            take = Kit.WordButton("Take", RectShape.At(0.5f, 0, 0, -6, 112, 48), Str_Word_Take, p_OnTake, size: 19).With(Kit.Noti(NotiInfoId.HudTab_GuildMain)),
            gift = new("Gifts", RectShape.At(0.5f, 1, 0, -46, 60, 56)) { gifts };
        var group = new CompGUIAssetGroup { assetIconGroup = gifts };
        gift.Add(group);
        // The gifts are left out on purpose: the states switch only these parts, so the gifts show
        // in both of them.
        Node[] parts = [title, left, step, take];
        o_Box = new()
        {
            achievementScoreTitleText = stepText, requiredScoreTitleText = titleText, requiredScoreText = leftText, rewardAssetGroupComp = group,
            compStateGroup = new() { items = { ["Target"] = Kit.Only(parts, title, left), ["ReadyReward"] = Kit.Only(parts, take) } },
        };
        // Fill makes the box take the size of whatever node it hangs on, which changes from
        // lantern to lantern.
        return new Node("Box", RectShape.Fill().Free(), active: false) { o_Box, o_Box.compStateGroup, gift }.With(parts);
    }
}
