/*
 * Lays three rows of places over each other: shut ones, open ones and dragons. Create makes one
 * group for each row and gives the same groups to o_Team and to the layers, so whatever o_Team
 * fills appears in the strip.
 */
namespace ROzuredura;

/// <summary>The places of a team side by side, with whoever is in it.</summary>
internal static class TeamStrip
{
    public static Node Create(string p_Name, RectShape p_Rect, out CompGUITeamPreset o_Team, float p_Size = 100)
    {
        CompElementGroup shut = Places(() => Place("icon/padlock/Silver", p_Size)), open = Places(() => Place("icon/plus/Silver", p_Size)),
            dragons = Places(() => Kit.PortraitOfViews("Dragon", RectShape.Of(p_Size, p_Size)));
        o_Team = new() { lockIconGroup = shut, openIconGroup = open, charIconGroup = dragons };
        return new(p_Name, p_Rect) { o_Team, Layer(shut), Layer(open), Layer(dragons) };
    }

    private static CompElementGroup Places(Func<Node> p_Template) => new() { template = p_Template };

    private static Node Layer(CompElementGroup p_Group) => new("Places", RectShape.Fill()) { new HorizontalList { spacing = 10, align = Align.Center }, p_Group };

    /// <summary>
    /// The sign takes 0.4 of the place and so follows its size: 40 in a place of 100.
    /// </summary>
    private static Node Place(string p_Sprite, float p_Size) => new("Place", RectShape.Of(p_Size, p_Size))
    {
        new Image { spriteName = "Panel_Inset", catchesTouches = false }, Kit.Icon("Sign", RectShape.Of(p_Size * 0.4f, p_Size * 0.4f), p_Sprite),
    };
}
