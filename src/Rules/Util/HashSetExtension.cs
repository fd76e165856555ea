/*
 * Copies, unites and extends sets; the first two build new sets with the default comparer,
 * AddRange changes its own.
 */
namespace ROzuredura;

public static class HashSetExtension
{
    public static HashSet<T> Clone<T>(this HashSet<T> p_HashSet) => [.. p_HashSet];

    public static HashSet<T> Merge<T>(this HashSet<T> p_HashSet1, HashSet<T> p_HashSet2) => [.. p_HashSet1, .. p_HashSet2];

    public static void AddRange<T>(this HashSet<T> p_HashSet, IEnumerable<T> p_Collection) => p_HashSet.UnionWith(p_Collection);
}
