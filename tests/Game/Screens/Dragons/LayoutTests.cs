/*
 * Shows each page of the dragon screens in several languages and display sizes, and collects what
 * LayoutFaults finds there.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Game.Screens;

public sealed class LayoutTests : GameTest
{
    /// <summary>From a small phone to a large desk.</summary>
    [Theory]
    [InlineData("English", 480, 854)]
    [InlineData("Korean", 480, 854)]
    [InlineData("English", 720, 1656)]
    [InlineData("Korean", 3840, 2160)]
    public void Everything_has_its_place(string language, int width, int height)
    {
        ROzureduraConfig.Set_Language(language);
        RichPlayer.LogIn(GameContent.Load(language));
        // Set before the first window opens, so that the pages are laid out for this size from the
        // start.
        Game.Stage.Display.Size = new(width, height);
        Game.Open(WindowId.Empty);
        var faults = new List<string>();
        foreach ((string page, Action show) in DragonPages.Pages)
        {
            show();
            Game.Frames(3);
            // Faults are gathered with their page's name and judged at the end, so one run tells
            // of all pages.
            faults.AddRange(LayoutFaults.Find(CompGUIWindowManager.Instance!.CurrentWindow!.Node).Select(fault => $"{page}: {fault}"));
            // Pops and window are closed, so that nothing of this page lies over the next.
            CompGUIPop.DeactiveAll();
            CompGUIWindowManager.Instance.Close_Window();
        }
        Assert.Empty(faults);
    }
}
