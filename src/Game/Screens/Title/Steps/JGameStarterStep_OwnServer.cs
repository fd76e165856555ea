namespace ROzuredura;

/// <summary>Waits until the game server that came with this program answers, and has all requests go there.</summary>
public sealed class JGameStarterStep_OwnServer : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_OwnServer))]
    private static Node Template() => new(nameof(JGameStarterStep_OwnServer)) { new JGameStarterStep_OwnServer() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (GameSurroundings.Current.OwnServer is not { } server)
        {
            End_Step(JGameStarter.StepStatus.Finished);
            yield break;
        }
        while (server.Address == null && server.Failure == null) yield return Wait.NextFrame;
        if (server.Failure == null)
        {
            ROzureduraConfig.Instance.Use_Server(server.Address!);
            End_Step(JGameStarter.StepStatus.Finished);
        }
        // All other steps would wait for it in vain.
        while (server.Failure == null) yield return Wait.NextFrame;
        JWWW.Show_ServerLost(server);
    }
}
