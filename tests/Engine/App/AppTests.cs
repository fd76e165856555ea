/*
 * Tests what a stage's App tells its listeners about pausing and quitting, how cultures become
 * language names, and which addresses are handed on to the desktop. No window is needed: frames
 * are stepped by hand, and a small Desktop class records links instead of opening them.
 */
using System.Globalization;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Apps;

public class AppTests
{
    [Fact]
    public void The_launch_reports_one_resume_and_a_failing_listener_stops_nobody()
    {
        using var stage = new Stage();
        var heard = new List<string>();
        // Registered first on purpose: in a plain delegate call its exception would keep the
        // listener after it from hearing anything.
        stage.App.Paused += _ => throw new InvalidOperationException();
        stage.App.Paused += paused => heard.Add($"paused {paused}");
        stage.App.Quitting += () => heard.Add("quit");
        stage.Frame(0.1);
        stage.Frame(0.1);
        stage.App.SetPaused(true);
        stage.App.SetPaused(true);
        stage.App.SetPaused(false);
        stage.App.Quit();
        stage.Frame(0.1);
        stage.Frame(0.1);
        // The first frame reports the resume and the second does not. The repeated SetPaused(true)
        // is heard once, and so is the quit, though two frames follow it.
        Assert.Equal(["paused False", "paused True", "paused False", "quit"], heard);
    }

    [Theory]
    [InlineData("ko-KR", "Korean")]
    [InlineData("en-GB", "English")]
    [InlineData("zh-TW", "ChineseTraditional")]
    [InlineData("zh-Hans-SG", "ChineseSimplified")]
    [InlineData("pt-BR", "Portuguese")]
    [InlineData("", "English")]
    public void Languages_have_the_names_that_texts_are_chosen_by(string culture, string name) =>
        Assert.Equal(name, SystemLanguages.NameOf(CultureInfo.GetCultureInfo(culture)));

    [Fact]
    public void Only_pages_and_letters_are_opened()
    {
        using var stage = new Stage();
        var desktop = new Desktop();
        stage.App.Desktop = desktop;
        // A web page and a letter pass. A file, a bare program name and an empty address are
        // dropped without an exception.
        foreach (string address in new[] { "https://example.org/a", "mailto:a@example.org", "file:///etc/passwd", "calc.exe", "" })
            stage.App.OpenUrl(address);
        Assert.Equal(["https://example.org/a", "mailto:a@example.org"], desktop.Opened);
    }

    private sealed class Desktop : IDesktop
    {
        public List<string> Opened { get; } = [];
        public string Clipboard { get; set; } = "";
        public void Open(Uri link) => Opened.Add(link.ToString());
    }
}
