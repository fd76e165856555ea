namespace ROzuredura;

/// <summary>What neither players nor guilds may be called. The client asks first, the server decides.</summary>
public static class BannedNames
{
    private static readonly string[] _parts = Read();

    /// <summary>The first part of the name that nobody may have in his.</summary>
    public static string? Find(string p_Name) => Array.Find(_parts, part => p_Name.Contains(part, StringComparison.OrdinalIgnoreCase));

    private static string[] Read()
    {
        using var reader = new StreamReader(typeof(BannedNames).Assembly.GetManifestResourceStream("BanNickname/BanNickname")!);
        return reader.ReadToEnd().Split("\r\n", StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
    }
}
