namespace ROzuredura.Engine;

public enum SoundGroup { Music, Effects }

/// <summary>
/// One of the few places that can sound at a time. What it tells of itself
/// follows the clock, so it is the same with and without a device.
/// </summary>
public sealed class SoundSource
{
    private readonly Sound _sound;
    private SoundReader? _reader;
    private double _start;

    internal SoundSource(Sound sound, int index) => (_sound, Index) = (sound, index);

    public int Index { get; }

    public SoundGroup Group
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _sound.Device.SetGroup(Index, value);
        }
    } = SoundGroup.Effects;

    public SoundClip? Clip { get; set; }
    public bool Loop { get; set; }

    /// <summary>For whoever must choose a source to take over; larger is less important.</summary>
    public int Priority { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _sound.Device.SetGain(Index, Math.Clamp(value, 0, 1));
        }
    } = 1;

    public bool IsPlaying => _reader != null && Clip != null && (Loop || _sound.Now - _start < Clip.Seconds);

    /// <summary>Seconds into the clip.</summary>
    public float Position => !IsPlaying ? 0 : (float)((_sound.Now - _start) % Clip!.Seconds);

    public void Play()
    {
        Stop();
        if (Clip is not { Seconds: > 0 }) return;
        _reader = Clip.Open();
        _start = _sound.Now;
        Feed();
    }

    public void Stop()
    {
        if (_reader == null) return;
        _reader = null;
        _sound.Device.Silence(Index);
    }

    /// <summary>Supplies the device for longer than the game may stutter, but not all at once, since music is made while it plays.</summary>
    internal void Feed()
    {
        if (_reader == null) return;
        ISoundDevice device = _sound.Device;
        int waiting = device.Waiting(Index), wanted = Math.Min(Sound.Ahead, waiting + Sound.Portion);
        while (waiting < wanted)
        {
            int count = _reader.Read(_sound.Buffer);
            device.Put(Index, _sound.Buffer.AsSpan(0, count));
            waiting += count;
            if (count == _sound.Buffer.Length) continue;
            if (!Loop) return;
            _reader = Clip!.Open();
        }
    }

    /// <summary>A device that has just been connected knows nothing yet.</summary>
    internal void Introduce()
    {
        _sound.Device.SetGroup(Index, Group);
        _sound.Device.SetGain(Index, Volume);
    }
}
