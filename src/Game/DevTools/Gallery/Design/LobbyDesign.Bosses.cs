namespace ROzuredura;

internal static partial class LobbyDesign
{
    private static Node Card(string p_Icon, string p_Count) => new("Card", RectShape.Of(116, 116))
    {
        new Image { spriteName = "Frame_Legendary" }, Kit.Icon("Icon", RectShape.Of(80, 80), p_Icon),
        Kit.Label("Count", RectShape.Band(0, 4, 34, 10), p_Count, Kit.LabelStyle with { Size = 24, AlignX = 1 }),
    };

    private static void Show_Duel()
    {
        Stage.Current.Add(DuelPlace.Build("DealBossNeutral", "boss_neutral_bellringer"));
        Open(WindowId.DealBoss, static () =>
        [
            Kit.ScreenTitle(Str_UI_MainMenu_DealBoss),
            DuelPole.Build(
                RectShape.At(0, 0.5f, 26, 60, 60, 720), (0.97f, "#1", "QuietTea", "48,120,400", false), (0.83f, "#2", "Ashlord", "41,877,020", false),
                (0.70f, "#3", "Bramblina", "35,204,110", false),
                (0.42f, "#118", "Maro", "21,340,700", true), (0.30f, "#119", "Tuesday", "21,011,950", false)),
            new Node("Foot", RectShape.Band(0, 0, 190))
            {
                new Image { spriteName = "Nav_Bar" }, Card("Asset_HonorCoin", "120").At_Place(24, 32),
                Kit.Label("Top", RectShape.At(0, 0, 156, 92, 190, 50), Words("Str_Word_Upperclass", 2.5f),
                    Kit.TitleStyle with { Size = 32, AlignX = 0 }),
                Kit.WordButton("Rewards", RectShape.At(0, 0, 156, 30, 170, 62), Str_Word_Reward, new Button(), ButtonLook.Violet, 24),
                Kit.CallButton("Fight", RectShape.At(1, 0, -22, 34, 330, 122), "Asset_DealBossTicket", "Str_Word_Fight", new Button(),
                    ButtonLook.Gold, 40),
            },
        ]);
    }

    private static Node At_Place(this Node p_Node, float p_X, float p_Y) => new Node("Place", RectShape.At(0, 0, p_X, p_Y, 116, 116)).With(p_Node);

    private static void Show_Journey() => Open(WindowId.Journey, static () =>
    {
        Node scene = Kit.Scene("Scene_Map", out Node map);
        JourneyStop.Put(map, new(150, 396), new(206, 640), "boss_fire_chimney", Words("Str_World_Journey_0"), Words("Str_UI_Journey_StepFormat", 7),
            false, Pearl, Tidebell);
        JourneyStop.Put(map, new(362, 350), new(366, 700), "boss_tree_stump", Words("Str_World_Journey_2"), Words("Str_UI_Journey_StepFormat", 11),
            true);
        JourneyStop.Put(map, new(574, 396), new(548, 690), "boss_water_anchor", Words("Str_World_Journey_1"), Words("Str_UI_Journey_StepFormat", 0),
            false);
        map.Add(Kit.Icon("Home", Kit.Spot(298, 888, 130, 130), "icon/castle/Amber"));
        var bundles = new Node("Bundles", RectShape.At(0.5f, 0, 0, 118, 640, 108)) { new HorizontalList { spacing = 8, align = Align.Center } };
        for (int i = 0; i < 6; i++) bundles.Add(Kit.Icon("Bundle", RectShape.Of(94, 94), i < 3 ? "icon/swap-bag/Amber" : "icon/swap-bag/Night"));
        return
        [
            scene, Kit.ScreenTitle(Str_UI_MainMenu_Journey),
            new Node("Foot", RectShape.Band(0, 0, 244)) { new Image { spriteName = "Nav_Bar" } }.With(
                bundles, Kit.WordButton("Open", RectShape.At(0.5f, 0, -150, 26, 280, 88), Str_Word_GetReward, new Button(), ButtonLook.Gold, 32),
                Kit.WordButton("Again", RectShape.At(0.5f, 0, 150, 26, 280, 88), "Str_UI_Journey_PopupResetButton", new Button(), ButtonLook.Blue,
                    28)),
            Kit.Label("Time", RectShape.At(0.5f, 0, 0, 252, 500, 34), Words("Str_UI_Journey_ResetTimeInfor", "04:05"),
                Kit.LabelStyle with { Size = 21 }),
        ];
    });
}
