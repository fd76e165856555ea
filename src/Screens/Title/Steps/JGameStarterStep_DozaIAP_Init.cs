/*
 * Asks the platform to connect its stores and ends the step once the callback reports success. A
 * failure starts a coroutine that waits and then asks again with the same callback, as often as it
 * takes. The editor skips all of this.
 */
namespace ROzuredura;

/// <summary>Connects the platform's stores, however often that takes.</summary>
public sealed class JGameStarterStep_DozaIAP_Init : JGameStarterStepBase
{
    private int retryCount;

    [Template(nameof(JGameStarterStep_DozaIAP_Init))]
    private static Node Template() => new(nameof(JGameStarterStep_DozaIAP_Init)) { new JGameStarterStep_DozaIAP_Init() };

    private static string LogTag => Tag("JGameStarterDoza", "#3377ff");

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (Stage.Current.App.IsEditor)
        {
            End_Step(JGameStarter.StepStatus.Finished);
            yield break;
        }
        RulesLog.Info($"{LogTag}Try marketConnect");
        IAPV4.marketConnect(onIAPV4MarketInfo);
    }

    private void onIAPV4MarketInfo(ResultAPI p_Result, List<IAPV4.IAPV4Type> p_Iapv4TypeList)
    {
        RulesLog.Info($"{LogTag}onIAPV4MarketInfo : {p_Result}");
        if (p_Result.isSuccess()) End_Step(JGameStarter.StepStatus.Finished);
        else StartSequence(CR_Retry());
    }

    private IEnumerator<Wait> CR_Retry()
    {
        // The count is used before it is raised, so the pauses last 1, 4, 7 seconds and so on.
        yield return JGameStarterStep_Doza_Init.Pause_Before_Retry(retryCount++);
        IAPV4.marketConnect(onIAPV4MarketInfo);
    }
}
