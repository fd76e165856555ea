using System.Globalization;
using ROzuredura.Server;

namespace ROzuredura.Client;

/// <summary>
/// The program as the game's own server: a process of its own that ends
/// when its standard input does. Lines typed there are orders.
/// </summary>
internal static class ServerRole
{
    public const string Name = "server";

    /// <summary>All accounts may cheat.</summary>
    public const string ForDevelopers = "--developers";

    /// <summary>Followed by a number; any free one if not given.</summary>
    public const string Port = "--port";

    /// <summary>How it ends when the players' file is damaged.</summary>
    public const int Damaged = 3;

    /// <summary>Writes one line when it is ready: the server's address.</summary>
    /// <param name="folder">Where the client keeps its data.</param>
    public static async Task<int> Run(string folder, string[] options)
    {
        int port = Array.IndexOf(options, Port) + 1;
        ServerOptions serverOptions = ServerOptions.Load(folder, GameClient.KeysFile) with
        {
            IsForDevelopers = options.Contains(ForDevelopers),
            Port = port == 0 ? 0 : int.Parse(options[port], CultureInfo.InvariantCulture),
        };
        try
        {
            await using GameServer running = await GameServer.Start(serverOptions);
            Serve(running);
            return 0;
        }
        catch (DamagedSaveException damage)
        {
            await Console.Error.WriteLineAsync(damage.Message);
            return Damaged;
        }
    }

    private static void Serve(GameServer running)
    {
        Console.WriteLine(running.Address);
        while (Console.ReadLine() is { } order) Console.WriteLine(running.Order(order) is { Length: > 0 } error ? error : "Ordered.");
    }
}
