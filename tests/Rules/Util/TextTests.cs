/*
 * Pins the exact results of the text, version, string and number helpers against literal values.
 * Cases that are expected to log errors drain them with TakeErrors, because the base class fails a
 * test on Dispose while error lines remain.
 */
namespace ROzuredura.Tests.Rules.Util;

public class TextTests : RulesTest
{
    [Fact]
    public void Markup()
    {
        Assert.Equal("<b><color=#0099ff>A</color></b>", TextUtil.RichText("A", true, "#0099ff"));
        Assert.Equal("<b><i><size=20><color=red>A</color></size></i></b>", TextUtil.RichText("A", true, "red", 20, true));
        // The symbol switches the colour on and off. The third one opens "s" and nothing closes
        // it, yet the closing tag is still written.
        Assert.Equal("p<color=#FF0000>q</color>r<color=#FF0000>s</color>", TextUtil.Get_Marking_TextColorWithSymbol("p#q#r#s", '#', "FF0000"));
        Assert.Equal("a<color=#FFFFFF>b</color><color=#FF0000>c</color>", TextUtil.Get_Marking_TextColor("a#b#*c*"));
    }

    [Theory]
    [InlineData("1.10.0", "1.9.9", true)]
    [InlineData("1.2.0", "1.2.0", true)]
    [InlineData("1.2.0", "1.2.1", false)]
    public void Versions_compare_by_number(string a, string b, bool isEqualOrHigher) => Assert.Equal(isEqualOrHigher, Version.IsEqualOrHigher(a, b));

    [Fact]
    public void The_highest_version()
    {
        Assert.Equal("1.1.0", Version.Get_HighestVersion(["1.0.2", "1.1.0", "1.0.9"]));
        Assert.Equal("", Version.Get_HighestVersion([]));
        // The two-part "1.2" spoils the whole list, so the result is empty although "1.2.0" is
        // well formed.
        Assert.Equal("", Version.Get_HighestVersion(["1.2", "1.2.0"]));
        Assert.Equal(3, TakeErrors().Length);
    }

    [Fact]
    public void Strings()
    {
        Assert.Equal("a--d", "abcd".Replace(1, 2, "--"));
        // The search goes on behind each match, so the overlapping one at index 1 is not reported.
        Assert.Equal([0, 2], "aaaa".AllIndexesOf("aa"));
        Assert.Equal("icon", "icon.png.meta".ToWithoutExtension());
        Assert.Equal(StatType.Hp, "Hp".ToEnum<StatType>());
        Assert.Equal("MMMCMXCIX", StringUtil.Get_Roman(3999));
        Assert.Equal("", StringUtil.Get_Roman(0));
        Assert.Throws<ArgumentOutOfRangeException>(static () => StringUtil.Get_Roman(4000));
        Assert.Empty(Surroundings.Errors);

        // Neither digits nor the wrong case match a name: both fall back to Damage and log an
        // error.
        Assert.Equal(StatType.Damage, "2".ToEnum<StatType>());
        Assert.Equal(StatType.Damage, "hp".ToEnum<StatType>());
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void Numbers()
    {
        Assert.Equal("1,234,567", ConvertUtil.GetNumberString(1234567, false));
        Assert.Equal("0.5", ConvertUtil.GetNumberString(0.5, true));
        Assert.Equal("0", ConvertUtil.GetNumberString(-0.0, true));
    }
}
