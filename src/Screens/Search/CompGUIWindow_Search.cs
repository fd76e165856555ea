/*
 * Joins the HUD's shared tab buttons to the glade and the attic. Enter labels the two buttons,
 * selects the remembered tab and opens it; from then on OnSelectTab keeps tabType up to date and
 * opens the chosen tab. Exit takes the listener, the contents and the notices away again, so the
 * two belong together.
 */
namespace ROzuredura;

/// <summary>Expeditions lead to a glade where wild dragons wait, and into an attic full of old things.</summary>
public sealed partial class CompGUIWindow_Search : CompGUIWindow
{
    /// <summary>Where the player was last.</summary>
    public TabType tabType;
    public required CompGUITabButton.Data dragonSearchTabButtonData, artifactSearchTabButtonData;

    private CompGUITab_DragonSearch _dragonSearchTab = null!;
    private CompGUITab_ArtifactSearch _artifactSearchTab = null!;

    /// <summary>
    /// The values are the tab indexes, cast in both directions, so their order has to match
    /// buttons[0] and buttons[1] in Enter.
    /// </summary>
    public enum TabType { DragonSearch, ArtifactSearch }

    private static CompGUITabGroup Tabs => CompGUIHUD.Instance.TabGroup;

    protected override void WhenCreated()
    {
        _dragonSearchTab = dragonSearchTabButtonData.content!.Get<CompGUITab_DragonSearch>()!;
        _artifactSearchTab = artifactSearchTabButtonData.content!.Get<CompGUITab_ArtifactSearch>()!;
    }

    public override void Enter()
    {
        List<CompGUITabButton> buttons = Tabs.Get_TabButton_List(2);
        Label(buttons[0], dragonSearchTabButtonData, "HudTab_DragonSearch", NotiInfoId.HudTab_Search_Dragon);
        Label(buttons[1], artifactSearchTabButtonData, "HudTab_ArtifactSearch", NotiInfoId.HudTab_Search_Artifact);
        Tabs.Select_Tab((int)tabType, false);
        Open_Tab();
        // Listening starts after Select_Tab, so entering opens the tab once, by the direct call
        // above.
        Tabs.OnSelect.AddListener(OnSelectTab);
    }

    public override void Exit()
    {
        Tabs.OnSelect.RemoveListener(OnSelectTab);
        foreach (CompGUITabButton button in Tabs.Get_TabButton_List(2))
        {
            // The buttons belong to the HUD and serve other screens too, so they let go of this
            // window's nodes and notices.
            button.Content = null;
            button.Node.GetInChildren<JNoti>(true)?.NotiInfoId = "";
        }
    }

    public void OnSelectTab(int p_Index)
    {
        tabType = (TabType)p_Index;
        Open_Tab();
    }

    private void Open_Tab()
    {
        if (tabType == TabType.ArtifactSearch) _artifactSearchTab.Open();
        else _dragonSearchTab.Open();
    }

    /// <summary>The buttons may have belonged to a screen whose red dots followed other notices.</summary>
    private static void Label(CompGUITabButton p_Button, CompGUITabButton.Data p_Data, string p_GuideLabel, string p_NotiInfoId) =>
        SetTabButton(p_Button, new(p_Data.iconSprite, p_Data.tabName, p_Data.content, p_GuideLabel, p_NotiInfoId));
}
