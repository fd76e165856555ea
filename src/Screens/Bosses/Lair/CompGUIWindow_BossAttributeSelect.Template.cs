/*
 * Builds the node tree of the street window: the scene, a layer of doors on its street, and a
 * column with title, essences and challenge count. The one CompElementGroup lies in the street and
 * is also handed to the window as attributeButtonGroup, so the window's Refresh fills the group
 * that is seen. LairDoor.Build is passed as the template from which that group makes its doors.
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
                Kit.ScreenTitle(Str_UI_MainMenu_DailyBoss), Essences(), CompGUIDailyBossChallengeCount.Create(RectShape.At(0.5f, 0, 0, 18, 692, 120)),
            },
        };
    }

    /// <summary>What the player has brought home from here.</summary>
    private static Node Essences()
    {
        // Made first because they are needed twice, as the view's list and as children of the row.
        // Four purses of 160 with three gaps of 14 take 682 of the 692 across.
        Node[] purses = [.. Enumerable.Range(0, 4).Select(static _ => Kit.Wealth("Essence", RectShape.Of(160, 44), out CompGUIAssetItem _))];
        return new Node("Essences", RectShape.At(0.5f, 0, 0, 146, 692, 48))
        {
            new HorizontalList { spacing = 14, align = Align.Center }, new CompGUIViewAssetAttribute { assetIcon_List = purses },
        }.With(purses);
    }
}
