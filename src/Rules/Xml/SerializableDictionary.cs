/*
 * Stores a map as one element per entry, with a key element and a value element inside. The shapes
 * of TKey and TValue handle what lies within, each in one more element under the shape's own name,
 * so an int key sits under i, k, int. WriteXml leaves the element around the entries to its
 * caller, whereas ReadXml consumes that element from start to end. Derived maps can change the
 * tags, or hand WriteEntries another order.
 */
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A map that travels in XML. It keeps the order in which entries were added, also after removals.</summary>
[XmlRoot("dictionary")]
public class SerializableDictionary<TKey, TValue> : OrderedDictionary<TKey, TValue>, IXmlSerializable
    where TKey : notnull
{
    public const string DefaultItemTag = "i";
    public const string DefaultKeyTag = "k";
    public const string DefaultValueTag = "v";

    private static readonly XmlShape keySerializer = XmlShape.Of(typeof(TKey)), valueSerializer = XmlShape.Of(typeof(TValue));

    public virtual string ItemTagName => DefaultItemTag;
    public virtual string KeyTagName => DefaultKeyTag;
    public virtual string ValueTagName => DefaultValueTag;

    public virtual XmlSchema? GetSchema() => null;

    public virtual void WriteXml(XmlWriter writer) => WriteEntries(writer, this);

    public virtual void ReadXml(XmlReader reader)
    {
        // This has to be asked before the start is consumed, because the reader then stands on the
        // next node. An empty element has no end to read.
        bool isEmpty = reader.IsEmptyElement;
        reader.ReadStartElement();
        if (isEmpty) return;

        while (reader.MoveToContent() != XmlNodeType.EndElement)
        {
            reader.ReadStartElement(ItemTagName);
            // Arguments are evaluated from left to right, so a value placed before its key is
            // refused. A repeated key makes Add throw.
            Add((TKey)ReadPart(reader, KeyTagName, keySerializer)!, (TValue)ReadPart(reader, ValueTagName, valueSerializer)!);
            reader.ReadEndElement();
        }
        reader.ReadEndElement();
    }

    protected void WriteEntries(XmlWriter p_Writer, IEnumerable<KeyValuePair<TKey, TValue>> p_Entries)
    {
        foreach ((TKey key, TValue value) in p_Entries)
        {
            p_Writer.WriteStartElement(ItemTagName);
            p_Writer.WriteStartElement(KeyTagName);
            keySerializer.Write(p_Writer, keySerializer.Name, key);
            p_Writer.WriteEndElement();
            p_Writer.WriteStartElement(ValueTagName);
            valueSerializer.Write(p_Writer, valueSerializer.Name, value);
            p_Writer.WriteEndElement();
            p_Writer.WriteEndElement();
        }
    }

    private static object? ReadPart(XmlReader p_Reader, string p_TagName, XmlShape p_Shape)
    {
        p_Reader.ReadStartElement(p_TagName);
        object? part = p_Shape.ReadNamed(p_Reader);
        p_Reader.ReadEndElement();
        return part;
    }
}
