using System.Text.RegularExpressions;

namespace ROzuredura;

/// <summary>
/// A Korean particle follows the sound before it, which a placeholder hides. So a text names both,
/// "{0}이(가) 모자라요", and whoever fills it in keeps the one that fits.
/// </summary>
public static partial class KoreanParticles
{
    private const int Rieul = 8, OtherConsonant = 1;

    public static string Choose(string p_Text) => p_Text.Contains('(', StringComparison.Ordinal)
        ? Pairs().Replace(p_Text, static found => found.Groups["sound"].Value + found.Groups["between"].Value + Choose(found))
        : p_Text;

    private static string Choose(Match p_Found)
    {
        int final = Get_Final(p_Found.Groups["sound"].Value[0]);
        string afterConsonant = p_Found.Groups["closed"].Value;
        return final == 0 || (final == Rieul && afterConsonant == "으로") ? p_Found.Groups["open"].Value : afterConsonant;
    }

    /// <summary>The consonant that ends a syllable, by its place among the 28 that Unicode counts; 0 for none.</summary>
    private static int Get_Final(char p_Sound) => p_Sound switch
    {
        >= '가' and <= '힣' => (p_Sound - '가') % 28,
        '1' or '7' or '8' or 'l' or 'L' => Rieul,
        '0' or '3' or '6' or 'm' or 'M' or 'n' or 'N' => OtherConsonant,
        _ => 0,
    };

    [GeneratedRegex("""(?<sound>[\p{L}\p{N}])(?<between>[^\p{L}\p{N}\s]*)(?<closed>은|이|을|과|으로|이에요)\((?<open>는|가|를|와|로|예요)\)""")]
    private static partial Regex Pairs();
}
