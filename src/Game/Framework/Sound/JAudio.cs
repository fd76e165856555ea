/*
 * Describes a sound as data, with its kind, priority, volume and timing, and offers one static
 * entry point, Play, to which other components hand such clips.
 */
namespace ROzuredura;

/// <summary>Everything that is heard goes through here.</summary>
public sealed partial class JAudio : JCoreSingleton<JAudio>
{
    public enum AudioType { BGM, Effect, UI, Voice }

    public enum PriorityType { VeryHigh, High, Normal, Low, VeryLow }

    [Template("JAudio_Prefab")]
    private static Node Template() => new("JAudio") { new JAudio() };

    protected override void OnCreated() { }

    /// <summary>
    /// The body is empty, so a call has no effect and null is accepted.
    /// </summary>
    public static void Play(JAudioClip? p_JAudioClip) { }

    public sealed class JAudioClip
    {
        public string name = "";
        public AudioType audioType = AudioType.Effect;
        /// <summary>
        /// Without a value this is VeryHigh, the first member of the enum, and not Normal.
        /// </summary>
        public PriorityType priority;
        public float volumeMultiply = 1;
        public bool loop;
        public float fadeIn, delay;
        public bool playOnEnable;
        public float omitInSeconds;
        public string omissionId = "";
    }
}
