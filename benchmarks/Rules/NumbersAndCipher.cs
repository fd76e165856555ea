/*
 * Times the cipher on a million random bytes, LongFloat arithmetic, and random draws from a narrow
 * and a wide range. Setup encrypts once, so that decryption has its input without the encryption
 * benchmark having run.
 */
using System.Security.Cryptography;
using BenchmarkDotNet.Attributes;

namespace ROzuredura.Benchmarks.Rules;

/// <summary>Budgets: the cipher 60 MB/s, that is 17 ms for a megabyte; numbers and draws without allocation.</summary>
[MemoryDiagnoser, ShortRunJob]
public class NumbersAndCipher
{
    private readonly byte[] _plain = RandomNumberGenerator.GetBytes(1_000_000);
    private readonly byte[] _iv = new byte[32];
    /// <summary>
    /// A million bytes are exactly 31,250 blocks of 32; the buffer has room for one block more.
    /// </summary>
    private readonly byte[] _encrypted = new byte[1_000_032];
    private readonly byte[] _decrypted = new byte[1_000_032];
    private readonly Rijndael256 _cipher = new(new byte[16]);
    private readonly LongFloat _price = LongFloat.Create(1.15);

    [GlobalSetup]
    public void Setup() => _cipher.Encrypt(_plain, _iv, _encrypted);

    [Benchmark]
    public void EncryptMegabyte() => _cipher.Encrypt(_plain, _iv, _encrypted);

    [Benchmark]
    public int DecryptMegabyte() => _cipher.Decrypt(_encrypted, _iv, _decrypted);

    [Benchmark(OperationsPerInvoke = 1000)]
    public LongFloat LongFloatSteps()
    {
        LongFloat sum = 0;
        // Halving keeps the sum small: it starts with 0 + 1.15 - 1.15 = 0, then 1.725, and ends
        // near 2,298. It is returned so that the work is not optimized away.
        for (int i = 1; i <= 1000; i++) sum = sum / 2 + _price * i - _price / (LongFloat)i;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = 1000)]
    public int NarrowDraws()
    {
        int sum = 0;
        for (int phase = 0; phase < 1000; phase++) sum += RandomUtil.Range(12345, 1, 6, phase);
        return sum;
    }

    [Benchmark(OperationsPerInvoke = 1000)]
    public int WideDraws()
    {
        int sum = 0;
        // Only the phase changes between draws. A thousand draws of at most 1,000,000 add up to no
        // more than a billion, which fits an int.
        for (int phase = 0; phase < 1000; phase++) sum += RandomUtil.Range(12345, 1, 1000000, phase);
        return sum;
    }
}
