namespace ROzuredura;

/// <summary>Loads ahead what is needed in a hurry later. Only the very first step of the program does.</summary>
public sealed class JGameStarterStep_JResources : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_JResources))]
    private static Node Template() => new(nameof(JGameStarterStep_JResources)) { new JGameStarterStep_JResources() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (!isDone)
        {
            JResources.PreloadPrefab();
            SoundBank.Prepare();
            TableCache.Prepare();
        }
        End_Step(JGameStarter.StepStatus.Finished);
        yield break;
    }
}
