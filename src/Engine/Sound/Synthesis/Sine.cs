namespace ROzuredura.Engine.Synthesis;

/// <summary>A sine by table: a tenth of the work, and no ear tells the difference.</summary>
internal static class Sine
{
    private const int Size = 4096;

    private static readonly float[] Table = [.. Enumerable.Range(0, Size + 1).Select(i => MathF.Sin(i * MathF.Tau / Size))];

    /// <summary>One turn for each whole number; never negative.</summary>
    public static float At(float turns)
    {
        float place = (turns - (int)turns) * Size;
        int index = (int)place;
        return Table[index] + (Table[index + 1] - Table[index]) * (place - index);
    }
}
