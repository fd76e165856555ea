namespace ROzuredura;

public static class StringExtension
{
    /// <summary>The member of exactly that name, or the first one after a logged error.</summary>
    public static T ToEnum<T>(this string p_Str)
        where T : struct, Enum
    {
        if (Enum.TryParse(p_Str, out T value) && Enum.GetName(value) == p_Str) return value;
        RulesLog.Error($"enum({typeof(T)})에 정의 되지 않은 string({p_Str})입니다.");
        return default;
    }

    public static string Replace(this string p_String, int p_Index, int p_Length, string p_Replacement) =>
        string.Concat(p_String.AsSpan(0, p_Index), p_Replacement, p_String.AsSpan(p_Index + p_Length));

    /// <summary>The beginning of a text that is too long. Half a character would make the record that holds it unwritable.</summary>
    public static string Cut(this string p_Text, int p_MaxLength)
    {
        if (p_Text.Length <= p_MaxLength) return p_Text;
        return p_Text[..(char.IsHighSurrogate(p_Text[p_MaxLength - 1]) ? p_MaxLength - 1 : p_MaxLength)];
    }

    /// <summary>Where the text occurs, without overlaps.</summary>
    public static IEnumerable<int> AllIndexesOf(this string p_String, string p_Searchstring)
    {
        int index = p_String.IndexOf(p_Searchstring, StringComparison.Ordinal);
        while (index >= 0)
        {
            yield return index;
            index = p_String.IndexOf(p_Searchstring, index + p_Searchstring.Length, StringComparison.Ordinal);
        }
    }

    /// <summary>The text before its first point.</summary>
    public static string? ToWithoutExtension(this string? p_Str)
    {
        if (string.IsNullOrEmpty(p_Str))
        {
            RulesLog.Error(p_Str == null ? "p_Str is null" : "p_Str is Empty");
            return p_Str;
        }
        int point = p_Str.IndexOf('.', StringComparison.Ordinal);
        return point < 0 ? p_Str : p_Str[..point];
    }
}
