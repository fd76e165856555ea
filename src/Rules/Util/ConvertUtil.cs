/*
 * Converts values between their forms in the game and in storage or transfer: dates to Unix
 * milliseconds and extended JSON, text to raw bytes, numbers to display text, and records to
 * compressed XML. Records go through XmlUtil and then EncodeUtil, and come back in the reverse
 * order. Both directions report by a tuple instead of throwing for a serialisation error:
 * Completed tells whether the conversion ran through, Succeeded whether its result can be used.
 * The caller's name is only for the log.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;

namespace ROzuredura;

public static class ConvertUtil
{
    private const string ExtendedJSONDateKey = "$date";

    /// <summary>
    /// The input is in milliseconds: 1500 is one and a half seconds after the start of 1970.
    /// </summary>
    public static DateTime FromUnixTime(long p_UnixTime) => new DateTime(1970, 1, 1).AddTicks(p_UnixTime * TimeSpan.TicksPerMillisecond);

    /// <summary>A date without a kind counts as the device's local time.</summary>
    public static long ToUnixTime(DateTime p_Date) => (long)Math.Round((p_Date.ToUniversalTime() - DateTime.UnixEpoch).TotalMilliseconds);

    /// <summary>
    /// Now comes from the host's surroundings, so it follows whatever clock the host supplies.
    /// </summary>
    public static long GetUnixTimeNow() => ToUnixTime(RulesHost.Current.Surroundings.DeviceUtcNow);

    /// <summary>
    /// The value must be a boxed long, because unboxing to another type than the boxed one throws,
    /// even from an int. A missing key gives DateTime.MinValue.
    /// </summary>
    public static DateTime FromExtendedJSONDate(Dictionary<string, object> p_Dic) =>
        p_Dic.TryGetValue(ExtendedJSONDateKey, out object? milliseconds) ? FromUnixTime((long)milliseconds) : DateTime.MinValue;

    public static Dictionary<string, object> ToExtendedJSONDate(DateTime p_Datetime) => new() { [ExtendedJSONDateKey] = ToUnixTime(p_Datetime) };

    /// <summary>Every character as it is, also half of a pair.</summary>
    public static byte[] GetBytes(string p_String) => MemoryMarshal.AsBytes(p_String.AsSpan()).ToArray();

    public static string GetString(byte[] p_Bytes) =>
        p_Bytes.Length % 2 == 0 ? new(MemoryMarshal.Cast<byte, char>(p_Bytes)) : throw new ArgumentException("Text has two bytes a character.");

    /// <summary>Grouped, with up to two decimals when wanted.</summary>
    public static string GetNumberString<T>(T p_Number, bool p_UsePoint)
        where T : INumber<T> =>
        T.IsZero(p_Number) ? "0" : p_Number.ToString(p_UsePoint ? "#,0.##" : "#,0", CultureInfo.InvariantCulture);

    /// <summary>The record as packed XML.</summary>
    public static (bool Completed, bool Succeeded, byte[]? Bytes) ConvertDataToBinary<T>(T p_Data, string p_FuncName)
    {
        string xml = XmlUtil.Serialize(p_Data, out string errorLog);
        // XmlUtil signals failure only through its error text, so an empty one means that the XML
        // can be used.
        if (errorLog.Length == 0) return (true, true, EncodeUtil.Compress(xml));

        RulesLog.Error($"ConvertUtil.ConvertDataToBinary() Serialize() Error \n Call Func: {p_FuncName}\n Xml String: {xml}");
        return (true, false, null);
    }

    /// <summary>Not completed when the bytes are damaged.</summary>
    [SuppressMessage("Design", "CA1031", Justification = "Nothing that damaged bytes raise may reach the game.")]
    public static (bool Completed, bool Succeeded, T? Data) ConvertBinaryToData<T>(byte[] p_Binary, string p_FuncName)
    {
        string xml;
        try
        {
            // Empty input skips unpacking and is reported below as a failure, not as damaged
            // bytes.
            xml = p_Binary is [] ? "" : EncodeUtil.Unpack(p_Binary, p_Binary.Length);
        }
        catch (Exception)
        {
            // The default tuple has both flags false. This is the only way out that says Completed
            // is false, and it logs nothing.
            return default;
        }
        // Empty XML holds no record, so this ends before the deserialiser is asked.
        if (xml.Length == 0)
        {
            RulesLog.Error($"ConvertUtil.ConvertBinaryToData() Decompress() Error \n Call Func: {p_FuncName}\n Input Binary: {p_Binary}");
            return (true, false, default);
        }
        T? data = XmlUtil.Deserialize<T>(xml, out string errorLog);
        if (errorLog.Length == 0) return (true, true, data);

        RulesLog.Error($"ConvertUtil.ConvertBinaryToData() Deserialize() Error \n Call Func: {p_FuncName}\n Xml String: {xml}");
        return (true, false, default);
    }

    public static bool CheckEnumId<T>(string p_Id)
    {
        // This must come first, since Enum.TryParse throws for a type that is not an enum.
        if (!typeof(T).IsEnum)
        {
            RulesLog.Error($"{typeof(T).Name} 은 Enum이 아닙니다.");
            return false;
        }
        // Case matters here, and the text of a number is accepted as well as a member's name.
        if (Enum.TryParse(typeof(T), p_Id, out _)) return true;
        RulesLog.Error($"{p_Id} : 올바른 p_WorldAttributeId가 아닙니다.");
        return false;
    }
}
