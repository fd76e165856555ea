/*
 * Checks JTableManager, whose static state holds the ready flag, the text settings and the root
 * table. Texts come from the settings until a root table is set, and from that table afterwards,
 * so the order of the assignments matters in these tests.
 */
namespace ROzuredura.Tests.Rules.Tables;

public class JTableManagerTests : RulesTest
{
    [Fact]
    public void Readiness_is_told_once_until_it_is_lost()
    {
        int count = 0;
        JTableManager.OnTableInitialized += () => count++;

        // Setting true again raises nothing, and neither does going back to false. Only the two
        // changes from false to true count, hence 2.
        foreach (bool isDone in new[] { true, true, false, true }) JTableManager.IsTableInitProcessDone = isDone;
        Assert.Equal(2, count);

        // After Clear, the handler added above hears nothing more, even when readiness is set once
        // again.
        JTableManager.Clear();
        JTableManager.IsTableInitProcessDone = true;
        Assert.Equal(2, count);
    }

    [Fact]
    public void Texts_come_from_the_system_texts_until_there_are_tables()
    {
        JTableManager.TextSettings = new()
        {
            language = () => "Korean",
            systemString_Dic = new Dictionary<string, Dictionary<string, string>>
            {
                ["Str_A"] = new() { ["English"] = "Yes" },
                ["Str_B"] = new() { ["English"] = "No", ["Korean"] = "아니" },
                ["Str_C"] = [],
            },
        };
        // Str_A has no Korean text and falls back to English, while Str_B has one and uses it.
        Assert.Equal(("Yes", "아니"), (JTableManager.Get_String("Str_A"), JTableManager.Get_String("Str_B")));
        Assert.Empty(Surroundings.Errors);
        Assert.Equal(("", ""), (JTableManager.Get_String("Str_C"), JTableManager.Get_String("Str_D")));
        Assert.Equal(["Str_C : 해당하는 key는 존재하지만 SystemString이 없습니다.", "Str_D : 해당하는 SystemString이 없습니다."], TakeErrors());

        JTableManager.RootTable = TestTable.Create(("String", "StrID|English\nStr_N|{0:#,0} of {1}"));
        // Str_A still stands in the settings, but with a root table they are no longer asked.
        Assert.Equal("", JTableManager.Get_String("Str_A"));
        Assert.Equal("1,234,567 of x", JTableManager.Get_StringFormat("Str_N", 1234567, "x"));
        TakeErrors();
        // One argument for two places cannot be formatted, so the raw text comes back and one
        // error is logged. The errors before it were taken first so that they are not counted
        // here.
        Assert.Equal("{0:#,0} of {1}", JTableManager.Get_StringFormat("Str_N", 1));
        Assert.Single(TakeErrors());
    }
}
