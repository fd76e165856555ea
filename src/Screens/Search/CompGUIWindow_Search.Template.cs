/*
 * Builds the search window. Both tab trees are made first, because each serves twice: as the
 * content of its tab button's data, where WhenCreated finds the tab component, and as a child of
 * the window's root.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_Search
{
    [Template("GUI/Prefab/GUIWindow_Search_Prefab")]
    private static Node Template()
    {
        Node glade = new CompGUITab_DragonSearch { hudOptionData = new(true, AssetId.Asset_DragonSoul, AssetId.Asset_Gem) }.Build(), attic = CompGUITab_ArtifactSearch.Create();
        return new("Search", RectShape.Fill())
        {
            new CompGUIWindow_Search
            {
                dragonSearchTabButtonData = new(SpriteCatalog.Find("icon/camping-tent/Leaf"), true, Str_UI_Search_TabDragon, glade),
                artifactSearchTabButtonData = new(SpriteCatalog.Find("icon/amphora/Amber"), true, Str_UI_Search_TabArtifact, attic),
            },
            glade, attic,
        };
    }
}
