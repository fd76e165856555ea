namespace ROzuredura.Engine.Painting;

/// <summary>The same number for a name on every machine and in every run.</summary>
internal static class Names
{
    public static uint Hash(ReadOnlySpan<char> name)
    {
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        hash ^= hash >> 15;
        hash *= 0x2C1B3C6D;
        return hash ^ hash >> 13;
    }

    /// <summary>Whether a name contains one of the words, which are parted by spaces.</summary>
    public static bool HasAnyWord(string name, string words)
    {
        foreach (Range word in words.AsSpan().Split(' '))
            if (name.AsSpan().Contains(words.AsSpan()[word], StringComparison.OrdinalIgnoreCase)) return true;
        return false;
    }
}
