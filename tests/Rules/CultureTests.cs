/*
 * Runs a fixed set of number, time, enum, encoding and XML conversions twice, first under the
 * culture the test starts with and then under a named one, and requires the same strings both
 * times. The theory method switches CultureInfo.CurrentCulture only around the second run and
 * restores it in a finally block, so a failed assertion leaves no foreign culture behind.
 */
using System.Globalization;

namespace ROzuredura.Tests.Rules;

public class CultureTests : RulesTest
{
    [Theory]
    [InlineData("de-DE")]
    [InlineData("tr-TR")]
    [InlineData("ar-SA")]
    [InlineData("ko-KR")]
    public void The_language_of_the_machine_changes_no_text_and_no_number(string name)
    {
        string[] expected = Run();
        CultureInfo before = CultureInfo.CurrentCulture;
        try
        {
            // With predefinedOnly, a culture the system has no data for throws here instead of
            // being made up.
            CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(name, predefinedOnly: true);
            Assert.Equal(expected, Run());
            // Interpolation follows the current culture and de-DE would write a comma, so this
            // shows that Host.Enter itself changes the culture in force.
            using (Host.Enter()) Assert.Equal("-1.5", $"{-1.5}");
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    private static string[] Run()
    {
        LongFloat value = LongFloat.Create(-1234.5);
        // The keys differ in case, dots and accents, so a culture-aware sort could reorder the
        // serialized entries.
        var dictionary = new SortedSerializableDictionary<string, LongFloat>
        {
            ["i"] = value,
            ["I"] = -value.ToRound(),
            ["ı"] = 0,
            ["İ"] = 1,
            ["ä"] = 2,
            ["z"] = 3,
        };
        return
        [
            value.ToString(), $"{value:#,0.#}", "" + value, $"{value}",
            ConvertUtil.GetNumberString(-1234567.891, true),
            TimeUtil.Get_TimeString(93784.5, TimeUtil.GetTimeStringType.Flexible_F1),
            EncodeUtil.Decode(EncodeUtil.Encode("text", "phrase", -5, true), "phrase", -5, true),
            $"{Version.IsEqualOrHigher("1.10", "1.9")}", "IgnoreArmor".ToEnum<StatType>().ToString(), "a.i".ToWithoutExtension()!,
            XmlUtil.Serialize(dictionary, out _), XmlUtil.Serialize(new Stat(-0.25f), out _), XmlUtil.Serialize(new DateTime(2026, 3, 2), out _),
            $"{XmlUtil.Deserialize<Stat>("<Stat><Defense>-1.5</Defense></Stat>", out _)!.Defense == -1.5f}",
        ];
    }
}
