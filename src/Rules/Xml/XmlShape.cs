using System.Collections;
using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// How values of one type look in XML. The form is the platform serializer's, which
/// would need half a second to get ready for all records of the game.
/// </summary>
public abstract class XmlShape
{
    // Shared by all hosts: shapes hold no state.
    private static readonly ConcurrentDictionary<Type, XmlShape> _shape_Dic = new();

    /// <summary>The name of an element that holds such a value and has no other name.</summary>
    internal abstract string Name { get; }

    /// <summary>The shapes that occur within this one.</summary>
    internal virtual IEnumerable<XmlShape> Parts => [];

    internal static XmlShape Of(Type p_Type) => _shape_Dic.TryGetValue(p_Type, out XmlShape? shape) ? shape : _shape_Dic.GetOrAdd(p_Type, Create);

    /// <summary>Looks up everything that may occur within, so that the first document need not.</summary>
    internal void Prepare(HashSet<XmlShape> p_Prepared)
    {
        if (!p_Prepared.Add(this)) return;
        foreach (XmlShape part in Parts) part.Prepare(p_Prepared);
    }

    internal void WriteRoot(XmlWriter p_Writer, object p_Value)
    {
        p_Writer.WriteStartElement(Name);
        p_Writer.WriteAttributeString("xmlns", "xsi", null, XmlSchema.InstanceNamespace);
        p_Writer.WriteAttributeString("xmlns", "xsd", null, XmlSchema.Namespace);
        WriteContent(p_Writer, p_Value);
        p_Writer.WriteEndElement();
    }

    internal void Write(XmlWriter p_Writer, string p_ElementName, object? p_Value)
    {
        p_Writer.WriteStartElement(p_ElementName);
        if (p_Value == null) p_Writer.WriteAttributeString("xsi", "nil", XmlSchema.InstanceNamespace, "true");
        else WriteContent(p_Writer, p_Value);
        p_Writer.WriteEndElement();
    }

    /// <summary>Reads an element that must have the name of this shape.</summary>
    internal object? ReadNamed(XmlReader p_Reader)
    {
        if (p_Reader.MoveToContent() != XmlNodeType.Element || p_Reader.LocalName != Name) throw new XmlException($"There is no {Name}.");
        return Read(p_Reader);
    }

    /// <summary>Reads the element on which the reader stands and leaves it behind.</summary>
    internal object? Read(XmlReader p_Reader)
    {
        if (!p_Reader.HasAttributes || p_Reader.GetAttribute("nil", XmlSchema.InstanceNamespace) != "true") return ReadContent(p_Reader);
        p_Reader.SkipElement();
        return null;
    }

    protected abstract void WriteContent(XmlWriter p_Writer, object p_Value);

    protected abstract object ReadContent(XmlReader p_Reader);

    private static XmlShape Create(Type p_Type)
    {
        if (p_Type.IsEnum) return new XmlEnumShape(p_Type);
        if (XmlScalarShape.Find(p_Type) is { } scalar) return scalar;
        if (p_Type.IsAssignableTo(typeof(IXmlSerializable))) return new XmlCustomShape(p_Type);
        if (p_Type.IsArray) return new XmlListShape(p_Type, p_Type.GetElementType()!);
        if (p_Type.IsAssignableTo(typeof(IList))) return new XmlListShape(p_Type, p_Type.GetGenericArguments()[0]);
        if (p_Type.IsAssignableTo(typeof(IEnumerable)) || p_Type.Assembly == typeof(object).Assembly)
            throw new NotSupportedException($"{p_Type} has no XML form.");
        return new XmlRecordShape(p_Type);
    }
}
