/*
 * A pop-up with two buttons that open the store's leaderboard and achievement pages. Create loads
 * the template and shows the window with a close button. WhenCreated wires the buttons and
 * registers a label against the application pause, and WhenDestroyed takes the label back.
 */
namespace ROzuredura;

/// <summary>The way to the store's own pages of medals and rankings, where a store has them.</summary>
public sealed class CompGUIJPopWindowItem_GooglePlay : Component
{
    public required JPopWindowItem jPopWindowItem;
    public required Button leaderBoardButton, achievementButton;

    [Template("GUI/Prefab/GUIJPopWindowItem_GooglePlay/GUIJPopWindowItem_GooglePlay_Prefab")]
    private static Node Template()
    {
        var window = new JPopWindowItem();
        Node ranking = Kit.Button("LeaderBoard", RectShape.Of(360, 84), out Button leaderBoard, out Text rankingName, ButtonLook.Gold);
        Node medals = Kit.Button("Achievement", RectShape.Of(360, 84), out Button achievement, out Text medalsName, ButtonLook.Violet);
        // The captions come from localization ids on the text nodes, so no fixed wording is set
        // here.
        rankingName.Node.Add(new JGuiLocalization { strId = Str_UI_GooglePlay_LeaderBoard });
        medalsName.Node.Add(new JGuiLocalization { strId = Str_UI_MainMenu_Achievement });
        Node root = Kit.PopItem(
            new CompGUIJPopWindowItem_GooglePlay { jPopWindowItem = window, leaderBoardButton = leaderBoard, achievementButton = achievement },
            window, Str_UI_GooglePlay_Title, ranking, medals);
        window.confirmButton!.Node.Parent!.SetActive(false); // the cross leads out
        return root;
    }

    public static void Create()
    {
        // If the template is missing, nothing is shown and no error is raised here. The close
        // button has to be asked for, since the template hides the confirm button's row.
        if (JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_GooglePlay())?.Create().Get<CompGUIJPopWindowItem_GooglePlay>() is { } item)
            JPop.PopWindow(item.jPopWindowItem, "", "", "", p_ShowCloseButton: true);
    }

    /// <summary>Leaving for the store's pages is no pause of the game.</summary>
    protected override void WhenCreated()
    {
        leaderBoardButton.onClick.Add(JMarketPlatform.Social_ShowLeaderboardUI);
        achievementButton.onClick.Add(JMarketPlatform.Social_ShowAchievementsUI);
        // Stays registered for as long as the window exists, not just while a store page is open.
        JKernel.Add_DisallowOnApplicationPauseLabel(GetType().Name);
    }

    /// <summary>
    /// The label must be the very string that was added. The class is sealed, so GetType().Name
    /// gives the same one in both places.
    /// </summary>
    protected override void WhenDestroyed() => JKernel.Remove_DisallowOnApplicationPauseLabel(GetType().Name);
}
