/*
 * Raises the last number of a dotted version by one, for a table version of two parts or a client
 * version of three.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>For whoever prepares a build.</summary>
public sealed partial class ROzureduraConfig
{
    public void VersionUp_TableVersion() => tableVersion = VersionUp(tableVersion, 2, "JWWW : Format of TableVersion must be X.X");

    public void VersionUp_ClientVersion() => clientVersion = VersionUp(clientVersion, 3, "JWWW : Format of clientVersion must be X.X.X");

    private static string VersionUp(string p_Version, int p_PartCount, string p_Complaint)
    {
        string[] parts = p_Version.Split('.');
        // NumberStyles.None accepts digits alone, so a sign or a space in the last part is
        // refused. The earlier parts are not checked.
        if (parts.Length != p_PartCount || !int.TryParse(parts[^1], NumberStyles.None, CultureInfo.InvariantCulture, out int last))
        {
            // The old version is returned after the complaint, so the caller's assignment changes
            // nothing.
            RulesLog.Error(p_Complaint);
            return p_Version;
        }
        // Nothing carries over into the part before: "1.9" becomes "1.10".
        parts[^1] = (last + 1).ToString(CultureInfo.InvariantCulture);
        return string.Join('.', parts);
    }
}
