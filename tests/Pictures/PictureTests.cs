/*
 * Runs the game as a separate process once for each case, has it write one page as a temporary PNG
 * and measures how far that is from a stored reference picture. The path is Make, decode, then
 * Compare against the limit of the case. When the environment variable named in RenewVariable is
 * set, Renew writes the picture into that folder instead and no difference is checked.
 */
using System.Diagnostics;
using SkiaSharp;

namespace ROzuredura.Tests.Pictures;

/// <summary>
/// What the player sees, against pictures that somebody looked at. After a
/// wanted change run "tools/renew-pictures" and look at them again.
/// </summary>
public sealed class PictureTests
{
    private const string RenewVariable = "RENEW_PICTURES";

    /// <summary>Of 255. Another version of the software renderer smooths edges a little differently.</summary>
    private const double MostDifference = 1.5;

    /// <summary>Every change of the rules moves those who fight: behind the menu a few, without it all.</summary>
    private const double MostBehindMenu = 10, MostInBattle = 30;

    [Theory]
    [Trait("Category", "Slow")]
    [InlineData("hud", "English")]
    [InlineData("hud", "Korean")]
    [InlineData("reward", "English")]
    [InlineData("dragon", "Korean")]
    [InlineData("offline", "English")]
    [InlineData("boosts", "Korean")]
    [InlineData("raise", "English")]
    [InlineData("dragons", "Korean")]
    [InlineData("awaken", "English")]
    [InlineData("shop", "Korean")]
    [InlineData("menu", "English", MostBehindMenu)]
    [InlineData("stove", "Korean", MostBehindMenu)]
    [InlineData("settings", "English", MostBehindMenu)]
    [InlineData("campaign", "Korean", MostInBattle)]
    public void The_game_looks_as_it_did(string page, string language, double most = MostDifference)
    {
        // The process id keeps test runs that go on at the same time from writing to one file.
        string made = Path.Combine(Path.GetTempPath(), $"{page}-{language}-{Environment.ProcessId}.png");
        try
        {
            Make(page, language, made);
            using SKBitmap picture = SKBitmap.Decode(made);
            string reference = Path.Combine(AppContext.BaseDirectory, "References", $"{page}-{language}.webp");
            if (Environment.GetEnvironmentVariable(RenewVariable) is { } folder) Renew(picture, Path.Combine(folder, Path.GetFileName(reference)));
            else Assert.InRange(Compare(picture, reference), 0, most);
        }
        finally
        {
            // Delete accepts a missing file, so a game that failed before it wrote anything still
            // reports its own error.
            File.Delete(made);
        }
    }

    private static void Make(string page, string language, string path)
    {
        string game = Path.Combine(AppContext.BaseDirectory, "Emberhatch.dll");
        // The size must be that of the references, as Compare insists on equal width and height.
        var start = new ProcessStartInfo(
            "dotnet",
            [game, "--show", $"game/{page}", "--language", language, "--size", "360x640", "--after", "0.8", "--picture", path])
        {
            RedirectStandardError = true,
        };
        // These two let SDL run without a screen and Mesa draw without a graphics card.
        start.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
        start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1";
        using Process process = Process.Start(start)!;
        // Read to the end before waiting: a game that fills the pipe would otherwise block while
        // the test waits for its exit.
        string errors = process.StandardError.ReadToEnd();
        process.WaitForExit();
        // Any text on standard error fails the test, even with exit code 0. It is compared first
        // so that the failure shows that text.
        Assert.Equal("", errors);
        Assert.Equal(0, process.ExitCode);
    }

    /// <summary>The mean difference of all colour values, with a blot counting far more than the same sum spread thinly.</summary>
    private static double Compare(SKBitmap picture, string reference)
    {
        using SKBitmap expected = SKBitmap.Decode(reference) ?? throw new FileNotFoundException("Nobody has looked at this picture yet.", reference);
        Assert.Equal((expected.Width, expected.Height), (picture.Width, picture.Height));
        SKColor[] a = expected.Pixels, b = picture.Pixels;
        double sum = 0;
        for (int i = 0; i < a.Length; i++)
        {
            double difference = (Math.Abs(a[i].Red - b[i].Red) + Math.Abs(a[i].Green - b[i].Green) + Math.Abs(a[i].Blue - b[i].Blue)) / 3.0;
            // Squaring gives the blot its weight. Of 100 pixels, one that is off by 100 gives
            // sqrt(10000 / 100) = 10, while all of them off by 1 give only 1.
            sum += difference * difference;
        }
        return Math.Sqrt(sum / a.Length);
    }

    private static void Renew(SKBitmap picture, string path)
    {
        using SKPixmap pixels = picture.PeekPixels()!;
        using SKData data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 100))!;
        File.WriteAllBytes(path, data.ToArray());
    }
}
