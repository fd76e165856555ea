namespace ROzuredura.Engine.Desktop;

/// <summary>Two triangles for each four vertices, as many as 16 bits reach.</summary>
internal static class QuadIndices
{
    public const int MostQuads = ushort.MaxValue / 4;

    public static uint CreateBuffer(IGpu gpu)
    {
        var indices = new ushort[MostQuads * 6];
        ReadOnlySpan<byte> corners = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++) indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        uint buffer = gpu.CreateBuffer();
        gpu.Fill<ushort>(buffer, indices);
        return buffer;
    }
}
