namespace ROzuredura;

/// <summary>What nobody may have in his name.</summary>
public static class BanNickname
{
    private const string Path = "BanNickname/BanNickname";

    private static readonly Lazy<string[]> _lines = new(static () =>
    {
        using var file = new StreamReader(typeof(BanNickname).Assembly.GetManifestResourceStream(Path)!);
        return file.ReadToEnd().ToLowerInvariant().Split("\r\n");
    });

    /// <summary>The forbidden part of a name, whatever its letters' case; none in a good one.</summary>
    public static string? Find(string p_Name)
    {
        string name = p_Name.ToLowerInvariant();
        return Array.Find(_lines.Value, line => !string.IsNullOrWhiteSpace(line) && name.Contains(line, StringComparison.Ordinal));
    }
}
