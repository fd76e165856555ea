/*
 * Builds the guild screens from sample data: a busy guild, a newly founded one, the list of guilds
 * to join and the emblem workshop. Each Show method opens a window with a function that returns
 * the parts of the screen. Emblem is shared by the banners, the flags and the workshop, and
 * Lanterns by the two guild evenings. The names, scores and member counts are written down
 * separately and are not derived from one another.
 */
namespace ROzuredura;

internal static partial class LobbyDesign
{
    /// <summary>
    /// A property, so each opening gets a new array; Show_Guild, Show_Camp and the halls pass the
    /// same tabs and thus look like one window.
    /// </summary>
    private static (string, string)[] GuildTabs =>
    [
        ("icon/campfire/Ember", Str_UI_MainMenu_Guild),
        ("icon/daemon-skull/Rose", Str_UI_GuildBoss_Title),
        ("icon/podium/Gold", Str_UI_MainMenu_RankingPVP),
    ];

    /// <summary>
    /// Takes the cloth as 0xRRGGBB and splits it by shifts, where the cast to byte keeps the lowest
    /// eight bits: 0xC8405A gives 200, 64 and 90.
    /// </summary>
    private static DataGuildEmblem Emblem(string p_Outline, string p_Symbol, uint p_Cloth)
    {
        var emblem = new DataGuildEmblem();
        // The list offers one outline and one symbol. Cloth colour, symbol ids and symbol colours
        // are set afterwards, so those do not depend on what is drawn at random here.
        emblem.RandomInit([$"GuildSymbol_Outline_0_01_{p_Outline}", $"GuildSymbol_Symbol_0_{p_Symbol}"]);
        (emblem.background.color.r, emblem.background.color.g, emblem.background.color.b) = ((byte)(p_Cloth >> 16), (byte)(p_Cloth >> 8),
            (byte)p_Cloth);
        // The symbols are reference objects, so changes made through the loop variable reach the
        // emblem itself. All three layers get the same symbol and the same pale colour.
        foreach (DataGuildSymbol symbol in (ReadOnlySpan<DataGuildSymbol>)[emblem.symbol1, emblem.symbol2, emblem.symbol3])
            (symbol.id, symbol.color) = ($"GuildSymbol_Symbol_0_{p_Symbol}", new() { r = 255, g = 240, b = 200 });
        return emblem;
    }

    /// <summary>
    /// Shows a guild in full swing, with people around the fire and a sheet of member cards below
    /// that scrolls sideways.
    /// </summary>
    private static void Show_Guild() => Open(WindowId.GuildMain, static () =>
    {
        Node scene = Kit.Scene("Scene_Fireside", out Node clearing);
        clearing.Add(GuildBanner.Build(Kit.Spot(262, 220, 196, 246), Emblem("1", "3", 0xC8405A)));
        // Each seat has a dragon, a name and a flag; the flag is false for two of the eight, so
        // both looks can be seen.
        GuildCircle.Sit(
            clearing, (Pearl, "Tilia", true), (Bramble, "Snailmail", false), (Kiln, "Maro", true), (Moth, "Tuesday", true),
            (Tidebell, "noodlewing", true), (Oldroot, "Captain_Crumb", false),
            (Lantern, "MossyBoots", true), (Noon, "QuietTea", true));
        // Made before the sheet, because the same node is needed twice there: as the content of
        // the scroll view and as its neighbour under the list. Its width comes from fitsContent
        // and grows with the cards.
        var members = new Node("Members", new RectShape { AnchorMax = new(0, 1), Pivot = new(0, 0.5f) })
        {
            new HorizontalList { spacing = 8, padding = new(8, 4, 8, 4), fitsContent = true },
        };
        (string, string, string)[] people =
        [
            ("MossyBoots", Lantern, "412"), ("Maro", Kiln, "388"), ("QuietTea", Noon, "301"),
            ("noodlewing", Tidebell, "264"), ("Tuesday", Moth, "190"), ("Tilia", Pearl, "122"),
        ];
        // Cards appear in the order of the array, which is already written from the highest score
        // to the lowest; nothing sorts them here. Only MossyBoots, the first, gets the flag.
        foreach ((string name, string dragon, string score) in people) members.Add(GuildMemberCard.Build(name, dragon, score, name == "MossyBoots"));
        return
        [
            scene, Kit.ScreenTitle(out _, "Emberfolk"), GuildSigns.Build(Words(Str_Word_Rank, 12), "18/30"),
            Lanterns(1840, 2),
            new Node("Sheet", RectShape.Band(0, Kit.HudBottom - 4, 248, 6))
            {
                new Image { spriteName = "Panel_Cream" },
                new Node("List", RectShape.Fill(16, 62, 16, 14)) { new UiClip(),
                    new ScrollView { content = members, horizontal = true, vertical = false }, members },
                Kit.Label("Notice", RectShape.Band(1, -16, 44, 60), "Whoever sits nearest to the fire turns the potatoes.",
                    Kit.BodyStyle with { Size = 22, Italic = true, Wraps = false, SmallestSize = 14 }),
            },
        ];
    }, GuildTabs);

