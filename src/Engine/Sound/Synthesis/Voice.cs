namespace ROzuredura.Engine.Synthesis;

/// <summary>One note while it sounds. It is used again for another when it has ended.</summary>
internal sealed class Voice
{
    private readonly float[] _phases = new float[8], _levels = new float[8], _fades = new float[8];
    private Note _note;
    private Noise _noise;
    private int _age, _wait, _end;
    private float _left, _right, _hiss, _hissFade;

    public bool IsFree { get; private set; } = true;

    public void Begin(in Note note, int wait, uint seed)
    {
        Instrument instrument = note.Instrument;
        (_note, _wait, _age, IsFree) = (note, wait, 0, false);
        _noise = new Noise(seed);
        _end = (int)(note.Length * SoundClip.Rate);
        _left = instrument.Level * note.Strength * MathF.Sqrt(0.5f - note.Side / 2);
        _right = instrument.Level * note.Strength * MathF.Sqrt(0.5f + note.Side / 2);
        (_hiss, _hissFade) = (instrument.Hiss, MathF.Exp(-instrument.HissFade / SoundClip.Rate));
        for (int i = 0; i < instrument.Partials.Length; i++)
        {
            _phases[i] = 0;
            _levels[i] = instrument.Partials[i].Level;
            _fades[i] = MathF.Exp(-instrument.Partials[i].Fade * MathF.Sqrt(note.Pitch / 440) / SoundClip.Rate);
        }
    }

    /// <summary>Adds to left and right values in turn.</summary>
    public void AddTo(Span<float> stereo)
    {
        Instrument instrument = _note.Instrument;
        int skipped = Math.Min(_wait, stereo.Length / 2), release = (int)(instrument.Release * SoundClip.Rate);
        _wait -= skipped;
        float attack = 1 / (instrument.Attack * SoundClip.Rate), step = _note.Pitch / SoundClip.Rate;
        for (int i = skipped; i < stereo.Length / 2; i++, _age++)
        {
            float strength = Math.Min(1, _age * attack);
            if (_age > _end) strength *= 1 - (_age - _end) / (float)release;
            if (strength <= 0 && _age > 0)
            {
                IsFree = true;
                return;
            }
            float value = Next(instrument, step) * strength;
            stereo[2 * i] += value * _left;
            stereo[2 * i + 1] += value * _right;
        }
    }

    private float Next(Instrument instrument, float step)
    {
        if (instrument.Vibrato > 0) step *= 1 + instrument.Vibrato * Math.Min(1, _age / 20000f) * Sine.At(_age * (5.3f / SoundClip.Rate));
        if (instrument.Drop > 0) step *= 1 + instrument.Drop * MathF.Exp(_age * -0.0012f);
        float value = 0;
        for (int i = 0; i < instrument.Partials.Length; i++)
        {
            value += _levels[i] * Sine.At(_phases[i]);
            _levels[i] *= _fades[i];
            float next = _phases[i] + step * instrument.Partials[i].Ratio;
            _phases[i] = next - (int)next;
        }
        if (_hiss <= 0) return value;
        value += _hiss * _noise.Around(instrument.HissPitch, 1.1f);
        _hiss *= _hissFade;
        return value;
    }
}
