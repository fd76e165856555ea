/*
 * Sends a link request to the server only if no platform player id was saved when the game
 * started. The answer reaches Did_LinkOldAccountToDoza, which ends the step on success and on the
 * refusals that are to be expected. Any other result shows a fatal error and leaves the step open.
 */
namespace ROzuredura;

/// <summary>A device that knows an account from before the platform has the server link it, once.</summary>
public sealed class JGameStarterStep_LinkOldAccountToDoza : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_LinkOldAccountToDoza))]
    private static Node Template() => new(nameof(JGameStarterStep_LinkOldAccountToDoza)) { new JGameStarterStep_LinkOldAccountToDoza() };

    private static string LogTag => Tag("JGameStarterDoza_LinkOldAccountToDoza", "#33aaff");

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        yield return Wait.NextFrame;
        long current = JMarketPlatform.Instance.dozaPlayerId, saved = JWWW.Instance.SavedDozaPlayerId_InPlayerPrefs;
        RulesLog.Info($"{LogTag}Doza Player ID : {current}");
        // What counts is that an id was saved, not which one: a saved id that differs from the
        // current one is logged, and no request is sent.
        if (JWWW.Instance.IsSavedDozaPlayerId_InPlayerPrefs_OnGameInit)
        {
            RulesLog.Info($"{LogTag}Saved Doza Player ID : {saved}{(saved == current ? "" : " (different)")}");
            End_Step(JGameStarter.StepStatus.Finished);
            yield break;
        }
        _ = new JWWW.RequestExecutor_LinkOldAccountToDoza(
            new()
            {
                dozaIdInPlayerPrefs = JWWW.Instance.IsSavedDozaPlayerId_InPlayerPrefs_OnGameInit,
                uidInPlayerPrefs = JWWW.Instance.IsSavedUid_InPlayerPrefs_OnGameInit,
            },
            Did_LinkOldAccountToDoza);
    }

    public void Did_LinkOldAccountToDoza(LinkOldAccountToDozaResponse p_Response)
    {
        switch (p_Response.result)
        {
            case LinkResultType.SUCCESS:
                RulesLog.Info($"{LogTag}SUCCESS : 이번에 성공적으로 연결되었다.");
                break;
            // A new user has nothing to link and an account already linked needs no second link,
            // so the start goes on.
            case LinkResultType.Fail_NewUser_NoProviderFromClient or LinkResultType.Fail_NewUser_NoProviderInDB
                or LinkResultType.Fail_savedUIDIsAlreadyLinked or LinkResultType.Fail_ProviderIDIsAlreadyLinked:
                RulesLog.Info($"{LogTag}연결되지 않았으나, 정상적인 상황으로 볼수 있다.");
                break;
            default:
                RulesLog.Warning($"{LogTag}!!!!!!!!!!! 비정상적 상황이므로, 다음 단계로 진행하면 안된다.");
                JWWW.Show_FatalError();
                // Returns where the other cases break, so that End_Step below is not reached.
                return;
        }
        End_Step(JGameStarter.StepStatus.Finished);
    }
}
