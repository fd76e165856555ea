namespace ROzuredura;

/// <summary>The last seconds are counted aloud.</summary>
public sealed class CompBattleUIHurryUp : BattlePanel<CompGUIStageHurryUp>,
    IBattleControllerEvent_OnStageStop, IBattleControllerEvent_OnBeforeStageDespawnAll
{
    private const float HurryUpShowTime = 10;

    protected override string PanelPath => ResourceManager.GetPrefabPath_GUIStageHurryUp();

    void IBattleControllerEvent_OnStageStop.Run() => Hide();

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => Hide();

    /// <summary>Where each round has its own clock, a new one begins with all its time.</summary>
    protected override void EachFrame()
    {
        if (!_compBattleController.IsPlaying) return;
        if (_compBattleController.RemainingTime < HurryUpShowTime) Show();
        else Hide();
    }

    public void Show()
    {
        if (_panel is { IsShow: false }) _panel.Show((float)_compBattleController.RemainingTime);
    }

    public void Hide()
    {
        if (_panel is { IsShow: true }) _panel.Hide();
    }
}
