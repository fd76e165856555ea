namespace ROzuredura;

/// <summary>The place of the terms. This client asks nobody to agree to any, so the step only passes; a panel would report to it.</summary>
public sealed class JGameStarterStep_Agreement : JGameStarterStepBase
{
    public Node? _agreementGo;

    [Template(nameof(JGameStarterStep_Agreement))]
    private static Node Template() => new(nameof(JGameStarterStep_Agreement)) { new JGameStarterStep_Agreement() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        yield return Wait.NextFrame;
        End_Step(JGameStarter.StepStatus.Finished);
    }

    public void Did_Agree()
    {
        JTouchInput.Remove_ForceAllowUIInputLabel(nameof(JGameStarterStep_Agreement));
        Stage.Current.Store.SetInt("GeneralConditionsAgreementNew", 1);
        Stage.Current.Store.SetInt("GeneralConditionsAgreement", 1);
        _agreementGo?.Destroy();
        Info("   약관 동의");
        End_Step(JGameStarter.StepStatus.Finished);
    }

    public static void Need_Agree() => Refusal.Pop_Plain(Str_System_FailGeneralConditionsNotAgree);
}
