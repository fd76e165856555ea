/*
 * Builds and draws one step of the stair: a slab with number and boss on one side, a note with
 * name, gifts and buttons on the other. Build makes the parts and ties the buttons to the window;
 * it must run before Show, which uses the fields it fills. Show then sets what follows from Index
 * and the player's open step: side, size, colours and which buttons are there. The step is itself
 * a view on the node it builds, beside smaller views that fill icon, name, rewards and button
 * states from the same row.
 */
namespace ROzuredura;

/// <summary>One slab of the stair, now on the left and now on the right. What is done can be swept, what is next calls, the rest lies in the dark.</summary>
internal sealed class LairStep : CompGUIViewDailyBossStep
{
    /// <summary>Carved into the slab. On gold, light letters would look hollow.</summary>
    private static readonly TextStyle NumberStyle = Kit.TitleStyle with { Size = 32 },
        NextNumberStyle = NumberStyle with { Size = 44, Color = Kit.TitleStyle.OutlineColor, BottomColor = null, Outline = 0, Drop = 0 };

    private readonly Image _slab = new();
    private readonly Button _enter = new(), _knock = new(), _sweep = new();
    private readonly UiGroup _light = new();
    private Node _place = null!, _note = null!, _call = null!;
    private Text _number = null!, _name = null!;
    private HorizontalList _gifts = null!;

    /// <summary>The stair goes up: each step lies above the one before.</summary>
    public override int Index
    {
        get => base.Index;
        set
        {
            base.Index = value;
            // Moves the step before all its siblings. When the indexes are given in rising order,
            // 0, 1, 2 end up as 2, 1, 0, with the first step at the bottom.
            Node.SiblingIndex = 0;
        }
    }

    public Node Build(CompGUIWindow_DailyBossStepSelect p_Window)
    {
        _place = new Node("Slab", RectShape.At(0.5f, 0.5f, 0, 0, 250, 100))
        {
            _slab, _enter, (_call = Kit.Glimmer("Call", RectShape.Fill(-60), 0xFFD070, 0.7f)),
            Kit.Label("Number", RectShape.Fill(0, 0, 0, 34), out _number, NumberStyle),
            Kit.Picture("Boss", RectShape.At(0, 0.5f, 18, 17, 52, 52), out Image boss),
        };
        // The cards share their row with the sweep and knock buttons, hence isSiblingFirst.
        var cards = new CompElementGroup { template = Gift, isSiblingFirst = true };
        // Held in a variable because the immediate success view below tints its image. Only the
        // colour changes there: the button can still be pressed on a dim broom, and the window
        // then tells why it is refused.
        Node broom = Kit.Icon("Broom", RectShape.At(0.5f, 0.5f, 0, 4, 36, 36), "icon/magic-broom/Silver"),
            sweep = new("Sweep", RectShape.Of(62, 56)) { new Image { spriteName = "Button_Violet" }, _sweep, broom },
            knock = Kit.WordButton("Knock", RectShape.Of(150, 60), Str_UI_GuildConfirmPopup_RequestSignUpButton, _knock, ButtonLook.Gold, 27)
                .With(Kit.GuideTarget("DailyBossKnock"));
        _note = new Node("Note", RectShape.At(0.5f, 0.5f, 0, 2, 300, 100))
        {
            _light, Kit.Label("Name", RectShape.Band(1, 0, 32), out _name, Kit.LabelStyle with { Wraps = false, SmallestSize = 13 }),
            new Node("Gifts", RectShape.Band(0, 4, 58)) { (_gifts = new HorizontalList { spacing = 6 }), cards, sweep, knock },
        };
        // The clicks pass this view and not a number. The window reads its Index when pressed, so
        // it does not matter that the Index is set after Build.
        var icon = new CompGUIViewDailyBossStepIcon { stepIconImage = boss, stepRomaNumText = _number };
        // Slab and knock button lead to the same fight. The slab's button is switched by the
        // enable state, so it also answers on steps already done, while the knock button is shown
        // on the next step alone.
        _enter.onClick.Add(() => p_Window.OnEnterButtonClicked(icon));
        _knock.onClick.Add(() => p_Window.OnEnterButtonClicked(icon));
        _sweep.onClick.Add(() => p_Window.OnImmediateSuccessButtonClicked(icon));
        return new("Step", RectShape.Of(0, 120))
        {
            this, icon, new CompGUIViewDailyBossStepName { nameText = _name },
            new CompGUIViewDailyBossStepRewardGroup { assetGroup = new() { assetIconGroup = cards } },
            new CompGUIViewDailyBossStepEnableState
            {
                enableState = new() { { _enter, true } }, disableState = new() { { _enter, false } },
            },
            new CompGUIViewDailyBossStepEnableImmediateSuccess
            {
                enableState = new() { { broom.Get<Image>(), Color.White } }, disableState = new() { { broom.Get<Image>(), Color.Of(0x8A80B8, 0.6f) } },
            },
            _place, _note,
        };
    }

    private static Node Gift()
    {
        var item = new CompGUIAssetItem();
        return new("Gift", RectShape.Of(58, 58))
        {
            new Image { spriteName = "Round_Dark", catchesTouches = false }, item, Kit.Picture("Icon", RectShape.Of(40, 40), out item.iconImage),
            Kit.Label("Count", RectShape.Band(0, -5, 24), out item.countText, Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 11 }),
        };
    }

    protected override void Show(SubTableItem_DailyBossAttribute p_Data)
    {
        // Below this index a step is done, at it the step is next, above it all is dark: with 2,
        // steps 0 and 1 get the Done slab, step 2 the Gold one and step 3 the Dark one.
        int open = Record.Get_StepIndex(p_Data.attributeId);
        bool isNext = Index == open, isLeft = Index % 2 == 0;
        float side = isLeft ? -1 : 1;
        _slab.spriteName = $"Slab_{(isNext ? "Gold" : Index < open ? "Done" : "Dark")}";
        _place.Rect!.Position = new(side * 150, 0);
        _place.Rect.SizeDelta = isNext ? new(300, 120) : new(250, 100);
        // The opposite sign puts the note across from the slab: for an even Index the slab stands
        // at -150 and the note at 165, for an odd one at 150 and -165.
        _note.Rect!.Position = new(side * -165, 2);
        _light.alpha = Index > open ? 0.55f : 1;
        _number.style = isNext ? NextNumberStyle : NumberStyle;
        // Starts from the label's present style, so what Build chose, such as Wraps and
        // SmallestSize, is kept. The number's style above is swapped whole.
        _name.style = _name.style with { Size = isNext ? 25 : 20, AlignX = isLeft ? 0 : 1 };
        _gifts.align = isLeft ? Align.Left : Align.Right;
        _call.SetActive(isNext);
        _knock.Node.SetActive(isNext);
        // Goes by the open step, while the broom's colour goes by the world's farthest success.
        // With an open step of 3 and a farthest success of 2, step 2 has the button but a dim
        // broom.
        _sweep.Node.SetActive(Index < open);
    }
}
