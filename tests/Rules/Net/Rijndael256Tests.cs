/*
 * Compares the cipher with fixed results for a 16-byte key, a 32-byte initial vector and several
 * text lengths, then decrypts again and tries two spoiled inputs. Padding is always added, so the
 * output is the next multiple of 32 above the length: 0 and 31 give 32 bytes, 32 gives 64 and 100
 * gives 128.
 */
using System.Security.Cryptography;

namespace ROzuredura.Tests.Rules.Net;

public class Rijndael256Tests
{
    // Computed by an independent implementation.
    [Theory]
    [InlineData(0, "074AA55B9F6B3706D8C6CE37F77F990FB47AB182DD6E877968778D3DB555A27B")]
    [InlineData(31, "EF6F1FE6F173C9C6D1D0B2C09B2F1454010905D5C10978B225D7B433744D9F74")]
    [InlineData(32, "B20A399152EA39ED797E2203B1105139BD70CE8588161A90D6830A339F76862FAA10C677049CFA37C55972D34A5FAC5128D351539762DF938009B2CEF86A1C4E")]
    [InlineData(100, "544033F7011DD2598ACD9BA0AEA31A311E83E635B6AA713366813D64A1C40134C024420E491602620036B062EF35FE74DE2132CB6D7F7AC3D253EF114F31F5B6802FF29ACF352D6D6F39AE188774D241C7FD381E65FDDD2288032517F5305AB35F533E7A90814E67E5838A2BF9BEF72B6AFD43D5F5474216F728FD7FDB62EA7F")]
    public void Known_answers(int length, string hex)
    {
        byte[] key = Bytes(16, i => i * 17 + length), iv = Bytes(32, i => 255 - i * 5 - length), plain = Bytes(length, static i => i * 7 + 3);
        var cipher = new Rijndael256(key);
        byte[] encrypted = new byte[Rijndael256.Get_CipherLength(length)], decrypted = new byte[encrypted.Length];
        cipher.Encrypt(plain, iv, encrypted);
        Assert.Equal(hex, Convert.ToHexString(encrypted));
        // Decrypt needs a buffer as long as the cipher text and returns how many bytes of it are
        // plain text.
        Assert.Equal(length, cipher.Decrypt(encrypted, iv, decrypted));
        Assert.Equal(plain, decrypted[..length]);

        encrypted[^1] ^= 1;
        Assert.Throws<CryptographicException>(() => cipher.Decrypt(encrypted, iv, decrypted));
        // Dropping the first byte leaves a length that is no multiple of 32.
        Assert.Throws<CryptographicException>(() => cipher.Decrypt(encrypted.AsSpan(1), iv, decrypted));
    }

    /// <summary>
    /// Values keep only their low eight bits: the last key byte for length 100 is 15 * 17 + 100 =
    /// 355, stored as 99.
    /// </summary>
    private static byte[] Bytes(int count, Func<int, int> value) => [.. Enumerable.Range(0, count).Select(i => unchecked((byte)value(i)))];
}
