/*
 * Runs real server processes in a temporary folder and checks how ServerProcess copes with a
 * killed process, an emptied save and a file that is no database. The constructor prepares the
 * folder and the encoding settings for the clients, and Dispose deletes the folder once the test
 * has stopped its servers. A server changes state in its own time, so the tests poll its
 * properties through Until, and LogIn waits for an address before it connects.
 */
using System.Diagnostics;
using System.Net;
using ROzuredura.Client;
using ROzuredura.Engine;
using ROzuredura.Tests.Server;

namespace ROzuredura.Tests.Client;

public sealed class ServerProcessTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("beside").FullName;
    private readonly EncodeSettings _keys;

    public ServerProcessTests()
    {
        using var client = new GameClient(new Store(new TextFolder(_folder)), TimeProvider.System);
        _keys = EncodeUtil.Settings;
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task A_server_that_dies_comes_back_under_its_address_and_goes_with_the_game()
    {
        int last;
        using (var server = new ServerProcess(_folder))
        {
            await Until(() => server.Address != null);
            string address = server.Address!;
            int first = server.Id!.Value;
            Process.GetProcessById(first).Kill();
            // Between the two processes the id may be null, which counts as not yet.
            await Until(() => server.Id is { } id && id != first);
            using var web = new HttpClient();
            // The address was read before the kill, so an answer here shows that the new process
            // serves the same one.
            await Until(async () => (await web.GetAsync(new Uri($"http://{address}"))).StatusCode == HttpStatusCode.OK);
            last = server.Id!.Value;
        }
        // GetProcessById throws ArgumentException for an id that is not running, so leaving the
        // using block must have ended the process.
        Assert.Throws<ArgumentException>(() => Process.GetProcessById(last));
    }

    [Fact]
    public async Task A_damaged_save_gives_way_to_its_copy()
    {
        long uid;
        // The using statement ends here, so the server is stopped before its save is overwritten.
        using (var server = new ServerProcess(_folder)) uid = await LogIn(server);
        await File.WriteAllBytesAsync(Path.Combine(_folder, "server/world.db"), []);
        using var again = new ServerProcess(_folder);
        await Until(() => again.CopyTime != null);
        Assert.Null(again.Address);
        again.Use_Copy();
        // The same uid shows that the copy still holds the account of the first run.
        Assert.Equal(uid, await LogIn(again));
    }

    [Fact]
    public async Task One_that_cannot_run_is_given_up_with_advice()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "server"));
        // The folder is new, so unlike in the test above no earlier run can have left a copy.
        File.WriteAllText(Path.Combine(_folder, "server/world.db"), "no database");
        using var server = new ServerProcess(_folder);
        await Until(() => server.Failure != null);
        Assert.Null(server.Address);
        Assert.StartsWith(_folder, server.Folder, StringComparison.Ordinal);
        Assert.Contains("not a database", server.Failure, StringComparison.Ordinal);
    }

    private async Task<long> LogIn(ServerProcess server)
    {
        await Until(() => server.Address != null);
        using var client = new ScriptedClient(server.Address!, _keys) { UtcNow = DateTime.UtcNow };
        await client.LogIn();
        return client.Uid;
    }

    private static Task Until(Func<bool> condition) => Until(() => Task.FromResult(condition()));

    private static async Task Until(Func<Task<bool>> condition)
    {
        // The limit is checked between attempts, so it does not cut short a condition that hangs.
        // Exceptions other than HttpRequestException end the wait at once.
        for (var passed = Stopwatch.StartNew(); passed.Elapsed < TimeSpan.FromSeconds(60); await Task.Delay(20))
        {
            try
            {
                if (await condition()) return;
            }
            catch (HttpRequestException)
            {
                // Not yet.
            }
        }
        throw new TimeoutException();
    }
}
