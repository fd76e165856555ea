/*
 * Holds a repeating button, lets go outside it and then clicks it normally. The release must end
 * the repeat even though the pointer has left the button, and the following click must count
 * again.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Input;

public sealed class JRepeatButtonTests : GameTest
{
    [Fact]
    public void A_repeat_that_is_let_go_elsewhere_ends_there_and_the_next_click_counts()
    {
        var button = new JRepeatButton();
        var heard = (Clicks: 0, Ended: 0);
        button.onClick.Add(() => heard.Clicks++);
        button.OnRepeatEnded += () => heard.Ended++;
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas { order = 90 }, new Node("Button", RectShape.Of(200, 200)) { button } });
        Game.Frames(2);

        Game.Stage.Input.Push(InputRecord.Pressed(Game.Find("Button").CenterOnScreen()));
        // Long enough for the press to become a repeat, which counts one click by itself.
        Game.Wait(0.6);
        // A corner point far outside the button, which is 200 wide and high.
        Game.Stage.Input.Push(InputRecord.Moved(Vector2.One));
        Game.Stage.Input.Push(InputRecord.Released(Vector2.One));
        Game.Frame();
        Assert.Equal((1, 1), heard);
        Game.Click("Button");
        // A short click adds to the clicks without ending another repeat.
        Assert.Equal((2, 1), heard);
    }
}
