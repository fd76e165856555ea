/*
 * Divides the stage's sound sources among music, effects, interface sounds and voices, and plays
 * clips on them. Play hands a clip to Request, which finds a source, and _playingAudio remembers
 * by source index which clip each one holds. EachFrame walks that table to raise clips that fade
 * in and to forget finished ones. OnCreated has to run before anything is played, since it fills
 * the groups and loads the settings.
 */
namespace ROzuredura;

/// <summary>Everything that is heard goes through here. A fixed set of sources serves each kind of sound; the less important give way.</summary>
public sealed partial class JAudio : JCoreSingleton<JAudio>
{
    public enum AudioType { BGM, Effect, UI, Voice }

    /// <summary>A larger value is less important.</summary>
    public enum PriorityType { VeryHigh, High, Normal, Low, VeryLow }

    public const int BGM_AudioSource_CountLimit = 1, Effect_AudioSource_CountLimit = 5, UI_AudioSource_CountLimit = 3, Voice_AudioSource_CountLimit = 3;

    public JAudioClip defaultJAudioClip_Button = new() { name = "Click", audioType = AudioType.UI };
    public List<OmissionInfo> omissionInfo_List = [];

    private readonly Dictionary<string, OmissionInfo> _omissionInfo_Dic = new(StringComparer.Ordinal);
    /// <summary>
    /// Written by SoundSource.Index and read by position in Sources, so the two must agree.
    /// </summary>
    private readonly JAudioClip?[] _playingAudio = new JAudioClip?[Engine.Sound.SourceCount];
    private SoundSource[] _bgm = [], _effect = [], _ui = [], _voice = [];

    [Template("JAudio_Prefab")]
    private static Node Template() => new("JAudio")
    {
        new JAudio
        {
            omissionInfo_List =
            [
                new() { omissionId = "Hit" },
                new() { omissionId = "Shot" },
                new() { omissionId = "Death", playOnlyEveryNth = 2 },
            ],
        },
    };

    protected override void OnCreated()
    {
        SoundSource[] sources = [.. Node.Stage.Sound.Sources];
        // The ranges follow the count limits 1, 5 and 3: music has index 0, effects 1 to 5,
        // interface sounds 6 to 8, and voices the rest. A changed limit needs changed ranges.
        _bgm = sources[..1];
        _effect = sources[1..6];
        _ui = sources[6..9];
        _voice = sources[9..];
        _bgm[0].Group = SoundGroup.Music;
        Load_JAudioSetting();
        // Add throws on a repeated id, so each omissionId may stand in the list once.
        foreach (OmissionInfo info in omissionInfo_List) _omissionInfo_Dic.Add(info.omissionId, info);
        // Clear takes this handler off again and WhenDestroyed the click handler; a new
        // subscription needs its counterpart as well.
        JPop.PopScreenSaverEventAdd(Mute_BGM);
        Node.Stage.Input.Events.ControlUsed += Play_Click;
    }

    protected override void EachFrame()
    {
        double now = Node.Stage.Time.Real;
        for (int i = 0; i < _playingAudio.Length; i++)
        {
            if (_playingAudio[i] is not { } clip) continue;
            SoundSource source = Node.Stage.Sound.Sources[i];
            // With a fadeIn of 2 and a volumeMultiply of 0.6 the volume is 0.3 after one second
            // and stays at 0.6 from the second on. Music is left alone while the screen saver
            // shows, or the fade would undo the mute.
            if (!source.IsPlaying) _playingAudio[i] = null;
            else if (clip.fadeIn != 0 && !(clip.audioType == AudioType.BGM && JPop.IsPopScreenSaverShow))
                source.Volume = clip.volumeMultiply * (float)Math.Min(1, (now - clip.startedRealTime) / clip.fadeIn);
        }
    }

    public override void Clear()
    {
        // JPop may be gone by now, so it is asked only while it exists.
        if (!JPop.IsNull) JPop.PopScreenSaverEventRemove(Mute_BGM);
        foreach (SoundSource source in Node.Stage.Sound.Sources) source.Stop();
        base.Clear();
    }

    protected override void WhenDestroyed()
    {
        Node.Stage.Input.Events.ControlUsed -= Play_Click;
        base.WhenDestroyed();
    }

    public static void Play(JAudioClip? p_JAudioClip)
    {
        if (p_JAudioClip != null) Instance.Request(p_JAudioClip);
    }

    public static void Stop_All(Action? p_OnStop = null, bool p_IsExceptUI = false)
    {
        JAudio audio = Instance;
        Stop(audio._effect);
        Stop(audio._voice);
        if (!p_IsExceptUI) Stop(audio._ui);
        // The callback travels with the music, so it comes after the fade and not when the other
        // sounds stop.
        Stop_BGM(p_OnStop);
        Array.Clear(audio._playingAudio);
    }

    public static void Stop_Effect()
    {
        Stop(Instance._effect);
        foreach (SoundSource source in Instance._effect) Instance._playingAudio[source.Index] = null;
    }

    public SoundSource[]? Get_AudioSource(AudioType p_AudioType) => p_AudioType switch
    {
        AudioType.BGM => _bgm,
        AudioType.Effect => _effect,
        AudioType.UI => _ui,
        AudioType.Voice => _voice,
        _ => null,
    };

    /// <summary>Every control is heard, in its own way if it has one.</summary>
    private void Play_Click(Control p_Control)
    {
        // A control with its own player is passed over, or one click would ask for two sounds.
        if (p_Control.Node.Get<JAudio_ButtonSoundPlayer>() == null) Request(defaultJAudioClip_Button);
    }

    private static void Stop(SoundSource[] p_Sources)
    {
        foreach (SoundSource source in p_Sources) source.Stop();
    }
}
