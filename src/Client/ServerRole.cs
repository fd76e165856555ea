using ROzuredura.Server;

namespace ROzuredura.Client;

/// <summary>The program as the game's own server: a process of its own that ends when its standard input does.</summary>
internal static class ServerRole
{
    public const string Name = "server";

    /// <summary>All accounts may cheat.</summary>
    private const string ForDevelopers = "--developers";

    /// <summary>Writes one line when it is ready: the server's address.</summary>
    /// <param name="folder">Where the client keeps its data.</param>
    public static async Task<int> Run(string folder, ReadOnlyMemory<string> options)
    {
        ServerOptions server = ServerOptions.Load(folder, GameClient.KeysFile) with { IsForDevelopers = options.Span.Contains(ForDevelopers) };
        await using GameServer running = await GameServer.Start(server);
        Console.WriteLine(running.Address);
        while (Console.ReadLine() != null) { }
        return 0;
    }
}
