/*
 * Plays a sound from samples held in memory; each reader keeps its own position over the same
 * array, so several sources can play one clip at once.
 */
namespace ROzuredura.Engine;

/// <summary>A short sound kept whole, with one channel.</summary>
public sealed class SampledClip(string name, float[] samples) : SoundClip(name, samples.Length / (float)Rate)
{
    public override SoundReader Open() => new Reader(samples);

    private sealed class Reader(float[] samples) : SoundReader
    {
        private int _next;

        public override int Read(Span<float> stereo)
        {
            // Once the samples are used up this is 0, which tells the caller of the end.
            int count = Math.Min(stereo.Length / 2, samples.Length - _next);
            for (int i = 0; i < count; i++) stereo[2 * i] = stereo[2 * i + 1] = samples[_next + i];
            _next += count;
            return count * 2;
        }
    }
}
