/*
 * Plays a sound on a click or a submit: its own clip if useCustom is set, where null stays silent,
 * else the default of JAudio.
 */
namespace ROzuredura;

/// <summary>The click of a button.</summary>
public sealed class JAudio_ButtonSoundPlayer : Component, IPointerClick, ISubmit
{
    public bool useCustom;
    public JAudio.JAudioClip? jAudioClip;

    public void OnPointerClick(PointerEvent e) => Play();

    public void OnSubmit() => Play();

    public void Play() => JAudio.Play(useCustom ? jAudioClip : JAudio.Instance.defaultJAudioClip_Button);
}
