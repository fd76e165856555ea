/*
 * Opens the expedition window on a chosen tab, or the artifact window with one artifact selected.
 * Both need a live window manager.
 */
namespace ROzuredura;

/// <summary>Where expeditions lead, and where their finds are kept.</summary>
internal static class SearchPages
{
    public static void Open_Search(CompGUIWindow_Search.TabType p_Tab)
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        // The tab is set before the change, so the window already has it when it opens.
        windows.Get_Window<CompGUIWindow_Search>(WindowId.Search)!.tabType = p_Tab;
        windows.Change_Window(WindowId.Search, true);
    }

    public static void Open_Cabinet()
    {
        CompGUIWindowManager.Instance!.Change_Window(WindowId.ArtifactManage, true);
        var cabinet = (CompGUIWindow_ArtifactManage)CompGUIWindowManager.Instance.CurrentWindow!;
        // Selection comes after opening, and the refresh is needed to bring the new id into view.
        cabinet.selectedArtifactId = "Teapot";
        cabinet.Refresh_SelectArtifact();
    }
}
