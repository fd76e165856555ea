/*
 * Folds a list of logs into a shorter one in a single pass that keeps their order.
 */
namespace ROzuredura;

public static class ActionLogExtension
{
    /// <summary>Merges neighbours that tell of the same thing.</summary>
    public static List<ActionLog> Compress(this List<ActionLog> p_ActionLog_List)
    {
        List<ActionLog> compressed = [];
        foreach (ActionLog log in p_ActionLog_List)
        {
            // Only the last kept log is compared, so A, A, B, A becomes A, B, A. Overlap writes
            // into that log itself, which the given list also holds.
            if (compressed.Count > 0 && compressed[^1].IsOverlapable(log)) compressed[^1].Overlap(log);
            else compressed.Add(log);
        }
        return compressed;
    }
}
