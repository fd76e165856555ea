/*
 * Builds two popups for companions: one shows the bound companion, or an invitation, together with
 * the bond, and the other lists candidates. The slot view ties the first together: the builders
 * fill its texts, cost, stat group and states, and ServantSlotPop attaches it last. An invitation
 * opens the second popup. Which parts and answers are seen is left to state objects, so all of
 * them are built at once.
 */
namespace ROzuredura;

/// <summary>Inviting a companion, and what the bond is worth.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private Node ServantSlotPop()
    {
        var slot = new CompGUIViewServantSlot();
        // Bond has to run before With below, since it is what fills slot.enhanceStateGroup; Gift
        // likewise fills resultStatGroup, and Servant needs the slot for its Visit button.
        Node servant = slot.evolSetGo = Servant(slot), gift = Gift(out slot.resultStatGroup), nobody = Nobody(), bond = Bond(slot);
        Node[] parts = [servant, gift, nobody];
        // Each state picks from the same three parts: equipped names servant and gift, while open
        // and locked share a state that names nobody. Bond is not in the list, so these states
        // leave it alone.
        slot.equipState = Kit.Only(parts, servant, gift);
        slot.openState = slot.lockState = Kit.Only(parts, nobody);
        return popServantSlot = Kit.Pop("ServantSlotPop", Str_UI_DragonDetail_Companion, servant, nobody, gift, bond)
            .With(slot, slot.enhanceStateGroup!);
    }

    private Node Servant(CompGUIViewServantSlot p_Slot)
    {
        var name = new CompGUIViewEvolSetName();
        Node face = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 14, 2, 112, 112));
        return new("Servant", RectShape.Of(0, 140))
        {
            new Image { spriteName = "Panel_Row" }, name, new CompGUIViewEvolSetBestChar { charGo = face },
            face,
            Kit.Label("Name", RectShape.Fill(140, 10, 220, 16), out name.nameText, _name),
            new Node("Buttons", RectShape.At(1, 0.5f, -14, 2, 200, 120))
            {
                new VerticalList { spacing = 6, sharesLength = true, fillsAcross = true },
                Kit.WordButton("Visit", RectShape.Of(0, 0), Str_UI_DragonDetail_Visit, () => OnServantButtonClicked(p_Slot), ButtonLook.Blue, 22),
                Kit.WordButton(
                    "Part", RectShape.Of(0, 0), Str_UI_DragonDetailServantSlot_PopupReleaseButton, OnUnbindButtonClicked, ButtonLook.Red, 22),
            },
        };
    }

    /// <summary>
    /// Pops builds the selection popup after this one, so the lambda reads popServantSelect at the
    /// click; read here, it would be null.
    /// </summary>
    private Node Nobody() => new("Nobody", RectShape.Of(0, 150))
    {
        new Image { spriteName = "Panel_Row" },
        Kit.Localized("Words", RectShape.Fill(24, 8, 270, 16), Str_UI_DragonDetail_InviteWords, _note with { Wraps = true }),
        Kit.WordButton(
            "Invite", RectShape.At(1, 0.5f, -16, 2, 230, 84), Str_UI_DragonDetailServantSlot_BindButton, () => popServantSelect!.SetActive(true))
            .With(Kit.GuideTarget("ChooseCompanion")),
    };

    /// <summary>What the companion adds to its master.</summary>
    private static Node Gift(out CompGUIStatGroup o_Group)
    {
        var lines = new Node("Gift", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new GridList { cellSize = new(256, 34), columns = 2, padding = new(20, 12, 20, 12), spacing = new(34, 0), fitsContent = true },
        };
        List<CompGUIStat> stats = [];
        foreach (StatType type in StatLines)
        {
            (string format, int multiply) = StatFormat(type);
            // The stat joins the list before its line is made, as stats[^1] then means this very
            // entry: Line writes its text field there, and the same object goes onto the line.
            stats.Add(new CompGUIStat { statType = type, format = format, multiply = multiply });
            lines.Add(Kit.Line($"{type}", $"Str_Stat_{type}", out stats[^1].statValueText, 256).With(stats[^1]));
        }
        return lines.With(o_Group = new CompGUIStatGroup { hideZeroStat = true, compGUIStatArray = [.. stats] });
    }

    /// <summary>How close the two are, and what brings them closer.</summary>
    private Node Bond(CompGUIViewServantSlot p_Slot)
    {
        Node deepen = Kit.CostButton(
            "Enhance", RectShape.At(1, 0.5f, 0, 0, 230, 84), new Button { onClick = { OnServantSlotEnhanceButtonClicked } },
            Str_UI_DragonDetail_Enhance, out p_Slot.costAssetGroup);
        Image face = deepen.Get<Image>()!;
        // Normal and NeedMaxUpgrade both switch the button on again, because Max may have hidden
        // it before: a dragon with a full bond, followed by one without, would otherwise show no
        // button.
        p_Slot.enhanceStateGroup = new()
        {
            items =
            {
                ["Max"] = new() { { deepen, false } },
                ["Normal"] = new() { { deepen, true }, { face, "Button_Green" } },
                ["NeedMaxUpgrade"] = new() { { deepen, true }, { face, "Button_Grey" } },
            },
        };
        return new("Bond", RectShape.Of(0, 90))
        {
            Kit.LevelRing(RectShape.At(0, 0.5f, 6, 0, 76, 76), out _, out p_Slot.levelText),
            Kit.Localized("Name", RectShape.At(0, 0.5f, 96, 16, 200, 34), Str_UI_DragonDetail_Bond, _name),
            Kit.Label("Value", RectShape.At(0, 0.5f, 96, -18, 200, 32), out p_Slot.multiplyValueText, _note with { Color = _gain }),
            deepen,
        };
    }

    private Node ServantSelectPop()
    {
        var candidates = new CompElementGroup { template = Candidate };
        Node list = Kit.Stack("List", 10, new(4, 4, 14, 4)).With(candidates);
        return popServantSelect = Kit.Pop("ServantSelectPop", Str_UI_DragonDetailServantSelect_PopupConfirmTitle,
            new Node("Candidates", RectShape.Of(0, 620)) { Kit.Scroll(RectShape.Fill(), list, out _) })
            .With(new CompGUIViewBindableEvolSetGroup { elementGroup = candidates });
    }

    private Node Candidate()
    {
        var name = new CompGUIViewEvolSetName();
        var power = new CompGUIViewEvolSetPowerAmount();
        // Made anew with each row and captured by its button, so a click reports the candidate of
        // that row and no other.
        var deliver = new CompGUIDeliver();
        Node face = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 12, 2, 88, 88));
        Node invite = Kit.WordButton(
            "Invite", Place(), Str_UI_DragonDetailServantSlot_BindButton, () => OnBindButtonClicked(deliver), size: 22).With(Kit.GuideTarget("BindCompanion"));
        Node serves = Reason("Serves", Str_UI_DragonDetailServantSelect_FailInsertTeamAlreadyBind);
        Node leads = Reason("Leads", Str_UI_DragonDetailServantSelect_FailServantHasServant);
        // The three answers share one place, and each bind state names a single one: invite if
        // bindable, serves if the line has a master, leads if it has a companion itself.
        Node[] answers = [invite, serves, leads];
        return new Node("Candidate", RectShape.Of(0, 112))
        {
            new Image { spriteName = "Panel_Row" }, name, power, deliver, new CompGUIViewEvolSetBestChar { charGo = face },
            new CompGUIViewEvolSetBindState
            {
                bindableState = Kit.Only(answers, invite), hasMasterState = Kit.Only(answers, serves), hasServantState = Kit.Only(answers, leads),
            },
            face,
            Kit.Label("Name", RectShape.Fill(114, 18, 206, 58), out name.nameText, _name),
            Kit.Icon("Sign", RectShape.At(0, 0, 112, 18, 30, 30), "Damage"),
            Kit.Label("Power", RectShape.Fill(148, 56, 206, 18), out power.powerAmountText, _note),
        }.With(answers);

        // Gives a new shape at each call, because a RectShape can be changed in place, as
        // Divide_Screen does; one shared by three nodes would tie them together.
        static RectShape Place() => RectShape.At(1, 0.5f, -14, 2, 180, 76);

        static Node Reason(string name, string strId) => Kit.Localized(name, Place(), strId, _note with { Size = 18, AlignX = 0.5f, Wraps = true });
    }
}
