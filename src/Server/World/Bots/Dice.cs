namespace ROzuredura.Server;

/// <summary>Chance without a memory: the same question always gets the same answer.</summary>
internal static class Dice
{
    /// <summary>From 0 up to, but not including, 1.</summary>
    public static double Roll(long p_A, long p_B = 0, long p_C = 0)
    {
        ulong x = 0;
        foreach (long each in (ReadOnlySpan<long>)[p_A, p_B, p_C])
        {
            x += (ulong)each + 0x9E3779B97F4A7C15;
            x = (x ^ (x >> 30)) * 0xBF58476D1CE4E5B9;
            x = (x ^ (x >> 27)) * 0x94D049BB133111EB;
            x ^= x >> 31;
        }
        return (x >> 11) * (1.0 / (1UL << 53));
    }

    /// <summary>From 0 up to, but not including, the count.</summary>
    public static int Pick(int p_Count, long p_A, long p_B = 0, long p_C = 0) => (int)(Roll(p_A, p_B, p_C) * p_Count);
}
