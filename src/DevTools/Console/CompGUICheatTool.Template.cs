/*
 * Builds the cheat panel on the console: a page of six grids with facts and buttons, and a Menu
 * button that shows and hides it. Template makes the grids, fills them while it sets the fields of
 * CompGUICheatTool, and then nests them in the page. Fact, Press, Turn and Do each add a cell to a
 * grid and hand back its text or button. Press and Turn go through JCheater, so strings that mean
 * a battle's button must agree with the Cheat tables.
 */
namespace ROzuredura;

public sealed partial class CompGUICheatTool
{
    private const float Row = 52;

    private static readonly TextStyle _words = Kit.LabelStyle with { Size = 19, Wraps = false, SmallestSize = 11, HasTags = false };

    /// <summary>Lies on the console. Most buttons press one of the console, or turn to its category.</summary>
    [Template("CheatTool_Prefab")]
    private static Node Template()
    {
        // Made ahead of the rest because the tool keeps it in a field, while it has to lie outside
        // the page: inside, it would vanish with the page and could not bring it back.
        var onOff = new Button();
        Node game = Menu("Default"), server = Menu("ServerMenu"), test = Menu("TestMenu"), play = Menu("PlayMenu"), more = Menu("GameMenu"),
            etc = Menu("EtcMenu");
        // These initializers do more than set fields: each helper also puts its cell into the
        // grid. They run in the order written, so moving one moves its button on the screen.
        var tool = new CompGUICheatTool
        {
            clientVersionText = Fact(game, "Client"), tableVersionText = Fact(game, "Tables"), bundleCodeText = Fact(game, "Bundle"),
            StartCountryText = Fact(game, "Born in"), SelectCountryText = Fact(game, "Country"), SelectServerText = Fact(game, "Home"),
            ConnectServerText = Fact(game, "Server"),
            showReportButton = Press(server, "Log", "System", "Show Repoter"), refreshActionButton = Press(server, "Refresh", "System", "Refresh Action"),
            addTime1minuteButton = Press(server, "+1 minute", "System", "AddTime +1분"),
            addTime1hourButton = Press(server, "+1 hour", "System", "AddTime +1시간"),
            addTime1dayButton = Press(server, "+1 day", "System", "AddTime +1일"), addTime10dayButton = Press(server, "+10 days", "System", "AddTime +10일"),
            invincibleButton = Press(test, "Nobody dies", "Battle", "무적"), tutorialCompleteButton = Press(test, "End tutorial", "기타", "튜토리얼 완료"),
            contentsUnlockAllButton = Press(test, "Unlock all", "System", "ContentUnlockAll"),
            dailyBossUnlockAllButton = Press(test, "Beat lairs", "기타", "요일보스 완료"),
            stageClear1Button = Press(play, "Win stage", "Battle", "Stage 성공"),
            stageClear2500Button = Do(play, "Win 2500", static () => Find_Campaign()?.StageClear(2500)),
            stageClearMoreButton = Turn(play, "Win more", "Battle"), killAllyButton = Press(play, "Kill own", "Battle", "Kill 아군 "),
            killEnemyButton = Press(play, "Kill enemies", "Battle", "Kill 적군"),
            addGoodsButton = Turn(more, "Goods", "자원"), addDraonButton = Turn(more, "Dragons", "일반 드래곤 추가"), growDragonButton = Turn(more, "Levels", "성장"),
            essenceButton = Turn(more, "Artifacts", "정수"), skinButton = Press(more, "Robes +1", "성장", "의상 Level+1"),
            guildButton = Turn(more, "Guild", "Guild"),
            baseSettingButton = Turn(more, "System", "System"), commonDragonDeleteAllButton = Do(more, "Send commons off", CompBattleCheat.Cheat_Kill_Common),
            eggButton = Turn(etc, "Eggs", "Test"), autoPlayButton = Press(etc, "Helping hand", "Test", "Asset_AutoHandPlay Add"),
            serverFunctionButton = Press(etc, "Server error", "System", "Server Error!"), etcButton = Turn(etc, "Other", "기타"),
            cheatActiveButton = onOff,
        };
        Node page = new("CheatTool", RectShape.Fill(16, 80, 16, 16), active: false) { new Image { spriteName = "Panel_Navy" }, tool };
        // Hooked up after the page exists, since the handler needs it. The page starts inactive,
        // so the first press opens it.
        onOff.onClick.Add(() => page.SetActive(!page.ActiveSelf));
        return new("Tool", RectShape.Fill())
        {
            page.With(Kit.Stack("Menus", 12, new(14, 14, 14, 14), game, server, test, play, more, etc)),
            new Node("Menu", RectShape.At(1, 1, -62, -24, 96, 50))
            {
                new Image { spriteName = "Button_Violet" }, onOff, Kit.Label("Words", RectShape.Fill(6, 4, 6, 10), "Menu", _words),
            },
        };
    }

    /// <summary>
    /// Gives null when no battle runs or the battle is not a campaign, and then the button for 2500
    /// stages does nothing. That number is not among the steps on the console, so it calls
    /// StageClear directly.
    /// </summary>
    private static CompBattleCheat_Campaign? Find_Campaign() => CompBattleController.Instance?.Node.Get<CompBattleCheat>() as CompBattleCheat_Campaign;

    /// <summary>
    /// Four cells of 158 with three gaps of 6 make a grid 4 * 158 + 3 * 6 = 650 wide. The height
    /// follows the number of cells.
    /// </summary>
    private static Node Menu(string p_Name) => new(p_Name, RectShape.Of(0, 0))
    {
        new GridList { cellSize = new(158, Row), columns = 4, spacing = new(6, 6), fitsContent = true },
    };

    /// <summary>
    /// Two labels in one cell: the upper carries the fixed words, the lower the value. The lower
    /// one is returned through the out argument, for the tool to fill in.
    /// </summary>
    private static Text Fact(Node p_Menu, string p_Words)
    {
        Text fact = null!;
        p_Menu.Add(new Node(p_Words, RectShape.Of(0, 0))
        {
            Kit.Label("Words", RectShape.Band(1, 0, 22), p_Words, _words with { Size = 15, Color = Color.White.WithAlpha(0.7f) }),
            Kit.Label("Fact", RectShape.Band(0, 2, 28), out fact, _words with { Color = Color.Of(0xFFE6A8) }),
        });
        return fact;
    }

    /// <summary>
    /// The name is looked up at the press and not when the panel is built, so the button outlasts
    /// the battle's buttons, which change with each stage.
    /// </summary>
    private static Button Press(Node p_Menu, string p_Words, string p_Category, string p_Name) => Do(p_Menu, p_Words, () => JCheater.Press(p_Category, p_Name));

    private static Button Turn(Node p_Menu, string p_Words, string p_Category) => Do(p_Menu, p_Words, () =>
    {
        // The grid's parent is the stack, and the stack's parent is the page, so this closes the
        // whole page and frees the view of the category. Another layer between them would need
        // another step up.
        p_Menu.Parent!.Parent!.SetActive(false);
        JCheater.Turn_To(p_Category);
    });

    /// <summary>
    /// The base of Press and Turn: a cell with a picture, the button and its words, where p_Action
    /// is the click handler.
    /// </summary>
    private static Button Do(Node p_Menu, string p_Words, Action p_Action)
    {
        var button = new Button { onClick = { p_Action } };
        p_Menu.Add(new Node(p_Words, RectShape.Of(0, 0))
        {
            new Image { spriteName = "Button_Grey" }, button, Kit.Label("Words", RectShape.Fill(6, 4, 6, 10), p_Words, _words),
        });
        return button;
    }
}
