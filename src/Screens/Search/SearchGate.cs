namespace ROzuredura;

/// <summary>What a search finds is worth too much to be lost: the server has to be in reach, and every third time it hears what has been played.</summary>
internal static class SearchGate
{
    private const int SearchesPerFlush = 3;

    /// <summary>The game's own server answers so soon that a double click would search twice, and nobody would see the first finds.</summary>
    private const double DoubleClickSeconds = 0.3;

    public static IEnumerator<Wait> CR_Pass(long p_SearchCount)
    {
        bool isPassed = false;
        JPop.PopWaiting();
        try
        {
            yield return Wait.RealSeconds(DoubleClickSeconds);
            if (p_SearchCount % SearchesPerFlush == 0 && CompBattleController.Instance is { } battle)
                battle.PauseAndRefreshAction(() => isPassed = true);
            else JWWW.Ping(() => isPassed = true);
            yield return Wait.Until(() => isPassed);
        }
        finally
        {
            if (!JPop.IsNull) JPop.PopWaitingClose();
        }
    }
}
