/*
 * Writes an object as elements for its members and builds it again from them. The type of the
 * object, or the type attribute when reading, selects the shape whose member table is used, from
 * this class and those it includes. Elements are matched by name, so members may come in any order
 * and unknown ones are skipped.
 */
using System.Reflection;
using System.Xml;
using System.Xml.Schema;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A record with an element for each member. An object of a derived class names that class in xsi:type.</summary>
internal sealed class XmlRecordShape : XmlShape
{
    private readonly Lazy<Dictionary<string, XmlMember>> _member_Dic;
    private readonly Lazy<Dictionary<string, XmlRecordShape>> _derived_Dic;

    internal XmlRecordShape(Type p_Type)
    {
        Type = p_Type;
        Name = p_Type.GetCustomAttribute<XmlTypeAttribute>(inherit: false)?.TypeName ?? p_Type.Name;
        // Records may hold records of their own type, so their parts are looked up late.
        _member_Dic = new(() => XmlMember.Find_All(p_Type).ToDictionary(static x => x.Name));
        // Only attributes on this very class count, so a class derived at any depth must be
        // included here directly. The shape adds itself, so that a type attribute may also name
        // the declared class.
        _derived_Dic = new(() => p_Type.GetCustomAttributes<XmlIncludeAttribute>(inherit: false).Select(static x => (XmlRecordShape)Of(x.Type!)).Append(this).ToDictionary(static x => x.Name));
    }

    internal Type Type { get; }
    internal override string Name { get; }
    /// <summary>
    /// The shape is among its own parts; the set in Prepare ends that circle.
    /// </summary>
    internal override IEnumerable<XmlShape> Parts => _member_Dic.Value.Values.Select(static x => x.Shape).Concat(_derived_Dic.Value.Values);

    protected override void WriteContent(XmlWriter p_Writer, object p_Value)
    {
        XmlRecordShape shape = this;
        if (p_Value.GetType() != Type)
        {
            shape = _derived_Dic.Value.Values.FirstOrDefault(x => x.Type == p_Value.GetType()) ?? throw new XmlException(
                $"{Type} does not include {p_Value.GetType()}.");
            // Attributes have to be written before the first member element.
            p_Writer.WriteAttributeString("xsi", "type", XmlSchema.InstanceNamespace, shape.Name);
        }
        foreach (XmlMember member in shape._member_Dic.Value.Values) member.Write(p_Writer, p_Value);
    }

    protected override object ReadContent(XmlReader p_Reader)
    {
        XmlRecordShape? shape = this;
        if (p_Reader.HasAttributes
            && p_Reader.GetAttribute("type", XmlSchema.InstanceNamespace) is { } name
            && !_derived_Dic.Value.TryGetValue(name, out shape))
            throw new XmlException($"{Type} does not include {name}.");

        // A class needs a public constructor without parameters, and its values stay in members
        // that have no element.
        object record = Activator.CreateInstance(shape!.Type)!;
        foreach (string element in p_Reader.ReadChildren())
        {
            if (shape._member_Dic.Value.TryGetValue(element, out XmlMember? member)) member.Read(p_Reader, record);
            else p_Reader.SkipElement();
        }
        return record;
    }
}
