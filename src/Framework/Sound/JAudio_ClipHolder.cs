/*
 * Hands an object's clips to JAudio, which may still drop them: those marked playOnEnable whenever
 * the object is enabled, the others when Play is called.
 */
namespace ROzuredura;

/// <summary>The sounds of an object.</summary>
public sealed class JAudio_ClipHolder : Component
{
    public List<JAudio.JAudioClip> jAudioClip_List = [];

    protected override void WhenAuthored()
    {
        foreach (JAudio.JAudioClip clip in jAudioClip_List)
            if (clip.name.Length == 0) RulesLog.Error("오디오에 이름을 지정하세요!");
    }

    protected override void WhenEnabled()
    {
        foreach (JAudio.JAudioClip clip in jAudioClip_List)
            if (clip.playOnEnable) JAudio.Play(clip);
    }

    public void Play()
    {
        foreach (JAudio.JAudioClip clip in jAudioClip_List) JAudio.Play(clip);
    }

    public void Play(string p_Name)
    {
        // Clips that share the name are all requested, and an empty name matches none.
        foreach (JAudio.JAudioClip clip in jAudioClip_List)
            if (clip.name.Length > 0 && clip.name == p_Name) JAudio.Play(clip);
    }
}
