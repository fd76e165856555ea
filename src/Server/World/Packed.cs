namespace ROzuredura.Server;

internal static class Packed
{
    /// <summary>The form in which answers carry records of other players.</summary>
    public static byte[] Create<T>(T p_Record) => EncodeUtil.Compress(XmlUtil.Serialize(p_Record, out _));

    public static List<byte[]> Create_List<T>(IEnumerable<T> p_Records) => [.. p_Records.Select(Create)];
}
