/*
 * Builds a row of tabs from pairs of sprite and string id. Create makes a node for each pair,
 * hands the nodes to a CompElementGroup and that to the CompGUITabGroup, which the caller gets
 * back to listen for the choice. Tab draws one of them with a lit layer for its chosen state.
 */
namespace ROzuredura;

/// <summary>Tabs inside a guild screen: a sign and a word each.</summary>
internal static class GuildTabRow
{
    public static Node Create(RectShape p_Rect, out CompGUITabGroup o_Group, params ReadOnlySpan<(string Sprite, string StrId)> p_Tabs)
    {
        List<Node> tabs = [];
        // Keeps the order given, which the caller relies on when it turns a tab's index into a
        // list.
        foreach ((string sprite, string strId) in p_Tabs) tabs.Add(Tab(sprite, strId));
        // The same nodes go to this group and into the tree below, so what the group switches is
        // what the player sees.
        var buttons = new CompElementGroup { elements = tabs };
        o_Group = new CompGUITabGroup { compTabButtonGroup = buttons };
        return new Node("Tabs", p_Rect) { new HorizontalList { sharesLength = true, fillsAcross = true, spacing = 6 }, buttons, o_Group }.With([.. tabs]);
    }

    private static Node Tab(string p_Sprite, string p_StrId)
    {
        // Lies over the violet ground and is switched by the two states. Its image does not catch
        // touches, so the tab's button still gets them.
        Node lit = new("Lit", RectShape.Fill()) { new Image { spriteName = "Button_Gold", catchesTouches = false } };
        // White leaves the tab's colours as they are while the button is disabled.
        var button = new Button { disabledColor = Color.White };
        return new("Tab", RectShape.Of(100, 62))
        {
            new Image { spriteName = "Button_Violet" }, button, lit,
            new CompGUITabButton { button = button, enableState = new() { { lit, true } }, disableState = new() { { lit, false } } },
            Kit.Icon("Sign", RectShape.At(0, 0.5f, 9, 4, 38, 38), p_Sprite),
            Kit.Localized("Name", RectShape.Fill(48, 4, 12, 12), p_StrId, Kit.LabelStyle with { Size = 21, Wraps = false, SmallestSize = 12 }),
        };
    }
}
