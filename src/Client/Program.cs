using ROzuredura.Engine;

namespace ROzuredura.Client;

internal static class Program
{
    private static int Main(string[] arguments)
    {
        try
        {
            LaunchOptions options = LaunchOptions.Parse(arguments);
            if (options.Show is not { } page || !page.StartsWith("gallery", StringComparison.Ordinal)) throw new FormatException("The game has no scene yet.");
            using var stage = new Stage(new TemplateCatalog(typeof(Gallery).Assembly));
            Gallery.Open(stage, page);
            GameWindow.Run(stage, options.Window with { Step = 1 / 60.0 });
            return 0;
        }
        catch (FormatException exception)
        {
            Console.Error.WriteLine($"{exception.Message}\n\n{LaunchOptions.Usage}");
            return 2;
        }
    }
}
