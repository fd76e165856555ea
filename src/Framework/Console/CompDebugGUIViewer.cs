/*
 * Switches its nodes on and off with GameConfig's showDebugGUI, at once when enabled and then at
 * each onChanged.
 */
namespace ROzuredura;

/// <summary>Shows its objects while developers want to see them.</summary>
public sealed class CompDebugGUIViewer : Component
{
    public required Node[] gameObjects;

    protected override void WhenEnabled()
    {
        GameConfig.Instance.onChanged += Refresh;
        // Changes made while this was disabled were not heard, so catch up now.
        Refresh();
    }

    protected override void WhenDisabled() => GameConfig.Instance.onChanged -= Refresh;

    public void Refresh()
    {
        foreach (Node node in gameObjects) node.SetActive(GameConfig.Instance.showDebugGUI);
    }
}
