/*
 * Starts and stops the music on its single source and lets a playing piece fade out before the
 * next begins. Both steps run as sequences over several frames, so _awaitedMusic holds the latest
 * wish and each waiting start checks it again after the fade.
 */
namespace ROzuredura;

public sealed partial class JAudio
{
    private const float FadeOutSeconds = 0.5f;

    private bool _isPlayingBGM;
    private JAudioClip? _awaitedMusic;

    public static bool IsPlayingBGM => Instance._isPlayingBGM;

    public static void Stop_BGM(Action? p_OnStop = null)
    {
        // Clearing the wish makes a start that still waits for its fade give up.
        Instance._awaitedMusic = null;
        Instance.StartSequence(Instance.CR_Stop_BGM(p_OnStop));
    }

    /// <summary>Silent while the screen saver shows.</summary>
    public static void Mute_BGM(bool p_IsMute)
    {
        RulesLog.Info($"JAudio : Mute {p_IsMute}");
        Instance._bgm[0].Volume = p_IsMute ? 0 : 1;
    }

    private IEnumerator<Wait> CR_StopAndPlay_BGM(JAudioClip p_Clip)
    {
        _awaitedMusic = p_Clip;
        if (_bgm[0].IsPlaying) yield return Wait.For(CR_Stop_BGM(null));
        if (_awaitedMusic != p_Clip) yield break; // by now something else is wanted
        _isPlayingBGM = true;
        Do_Play(_bgm[0], p_Clip);
        // Do_Play has just set the volume from the clip, so the mute has to be applied again after
        // it.
        if (JPop.IsPopScreenSaverShow) _bgm[0].Volume = 0;
    }

    private IEnumerator<Wait> CR_Stop_BGM(Action? p_OnStop)
    {
        _isPlayingBGM = false;
        SoundSource music = _bgm[0];
        if (music.IsPlaying)
        {
            float volume = music.Volume;
            double start = Node.Stage.Time.Real;
            while (Node.Stage.Time.Real - start < FadeOutSeconds)
            {
                // From a volume of 0.8, a quarter of a second gives 0.8 * (1 - 0.25 / 0.5) = 0.4.
                music.Volume = volume * (1 - (float)(Node.Stage.Time.Real - start) / FadeOutSeconds);
                yield return Wait.NextFrame;
            }
            music.Volume = 0;
            music.Stop();
            yield return Wait.NextFrame;
            music.Volume = 1;
        }
        p_OnStop?.Invoke();
    }
}
