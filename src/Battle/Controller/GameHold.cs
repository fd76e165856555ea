namespace ROzuredura;

/// <summary>Covers a screen and stops the battle behind it while the server is asked.</summary>
public static class GameHold
{
    /// <summary>Goes on even if its screen is closed meanwhile, so that nothing stays covered.</summary>
    public static Sequence Run(IEnumerator<Wait> p_Steps) => CompGUIWindowManager.Instance!.StartSequence(p_Steps);

    /// <summary>The battle stands still from before the start until the end. A developer may open a screen without a battle.</summary>
    public static void During(Func<Wait> p_Start)
    {
        if (CompBattleController.Instance is { } battle) battle.PauseGame(true, () => Run(CR_During(p_Start)));
        else Run(CR_During(p_Start));
    }

    /// <summary>A battle that is just being made, or awaits an answer itself, takes the pause a little later.</summary>
    public static IEnumerator<Wait> CR_StartHoldGame(float p_BgAlpha = 0.5f)
    {
        JPop.PopWaiting(p_BgAlpha: p_BgAlpha);
        CompBattleController? asked = null;
        for (bool isPaused = false; !isPaused;)
        {
            if (CompBattleController.Instance is { } battle && battle != asked) (asked = battle).PauseGame(true, () => isPaused = true);
            if (!isPaused) yield return Wait.NextFrame;
        }
    }

    public static IEnumerator<Wait> CR_EndHoldGame()
    {
        JPop.PopWaitingClose();
        yield return Wait.Until(static () => CompBattleController.Instance != null);
        CompBattleController.Instance!.PauseGame(false);
    }

    private static IEnumerator<Wait> CR_During(Func<Wait> p_Start)
    {
        CompBattleController.Instance?.IsAsking = true;
        yield return p_Start();
        CompBattleController.Instance?.PauseGame(false);
    }
}
