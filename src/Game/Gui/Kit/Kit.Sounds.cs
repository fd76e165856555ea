/*
 * Makes clip descriptions for templates. The order of MessageSounds counts wherever a list is read
 * by position, as JPopMessageItem reads its sounds.
 */
namespace ROzuredura;

public static partial class Kit
{
    /// <summary>For news, success and failure.</summary>
    public static List<JAudio.JAudioClip> MessageSounds() => [Sound("Message_Info"), Sound("Message_Success"), Sound("Message_Fail")];

    /// <summary>
    /// Marked as UI, while the clip in a Jingle keeps the default type, Effect.
    /// </summary>
    public static JAudio.JAudioClip Sound(string name) => new() { name = name, audioType = JAudio.AudioType.UI };

    /// <summary>Heard whenever the object appears.</summary>
    public static JAudio_ClipHolder Jingle(string name) => new() { jAudioClip_List = [new() { name = name, playOnEnable = true }] };
}
