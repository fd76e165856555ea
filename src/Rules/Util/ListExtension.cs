namespace ROzuredura;

/// <summary>Lists of objects that are made and destroyed to match a count.</summary>
public static class ListExtension
{
    public static void FillCount<T>(this List<T> p_ObjectList, int p_Count, Func<T> p_Create)
    {
        while (p_ObjectList.Count < p_Count) p_ObjectList.Add(p_Create());
    }

    /// <summary>
    /// Items that remain are kept and not made anew. p_Count must not be negative.
    /// </summary>
    public static void SyncCount<T>(this List<T> p_ObjectList, int p_Count, Func<T> p_Create, Action<T> p_Destroy)
    {
        p_ObjectList.FillCount(p_Count, p_Create);
        // Goes from the end, so no remaining item shifts. An item is destroyed while still in the
        // list and stays there if that throws.
        while (p_ObjectList.Count > p_Count)
        {
            p_Destroy(p_ObjectList[^1]);
            p_ObjectList.RemoveAt(p_ObjectList.Count - 1);
        }
    }
}
