using ROzuredura;

// Here these sums compete with the platform's on equal terms. Any closer, and they would win for plain integers too.
namespace System.Linq;

public static class EnumerableExtension
{
    public static LongFloat Sum<TSource>(this IEnumerable<TSource> source, Func<TSource, LongFloat> selector)
    {
        ArgumentNullException.ThrowIfNull(source);
        ArgumentNullException.ThrowIfNull(selector);
        LongFloat sum = 0;
        foreach (TSource item in source) sum += selector(item);
        return sum;
    }

    /// <summary>Items without a bonus are skipped.</summary>
    public static PairStat Sum<TSource>(this IEnumerable<TSource> source, Func<TSource, PairStat?> selector)
    {
        ArgumentNullException.ThrowIfNull(source);
        ArgumentNullException.ThrowIfNull(selector);
        var sum = new PairStat();
        foreach (TSource item in source)
        {
            if (selector(item) is { } pairStat) sum += pairStat;
        }
        return sum;
    }
}
