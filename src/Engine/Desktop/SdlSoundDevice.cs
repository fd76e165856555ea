/*
 * Plays stereo floats through SDL's audio streams. TryOpen opens the group devices first and then
 * creates the streams, which belong to no device yet: a source is heard only once SetGroup has
 * bound its stream. After that Put queues samples, Waiting tells how many are left, and SDL pulls
 * them on its own thread, where Soften works on the finished mix of each group.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

/// <summary>The loudspeakers: one stream for each source, one logical device with a volume of its own for each group. The library mixes.</summary>
internal sealed unsafe class SdlSoundDevice : ISoundDevice, IDisposable
{
    /// <summary>
    /// Indexed by the number of a SoundGroup, so its values must stay 0 and 1. An entry of 0 is a
    /// device that did not open.
    /// </summary>
    private readonly SDL_AudioDeviceID[] _groups = new SDL_AudioDeviceID[2];
    private readonly SDL_AudioStream*[] _streams = new SDL_AudioStream*[Sound.SourceCount];

    private SdlSoundDevice() { }

    /// <summary>None on a machine without sound.</summary>
    public static SdlSoundDevice? TryOpen()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var device = new SdlSoundDevice();
        // What Put delivers. The streams get no output format, since binding gives them that of
        // the device.
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundClip.Rate };
        for (int i = 0; i < device._groups.Length; i++)
        {
            device._groups[i] = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
            if (device._groups[i] == 0)
            {
                // Works on a half-opened device too: Dispose skips devices that are 0 and streams
                // that are null, and takes back the SDL_InitSubSystem above.
                device.Dispose();
                return null;
            }
            SDL_SetAudioPostmixCallback(device._groups[i], &Soften, IntPtr.Zero);
        }
        for (int i = 0; i < device._streams.Length; i++) device._streams[i] = SDL_CreateAudioStream(&format, null);
        return device;
    }

    /// <summary>
    /// SDL counts bytes, this counts single floats: 1920 bytes are 480 values, or 240 left and
    /// right pairs. SDL's -1 for a failure becomes 0 in the division.
    /// </summary>
    public int Waiting(int source) => SDL_GetAudioStreamQueued(_streams[source]) / sizeof(float);

    public void Put(int source, ReadOnlySpan<float> stereo)
    {
        // SDL copies the samples before it returns, so they need to be pinned only during the
        // call.
        fixed (float* values = stereo) SDL_PutAudioStreamData(_streams[source], (IntPtr)values, stereo.Length * sizeof(float));
    }

    public void Silence(int source) => SDL_ClearAudioStream(_streams[source]);

    public void SetGain(int source, float gain) => SDL_SetAudioStreamGain(_streams[source], gain);

    public void SetGroup(int source, SoundGroup group)
    {
        // A stream can be bound to one device at a time, so binding it to another fails until it
        // is released.
        SDL_UnbindAudioStream(_streams[source]);
        SDL_BindAudioStream(_groups[(int)group], _streams[source]);
    }

    public void SetGroupGain(SoundGroup group, float gain) => SDL_SetAudioDeviceGain(_groups[(int)group], gain);

    public void SetPaused(bool paused)
    {
        foreach (SDL_AudioDeviceID group in _groups) _ = paused ? SDL_PauseAudioDevice(group) : SDL_ResumeAudioDevice(group);
    }

    /// <summary>Many sounds at once must not crackle. The library calls it on a thread of its own.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Soften(IntPtr device, SDL_AudioSpec* format, float* values, int bytes) =>
        Loudness.Soften(new Span<float>(values, bytes / sizeof(float)));

    public void Dispose()
    {
        foreach (SDL_AudioStream* stream in _streams)
            if (stream != null) SDL_DestroyAudioStream(stream);
        foreach (SDL_AudioDeviceID group in _groups)
            if (group != 0) SDL_CloseAudioDevice(group);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
