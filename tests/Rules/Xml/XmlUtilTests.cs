/*
 * Tests XmlUtil from both sides: the exact text that Serialize writes, the object that Deserialize
 * builds from it, and the way both fail. A failure gives null or an empty string plus an error
 * message, and logs one error line that the test must take; absent input gives a message only. The
 * nested classes at the end are the samples, and their attributes and field order decide the
 * expected XML.
 */
using System.Xml.Serialization;

namespace ROzuredura.Tests.Rules.Xml;

public class XmlUtilTests : RulesTest
{
    [Fact]
    public void Every_kind_of_value_returns_as_it_was_written()
    {
        // The values are picked for their edge cases. The carriage return must be written as an
        // entity, because an XML parser turns a raw CR LF into LF. 1234500 ticks are 0.12345
        // seconds, so the trailing zeros vanish, and -2.5 is stored as -250000.
        var record = new Record
        {
            text = " <a> & \"b\"\r\n\tc ",
            blank = "  ",
            empty = "",
            flag = true,
            number = long.MinValue,
            fraction = 0.1f,
            precise = double.NegativeInfinity,
            mode = ModeId.WorldBoss,
            utc = new DateTime(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc).AddTicks(1234500),
            plain = new DateTime(2026, 3, 2),
            amount = LongFloat.Create(-2.5),
            bytes = [0, 1, 255],
            names = ["a", "b"],
            parts = [new Part { value = 1 }, new DerivedPart { value = 2, more = 3 }],
            bare = [7, 8],
            Property = 5,
        };
        string xml = XmlUtil.Serialize(record, out string error);
        Assert.Equal("", error);
        // The inherited field comes first and the property last. The null field and the ignored
        // one leave no element at all.
        Assert.Equal(
            "<Record xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\" xmlns:xsd=\"http://www.w3.org/2001/XMLSchema\">"
            + "<baseNumber>0</baseNumber><text> &lt;a&gt; &amp; \"b\"&#xD;\n\tc </text><blank>  </blank><empty /><flag>true</flag><n>-9223372036854775808</n>"
            + "<fraction>0.1</fraction><precise>-INF</precise><mode>WorldBoss</mode><utc>2026-03-02T09:00:00.12345Z</utc><plain>2026-03-02T00:00:00</plain>"
            + "<amount><m>-250000</m></amount><bytes>AAH/</bytes><names><string>a</string><string>b</string></names>"
            + "<parts><Part><value>1</value></Part><Part xsi:type=\"D_P\"><value>2</value><more>3</more></Part></parts><b>7</b><b>8</b><Property>5</Property></Record>",
            xml);

        Record? read = XmlUtil.Deserialize<Record>(xml, out error);
        Assert.Equal("", error);
        Assert.Equivalent(record, read, strict: true);
        // Comparing DateTime values ignores their kind, so it needs a check of its own.
        Assert.Equal(DateTimeKind.Utc, read!.utc.Kind);
        // Indentation must not disturb text that is itself only blanks.
        Assert.Equivalent(record, XmlUtil.Deserialize<Record>(XmlUtil.Serialize(record, out _, p_Indent: true), out _), strict: true);
    }

    [Fact]
    public void Unknown_elements_are_skipped_and_missing_ones_keep_their_first_value()
    {
        // A foreign attribute, a foreign element with a known name inside it, and a comment are
        // all passed over. The inner flag would fail if it were read, since "x" is no bool.
        Record? read = XmlUtil.Deserialize<Record>(
            "<?xml version=\"1.0\"?><Record other=\"1\"><new><flag>x</flag></new><n>5</n><!-- --></Record>",
            out string error);
        Assert.Equal("", error);
        Assert.Equal((5L, "first", 0), (read!.number, read.kept, read.bare.Count));
    }

