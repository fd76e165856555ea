/*
 * Checks the notice board and the help board. Pin puts a message into the player's data through
 * one of the server's add actions, and Open creates the board from its template, so a board that
 * should start with news needs Pin first. The tests then compare the words on screen, the free
 * gems paid for reading, and which parts are visible.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.News;

/// <summary>The boards by the door.</summary>
public sealed class BoardTests : GameTest
{
    public BoardTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUIWindowManager.Create();
    }

    private long Gems => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_GemFree)!.Count;

    [Fact]
    public void News_pay_once_and_pay_again_when_they_are_new()
    {
        // Pinned before Open, so the board finds it when it starts.
        Pin(ServerActionItem_Notice_Add.Run, "first", "Both dragons are well.");
        Open("GUINotice");
        Assert.Equal("Both dragons are well.", Game.TextOf("News/Words"));
        long before = Gems;
        Game.Click("Read");
        Game.Wait(0.5);
        Game.Click("Window/Confirm");
        Game.Wait(0.5);
        // Reading pays 10 free gems and leaves the stamp.
        Assert.Equal((before + 10, true), (Gems, Game.Find("Stamp").IsActive));

        // The second tab has no news and must show the fallback text. Coming back after a new
        // message, the first tab must offer Read again, although the older message was already
        // paid.
        Game.Click(Game.Find("Tabs").Children[1]);
        Assert.Equal(JTableManager.Get_String("Str_UI_Notice_NoMessage"), Game.TextOf("News/Words"));
        Pin(ServerActionItem_Notice_Add.Run, "second", "One of them has moved in.");
        Game.Click(Game.Find("Tabs").Children[0]);
        Assert.NotNull(Game.Stage.FindActive("Read"));
    }

    [Fact]
    public void The_board_opens_where_something_is_new()
    {
        Pin(ServerActionItem_NoticeEvent_Add.Run, "fair", "The fair is in town.");
        Open("GUINotice");
        // Only an event was pinned, and its words must show without a click on a tab.
        Assert.Equal("The fair is in town.", Game.TextOf("News/Words"));
    }

    [Theory]
    [InlineData("1.3.0", "1.2.9", true)]
    [InlineData("1.2.9", "1.3.0", false)]
    [InlineData(" 1.3.0", "1.3.0", false)]
    [InlineData("1.10.0", "1.9.0", true)]
    [InlineData("", "1.0.0", false)]
    public void Versions_count_as_numbers(string newest, string running, bool isNewer) => Assert.Equal(isNewer, CompGUINotice.Is_Newer(newest, running));

    [Fact]
    public void The_goddess_answers_what_is_asked()
    {
        Open("GUIHelp");
        Assert.Null(Game.Stage.FindActive("Answer"));
        SubTableItem_FAQ[] questions = [.. JTableManager.RootTable!.Get_SubTable<SubTable_FAQ>().tableItem_Dic.Values];
        Game.Click(Game.Find("Questions").Children[1]);
        // The questions stand in the order of the table, so child 1 belongs to entry 1.
        Assert.Equal(questions[1].StrAnswer, Game.TextOf("Answer/Words"));
        JPop.PopMessage("The stage is cleared.", p_SizeType: JPopMessage.SizeType.TwoLine, p_LifeTime: 3);
        Game.Wait(0.5);
        // A message of two lines, the taller case, must not cover the answer.
        Assert.False(LayoutFaults.Meet(Game.Find("JPopMessage/Message"), Game.Find("Answer")));
        Assert.Null(Game.Stage.FindActive("Hello"));
    }

    /// <summary>
    /// The type parameter lets add actions with different results be passed in; the result is
    /// dropped. The words are encoded here, so tests can pass plain text.
    /// </summary>
    private void Pin<T>(Func<PlayerData, DateTime, string, string, string, DateTime, T> pin, string id, string words) =>
        pin(Game.PlayerData, JTimer.Get_UTCNow(), id, EnvelopeCode.Encode(words), "English", JTimer.Get_UTCNow());

    private void Open(string name)
    {
        Game.Stage.Templates.Find($"GUI/Prefab/{name}_Prefab")!.Create();
        Game.Wait(0.5);
    }
}
