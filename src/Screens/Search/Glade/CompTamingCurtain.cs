namespace ROzuredura;

/// <summary>While its object is shown there is nothing but the dragon: no counters, no way back, no task.</summary>
internal sealed class CompTamingCurtain : Component
{
    protected override void WhenEnabled() => Show_Rest(false);

    protected override void WhenDisabled()
    {
        if (!JTouchInput.IsNull && !CompGUIWindowManager.IsNull) Show_Rest(true);
    }

    private static void Show_Rest(bool p_IsShown)
    {
        CompGUIHUD.Instance.ActiveView = p_IsShown;
        if (CompBattleController.Instance is { } battle) CompGUITutorialQuest.SetActive(p_IsShown && battle.IsShowTutorialQuest);
    }
}
