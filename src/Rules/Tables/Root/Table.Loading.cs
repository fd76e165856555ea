/*
 * Turns the encoded documents of the game server into tables and can write the same form. A
 * document is decoded with a password built from its version, then deserialized; the main table
 * must also hold each expected sub-table before it is linked and returned. The texts take the same
 * first steps but come back alone, for the caller to attach to Table.SubTable_String.
 */
using System.Diagnostics;
using System.Globalization;

namespace ROzuredura;

public sealed partial class Table
{
    private static string Tag => TextUtil.RichText("Table ", p_Bold: true);

    /// <summary>The linked table of a document from the game server; none when it cannot be read or lacks a table.</summary>
    public static Table? Create_Table_From_EncodedString(string p_TableEncoded, string p_Version, out string o_Decoded)
    {
        long start = Stopwatch.GetTimestamp();
        o_Decoded = Decode(p_TableEncoded, p_Version);
        if (o_Decoded == "")
        {
            // The cap keeps both slices inside a short input: with 30 characters, end is 30 and
            // each slice is the whole input.
            int end = Math.Min(100, p_TableEncoded.Length);
            RulesLog.Error($"ver{p_Version} 테이블 디코딩 에러 : {p_TableEncoded[..end]} ... {p_TableEncoded[^end..]}");
        }
        Table? table = XmlUtil.Deserialize<Table>(o_Decoded, out _);
        RulesLog.Info($"{Tag} 테이블 : {p_TableEncoded.Length}b-->{o_Decoded.Length}b Decode, Deserialize성공   {Get_Milliseconds(start)}ms");
        if (table == null) return null;
        // Checked before linking, because Get_SubTable gives null for a missing table and rows use
        // its result without asking. The texts are not among Kinds, so their absence is no error
        // here.
        if (Array.Find(Kinds, kind => !table.subTable_Dic.ContainsKey(kind.Name)) is { } missing)
        {
            RulesLog.Error($"The tables of version {p_Version} lack {missing.Name}.");
            return null;
        }

        // Restarted so that the second log measures the linking alone.
        start = Stopwatch.GetTimestamp();
        table.Contract();
        RulesLog.Info($"{Tag} 테이블 : Contract   {Get_Milliseconds(start)}ms");
        return table;
    }

    /// <summary>The texts of a document from the game server; none when it cannot be read.</summary>
    public static SubTable_String? Create_StringTable_From_EncodedString(string p_StringTableEncoded, string p_Version, out string o_Decoded)
    {
        long start = Stopwatch.GetTimestamp();
        o_Decoded = Decode(p_StringTableEncoded, p_Version);
        if (o_Decoded == "") RulesLog.Error($"ver{p_Version} 스트링 테이블 디코딩 에러");
        SubTable_String? table = XmlUtil.Deserialize<SubTable_String>(o_Decoded, out _);
        RulesLog.Info($"{Tag} 스트링 테이블 : {p_StringTableEncoded.Length}b-->{o_Decoded.Length}b Decode, Deserialize성공   {Get_Milliseconds(start)}ms");
        return table;
    }

    /// <summary>The form in which the game server sends the XML of a table document or of its texts.</summary>
    public static string Encode(string p_Xml, string p_Version) =>
        EncodeUtil.Encode(p_Xml, Get_Password(p_Version), EncodeUtil.Settings.tablePhase, p_IsZip: true);

    /// <summary>
    /// Password, phase and zip flag must stay equal to those in Encode, or documents no longer
    /// survive the round trip.
    /// </summary>
    private static string Decode(string p_Encoded, string p_Version) =>
        EncodeUtil.Decode(p_Encoded, Get_Password(p_Version), EncodeUtil.Settings.tablePhase, p_IsZip: true);

    private static string Get_Password(string p_Version)
    {
        if (string.IsNullOrEmpty(p_Version)) RulesLog.Error("Version is Null!!");
        return string.Format(CultureInfo.InvariantCulture, EncodeUtil.Settings.tablePasswordFormat, p_Version);
    }

    /// <summary>
    /// Stopwatch timestamps are not milliseconds, so the difference is converted first; the cast
    /// then drops the fraction, and 12.9 ms gives 12.
    /// </summary>
    private static long Get_Milliseconds(long p_Start) => (long)Stopwatch.GetElapsedTime(p_Start).TotalMilliseconds;
}
