/*
 * Compares version texts component by component as numbers, and finds the highest in a list by
 * running that comparison against the best so far. Texts with different numbers of components
 * cannot be compared, which gives null for a pair and an empty text for a list.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Dotted version texts.</summary>
public static class Version
{
    /// <summary>No answer when the numbers of components differ.</summary>
    public static bool? IsEqualOrHigher(string p_String1, string p_String2)
    {
        string[] components1 = p_String1.Split('.'), components2 = p_String2.Split('.');
        if (components1.Length != components2.Length)
        {
            RulesLog.Error($"비교하는 버젼의 형식이 다릅니다. {p_String1} {p_String2}");
            return null;
        }
        for (int i = 0; i < components1.Length; i++)
        {
            // Numbers, not text, decide: 1.10 is above 1.9. A component that is no integer makes
            // Parse throw.
            int order = Parse(components1[i]).CompareTo(Parse(components2[i]));
            // The first difference from the left settles it.
            if (order != 0) return order > 0;
        }
        return true;
    }

    public static string Get_HighestVersion(List<string> p_VersionStr_List)
    {
        if (p_VersionStr_List.Count == 0)
        {
            RulesLog.Error("갯수가 0!");
            return "";
        }
        string highest = p_VersionStr_List[0];
        foreach (string version in p_VersionStr_List.Skip(1))
        {
            // An equal version counts as true, so of 1.0 and 1.00 the later in the list is
            // returned.
            switch (IsEqualOrHigher(version, highest))
            {
                case true:
                    highest = version;
                    break;
                case null:
                    RulesLog.Error("비교에러");
                    // One text of another length ends the whole search.
                    return "";
            }
        }
        return highest;
    }

    private static int Parse(string p_Component) => int.Parse(p_Component, CultureInfo.InvariantCulture);
}
