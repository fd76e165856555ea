using System.Globalization;

namespace ROzuredura;

/// <summary>
/// How client and game server pack an exchange: the envelope with the local phrase,
/// the body with the session's, and both with hashes of their own.
/// </summary>
public static class EnvelopeCode
{
    public static string Encode(string p_Text) => EncodeUtil.Encode(p_Text, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true);

    public static string Decode(string p_Encoded) =>
        EncodeUtil.Decode(p_Encoded, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true);

    public static bool IsReadable(string p_Encoded)
    {
        EncodeUtil.Decode(p_Encoded, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true, out string error);
        return error.Length == 0;
    }

    public static string Encode_Body(string p_Text, string p_SessionKeyHash, int p_SerialNumber) =>
        EncodeUtil.Encode(p_Text, p_SessionKeyHash, p_SerialNumber, true);

    public static string Decode_Body(string p_Encoded, string p_SessionKeyHash, int p_SerialNumber) =>
        EncodeUtil.Decode(p_Encoded, p_SessionKeyHash, p_SerialNumber, true);

    public static string Hash(string p_Text) => EncodeUtil.Hash(p_Text + EncodeUtil.Settings.integritySalt);

    /// <summary>By this a device and the game server know that its player is a tester.</summary>
    public static string Get_TestString(long p_DozaPlayerId) => EncodeUtil.Hash(string.Create(CultureInfo.InvariantCulture, $"{p_DozaPlayerId}T"));

    public static string Hash(int p_Length) => Hash(p_Length.ToString(CultureInfo.InvariantCulture));
}
