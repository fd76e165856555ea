/*
 * Builds sample rows for interface parts whose icons, labels and images have to be wired up by
 * hand. Parts is an iterator: it wires a part, yields its row, and only when asked for the next
 * one fills or refreshes the part just yielded. The caller should therefore put each row in place
 * before moving on, and run through to the end. The Row helper wraps a part and its looks in one
 * node.
 */
namespace ROzuredura;

internal static partial class ViewPages
{
    /// <summary>Whoever places these says himself what they show.</summary>
    private static IEnumerable<Node> Parts()
    {
        // The icon object must exist before the next line, which stores the picture in its
        // iconImage field.
        var attributes = new CompGUIAttributeGroup { mainAttributeIcon = new() };
        yield return Row(attributes, Kit.Picture("Main", Place(0), out attributes.mainAttributeIcon.iconImage).With(attributes.mainAttributeIcon));
        attributes.Collect(Young);
        attributes.Refresh();

        // One label for each state name, all filling the same space and each tied to a state item,
        // so the component can tell them apart by node.
        Node[] states = [.. Enum.GetNames<CompGUICharIconState.StateType>().Select(static name => Kit.Label(name, RectShape.Fill(), name, _words))];
        var owned = new CompGUICharIconState { stateItemArray = [.. states.Select(static state => new CompGUICharIconState.StateItem(state))] };
        yield return Row(owned, states);
        owned.Collect(Young);
        owned.Refresh();

        Node slot = Kit.Icon("Slot", Place(0), "Panel_Navy"), dragon = Kit.Icon("Dragon", Place(0), Young), padlock = Kit.Icon("Lock", Place(0), "icon/padlock/Silver");
        // The state is set to Lock up front, so the refresh after the yield works on the locked
        // look.
        var place = new CompGUIDeckElement { slotIcon = slot, charIcon = dragon, lockIcon = padlock, currentState = CompGUIDeckElement.StateType.Lock };
        yield return Row(place, slot, dragon, padlock);
        place.Refresh();

        Node cross = Kit.Icon("Cross", Place(0), "UI_Common_XIcon");
        var remover = new CompGUICharRemover { removeImage = cross };
        yield return Row(remover, cross);
        // Set only after the row has been handed out, like the refreshes of the other parts.
        remover.IsShow = true;

        Node chosen = Kit.Icon("Chosen", Place(40), "icon/check-mark/Leaf"), gift = Kit.Icon("Gift", Place(0), "icon/swap-bag/Gold");
        // The mark sits at 40, clear of the gift, which takes 0 to 34. The skill goes on the
        // gift's node and is then passed to the selector as the chosen one.
        var (selector, skill) = (new CompGUIAwakeningSkillSelector { selectMark = chosen }, new CompGUIAwakeningSkill());
        yield return Row(selector, gift.With(skill), chosen);
        selector.OnSkillSelected(skill);
        selector.Refresh();

        var lesson = new CompGUIRowSkillInfo { level = 3, skillName = "Warm Feet", desc = "Walks on embers." };
        yield return Row(
            lesson, Kit.Label("Name", RectShape.Fill(0, 0, 160, 0), out lesson.skillLevelAndNameText, _words),
            Kit.Label("Desc", RectShape.Fill(170, 0, 0, 0), out lesson.skillDescText, _words));
        lesson.Refresh();

        // The same image object is held by the part and placed in the Bar node below, so what the
        // part does to it shows in the bar.
        var growth = new CompGUIProgressUpDirector { progressImage = new() { spriteName = "Bar_Gold", fillKind = FillKind.Horizontal } };
        yield return Row(
            growth, Kit.Label("Level", RectShape.Fill(0, 0, 220, 0), out growth.levelText, _words),
            new Node("Bar", RectShape.Fill(110, 8, 80, 8)) { growth.progressImage }, Kit.Label("Exp", RectShape.Fill(256, 0, 0, 0), out growth.expText, _words));

        Node choice = Kit.Dropdown("Choice", RectShape.At(1, 0.5f, 0, 8, 132, 44), out Dropdown dropdown, out Text caption);
        // The caption text comes back separately from the dropdown and has to be joined to it by
        // hand.
        dropdown.caption = caption;
        yield return Row(new CompGUIAttributeDropdown { dropdown = dropdown }, choice);
    }

    private static RectShape Place(float p_X) => RectShape.At(0, 0.5f, p_X, 0, 34, 34);

    /// <summary>
    /// Names the row after the part's runtime type. The part sits on the Face node itself and the
    /// looks are added to that node.
    /// </summary>
    private static Node Row(Component p_Part, params ReadOnlySpan<Node> p_Looks) =>
        Row(p_Part.GetType().Name, new Node("Face", RectShape.Fill(12, 20, 8, 2)) { p_Part }.With(p_Looks));
}
