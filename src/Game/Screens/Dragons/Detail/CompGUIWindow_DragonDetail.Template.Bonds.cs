/*
 * Builds the companion section, with its slot cards and master row, and the awakening button and
 * pop. Companions puts two alternative contents in one panel, the row of slot cards and the row
 * for the master, and the bind state view turns one on and the other off. CompanionCard is the
 * template for one slot, so a call to it makes a card with its own views and click handler. Build
 * asks for these nodes only when the screen is not a book, and bindPanel, awakenPanel,
 * awakenStateGroup and popAwakening are filled as a side effect of building.
 */
namespace ROzuredura;

/// <summary>Companions and awakening.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    /// <summary>The dragons that travel with this one, or the one that it travels with.</summary>
    private Node Companions()
    {
        var bind = new CompGUIViewEvolSetBindState();
        var master = new CompGUIViewEvolSetMaster();
        var slots = new CompGUIViewEvolSetServantSlotGroup();
        var swap = new CompElementGroup { template = CompanionCard };
        // The same element group is handed to the slot view and placed under Cards, so that what
        // the view creates lands in the horizontal list. Two separate groups would leave the list
        // empty.
        slots.elementGroup = swap;
        Node cards = new("Cards", RectShape.Of(0, 128)) { new HorizontalList { spacing = 12, sharesLength = true, fillsAcross = true }, swap };
        Node served = Served(master);
        // Three states share two displays: a dragon with a master shows the master row, while one
        // with servants or with no bond yet shows the cards. The last two use one map object, so
        // an entry added to one of them appears in the other.
        bind.hasMasterState = new() { { cards, false }, { served, true } };
        bind.hasServantState = bind.bindableState = new() { { cards, true }, { served, false } };
        return bindPanel = new("Companions", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new VerticalList { padding = new(16, 12, 16, 16), spacing = 8, fillsAcross = true, fitsContent = true },
            bind, master, slots, new CompDataEventListenerEvolutionSet(),
            new Node("Title", RectShape.Of(0, 40))
            {
                Kit.Localized("Words", RectShape.Fill(4, 0, 120, 0), "Str_UI_DragonDetail_Companions", _name with { Size = 22 }),
                Kit.Button("Swap", RectShape.At(1, 0.5f, 0, 0, 66, 46), OnServantSlotSwapButtonClicked, look: ButtonLook.Violet)
                    .With(Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 4, 34, 34), "icon/return-arrow/Silver")),
            },
            cards, served,
        };
    }

    private Node Served(CompGUIViewEvolSetMaster p_Master)
    {
        var best = new CompGUIViewEvolSetBestChar();
        var name = new CompGUIViewEvolSetName { formatter = new() { strFormatId = "Str_UI_DragonDetail_TravelsWith" } };
        var button = new Button();
        button.onClick.Add(OnMasterButtonClicked);
        Node face = best.charGo = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 14, 2, 90, 90));
        // The node returned for the layout is also the one stored in the view. The name label is
        // created while the children are listed, and its text is handed to the name view through
        // the out argument.
        return p_Master.masterEvolSetGo = new("Master", RectShape.Of(0, 116))
        {
            new Image { spriteName = "Panel_Row" }, best, name, button, face,
            Kit.Label("Name", RectShape.Fill(118, 10, 16, 14), out name.nameText, _name),
        };
    }

    /// <summary>A place for a companion: locked, free, or taken.</summary>
    private Node CompanionCard()
    {
        // A card gets its own slot view, and the click handler captures it. That is how
        // OnServantSlotButtonClicked learns which card was touched.
        var slot = new CompGUIViewServantSlot();
        var button = new Button();
        var best = new CompGUIViewEvolSetBestChar();
        var power = new CompGUIViewEvolSetName();
        button.onClick.Add(() => OnServantSlotButtonClicked(slot));
        Node face = best.charGo = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 12, 2, 92, 92));
        Node free = Kit.Icon("Free", RectShape.At(0, 0.5f, 24, 2, 68, 68), "icon/health-normal/Leaf");
        Node padlock = Kit.Icon("Lock", RectShape.At(0, 0.5f, 28, 6, 60, 60), "icon/padlock/Silver");
        Node servant = slot.evolSetGo = new("Servant", RectShape.Fill())
        {
            best, power, face,
            Kit.Label("Name", RectShape.Fill(114, 18, 10, 62), out power.nameText, _note with { Color = Kit.Ink }),
        };
        Node bond = new("Bond", RectShape.Fill(114, 60, 10, 18))
        {
            Kit.Label("Value", RectShape.Fill(), out slot.multiplyValueText, _number with { AlignX = 0, Color = Color.Of(0x2F8F4E) }),
        };
        Node invite = Kit.Localized("Invite", RectShape.Fill(108, 10, 10, 14), "Str_UI_DragonDetail_Invite", _note with { Wraps = true });
        Node star = Kit.Picture("NeedStar", RectShape.Fill(108, 50, 10, 52), out slot.needStarIcon);
        // All three maps list the same six nodes, so no state leaves over what another one showed.
        // Going from open to locked, for example, turns free and invite off and padlock and star
        // on. A node added to the card needs an entry in each map.
        slot.equipState = new() { { servant, true }, { bond, true }, { free, false }, { padlock, false }, { invite, false }, { star, false } };
        slot.openState = new() { { servant, false }, { bond, false }, { free, true }, { padlock, false }, { invite, true }, { star, false } };
        slot.lockState = new() { { servant, false }, { bond, false }, { free, false }, { padlock, true }, { invite, false }, { star, true } };
        return new("Companion", RectShape.Of(0, 128))
        {
            new Image { spriteName = "Panel_Row" }, slot, button, new CompDataEventListenerServantSlot(), servant, bond,
            free, padlock, invite, star,
        };
    }

    private Node AwakeningCall()
    {
        awakenPanel = Kit.Button("Awaken", RectShape.Of(0, 84), OnAwakeningButtonClicked, look: ButtonLook.Violet)
            .With(
                Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, -106, 3, 52, 52), "icon/star-swirl/Gold"),
                Kit.Localized("Words", RectShape.Fill(130, 6, 60, 14), "Str_UI_DragonDetail_Awaken", Kit.LabelStyle with { Size = 30 }));
        Image face = awakenPanel.Get<Image>()!;
        // The two states differ only in the sprite of the button. Neither entry hides the node or
        // detaches OnAwakeningButtonClicked, so a grey button is not blocked by this group.
        awakenStateGroup = new() { items = { ["Enable"] = new() { { face, "Button_Violet" } }, ["Disable"] = new() { { face, "Button_Grey" } } } };
        return awakenPanel.With(awakenStateGroup);
    }

    private Node AwakeningPop() => popAwakening = CompGUIAwakening.Pop(OnAwakeningSkillSelectButtonClicked, OnAwakeningLevelUpButtonClicked);
}
