namespace ROzuredura;

/// <summary>Waits for nothing, but the country must be known by now.</summary>
public sealed class JGameStarterStep_TitleLogoShow : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_TitleLogoShow))]
    private static Node Template() => new(nameof(JGameStarterStep_TitleLogoShow)) { new JGameStarterStep_TitleLogoShow() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        JGameStarter.Instance!.Show_TitleLogo();
        End_Step(JGameStarter.StepStatus.Finished);
        yield break;
    }
}
