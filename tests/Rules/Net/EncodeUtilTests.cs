/*
 * Tests the way from text to an encoded string and back, the packing beneath it and the settings
 * that both depend on. Decoding needs the phrase, phase and zip flag used for encoding; the
 * failures tried here give an empty string and an error line instead of an exception.
 * EncodeUtil.Settings is static, so the settings test affects what every later call in the process
 * uses.
 */
namespace ROzuredura.Tests.Rules.Net;

public class EncodeUtilTests : RulesTest
{
    private const string Text = "용이 부화했다! \r\n🐉 <xml/>";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_text_returns_and_never_looks_the_same(bool isZip)
    {
        string first = EncodeUtil.Encode(Text, "phrase", 7, isZip), second = EncodeUtil.Encode(Text, "phrase", 7, isZip);
        // Equal input gives different output each time, so encoded strings cannot be compared to
        // find equal texts.
        Assert.NotEqual(first, second);
        Assert.Equal(Text, EncodeUtil.Decode(first, "phrase", 7, isZip));
        // An empty text also comes back as an empty string, so the result alone does not tell it
        // from a failure.
        Assert.Equal("", EncodeUtil.Decode(EncodeUtil.Encode("", "phrase", 7, isZip), "phrase", 7, isZip));
        Assert.NotEqual(Text, EncodeUtil.Decode(second, "phrase", 8, isZip));
        TakeErrors();
    }

    [Theory]
    [InlineData("not base 64!")]
    [InlineData("")]
    [InlineData("AAAA")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA")]
    public void What_cannot_be_decoded_gives_nothing_and_a_log_line(string encoded)
    {
        Assert.Equal("", EncodeUtil.Decode(encoded, "phrase", 7, true));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void A_plain_text_is_not_unpacked()
    {
        // The text was encoded without packing but is decoded as packed, so unpacking fails.
        Assert.Equal("", EncodeUtil.Decode(EncodeUtil.Encode(Text, "phrase", 7, false), "phrase", 7, true));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Long_phrases_leave_the_phase_no_room() =>
        Assert.Equal(Text, EncodeUtil.Decode(EncodeUtil.Encode(Text, new string('a', 32), 1, true), new string('a', 32), 2, true));

    [Fact]
    public void Packed_bytes_are_refused_when_cut_or_when_they_explode()
    {
        byte[] packed = EncodeUtil.Compress(Text);
        Assert.Equal((Text, Text), (EncodeUtil.Decompress(packed), EncodeUtil.Decompress(EncodeUtil.GZIP_Encode(Text))));
        // Every proper beginning of the packed bytes is refused, not just returned as a shorter
        // text.
        for (int length = 1; length < packed.Length; length++) Assert.Equal("", EncodeUtil.Decompress(packed[..length]));
        Assert.Equal("", EncodeUtil.Decompress(EncodeUtil.Compress(new string(' ', EncodeUtil.MaxUnpackedLength + 1))));
        // Each refusal logs one line: packed.Length - 1 for the cut versions and 1 for the text
        // over the limit, together packed.Length.
        Assert.Equal(packed.Length, TakeErrors().Length);
    }

    [Fact]
    public void Settings_travel_as_text_and_open_what_they_closed()
    {
        string closed = EncodeUtil.Encode(Text, "phrase", 7, true), hash = EncodeUtil.Hash("uid"), written = EncodeUtil.Settings.Write();
        Assert.Matches("^[0-9a-f]{64}$", hash);

        // Fresh settings hash differently, which proves that the hash further down matches because
        // of the settings read back.
        EncodeUtil.Settings = EncodeSettings.Create();
        Assert.NotEqual(hash, EncodeUtil.Hash("uid"));
        // Reading the written text restores equivalent settings, so the hash and the string made
        // earlier work again.
        EncodeUtil.Settings = EncodeSettings.Read(written, out string error)!;
        Assert.Equal("", error);
        Assert.Equal(hash, EncodeUtil.Hash("uid"));
        Assert.Equal(Text, EncodeUtil.Decode(closed, "phrase", 7, true));

        // Both tags are renamed so that the XML stays well formed, and the refusal is due to the
        // missing hashSuffix element.
        Assert.Null(EncodeSettings.Read(written.Replace("<hashSuffix>", "<other>", StringComparison.Ordinal).Replace("</hashSuffix>", "</other>", StringComparison.Ordinal), out error));
        Assert.NotEqual("", error);
    }
}
