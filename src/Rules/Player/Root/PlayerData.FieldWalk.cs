/*
 * Walks public instance fields recursively and writes one line with the full path for each object
 * it finds. Array elements and dictionary values are visited before the container's own fields.
 * Nothing remembers visited objects, so a public field that points back up the graph must carry
 * XmlIgnore, or the walk would not end.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;
using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class PlayerData
{
    /// <summary>Lists every stored field of an object graph that holds an object, for developers who look for what makes two states differ.</summary>
    public static void Check_SerializableFields(object p_Object, StringBuilder p_Text, string p_ParentName)
    {
        foreach (FieldInfo field in p_Object.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            if (field.FieldType.IsValueType || field.FieldType == typeof(string) || field.IsDefined(typeof(XmlIgnoreAttribute))) continue;
            if (field.GetValue(p_Object) is not { } value) continue;

            string name = $"{p_ParentName} / {field.Name}";
            p_Text.Append(CultureInfo.InvariantCulture, $"{name} = {value}\r\n");
            foreach (object? element in Elements(value))
            {
                if (element != null) Check_SerializableFields(element, p_Text, $"{name} / {element.GetType().Name}");
                else RulesLog.Warning($"PlayerData의 Array에 Null이 포함되어있습니다. {name}");
            }
            Check_SerializableFields(value, p_Text, name);
        }
    }

    /// <summary>
    /// Other containers yield nothing: a List such as key_List gets its own line but none for its
    /// elements. The type must match exactly, so a class derived from the dictionary is not opened
    /// either.
    /// </summary>
    private static IEnumerable Elements(object p_Value)
    {
        if (p_Value is Array array) return array;
        Type type = p_Value.GetType();
        bool isSorted = type.IsGenericType && type.GetGenericTypeDefinition() == typeof(SortedSerializableDictionary<,>);
        return isSorted ? ((IDictionary)p_Value).Values : Array.Empty<object>();
    }
}
