/*
 * Creates the chat and switches it off before the step ends; Create has to come first, since the
 * next line relies on Instance.
 */
namespace ROzuredura;

public sealed class JGameStarterStep_InitChat : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_InitChat))]
    private static Node Template() => new(nameof(JGameStarterStep_InitChat)) { new JGameStarterStep_InitChat() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        CompGUIChat.Create();
        CompGUIChat.Instance!.ToggleSetActiveChatGo(false);
        End_Step(JGameStarter.StepStatus.Finished);
        yield break;
    }
}
