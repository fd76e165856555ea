namespace ROzuredura.Engine.Synthesis;

/// <summary>Hiss around a pitch: low it thumps, high it sparkles. The same seed hisses the same way.</summary>
internal struct Noise(uint seed)
{
    private uint _state = seed * 747796405 + 2891336453;
    private float _low, _band;

    public float White()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (int)_state / (float)int.MaxValue;
    }

    /// <summary>`width` runs from 0.05 (a whistle) to 1.4 (a rush).</summary>
    public float Around(float frequency, float width)
    {
        float tuning = 2 * MathF.Sin(MathF.PI * Math.Min(frequency, 10000) / SoundClip.Rate);
        float high = White() - _low - width * _band;
        _band += tuning * high;
        _low += tuning * _band;
        return _band * MathF.Sqrt(width);
    }
}
