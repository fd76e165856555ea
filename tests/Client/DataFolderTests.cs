/*
 * Checks DataFolder.Take, which claims a data folder for one running game and returns an open
 * FileStream as the claim. The claim lasts until the stream is disposed; another Take meanwhile
 * waits up to its given time and then throws an InvalidOperationException. The tests use a
 * temporary folder of their own, which Dispose deletes.
 */
using System.Collections.Concurrent;
using ROzuredura.Client;

namespace ROzuredura.Tests.Client;

public sealed class DataFolderTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("data").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void It_is_for_one_game_and_its_user_alone()
    {
        // Starts with rwxr-xr-x, so the check below proves that Take narrowed it to the owner
        // alone.
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(_folder, (UnixFileMode)0b111_101_101);
        using (Take())
        {
            if (!OperatingSystem.IsWindows()) Assert.Equal((UnixFileMode)0b111_000_000, File.GetUnixFileMode(_folder));
            Assert.Contains("already", Refuse(_folder), StringComparison.Ordinal);
        }
        Take().Dispose();
    }

    [Fact]
    public async Task Whoever_starts_again_at_once_waits_until_the_closed_game_has_saved()
    {
        FileStream closing = Take();
        Task<FileStream> next = Task.Run(() => DataFolder.Take(_folder, TimeSpan.FromMinutes(1)));
        // If the delay wins, the second Take is still waiting after 200 ms. It may finish only
        // once the first stream is closed.
        Assert.NotSame(next, await Task.WhenAny(next, Task.Delay(200)));
        await closing.DisposeAsync();
        await (await next).DisposeAsync();
    }

    [Fact]
    public async Task Of_some_that_start_at_once_one_runs_and_the_others_know_why_they_do_not()
    {
        // Holds all six back until the last has arrived, so that they reach Take together.
        using var start = new Barrier(6);
        var games = new ConcurrentBag<FileStream>();
        var refusals = new ConcurrentBag<string>();
        await Task.WhenAll(Enumerable.Range(0, start.ParticipantCount).Select(_ => Task.Run(Start)));
        // The winner's stream stays open in the bag until all have tried, so a late starter cannot
        // get the folder too. Single fails on none or on two.
        games.Single().Dispose();
        Assert.All(refusals, static refusal => Assert.Contains("already", refusal, StringComparison.Ordinal));

        void Start()
        {
            start.SignalAndWait();
            try
            {
                games.Add(Take());
            }
            catch (InvalidOperationException exception)
            {
                refusals.Add(exception.Message);
            }
        }
    }

    [Fact]
    public void One_that_cannot_be_written_is_named()
    {
        string path = Path.Combine(_folder, "file", "data");
        // A plain file takes the place of the parent, so the folder cannot be created on any
        // system.
        File.WriteAllText(Path.GetDirectoryName(path)!, "");
        Assert.Contains(path, Refuse(path), StringComparison.Ordinal);
    }

    /// <summary>
    /// With no time to wait, a taken folder is refused at once.
    /// </summary>
    private static string Refuse(string path) => Assert.Throws<InvalidOperationException>(() => DataFolder.Take(path, TimeSpan.Zero)).Message;

    private FileStream Take() => DataFolder.Take(_folder, TimeSpan.Zero);
}
