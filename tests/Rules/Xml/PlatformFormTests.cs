/*
 * Compares the XML of XmlShape with that of XmlSerializer for the record classes reachable from
 * two root types. Prepare collects the shapes, SampleRows fills one object for each concrete
 * class, and both writers get that same object.
 */
using System.Xml;
using System.Xml.Serialization;
using ROzuredura.Tests.Rules.Tables;

namespace ROzuredura.Tests.Rules.Xml;

/// <summary>The platform's own serializer is the judge of the form that records have in XML.</summary>
[Trait("Category", "Slow")]
public class PlatformFormTests : RulesTest
{
    [Theory]
    [InlineData(typeof(Table))]
    [InlineData(typeof(PlayerData))]
    public void Records_look_as_the_platform_writes_them(Type root)
    {
        var shapes = new HashSet<XmlShape>();
        XmlShape.Of(root).Prepare(shapes);
        Type[] types = [.. shapes.OfType<XmlRecordShape>().Select(x => x.Type).Where(x => !x.IsAbstract && x.IsClass)];
        // Keeps the loop from passing on a nearly empty set if the walk over the shapes breaks.
        Assert.True(types.Length > 50);

        var wrong = new List<string>();
        foreach (Type type in types)
        {
            object record = new SampleRows().Create(type)!;
            string expected = Write(x => new XmlSerializer(type).Serialize(x, record)), actual = Write(x => XmlShape.Of(type).WriteRoot(x, record));
            // Differences are gathered so that one run shows every type that deviates.
            if (expected != actual) wrong.Add($"{type.Name}\n{expected}\n{actual}");
        }
        Assert.Empty(wrong);
    }

    private static string Write(Action<XmlWriter> write)
    {
        using var text = new StringWriter();
        // The writer must be disposed before the text is read, or buffered output would be
        // missing.
        using (var writer = XmlWriter.Create(text, new() { OmitXmlDeclaration = true })) write(writer);
        return text.ToString();
    }
}
