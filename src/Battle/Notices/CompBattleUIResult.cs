/*
 * Fills and shows the success and failure banners of a stage. The abstract bases choose the panel
 * and hide it once the next stage has faded in; the campaign and boss classes differ in what they
 * fill in and in whether an app pause hides them too. Show does nothing while there is no panel.
 */
namespace ROzuredura;

/// <summary>The banners at a stage's end never outlive the start of the next one.</summary>
public abstract class CompBattleUIResultSuccess : BattlePanel<CompGUIStageResultSuccess>, IBattleControllerEvent_OnStagePlayFadeInDone
{
    protected override string PanelPath => ResourceManager.GetPrefabPath_GUIStageClearResult();

    void IBattleControllerEvent_OnStagePlayFadeInDone.Run() => Hide();

    public abstract void Show(ActionItem p_Action);

    public void Hide() => _panel?.Hide();
}

public sealed class CompBattleUIResultSuccess_Campaign : CompBattleUIResultSuccess, IBattleControllerEvent_OnAppPause
{
    /// <summary>
    /// The flag is not read, so both pausing and resuming hide the banner.
    /// </summary>
    void IBattleControllerEvent_OnAppPause.Run(bool p_IsPause) => Hide();

    public override void Show(ActionItem p_Action)
    {
        if (_panel == null) return;
        // The caller must pass a campaign success here; another action fails the cast.
        var action = (ActionItem_Campaign_Success)p_Action;
        _panel.Set_Gold(action.assetMoney?.Count ?? 0);
        // A duration of 125 is handed on as 12.5.
        _panel.Set_Time(_compBattleController.MultipliedStageClearDuration * 0.1f);
        // A first clear is not announced as a record, even when it is marked as one.
        _panel.SetActive_NewRecord(action is { isNewRecord: true, isFirstClear: false });
        _panel.Set_ExtraText(null);
        _panel.Show();
    }
}

/// <summary>Bosses pay elsewhere.</summary>
public sealed class CompBattleUIResultSuccess_Boss : CompBattleUIResultSuccess
{
    public override void Show(ActionItem p_Action)
    {
        if (_panel == null) return;
        // The action is not read: gold is zero and no record is shown.
        _panel.Set_Gold(0);
        _panel.Set_Time(_compBattleController.MultipliedStageClearDuration * 0.1f);
        _panel.SetActive_NewRecord(false);
        _panel.Set_ExtraText(null);
        _panel.Show();
    }
}

public abstract class CompBattleUIResultFail : BattlePanel<CompGUIStageResultFail>, IBattleControllerEvent_OnStagePlayFadeInDone
{
    protected override string PanelPath => ResourceManager.GetPrefabPath_GUIStageFailResult();

    void IBattleControllerEvent_OnStagePlayFadeInDone.Run() => Hide();

    public void Show(string p_Message)
    {
        if (_panel == null) return;
        _panel.Set_Message(p_Message);
        _panel.Set_Time(_compBattleController.MultipliedStageClearDuration * 0.1f);
        _panel.Show();
    }

    public void Hide() => _panel?.Hide();
}

public sealed class CompBattleUIResultFail_Campaign : CompBattleUIResultFail, IBattleControllerEvent_OnAppPause
{
    void IBattleControllerEvent_OnAppPause.Run(bool p_IsPause) => Hide();
}

/// <summary>
/// Adds nothing to the base, so unlike the campaign's banner it stays through an app pause.
/// </summary>
public sealed class CompBattleUIResultFail_Boss : CompBattleUIResultFail;
