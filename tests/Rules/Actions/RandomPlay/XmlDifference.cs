/*
 * Tells a failing test where two XML texts part, by walking both trees together, child by child in
 * order, and going down into the first pair that is not equal.
 */
using System.Xml.Linq;

namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

internal static class XmlDifference
{
    /// <summary>The way to the first element that differs, with both values. Entries of dictionaries are told by their keys.</summary>
    public static string? Find(string p_A, string p_B) => p_A == p_B ? null : Find(XElement.Parse(p_A), XElement.Parse(p_B), "");

    /// <summary>
    /// For gold of 5 against 7 inside a player element the answer is "/player/gold : 5 / 7".
    /// Children are matched by position, so a changed order counts as a difference.
    /// </summary>
    private static string Find(XElement p_A, XElement p_B, string p_Path)
    {
        string path = $"{p_Path}/{Name(p_A)}";
        XElement[] a = [.. p_A.Elements()], b = [.. p_B.Elements()];
        for (int i = 0; i < Math.Min(a.Length, b.Length); i++)
            if (!XNode.DeepEquals(a[i], b[i])) return a[i].Name == b[i].Name ? Find(a[i], b[i], path) : $"{path} : {Name(a[i])} / {Name(b[i])}";
        return a.Length == b.Length
            ? $"{path} : {p_A.Value} / {p_B.Value}"
            : $"{path} : {a.Length} / {b.Length} elements, {Name(a.Concat(b).ElementAt(Math.Min(a.Length, b.Length)))}";
    }

    private static string Name(XElement p_Element) =>
        p_Element.Name.LocalName == "i" && p_Element.Element("k") is { } key ? key.Value : p_Element.Name.LocalName;
}