    /// <summary>
    /// The cases run from unreadable values, an unknown enum name and an xsi:type that is no Part,
    /// through broken or repeated roots and trailing text, to a document type with an entity and
    /// plain text.
    /// </summary>
    [Theory]
    [InlineData("<Record><flag>yes</flag></Record>")]
    [InlineData("<Record><n>1.5</n></Record>")]
    [InlineData("<Record><mode>Nowhere</mode></Record>")]
    [InlineData("<Record><parts><Part xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\" xsi:type=\"Record\" /></parts></Record>")]
    [InlineData("<Record><n>1</n>")]
    [InlineData("<Record /> <Record />")]
    [InlineData("<Record /> more")]
    [InlineData("<Other />")]
    [InlineData("<!DOCTYPE Record [<!ENTITY a \"aaaa\">]><Record><text>&a;</text></Record>")]
    [InlineData("no xml")]
    public void What_cannot_be_read_whole_is_not_read_at_all(string xml)
    {
        Assert.Null(XmlUtil.Deserialize<Record>(xml, out string error));
        Assert.NotEqual("", error);
        Assert.StartsWith("JInOut.Xml : [ERROR] Deserialize error! ", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Nesting_does_not_exhaust_the_stack()
    {
        // The text is well formed, so only its depth can make it fail. A stack overflow cannot be
        // caught and would end the test process. One element takes the path for known fields, the
        // other the path that skips unknown ones.
        const int Depth = 200000;
        foreach (string element in new[] { "inner", "unknown" })
        {
            string xml = "<Nested>" + string.Concat(Enumerable.Repeat($"<{element}>", Depth)) + string.Concat(
                Enumerable.Repeat($"</{element}>", Depth)) + "</Nested>";
            Assert.Null(XmlUtil.Deserialize<Nested>(xml, out string error));
            Assert.NotEqual("", error);
        }
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void Nothing_in_gives_nothing_out_and_no_log_line()
    {
        // Both calls return early with a message, and even the log stays empty.
        Assert.Null(XmlUtil.Deserialize<Record>("", out string error));
        Assert.Equal("xml String is null", error);
        Assert.Equal("", XmlUtil.Serialize<Record>(null, out error));
        Assert.Equal("T is null", error);
        Assert.Empty(Surroundings.Lines);
    }

    [Fact]
    public void Text_that_xml_forbids_fails_the_writing()
    {
        // XML 1.0 has no way to hold this character, not even as an entity. The caller gets an
        // empty string and no half-written text.
        Assert.Equal("", XmlUtil.Serialize(new Record { text = "\u0001" }, out string error));
        Assert.NotEqual("", error);
        Assert.StartsWith("JInOut.Xml : [ERROR] Serialize error! ", Assert.Single(TakeErrors()));
    }

    public class RecordBase
    {
        public int baseNumber;
    }

    public class Record : RecordBase
    {
        public string? text;
        public string? blank;
        public string? empty;
        public string? absent;
        public bool flag;
        [XmlElement("n")] public long number;
        public float fraction;
        public double precise;
        public ModeId mode;
        public DateTime utc;
        public DateTime plain;
        public LongFloat amount;
        public byte[]? bytes;
        public List<string>? names;
        public Part[]? parts;
        /// <summary>
        /// The attribute drops the wrapper, so each item becomes a b element of its own. The list
        /// starts empty because reading adds to it.
        /// </summary>
        [XmlElement("b")] public List<int> bare = [];
        /// <summary>
        /// It is neither written nor read, so after reading it still holds what the initializer
        /// gave it.
        /// </summary>
        [XmlIgnore] public string kept = "first";
        public int Property { get; set; }
    }

    [XmlInclude(typeof(DerivedPart))]
    public class Part
    {
        public int value;
    }

    /// <summary>
    /// This name, not the class name, appears in xsi:type.
    /// </summary>
    [XmlType("D_P")]
    public class DerivedPart : Part
    {
        public int more;
    }

    public class Nested
    {
        public Nested? inner;
    }
}
