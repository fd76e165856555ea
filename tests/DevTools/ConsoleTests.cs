/*
 * Tests the cheat tool, the log viewer and the frame rate plate without any battle. The
 * constructor creates the reporter and the cheater, and the tests register buttons of their own,
 * which write their names into _calls when they run. From that list a test reads what was run and
 * in which order, whether by click, key or menu.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.DevTools;

public sealed class ConsoleTests : GameTest
{
    private readonly List<string> _calls = [];

    public ConsoleTests()
    {
        JCoreSingleton<JReporter>.Create();
        JCoreSingleton<JCheater>.Create();
    }

    /// <summary>Who registers early has no player yet.</summary>
    [Fact]
    public void Buttons_stand_by_priority_and_go_with_their_label()
    {
        foreach ((string name, int priority) in new[] { ("A", 1), ("B", 0), ("C", 1), ("D", 0) }) Add("battle", "System", name, priority);
        Add("battle", "Battle", "Kill", 0);
        Add("kernel", "System", "Log", 2);
        JCheater.DoShow();
        Game.Frame();
        // Lower priority comes first, and equal ones keep the order in which they were added: B
        // and D with 0, A and C with 1, then Log with 2, though it has another label.
        Assert.Equal(["B", "D", "A", "C", "Log"], Game.Find("System/Items").Children.Select(static button => button.Name));
        JCheater.Remove("battle");
        Game.Frame();
        Assert.Equal(["Log"], Game.Find("System/Items").Children.Select(static button => button.Name));
        // Kill was the only button in this category and had the removed label, so the category
        // goes with it.
        Assert.False(JCheater.ContainsCategory("Battle"));
    }

    [Fact]
    public void Keys_repeat_the_last_two_things_without_opening_it()
    {
        Add("battle", "System", "X", 0);
        Add("battle", "System", "Y", 1);
        JCheater.Add("battle", "System", "Z", () => _calls.Add("Z"), p_KeyCode: Key.Digit7);
        // Nothing has been run yet, so there is nothing to repeat, and this press must leave no
        // trace in _calls.
        Game.Press(Key.F5);
        Game.Press(Key.F4);
        Game.Click("System/Items/X");
        Game.Click("System/Items/Y");
        Game.Press(Key.F4);
        Assert.False(JCheater.Instance.IsShow);
        Game.Press(Key.F6);
        Game.Press(Key.F5);
        Game.Press(Key.Digit7);
        // The clicks give XY, F6 repeats the one before the last, X, and F5 the last, Y. Had the
        // repeat by F6 been remembered as the newest, F5 would give X. Z answers to its own key
        // while the tool is shut.
        Assert.Equal("XYXYZ", string.Concat(_calls));
    }

    /// <summary>
    /// The first row opens the tool. Each other row changes one value of it: too short a hold, too
    /// far to the left, too low.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.95f, 0.4, true)]
    [InlineData(0.5f, 0.95f, 0.1, false)]
    [InlineData(0.2f, 0.95f, 0.4, false)]
    [InlineData(0.5f, 0.7f, 0.4, false)]
    public void A_button_held_at_the_upper_edge_opens_it(float p_X, float p_Y, double p_Seconds, bool p_IsShown)
    {
        Vector2 place = new Vector2(p_X, p_Y) * Game.Stage.Display.Size;
        Game.Stage.Input.Push(InputRecord.Moved(place));
        // No release follows, so the button is held for as long as the test waits.
        Game.Stage.Input.Push(InputRecord.Pressed(place));
        Game.Wait(p_Seconds);
        Assert.Equal(p_IsShown, JCheater.Instance.IsShow);
    }

    [Fact]
    public void The_viewer_shows_the_newest_lines_whoever_wrote_them()
    {
        Game.Stage.Log.OnlyErrors = false;
        var thread = new Thread(() => Game.Stage.Log.Warning("<b>from</b> afar"));
        thread.Start();
        // Joining fixes the order of the two warnings, so the one from the other thread is surely
        // the older and stands second.
        thread.Join();
        Game.Stage.Log.Warning("last");
        JReporter.Show();
        Game.Frame();
        Assert.Equal(["last", "from afar"], Game.Find("Lines").Children.Take(2).Select(static row => row.Get<Text>()!.text));
        JCheater.DoHide();
        Assert.Null(Game.Stage.FindActive("Lines"));
    }

    [Fact]
    public void The_menu_presses_buttons_and_turns_to_the_rest()
    {
        Add("battle", "System", "ContentUnlockAll", 0);
        Add("battle", "Guild", "Join", 0);
        JCheater.DoShow();
        Game.Click("Console/Menu");
        Game.Click("TestMenu/Unlock all");
        Game.Click("PlayMenu/Win stage");
        Assert.Equal(["ContentUnlockAll"], _calls);
        // No button for winning a stage is registered here, so the menu runs nothing and leaves
        // the name it looked for with a question mark.
        Assert.Equal("Stage 성공 ?", JCheater.Instance.logText.text);
        Game.Click("GameMenu/Guild");
        Assert.Null(Game.Stage.FindActive("CheatTool"));
    }

    [Theory]
    [InlineData(true, 60)]
    [InlineData(false, 0)]
    public void The_frame_rate_can_be_moved_out_of_the_way(bool isMovable, float way)
    {
        Node plate = JFPSOnGUI.Create(RectShape.Of(110, 40));
        plate.Get<JFPSOnGUI>()!.i_AllowDrag = isMovable;
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas { order = 99 }, plate });
        Game.Drag("FrameRate", new(60, 0));
        Assert.Equal(way, plate.Rect!.Position.X, 1);
    }

    private void Add(string p_Label, string p_Category, string p_Name, int p_Priority) =>
        JCheater.Add(p_Label, p_Category, p_Name, () => _calls.Add(p_Name), p_Priority: p_Priority);
}
