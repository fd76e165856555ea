namespace ROzuredura;

public static partial class Kit
{
    /// <summary>For news, success and failure.</summary>
    public static List<JAudio.JAudioClip> MessageSounds() => [Message("Message_Info"), Message("Message_Success"), Message("Message_Fail")];

    public static JAudio.JAudioClip Sound(string name) => new() { name = name, audioType = JAudio.AudioType.UI };

    /// <summary>Closing and going back sound lower than a click.</summary>
    public static JAudio_ButtonSoundPlayer Back() => new() { useCustom = true, jAudioClip = Sound("Back") };

    /// <summary>Heard whenever the object appears.</summary>
    public static JAudio_ClipHolder Jingle(string name) => new() { jAudioClip_List = [new() { name = name, playOnEnable = true }] };

    /// <summary>Whoever taps on and on hears the reason once.</summary>
    private static JAudio.JAudioClip Message(string name) => new()
    {
        name = name, audioType = JAudio.AudioType.UI, volumeMultiply = 0.6f, omitInSeconds = 0.8f,
    };
}
