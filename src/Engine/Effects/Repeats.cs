namespace ROzuredura.Engine.Effects;

/// <summary>Goes along a texture that repeats its picture, from one place to another, and stops wherever the picture begins anew.</summary>
internal struct Repeats(float from, float to)
{
    /// <summary>What is shorter is rounding.</summary>
    private const float Least = 0.0001f;

    private float? _next;

    public Repeat Current { get; private set; }

    public readonly Repeats GetEnumerator() => this;

    public bool MoveNext()
    {
        if (to - _next < Least) return false;
        float start = _next ?? from, picture = MathF.Floor(start + Least), end = Math.Min(to, picture + 1), length = to - from;
        Current = length == 0 ? new(start - picture, end - picture, 0, 1)
            : new(start - picture, end - picture, (start - from) / length, (end - from) / length);
        _next = end;
        return true;
    }
}

/// <summary>A part of the picture, and the part of the way on which it lies.</summary>
internal readonly record struct Repeat(float PictureStart, float PictureEnd, float Start, float End);
