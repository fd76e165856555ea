/*
 * Checks that Store keeps its values on disk or, without a folder, in memory, and that TextFolder
 * never shows a half-written text. Each test works in a temporary folder of its own, which Dispose
 * deletes, and the stage supplies the log in which a failed write must appear.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Stores;

public sealed class StoreTests : IDisposable
{
    private readonly string _path = Directory.CreateTempSubdirectory().FullName;
    private readonly Stage _stage = new();

    public void Dispose()
    {
        _stage.Dispose();
        Directory.Delete(_path, recursive: true);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Values_outlive_the_run_when_there_is_a_folder(bool onDisk)
    {
        string large = new('용', 800_000);
        // With a folder, next is a second store that shares only the files with the first. It is
        // made before any value is set, so it cannot have read them at its construction. Without a
        // folder both names mean the same store.
        Store store = new(new TextFolder(onDisk ? _path : null)), next = onDisk ? new Store(new TextFolder(_path)) : store;
        // The key holds characters that Windows forbids in file names.
        store.SetInt("a/b:*", 5);
        store.SetFloat("volume", -0.1f);
        store.SetString("large", large);
        store.SetString("empty", "");
        store.SetString("gone", "x");
        store.Delete("gone");
        // An empty string counts as present, while a deleted key is gone and gives the fallback 7.
        Assert.Equal(
            (5, -0.1f, true, false, 7),
            (next.GetInt("a/b:*"), next.GetFloat("volume"), next.Has("empty"), next.Has("gone"), next.GetInt("gone", 7)));
        Assert.Equal(large, next.GetString("large"));

        next.Files.Save("actions.dat", "kept");
        // Clear removes the values but must leave texts saved through Files alone.
        next.Clear();
        Assert.False(next.Has("large"));
        Assert.Equal("kept", next.Files.Load("actions.dat"));
    }

    [Fact]
    public async Task A_text_is_whole_at_every_moment_of_its_being_written()
    {
        var folder = new TextFolder(_path);
        // Different letters and lengths, so a mixture or a cut-off text equals neither of them.
        string[] texts = [new('a', 300_000), new('b', 700_000)];
        folder.Save("file", texts[0]);
        var writer = Task.Run(() =>
        {
            for (int i = 0; i < 60; i++) folder.Save("file", texts[i % 2]);
        });
        int reads = 0;
        // The second condition ensures one read even if the writer is done before the loop begins.
        while (!writer.IsCompleted || reads == 0)
        {
            Assert.Contains(folder.Load("file"), texts);
            reads++;
            if (OperatingSystem.IsWindows()) Thread.Sleep(20); // Whoever reads keeps the writer out.
        }
        // Brings up an exception thrown by Save on the other thread.
        await writer;
    }

    [Fact]
    public void What_a_killed_run_left_half_written_does_no_harm()
    {
        var folder = new TextFolder(_path);
        folder.Save("file", "whole");
        // Imitates the leftover of an interrupted save: Load must not take it for the text, and
        // the next Save must not stumble over it.
        File.WriteAllText(Path.Combine(_path, "file.new"), "hal");
        Assert.Equal("whole", folder.Load("file"));
        folder.Save("file", "next");
        Assert.Equal("next", folder.Load("file"));
    }

    [Fact]
    public void A_disk_that_refuses_is_logged_and_the_value_counts_for_this_run()
    {
        var errors = new List<LogKind>();
        _stage.Log.Written += (kind, _) => errors.Add(kind);
        // A file of this name keeps the folder from being made, so the write fails on every system
        // without changing any rights.
        File.WriteAllText(Path.Combine(_path, "settings"), "a file where the folder should be");
        var store = new Store(new TextFolder(_path));
        store.SetInt("a", 1);
        Assert.Equal(1, store.GetInt("a"));
        Assert.Equal([LogKind.Exception], errors);
    }
}
