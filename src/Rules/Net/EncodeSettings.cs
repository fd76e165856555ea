using System.Security.Cryptography;

namespace ROzuredura;

/// <summary>
/// The phrases and salts behind <see cref="EncodeUtil"/>. Every installation makes
/// its own at its first start and shares them with its game server.
/// </summary>
public sealed class EncodeSettings
{
    private const string Lower = "abcdefghijklmnopqrstuvwxyz", Upper = "ABCDEFGHIJKLMNOPQRSTUVWXYZ", Digits = "0123456789", UpperHex = "0123456789ABCDEF";

    /// <summary>With <see cref="localPhase"/>: envelopes, headers, stored settings and local files.</summary>
    public string localPassword = "";
    public int localPhase;

    /// <summary>Stands in for the session key until the log-in is answered.</summary>
    public string preLoginSessionKeyHash = "";

    /// <summary>With the table version in place of {0} and <see cref="tablePhase"/>: game tables and texts.</summary>
    public string tablePasswordFormat = "";
    public int tablePhase;

    public string keyFiller = "";
    public byte[] ivMask = [];
    public byte[] keyMask = [];
    public string hashSuffix = "";
    public string integritySalt = "";

    public static EncodeSettings Create() => new()
    {
        localPassword = RandomNumberGenerator.GetString(Lower, 7),
        localPhase = RandomNumberGenerator.GetInt32(1, 100),
        preLoginSessionKeyHash = RandomNumberGenerator.GetString(Lower, 5) + RandomNumberGenerator.GetString(Upper, 1) + RandomNumberGenerator.GetString(Lower, 5),
        tablePasswordFormat = RandomNumberGenerator.GetString(Lower, 6) + "{0}" + RandomNumberGenerator.GetString(Lower, 6),
        tablePhase = RandomNumberGenerator.GetInt32(1, 100),
        keyFiller = RandomNumberGenerator.GetString(Digits, Rijndael256.BlockSize),
        ivMask = RandomNumberGenerator.GetBytes(Rijndael256.BlockSize),
        keyMask = RandomNumberGenerator.GetBytes(Rijndael256.KeySize),
        hashSuffix = RandomNumberGenerator.GetString(Upper, 11),
        integritySalt = RandomNumberGenerator.GetString(UpperHex, 8),
    };

    /// <summary>
    /// None, with the reason, when the text holds no complete settings. New ones would
    /// make everything stored unreadable, so that is for the caller to decide.
    /// </summary>
    public static EncodeSettings? Read(string p_Text, out string o_Error)
    {
        EncodeSettings? settings = XmlUtil.Deserialize<EncodeSettings>(p_Text, out o_Error);
        if (settings == null || settings.IsComplete()) return settings;
        o_Error = "The encoder settings are incomplete.";
        return null;
    }

    public string Write() => XmlUtil.Serialize(this, out _, p_Indent: true);

    private bool IsComplete() =>
        localPassword.Length > 0 && preLoginSessionKeyHash.Length > 0 && tablePasswordFormat.Contains("{0}", StringComparison.Ordinal)
        && keyFiller.Length >= Rijndael256.BlockSize && ivMask.Length == Rijndael256.BlockSize && keyMask.Length == Rijndael256.KeySize
        && hashSuffix.Length > 0 && integritySalt.Length > 0;
}
