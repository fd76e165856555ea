using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class ScreenPicturesTests : GameTest
{
    /// <summary>What stands alone on its screen is painted in time.</summary>
    private const int FewFaces = 4;

    /// <summary>A place or a row of faces that nobody expected would be missing for a moment when its screen opens for the first time.</summary>
    [Fact]
    public void Whatever_takes_long_to_paint_is_expected()
    {
        Table tables = GameContent.Load("English");
        RichPlayer.LogIn(tables);
        Game.Open(WindowId.Empty);
        HashSet<Sprite> expected = [.. ScreenPictures.Find_All()];
        var faults = new List<string>();
        foreach ((string page, Action show) in GamePage.Pages)
        {
            RichPlayer.LogIn(tables);
            show();
            Game.Frames(3);
            List<Image> images = [];
            foreach (Node root in Game.Stage.Roots) root.GetAllInChildren(images);
            Sprite[] late = [.. images.Where(static image => image.IsRunning).Select(static image => image.sprite!).Distinct().Where(sprite => sprite?.Source != null && !expected.Contains(sprite))];
            if (late.Length > FewFaces || late.Any(static sprite => sprite.IsPlace)) faults.Add($"{page}: {string.Join(", ", (object[])late)}");
            CompGUIPop.DeactiveAll();
            JPop.PopWindowClose();
            CompGUIWindowManager.Instance!.Close_Window();
        }
        Game.TakeErrors();
        Assert.Empty(faults);
    }
}
