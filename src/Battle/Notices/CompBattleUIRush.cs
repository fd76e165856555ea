/*
 * Shows the rush panel until the stage stops or is cleared away. A Show while the panel is already
 * up is ignored, so the content of the first one stays.
 */
namespace ROzuredura;

/// <summary>What a rush has brought.</summary>
public sealed class CompBattleUIRush : BattlePanel<CompGUIStageRush>,
    IBattleControllerEvent_OnStageStop, IBattleControllerEvent_OnBeforeStageDespawnAll
{
    protected override string PanelPath => ResourceManager.GetPrefabPath_GUIStageRush();

    void IBattleControllerEvent_OnStageStop.Run() => Hide();

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => Hide();

    public void Show(ActionItem_Campaign_Rush p_Action)
    {
        if (_panel is { IsShow: false }) _panel.Show(p_Action);
    }

    public void Hide()
    {
        if (_panel is { IsShow: true }) _panel.Hide();
    }
}
