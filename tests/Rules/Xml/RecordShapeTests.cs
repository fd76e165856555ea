using System.Collections;
using System.Reflection;
using System.Xml.Serialization;

namespace ROzuredura.Tests.Rules.Xml;

/// <summary>What a serializer silently drops or doubles in any record of the rules.</summary>
public class RecordShapeTests : RulesTest
{
    private static readonly Type[] NeverWritten = [typeof(TextSettings), typeof(EnterBattleCharacterInfo)];

    private static IEnumerable<Type> Records =>
        from type in typeof(XmlUtil).Assembly.GetTypes()
        where (type.IsPublic || type.IsNestedPublic) && type.IsClass && !type.IsAbstract && !type.IsGenericTypeDefinition
        where type.GetConstructor(Type.EmptyTypes) != null && !NeverWritten.Contains(type)
        select type;

    [Fact]
    public void Lists_without_a_wrapper_start_empty()
    {
        IEnumerable<string> filled =
            from type in Records
            let record = Activator.CreateInstance(type)
            from field in type.GetFields()
            where field.IsDefined(typeof(XmlElementAttribute)) && field.GetValue(record) is IList { Count: > 0 } and not byte[]
            select $"{type.Name}.{field.Name}";
        Assert.Empty(filled);
    }

    // The serializer fills such lists in place, so it writes them too.
    [Fact]
    public void Computed_lists_are_not_written()
    {
        IEnumerable<string> written =
            from type in Records
            from property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
            where property.SetMethod is not { IsPublic: true } && property.GetIndexParameters().Length == 0
            where typeof(ICollection).IsAssignableFrom(property.PropertyType) && !property.PropertyType.IsArray && !property.IsDefined(typeof(XmlIgnoreAttribute))
            select $"{type.Name}.{property.Name}";
        Assert.Empty(written);
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void Every_record_reads_what_it_wrote()
    {
        MethodInfo check = typeof(RecordShapeTests).GetMethod(nameof(Check), BindingFlags.Static | BindingFlags.NonPublic)!;
        foreach (Type type in Records) check.MakeGenericMethod(type).Invoke(null, null);
    }

    private static void Check<T>()
    {
        string read = Rewrite<T>(XmlUtil.Serialize(Activator.CreateInstance<T>(), out _));
        Assert.True(read != "", $"{typeof(T)} cannot be written or read.");
        Assert.Equal(read, Rewrite<T>(read));
    }

    private static string Rewrite<T>(string xml) => XmlUtil.Serialize(XmlUtil.Deserialize<T>(xml, out _), out _);
}