    /// <summary>
    /// The steps must rise from left to right. With a score of 1840 and two taken, the steps 300,
    /// 800 and 1500 are passed, so the third is reached but not yet among the taken; a score of 0
    /// reaches none.
    /// </summary>
    private static Node Lanterns(long p_Score, int p_Taken) => GuildLanterns.Build(
        RectShape.At(0.5f, 1, 0, -764, 700, 140), p_Score, p_Taken,
        (300, "Asset_ContributionCoin"), (800, "Asset_Gold"), (1500, "Asset_Gem"), (2500, "Asset_DragonSoul"), (4000, "Asset_TreasureBox"),
        (6000, "Asset_GemCash"));

    /// <summary>The first evening of a guild: one member, a fire, and much room around it.</summary>
    private static void Show_Camp() => Open(WindowId.GuildMain, static () =>
    {
        Node scene = Kit.Scene("Scene_Fireside", out Node clearing);
        clearing.Add(GuildBanner.Build(Kit.Spot(262, 220, 196, 246), Emblem("4", "1", 0x4A8AD8)));
        // One seat only, to show how the circle looks when it is nearly empty; the sign below says
        // 1/30 to match.
        GuildCircle.Sit(clearing, (Kiln, "Maro", true));
        return
        [
            scene, Kit.ScreenTitle(out _, "Teatime"), GuildSigns.Build("---", "1/30"), Lanterns(0, 0),
            new Node("Sheet", RectShape.Band(0, Kit.HudBottom - 4, 248, 6)) { new Image { spriteName = "Panel_Cream" } }.With(
                Kit.Localized("First", RectShape.Band(1, -28, 70, 40), "Str_UI_Guild_PopConfirmGuildCreateComplateMsg",
                    Kit.BodyStyle with { Size = 26, Italic = true }),
                Kit.CallButton("Invite", RectShape.At(0.5f, 0, 0, 34, 380, 100), "icon/megaphone/Amber", Str_UI_MainMenu_Guild, new Button(),
                    ButtonLook.Gold, 32)),
        ];
    }, GuildTabs);

    /// <summary>
    /// Shows the guilds that can be joined as a scrolling wall of flags, with a search field above
    /// and a button for founding one below.
    /// </summary>
    private static void Show_Banners() => Open(WindowId.GuildJoin, static () =>
    {
        // Starts with height 0 and grows by fitsContent. Three columns of 224 with two gaps of 8
        // take 688, and nine guilds make three rows of 316 with gaps of 14, so 976 in height.
        var line = new Node("Guilds", RectShape.Band(1, 0, 0)) { new GridList { cellSize = new(224, 316), columns = 3, spacing = new(8, 14),
            align = Align.Upper, fitsContent = true } };
        (string, string, string, uint, int)[] guilds = [("Hearthkin", "4", "3", 0xD8703A, 22), ("Moonmill", "2", "8", 0x4A5AC8, 30),
            ("Sevenoaks", "1", "4", 0x3E9A5A, 17), ("OldHarbor", "5", "5", 0x2E8AB8, 9), ("Nightowls", "3", "0", 0x6A3EA8, 26),
            ("Teatime", "4", "7", 0xC85A8A, 28), ("Mudlarks", "2", "2", 0x9A7A3E, 30), ("Windfall", "1", "8", 0x4A9AA8, 12),
            ("Snowdrop", "3", "9", 0x8AA0D8, 5)];
        // Every flag gets the same limit of 30, which Moonmill and Mudlarks reach, so full guilds
        // are shown beside others. The last flag is true for Nightowls alone.
        foreach ((string name, string outline, string symbol, uint cloth, int members) in guilds) line.Add(GuildFlag.Build(name,
            Emblem(outline, symbol, cloth), members, 30, name == "Nightowls"));
        return
        [
            Kit.Scene("Scene_Clearing", out _), Kit.ScreenTitle(Str_UI_MainMenu_Guild),
            Kit.InputField("Find", RectShape.At(0.5f, 1, -46, -112, 560, 70), out _, out _),
            Kit.SignButton("Search", RectShape.At(0.5f, 1, 284, -110, 82, 76), "icon/magnifying-glass/Silver", static () => { }, ButtonLook.Blue),
            Kit.Scroll(RectShape.Fill(8, 206, 8, 160), line, out _),
            Kit.CallButton("Found", RectShape.At(0.5f, 0, 0, 32, 420, 108), "icon/vertical-banner/Rose", "Str_UI_GuildConfirmPopup_CreateGuildTitle",
                new Button(), ButtonLook.Gold, 34),
        ];
    });

