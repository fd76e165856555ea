namespace ROzuredura.Tests;

/// <summary>What code takes from the heap of its thread.</summary>
public static class Allocation
{
    /// <summary>The least of several runs: a collection in between counts the rest of a page as taken.</summary>
    public static long LeastOf(Action action)
    {
        long least = long.MaxValue;
        for (int run = 0; run < 8 && least > 0; run++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
