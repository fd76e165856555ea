using System.Globalization;
using System.Text;

namespace ROzuredura;

/// <summary>A JSON object on its way to the platform. Texts go as they are: who has some that need escapes writes them himself.</summary>
public sealed class DozaRequest
{
    private readonly StringBuilder _members = new();

    public DozaRequest Add(string p_Key, string? p_Text) => Add_Member(p_Key, Quote(p_Text));

    public DozaRequest Add(string p_Key, long p_Number) => Add_Member(p_Key, p_Number.ToString(CultureInfo.InvariantCulture));

    public DozaRequest Add(string p_Key, float p_Number) => Add_Member(p_Key, p_Number.ToString("R", CultureInfo.InvariantCulture));

    public DozaRequest Add(string p_Key, bool p_Truth) => Add_Member(p_Key, p_Truth ? "true" : "false");

    public DozaRequest Add(string p_Key, Enum p_Value) => Add_Member(p_Key, Quote($"{p_Value}"));

    public DozaRequest Add(string p_Key, DozaRequest p_Record) => Add_Member(p_Key, $"{p_Record}");

    public DozaRequest Add(string p_Key, IEnumerable<string> p_Texts) => Add_Member(p_Key, $"[{string.Join(",", p_Texts.Select(Quote))}]");

    public DozaRequest Add_Records(string p_Key, IEnumerable<DozaRequest> p_Records) => Add_Member(p_Key, $"[{string.Join(",", p_Records)}]");

    /// <summary>The value is JSON already.</summary>
    public DozaRequest Add_Member(string p_Key, string p_Json)
    {
        if (_members.Length > 0) _members.Append(',');
        _members.Append(Quote(p_Key)).Append(':').Append(p_Json);
        return this;
    }

    public override string ToString() => $"{{{_members}}}";

    private static string Quote(string? p_Text) => $"\"{p_Text}\"";
}