    /// <summary>
    /// Shows the workshop: layers on the left, the emblem in a hoop on the right, and a bench with
    /// designs and colour threads below. The buttons have no action attached here.
    /// </summary>
    private static void Show_Emblem() => Open(WindowId.GuildJoin, static () =>
    {
        DataGuildEmblem emblem = Emblem("1", "3", 0xC8405A);
        var layers = new Node("Layers", RectShape.At(0, 1, 14, -150, 176, 400)) { new VerticalList { spacing = 8, fillsAcross = true } };
        // The two arrays belong together by index, so a new layer needs an entry in both; a
        // shorter second one would fail in the loop. The names also end the string ids, as in
        // Str_UI_NoneGuildPopCreate_EmblemOutline.
        string[] names = ["Outline", "Background", "Symbol0", "Symbol1", "Symbol2"],
        signs = ["Emblem_Outline_Shield", "Emblem_Outline_Round", "icon/flame/Gold", "icon/crown/Gold", "icon/round-star/Gold"];
        // Index 2, Symbol0, is the one layer that gets the flag.
        for (int i = 0; i < names.Length; i++) layers.Add(EmblemBench.Layer($"Str_UI_NoneGuildPopCreate_Emblem{names[i]}", signs[i], i == 2));
        // Five designs of 112 with four gaps of 18 take 632 in a row.
        var designs = new Node("Designs", RectShape.Band(1, -34, 230, 26)) { new GridList { cellSize = new(112), columns = 5, spacing = new(18, 12),
            align = Align.Upper } };
        // Only symbols of type Symbol1 become designs. The legendary frame goes to ids ending in
        // _3, in keeping with the emblem above, which is built with symbol 3; an id ending in _13
        // would not match, because the underscore counts.
        foreach (SubTableItem_GuildSymbol symbol in Tables.Get_SubTable<SubTable_GuildSymbol>().tableItem_Dic.Values)
            if (symbol.symbolType == GuildSymbolType.Symbol1)
                designs.Add(new Node("Design", RectShape.Of(112,
                    112)) { new Image { spriteName = symbol.id.EndsWith("_3", StringComparison.Ordinal) ? "Frame_Legendary" : "Frame_Neutral" },
                        new Button(), Kit.Icon("Sign", RectShape.Of(90, 90), symbol.spriteImage) });
        // The three values are fixed samples and are not read from the emblem's colours.
        Node threads = Kit.Stack("Threads", 26, new(30, 6, 30, 6), EmblemBench.Thread("Red", 0.95f), EmblemBench.Thread("Green", 0.86f),
            EmblemBench.Thread("Blue", 0.62f));
        // Kit.Stack is given no place, so the threads are moved afterwards; 296 lies beyond the
        // designs, which take 34 + 230 = 264.
        threads.Rect!.Position = new(0, -296);
        return
        [
            Kit.Scene("Scene_Clearing", out _), Kit.ScreenTitle("Str_UI_Guild_PopSelectChangeGuildEmblemTitle"), layers,
            EmblemBench.Hoop(RectShape.At(1, 1, -26, -126, 470, 470), emblem),
            new Node("Bench", RectShape.Band(0, 0, 640)) { new Image { spriteName = "Panel_Cream" } }.With(
                designs, threads,
                Kit.WordButton("Random", RectShape.At(0, 0, 30, 34, 300, 92), "Str_UI_GuildConfirmPopup_EmblemRandomButton", new Button(),
                    ButtonLook.Violet, 30), Kit.WordButton("Save", RectShape.At(1, 0, -30, 34, 330, 92), "Str_UI_GuildPopModifyLegion_SaveButton",
                    new Button(), ButtonLook.Green, 34)),
        ];
    });
}
