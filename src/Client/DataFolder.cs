using System.Diagnostics;
using ROzuredura.Engine;
using static ROzuredura.StringId;

namespace ROzuredura.Client;

/// <summary>
/// Where a run keeps its data. Only one game at a time may use the player's. Developers have their own, so that no cheat ever touches a
/// save, and pictures get a new one that goes with them.
/// </summary>
internal sealed class DataFolder : IDisposable
{
    /// <summary>With less a start would end halfway.</summary>
    private const int LeastBytes = 256 * 1024;

    /// <summary>A game that was just closed still saves when its window is gone.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    private readonly FileStream? _lock;
    private readonly string? _temporary;

    public DataFolder(LaunchOptions options)
    {
        if (options.Show != null)
        {
            Files = new TextFolder();
            return;
        }
        if (options.Window.PicturePath != null) _temporary = Directory.CreateTempSubdirectory(LaunchOptions.Title).FullName;
        Files = _temporary == null ? TextFolder.OfUser(options.IsForDevelopers ? $"{LaunchOptions.Title} for developers" : LaunchOptions.Title) : new TextFolder(_temporary);
        _lock = Take(Files.Path!, Patience);
    }

    public TextFolder Files { get; }

    public void Dispose()
    {
        _lock?.Dispose();
        if (_temporary != null) Directory.Delete(_temporary, recursive: true);
    }

    /// <summary>Closed to all other users, since its keys open the save. The folder is taken for as long as the result is open.</summary>
    internal static FileStream Take(string path, TimeSpan patience)
    {
        try
        {
            Directory.CreateDirectory(path);
            if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            using FileStream trial = Create(Path.GetRandomFileName()); // Whoever starts at the same moment has his own.
            trial.Write(new byte[LeastBytes]);
            trial.Flush(flushToDisk: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new InvalidOperationException(GameClient.Get_Words(Str_System_FolderClosed, path), exception);
        }
        for (long start = Stopwatch.GetTimestamp();; Thread.Sleep(50))
        {
            try
            {
                return Create("running");
            }
            catch (IOException exception)
            {
                if (Stopwatch.GetElapsedTime(start) < patience) continue;
                throw new InvalidOperationException(GameClient.Get_Words(Str_System_RunsAlready), exception);
            }
        }

        FileStream Create(string name) =>
            new(Path.Combine(path, name), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
    }
}
