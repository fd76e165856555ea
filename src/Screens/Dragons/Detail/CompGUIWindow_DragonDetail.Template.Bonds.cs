/*
 * Builds the companion panel and the awakening button of the detail window. Companions holds the
 * servant cards and the master card, and the state of the bond decides which of them is seen. The
 * views are made first and placed in the tree beside the nodes that they fill; many of their
 * fields are assigned by Kit calls through out parameters while the tree is being built. Touches
 * lead to the handlers for servants and awakening.
 */
namespace ROzuredura;

/// <summary>The dragons that travel with this one, or the one that it travels with; and its awakening.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private Node Companions()
    {
        // Swapping is offered only to a line that has a servant and no master of its own.
        Node swap = Only(static dragon => dragon.DataEvolSet is { HasMaster: false, HasServant: true }, Kit.SignButton(
            "Swap", RectShape.At(1, 0.5f, 0, 0, 66, 46), "icon/cycle/Silver", OnServantSlotSwapButtonClicked, ButtonLook.Violet, 34));
        // One group in two places: in the tree, where its cards lie, and in the slot view, which
        // fills it. The template is a method, so each card is built with its own nodes.
        var places = new CompElementGroup { template = CompanionCard };
        Node cards = new("Cards", RectShape.Of(0, 128)) { new HorizontalList { spacing = 12, sharesLength = true, fillsAcross = true }, places };
        Node master = MasterCard();
        // Both alternatives are listed because Kit.Only needs the whole set beside the part to
        // show: a line with a master shows the master card, while one with servants, or free to
        // bind, shows the cards.
        Node[] parts = [cards, master];
        return Only(IsUncommon, new("Companions", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new VerticalList { padding = new(16, 12, 16, 16), spacing = 8, fillsAcross = true, fitsContent = true },
            new CompGUIViewEvolSetServantSlotGroup { elementGroup = places },
            new CompGUIViewEvolSetMaster { masterEvolSetGo = master },
            new CompGUIViewEvolSetBindState
            {
                hasMasterState = Kit.Only(parts, master),
                hasServantState = Kit.Only(parts, cards),
                bindableState = Kit.Only(parts, cards),
            },
            new Node("Title", RectShape.Of(0, 40))
            {
                Kit.Localized("Words", RectShape.Fill(4, 0, 120, 0), Str_UI_DragonDetail_Companions, _name with { Size = 22 }),
                swap,
            },
            cards,
            master,
        });
    }

    /// <summary>Leads to the dragon that this one accompanies.</summary>
    private Node MasterCard()
    {
        // Made ahead of the tree, since the label further down writes its text into this view's
        // nameText.
        var name = new CompGUIViewEvolSetName { formatter = new() { strFormatId = Str_UI_DragonDetail_TravelsWith } };
        Node face = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 14, 2, 90, 90));
        return new("Master", RectShape.Of(0, 116))
        {
            new Image { spriteName = "Panel_Row" }, new Button { onClick = { OnMasterButtonClicked } },
            name, new CompGUIViewEvolSetBestChar { charGo = face },
            face,
            Kit.Label("Name", RectShape.Fill(118, 10, 16, 14), out name.nameText, _name),
        };
    }

    /// <summary>A place for a companion: locked, free, or taken.</summary>
    private Node CompanionCard()
    {
        var slot = new CompGUIViewServantSlot();
        // The servant's node goes both into the slot view, which gives it a line, and into the
        // parts that are shown or hidden.
        Node servant = slot.evolSetGo = Companion();
        Node bond = new("Bond", RectShape.Fill(114, 60, 14, 18))
        {
            Kit.Localized("Name", RectShape.Fill(), Str_UI_DragonDetail_Bond, _note),
            Kit.Label("Value", RectShape.Fill(), out slot.multiplyValueText, _number with { Color = _gain, AlignX = 1 }),
        };
        Node free = Kit.Icon("Free", RectShape.At(0, 0.5f, 24, 2, 68, 68), "icon/health-normal/Leaf").With(Kit.GuideTarget("InviteCompanion"));
        Node invite = Kit.Localized("Invite", RectShape.Fill(108, 10, 10, 14), Str_UI_DragonDetail_Invite, _note with { Wraps = true });
        Node padlock = Kit.Icon("Lock", RectShape.At(0, 0.5f, 28, 6, 60, 60), "icon/padlock/Silver");
        Node star = Kit.Picture("NeedStar", RectShape.Fill(108, 50, 10, 52), out slot.needStarIcon);
        // Six parts make three pictures of two parts each. A part missing from this list would be
        // left out when the states change and could stay visible in the wrong one.
        Node[] parts = [servant, bond, free, invite, padlock, star];
        slot.equipState = Kit.Only(parts, servant, bond);
        slot.openState = Kit.Only(parts, free, invite);
        // A closed slot shows the padlock and the star it waits for; needStarIcon above is the
        // picture that the slot view sets.
        slot.lockState = Kit.Only(parts, padlock, star);
        // The click hands over the view made in this call, so each card opens its own slot.
        return new Node("Companion", RectShape.Of(0, 128))
        {
            new Image { spriteName = "Panel_Row" }, slot,
            new Button { onClick = { () => OnServantSlotButtonClicked(slot) } },
        }.With(parts);
    }

    private static Node Companion()
    {
        var name = new CompGUIViewEvolSetName();
        Node face = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 12, 2, 92, 92));
        return new("Servant", RectShape.Fill())
        {
            name, new CompGUIViewEvolSetBestChar { charGo = face },
            face,
            Kit.Label("Name", RectShape.Fill(114, 18, 10, 62), out name.nameText, _note with { Color = Kit.Ink }),
        };
    }

    private Node AwakenCall()
    {
        Node call = Kit.CallButton(
            "Awaken", RectShape.Of(0, 84), "icon/star-swirl/Gold", Str_UI_DragonDetail_Awaken,
            new Button { onClick = { OnAwakeningButtonClicked } }, ButtonLook.Violet);
        Image face = call.Get<Image>()!;
        // The two looks are chosen by these exact keys. Only the picture differs: a grey button
        // still takes the touch, and OnAwakeningButtonClicked then explains why it refuses.
        _awakenLook = new() { items = { ["Enable"] = Kit.Looks(face, "Button_Violet"), ["Disable"] = Kit.Looks(face, "Button_Grey") } };
        // Needs both the rarity and the last stage: a Legendary dragon with stages left does not
        // get this button, while an Epic one at its last stage does.
        return Only(
            static dragon => dragon.CharSubTableItem is { rarityId: RarityId.Epic or RarityId.Legendary, IsLastIndexInEvolutionSet: true },
            call.With(_awakenLook));
    }
}
