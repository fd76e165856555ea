/*
 * Covers two kinds of type that contain others. XmlListShape puts an element around each item,
 * named after the item's shape, and gathers what it reads in a List before it copies that into an
 * array if one is wanted. XmlCustomShape leaves the content to the type's own WriteXml and
 * ReadXml. In both the reading side must consume the whole element, since the caller goes on with
 * what follows it.
 */
using System.Collections;
using System.Reflection;
using System.Xml;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A list or array with an element for each item.</summary>
internal sealed class XmlListShape(Type p_Type, Type p_ItemType) : XmlShape
{
    private readonly Type _listType = typeof(List<>).MakeGenericType(p_ItemType);

    /// <summary>
    /// For items named int this gives ArrayOfInt, and for lists of those ArrayOfArrayOfInt.
    /// </summary>
    internal override string Name => $"ArrayOf{char.ToUpperInvariant(Item.Name[0])}{Item.Name[1..]}";

    internal XmlShape Item => field ??= Of(p_ItemType);

    internal override IEnumerable<XmlShape> Parts => [Item];

    internal IList Create() => (IList)Activator.CreateInstance(_listType)!;

    protected override void WriteContent(XmlWriter p_Writer, object p_Value)
    {
        foreach (object? item in (IList)p_Value) Item.Write(p_Writer, Item.Name, item);
    }

    protected override object ReadContent(XmlReader p_Reader)
    {
        IList items = Create();
        foreach (string name in p_Reader.ReadChildren())
        {
            if (name == Item.Name) items.Add(Item.Read(p_Reader));
            else p_Reader.SkipElement();
        }
        if (!p_Type.IsArray) return items;

        Array array = Array.CreateInstance(p_ItemType, items.Count);
        items.CopyTo(array, 0);
        return array;
    }
}

/// <summary>A type that writes and reads itself.</summary>
internal sealed class XmlCustomShape(Type p_Type) : XmlShape
{
    /// <summary>
    /// The attribute is inherited, so SortedSerializableDictionary is called dictionary too.
    /// </summary>
    internal override string Name { get; } = p_Type.GetCustomAttribute<XmlRootAttribute>()?.ElementName ?? p_Type.Name;
    internal override IEnumerable<XmlShape> Parts => p_Type.GetGenericArguments().Select(Of);

    protected override void WriteContent(XmlWriter p_Writer, object p_Value) => ((IXmlSerializable)p_Value).WriteXml(p_Writer);

    protected override object ReadContent(XmlReader p_Reader)
    {
        var value = (IXmlSerializable)Activator.CreateInstance(p_Type)!;
        value.ReadXml(p_Reader);
        return value;
    }
}
