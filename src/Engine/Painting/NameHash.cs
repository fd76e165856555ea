namespace ROzuredura.Engine.Painting;

/// <summary>The same number for a name on every machine and in every run.</summary>
internal static class NameHash
{
    public static uint Of(ReadOnlySpan<char> name)
    {
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        hash ^= hash >> 15;
        hash *= 0x2C1B3C6D;
        return hash ^ hash >> 13;
    }
}
