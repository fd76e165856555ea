/*
 * Runs the launch as sequences: the publisher logo with the splash steps behind it, the developer
 * logo, then the title with the main steps and their progress. CR_Play_Step ends at the tap
 * prompt, and OnButtonClicked leads on to CR_Play_AfterStep, which runs the last steps and loads
 * the main scene. The three lists go through CR_RunSteps, one step at a time and in list order.
 */
namespace ROzuredura;

/// <summary>The way from the first logo into the game.</summary>
public sealed partial class JGameStarter
{
    private const float LogoSeconds = 1.5f, LogoFade = 0.12f, TitleFade = 0.2f;

    private IEnumerator<Wait> CR_Play_Step()
    {
        yield return Wait.NextFrame;
        StageTime time = Stage.Current.Time;
        double start = time.Real;
        logoPanel_Publisher.SetActive(true);
        yield return Wait.For(JPop.CR_PopFaderFadeIn(LogoFade));
        yield return Wait.For(CR_RunSteps(_splashLogoStep_List));
        // The fade and the splash steps count towards the logo's time: if they took 0.9 s, 0.6 s
        // are left to wait, and from 1.5 s on none.
        if (time.Real < start + LogoSeconds) yield return Wait.RealSeconds(start + LogoSeconds - time.Real);
        yield return Wait.For(JPop.CR_PopFaderFadeOut(LogoFade));

        logoPanel_Publisher.SetActive(false);
        logoPanel_Developer.SetActive(true);
        yield return Wait.For(JPop.CR_PopFaderFadeIn(LogoFade));
        yield return Wait.RealSeconds(LogoSeconds);
        yield return Wait.For(JPop.CR_PopFaderFadeOut(LogoFade));

        JPop.PopWaiting();
        logoPanel_Developer.SetActive(false);
        titlePanel.SetActive(true);
        titleObject.SetActive(true);
        yield return Wait.For(JPop.CR_PopFaderFadeIn(TitleFade));
        yield return Wait.For(CR_RunSteps(_step_List, titleProgress));
        JPop.PopWaitingClose();
        RulesLog.Info($"{LogTag}Wait Touch To Start");
        yield return Wait.NextFrame;

        tapToStart.SetActive(true);
        JPop.PopLoadingClose();
        yield return Wait.RealSeconds(autoStartAfter);
        OnButtonClicked();
    }

    private IEnumerator<Wait> CR_Play_AfterStep()
    {
        JPop.PopWaiting();
        yield return Wait.For(CR_RunSteps(_afterButtonStep_List));
        JPop.PopWaitingClose();
        JAudio.Stop_All(static () => Stage.Current.LoadScene(JGameMainSceneName), p_IsExceptUI: true);
    }

    private IEnumerator<Wait> CR_RunSteps(List<JGameStarterStepBase> p_Step_List, TitleProgress? p_Progress = null)
    {
        for (int i = 0; i < p_Step_List.Count; i++)
        {
            // The share of steps already done: the fourth of eight starts at 3/8 = 0.375. Without
            // the cast the division would give 0 each time.
            p_Progress?.Show(p_Step_List[i], (float)i / p_Step_List.Count);
            yield return Wait.For(CR_RunStep(p_Step_List[i]));
            yield return Wait.NextFrame;
        }
        p_Progress?.End();
    }

    private IEnumerator<Wait> CR_RunStep(JGameStarterStepBase p_Step)
    {
        string name = p_Step.GetType().Name;
        RulesLog.Info($"{LogTag}Step Start! : {name} ◆◆◆◆◆◆◆◆◆◆◆◆◆◆◆◆◆◆◆◆");
        Info(name);
        p_Step.Init(this);
        // Sets the status to Processing, so the loop below holds until the step calls End_Step. A
        // step that does not call it stops the launch here.
        p_Step.Start_Step();
        while (p_Step.status == StepStatus.Processing) yield return Wait.NextFrame;
        if (p_Step.status != StepStatus.Error) RulesLog.Info($"{LogTag}Step End : {name}");
    }
}
