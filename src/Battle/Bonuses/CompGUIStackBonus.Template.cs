/*
 * Builds the two node trees a gauge can live in: a compact button and a popup with a treasure
 * chest. Both create the component, hand it the images and texts that Refresh writes to, and
 * connect a button to OnPickButtonClicked. The popup also gives it an animator whose Open state
 * sets TriggerGetReward, for which the pick sequence waits. The tile has no animator and sets
 * getRewardImmediatly instead, or that wait would not end.
 */
namespace ROzuredura;

public sealed partial class CompGUIStackBonus
{
    /// <summary>
    /// Used as stackBonusId, so each must be a key of the config table. Tile also builds its text
    /// id from the id it is given: the first would become Str_StackBonus_EventDragon.
    /// </summary>
    public const string EventDragon = "StackBonus_EventDragon", Tier10Dragon = "StackBonus_Tier10Dragon";

    /// <summary>
    /// Each name becomes the name of a glow node, and Collect looks for the node whose name equals
    /// the reward's effectTemplateId. A grade missing here gives index -1 and no glow.
    /// </summary>
    private static readonly (string Name, uint Color)[] _grades =
    [
        ("Common", 0x9BE26B), ("Rare", 0x62C8FF), ("Epic", 0xD08BFF), ("Legend", 0xFFD24A),
    ];

    /// <summary>A button that is a gauge: its reward comes at once.</summary>
    internal static Node Tile(string p_StackBonusId, float p_Width, out CompGUIStackBonus o_Bonus)
    {
        var button = new Button();
        // These two mark a waiting reward. Both are switched by fullStateGroup, under the same
        // state names that Refresh applies.
        Node glow = Kit.Icon("Full", RectShape.At(0, 0.5f, -12, 0, 90, 90), "Glow"), dot = Kit.Dot(RectShape.At(0, 1, -10, 10, 36, 36));
        Node bar = Bar(RectShape.Fill(66, 32, 14, 8), out Image charging, out Image full, out Text points, out Text needed);
        CompGUIStackBonus bonus = o_Bonus = new CompGUIStackBonus
        {
            stackBonusId = p_StackBonusId, autoRefresh = true, getRewardImmediatly = true,
            chargingProgressImage = charging, fullProgressImage = full, currStackPointText = points, pickStackPointText = needed,
            fullStateGroup = new CompGUIStateGroup
            {
                items = { ["Charging"] = new() { { glow, false }, { dot, false } }, ["Full"] = new() { { glow, true }, { dot, true } } },
            },
        };
        // Connected after the component exists, since the handler is a method of that very
        // instance.
        button.onClick.Add(bonus.OnPickButtonClicked);
        return new(p_StackBonusId, RectShape.Of(p_Width, 64))
        {
            button, bonus, bonus.fullStateGroup, new Image { spriteName = "Panel_RowDark" }, glow,
            Kit.Icon("Chest", RectShape.At(0, 0.5f, 8, 0, 50, 50), "icon/locked-chest/Amber"),
            Kit.Localized(
                "Name", RectShape.Fill(66, 4, 14, 32), $"Str_{p_StackBonusId}",
                Kit.LabelStyle with { Size = 19, AlignX = 0, Wraps = false, SmallestSize = 12 }),
            bar, dot,
        };
    }

