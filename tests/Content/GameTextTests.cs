/*
 * Compares the English and Korean texts with each other and with their uses in the sources and
 * tables. CodeIds searches the source files by pattern, and the tables add the ids that their rows
 * hold. Together they show texts that are missing and texts that nobody shows.
 */
using System.Text.RegularExpressions;
using ROzuredura.Authoring;
using ROzuredura.Server;

namespace ROzuredura.Tests.Content;

public sealed partial class GameTextTests : RulesTest
{
    private readonly SerializableDictionary<string, string> _english, _korean;

    public GameTextTests()
    {
        _english = GameContent.Create_Strings("English").tableItem_Dic;
        _korean = GameContent.Create_Strings("Korean").tableItem_Dic;
    }

    [Fact]
    public void Both_languages_say_it_with_the_same_arguments()
    {
        Assert.All(_english, text =>
        {
            Assert.NotEmpty(text.Value);
            Assert.NotEmpty(_korean[text.Key]);
            Assert.Equal(Arguments(text.Value), Arguments(_korean[text.Key]));
        });
    }

    /// <summary>
    /// Ids ending in a brace are only starts and cannot be looked up as they are.
    /// </summary>
    [Fact]
    public void Every_text_that_code_names_exists() => Assert.Empty(CodeIds().Where(id => !id.EndsWith('{')).Except(_english.Keys));

    [Fact]
    public void Every_text_is_shown_somewhere()
    {
        Table table = GameContentTests.Load("English");
        HashSet<string> used = [.. CodeIds(), .. GameContentTests.Rows(table).SelectMany(row => GameContentTests.Ids(row.Value))];
        // Cuts off the brace: "Str_Day_{" counts as a use of every text that starts with
        // "Str_Day_".
        string[] starts = [.. used.Where(id => id.EndsWith('{')).Select(id => id[..^1])];

        Assert.DoesNotContain(
            _english.Keys,
            id => !used.Contains(id) && !Array.Exists(starts, start => id.StartsWith(start, StringComparison.Ordinal)));
    }

    /// <summary>
    /// The ids in the sources, quoted or named by a constant. Of one that is put
    /// together at run time only the start is known, up to its brace.
    /// </summary>
    private static HashSet<string> CodeIds() =>
    [
        .. Directory.GetFiles(Path.Combine(ContentFolder.Path, "..", "src"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Id().Matches(File.ReadAllText(file)))
            .Select(match => match.Groups[1].Value),
    ];

    /// <summary>
    /// Order and repetition do not matter, since languages differ in both: "{1} {0} {0}" equals
    /// "{0} {1}".
    /// </summary>
    private static IEnumerable<string> Arguments(string text) => Argument().Matches(text).Select(match => match.Value).Distinct().Order();

    /// <summary>
    /// Stops after the digit, so "{0}" and "{0:N0}" are the same argument.
    /// </summary>
    [GeneratedRegex(@"\{\d")]
    private static partial Regex Argument();

    /// <summary>
    /// The id has to follow the quote or nameof( directly. The brace at its end is kept as the mark
    /// of an id put together at run time.
    /// </summary>
    [GeneratedRegex("(?:\"|nameof\\()(Str_[A-Za-z0-9_]*\\{?)")]
    private static partial Regex Id();
}
