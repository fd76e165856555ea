/*
 * Tests small views that write one value into a text: a row number, a setting, a page of the diary
 * and a content lock. The constructor logs in a rich player with the real English content, and the
 * tests read or change that player through Game.PlayerData. The views draw themselves when their
 * node joins the stage, so their texts and data are set before that.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Gui;

/// <summary>Small views that any screen may place.</summary>
public sealed class ValueViewTests : GameTest
{
    public ValueViewTests() => RichPlayer.LogIn(GameContent.Load("English"));

    [Fact]
    public void An_element_counts_from_where_it_is_told()
    {
        var view = new CompGUIViewIndex { text = new(), startNum = 1, localizedFormatter = new("No. {0}") };
        // The template hands out the same view each time, so it serves for one Add only.
        var group = new CompElementGroup { template = () => new("Row", RectShape.Fill()) { view, view.text! } };
        Game.Stage.Add(new("List") { group });
        group.Add();
        // The first row has index 0, and startNum adds 1.
        Assert.Equal("No. 1", view.text.text);
        view.Index = 2;
        Assert.Equal("No. 3", view.text.text);
    }

    /// <summary>
    /// An id with no setting leaves the laid out text as it was.
    /// </summary>
    [Theory]
    [InlineData(ConfigId.EggBoostGemCost, "60")]
    [InlineData(ConfigId.EggBoostGemAccelerate, "3")]
    [InlineData("NoSuchSetting", "as it was")]
    public void A_setting_is_shown_in_its_own_kind(string p_ConfigId, string p_Text)
    {
        var view = new CompGUIViewConfigValue { text = new() { text = "as it was" }, configId = p_ConfigId };
        Game.Stage.Add(new("Value", RectShape.Fill()) { view, view.text! });
        Assert.Equal(p_Text, view.text!.text);
    }

    /// <summary>
    /// A page holds 100 entries, so 150 make pages of 100 and 50. Next on the last page and back on
    /// the first change nothing.
    /// </summary>
    [Fact]
    public void The_diary_has_the_newest_first_and_no_page_behind_the_last()
    {
        List<ActionLogInfo> logs = Game.PlayerData.SubPlayerData_Action.actionLogInfo_List;
        logs.Clear();
        for (int i = 1; i <= 150; i++) logs.Add(new() { utcTime = Game.DeviceUtcNow, log = $"Deed {i}" });
        Button back = new(), next = new();
        var view = new CompGUIViewActionLog { logText = new(), pageText = new(), prevButton = back, nextButton = next };
        Game.Stage.Add(new Node("Diary") { view, back, new Node("Next") { next } });
        Assert.Equal((100, "1"), (Lines(), view.pageText.text));
        Assert.EndsWith(
            "Deed 150",
            view.logText.text[..view.logText.text.IndexOf('\n', StringComparison.Ordinal)].TrimEnd(),
            StringComparison.Ordinal);
        next.onClick.Invoke();
        Assert.Equal((50, "2"), (Lines(), view.pageText.text));
        next.onClick.Invoke();
        Assert.Equal((50, "2"), (Lines(), view.pageText.text));
        // Three presses are more than the one needed, so the later ones must stop at page 1.
        for (int i = 0; i < 3; i++) back.onClick.Invoke();
        Assert.Equal("1", view.pageText.text);

        // Every entry ends with a line break, the last one too, so counting breaks counts entries.
        int Lines() => view.logText.text.Count(static letter => letter == '\n');
    }

    [Fact]
    public void A_lock_says_what_opens_it_and_goes_with_it()
    {
        // The newcomer replaces the rich player of the constructor. The content is read only after
        // this, so that it belongs to the player whose stage is won below.
        RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
        DataContent content = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Content>().Get_DataContent("Artifact")!;
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), Kit.ContentLock("Artifact") });
        Game.Click("Lock/Shade");
        Assert.True(JPop.IsPopMessageRiseShow);
        CheatActionItem_Campaign_StageSuccess.Run(Game.PlayerData, Game.DeviceUtcNow, 163, 90);
        // The same record must lose its message, and the shade must go without the lock being
        // built again.
        Assert.Null(content.Get_LockMessage());
        Assert.Null(Game.Stage.FindActive("Shade"));
    }
}
