namespace ROzuredura;

/// <summary>What a search finds is worth too much to be lost: the server has to be in reach, and every third time it hears what has been played.</summary>
internal static class SearchGate
{
    private const int SearchesPerFlush = 3;

    public static IEnumerator<Wait> CR_Pass(long p_SearchCount)
    {
        bool isPassed = false;
        JPop.PopWaiting();
        try
        {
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

    /// <summary>Stands where a search would have told what it found.</summary>
    public static void Refuse(string p_StrId) =>
        JPop.PopMessage(JTableManager.Get_String(p_StrId), p_BgType: JPopMessage.BgType.Fail, p_IconSprite: ResourceManager.GetSprite_XIcon());
}
