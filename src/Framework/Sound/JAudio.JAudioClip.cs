namespace ROzuredura;

public sealed partial class JAudio
{
    /// <summary>A sound as an object wants it played.</summary>
    public sealed class JAudioClip
    {
        public string name = "";

        /// <summary>None takes the sound of the name.</summary>
        public SoundClip? audioClip;
        public AudioType audioType = AudioType.Effect;
        public PriorityType priority;
        public float volumeMultiply = 1;
        public bool loop;
        public float fadeIn;

        /// <summary>In game time.</summary>
        public float delay;
        public bool playOnEnable;

        /// <summary>Requests this soon after its last start are dropped.</summary>
        public float omitInSeconds;
        public string omissionId = "";
        public double startedRealTime = double.MinValue;
        public SoundSource? assignedAudioSource;
    }
}
