/*
 * Holds the shapes whose element contains nothing but text. XmlScalarShape has a fixed table with
 * a pair of converters for each type; Find answers null for any other, and XmlShape.Create then
 * tries its remaining cases. XmlEnumShape fills two tables from the members of an enum, one for
 * each direction. Text that cannot be converted raises an exception instead of giving a default.
 */
using System.Collections.Frozen;
using System.Reflection;
using System.Xml;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A value that is one text.</summary>
internal sealed class XmlScalarShape : XmlShape
{
    /// <summary>
    /// XmlConvert ignores the language of the machine, so 1.5 is written with a point everywhere.
    /// RoundtripKind keeps whether a time is UTC, local or neither. A byte array is found here
    /// before Create asks for arrays, and so becomes one text. Core types without an entry, such as
    /// uint, are refused by Create.
    /// </summary>
    private static readonly FrozenDictionary<Type, XmlScalarShape> _scalar_Dic = new Dictionary<Type, XmlScalarShape>
    {
        [typeof(string)] = new("string", static x => (string)x, static x => x),
        [typeof(bool)] = new("boolean", static x => XmlConvert.ToString((bool)x), static x => XmlConvert.ToBoolean(x)),
        [typeof(byte)] = new("unsignedByte", static x => XmlConvert.ToString((byte)x), static x => XmlConvert.ToByte(x)),
        [typeof(short)] = new("short", static x => XmlConvert.ToString((short)x), static x => XmlConvert.ToInt16(x)),
        [typeof(int)] = new("int", static x => XmlConvert.ToString((int)x), static x => XmlConvert.ToInt32(x)),
        [typeof(long)] = new("long", static x => XmlConvert.ToString((long)x), static x => XmlConvert.ToInt64(x)),
        [typeof(float)] = new("float", static x => XmlConvert.ToString((float)x), static x => XmlConvert.ToSingle(x)),
        [typeof(double)] = new("double", static x => XmlConvert.ToString((double)x), static x => XmlConvert.ToDouble(x)),
        [typeof(DateTime)] = new(
            "dateTime",
            static x => XmlConvert.ToString((DateTime)x, XmlDateTimeSerializationMode.RoundtripKind),
            static x => XmlConvert.ToDateTime(x, XmlDateTimeSerializationMode.RoundtripKind)),
        [typeof(byte[])] = new("base64Binary", static x => Convert.ToBase64String((byte[])x), static x => Convert.FromBase64String(x)),
    }.ToFrozenDictionary();

    private readonly Func<object, string> _write;
    private readonly Func<string, object> _read;

    private XmlScalarShape(string p_Name, Func<object, string> p_Write, Func<string, object> p_Read) =>
        (Name, _write, _read) = (p_Name, p_Write, p_Read);

    internal override string Name { get; }

    internal static XmlScalarShape? Find(Type p_Type) => _scalar_Dic.GetValueOrDefault(p_Type);

    protected override void WriteContent(XmlWriter p_Writer, object p_Value)
    {
        string text = _write(p_Value);
        // Writing even an empty text would force a separate end tag; without it the element closes
        // itself.
        if (text != "") p_Writer.WriteString(text);
    }

    protected override object ReadContent(XmlReader p_Reader) => _read(p_Reader.ReadElementContentAsString());
}

internal sealed class XmlEnumShape : XmlShape
{
    private readonly Dictionary<string, object> _value_Dic = [];
    private readonly Dictionary<object, string> _text_Dic = [];

    internal XmlEnumShape(Type p_Type)
    {
        Name = p_Type.Name;
        foreach (FieldInfo member in p_Type.GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            object value = member.GetValue(null)!;
            string text = member.GetCustomAttribute<XmlEnumAttribute>()?.Name ?? member.Name;
            _value_Dic.Add(text, value);
            // Two members may share a value. Both texts can be read, and the one that reflection
            // lists first is written.
            _text_Dic.TryAdd(value, text);
        }
    }

    internal override string Name { get; }

    /// <summary>
    /// Only values with a member of their own can be written: with members 1 and 2, a combined 3 is
    /// refused.
    /// </summary>
    protected override void WriteContent(XmlWriter p_Writer, object p_Value) =>
        p_Writer.WriteString(_text_Dic.TryGetValue(p_Value, out string? text) ? text : throw new XmlException($"{p_Value} is no {Name}."));

    protected override object ReadContent(XmlReader p_Reader)
    {
        string text = p_Reader.ReadElementContentAsString();
        return _value_Dic.TryGetValue(text, out object? value) ? value : throw new XmlException($"{text} is no {Name}.");
    }
}
