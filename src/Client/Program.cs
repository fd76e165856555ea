using ROzuredura.Engine;

namespace ROzuredura.Client;

internal static class Program
{
    private static int Main(string[] arguments)
    {
        try
        {
            LaunchOptions options = LaunchOptions.Parse(arguments);
            using var client = new GameClient(new Store(options.Data), TimeProvider.System);
            if (options.Show is { } page) Gallery.Open(client.Stage, page);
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
}
