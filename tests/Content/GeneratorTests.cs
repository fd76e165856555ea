/*
 * Runs Generator.Write and compares the sheets it returns with the generated folder: first the
 * sorted file names, so that a leftover or missing table fails too, then the exact text of each
 * file.
 */
using ROzuredura.Authoring;

namespace ROzuredura.Tests.Content;

public sealed class GeneratorTests : RulesTest
{
    [Fact]
    public void Generated_tables_are_up_to_date()
    {
        Sheet[] sheets = Generator.Write();

        Assert.Equal(
            sheets.Select(sheet => $"{sheet.Name}.tsv").Order(),
            Directory.GetFiles(ContentFolder.Generated).Select(Path.GetFileName).Order());
        Assert.All(sheets, sheet => Assert.True(
            File.ReadAllText(Path.Combine(ContentFolder.Generated, $"{sheet.Name}.tsv")) == sheet.ToString(),
            $"content/generated/{sheet.Name}.tsv is old. Run: dotnet run --project tools/Content -- write"));
    }
}
