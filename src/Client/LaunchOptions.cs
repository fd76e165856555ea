/*
 * Turns the command line into one record. Parse eats the arguments from the front: the developers'
 * switch stands alone, and any other option takes the argument behind it as its value, which Take
 * stores. Window is replaced by a changed copy each time, so options add up and the later one wins
 * where two set the same property. Mistakes such as an unknown option throw a FormatException,
 * which Program answers with the usage text.
 */
using System.Globalization;
using ROzuredura.Engine;

namespace ROzuredura.Client;

/// <summary>What the command line asks for.</summary>
internal sealed record LaunchOptions
{
    public const string Title = ROzureduraConfig.GameTitle;

    public const string Usage = $"""
        {Title} [options]
          --developers      play with the console, a server that allows cheats and a save of its own
          --show NAME       open a developer's page: gallery, gallery/PAGE or game/PAGE
          --language NAME   English or Korean
          --size WxH        the window's size, 720x1280 if not given
          --picture FILE    write a picture as PNG and end
          --after SECONDS   when to make the picture, 2 if not given
        """;

    public bool IsForDevelopers { get; private set; }
    public string? Show { get; private set; }
    public string? Language { get; private set; }
    /// <summary>
    /// A picture or a given size turns KeepsPlace off, in whatever order they come, since no option
    /// turns it on again.
    /// </summary>
    public WindowOptions Window { get; private set; } = new() { Title = Title, KeepsPlace = true };

    public static LaunchOptions Parse(ReadOnlySpan<string> arguments)
    {
        var options = new LaunchOptions();
        while (arguments.Length > 0)
        {
            if (arguments[0] == ServerRole.ForDevelopers)
            {
                options.IsForDevelopers = true;
                arguments = arguments[1..];
                continue;
            }
            // A lone --show at the end stops here.
            if (arguments.Length < 2) throw new FormatException($"{arguments[0]} needs a value.");
            options.Take(arguments[0], arguments[1]);
            arguments = arguments[2..];
        }
        return options;
    }

    private void Take(string name, string value)
    {
        switch (name)
        {
            case "--show":
                Show = value;
                // "gallery" and "gallery/PAGE" are not upright, "game/PAGE" is.
                Window = Window with { IsUpright = !value.StartsWith("gallery", StringComparison.Ordinal) };
                break;
            case "--language": Language = value; break;
            // The 60.0 matters: with whole numbers 1 / 60 would be 0.
            case "--picture": Window = Window with { PicturePath = value, Step = 1 / 60.0, KeepsPlace = false }; break;
            // So 0.5 is read alike on a machine that writes decimals with a comma.
            case "--after": Window = Window with { PictureAfterSeconds = double.Parse(value, CultureInfo.InvariantCulture) }; break;
            case "--size":
                // "720x1280" becomes 720 and 1280.
                int[] size = [.. value.Split('x').Select(side => int.Parse(side, CultureInfo.InvariantCulture))];
                Window = Window with { Width = size[0], Height = size[1], KeepsPlace = false };
                break;
            default: throw new FormatException($"There is no option {name}.");
        }
    }
}
