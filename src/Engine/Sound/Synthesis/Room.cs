namespace ROzuredura.Engine.Synthesis;

/// <summary>The echo of a friendly hall: eight delays that feed each other, damped a little more on every way round.</summary>
internal sealed class Room
{
    private static readonly int[] Lengths = [1481, 1693, 1871, 2053, 2251, 2467, 2699, 2953];

    private readonly float[][] _lines = new float[Lengths.Length][];
    private readonly int[] _next = new int[Lengths.Length];
    private readonly float[] _damped = new float[Lengths.Length];
    private readonly float _keep, _damping;

    /// <param name="seconds">Until the echo has died away.</param>
    /// <param name="damping">How dull it gets, from 0 to 1.</param>
    public Room(float seconds, float damping = 0.35f)
    {
        for (int i = 0; i < Lengths.Length; i++) _lines[i] = new float[Lengths[i]];
        _keep = MathF.Pow(0.001f, 2200f / SoundClip.Rate / seconds);
        _damping = damping;
    }

    public (float Left, float Right) Echo(float left, float right)
    {
        float sum = 0;
        for (int i = 0; i < Lengths.Length; i++) sum += _lines[i][_next[i]];
        float mixed = sum * (2f / Lengths.Length), outLeft = 0, outRight = 0;
        for (int i = 0; i < Lengths.Length; i++)
        {
            float heard = _lines[i][_next[i]];
            if ((i & 1) == 0) outLeft += heard;
            else outRight += heard;
            _damped[i] += (heard - mixed - _damped[i]) * (1 - _damping);
            _lines[i][_next[i]] = _damped[i] * _keep + ((i & 1) == 0 ? left : right) * 0.35f;
            if (++_next[i] == Lengths[i]) _next[i] = 0;
        }
        return (outLeft * 0.5f, outRight * 0.5f);
    }
}
