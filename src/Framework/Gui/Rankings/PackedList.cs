namespace ROzuredura;

/// <summary>The records of many players, read on all processors: one after the other a whole ranking keeps the game waiting for a frame or more.</summary>
internal static class PackedList
{
    /// <summary>As many as came, so that everybody keeps his place. A broken one is read again here, where the log hears of it.</summary>
    public static List<T?> Read<T>(IEnumerable<byte[]?> p_Packed) where T : class
    {
        byte[]?[] packed = [.. p_Packed];
        var read = new T?[packed.Length];
        var quiet = new QuietSurroundings(RulesHost.Current.Surroundings.UtcNow);
        Parallel.For(
            0, packed.Length,
            () => new RulesHost(quiet).Enter(),
            (i, _, entered) =>
            {
                read[i] = Packed.Read<T>(packed[i]);
                return entered;
            },
            static entered => entered.Dispose());
        return [.. read.Select((record, i) => record ?? Packed.Read<T>(packed[i]))];
    }
}
