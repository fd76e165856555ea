/*
 * Derives numbers, yes-or-no chances and shuffles from a seed and a phase, without keeping state
 * between calls. Remake_Seed spreads the seed, the phase shifts it, and the sum picks a table
 * entry or seeds a new Well512Random. Callers vary the phase to get different draws from one seed.
 */
namespace ROzuredura;

/// <summary>Draws that depend on nothing but seed and phase, so that the server's replay of an action draws the same.</summary>
public static partial class RandomUtil
{
    /// <summary>
    /// Seeds and large phases are brought down to this bound so that their sum fits in an int.
    /// </summary>
    public const int HalfIntMaxValue = int.MaxValue / 2;

    /// <summary>A number between both bounds, each included. The bounds may come in either order.</summary>
    public static int Range(long p_Seed, int p_Min, int p_Max, long p_Phase) =>
        Range(p_Seed, p_Min, p_Max, p_Phase, _random_Array_0To99_Count1000);

    public static int Range(long p_Seed, int p_Min, int p_Max, long p_Phase, int[] p_0To99_Array)
    {
        int phase = unchecked((int)(p_Phase >= HalfIntMaxValue ? p_Phase % HalfIntMaxValue : p_Phase));
        int index = unchecked(Remake_Seed(p_Seed) + phase);
        int low = Math.Min(p_Min, p_Max), high = Math.Max(p_Min, p_Max);
        int span = unchecked(high - low);
        // Small spans scale a table value, which must lie in 0 to 99. For 1 to 6, a 50 gives 1 +
        // 50 * 6 / 100 = 4, and a 99 gives 6.
        if (span <= 99) return unchecked(low + Get_Random_Int(index, p_0To99_Array) * (span + 1) / 100);

        var random = new Well512Random(unchecked((uint)index));
        return unchecked((int)(low + random.Next() % (long)(high + 1 - low)));
    }

    public static bool Is(long p_Seed, int p_Ratio_Zero_To_OneHundred, long p_Phase)
    {
        int ratio = p_Ratio_Zero_To_OneHundred;
        if (ratio <= 0) return false;
        if (ratio >= 100) return true;

        int seed = Remake_Seed(p_Seed);
        // Consecutive phases walk through the table from a place set by the seed; Math.Abs covers
        // negative phases.
        int item = _random_Array_0To99[Math.Abs((p_Phase % 100 + seed % 100) % 100)];
        // The hits form a window of ratio numbers whose start depends on the seed and which ends
        // within 0 to 99. A remade seed of 7 with ratio 20 starts at 7 % 5 * 20 = 40, so 40 to 59
        // hit.
        int start = ratio switch
        {
            20 => seed % 5 * 20,
            33 => seed % 3 * 33,
            40 => seed % 4 * 20,
            60 => seed % 3 * 20,
            66 => seed % 2 * 33,
            80 => seed % 2 * 20,
            _ => seed % (100 - ratio),
        };
        return start <= item && item < start + ratio;
    }

    public static bool Is(int p_Seed, LongFloat p_Ratio_Zero_To_OneHundred, long p_Phase)
    {
        if (p_Ratio_Zero_To_OneHundred >= 100) return true;
        if (p_Ratio_Zero_To_OneHundred <= 0) return false;
        // 100 percent is 10000000 raw, so the draw has the same scale as the ratio; 0.5 percent is
        // 50000.
        return Range(p_Seed, 1, 10000000, p_Phase) < p_Ratio_Zero_To_OneHundred.multipliedValue;
    }

    /// <summary>
    /// Shuffles the given array in place and returns it. The index serves as phase, so each step
    /// draws differently.
    /// </summary>
    public static T[] Shuffle<T>(T[] p_IntArray, int p_Seed)
    {
        for (int i = 0; i < p_IntArray.Length; i++)
        {
            int j = Range(p_Seed, i, p_IntArray.Length - 1, i);
            (p_IntArray[i], p_IntArray[j]) = (p_IntArray[j], p_IntArray[i]);
        }
        return p_IntArray;
    }

    public static int Get_Random_Int(long p_Phase) => Get_Random_Int(p_Phase, _random_Array_0To99);

    public static int Get_Random_Int(long p_Phase, int[] p_0To99_Array)
    {
        long length = p_0To99_Array.Length;
        // Negative phases count back from the end and stay in range: with 100 entries, -1 reads
        // entry 98 and -100 entry 99. The table must not be empty.
        return p_0To99_Array[p_Phase >= 0 ? p_Phase % length : length - 1 + p_Phase % length];
    }

    /// <summary>
    /// Drops the sign, so 5 and -5 draw alike, and zero stays zero.
    /// </summary>
    public static int Remake_Seed(long p_Seed)
    {
        long seed = Math.Abs(p_Seed);
        if (seed > HalfIntMaxValue) seed %= HalfIntMaxValue;
        long product = seed * Get_Random_Int(seed);
        // Large products are divided to fit an int again: 500000000 times 50 gives 125000000.
        return (int)(product <= HalfIntMaxValue ? product : product / 200);
    }
}
