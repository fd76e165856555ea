/*
 * Builds the row of league tabs with one narrower tab at its end for newcomers. Build runs through
 * the crests and treats those that have a matching name as leagues; the one left over gets its
 * icon only. The tabs' buttons are created without an action here.
 */
namespace ROzuredura;

/// <summary>The leagues and, as an egg, the list of newcomers. A small arrow marks the player's own.</summary>
internal static class LeagueTabs
{
    private const float NewcomerWidth = 78;

    /// <summary>
    /// One entry more than there are league names, so three names make the last crest the
    /// newcomers' tab.
    /// </summary>
    private static readonly string[] _crests = ["UI_League_Crown", "UI_League_Trophy", "UI_League_Shield", "icon/dinosaur-egg/Leaf"];

    public static Node Build(RectShape p_Rect, int p_Selected, int p_Own, params ReadOnlySpan<string> p_NameIds)
    {
        var tabs = new Node("Tabs", p_Rect) { new HorizontalList { fillsAcross = true, spacing = 6 } };
        // Each league tab gives up 6 for the gap after it. With a width of 600 and three names
        // that is 522 / 3 - 6 = 168, and 3 * 168 + 3 * 6 + 78 is 600 again. The shape needs a
        // fixed width, as SizeDelta is read as the full width.
        float width = (p_Rect.SizeDelta.X - NewcomerWidth) / p_NameIds.Length - 6;
        for (int i = 0; i < _crests.Length; i++)
        {
            bool isLeague = i < p_NameIds.Length;
            var tab = new Node("Tab", RectShape.Of(isLeague ? width : NewcomerWidth, 62))
            {
                new Image { spriteName = i == p_Selected ? "Button_Gold" : "Button_Violet" }, new Button(),
                Kit.Icon("Crest", isLeague ? RectShape.At(0, 0.5f, 7, 5, 42, 42) : RectShape.At(0.5f, 0.5f, 0, 5, 46, 46), _crests[i]),
            };
            if (isLeague) tab.Add(Kit.Localized("Name", RectShape.Fill(48, 4, 8, 12), p_NameIds[i],
                Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 12 }));
            // Independent of the selection, so a player's own tab keeps its arrow while another
            // one is golden.
            if (i == p_Own) tab.Add(Kit.Icon("Own", RectShape.At(0.5f, 1, 0, 19, 28, 28), "icon/plain-arrow/Leaf", 0).With(Kit.Bounce(new(0, -7))));
            tabs.Add(tab);
        }
        return tabs;
    }
}
