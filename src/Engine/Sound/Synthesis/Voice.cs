using System.Numerics;

namespace ROzuredura.Engine.Synthesis;

/// <summary>
/// One note while it sounds; it is used again for another when it has ended. Its four partials run round their circles side by
/// side, which costs a few multiplications and no sine.
/// </summary>
internal sealed class Voice
{
    /// <summary>Samples for which the pitch counts as steady.</summary>
    private const int Steady = 48;

    private Note _note;
    private Noise _noise;
    private Vector4 _across, _up, _turnAcross, _turnUp;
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
        (_across, _up) = (instrument.Levels, Vector4.Zero);
    }

    /// <summary>Adds to left and right values in turn.</summary>
    public void AddTo(Span<float> stereo)
    {
        int next = Math.Min(_wait, stereo.Length / 2);
        _wait -= next;
        while (next < stereo.Length / 2 && !IsFree)
        {
            if (_age % Steady == 0) Tune();
            int count = Math.Min(Steady - _age % Steady, stereo.Length / 2 - next);
            AddSteady(stereo.Slice(next * 2, count * 2));
            next += count;
        }
    }

    private void AddSteady(Span<float> stereo)
    {
        Instrument instrument = _note.Instrument;
        float attack = 1 / (instrument.Attack * SoundClip.Rate), release = 1 / (instrument.Release * SoundClip.Rate);
        for (int i = 0; i < stereo.Length; i += 2, _age++)
        {
            float strength = Math.Min(1, _age * attack);
            if (_age > _end) strength *= 1 - (_age - _end) * release;
            if (strength < 0)
            {
                IsFree = true;
                return;
            }
            Vector4 across = _across * _turnAcross - _up * _turnUp;
            _up = _across * _turnUp + _up * _turnAcross;
            _across = across;
            float value = Vector4.Dot(_up, Vector4.One);
            if (_hiss > 0)
            {
                value += _hiss * _noise.Around(instrument.HissPitch, 1.1f);
                _hiss *= _hissFade;
            }
            stereo[i] += value * strength * _left;
            stereo[i + 1] += value * strength * _right;
        }
    }

    /// <summary>How far each partial turns in a sample, and how much of its strength it keeps.</summary>
    private void Tune()
    {
        Instrument instrument = _note.Instrument;
        if (_age > 0 && instrument.Vibrato == 0 && instrument.Drop == 0) return;
        float pitch = _note.Pitch / SoundClip.Rate;
        pitch *= 1 + instrument.Vibrato * Math.Min(1, _age / 20000f) * MathF.Sin(_age * (5.3f * MathF.Tau / SoundClip.Rate));
        pitch *= 1 + instrument.Drop * MathF.Exp(_age * -0.0012f);
        Vector4 turn = instrument.Ratios * (pitch * MathF.Tau), fading = instrument.Fades * (MathF.Sqrt(_note.Pitch / 440) / SoundClip.Rate);
        Vector4 kept = Vector4.Exp(-fading);
        (_turnUp, _turnAcross) = Vector4.SinCos(turn);
        _turnUp *= kept;
        _turnAcross *= kept;
    }
}
