/*
 * Opens the page of views as a rich player, waits two seconds and looks into the Face of each row.
 * One active text that is not empty, or one active image with a sprite, is enough to pass.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.DevTools;

public sealed class ViewPageTests : GameTest
{
    [Fact]
    public void Every_part_that_waits_for_a_screen_has_something_to_show()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUIWindowManager.Create();
        ViewPages.Pages["views"]();
        Game.Wait(2);
        Assert.All(Game.Find("Views").Children, static row =>
        {
            List<Text> texts = [];
            List<Image> images = [];
            row.Find("Face")!.GetAllInChildren(texts);
            row.Find("Face")!.GetAllInChildren(images);
            Assert.True(texts.Exists(static text => text.Node.IsActive && text.text != "") || images.Exists(static image => image.Node.IsActive && image.sprite != null));
        });
    }
}
