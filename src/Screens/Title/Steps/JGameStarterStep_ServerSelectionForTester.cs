/*
 * Shows testers the configured servers when the program runs in debug mode outside the editor, and
 * finishes at once otherwise. The coroutine leaves the list open; a choice calls Select_Server,
 * which stores the index and ends the step.
 */
namespace ROzuredura;

/// <summary>Testers choose whom all requests go to.</summary>
public sealed class JGameStarterStep_ServerSelectionForTester : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_ServerSelectionForTester))]
    private static Node Template() => new(nameof(JGameStarterStep_ServerSelectionForTester)) { new JGameStarterStep_ServerSelectionForTester() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (Stage.Current.App.IsEditor || !JKernel.DebugMode)
        {
            End_Step(JGameStarter.StepStatus.Finished);
            yield break;
        }
        ROzureduraConfig config = ROzureduraConfig.Instance;
        // Entries keep the order of serverUrlList, so each captures its own place there as the
        // index to store.
        JPop.PopSelectionList(
            "Select Server for Tester", config.ServerURLIndex,
            config.serverUrlList.Select((server, i) => (server.name, new Action(() => Select_Server(i)))));
    }

    public void Select_Server(int p_Index)
    {
        RulesLog.Warning($"Server : {p_Index}");
        ROzureduraConfig.serverIndexOverridedForMobile = p_Index;
        End_Step(JGameStarter.StepStatus.Finished);
    }
}
