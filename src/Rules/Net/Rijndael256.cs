using System.Buffers.Binary;
using System.Numerics;
using System.Security.Cryptography;

namespace ROzuredura;

/// <summary>Rijndael with blocks of 256 bits and keys of 128, chained (CBC) and padded (PKCS7). The platform's AES knows only blocks of 128 bits.</summary>
internal sealed class Rijndael256
{
    public const int BlockSize = 32;
    public const int KeySize = 16;

    private const int Columns = BlockSize / 4;
    private const int KeyColumns = KeySize / 4;
    private const int Rounds = 14;

    private static readonly byte[] SBox = new byte[256];
    private static readonly byte[] InverseSBox = new byte[256];

    // Substitution and column mixing of one byte in one look-up. The other rows of a column are rotations of it.
    private static readonly uint[] Mix = new uint[256];
    private static readonly uint[] InverseMix = new uint[256];

    private readonly uint[] _encryptKeys = new uint[Columns * (Rounds + 1)];
    private readonly uint[] _decryptKeys = new uint[Columns * (Rounds + 1)];

    static Rijndael256()
    {
        // 3 generates every non-zero element of the field, 0xF6 their inverses in the same order.
        byte element = 1, inverse = 1;
        do
        {
            byte substitute = (byte)(inverse ^ byte.RotateLeft(inverse, 1) ^ byte.RotateLeft(inverse, 2) ^ byte.RotateLeft(inverse, 3) ^ byte.RotateLeft(inverse, 4) ^ 0x63);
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
            Mix[i] = Column(Multiply(substitute, 2), substitute, substitute, Multiply(substitute, 3));
        }
        for (int i = 0; i < 256; i++) InverseMix[i] = UnmixByte(InverseSBox[i]);
    }

    public Rijndael256(ReadOnlySpan<byte> p_Key)
    {
        uint[] keys = _encryptKeys;
        for (int i = 0; i < KeyColumns; i++) keys[i] = BinaryPrimitives.ReadUInt32BigEndian(p_Key[(i * 4)..]);
        byte constant = 1;
        for (int i = KeyColumns; i < keys.Length; i++)
        {
            uint column = keys[i - 1];
            if (i % KeyColumns == 0)
            {
                column = Substitute(BitOperations.RotateLeft(column, 8)) ^ ((uint)constant << 24);
                constant = Multiply(constant, 2);
            }
            keys[i] = keys[i - KeyColumns] ^ column;
        }

        for (int i = 0; i < keys.Length; i++)
        {
            int round = i / Columns;
            uint key = keys[(Rounds - round) * Columns + i % Columns];
            _decryptKeys[i] = round is 0 or Rounds ? key : Unmix(key);
        }
    }

    public static int Get_CipherLength(int p_PlainLength) => (p_PlainLength / BlockSize + 1) * BlockSize;

    public void Encrypt(ReadOnlySpan<byte> p_Plain, ReadOnlySpan<byte> p_Iv, Span<byte> o_Cipher)
    {
        Span<uint> chain = stackalloc uint[Columns], mixed = stackalloc uint[Columns];
        Read(p_Iv, chain);
        Span<byte> last = stackalloc byte[BlockSize];
        int whole = p_Plain.Length / BlockSize * BlockSize;
        last.Fill((byte)(BlockSize - (p_Plain.Length - whole)));
        p_Plain[whole..].CopyTo(last);

        for (int at = 0; at <= whole; at += BlockSize)
        {
            ReadOnlySpan<byte> block = at < whole ? p_Plain.Slice(at, BlockSize) : last;
            for (int i = 0; i < Columns; i++) chain[i] ^= BinaryPrimitives.ReadUInt32BigEndian(block[(i * 4)..]);
            EncryptBlock(chain, mixed);
            Write(chain, o_Cipher[at..]);
        }
    }

    /// <summary>Answers the length of the plain bytes. Wrong keys and damaged bytes mostly show in the padding.</summary>
    public int Decrypt(ReadOnlySpan<byte> p_Cipher, ReadOnlySpan<byte> p_Iv, Span<byte> o_Plain)
    {
        if (p_Cipher.Length == 0 || p_Cipher.Length % BlockSize != 0) throw new CryptographicException("The cipher text does not end with a whole block.");

        Span<uint> chain = stackalloc uint[Columns], next = stackalloc uint[Columns], block = stackalloc uint[Columns], mixed = stackalloc uint[Columns];
        Read(p_Iv, chain);
        for (int at = 0; at < p_Cipher.Length; at += BlockSize)
        {
            Read(p_Cipher[at..], next);
            next.CopyTo(block);
            DecryptBlock(block, mixed);
            for (int i = 0; i < Columns; i++) block[i] ^= chain[i];
            Write(block, o_Plain[at..]);
            next.CopyTo(chain);
        }

        ReadOnlySpan<byte> last = o_Plain.Slice(p_Cipher.Length - BlockSize, BlockSize);
        byte padding = last[^1];
        if (padding is 0 or > BlockSize || last[^padding..].ContainsAnyExcept(padding)) throw new CryptographicException("The padding is wrong.");
        return p_Cipher.Length - padding;
    }

