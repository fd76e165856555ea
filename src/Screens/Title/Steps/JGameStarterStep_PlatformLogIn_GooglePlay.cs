namespace ROzuredura;

/// <summary>This client has no game services of a store to sign in to.</summary>
public sealed class JGameStarterStep_PlatformLogIn_GooglePlay : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_PlatformLogIn_GooglePlay))]
    private static Node Template() => new(nameof(JGameStarterStep_PlatformLogIn_GooglePlay)) { new JGameStarterStep_PlatformLogIn_GooglePlay() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        End_Step(JGameStarter.StepStatus.Finished);
        yield break;
    }
}
