/*
 * Builds the last season pop: a card with the player's own result above three league tabs, each
 * with its own ranking page. Clicks on the group arrows go to ChangeGroup, and clicks on a ranked
 * player go to the handler that is passed in.
 */
namespace ROzuredura;

public sealed partial class CompGUIPrevSeasonInfo
{
    internal static Node Create(string p_Name, Action<CompGUIUserRankItem> p_OnClicked)
    {
        // The pages need a handler for info before info can exist, as it requires the tabs made
        // from those pages. The lambda captures the variable and not its value, so a click after
        // the assignment below finds the component.
        CompGUIPrevSeasonInfo info = null!;
        List<Text> groups = [];
        Node[] pages = new Node[3];
        for (int i = 0; i < pages.Length; i++)
            pages[i] = CompGUIUserRankPages.Create("Ranking", RectShape.Fill(6, 74, 6, 8), () => CompGUIUserRankItem.Row(RankingKind.Points, p_OnClicked, true),
                out _, LeagueTabs.Groups(i, add => info.ChangeGroup(add), groups));
        Node tabs = LeagueTabs.Create(RectShape.At(0.5f, 1, 0, -6, 580, 62), out CompGUITabGroup group, pages);
        // This is the list that the loop handed to each page's group bar, so Refresh can write the
        // group number into all of them.
        info = new() { tabGroup = group, groupNumText = groups };
        TextStyle note = Kit.LabelStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 13 };
        Node card = new("Card", RectShape.Of(592, 116))
        {
            new Image { spriteName = "Panel_Navy" }, Kit.Picture("Crest", RectShape.At(0, 0.5f, 12, 2, 96, 96), out info.leagueIconImage),
            Kit.Label("League", RectShape.At(0, 1, 122, -12, 270, 40), out info.leagueNameText, Kit.TitleStyle with { Size = 28, AlignX = 0 }),
            Kit.Label("Record", RectShape.At(0, 0, 122, 16, 270, 34), out info.recordText, note),
            Kit.Label("Rank", RectShape.At(1, 1, -20, -10, 170, 54), out info.rankNumText, Kit.GloryStyle with { Size = 44, AlignX = 1 }),
            Kit.Label("Points", RectShape.At(1, 0, -20, 14, 170, 32), out info.winPointText, note with { AlignX = 1, Color = Color.Of(0xFFE9A0) }),
        };
        return Kit.Pop(p_Name, Str_UI_League_LastSeason, card, new Node("Rankings", RectShape.Of(592, 640))
        {
            new Image { spriteName = "Panel_Navy" }, tabs,
        }.With(pages)).With(info);
    }
}
