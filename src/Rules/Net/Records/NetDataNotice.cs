/*
 * Keeps the texts of one notice by language and hands them out plain or encoded, with a
 * placeholder where a language is missing.
 */
namespace ROzuredura;

/// <summary>A notice in several languages.</summary>
public sealed class NetDataNotice
{
    public string noticeId = "";
    public DateTime updatedUtcTime;

    /// <summary>Texts by language.</summary>
    public SerializableDictionary<string, string> dic = [];

    public string GetMessage(string p_Language) => dic.GetValueOrDefault(p_Language, "Loading...");

    /// <summary>
    /// Line ends are unified before encoding, so the same text gives the same input whichever way
    /// its lines end. For a missing language the placeholder gets encoded.
    /// </summary>
    public string EncodeMessage(string p_Language) => EncodeUtil.Encode(
        GetMessage(p_Language)
            .Replace("\r\n", "\n", StringComparison.Ordinal), EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true);

    /// <summary>
    /// An empty answer tells a missing language apart, which GetMessage hides behind its
    /// placeholder.
    /// </summary>
    public string CheckMyLanguage(string p_Language) => dic.ContainsKey(p_Language) ? p_Language : "";

    public override string ToString() =>
        $"noticeId: {noticeId}\nupdatedUtcTime: {updatedUtcTime:u}\n{string.Join('\n', dic.Select(static text => $"{text.Key}: {text.Value}"))}";
}
