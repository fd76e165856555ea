using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens;

public sealed class LayoutTests : GameTest
{
    /// <summary>Seconds until whatever springs up has come to rest.</summary>
    private const double Settled = 0.8;

    /// <summary>What some pages ask for has no answer here.</summary>
    private const string NoServer = "No game server is set.";

    /// <summary>From a small phone to a large desk. Broad windows show the game in their upright middle.</summary>
    [Theory]
    [InlineData("English", 360, 640)]
    [InlineData("Korean", 480, 854)]
    [InlineData("English", 692, 900)]
    [InlineData("Korean", 692, 900)]
    [InlineData("English", 720, 1656)]
    [InlineData("Korean", 1600, 900)]
    public void Everything_has_its_place(string language, int width, int height)
    {
        ROzureduraConfig.Set_Language(language);
        Table tables = GameContent.Load(language);
        RichPlayer.LogIn(tables);
        Game.Stage.Display.Size = new(width, height);
        Game.Open(WindowId.Empty);
        var faults = new List<string>();
        foreach ((string page, Action show) in GamePage.Pages)
        {
            RichPlayer.LogIn(tables);
            show();
            Game.Wait(Settled);
            IEnumerable<Node> windows = Game.Stage.Roots.Where(static root => root.Get<JPopWindowItem>() is { IsRunning: true });
            faults.AddRange(LayoutFaults.Find(CompGUIWindowManager.Instance!.CurrentWindow!.Node).Concat(windows.SelectMany(LayoutFaults.MixedWords))
                .Concat(Game.TakeErrors().Where(static error => !error.EndsWith(NoServer, StringComparison.Ordinal)))
                .Select(fault => $"{page}: {fault}"));
            CompGUIPop.DeactiveAll();
            JPop.PopWindowClose();
            CompGUIWindowManager.Instance.Close_Window();
        }
        Assert.True(faults.Count == 0, string.Join(Environment.NewLine, faults));
    }
}
