/*
 * Shows the journey screen with three stops on a map, a row of reward bundles and two buttons, all
 * in fixed sample states. The stops, the home sign and the scene share the map node that Kit.Scene
 * hands out, while the foot and the time label are laid over the screen itself.
 */
namespace ROzuredura;

internal static partial class LobbyDesign
{
    private static void Show_Journey() => Open(WindowId.Journey, static () =>
    {
        Node scene = Kit.Scene("Scene_Map", out Node map);
        // The three stops differ on purpose in step (7, 11 and 0), in the flag and in whether
        // dragons are given, so that one screen shows several states.
        JourneyStop.Put(map, new(150, 396), new(206, 640), "boss_fire_chimney", Words("Str_World_Journey_0"), Words("Str_UI_Journey_StepFormat", 7),
            false, "dragon_water_epic_pearl_3", "dragon_water_legendary_tidebell_3");
        JourneyStop.Put(map, new(362, 350), new(366, 700), "boss_tree_stump", Words("Str_World_Journey_2"), Words("Str_UI_Journey_StepFormat", 11),
            true);
        JourneyStop.Put(map, new(574, 396), new(548, 690), "boss_water_anchor", Words("Str_World_Journey_1"), Words("Str_UI_Journey_StepFormat", 0),
            false);
        map.Add(Kit.Icon("Home", Kit.Spot(298, 888, 130, 130), "icon/castle/Amber"));
        var bundles = new Node("Bundles", RectShape.At(0.5f, 0, 0, 118, 640, 108)) { new HorizontalList { spacing = 8, align = Align.Center } };
        // The first three bundles are amber and the rest dark. Six of 94 with five gaps of 8 take
        // 604 of the 640.
        for (int i = 0; i < 6; i++) bundles.Add(Kit.Icon("Bundle", RectShape.Of(94, 94), i < 3 ? "icon/swap-bag/Amber" : "icon/swap-bag/Night"));
        // The buttons stand at -150 and 150 and are 280 wide, which leaves a gap of 20 between
        // them.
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