    [Template("GUI/Prefab/GUIChargeBox_Prefab")]
    private static Node ChargeBox()
    {
        // Both figures fill the same place, and Opening shows one of them at a time.
        Node closed = Treasure("Closed", "idle"), opened = Treasure("Opened", "open");
        Node bar = Bar(RectShape.Of(0, 44), out Image charging, out Image full, out Text points, out Text needed);
        Node open = Kit.Button("Open", RectShape.At(0.5f, 0.5f, 0, 0, 270, 88), out Button button, out Text label, ButtonLook.Gold);
        label.Node.Add(new JGuiLocalization { strId = Str_UI_ChargeBox_Open });
        var plate = open.Get<Image>();
        // getRewardImmediatly stays false here, so the reward window waits until the animator has
        // played Open to its end.
        var bonus = new CompGUIStackBonus
        {
            stackBonusId = EventDragon, autoRefresh = true, chargingProgressImage = charging, fullProgressImage = full,
            currStackPointText = points, pickStackPointText = needed,
            fullGradeEffectList = Glows("Glow", 330), openGradeEffectArray = Glows("Rays", 520),
            fullStateGroup = new CompGUIStateGroup
            {
                items = { ["Charging"] = new() { { plate, "Button_Grey" } }, ["Full"] = new() { { plate, "Button_Gold" } } },
            },
        };
        Node attic = Kit.Icon("Place", RectShape.At(0.5f, 1, 0, 58, 656, 778), "Room_Attic");
        Node chest = new Node("Chest", RectShape.Of(0, 300)).With(
            Kit.Framed("Attic", RectShape.Fill(), [attic, .. bonus.fullGradeEffectList, .. bonus.openGradeEffectArray]), closed, opened);
        // The states of the animator reach back to the component and to both chests, so all three
        // must exist before this call.
        chest.Add(bonus.animator = Opening(bonus, closed, opened));
        // The text is written straight into the component's field, where Refresh finds it. The
        // next line does the same for the maximum.
        Node ready = Kit.Line("Ready", Str_UI_ChargeBox_Ready, out bonus.pickableCountText);
        Node most = Kit.Line("Most", Str_UI_ChargeBox_Most, out bonus.maxPickableCountText);
        button.onClick.Add(bonus.OnPickButtonClicked);
        return Kit.PopPanel(
            "GUIChargeBox", Str_UI_MainMenu_ChargeBox, chest, bar,
            Kit.Localized("Source", RectShape.Of(0, 32), Str_UI_ChargeBox_Desc, Kit.BodyStyle with { Size = 23, SmallestSize = 16 }),
            Kit.Lines("Counts", ready, most),
            new Node("Buttons", RectShape.Of(0, 92)) { open }).With(bonus, bonus.fullStateGroup);
    }

    private static Node Treasure(string p_Name, string p_State)
    {
        Node chest = Kit.Figure(p_Name, RectShape.At(0.5f, 0, 0, -6, 300, 300), out ModelView model, 0.54f, 24);
        model.modelName = "chest";
        model.Play(p_State);
        return chest;
    }

    /// <summary>It trembles, jumps open, and lets the reward out.</summary>
    private static Animator Opening(CompGUIStackBonus p_Bonus, Node p_Closed, Node p_Opened)
    {
        // Starting in Idle shows the closed chest whenever the animator is enabled, even if an
        // earlier opening was broken off.
        return new Animator { UsesRealTime = true, StateOnEnable = "Idle" }
            .AddState("Idle", 1, _ => Show(false, 0))
            .AddState("Open", 1.2f, part =>
            {
                // The swing grows with the part played, and the lid changes past 0.6. At part 0.5
                // the closed chest is turned by sin(35) * 0.5 * 0.2, about -0.04 radians; up to
                // the change it stays within 0.12.
                Show(part > 0.6f, MathF.Sin(part * 70) * part * 0.2f);
                // Ends the wait in CR_PickReward, which reset the flag before it played this
                // state.
                if (part >= 1) p_Bonus.TriggerGetReward = true;
            });

        void Show(bool isOpen, float turn)
        {
            p_Closed.SetActive(!isOpen);
            p_Opened.SetActive(isOpen);
            p_Closed.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, turn);
            // Idle shows the chest closed and unturned, which puts out the rays of the last
            // opening. A chest that is trembling with a turn other than zero leaves them lit.
            if (!isOpen && turn == 0) p_Bonus.openGradeEffectArray.ForEach(static effect => effect.SetActive(false));
        }
    }

    /// <summary>The first colour fills up to one pick, the second over it.</summary>
    private static Node Bar(RectShape p_Rect, out Image o_Charging, out Image o_Full, out Text o_Points, out Text o_Needed)
    {
        // Lies over the charging image, and Refresh fills it with what exceeds the last whole
        // pick.
        o_Full = new Image { spriteName = "Bar_Gold", fillKind = FillKind.Horizontal, catchesTouches = false };
        return Kit.Gauge("Bar", p_Rect, "Violet", out o_Charging)
            .With(new Node("Over", RectShape.Fill(3)) { o_Full }, Kit.Fraction("Points", RectShape.Fill(0, 0, 0, 3), out o_Points, out o_Needed));
    }

    /// <summary>
    /// Makes one square node for each grade, named after it and inactive until Show_Grade picks it
    /// by index.
    /// </summary>
    private static List<Node> Glows(string p_SpriteName, float p_Size) =>
    [
        .. _grades.Select(grade => new Node(grade.Name, RectShape.Of(p_Size, p_Size), active: false)
        {
            new Image { spriteName = p_SpriteName, color = Color.Of(grade.Color), glows = true, catchesTouches = false },
        }),
    ];
}
