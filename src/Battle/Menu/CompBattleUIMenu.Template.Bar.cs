/*
 * Builds the bar at the bottom of the battle menu: the round buttons, the menu button between them
 * and the lock for dragging. Bar makes the pieces through Round, MenuButton and BlockDrag, joins
 * them into one node and hands the controls out as BarParts. The animators and state groups made
 * here are driven later by name, so their keys have to agree with the names that the rest of the
 * class applies.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIMenu
{
    /// <summary>A round button with a ring that runs out and a text below its icon.</summary>
    private sealed record RoundButton(Node Node, Node Body, Button Button, Image Ring, Text Time, Animator Animator, CompGUIStateGroup States);

    /// <summary>
    /// Carries the controls out of the building code, so that they can be wired up without
    /// searching the node tree by name.
    /// </summary>
    private sealed record BarParts
    {
        public required RoundButton Rush, Hands, PaidHands, Boost, Comeback;
        public required Text RushHave, RushMax;
        public required Node RushLock, BoostOn, BoostOff, WayBack;
        public required CompGUIStateGroup HandsType;
        public required Button Menu, BlockDragButton;
        public required CompGUIBlockDragUncommon BlockDrag;
    }

    private static Node Bar(out BarParts o_Parts)
    {
        // The two kinds of hands stand at the same place, x -142, because the HandsType group
        // shows just one of them at a time.
        RoundButton rush = Round("Rush", -270, "icon/wingfoot/Sky"),
            hands = Round("Hands", -142, "icon/hand-of-god/Gold"),
            paid = Round("PaidHands", -142, "icon/hand-of-god/Violet");
        RoundButton boost = Round("EggBoost", 142, "Egg"), comeback = Round("Comeback", 270, "icon/house/Amber");
        Node boostOn = Kit.Icon("On", RectShape.At(1, 1, 2, 2, 40, 40), "icon/flame/Ember"),
            boostOff = Kit.Icon("Off", RectShape.At(1, 1, 2, 2, 34, 34), "icon/campfire/Silver");
        boost.Body.Add(boostOn);
        boost.Body.Add(boostOff);
        var count = new Node("Count", RectShape.At(1, 1, 16, 10, 80, 34))
        {
            new Image { spriteName = "Pill_Soft", catchesTouches = false },
            Kit.Fraction("Rushes", RectShape.Fill(0, 0, 0, 2), out Text have, out Text max)
        };
        Node rushLock = Kit.Icon("Lock", RectShape.Of(52, 52), "icon/padlock/Silver");
        rush.Body.Add(count);
        rush.Body.Add(rushLock);
        // Ties the count to the lock the other way round: the count gives way while the lock is
        // shown.
        rushLock.Add(new JGameObject_Holder { gameObjectInfo_List = [new("Count", count, inheritActive: true, antiActive: true)] });
        Node block = BlockDrag(out Button blockButton, out CompGUIBlockDragUncommon blockDrag),
            menu = MenuButton(out Button menuButton, out Node wayBack);
        // The keys "Free" and "Cash" are the names of AutoHandPlayType, which Update_AutoHandPlay
        // turns into text. Renaming one side alone breaks the switch between the two buttons.
        o_Parts = new BarParts
        {
            Rush = rush, Hands = hands, PaidHands = paid, Boost = boost, Comeback = comeback, RushHave = have, RushMax = max, RushLock = rushLock,
            BoostOn = boostOn, BoostOff = boostOff, WayBack = wayBack,
            HandsType = new CompGUIStateGroup
            {
                selectedId = "Free",
                items =
                {
                    ["Free"] = new() { { hands.Node, true }, { paid.Node, false } }, ["Cash"] = new() { { hands.Node, false }, { paid.Node, true } }
                }
            },
            Menu = menuButton, BlockDragButton = blockButton, BlockDrag = blockDrag,
        };
        // The state group goes in as a child too, so that it belongs to the bar and not just to
        // the parts handed out.
        return new("Bar", RectShape.Band(0, 0, 150)) { o_Parts.HandsType, rush.Node, hands.Node, paid.Node, boost.Node, comeback.Node, block, menu };
    }

    /// <summary>
    /// p_Name does more than name the node: it also makes the guide arrow's label and the key of
    /// the text below. "Rush" gives RushButton and Str_UI_MainMenu_Rush, so a new name needs both
    /// to follow.
    /// </summary>
    private static RoundButton Round(string p_Name, float p_X, string p_SpriteName)
    {
        // The button lies on the body, and the pictures do not catch touches, so that they do not
        // take them from it.
        var button = new Button();
        var ring = new Image { spriteName = "Round_Gold", fillKind = FillKind.Radial, fillAmount = 0, catchesTouches = false };
        var glow = new Image { spriteName = "Glow", glows = true, color = Color.Of(0xFFD27A), catchesTouches = false };
        var icon = new Image { spriteName = p_SpriteName, keepsShape = true, catchesTouches = false };
        Node label = Kit.Label(
            "Time", RectShape.At(0.5f, 0, 0, 0, 120, 30), out Text time,
            Kit.LabelStyle with { Size = 20, Color = Color.Of(0xFFE9C0), Wraps = false, SmallestSize = 13 });
        // Everything visible hangs below this one node, so that the whole button can shrink and
        // vanish while its outer node stays.
        var body = new Node("Body", RectShape.Fill())
        {
            new JGameObject_GuideArrowTarget { label = $"{p_Name}Button" },
            new Node("Glow", RectShape.Of(190, 190)) { glow }, new Node("Ring", RectShape.Of(114, 114)) { ring },
            new Node("Plate", RectShape.Of(98, 102)) { new Image { spriteName = "Button_Round", catchesTouches = false } },
            new Node("Icon", RectShape.At(0.5f, 0.5f, 0, 4, 58, 58)) { icon }, label, button,
            Kit.Localized(
                "Name", RectShape.At(0.5f, 0, 0, -30, 124, 30), $"Str_UI_MainMenu_{p_Name}",
                Kit.LabelStyle with { Size = 20, Wraps = false, SmallestSize = 12 }),
        };
        // The glow follows the blend up to an alpha of 0.8, so half way it is 0.4. Real time keeps
        // the blends independent of the speed of the game.
        Animator animator = new Animator { UsesRealTime = true }
            .AddBlend(RushOn, 0.3f, part => glow.color = glow.color.WithAlpha(part * 0.8f))
            .AddBlend(Menu, 0.18f, part =>
            {
                // Switched off only at the very end of the blend. The animator sits on the outer
                // node, so it goes on running and can bring the body back.
                body.SetActive(part < 1);
                // Shrinks against the blend: at 0.25 the body has 0.75 of its size, at 1 it has
                // none.
                body.LocalScale = new(1 - part);
            });
        // The keys are the names of AutoHandPlayStateType. Stop and Run look alike here; only
        // NoTime hides the time and dims the icon. The items set the same targets in each state,
        // so nothing is left over from the state before.
        var states = new CompGUIStateGroup
        {
            items =
            {
                ["NoTime"] = new() { { label, false }, { icon, Color.Of(0x9A90B8) } },
                ["Stop"] = new() { { label, true }, { icon, Color.White } },
                ["Run"] = new() { { label, true }, { icon, Color.White } }
            }
        };
        // Node is the outer node that carries the animator and states, Body the inner one that
        // holds what is seen. Extras such as the lock go on the body to shrink along with it.
        return new(new(p_Name, RectShape.At(0.5f, 0, p_X, 38, 100, 100)) { animator, states, body }, body, button, ring, time, animator, states);
    }

    private static Node MenuButton(out Button o_Button, out Node o_WayBack)
    {
        Node pointed = Kit.GuideTarget("MainMenu");
        // Moves the target of the guide arrow 18 down from where the kit puts it.
        pointed.Rect!.Position = new(0, -18);
        o_WayBack = Kit.WayBack();
        return new("MenuButton", RectShape.At(0.5f, 0, 0, 16, 128, 128))
        {
            (o_Button = new Button()), new Image { spriteName = "Button_Round" }, pointed, o_WayBack,
            Kit.Icon("Icon", RectShape.At(0.5f, 0.5f, 0, 8, 78, 78), "icon/castle/Gold"),
            Kit.Localized(
                "Name", RectShape.At(0.5f, 0, 0, 2, 140, 34), Str_UI_MainMenu, Kit.LabelStyle with { Size = 25, Wraps = false, SmallestSize = 14 }),
            Kit.Noti(NotiInfoId.MainMenu, NotiInfoId.MainMenu_Playable, NotiInfoId.MainMenu_Attendance, NotiInfoId.MainMenu_GrowthReward),
        };
    }

    /// <summary>
    /// The component sits on a holder that stays active, while the button beside it starts hidden.
    /// So it can switch the button on and off without being switched off itself.
    /// </summary>
    private static Node BlockDrag(out Button o_Button, out CompGUIBlockDragUncommon o_BlockDrag)
    {
        Node effect = Kit.Icon("Effect", RectShape.Fill(-14), "Glow"),
            on = Kit.Icon("On", RectShape.Fill(12), "icon/padlock/Gold"),
            off = Kit.Icon("Off", RectShape.Fill(12), "icon/padlock-open/Silver");
        var button = new Node("BlockDrag", RectShape.At(1, 1, -20, 76, 66, 66), active: false)
        {
            effect, new Node("Plate", RectShape.Fill()) { new Image { spriteName = "Round_Dark" } }, on, off, (o_Button = new Button())
        };
        // buttonOnOff is the whole button node, whose active state the click handler checks before
        // it flips the setting.
        o_BlockDrag = new CompGUIBlockDragUncommon { buttonOnOff = button, activeEffect = effect, on = on, off = off };
        return new("BlockDragHolder", RectShape.Fill()) { o_BlockDrag, button };
    }
}
