namespace ROzuredura.Client;

internal static class Program
{
    private static int Main()
    {
        Console.Error.WriteLine("The game has no scene yet.");
        return 1;
    }
}
