/*
 * Ties one public member of a record type to an XML element. XmlRecordShape collects the members
 * through Find_All, calls Write for each, and calls Read whenever an element bears the member's
 * name. A list marked with XmlElement is bare: its items stand directly in the record with no
 * element around them, so Read runs once per item and adds to the list.
 */
using System.Collections;
using System.Reflection;
using System.Xml;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A public field, or a property that can be read and written, and its element.</summary>
internal sealed class XmlMember
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    private readonly FieldInfo? _field;
    private readonly PropertyInfo? _property;
    private readonly bool _isBareList;

    private XmlMember(MemberInfo p_Member)
    {
        _field = p_Member as FieldInfo;
        _property = p_Member as PropertyInfo;
        string? name = p_Member.GetCustomAttribute<XmlElementAttribute>()?.ElementName;
        // An attribute without a name keeps the member's own name, yet it still makes a list bare.
        Name = string.IsNullOrEmpty(name) ? p_Member.Name : name;
        Shape = XmlShape.Of(_field?.FieldType ?? _property!.PropertyType);
        _isBareList = name != null && Shape is XmlListShape;
    }

    internal string Name { get; }
    internal XmlShape Shape { get; }

    /// <summary>The members of the base class come first, and within a class its fields.</summary>
    internal static IEnumerable<XmlMember> Find_All(Type p_Type)
    {
        // Declared limits each call to the members of one class, so the recursion fetches the
        // inherited ones.
        if (p_Type.BaseType is { } baseType && baseType != typeof(object) && baseType != typeof(ValueType))
        {
            foreach (XmlMember member in Find_All(baseType)) yield return member;
        }
        IEnumerable<MemberInfo> properties = p_Type.GetProperties(Declared)
            .Where(static x => x.GetMethod?.IsPublic == true && x.SetMethod?.IsPublic == true && x.GetIndexParameters().Length == 0);
        foreach (MemberInfo member in p_Type.GetFields(Declared).Where(static x => !x.IsInitOnly).Concat(properties))
        {
            if (!member.IsDefined(typeof(XmlIgnoreAttribute))) yield return new XmlMember(member);
        }
    }

    internal void Write(XmlWriter p_Writer, object p_Record)
    {
        object? value = Get_Value(p_Record);
        // Without an element, reading leaves the member as the constructor set it.
        if (value == null) return;
        if (!_isBareList)
        {
            Shape.Write(p_Writer, Name, value);
            return;
        }
        XmlShape itemShape = ((XmlListShape)Shape).Item;
        foreach (object? item in (IList)value)
        {
            // Nulls are dropped here, so such a list comes back shorter; an ordinary list writes
            // them as nil elements.
            if (item != null) itemShape.Write(p_Writer, Name, item);
        }
    }

    internal void Read(XmlReader p_Reader, object p_Record)
    {
        if (!_isBareList)
        {
            Set_Value(p_Record, Shape.Read(p_Reader));
            return;
        }
        var listShape = (XmlListShape)Shape;
        var items = (IList?)Get_Value(p_Record);
        // A list that the constructor made is kept, and the items read are added behind those it
        // already holds.
        if (items == null) Set_Value(p_Record, items = listShape.Create());
        items.Add(listShape.Item.Read(p_Reader));
    }

    private object? Get_Value(object p_Record) => _field != null ? _field.GetValue(p_Record) : _property!.GetValue(p_Record);

    private void Set_Value(object p_Record, object? p_Value)
    {
        if (_field != null) _field.SetValue(p_Record, p_Value);
        else _property!.SetValue(p_Record, p_Value);
    }
}
