/*
 * Checks the way of a table into its XML document and back, with and without the encoding used for
 * transfer. One test compares a fully filled table with its copy, another fixes the literal text
 * of the document, and the rest read encoded documents. Reading does not throw on bad input: the
 * result is null and the reason is in the logged errors.
 */
namespace ROzuredura.Tests.Rules.Tables;

public class TableDocumentTests : RulesTest
{
    [Fact]
    public void Every_field_of_every_table_survives_the_document()
    {
        Table table = SampleRows.Create_Table(2);
        // The number of sub tables is fixed here, so it has to be changed along with any table
        // that is added or removed.
        Assert.Equal(96, table.subTable_Dic.Count);

        Table? read = XmlUtil.Deserialize<Table>(XmlUtil.Serialize(table, out string writeError), out string readError);

        Assert.Equal(("", ""), (writeError, readError));
        // Compares line by line, so a failure names the path of the first value that was lost or
        // altered.
        Assert.Equal(SampleRows.Describe(table), SampleRows.Describe(read));
    }

    [Fact]
    public void The_form_of_the_document_is_fixed()
    {
        Table table = TestTable.Create(
            ("World", "WorldId|ModeId|AreaId|BaseLevel\nW|DailyBoss|A|2"),
            ("AssetEnergyWithAbility", "AssetId\nAsset_Egg"));
        // Only two tables stay, so that the expected text is short enough to write out. ToList
        // copies the names first because the loop removes entries from the dictionary.
        foreach (string name in table.subTable_Dic.Keys.Except(["SubTable_World", "SubTable_AssetEnergyWithAbility"]).ToList())
            table.subTable_Dic.Remove(name);

        string xml = XmlUtil.Serialize(table, out _);

        // The row element bears the base type and names the derived one in xsi:type. Without that
        // attribute the derived row could not be restored.
        Assert.StartsWith(
            """<Table xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance" xmlns:xsd="http://www.w3.org/2001/XMLSchema"><tableVersion>test</tableVersion><serializedDateTime>2026-03-02T09:00:00Z</serializedDateTime><subTable_Dic><i><k><string>SubTable_AssetEnergyWithAbility</string></k><v><SubTable xsi:type="SubTable_AssetEnergyWithAbility"><tableItem_Dic><i><k><string>Asset_Egg</string></k><v><SubTableItem_AssetEnergy xsi:type="SubTableItem_AssetEnergyWithAbility"><assetId>Asset_Egg</assetId>""",
            xml, StringComparison.Ordinal);
        // The short element names and their order belong to the form, so renaming or moving a
        // serialized field breaks this test. The base level of 2 is written as 200000, that is,
        // times 100000.
        Assert.EndsWith(
            """<SubTableItem_World><a>W</a><b>DailyBoss</b><c /><d /><e /><f /><g><a>A</a><b /><c><m>200000</m></c><e><m>0</m></e><g><m>0</m></g><i><m>0</m></i><k><m>0</m></k></g></SubTableItem_World></v></i></tableItem_Dic></SubTable></v></i></subTable_Dic></Table>""",
            xml, StringComparison.Ordinal);
    }

    [Fact]
    public void Documents_of_the_server_are_decoded_read_and_linked()
    {
        string xml = XmlUtil.Serialize(TestTable.Create(("AssetMoney", "AssetId\nAsset_Gold")), out _);
        string texts = XmlUtil.Serialize(SubTable_String.Create_From_Texts("Korean", [("String", "StrID\tKorean\nStr_DragonStar_3\t셋")]), out _);

        // Decoding takes the same version text that was given to Encode. The texts are a document
        // of their own and have to be assigned to the table after it was read.
        Table table = Table.Create_Table_From_EncodedString(Table.Encode(xml, "7"), "7", out string decoded)!;
        table.SubTable_String = Table.Create_StringTable_From_EncodedString(Table.Encode(texts, "7"), "7", out _);

        Assert.Equal(xml, decoded);
        Assert.NotNull(table.Get_AssetSubTableItem("Asset_Gold"));
        // The star count is put into the key, so 3 finds Str_DragonStar_3, and 8, which has no
        // text, gives an empty string.
        Assert.Equal(("Korean", "셋", ""), (table.SubTable_String!.language, table.Get_StarString(3), table.Get_StarString(8)));
    }

    [Fact]
    public void A_document_that_lacks_a_table_is_refused()
    {
        Table table = TestTable.Create();
        table.subTable_Dic.Remove(nameof(SubTable_World));

        // The document itself is well formed. It is refused because a sub table is absent, and the
        // single error names which one.
        Assert.Null(Table.Create_Table_From_EncodedString(Table.Encode(XmlUtil.Serialize(table, out _), "7"), "7", out _));
        Assert.Contains(nameof(SubTable_World), Assert.Single(TakeErrors()), StringComparison.Ordinal);
    }

    [Fact]
    public void A_document_that_cannot_be_read_gives_none()
    {
        // Properly encoded, so decoding works and the failure comes from the XML, which names a
        // type that does not exist.
        string encoded = Table.Encode(
            "<Table><tableVersion>7</tableVersion><subTable_Dic><i><k><string>a</string></k><v><SubTable xsi:type=\"Gone\" /></v></i></subTable_Dic></Table>",
            "7");

        Assert.Null(Table.Create_Table_From_EncodedString(encoded, "7", out _));
        // Not encoded at all, so it fails a step earlier, and the decoded text is left empty.
        Assert.Null(Table.Create_Table_From_EncodedString("short", "7", out string decoded));
        Assert.Null(Table.Create_StringTable_From_EncodedString("", "", out _));
        Assert.Equal("", decoded);
        string[] errors = TakeErrors();
        // The message quotes the start and the end of the input, which for such a short one are
        // the same word.
        Assert.Contains("ver7 테이블 디코딩 에러 : short ... short", errors);
        Assert.Contains("Version is Null!!", errors);
    }
}
