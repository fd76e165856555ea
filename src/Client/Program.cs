using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Client;

internal static class Program
{
    private static int Main(string[] arguments)
    {
        try
        {
            if (arguments is [ServerRole.Name, var data, ..]) return ServerRole.Run(data, arguments.AsMemory(2)).GetAwaiter().GetResult();
            LaunchOptions options = LaunchOptions.Parse(arguments);
            using var client = new GameClient(new Store(options.Data), options.Window.PicturePath == null ? TimeProvider.System : new StillClock());
            using LogFile? log = options.Data.Path is { } folder ? LogFile.TryOpen(folder, client.Stage.Log) : null;
            client.Stage.Log.Written += TellDeveloper;
            if (options.Language is { } language) ROzureduraConfig.Set_Language(language);
            if (options.Show is { } page) Gallery.Open(client.Stage, page, GameContent.Load);
            else client.Boot();
            GameWindow.Run(client.Stage, options.Window);
            return 0;
        }
        catch (FormatException exception)
        {
            Console.Error.WriteLine($"{exception.Message}\n\n{LaunchOptions.Usage}");
            return 2;
        }
    }

    private static void TellDeveloper(LogKind kind, string text)
    {
        if (kind is LogKind.Error or LogKind.Exception) Console.Error.WriteLine(text);
    }
}
