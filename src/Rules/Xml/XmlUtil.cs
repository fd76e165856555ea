/*
 * Turns records into XML text and back, and reports failures as text. Init_XmlSerializer finds the
 * shape of T with everything inside it and keeps it, so both directions share that work.
 * Deserialize reads through GuardedXmlReader, and Serialize fills a StringBuilder. On failure they
 * return default or an empty text, so callers tell by p_ErrorLog whether it worked.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Xml;

namespace ROzuredura;

/// <summary>The one place where records become XML text and back. A failure is logged and told as a text, never thrown.</summary>
public static class XmlUtil
{
    /// <summary>Far above the largest document of the game. Longer ones are refused unread.</summary>
    public const int MaxLength = 64 * 1024 * 1024;

    // Shared by all hosts: what is ready holds no state.
    private static readonly ConcurrentDictionary<Type, XmlShape> _xmlSerializer_Dic = new();

    /// <summary>Called ahead of time it spares the first document the look-ups.</summary>
    public static XmlShape Init_XmlSerializer<T>()
    {
        if (_xmlSerializer_Dic.TryGetValue(typeof(T), out XmlShape? shape)) return shape;

        long start = Stopwatch.GetTimestamp();
        shape = XmlShape.Of(typeof(T));
        shape.Prepare([]);
        // Stored only after Prepare has succeeded. A type that holds something without an XML form
        // throws above on each call, and a direct caller gets that exception.
        _xmlSerializer_Dic[typeof(T)] = shape;
        RulesLog.Info($"Xml : {typeof(T).Name}에 대한 Xml Serializer를 생성했습니다. {(long)Stopwatch.GetElapsedTime(start).TotalMilliseconds}ms");
        return shape;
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
            // For a class, a root marked nil gives null with an empty error text.
            var record = (T?)Init_XmlSerializer<T>().ReadNamed(reader);
            reader.MoveToContent(); // Refuses whatever else follows the record.
            return record;
        }
        catch (Exception error)
        {
            p_ErrorLog = error.ToString();
            RulesLog.Error($"JInOut.Xml : [ERROR] Deserialize error! {p_ErrorLog}");
            return default;
        }
    }

    /// <summary>
    /// Entitize writes a carriage return within a text as a character reference. As a bare
    /// character it would come back as a line feed, since GuardedXmlReader normalizes line ends.
    /// </summary>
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

    /// <summary>
    /// The shape follows T and not the object, so a record of a derived class needs an include on
    /// T.
    /// </summary>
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
            // The writer must be closed before the text is taken, because it may hold back output
            // until then.
            using (var writer = XmlWriter.Create(text, p_XmlWriterSettings)) Init_XmlSerializer<T>().WriteRoot(writer, p_Value);
            return text.ToString();
        }
        catch (Exception error)
        {
            p_ErrorLog = error.ToString();
            RulesLog.Error($"JInOut.Xml : [ERROR] Serialize error! {p_ErrorLog}");
            return "";
        }
    }
}
