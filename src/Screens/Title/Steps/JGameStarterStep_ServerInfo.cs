namespace ROzuredura;

/// <summary>Learns where the chosen game server is and which tables it plays by.</summary>
public sealed class JGameStarterStep_ServerInfo : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_ServerInfo))]
    private static Node Template() => new(nameof(JGameStarterStep_ServerInfo)) { new JGameStarterStep_ServerInfo() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        yield return Wait.NextFrame;
        _ = new JWWW.RequestExecutor_GetServerInfo(new GetServerInfoRequest(), Did_ServerInfo);
    }

    public void Did_ServerInfo(GetServerInfoResponse p_Response) => End_Step(JGameStarter.StepStatus.Finished);
}
