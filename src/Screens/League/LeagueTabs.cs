/*
 * Builds the bar of league tabs and the buttons that turn between the groups of a league. Create
 * pairs the contents with the leagues of the table by position, and the tab group it gives out
 * holds the buttons in that same order. Groups is independent of it and yields nodes to be set
 * into a row of page buttons.
 */
namespace ROzuredura;

/// <summary>One tab for each league and, as an egg, one for the newcomers.</summary>
internal static class LeagueTabs
{
    private const float NewcomerWidth = 78;

    public static Node Create(RectShape p_Rect, out CompGUITabGroup o_Tabs, params ReadOnlySpan<Node> p_Contents)
    {
        SubTableItem_RankingPVPLeague[] leagues = [.. JTableManager.RootTable!.Get_SubTable<SubTable_RankingPVPLeague>().tableItem_Dic.Values];
        // One content more than there are leagues is the sign for the newcomers' tab.
        bool hasNewcomers = p_Contents.Length > leagues.Length;
        // Each tab gives up 6 for the gap after it. With a width of 672, four leagues and
        // newcomers: (672 - 78) / 4 - 6 = 142.5, and 4 x 142.5 + 4 x 6 + 78 is 672 again.
        float width = (p_Rect.SizeDelta.X - (hasNewcomers ? NewcomerWidth : 0)) / leagues.Length - 6;
        List<Node> buttons = [];
        // buttons.Count is read before the new tab is added, so it is the league's own index.
        // Fewer contents than leagues would end in an index error.
        foreach (SubTableItem_RankingPVPLeague league in leagues)
            buttons.Add(Tab(width, p_Contents[buttons.Count], Kit.Icon("Crest", RectShape.At(0, 0.5f, 7, 5, 42, 42), league.leagueIconSpriteName))
                .With(Kit.Localized("Name", RectShape.Fill(48, 4, 8, 12), league.strId_Name,
                    Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 12 })));
        if (hasNewcomers) buttons.Add(Tab(NewcomerWidth, p_Contents[^1],
            Kit.Icon("Crest", RectShape.At(0.5f, 0.5f, 0, 5, 46, 46), "icon/dinosaur-egg/Leaf")));
        return new Node("Tabs", p_Rect)
        {
            new HorizontalList { fillsAcross = true, spacing = 6 },
            (o_Tabs = new() { compTabButtonGroup = new() { elements = buttons } }),
        }.With([.. buttons]);
    }

    /// <summary>Stand beside the pages of a league that has more than one group.</summary>
    public static Node[] Groups(int p_LeagueIndex, Action<int> p_OnTurn, List<Text> p_Names)
    {
        if (LeagueRows.At(p_LeagueIndex).groupCount <= 1) return [];
        Node name = Kit.Label("Group", RectShape.Of(120, 44), out Text text, Kit.LabelStyle with { Size = 22, Wraps = false, SmallestSize = 13 });
        // The caller fills in the group's name later through this list; a league with one group
        // adds nothing to it.
        p_Names.Add(text);
        return
        [
            CompGUIUserRankPages.Turn("PreviousGroup", -90, new() { onClick = { () => p_OnTurn(-1) } }), name,
            CompGUIUserRankPages.Turn("NextGroup", 90, new() { onClick = { () => p_OnTurn(1) } }), new("Gap", RectShape.Of(30, 0)),
        ];
    }

    private static Node Tab(float p_Width, Node p_Content, Node p_Crest)
    {
        // Both looks change the sprite of this one image.
        Image face = new() { spriteName = "Button_Violet" };
        Button button = new() { disabledColor = Color.White };
        return new("Tab", RectShape.Of(p_Width, 62))
        {
            face, button, p_Crest,
            new CompGUITabButton
            {
                button = button, content = p_Content, enableState = Kit.Looks(face, "Button_Gold"), disableState = Kit.Looks(face, "Button_Violet"),
            },
        };
    }
}
