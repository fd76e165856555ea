/*
 * Checks how TableParser turns tab-separated text into rows and typed cells. The first line names
 * the columns, and the getters then take a row index, counted from 0 without the header, and a
 * column name. A cell that cannot be converted yields a default value and an error with its place
 * in the text, so the tests look at both the value and the log.
 */
namespace ROzuredura.Tests.Rules.Tables;

public class TableParserTests : RulesTest
{
    [Fact]
    public void The_header_decides_which_cells_are_kept_and_how_they_are_called()
    {
        // The type in brackets is cut off the name, and the columns 설명 and # are dropped, which
        // leaves 4 of 6. Case does not matter, so the last column is called like the first, and
        // the first one wins. Cells are trimmed, and empty lines are no rows.
        var parser = new TableParser("Id(string)\tName\t설명\t#\tCount\tid\r\na\t b \tnote\tnote\t5\tsecond\r\n\r\n", "Test");

        Assert.Equal(4, parser.columnCount);
        Assert.Single(parser.Rows);
        Assert.Equal("a", parser.GetStringValue(0, "ID"));
        Assert.Equal("b", parser.GetStringValue(0, "name"));
        Assert.Equal(5, parser.GetIntValue(0, "COUNT"));
        Assert.Equal("", parser.GetStringValue(0, "설명"));
    }

    [Fact]
    public void A_written_line_break_becomes_one_except_in_the_stored_cell()
    {
        var parser = new TableParser("Text\na\\nb");

        // Read by name, a written backslash and n become a line break. Read by column index, the
        // cell is as it stands in the text.
        Assert.Equal("a\nb", parser.GetStringValue(0, "Text"));
        Assert.Equal("a\\nb", parser.GetStringValue(0, 0));
    }

    [Theory]
    [InlineData("12", 12, false)]
    [InlineData("", 0, false)]
    [InlineData("1.5", 0, true)]
    [InlineData("1,000", 0, true)]
    public void A_number_that_does_not_convert_is_reported_with_its_place(string cell, int expected, bool isReported)
    {
        var parser = new TableParser($"Id\tCount\na\t1\n\nb\t{cell}", "Stage");

        Assert.Equal(expected, parser.GetIntValue(1, "Count"));
        Assert.Equal(isReported ? ["[Stage, line 4, column Count]", $"Table : Error! Can't convert to int! from {cell}"] : [], Surroundings.Lines);
        TakeErrors();
    }

    [Theory]
    [InlineData("Journey", ModeId.Journey, false)]
    [InlineData("journey", ModeId.Campaign, true)]
    [InlineData("3", ModeId.Campaign, true)]
    [InlineData("", ModeId.Campaign, true)]
    public void Only_the_exact_name_of_a_member_is_taken(string cell, ModeId expected, bool isReported)
    {
        var parser = new TableParser($"Id\tMode\na\t{cell}");

        // Another case or a number is refused, and so is an empty cell, unlike with numbers. All
        // of these give Campaign and one error.
        Assert.Equal(expected, parser.GetEnumValue<ModeId>(0, "Mode"));
        Assert.Equal(isReported ? 1 : 0, TakeErrors().Length);
    }

    [Fact]
    public void Other_kinds_of_cells()
    {
        var parser = new TableParser("T\tF\tTime\tNone\tFraction\nTuesday\tfalse\t2026-03-02 05:00\t\t1.5");

        Assert.True(parser.GetBoolValue(0, "T"));
        Assert.False(parser.GetBoolValue(0, "F"));
        // Times are read as UTC, and an empty cell gives the unset time rather than an error.
        Assert.Equal(new DateTime(2026, 3, 2, 5, 0, 0, DateTimeKind.Utc), parser.GetDateTimeValue(0, "Time"));
        Assert.Equal(DateTime.MinValue, parser.GetDateTimeValue(0, "None"));
        Assert.False(parser.Get_BoolWrapperLongValue(0, "None").isTrue);
        Assert.Equal(150000, parser.GetLongFloatValue(0, "Fraction").multipliedValue);
    }

    [Fact]
    public void A_line_with_too_few_cells_is_reported_and_reads_as_empty()
    {
        const string text = "Id\tName\tCount\na\tb\t1\nc";
        // The last line has one cell of three. It is reported when the text is parsed, together
        // with the whole text, and its missing cells read as empty.
        var parser = new TableParser(text, "Stage");

        Assert.Equal("", parser.GetStringValue(1, "Count"));
        Assert.Equal(["[Stage, line 3]", $"테이블에 Alt+Enter가 들어갔을 확률이 높습니다!{text}"], Surroundings.Lines);
        TakeErrors();
    }
}
