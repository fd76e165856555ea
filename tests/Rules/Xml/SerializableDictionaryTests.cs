/*
 * Fixes how the serializable dictionaries look in XML and how they come back. The first test
 * compares the full text and reads it again, plain and indented; the second feeds damaged entries
 * that must fail the whole document; the third covers the older dictionary type, which also goes
 * through DataContractSerializer. The nested record types at the end supply the fields for the
 * first two.
 */
using System.Runtime.Serialization;
using System.Xml.Serialization;

namespace ROzuredura.Tests.Rules.Xml;

public class SerializableDictionaryTests : RulesTest
{
    [Fact]
    public void Entries_travel_in_the_order_of_adding_or_sorted()
    {
        var record = new Record
        {
            plain_Dic = new() { ["b"] = 2, ["x"] = 0, ["a"] = 1 },
            sorted_Dic = new() { ["b"] = null, ["B"] = new Derived { value = 1 }, ["a"] = new Value() },
            mode_Dic = new() { [ModeId.Journey] = new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc) },
        };
        // A plain Dictionary would reuse the freed slot and list "0" before "a". Here the added
        // key has to come last.
        record.plain_Dic.Remove("x");
        record.plain_Dic.Add("0", 3);

        string xml = XmlUtil.Serialize(record, out _);
        // Only the end is compared, which leaves out the root's start tag with its namespace
        // declarations.
        Assert.EndsWith(
            "<plain_Dic><i><k><string>b</string></k><v><long>2</long></v></i><i><k><string>a</string></k><v><long>1</long></v></i><i><k><string>0</string></k><v><long>3</long></v></i></plain_Dic>"
            + "<sorted_Dic><i><k><string>B</string></k><v><Value xsi:type=\"Derived\"><value>1</value></Value></v></i>"
            + "<i><k><string>a</string></k><v><Value><value>0</value></Value></v></i><i><k><string>b</string></k><v><Value xsi:nil=\"true\" /></v></i></sorted_Dic>"
            + "<mode_Dic><i><k><ModeId>Journey</ModeId></k><v><dateTime>2026-01-01T00:00:00Z</dateTime></v></i></mode_Dic><empty_Dic /><last>0</last></Record>",
            xml);

        // The indented text proves that white space between elements is not taken for content.
        foreach (string text in new[] { xml, XmlUtil.Serialize(record, out _, p_Indent: true) })
        {
            Record read = XmlUtil.Deserialize<Record>(text, out string error)!;
            Assert.Equal("", error);
            Assert.Equal(["b", "a", "0"], read.plain_Dic.Keys);
            Assert.Equal(["B", "a", "b"], read.sorted_Dic.Keys);
            Assert.IsType<Derived>(read.sorted_Dic["B"]);
            Assert.Null(read.sorted_Dic["b"]);
            Assert.Equal(record.mode_Dic, read.mode_Dic);
            Assert.Empty(read.empty_Dic);
        }
    }

    /// <summary>
    /// In order: a repeated key, a null key, no value, no key, an empty value, a wrong value
    /// element, a foreign element, an empty entry and bare text.
    /// </summary>
    [Theory]
    [InlineData("<i><k><string>a</string></k><v><Value /></v></i><i><k><string>a</string></k><v><Value /></v></i>")]
    [InlineData("<i><k><string xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\" xsi:nil=\"true\" /></k><v><Value /></v></i>")]
    [InlineData("<i><k><string>a</string></k></i>")]
    [InlineData("<i><v><Value /></v></i>")]
    [InlineData("<i><k><string>a</string></k><v></v></i>")]
    [InlineData("<i><k><string>a</string></k><v><Other /></v></i>")]
    [InlineData("<j />")]
    [InlineData("<i />")]
    [InlineData("text")]
    public void A_damaged_entry_fails_the_document(string entries)
    {
        // The valid element after the dictionary must not rescue the document: the result is null,
        // not a partly filled record.
        Assert.Null(XmlUtil.Deserialize<Record>($"<Record><sorted_Dic>{entries}</sorted_Dic><last>5</last></Record>", out string error));
        Assert.NotEqual("", error);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void The_old_form_also_travels_as_bytes()
    {
        var old = new OldSerializableDictionary<string, long> { ["b"] = 2, ["a"] = 1 };
        var serializer = new DataContractSerializer(old.GetType(), [typeof(KeyValuePair<string, long>)]);
        using var stream = new MemoryStream();
        serializer.WriteObject(stream, old);
        // Reading starts at the current position, which writing has left at the end.
        stream.Position = 0;

        Assert.Equal(old.ToList(), ((OldSerializableDictionary<string, long>)serializer.ReadObject(stream)!).ToList());
        // IsType accepts no subclass, so the clone must be the newer dictionary type itself.
        Assert.Equal(old.ToList(), Assert.IsType<SerializableDictionary<string, long>>(old.Clone()).ToList());
        Assert.Equal(old.ToList(), XmlUtil.Deserialize<OldSerializableDictionary<string, long>>(XmlUtil.Serialize(old, out _), out _)!.ToList());

        Assert.Null(XmlUtil.Deserialize<OldSerializableDictionary<string, long>>("<dictionary>text</dictionary>", out string error));
        Assert.Contains("Error in Deserialization of SerializableDictionary", error, StringComparison.Ordinal);
        TakeErrors();
    }

    /// <summary>
    /// The elements are written in the order of these fields, so moving one changes the expected
    /// text. The last field stands behind an empty dictionary to show that reading goes on
    /// correctly after it.
    /// </summary>
    public class Record
    {
        public SerializableDictionary<string, long> plain_Dic = [];
        public SortedSerializableDictionary<string, Value?> sorted_Dic = [];
        public SerializableDictionary<ModeId, DateTime> mode_Dic = [];
        public SerializableDictionary<int, string> empty_Dic = [];
        public int last;
    }

    /// <summary>
    /// The include allows a Derived in a place declared as Value; xsi:type then names it in the
    /// XML.
    /// </summary>
    [XmlInclude(typeof(Derived))]
    public class Value
    {
        public int value;
    }

    public class Derived : Value;
}
