/*
 * Keeps a list of clips for an object and passes them to JAudio.Play, either the whole list in
 * order or those of one name.
 */
namespace ROzuredura;

/// <summary>The sounds of an object.</summary>
public sealed partial class JAudio_ClipHolder : Component
{
    public List<JAudio.JAudioClip> jAudioClip_List = [];

    public void Play()
    {
        foreach (JAudio.JAudioClip clip in jAudioClip_List) JAudio.Play(clip);
    }

    /// <summary>
    /// Plays each clip that bears the name, not just the first; clips without a name are skipped.
    /// </summary>
    public void Play(string p_Name)
    {
        foreach (JAudio.JAudioClip clip in jAudioClip_List)
            if (clip.name.Length > 0 && clip.name == p_Name) JAudio.Play(clip);
    }
}
