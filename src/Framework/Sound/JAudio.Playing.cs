/*
 * Turns a request for a sound into a playing source. Music goes to its own fading sequence, while
 * other sounds must pass the effect switch, the clip's own gap and the shared count of its
 * omission group before a source is sought. Do_Play then sets up the source and records the clip
 * under the source's index, where EachFrame finds it for fading in.
 */
namespace ROzuredura;

public sealed partial class JAudio
{
    private void Request(JAudioClip p_Clip)
    {
        // Cleared first, so that a dropped request does not leave the source of an earlier play on
        // the clip.
        p_Clip.assignedAudioSource = null;
        if (p_Clip.audioType == AudioType.BGM)
        {
            StartSequence(CR_StopAndPlay_BGM(p_Clip));
            Mute_BGM(JPop.IsPopScreenSaverShow);
            return;
        }
        double now = Node.Stage.Time.Real;
        // Interface sounds and voices stop here too, since music alone was handled above.
        if (!JAudioSettingInstance.master_Effect_On || JPop.IsPopScreenSaverShow) return;
        if (p_Clip.omitInSeconds != 0 && now < p_Clip.startedRealTime + p_Clip.omitInSeconds) return;
        if (p_Clip.omissionId.Length > 0 && !Passes_Omission(p_Clip.omissionId, now)) return;
        // A delayed clip gets its source after the delay, because the sources may be in other use
        // by then.
        if (p_Clip.delay != 0) StartSequence(CR_Play_Delayed(p_Clip));
        else if (Get_AudioSource_ToPlay(p_Clip.audioType, p_Clip.priority) is { } source) Do_Play(source, p_Clip);
    }

    /// <summary>Thins out what is asked for too often, like the hits of a large fight.</summary>
    private bool Passes_Omission(string p_OmissionId, double p_Now)
    {
        if (!_omissionInfo_Dic.TryGetValue(p_OmissionId, out OmissionInfo? info))
        {
            RulesLog.Error($"Audio에 OmissionId : {p_OmissionId} 가 없습니다.");
            return false;
        }
        if (!info.Passes(p_Now)) return false;
        // A refused sound does not move the time, so a stream of requests cannot keep the group
        // silent by prolonging the gap.
        info.lastPlayTime = p_Now;
        return true;
    }

    /// <summary>A free source, else the least important one that is no more important than the request, furthest into its sound.</summary>
    public SoundSource? Get_AudioSource_ToPlay(AudioType p_AudioType, PriorityType p_PriorityType) =>
        Get_IdleAudioSource(p_AudioType) ?? Get_LowPriorityAudioSource(p_AudioType, p_PriorityType);

    public SoundSource? Get_IdleAudioSource(AudioType p_AudioType) =>
        Array.Find(Get_AudioSource(p_AudioType) ?? [], static source => !source.IsPlaying);

    public SoundSource? Get_LowPriorityAudioSource(AudioType p_AudioType, PriorityType p_PriorityType)
    {
        SoundSource? found = null;
        foreach (SoundSource source in Get_AudioSource(p_AudioType) ?? [])
        {
            // A request of Normal, which is 2, passes over sources at 0 and 1 and may take one at
            // 2, 3 or 4.
            if (source.Priority < (int)p_PriorityType) continue;
            if (found == null || source.Priority > found.Priority || (source.Priority == found.Priority && source.Position > found.Position))
                found = source;
        }
        return found;
    }

    public void Do_Play(SoundSource? p_AudioSource, JAudioClip p_Clip)
    {
        if (p_AudioSource == null)
        {
            RulesLog.Error("__audioSource is null!");
            return;
        }
        p_AudioSource.Stop();
        p_AudioSource.Clip = p_Clip.audioClip ?? (p_Clip.audioType == AudioType.BGM ? SoundBank.FindMusic(p_Clip.name) : SoundBank.Find(p_Clip.name));
        // With a fade-in the source starts silent and EachFrame raises it.
        p_AudioSource.Volume = p_Clip.fadeIn != 0 ? 0 : p_Clip.volumeMultiply;
        p_AudioSource.Loop = p_Clip.loop;
        p_AudioSource.Priority = (int)p_Clip.priority;
        p_AudioSource.Play();
        p_Clip.assignedAudioSource = p_AudioSource;
        p_Clip.startedRealTime = Node.Stage.Time.Real;
        _playingAudio[p_AudioSource.Index] = p_Clip;
    }

    private IEnumerator<Wait> CR_Play_Delayed(JAudioClip p_Clip)
    {
        yield return Wait.GameSeconds(p_Clip.delay);
        // If every source holds something more important this passes null, which Do_Play logs
        // without playing.
        Do_Play(Get_AudioSource_ToPlay(p_Clip.audioType, p_Clip.priority), p_Clip);
    }
}
