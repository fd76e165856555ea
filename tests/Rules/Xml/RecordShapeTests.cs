/*
 * Looks through the assembly of XmlUtil for list fields marked with XmlElement, creates each
 * owning type through its parameterless constructor and checks that the list holds nothing yet.
 */
using System.Collections;
using System.Reflection;
using System.Xml.Serialization;

namespace ROzuredura.Tests.Rules.Xml;

public class RecordShapeTests
{
    /// <summary>Reading adds to such a list, so what a constructor put there would be doubled.</summary>
    [Fact]
    public void Lists_without_a_wrapper_start_empty()
    {
        FieldInfo[] lists =
        [
            .. from type in typeof(XmlUtil).Assembly.GetTypes()
               where !type.IsAbstract && !type.ContainsGenericParameters && type.GetConstructor(Type.EmptyTypes) != null
               from field in type.GetFields()
               where field.IsDefined(typeof(XmlElementAttribute)) && field.FieldType.IsAssignableTo(typeof(IList)) && !field.FieldType.IsArray
               select field,
        ];
        // With no fields found, the next check would pass without having looked at anything.
        Assert.NotEmpty(lists);
        Assert.DoesNotContain(lists, static field => field.GetValue(Activator.CreateInstance(field.ReflectedType!)) is IList { Count: > 0 });
    }
}
