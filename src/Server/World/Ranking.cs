namespace ROzuredura.Server;

internal static class Ranking
{
    /// <summary>More than a client ever asks for.</summary>
    private const int MostRows = 100;

    /// <summary>The rows from the first to the last index, as far as there are any.</summary>
    public static IEnumerable<T> Get_Rows<T>(this IEnumerable<T> p_Ranking, int p_StartIndex, int p_EndIndex) =>
        p_Ranking.Skip(p_StartIndex).Take((int)Math.Clamp((long)p_EndIndex - p_StartIndex + 1, 0, MostRows));
}
