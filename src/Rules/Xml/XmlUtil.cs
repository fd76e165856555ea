using System.Collections.Concurrent;
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The one place where records become XML text and back. A failure is logged and told as a text, never thrown.</summary>
public static class XmlUtil
{
    /// <summary>Far above the largest document of the game. Longer ones are refused unread.</summary>
    public const int MaxLength = 64 * 1024 * 1024;

    // Shared by all hosts: building a serializer is slow, and it holds no state.
    private static readonly ConcurrentDictionary<Type, XmlSerializer> _xmlSerializer_Dic = new();

    public static XmlSerializer Init_XmlSerializer<T>()
    {
        if (_xmlSerializer_Dic.TryGetValue(typeof(T), out XmlSerializer? serializer)) return serializer;

        long start = Stopwatch.GetTimestamp();
        serializer = _xmlSerializer_Dic.GetOrAdd(typeof(T), new XmlSerializer(typeof(T)));
        RulesLog.Info($"Xml : {typeof(T).Name}에 대한 Xml Serializer를 생성했습니다. {Stopwatch.GetElapsedTime(start).Milliseconds}ms");
        return serializer;
    }

    [SuppressMessage("Design", "CA1031", Justification = "Nothing that a damaged document raises may reach the game.")]
    public static T? Deserialize<T>(string? p_Xml, out string p_ErrorLog)
    {
        p_ErrorLog = "";
        if (string.IsNullOrEmpty(p_Xml))
        {
            p_ErrorLog = "xml String is null";
            return default;
        }
        try
        {
            if (p_Xml.Length > MaxLength) throw new XmlException($"{p_Xml.Length} characters are too many.");
            using var reader = new GuardedXmlReader(p_Xml);
            return Read<T>(reader);
        }
        catch (Exception error)
        {
            p_ErrorLog = error.ToString();
            RulesLog.Error($"JInOut.Xml : [ERROR] Deserialize error! {p_ErrorLog}");
            return default;
        }
    }

    public static string Serialize<T>(T? p_Value, out string p_ErrorLog, bool p_Indent = false) =>
        Serialize(
            p_Value,
            new XmlWriterSettings
            {
                Encoding = new UnicodeEncoding(bigEndian: false, byteOrderMark: false),
                Indent = p_Indent,
                OmitXmlDeclaration = true,
                NewLineChars = "\n",
                NewLineHandling = NewLineHandling.Entitize,
            },
            out p_ErrorLog);

    [SuppressMessage("Design", "CA1031", Justification = "Nothing that a record raises while it is written may reach the game.")]
    public static string Serialize<T>(T? p_Value, XmlWriterSettings p_XmlWriterSettings, out string p_ErrorLog)
    {
        p_ErrorLog = "";
        if (p_Value is null)
        {
            p_ErrorLog = "T is null";
            return "";
        }
        try
        {
            var text = new StringBuilder();
            using (var writer = XmlWriter.Create(text, p_XmlWriterSettings)) Init_XmlSerializer<T>().Serialize(writer, p_Value);
            return text.ToString();
        }
        catch (Exception error)
        {
            p_ErrorLog = error.ToString();
            RulesLog.Error($"JInOut.Xml : [ERROR] Serialize error! {p_ErrorLog}");
            return "";
        }
    }

    internal static T? Read<T>(XmlReader p_Reader)
    {
        p_Reader.MoveToContent();
        bool isNil = p_Reader.GetAttribute("nil", XmlSchema.InstanceNamespace) == "true";
        object? record = Init_XmlSerializer<T>().Deserialize(p_Reader);
        // The serializer passes over an element of another name without a word.
        return record != null || isNil ? (T?)record : throw new XmlException($"There is no {typeof(T).Name}.");
    }
}
