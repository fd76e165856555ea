/*
 * Builds the nodes of a team strip and returns them together with the CompGUITeamPreset that
 * drives them. Three equally placed rows lie over each other, so with 6 places, 5 of them open,
 * and 2 dragons, one sees two faces, three free places and one locked place. Pressing the strip or
 * its edit button runs the same action.
 */
namespace ROzuredura;

public sealed partial class CompGUITeamPreset
{
    /// <summary>Who goes into battle: faces over free places over locked ones, and the way to change them.</summary>
    internal static Node Strip(RectShape p_Rect, out CompGUITeamPreset p_Team, Action p_OnEdit, float p_Size = 70)
    {
        var rows = new CompElementGroup[3];
        // Sits inside the edit button and is also the preset's emptyTarget, so Refresh switches it
        // on only while the team has no dragons.
        Node empty = Kit.GuideTarget("EmptyTeam");
        Node edit = Kit.WordButton("Edit", RectShape.At(1, 0.5f, -14, 0, 168, 66), Str_UI_TeamEdit_Edit, p_OnEdit, ButtonLook.Blue, 24)
            .With(Kit.GuideTarget("TeamChange"), empty);
        var strip = new Node("Team", p_Rect)
        {
            new Image { spriteName = "Panel_RowDark" }, new Button { onClick = { p_OnEdit } },
            Row("Locked", 0, () => Place(p_Size, "icon/padlock/Silver")), Row("Free", 1, () => Place(p_Size, "Button_Plus")),
            Row("Dragons", 2, () => Kit.PortraitOfViews("Dragon", RectShape.Of(p_Size, p_Size))), edit,
        };
        Node weaker = Kit.Panel("Weaker", RectShape.At(1, 1, -10, 22, 300, 36), "Pill").With(
            Kit.Localized("Words", RectShape.Fill(16, 2, 16, 4), Str_UI_TeamEdit_Weaker, Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 13 }));
        strip.Add(weaker);
        // Must follow the strip's initializer, because the Row calls in there are what fill the
        // array.
        strip.Add(p_Team = new() { weakerGo = weaker, lockIconGroup = rows[0], openIconGroup = rows[1], charIconGroup = rows[2], emptyTarget = empty });
        return strip;

        // Rows must keep the same spacing and element size, or the places no longer cover each
        // other.
        Node Row(string p_Name, int p_Index, Func<Node> p_Template) => new(p_Name, RectShape.Fill(16, 0, 190, 0))
        {
            new HorizontalList { spacing = 8, align = Align.Left }, (rows[p_Index] = new CompElementGroup { template = p_Template }),
        };
    }

    private static Node Place(float p_Size, string p_Icon) => new("Place", RectShape.Of(p_Size, p_Size))
    {
        new Image { spriteName = "Panel_Navy", catchesTouches = false }, Kit.Icon("Sign", RectShape.Of(p_Size * 0.42f, p_Size * 0.42f), p_Icon),
    };
}
