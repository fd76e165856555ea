/*
 * Starts the program in one of three ways: as a game server, to print the usage, or to play. Main
 * turns the outcome of the latter two into an exit code: 0 when all went well, 2 for a command
 * line that cannot be read, 1 for any other failure. Play sets up folder, client and log, then
 * either shows a developer's page or boots the game with its own server.
 */
using System.Diagnostics.CodeAnalysis;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Client;

internal static class Program
{
    /// <summary>Pages look the same every time, so that their pictures can be compared.</summary>
    private const int PageSeed = 7;

    [SuppressMessage("Design", "CA1031", Justification = "Whoever plays should read why the game ends.")]
    private static int Main(string[] arguments)
    {
        // This has to come before Parse, which would take the role's name for an option.
        if (arguments is [ServerRole.Name, var data, ..]) return ServerRole.Run(data, arguments[2..]).GetAwaiter().GetResult();
        if (arguments is ["--help"])
        {
            Console.WriteLine(LaunchOptions.Usage);
            return 0;
        }
        try
        {
            Play(LaunchOptions.Parse(arguments));
            return 0;
        }
        catch (FormatException exception)
        {
            Console.Error.WriteLine($"{exception.Message}\n\n{LaunchOptions.Usage}");
            return 2;
        }
        catch (Exception exception)
        {
            Console.Error.WriteLine(exception);
            GameWindow.ShowError(exception.Message);
            return 1;
        }
    }

    private static void Play(LaunchOptions options)
    {
        SystemMemory.ReturnLargeBlocks();
        // Declared first and so disposed last: the folder stays taken until the server, the log
        // and the client are done with it.
        using var data = new DataFolder(options);
        // A page gets a clock of its own for the same reason as its fixed seed.
        using var client = new GameClient(new Store(data.Files), options.Show == null ? TimeProvider.System : new StillClock());
        using LogFile? log = data.Files.Path is { } folder ? LogFile.TryOpen(folder, client.Stage.Log) : null;
        client.Stage.Log.Written += TellDeveloper;
        client.Stage.App.IsEditor = options.IsForDevelopers;
        if (options.Language is { } language) ROzureduraConfig.Set_Language(language);
        if (options.Show is { } page)
        {
            // Set before the page opens, so that whatever it draws while being built comes from
            // the seed as well.
            client.Stage.Random = new Random(PageSeed);
            Gallery.Open(client.Stage, page, GameContent.Load);
            GameWindow.Run(client.Stage, options.Window with { IsAlone = true });
            return;
        }
        // The path is there by now: DataFolder goes without the user's or a temporary folder only
        // for a page, and pages have returned above.
        using var server = new ServerProcess(data.Files.Path!, options.IsForDevelopers);
        using var signals = new EndSignals(client.Stage);
        client.Boot(server);
        // Tap runs whenever input is due, and does nothing until there is a JGameStarter.
        if (options.Window.PicturePath != null) client.Stage.InputDue += Tap;
        GameWindow.Run(client.Stage, options.Window);
    }

    /// <summary>Nobody else does when a picture is taken.</summary>
    private static void Tap() => JGameStarter.Instance?.autoStartAfter = 1;

    private static void TellDeveloper(LogKind kind, string text)
    {
        if (kind is LogKind.Error or LogKind.Exception) Console.Error.WriteLine(text);
    }
}
