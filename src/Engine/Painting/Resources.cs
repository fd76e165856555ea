namespace ROzuredura.Engine.Painting;

/// <summary>Embedded files lie in memory with their assembly, so they are read in place.</summary>
internal static unsafe class Resources
{
    public static (IntPtr Start, int Length) Find(string name)
    {
        var stream = (UnmanagedMemoryStream)typeof(Resources).Assembly.GetManifestResourceStream(name)!;
        return ((IntPtr)stream.PositionPointer, (int)stream.Length);
    }

    public static ReadOnlySpan<byte> Read(string name)
    {
        (IntPtr start, int length) = Find(name);
        return new((void*)start, length);
    }
}
