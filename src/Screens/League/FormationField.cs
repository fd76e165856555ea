/*
 * Builds the node tree in which a player leafs through formations for his teams. Create_Pair makes
 * one team node per preset id and puts its selector into the caller's list; Create ties the slots,
 * dragons and marks of one team to a single formation and a single selector, and Turn makes the
 * arrows that call it. No team is filled in here: the selectors wait until they are given a
 * preset, as LeagueTeams.Show does.
 */
namespace ROzuredura;

/// <summary>A team on a small field, with the formations to leaf through.</summary>
internal static class FormationField
{
    /// <summary>
    /// Shrinks only the places of slots and dragons; flag, arrows and marks keep their size.
    /// </summary>
    private const float Scale = 0.92f;

    /// <summary>A player's two teams, side by side.</summary>
    public static Node Create_Pair(string[] p_TeamPresetIds, Action<string> p_OnEdit, List<CompGUIFormationSelector> p_Selectors)
    {
        var pair = new Node("Fields", RectShape.Of(592, 330));
        foreach ((int i, string id) in p_TeamPresetIds.Index())
        {
            // The index is also the horizontal anchor: 0 sets a team at the left edge, 1 at the
            // right. Two widths of 290 leave a gap of 12 in the 592, so there is no room for a
            // third id.
            pair.Add(Create(i + 1, RectShape.At(i, 0.5f, 0, 0, 290, 330), () => p_OnEdit(id), out CompGUIFormationSelector selector));
            // Keeps the order of the ids, on which LeagueTeams.Save_Formations relies when it
            // pairs both lists by index.
            p_Selectors.Add(selector);
        }
        return pair;
    }

    private static Node Create(int p_Number, RectShape p_Rect, Action p_OnEdit, out CompGUIFormationSelector o_Selector)
    {
        CompElementGroup slots = new() { template = static () => Kit.Panel("Slot", RectShape.Of(88, 88), "Round_Dark") },
            dragons = new() { template = static () => Kit.PortraitOfViews("Dragon", RectShape.Of(84, 84)) },
            marks = new() { template = static () => Kit.Panel("Mark", RectShape.Of(14, 14), "Round_Dark") };
        Node field = new("Places", RectShape.Of(10, 10)) { new Node("Slots", RectShape.Of(10, 10)) { slots }, new Node("Dragons", RectShape.Of(10, 10)) { dragons } };
        field.LocalScale = new(Scale, Scale, 1);
        CompGUIFormation formation = new() { slotGroup = slots, charGroup = dragons, usePlayerData = true };
        Node selected = Kit.Panel("Selected", RectShape.Of(20, 20), "Round_Gold");
        CompGUIFormationSelector selector = o_Selector = new() { compIndexGroup = marks, selectedIndexGo = selected, compGUIFormation = formation };
        return new("Team", p_Rect)
        {
            selector, formation, new Image { spriteName = "Panel_Navy" }, field, selected,
            new Node("Flag", RectShape.At(0, 1, 14, 10, 96, 36))
            {
                new Image { spriteName = p_Number == 1 ? "Button_Red" : "Button_Blue", catchesTouches = false },
                Kit.Label("Number", RectShape.Fill(0, 0, 0, 5), StringUtil.Get_Roman(p_Number), Kit.TitleStyle with { Size = 22 }),
            },
            Kit.SignButton("Edit", RectShape.At(1, 1, -8, 14, 64, 56), "icon/pencil/Silver", p_OnEdit, ButtonLook.Violet, 32),
            Turn("Previous", 0, -90, selector.Prev), Turn("Next", 1, 90, selector.Next),
            new Node("Marks", RectShape.Band(0, 22, 20, 70)) { new HorizontalList { spacing = 12, align = Align.Center }, marks },
        };
    }

    /// <summary>
    /// p_Side must be exactly 0 or 1: it is the anchor and also picks the inset, 10 inwards from
    /// the left or -10 from the right.
    /// </summary>
    private static Node Turn(string p_Name, float p_Side, float p_Angle, Action p_OnClick) =>
        new(p_Name, RectShape.At(p_Side, 0, p_Side == 0 ? 10 : -10, 10, 58, 46))
    {
        new Image { spriteName = "Button_Violet" }, new Button { onClick = { p_OnClick } },
        Kit.Icon("Arrow", RectShape.At(0.5f, 0.5f, 0, 3, 26, 26), "icon/plain-arrow/Silver", p_Angle),
    };
}
