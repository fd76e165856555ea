/*
 * Translates server codes and language names into the platform's ids through fixed tables, where
 * unknown input falls back to "KR" or "en".
 */
namespace ROzuredura;

/// <summary>The platform's names for what the game calls otherwise.</summary>
public static class DozaUtil
{
    public static string GetDozaServerId(string p_ServerCode, MarketPlatformType p_MarketPlatformType)
    {
        // Upper-casing first makes the match ignore case.
        string id = p_ServerCode.ToUpperInvariant() switch { "TAIWAN" => "TW", "ASIA" => "SEA", "AMERICA" => "US", "EUROPE" => "EU", _ => "KR" };
        // Apple has ids of its own: "asia" gives "SEA-2" there and "SEA" elsewhere.
        return p_MarketPlatformType == MarketPlatformType.Apple ? $"{id}-2" : id;
    }

    /// <summary>
    /// The match is exact, so "german" in lower case gives "en".
    /// </summary>
    public static string GetDozaLanguageId(string p_LanguageName) => p_LanguageName switch
    {
        "German" => "de",
        "ChineseSimplified" => "zh-hans",
        "Thai" => "th",
        "ChineseTraditional" => "zh-hant",
        "French" => "fr",
        "Korean" => "ko",
        "Spanish" => "es",
        "Portuguese" => "pt",
        _ => "en",
    };
}
