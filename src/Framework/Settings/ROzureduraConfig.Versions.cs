/*
 * Checks the configured languages on load and raises the version numbers kept in the
 * configuration. Both VersionUp methods hand their field to one helper, which returns the raised
 * text or, after logging the complaint, the old one.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>For whoever prepares a build.</summary>
public sealed partial class ROzureduraConfig
{
    /// <summary>What <see cref="Set_Language_To_PlayerPrefs"/> chooses.</summary>
    public string _language = "Korean";

    /// <summary>Empty when there is no such server.</summary>
    public string ServerURLName => _serverURLIndex < serverUrlList.Count ? serverUrlList[_serverURLIndex].name : "";

    protected override void OnLoad()
    {
        if (Stage.Current.App.IsEditor && IsErrorLanguageType()) RulesLog.Error("Language코드가 잘못되었습니다!");
    }

    /// <summary>A misspelt language would never be anybody's.</summary>
    public bool IsErrorLanguageType() => !supportLanguages_For_TableCreation.TrueForAll(App.IsLanguage);

    /// <summary>
    /// Also empties the cached language through Set_Language, so the next read of Language takes
    /// the new choice.
    /// </summary>
    public void Set_Language_To_PlayerPrefs() => Set_Language(_language);

    public void VersionUp_TableVersion() => tableVersion = VersionUp(tableVersion, 2, "JWWW : Format of TableVersion must be X.X");

    public void VersionUp_ClientVersion() => clientVersion = VersionUp(clientVersion, 3, "JWWW : Format of clientVersion must be X.X.X");

    private static string VersionUp(string p_Version, int p_PartCount, string p_Complaint)
    {
        string[] parts = p_Version.Split('.');
        // Only the last part must be a number, of digits alone: no sign, no spaces.
        if (parts.Length != p_PartCount || !int.TryParse(parts[^1], NumberStyles.None, CultureInfo.InvariantCulture, out int last))
        {
            RulesLog.Error(p_Complaint);
            return p_Version;
        }
        // Nothing carries over to the part before: 1.9 becomes 1.10, not 2.0.
        parts[^1] = (last + 1).ToString(CultureInfo.InvariantCulture);
        return string.Join('.', parts);
    }
}
