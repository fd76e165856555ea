/*
 * Leads from a finished ranked fight straight into the next one. CR_MatchingAndRestart covers the
 * screen, finds an opponent, starts the fight on the player's data, waits for the server's answer
 * and loads the mode anew. Wherever that fails, Stop_Chain goes back to the campaign, and
 * CR_BeforeCampaign takes the cover away on that path.
 */
namespace ROzuredura;

/// <summary>One fight after the other while the player looks away, and the way home when that ends.</summary>
public sealed partial class CompBattleController_RankingPVP
{
    private const float UpdateMessageSeconds = 5;

    private IEnumerator<Wait> CR_MatchingAndRestart()
    {
        if (!RankingPVPMatch.CanFight(JTimer.Get_UTCNow()))
        {
            Stop_Chain();
            yield break;
        }
        bool isDark = false;
        JPop.PopWaiting(() => isDark = true, "", 1);
        // The search waits for the cover, so the finished field is not seen standing still
        // meanwhile.
        yield return Wait.Until(() => isDark);

        RankingPVPMatch match = new();
        yield return Wait.For(match.CR_Find());
        if (match.resultType != GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Success)
            RulesLog.Error($"{nameof(CompBattleController_RankingPVP)} -> {match.resultType}");
        bool isStarted = false;
        if (match.IsComplete)
        {
            ActionItem_RankingPVP_Start action = match.Start();
            isStarted = action.actionResultType == ActionResultType.Success;
            if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_RankingPVP_Start.FailType.NotMatchedVersion })
            {
                JPop.PopMessageRise(
                    JTableManager.Get_String(Str_UI_RankingPvp_FailMsgNeedUpdateDragon), p_SizeType: JPopMessage.SizeType.TwoLine,
                    p_BgType: JPopMessage.BgType.Fail, p_LifeTime: UpdateMessageSeconds);
                // Keeps the cover up as long as the message lives, since going home at once would
                // cut its reading time short.
                yield return Wait.RealSeconds(UpdateMessageSeconds);
            }
            else if (action is { actionResultType: ActionResultType.Fail, failType: >= ActionItem_RankingPVP_Start.FailType.TeamPresetDuplication })
            {
                // Other failures below TeamPresetDuplication end the chain without an error in the
                // log.
                RulesLog.Error($"{action.failType}");
            }
        }
        if (!isStarted)
        {
            Stop_Chain();
            yield break;
        }
        yield return new JWWW.RequestExecutor_RefreshAction(null, null).Answered;
        yield return Wait.For(JPop.CR_PopLoading(JTableManager.Get_String(Str_UI_Etc_ReservedRankingPvp)));
        CompGameMain.Instance!.Change_Mode(ModeId.RankingPVP, WindowId.Empty);
    }

    protected override IEnumerator<Wait> CR_BeforeCampaign()
    {
        yield return Wait.For(base.CR_BeforeCampaign());
        // Pending actions are answered before the cover opens, so the campaign does not appear
        // while the server is still busy with them.
        yield return new JWWW.RequestExecutor_RefreshAction(null, null).Answered;
        JPop.PopWaitingClose();
    }

    private void Stop_Chain()
    {
        // Must be set before leaving, because HomeWindowId turns empty through it and the league
        // window then stays closed.
        _hasFailedToGoOn = true;
        Go_Campaign();
    }
}
