using ROzuredura.Engine;

namespace ROzuredura.Client;

/// <summary>Where a run keeps its data. Only one game at a time may use the player's; pictures get a new one that goes with them.</summary>
internal sealed class DataFolder : IDisposable
{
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
        Files = _temporary == null ? TextFolder.OfUser(LaunchOptions.Title) : new TextFolder(_temporary);
        Directory.CreateDirectory(Files.Path!);
        try
        {
            string path = Path.Combine(Files.Path!, "running");
            _lock = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException)
        {
            throw new InvalidOperationException($"{LaunchOptions.Title} is running already.");
        }
    }

    public TextFolder Files { get; }

    public void Dispose()
    {
        _lock?.Dispose();
        if (_temporary != null) Directory.Delete(_temporary, recursive: true);
    }
}
