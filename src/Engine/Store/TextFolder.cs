using System.Text;

namespace ROzuredura.Engine;

/// <summary>
/// Text files that are whole at any moment: a new text is written beside the old
/// one and then takes its name. Without a path they live in memory.
/// </summary>
public sealed class TextFolder(string? path = null)
{
    private const int MostAttempts = 20;

    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    private readonly Dictionary<string, string> _inMemory = new(StringComparer.Ordinal);

    public string? Path => path;

    /// <summary>Where this user's programs keep their data: XDG, AppData or Library.</summary>
    public static TextFolder OfUser(string program) =>
        new(System.IO.Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program));

    public TextFolder Inner(string name) => new(path == null ? null : System.IO.Path.Combine(path, name));

    public bool Exists(string name) => path == null ? _inMemory.ContainsKey(name) : File.Exists(FileOf(name));

    /// <summary>None when there is no such file.</summary>
    public string? Load(string name)
    {
        if (path == null) return _inMemory.GetValueOrDefault(name);
        string? text = null;
        if (File.Exists(FileOf(name))) Insist(() => text = File.ReadAllText(FileOf(name), Utf8));
        return text;
    }

    public void Save(string name, string text)
    {
        if (path == null)
        {
            _inMemory[name] = text;
            return;
        }
        Directory.CreateDirectory(path);
        string beside = FileOf(name) + ".new";
        using (var file = new FileStream(beside, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            file.Write(Utf8.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        Insist(() => File.Move(beside, FileOf(name), overwrite: true));
    }

    public void Delete(string name)
    {
        if (path == null) _inMemory.Remove(name);
        else if (Directory.Exists(path)) File.Delete(FileOf(name));
    }

    /// <summary>Deletes every file; folders inside stay.</summary>
    public void Clear()
    {
        _inMemory.Clear();
        if (path == null || !Directory.Exists(path)) return;
        foreach (string file in Directory.EnumerateFiles(path)) File.Delete(file);
    }

    /// <summary>Windows refuses while a virus scanner or anybody else has the file, which is over in a moment.</summary>
    private static void Insist(Action action)
    {
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                action();
                return;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException && attempt < MostAttempts && OperatingSystem.IsWindows())
            {
                Thread.Sleep(attempt);
            }
        }
    }

    private string FileOf(string name) => System.IO.Path.Combine(path!, name);
}
