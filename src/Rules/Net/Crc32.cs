/*
 * Computes the CRC-32 that a gzip stream carries near its end, so that EncodeUtil.Unpack can
 * compare it with the unpacked bytes.
 */
namespace ROzuredura;

/// <summary>The checksum at the end of packed texts.</summary>
internal static class Crc32
{
    private static readonly uint[] Remainders = Create_Remainders();

    internal static uint Get(ReadOnlySpan<byte> p_Bytes)
    {
        uint crc = uint.MaxValue;
        foreach (byte each in p_Bytes) crc = Remainders[(byte)(crc ^ each)] ^ (crc >> 8);
        return ~crc;
    }

    private static uint[] Create_Remainders()
    {
        var remainders = new uint[256];
        for (uint i = 0; i < remainders.Length; i++)
        {
            uint remainder = i;
            // 128 shifts down to 1 in seven steps, and the eighth gives 0xEDB88320.
            for (int bit = 0; bit < 8; bit++) remainder = (remainder & 1) == 0 ? remainder >> 1 : (remainder >> 1) ^ 0xEDB88320;
            remainders[i] = remainder;
        }
        return remainders;
    }
}
