/*
 * Tests how labels get their words from the string table, the config values and the player's own
 * overrides, and how remaining time is written. Game.LogIn supplies the tables, so what a test
 * does before it shows the behaviour without them. Game.TakeErrors hands over the logged errors
 * and clears them, so each check sees only those since the last.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class TextTests : GameTest
{
    [Fact]
    public void Texts_of_the_table_and_numbers_of_the_rules_fill_labels()
    {
        Text joined = new() { text = "as laid out" }, number = new();
        var join = new CompStrLocalizer { strIds = ["Str_A", "Str_B"], formatter = new() { strFormatId = "Str_Pair" } };
        Game.Stage.Add(new Node("Early") { joined, join });
        Game.Frame();
        // Before the log-in there is no table to read, and the label must keep its laid out text.
        Assert.Equal("as laid out", joined.text);

        Game.LogIn(static tables => tables.Text("Str_A", "fire").Text("Str_B", "ice").Text("Str_Pair", "{1} and {0}").Config("Half", 0.5).Config("Days", 3).Config("Word", "no"));
        join.Apply();
        // The arguments follow the order of strIds, so {1} is "ice" and {0} is "fire".
        Assert.Equal("ice and fire", joined.text);
        // The second value of a parameter is a factor: 0.5 * 100 gives 50, while Days without one
        // stays 3.
        Game.Stage.Add(new Node("Number") { number, new CompGUINumericalConfigText { text = number, formatter = new("{0}% {1}"), configParamArray = [new("Half", 100), new("Days")] } });
        Game.Frame();
        Assert.Equal("50% 3", number.text);
    }

    [Fact]
    public void A_format_that_is_gone_leaves_the_last_one()
    {
        Game.LogIn(static tables => tables.Text("Str_Format", "<{0}>"));
        var formatter = new LocalizedFormatter { strFormatId = "Str_Format" };
        Assert.Equal("<1>", formatter.LocalizedFormat(1));
        formatter.strFormatId = "Str_Gone";
        Assert.Equal("<2>", formatter.LocalizedFormat(2));
        // The id still leads nowhere, so this format is used. It asks for a sixth argument where
        // there is one, so the raw format comes back and one error is logged. The missing id
        // itself logged none.
        formatter.format = "{5}";
        Assert.Equal("{5}", formatter.LocalizedFormat(3));
        Assert.Single(Game.TakeErrors());
    }

    [Fact]
    public void Own_texts_replace_those_of_the_table_in_their_language()
    {
        // Without tables, applying logs one error and must not throw.
        JStringOverrider.Apply();
        Assert.Single(Game.TakeErrors());
        Game.LogIn(static tables => tables.Text("Str_A", "old"));
        JStringOverrider.Instance.StringOverriderInfo_List =
        [
            new("Str_A", "English", @"new\nline"),
            new("Str_A", "Japanese", "other"),
            new("Str_Gone", "English", "x"),
        ];
        JStringOverrider.Apply();
        // The verbatim string holds a backslash and an n, which become a real line break. The
        // Japanese entry is passed over, and the id missing from the table is named in the error.
        Assert.Equal("new\nline", JTableManager.Get_String("Str_A"));
        Assert.Contains("Str_Gone", Assert.Single(Game.TakeErrors()), StringComparison.Ordinal);
    }

    /// <summary>
    /// 93784 is 86400 + 7200 + 180 + 4. Units above the largest one needed are left out, and the
    /// rest have two digits.
    /// </summary>
    [Theory]
    [InlineData(93784, "01d 02h 03m 04s")]
    [InlineData(7384, "02h 03m 04s")]
    [InlineData(184, "03m 04s")]
    [InlineData(59, "59s")]
    public void Remaining_time_begins_with_its_largest_unit(int p_Seconds, string p_Text)
    {
        Game.LogIn(static tables => tables.Text("Str_Word_Day", "d").Text("Str_Word_Hour", "h").Text("Str_Word_Minute", "m").Text("Str_Word_Second", "s"));
        Assert.Equal(p_Text, GameUtil.RemainTimeFitText(TimeSpan.FromSeconds(p_Seconds)));
    }
}