    // The rows of a block of eight columns move by 0, 1, 3 and 4 columns.
    private void EncryptBlock(Span<uint> p_Block, Span<uint> p_Mixed)
    {
        ReadOnlySpan<uint> keys = _encryptKeys;
        uint[] mix = Mix;
        for (int i = 0; i < Columns; i++) p_Block[i] ^= keys[i];
        for (int round = 1; round < Rounds; round++)
        {
            keys = keys[Columns..];
            for (int i = 0; i < Columns; i++)
            {
                p_Mixed[i] = keys[i]
                    ^ mix[p_Block[i] >> 24]
                    ^ BitOperations.RotateRight(mix[(byte)(p_Block[(i + 1) & 7] >> 16)], 8)
                    ^ BitOperations.RotateRight(mix[(byte)(p_Block[(i + 3) & 7] >> 8)], 16)
                    ^ BitOperations.RotateRight(mix[(byte)p_Block[(i + 4) & 7]], 24);
            }
            p_Mixed.CopyTo(p_Block);
        }
        keys = keys[Columns..];
        for (int i = 0; i < Columns; i++)
            p_Mixed[i] = keys[i] ^ Column(SBox[p_Block[i] >> 24], SBox[(byte)(p_Block[(i + 1) & 7] >> 16)], SBox[(byte)(p_Block[(i + 3) & 7] >> 8)], SBox[(byte)p_Block[(i + 4) & 7]]);
        p_Mixed.CopyTo(p_Block);
    }

    private void DecryptBlock(Span<uint> p_Block, Span<uint> p_Mixed)
    {
        ReadOnlySpan<uint> keys = _decryptKeys;
        uint[] mix = InverseMix;
        for (int i = 0; i < Columns; i++) p_Block[i] ^= keys[i];
        for (int round = 1; round < Rounds; round++)
        {
            keys = keys[Columns..];
            for (int i = 0; i < Columns; i++)
            {
                p_Mixed[i] = keys[i]
                    ^ mix[p_Block[i] >> 24]
                    ^ BitOperations.RotateRight(mix[(byte)(p_Block[(i + 7) & 7] >> 16)], 8)
                    ^ BitOperations.RotateRight(mix[(byte)(p_Block[(i + 5) & 7] >> 8)], 16)
                    ^ BitOperations.RotateRight(mix[(byte)p_Block[(i + 4) & 7]], 24);
            }
            p_Mixed.CopyTo(p_Block);
        }
        keys = keys[Columns..];
        for (int i = 0; i < Columns; i++)
            p_Mixed[i] = keys[i] ^ Column(InverseSBox[p_Block[i] >> 24], InverseSBox[(byte)(p_Block[(i + 7) & 7] >> 16)], InverseSBox[(byte)(p_Block[(i + 5) & 7] >> 8)], InverseSBox[(byte)p_Block[(i + 4) & 7]]);
        p_Mixed.CopyTo(p_Block);
    }

    private static void Read(ReadOnlySpan<byte> p_Bytes, Span<uint> o_Columns)
    {
        for (int i = 0; i < Columns; i++) o_Columns[i] = BinaryPrimitives.ReadUInt32BigEndian(p_Bytes[(i * 4)..]);
    }

    private static void Write(ReadOnlySpan<uint> p_Columns, Span<byte> o_Bytes)
    {
        for (int i = 0; i < Columns; i++) BinaryPrimitives.WriteUInt32BigEndian(o_Bytes[(i * 4)..], p_Columns[i]);
    }

    private static uint Column(byte p_Row0, byte p_Row1, byte p_Row2, byte p_Row3) => (uint)(p_Row0 << 24 | p_Row1 << 16 | p_Row2 << 8 | p_Row3);

    private static uint Substitute(uint p_Column) => Column(SBox[p_Column >> 24], SBox[(byte)(p_Column >> 16)], SBox[(byte)(p_Column >> 8)], SBox[(byte)p_Column]);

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
        for (int a = p_A, b = p_B; b != 0; b >>= 1)
        {
            if ((b & 1) != 0) product ^= a;
            a <<= 1;
            if (a > 0xFF) a ^= 0x11B;
        }
        return (byte)product;
    }
}
