/*
 * Builds a hall of fame as a pop that starts closed, with a title, a door to the other hall, a
 * wall of portraits and buttons to turn its pages. Create makes the page component and the
 * portrait group first and then wires them into the tree. Rows arrive later, when Show_Hall
 * activates the pop and hands them to the pages. In a portrait, CompGUIUserRankItem takes care of
 * the texts and LeadDragon of the model.
 */
namespace ROzuredura;

/// <summary>Golden portraits of those who were first most often, three in a row. A door leads to the other hall.</summary>
internal static class FameHall
{
    /// <summary>
    /// Three portraits and two gaps take 3 * 208 + 2 * 22 = 668 of the wall's 680.
    /// </summary>
    private const float Width = 208;

    /// <param name="p_TellsGraduation">For those who have been newcomers themselves.</param>
    public static Node Create(
        string p_Name, string p_TitleId, string p_OtherIcon, Action p_OnOther, Action<CompGUIUserRankItem> p_OnClicked, bool p_TellsGraduation = false)
    {
        Node scene = Kit.Scene("Scene_Chapel", out _);
        // The template is a function because a portrait needs nodes and components of its own; one
        // shared node could not stand in several places.
        CompElementGroup frames = new() { template = () => Frame(p_OnClicked, p_TellsGraduation) };
        // Nine is three rows of three: 3 * 282 + 2 * 20 = 886 fits the wall's height of 900. The
        // number has to change together with the columns and the cell size. The component exists
        // before the tree because the tree's initializers fill in its buttons and page text.
        CompGUIUserRankPages pages = new() { userRankViewGroup = frames, userCountInPage = 9 };
        return new(p_Name, RectShape.Fill(), active: false)
        {
            new CompGUIPop(), new HudBackCloses(), pages, new Image { color = Color.Of(0x140C34) },
            new Node("Column", Kit.Column())
            {
                new CompGUIFitHeight { leastHeight = 1280 }, scene, new Node("Dark", RectShape.Fill()) { new Image { color = Color.Of(0x2A1020, 0.5f), fillsWindow = true } },
                Kit.Panel("Title", RectShape.At(0.5f, 1, 0, -96, 420, 66), "Panel_Header").With(
                    Kit.Localized("Words", RectShape.Fill(20, 4, 20, 12), p_TitleId, Kit.TitleStyle with { Size = 30 })),
                Kit.SignButton("Other", RectShape.At(1, 1, -16, -14, 78, 72), p_OtherIcon, p_OnOther, ButtonLook.Violet, 46),
                new Node("Wall", RectShape.At(0.5f, 1, 0, -182, 680, 900))
                {
                    new GridList { cellSize = new(Width, 282), columns = 3, spacing = new(22, 20), align = Align.Upper }, frames,
                },
                new Node("Turner", RectShape.Band(0, 40, 56))
                {
                    new HorizontalList { spacing = 18, align = Align.Center },
                    CompGUIUserRankPages.Turn("Previous", -90, pages.prevPageButton = new()),
                    Kit.Label("Page", RectShape.Of(64, 44), out pages.currentPageNumText, Kit.TitleStyle with { Size = 28 }),
                    CompGUIUserRankPages.Turn("Next", 90, pages.nextPageButton = new()),
                },
            },
        };
    }

    private static Node Frame(Action<CompGUIUserRankItem> p_OnClicked, bool p_TellsGraduation)
    {
        // The click handler captures this item and passes it on as it is then, so the receiver
        // sees the row set last and not the one from the time of building.
        CompGUIUserRankItem item = new();
        LeadDragon lead = new();
        TextStyle name = Kit.TitleStyle with { Size = 20, SmallestSize = 11 }, note = Kit.LabelStyle with { Size = 16, Wraps = false, SmallestSize = 10 };
        // The texts are stacked by hand within a height of 78: the times cover 25 to 45 from the
        // bottom, and the line added below covers 9 to 27.
        Node plate = new("Plate", RectShape.At(0.5f, 0, 0, -14, Width * 0.94f, 78))
        {
            new Image { spriteName = "Panel_Header", catchesTouches = false },
            Kit.Label("Name", RectShape.Band(1, -4, 30, 10), out item.levelAndNameText, name),
            Kit.Label("Times", RectShape.Band(0, 25, 20, 10), out item.top1CountText, note with { Color = Color.Of(0xFFE9A0) }),
        };
        // Without this line daysAfterGraduationText is left unset, which suits the hall whose rows
        // carry a fixed 0.
        if (p_TellsGraduation) plate.Add(Kit.Label("Since", RectShape.Band(0, 9, 18, 10), out item.daysAfterGraduationText, note with { Size = 13 }));
        return new("Portrait", RectShape.Of(Width, 282))
        {
            new Image { spriteName = "Frame_Legendary" }, item, lead, new Button { onClick = { () => p_OnClicked(item) } },
            new Node("Canvas", RectShape.Fill(15)) { new Image { spriteName = "Panel_Navy", catchesTouches = false } },
            Kit.Glimmer("Lamp", RectShape.At(0.5f, 1, 0, 20, Width, Width), 0xFFC060, 0.6f, 4),
            Kit.Figure("Dragon", RectShape.Fill(8, 16, 8, 40), out lead.model, 0.58f, 18),
            Kit.Label("Rank", RectShape.At(0, 1, 22, -18, 70, 36), out item.rankText, name with { AlignX = 0, Size = 24 }),
            plate,
        };
    }

    /// <summary>The first of his team sits for the picture.</summary>
    private sealed class LeadDragon : Component, ISet<CompGUIUserRankItem.Data>
    {
        /// <summary>
        /// Assigned by Frame while the portrait is built, so it is there before a row is set.
        /// </summary>
        public ModelView model = null!;

        /// <summary>
        /// A missing team ends the whole chain at the question mark, and the fallback name is used
        /// instead of failing.
        /// </summary>
        public void Set(CompGUIUserRankItem.Data p_T) => model.modelName = p_T.charArray?.FirstOrDefault().charId ?? "";
    }
}
