/*
 * Builds the pop for one companion slot and the pop in which a companion is chosen. ServantSlotPop
 * shows either the bound companion with its gift of stats or an invitation, and the invitation
 * opens the second pop. That one fills a scrolling list from CandidateRow, whose button asks to
 * bind the dragon of its row. Both pops are stored in fields, through which click handlers reach
 * them at the time of the touch.
 */
namespace ROzuredura;

/// <summary>Inviting a companion, and what the bond is worth.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private Node ServantSlotPop()
    {
        var slot = new CompGUIViewServantSlot();
        var best = new CompGUIViewEvolSetBestChar();
        var name = new CompGUIViewEvolSetName();
        var enhance = new Button();
        enhance.onClick.Add(OnServantSlotEnhanceButtonClicked);
        Node face = best.charGo = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 14, 2, 112, 112));
        Node servant = slot.evolSetGo = new("Servant", RectShape.Of(0, 140))
        {
            new Image { spriteName = "Panel_Row" }, best, name, face,
            Kit.Label("Name", RectShape.Fill(140, 10, 220, 16), out name.nameText, _name),
            ServantButtons(slot),
        };
        // The lambda reads popServantSelect when it is touched, not now. The field is still unset
        // at this point, because Build calls ServantSelectPop after this method.
        Node gift = Gift(out slot.resultStatGroup), nobody = new("Nobody", RectShape.Of(0, 150))
        {
            new Image { spriteName = "Panel_Row" },
            Kit.Localized("Words", RectShape.Fill(24, 8, 270, 16), "Str_UI_DragonDetail_InviteWords", _note with { Wraps = true }),
            Kit.Button("Invite", RectShape.At(1, 0.5f, -16, 2, 230, 84), () => popServantSelect!.SetActive(true))
                .With(Words("Str_UI_DragonDetailServantSlot_BindButton", 25)),
        };
        Node button = Kit.CostButton(
            "Enhance", RectShape.At(1, 0.5f, 0, 0, 230, 84), enhance, "Str_UI_DragonDetail_Enhance",
            out slot.costAssetGroup);
        Image look = button.Get<Image>()!;
        // Max hides the button and so needs no sprite. The other two states both show it and name
        // a sprite, so that green returns after grey. In NeedMaxUpgrade the button is grey but
        // still present, and its handler stays attached.
        slot.enhanceStateGroup = new()
        {
            items =
            {
                ["Max"] = new() { { button, false } },
                ["Normal"] = new() { { button, true }, { look, "Button_Green" } },
                ["NeedMaxUpgrade"] = new() { { button, true }, { look, "Button_Grey" } },
            },
        };
        slot.equipState = new() { { servant, true }, { gift, true }, { nobody, false } };
        // An open and a locked slot look the same in this pop: the invitation replaces companion
        // and gift. They share one map object, so a difference between them would need a second
        // map. The Bond row is in neither map and stays visible in every state.
        slot.openState = slot.lockState = new() { { servant, false }, { gift, false }, { nobody, true } };
        return popServantSlot = Kit.Pop(
            "ServantSlotPop", "Str_UI_DragonDetail_Companion", servant, nobody, gift, new Node("Bond", RectShape.Of(0, 90))
        {
            Kit.LevelRing(RectShape.At(0, 0.5f, 6, 0, 76, 76), out _, out slot.levelText),
            Kit.Localized("Name", RectShape.At(0, 0.5f, 96, 16, 200, 34), "Str_UI_DragonDetail_Bond", _name),
            Kit.Label("Value", RectShape.At(0, 0.5f, 96, -18, 200, 32), out slot.multiplyValueText, _note with { Color = Color.Of(0x2F8F4E) }),
            button,
        }).With(slot, slot.enhanceStateGroup, new CompDataEventListenerServantSlot());
    }

    /// <summary>
    /// The list divides the height between the two buttons, which is why they have no size
    /// themselves: 120 less a spacing of 6 leaves 57 for each. Visit passes the slot on so that the
    /// handler knows whom to visit, while Part relies on no argument.
    /// </summary>
    private Node ServantButtons(CompGUIViewServantSlot p_Slot) => new("Buttons", RectShape.At(1, 0.5f, -14, 2, 200, 120))
    {
        new VerticalList { spacing = 6, sharesLength = true, fillsAcross = true },
        Kit.Button("Visit", RectShape.Of(0, 0), () => OnServantButtonClicked(p_Slot), look: ButtonLook.Blue)
            .With(Words("Str_UI_DragonDetail_Visit", 22)),
        Kit.Button("Part", RectShape.Of(0, 0), OnUnbindButtonClicked, look: ButtonLook.Red)
            .With(Words("Str_UI_DragonDetailServantSlot_PopupReleaseButton", 22)),
    };

    /// <summary>What the companion adds to its master.</summary>
    private static Node Gift(out CompGUIStatGroup o_Group)
    {
        var lines = new Node("Gift", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new GridList { cellSize = new(266, 34), columns = 2, padding = new(22, 12, 22, 12), spacing = new(16, 0), fitsContent = true },
        };
        o_Group = new CompGUIStatGroup
        {
            hideZeroStat = true,
            compGUIStatArray = [.. StatLines.Select(static type => new CompGUIStat { statType = type, format = StatFormat(type), multiply = type > StatType.Hp ? 100 : 1 })],
        };
        // A line carries its own stat object, and the whole group is attached to the panel
        // afterwards. With hideZeroStat set, stats that the companion does not raise take no line.
        foreach (CompGUIStat stat in o_Group.compGUIStatArray)
            lines.Add(Kit.Line($"{stat.statType}", $"Str_Stat_{stat.statType}", out stat.statValueText, 266).With(stat));
        return lines.With(o_Group);
    }

    private Node ServantSelectPop()
    {
        // The group goes into the stack inside the scroll area, and the view on the pop refers to
        // it. The candidates thus appear as rows of the list, although the view itself sits
        // further up.
        var candidates = new CompElementGroup { template = CandidateRow };
        Node list = Kit.Stack("List", 10, new(4, 4, 14, 4));
        list.Add(candidates);
        return popServantSelect = Kit.Pop("ServantSelectPop", "Str_UI_DragonDetailServantSelect_PopupConfirmTitle",
            new Node("Candidates", RectShape.Of(0, 620)) { Kit.Scroll(RectShape.Fill(), list, out _) }).With(
                new CompGUIViewBindableEvolSetGroup { elementGroup = candidates });
    }

    private Node CandidateRow()
    {
        var best = new CompGUIViewEvolSetBestChar();
        var name = new CompGUIViewEvolSetName();
        var power = new CompGUIViewEvolSetPowerAmount();
        var state = new CompGUIViewEvolSetBindState();
        // Belongs to this row alone. It is added to the row and captured by the button, so
        // OnBindButtonClicked receives the one for the candidate that was touched.
        var deliver = new CompGUIDeliver();
        Node face = best.charGo = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 12, 2, 88, 88));
        Node invite = Kit.Button("Invite", RectShape.At(1, 0.5f, -14, 2, 180, 76), () => OnBindButtonClicked(deliver))
            .With(Words("Str_UI_DragonDetailServantSlot_BindButton", 22));
        Image look = invite.Get<Image>()!;
        state.bindableState = new() { { look, "Button_Green" } };
        // A dragon that already has a master or servants gets a grey button. Only the sprite
        // differs: the button stays in place and a touch still reaches OnBindButtonClicked.
        state.hasMasterState = state.hasServantState = new() { { look, "Button_Grey" } };
        return new("Candidate", RectShape.Of(0, 112))
        {
            new Image { spriteName = "Panel_Row" }, best, name, power, state, deliver, face, invite,
            Kit.Label("Name", RectShape.Fill(114, 18, 206, 58), out name.nameText, _name),
            Kit.Icon("Sign", RectShape.At(0, 0, 112, 18, 30, 30), "Damage"),
            Kit.Label("Power", RectShape.Fill(148, 56, 206, 18), out power.powerAmountText, _note),
        };
    }
}
