/*
 * Encrypts and decrypts byte spans with a block cipher built on look-up tables. The static
 * constructor computes the tables once, and the instance constructor expands a key into one key
 * schedule per direction. Encrypt and Decrypt handle chaining and padding and pass each block to
 * the shared Transform, which differs by direction only in the schedule and tables it receives.
 * After construction the schedules are only read, so one instance can serve many calls. Callers
 * supply the output buffers and the initial vector.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace ROzuredura;

/// <summary>
/// Rijndael with blocks of 256 bits and keys of 128, chained (CBC) and padded
/// (PKCS7). The platform's AES knows only blocks of 128 bits.
/// </summary>
internal sealed class Rijndael256
{
    public const int BlockSize = 32;
    public const int KeySize = 16;

    /// <summary>
    /// A column is four bytes in one uint, row 0 in the highest byte. A block has 8 columns and a
    /// key has 4.
    /// </summary>
    private const int Columns = BlockSize / 4;
    private const int KeyColumns = KeySize / 4;
    /// <summary>
    /// The larger of block and key sets the number of rounds: 8 columns give 8 + 6 = 14.
    /// </summary>
    private const int Rounds = 14;

    private static readonly byte[] SBox = new byte[256];
    private static readonly byte[] InverseSBox = new byte[256];

    // Substitution and column mixing of one byte in one look-up. The other rows of a column are rotations of it.
    private static readonly uint[] Mix = new uint[256];
    private static readonly uint[] InverseMix = new uint[256];

    /// <summary>
    /// One block of key columns before the first round and one after each round: 8 * 15 = 120.
    /// </summary>
    private readonly uint[] _encryptKeys = new uint[Columns * (Rounds + 1)];
    private readonly uint[] _decryptKeys = new uint[Columns * (Rounds + 1)];

    static Rijndael256()
    {
        // 3 generates every non-zero element of the field, 0xF6 their inverses in the same order.
        byte element = 1, inverse = 1;
        // Runs through all 255 non-zero elements and ends when the powers of 3 return to 1. Zero
        // has no inverse and is set after the loop.
        do
        {
            byte substitute = (byte)(
                inverse ^ byte.RotateLeft(inverse, 1) ^ byte.RotateLeft(inverse, 2) ^ byte.RotateLeft(inverse, 3) ^ byte.RotateLeft(inverse, 4) ^ 0x63);
            SBox[element] = substitute;
            element = Multiply(element, 3);
            inverse = Multiply(inverse, 0xF6);
        }
        while (element != 1);
        SBox[0] = 0x63;

        for (int i = 0; i < 256; i++)
        {
            byte substitute = SBox[i];
            InverseSBox[substitute] = (byte)i;
            // The factors 2, 1, 1, 3 are the first column of the mixing matrix. For i = 0 the
            // substitute is 0x63, so the entry is C6 63 63 A5.
            Mix[i] = Column(Multiply(substitute, 2), substitute, substitute, Multiply(substitute, 3));
        }
        // Needs a loop of its own: the one above fills InverseSBox in scattered order, so it is
        // complete only now.
        for (int i = 0; i < 256; i++) InverseMix[i] = UnmixByte(InverseSBox[i]);
    }

    /// <summary>
    /// Reads the first 16 bytes of the key; a shorter key throws.
    /// </summary>
    public Rijndael256(ReadOnlySpan<byte> p_Key)
    {
        uint[] keys = _encryptKeys;
        for (int i = 0; i < KeyColumns; i++) keys[i] = Read(p_Key, i);
        byte constant = 1;
        for (int i = KeyColumns; i < keys.Length; i++)
        {
            uint column = keys[i - 1];
            // The first column of each group of four is rotated, substituted and combined with a
            // round constant. The constant doubles in the field: 1, 2, 4 up to 0x80, then 0x1B.
            if (i % KeyColumns == 0)
            {
                column = BitOperations.RotateLeft(column, 8);
                column = Substitute(SBox, column, column, column, column) ^ ((uint)constant << 24);
                constant = Multiply(constant, 2);
            }
            keys[i] = keys[i - KeyColumns] ^ column;
        }

        // Reversing the whole array turns round both the order of the rounds and the columns
        // within each, as Decrypt expects. The inner round keys are also unmixed, because
        // Transform mixes before it adds the key. The first and last keys meet no mixing and stay
        // as they are.
        for (int i = 0; i < keys.Length; i++)
        {
            uint key = keys[^(i + 1)];
            _decryptKeys[i] = i / Columns is 0 or Rounds ? key : Unmix(key);
        }
    }

    /// <summary>
    /// Padding is added even to whole blocks: 5 bytes become 32, and 32 become 64.
    /// </summary>
    public static int Get_CipherLength(int p_PlainLength) => (p_PlainLength / BlockSize + 1) * BlockSize;

    /// <summary>
    /// The output needs Get_CipherLength bytes and the vector 32.
    /// </summary>
    public void Encrypt(ReadOnlySpan<byte> p_Plain, ReadOnlySpan<byte> p_Iv, Span<byte> o_Cipher)
    {
        int whole = p_Plain.Length / BlockSize * BlockSize;
        Span<byte> last = stackalloc byte[BlockSize];
        // Each padding byte holds the number of padding bytes. For 40 plain bytes, whole is 32 and
        // the last block gets 8 bytes of text and 24 times the value 24.
        last.Fill((byte)(BlockSize - (p_Plain.Length - whole)));
        p_Plain[whole..].CopyTo(last);

        Span<uint> block = stackalloc uint[Columns];
        ReadOnlySpan<byte> chain = p_Iv;
        // The bound is inclusive, so the padded block at position whole is processed too, even for
        // empty input.
        for (int at = 0; at <= whole; at += BlockSize)
        {
            ReadOnlySpan<byte> plain = at < whole ? p_Plain[at..] : last;
            for (int i = 0; i < Columns; i++) block[i] = Read(plain, i) ^ Read(chain, i);
            Transform(block, _encryptKeys, Mix, SBox);
            Span<byte> cipher = o_Cipher[at..];
            for (int i = 0; i < Columns; i++) Write(cipher, i, block[i]);
            chain = cipher;
        }
    }

    /// <summary>Answers the length of the plain bytes. Wrong keys and damaged bytes mostly show in the padding.</summary>
    public int Decrypt(ReadOnlySpan<byte> p_Cipher, ReadOnlySpan<byte> p_Iv, Span<byte> o_Plain)
    {
        // Encrypt yields at least one block, so empty input is refused as well.
        if (p_Cipher.Length == 0 || p_Cipher.Length % BlockSize != 0)
            throw new CryptographicException("The cipher text does not end with a whole block.");

        // Rows move back instead of forth, which is the same movement when the columns stand in reverse.
        Span<uint> block = stackalloc uint[Columns];
        // The output must not overlap the input: each block is combined with the cipher block
        // before it, which is read after the previous plain block was written.
        ReadOnlySpan<byte> chain = p_Iv;
        for (int at = 0; at < p_Cipher.Length; at += BlockSize)
        {
            ReadOnlySpan<byte> cipher = p_Cipher[at..];
            for (int i = 0; i < Columns; i++) block[i] = Read(cipher, Columns - 1 - i);
            Transform(block, _decryptKeys, InverseMix, InverseSBox);
            Span<byte> plain = o_Plain[at..];
            for (int i = 0; i < Columns; i++) Write(plain, i, block[Columns - 1 - i] ^ Read(chain, i));
            chain = cipher;
        }

        ReadOnlySpan<byte> last = o_Plain.Slice(p_Cipher.Length - BlockSize, BlockSize);
        byte padding = last[^1];
        // The range is tested first, since the slice relies on it. A last byte of 8 requires eight
        // bytes of 8, and a single block then yields 24 plain bytes. By this time the output
        // already holds the decrypted bytes, padding included, so it must be as long as the cipher
        // text.
        if (padding is 0 or > BlockSize || last[^padding..].ContainsAnyExcept(padding)) throw new CryptographicException("The padding is wrong.");
        return p_Cipher.Length - padding;
    }

    /// <summary>The rows of a block move by 0, 1, 3 and 4 columns, so each new column comes from four old ones.</summary>
    private static void Transform(Span<uint> p_Block, ReadOnlySpan<uint> p_Keys, uint[] p_Mix, byte[] p_Substitutes)
    {
        uint a = p_Block[0] ^ p_Keys[0], b = p_Block[1] ^ p_Keys[1], c = p_Block[2] ^ p_Keys[2], d = p_Block[3] ^ p_Keys[3];
        uint e = p_Block[4] ^ p_Keys[4], f = p_Block[5] ^ p_Keys[5], g = p_Block[6] ^ p_Keys[6], h = p_Block[7] ^ p_Keys[7];
        for (int round = 1; round < Rounds; round++)
        {
            p_Keys = p_Keys[Columns..];
            (a, b, c, d, e, f, g, h) = (
                Mixed(p_Mix, a, b, d, e) ^ p_Keys[0],
                Mixed(p_Mix, b, c, e, f) ^ p_Keys[1],
                Mixed(p_Mix, c, d, f, g) ^ p_Keys[2],
                Mixed(p_Mix, d, e, g, h) ^ p_Keys[3],
                Mixed(p_Mix, e, f, h, a) ^ p_Keys[4],
                Mixed(p_Mix, f, g, a, b) ^ p_Keys[5],
                Mixed(p_Mix, g, h, b, c) ^ p_Keys[6],
                Mixed(p_Mix, h, a, c, d) ^ p_Keys[7]);
        }
        // The last round substitutes and moves the rows but does not mix the columns, so it uses
        // the plain byte table.
        p_Keys = p_Keys[Columns..];
        p_Block[0] = Substitute(p_Substitutes, a, b, d, e) ^ p_Keys[0];
        p_Block[1] = Substitute(p_Substitutes, b, c, e, f) ^ p_Keys[1];
        p_Block[2] = Substitute(p_Substitutes, c, d, f, g) ^ p_Keys[2];
        p_Block[3] = Substitute(p_Substitutes, d, e, g, h) ^ p_Keys[3];
        p_Block[4] = Substitute(p_Substitutes, e, f, h, a) ^ p_Keys[4];
        p_Block[5] = Substitute(p_Substitutes, f, g, a, b) ^ p_Keys[5];
        p_Block[6] = Substitute(p_Substitutes, g, h, b, c) ^ p_Keys[6];
        p_Block[7] = Substitute(p_Substitutes, h, a, c, d) ^ p_Keys[7];
    }

    /// <summary>
    /// Takes row 0 to row 3 from one column each. The table is made for row 0, so the others are
    /// rotated right by 8, 16 and 24 bits.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mixed(uint[] p_Mix, uint p_Column0, uint p_Column1, uint p_Column2, uint p_Column3) =>
        p_Mix[p_Column0 >> 24]
        ^ BitOperations.RotateRight(p_Mix[(byte)(p_Column1 >> 16)], 8)
        ^ BitOperations.RotateRight(p_Mix[(byte)(p_Column2 >> 8)], 16)
        ^ BitOperations.RotateRight(p_Mix[(byte)p_Column3], 24);

    private static uint Substitute(byte[] p_Substitutes, uint p_Column0, uint p_Column1, uint p_Column2, uint p_Column3) =>
        Column(
            p_Substitutes[p_Column0 >> 24], p_Substitutes[(byte)(p_Column1 >> 16)],
            p_Substitutes[(byte)(p_Column2 >> 8)], p_Substitutes[(byte)p_Column3]);

    private static uint Read(ReadOnlySpan<byte> p_Bytes, int p_Column) => BinaryPrimitives.ReadUInt32BigEndian(p_Bytes[(p_Column * 4)..]);

    private static void Write(Span<byte> p_Bytes, int p_Column, uint p_Value) =>
        BinaryPrimitives.WriteUInt32BigEndian(p_Bytes[(p_Column * 4)..], p_Value);

    private static uint Column(byte p_Row0, byte p_Row1, byte p_Row2, byte p_Row3) => (uint)(p_Row0 << 24 | p_Row1 << 16 | p_Row2 << 8 | p_Row3);

    /// <summary>
    /// 14, 9, 13 and 11 are the first column of the inverse mixing matrix.
    /// </summary>
    private static uint UnmixByte(byte p_Row0) => Column(Multiply(p_Row0, 14), Multiply(p_Row0, 9), Multiply(p_Row0, 13), Multiply(p_Row0, 11));

    private static uint Unmix(uint p_Column) =>
        UnmixByte((byte)(p_Column >> 24))
        ^ BitOperations.RotateRight(UnmixByte((byte)(p_Column >> 16)), 8)
        ^ BitOperations.RotateRight(UnmixByte((byte)(p_Column >> 8)), 16)
        ^ BitOperations.RotateRight(UnmixByte((byte)p_Column), 24);

    /// <summary>In the field of bytes, with the polynomial x⁸ + x⁴ + x³ + x + 1.</summary>
    private static byte Multiply(byte p_A, byte p_B)
    {
        int product = 0;
        // Adds, by XOR, a shifted copy of p_A for each set bit of p_B. For 0x80 times 3: 0x80
        // doubles to 0x100, is reduced to 0x1B, and the sum is 0x9B.
        for (int a = p_A, b = p_B; b != 0; b >>= 1)
        {
            if ((b & 1) != 0) product ^= a;
            a <<= 1;
            if (a > 0xFF) a ^= 0x11B;
        }
        return (byte)product;
    }
}
