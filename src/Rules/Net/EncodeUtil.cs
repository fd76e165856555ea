using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace ROzuredura;

/// <summary>
/// Turns texts into the form in which they travel and are stored, and back.
/// It hides them from a casual look and protects no secret.
/// </summary>
public static class EncodeUtil
{
    /// <summary>Far above the largest document of the game. What unpacks to more is refused.</summary>
    public const int MaxUnpackedLength = 64 * 1024 * 1024;

    private const int FillerLength = 16;
    private const int MinPackedLength = 18;

    private static readonly HostStatic<EncodeSettings?> _settings = new(static () => null);

    /// <summary>Handed in by whoever starts the host. Without the right ones nothing stored or received can be read.</summary>
    public static EncodeSettings Settings
    {
        get => _settings.Value ?? throw new InvalidOperationException("Set EncodeUtil.Settings when the host starts.");
        set => _settings.Value = value;
    }

    public static string Hash(string p_Text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(p_Text + Settings.hashSuffix)));

    [SuppressMessage("Design", "CA1031", Justification = "Callers go by the empty text.")]
    public static string Encode(string p_Input, string p_Password, int p_Phase, bool p_IsZip)
    {
        (Rijndael256 cipher, byte[] iv) = Create_Cipher(p_Password, p_Phase);
        try
        {
            byte[] plain = p_IsZip ? Compress(p_Input) : Encoding.UTF8.GetBytes(p_Input);
            byte[] result = new byte[FillerLength + Rijndael256.Get_CipherLength(plain.Length)];
            Encoding.Unicode.GetBytes(RandomNumberGenerator.GetHexString(FillerLength / 2, lowercase: true), result);
            cipher.Encrypt(plain, iv, result.AsSpan(FillerLength));
            return Convert.ToBase64String(result);
        }
        catch (Exception)
        {
            return "";
        }
    }

    public static string Decode(string p_Base64String, string p_Password, int p_Phase, bool p_IsZip)
    {
        string text = Decode(p_Base64String, p_Password, p_Phase, p_IsZip, out string error);
        if (error.Length > 0) RulesLog.Error(error);
        return text;
    }

    /// <summary>For texts that other keys may have written: says quietly what is wrong with them.</summary>
    [SuppressMessage("Design", "CA1031", Justification = "Nothing that a damaged text raises may reach the game.")]
    public static string Decode(string p_Base64String, string p_Password, int p_Phase, bool p_IsZip, out string o_Error)
    {
        (Rijndael256 cipher, byte[] iv) = Create_Cipher(p_Password, p_Phase);
        o_Error = "";
        try
        {
            ReadOnlySpan<byte> encoded = Convert.FromBase64String(p_Base64String).AsSpan(FillerLength);
            byte[] plain = new byte[encoded.Length];
            int length = cipher.Decrypt(encoded, iv, plain);
            return p_IsZip ? Unpack(plain, length) : Get_Text(plain.AsSpan(0, length));
        }
        catch (Exception error)
        {
            o_Error = error.Message;
            return "";
        }
    }

    public static byte[] XOR(byte[] arr1, byte[] arr2)
    {
        if (arr1.Length != arr2.Length) throw new ArgumentException("arr1 and arr2 are not the same length");
        byte[] result = new byte[arr1.Length];
        for (int i = 0; i < result.Length; i++) result[i] = (byte)(arr1[i] ^ arr2[i]);
        return result;
    }

    public static byte[] Compress(string p_Text)
    {
        var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionMode.Compress)) zip.Write(Encoding.UTF8.GetBytes(p_Text));
        return packed.ToArray();
    }

    public static byte[] GZIP_Encode(string p_Text) => Compress(p_Text);

    /// <summary>The packed text. Damaged bytes give an empty one and an error line, no bytes give it silently.</summary>
    [SuppressMessage("Design", "CA1031", Justification = "Nothing that damaged bytes raise may reach the game.")]
    public static string Decompress(byte[]? p_CompressedByte, int p_MaxLength = MaxUnpackedLength)
    {
        if (p_CompressedByte is null or []) return "";
        try
        {
            return Unpack(p_CompressedByte, p_CompressedByte.Length, p_MaxLength);
        }
        catch (Exception error)
        {
            RulesLog.Error(error.Message);
            return "";
        }
    }

    private static (Rijndael256 Cipher, byte[] Iv) Create_Cipher(string p_Password, int p_Phase)
    {
        EncodeSettings settings = Settings;
        byte[] material = Encoding.ASCII.GetBytes(string.Create(CultureInfo.InvariantCulture, $"{p_Password}{p_Phase}{settings.keyFiller}"));
        byte[] key = XOR(material[..Rijndael256.KeySize], settings.keyMask);
        return (new Rijndael256(key), XOR(material[..Rijndael256.BlockSize], settings.ivMask));
    }

    /// <summary>Raises an error for damaged bytes.</summary>
    internal static string Unpack(byte[] p_Packed, int p_Length, int p_MaxLength = MaxUnpackedLength)
    {
        using var zip = new GZipStream(new MemoryStream(p_Packed, 0, p_Length), CompressionMode.Decompress);
        var text = new MemoryStream();
        Span<byte> part = stackalloc byte[16 * 1024];
        for (int read; (read = zip.Read(part)) > 0;)
        {
            if (text.Length + read > p_MaxLength) throw new InvalidDataException($"It unpacks to more than {p_MaxLength} bytes.");
            text.Write(part[..read]);
        }
        ReadOnlySpan<byte> whole = text.GetBuffer().AsSpan(0, (int)text.Length);
        // The platform checks the sum only when it meets the end, and takes cut input for a shorter text.
        if (p_Length < MinPackedLength || BinaryPrimitives.ReadUInt32LittleEndian(p_Packed.AsSpan(p_Length - 8)) != Crc32.Get(whole))
            throw new InvalidDataException("The packed text is cut or damaged.");
        return Get_Text(whole);
    }

    private static string Get_Text(ReadOnlySpan<byte> p_Utf8) =>
        Encoding.UTF8.GetString(p_Utf8.StartsWith(Encoding.UTF8.Preamble) ? p_Utf8[Encoding.UTF8.Preamble.Length..] : p_Utf8);
}
