/*
 * Lays out the boss selection window: one group of doors goes both to the window, as
 * attributeButtonGroup, and into the street of the scene, so the window works on the very doors
 * that are displayed there.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_BossAttributeSelect
{
    [Template("GUI/Prefab/GUIWindow_BossAttributeSelect_Prefab")]
    private static Node Template()
    {
        var doors = new CompElementGroup { template = LairDoor.Build };
        Node scene = Kit.Scene("Scene_Street", out Node street);
        street.Add(new Node("Doors", RectShape.Fill()) { doors });
        return new("BossAttributeSelect", RectShape.Fill())
        {
            new CompGUIWindow_BossAttributeSelect { attributeButtonGroup = doors }, scene,
            new Node("Column", Kit.Column())
            {
                Kit.ScreenTitle(Str_UI_MainMenu_DailyBoss), CompGUIDailyBossChallengeCount.Create(RectShape.At(0.5f, 0, 0, 18, 692, 120)),
            },
        };
    }
}
