/*
 * Opens the news board and the help board with sample content, each laid over the screen through
 * DesignPages.Open_Over. Pages maps a name to the method that opens it. Each method first builds
 * its parts, fills the texts and pictures it gets back through out parameters, and then hands
 * everything over in one call. The words of the news are fixed here, while the questions come from
 * the player's tables.
 */
namespace ROzuredura;

/// <summary>What hangs on the walls at home: growth, news and help.</summary>
internal static class HomeDesign
{
    private const string News = "Welcome to the valley!\n\nTap the egg, pull dragons onto their twins and let them march. They go on marching while you sleep.\n\nStuck? Come home once: the goddess pays for every step, and the second way is much faster.";

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["news"] = Open_News, ["help"] = Open_Help,
    };

    /// <summary>
    /// Read anew at each use, so a page works with the player data of the moment it is opened.
    /// </summary>
    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    private static void Open_News()
    {
        Node news = BoardLook.News(out Text date, out Text words, out _, out CompGUIAssetItem gift, out GUIState isNew, out _);
        (date.text, words.text) = (JTableManager.Get_StringFormat(Str_UI_Etc_NoticePopupRegistrationDate, "12/23/2026"), News);
        gift.Set(AssetCountable.Create_Asset(AssetId.Asset_Gem, 50, Player)!);
        isNew.Apply();
        Node strip = BoardLook.Strip(RectShape.At(0, 0, 50, 96, 250, 60), out Text version);
        version.text = JTableManager.Get_StringFormat(Str_UI_Etc_NoticePopupClientVersion, "1.0.0");
        // The two buttons come with size 0 because the list lays them out: sharing 560 less the
        // spacing of 12 gives each 274.
        var tabs = new Node("Tabs", RectShape.At(0.5f, 1, 0, -70, 560, 70))
        {
            new HorizontalList { spacing = 12, sharesLength = true, fillsAcross = true },
        };
        tabs.Add(Kit.WordButton("News", RectShape.Of(0, 0), Str_UI_Notice_TabNews, new Button(), ButtonLook.Gold, 27));
        tabs.Add(Kit.WordButton("Events", RectShape.Of(0, 0), Str_UI_Notice_TabEvent, new Button(), ButtonLook.Violet, 27).With(
            Kit.Icon("Dot", RectShape.At(1, 1, 8, 8, 34, 34), "Badge")));
        DesignPages.Open_Over(
            Kit.Room("Room_Shop", 0x2A1734), Kit.Cover(out _, 0.35f),
            BoardLook.Board(
                Str_UI_Notice_TabNews, out _, tabs, news, strip,
                    BoardLook.Photo(RectShape.At(1, 0, -70, 34, 150, 172), "dragon_neutral_rare_thimble_1", -7),
                BoardLook.Photo(RectShape.At(1, 0, -226, 42, 140, 160), "goddess_02", 5)));
    }

    private static void Open_Help()
    {
        // Taken in the order of the table's dictionary; the answer and the gold card both rely on
        // index 1, so the table needs at least two questions.
        SubTableItem_FAQ[] questions = [.. Player.table.Get_SubTable<SubTable_FAQ>().tableItem_Dic.Values];
        Node answer = BoardLook.Answer(out ModelView goddess, out Text words);
        (goddess.modelName, words.text) = ("goddess_00", questions[1].StrAnswer);
        // Two columns of 306 and a gap of 18 take 630 of the 632, and four rows take 4 * 146 + 3 *
        // 22 = 650 of the 680.
        var cards = new Node("Questions", RectShape.At(0.5f, 1, 0, -438, 632, 680))
        {
            new GridList { cellSize = new(306, 146), spacing = new(18, 22), columns = 2 },
        };
        string[] papers = ["Paper", "Paper_Blue", "Paper_Rose"];
        for (int i = 0; i < questions.Length; i++)
        {
            // The gold card is the one whose answer is shown above. The tilt runs through -2, 0,
            // 2, -1, 1 and then repeats, so neighbours never hang alike; the papers repeat after
            // three.
            cards.Add(BoardLook.Question(i == 1 ? "Button_Gold" : papers[i % 3], i * 7 % 5 - 2, out Image icon, out Text question, out _));
            (icon.spriteName, question.text) = (questions[i].iconSpriteName, questions[i].StrQuestion);
        }
        DesignPages.Open_Over(Kit.Room("Room_Nursery", 0x6A3A4A), Kit.Cover(out _, 0.3f), BoardLook.Board(Str_UI_Help_Title, out _, answer, cards));
    }
}
