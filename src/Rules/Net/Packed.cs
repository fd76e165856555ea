namespace ROzuredura;

/// <summary>The form in which answers carry records of other players.</summary>
public static class Packed
{
    /// <summary>Many times what the richest player's teams need. Whoever sends more gets an empty row.</summary>
    public const int MaxLength = 256 * 1024;

    public static byte[] Create<T>(T p_Record) => EncodeUtil.Compress(XmlUtil.Serialize(p_Record, out _));

    public static List<byte[]> Create_List<T>(IEnumerable<T> p_Records) => [.. p_Records.Select(Create)];

    /// <summary>Nothing for a record that is missing or broken; the log tells why.</summary>
    public static T? Read<T>(byte[]? p_Packed) where T : class
    {
        if (p_Packed == null) return null;
        string xml = EncodeUtil.Decompress(p_Packed, MaxLength);
        if (xml != "") return XmlUtil.Deserialize<T>(xml, out _);
        RulesLog.Error("Decode Error");
        return null;
    }

    /// <summary>As many as came, so that everybody keeps his place. The game, which must not wait, has PackedList.</summary>
    public static List<T?> Read_List<T>(IEnumerable<byte[]?> p_Packed) where T : class => [.. p_Packed.Select(Read<T>)];
}
