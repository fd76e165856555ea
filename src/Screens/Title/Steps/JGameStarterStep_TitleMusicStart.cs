/*
 * Starts the clip holder of the shared starter playing and reports the step as finished in the
 * same run, without waiting for the music.
 */
namespace ROzuredura;

public sealed class JGameStarterStep_TitleMusicStart : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_TitleMusicStart))]
    private static Node Template() => new(nameof(JGameStarterStep_TitleMusicStart)) { new JGameStarterStep_TitleMusicStart() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        jGameStarter.jAudio_ClipHolder.Play();
        End_Step(JGameStarter.StepStatus.Finished);
        yield break;
    }
}
