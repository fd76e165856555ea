/*
 * Reduces a culture to one English language name, and tells whether any neutral culture yields a
 * given name.
 */
using System.Globalization;

namespace ROzuredura.Engine;

internal static class SystemLanguages
{
    public static string NameOf(CultureInfo culture)
    {
        if (culture.TwoLetterISOLanguageName == "zh") return IsTraditional(culture) ? "ChineseTraditional" : "ChineseSimplified";
        // Climbs to the neutral parent: ko-KR becomes ko, then "Korean". Only the first word is
        // kept.
        CultureInfo language = culture;
        while (!language.IsNeutralCulture && !language.Parent.Equals(CultureInfo.InvariantCulture)) language = language.Parent;
        return language.Equals(CultureInfo.InvariantCulture) ? "English" : language.EnglishName.Split(' ')[0];
    }

    public static bool IsKnown(string name) => CultureInfo.GetCultures(CultureTypes.NeutralCultures).Any(culture => NameOf(culture) == name);

    /// <summary>
    /// Script or region decides: zh-TW counts without "Hant".
    /// </summary>
    private static bool IsTraditional(CultureInfo culture) =>
        culture.Name.Contains("Hant", StringComparison.Ordinal) || culture.Name is "zh-TW" or "zh-HK" or "zh-MO";
}
