/*
 * Leads from the challenge button to a ranked fight. A battle still marked as running is resumed
 * at once; otherwise the deck pop opens, and its button saves the formations and searches for an
 * opponent. Both ways meet in CR_MatchingAndBattleStart, which fills match, runs the start action
 * and changes the battle mode. CR_Server_Matching can also be used alone to search without
 * fighting.
 */
namespace ROzuredura;

/// <summary>Finds an opponent and goes to fight him. A fight that was cut short comes first.</summary>
public sealed partial class CompGUIWindow_RankingPVP
{
    /// <summary>The server has to hear of the new team before it looks for somebody.</summary>
    public bool refreshOnMatching;

    /// <summary>Whoever was found last.</summary>
    public RankingPVPMatch match = new();

    public void OnChallengeButtonClicked()
    {
        // An unfinished battle skips the deck pop and the search, so its teams cannot be changed
        // on the way back in.
        if (League.isBattle) GameHold.Run(CR_MatchingAndBattleStart(false));
        else popDeckInfo.SetActive(true);
    }

    public void OnChallengeButtonClickedInPopDeck()
    {
        // Saving comes before the count, so the check sees the formations just chosen.
        if (!LeagueTeams.Save_Formations(formationSelectors, _teamPresetIds)) return;
        if (League.IsEnoughTeamPresetCount()) GameHold.Run(CR_MatchingAndBattleStart(true));
        else Refusal.Pop_Large(Str_UI_RankingPvpPopFormation_FailMsgNotenoughDragon);
    }

    /// <summary>
    /// With true it searches for a new opponent, with false it restores the fight that was cut
    /// short. The hold covers everything up to the start action.
    /// </summary>
    private IEnumerator<Wait> CR_MatchingAndBattleStart(bool p_IsMatching)
    {
        yield return Wait.For(GameHold.CR_StartHoldGame());
        if (p_IsMatching)
        {
            if (refreshOnMatching)
            {
                // Cleared before the request goes out, so one change of team causes one refresh
                // and later searches go without.
                refreshOnMatching = false;
                yield return Wait.For(CR_Server_Refresh(false, false));
            }
            // Both flags are false because this coroutine already holds the game and goes on by
            // itself.
            yield return Wait.For(CR_Server_Matching(false, false));
        }
        else (match = new()).Resume();

        // An incomplete match is only logged here. A failed search has already been told to the
        // player in CR_Server_Matching.
        if (!match.IsComplete)
        {
            // One name is enough for the log: if both decks are missing, the player's own side is
            // reported.
            string missing = match.goodNetDataPVPDeck == null ? nameof(match.goodNetDataPVPDeck) : nameof(match.evilNetDataPVPDeck);
            RulesLog.Info($"{nameof(CR_MatchingAndBattleStart)} : {missing} is null");
        }
        // The start action runs only for a complete match, as the second half is not evaluated
        // otherwise.
        bool isStarted = match.IsComplete && Start(match);
        yield return Wait.For(GameHold.CR_EndHoldGame());
        // The battle mode changes after the hold has ended. With a controller of another type the
        // cast gives null and nothing happens.
        if (isStarted) (CompBattleController.Instance as CompBattleController_Campaign)?.GoRankingPVPMode();
    }

    /// <summary>Looks for an opponent without going to fight him.</summary>
    public IEnumerator<Wait> CR_Server_Matching(bool p_UseHold, bool p_UseRefresh)
    {
        // A caller that already holds the game passes false, so that the hold is not taken and
        // released a second time inside his own.
        if (p_UseHold) yield return Wait.For(GameHold.CR_StartHoldGame());
        // A fresh match drops the former opponent, so a failed search cannot start a fight against
        // him.
        match = new();
        yield return Wait.For(match.CR_Find());
        Tell_Failure(match.resultType);
        if (p_UseRefresh) Refresh();
        if (p_UseHold) yield return Wait.For(GameHold.CR_EndHoldGame());
    }

    /// <summary>
    /// Runs the start action and answers whether the fight may begin. A failure is told to the
    /// player here.
    /// </summary>
    private static bool Start(RankingPVPMatch p_Match)
    {
        ActionItem_RankingPVP_Start action = p_Match.Start();
        // Anything but a failure leaves without a message, and only a success counts as started.
        // Below this line the action has failed.
        if (action.actionResultType != ActionResultType.Fail) return action.actionResultType == ActionResultType.Success;
        (string strId, JPopMessage.SizeType size) = action.failType switch
        {
            ActionItem_RankingPVP_Start.FailType.CalcTime => (Str_UI_RankingPvp_FailMsgClosingTime, JPopMessage.SizeType.OneLine),
            ActionItem_RankingPVP_Start.FailType.NotEnoughTicket => (Str_UI_RankingPvp_FailMsgNotEnoughtTriesCount, JPopMessage.SizeType.OneLine),
            ActionItem_RankingPVP_Start.FailType.NotEnoughChallengeableCount =>
                (Str_UI_RankingPvp_FailMsgChallengeLimitOver, JPopMessage.SizeType.TwoLine),
            ActionItem_RankingPVP_Start.FailType.NotMatchedVersion => (Str_UI_RankingPvp_FailMsgNeedUpdateDragon, JPopMessage.SizeType.TwoLine),
            ActionItem_RankingPVP_Start.FailType.TeamPresetDuplication => (Str_UI_RankingPvp_FailMsgSameDragon, JPopMessage.SizeType.OneLine),
            _ => (Str_UI_RankingPvpPopFormation_FailMsgNotenoughDragon, JPopMessage.SizeType.OneLine),
        };
        // Opening and closing times are passed along whatever the reason is, so each of the texts
        // can name them.
        Refusal.Pop_LargeText(JTableManager.Get_StringFormat(strId, Get_CalcStartTimeStr(), Get_CalcEndTimeStr()), size);
        return false;
    }

    /// <summary>
    /// Null and any type not listed pass in silence. A missing deck record goes to the log only,
    /// without a message to the player.
    /// </summary>
    private static void Tell_Failure(GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType? p_Type)
    {
        switch (p_Type)
        {
            case GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Fail_MyPVPDeckDoesNotExist:
                Refusal.Pop_Large(Str_UI_RankingPvp_FailMsgNotenoughDragon);
                break;
            case GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Fail_NoMatchedBattlePower:
                Refusal.Pop_Large(Str_UI_RankingPvp_NotFoundSimilarPlayer);
                break;
            case GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Fail_XmlNotExists:
                RulesLog.Info($"{nameof(CompGUIWindow_RankingPVP)} -> {p_Type}");
                break;
        }
    }
}
