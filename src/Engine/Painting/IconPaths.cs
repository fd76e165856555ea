/*
 * Reads single outlines from a large JSON resource without keeping its text as objects. The first
 * call to Has or Read builds an index from icon name to byte offset, and Read then starts a new
 * reader right at that offset.
 */
using System.Text.Json;
using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>The outlines of the icon set, all 512 units wide and high. A path is read when first asked for.</summary>
internal static class IconPaths
{
    private static readonly Lazy<Dictionary<string, int>> Places = new(FindPlaces);

    public static bool Has(string name) => Places.Value.ContainsKey(name);

    /// <summary>
    /// The name must be known, or the index throws; ask Has first.
    /// </summary>
    public static SKPath Read(string name)
    {
        var reader = new Utf8JsonReader(Resources.Read("Icons.json")[Places.Value[name]..], isFinalBlock: false, state: default);
        reader.Read();
        string body = reader.GetString()!;
        // The blank before d keeps attributes such as id from matching, and 4 skips the blank, d,
        // equals sign and quote. Only the first path of a body is taken.
        int start = body.IndexOf(" d=\"", StringComparison.Ordinal) + 4;
        return SKPath.ParseSvgPathData(body[start..body.IndexOf('"', start)]);
    }

    private static Dictionary<string, int> FindPlaces()
    {
        var places = new Dictionary<string, int>(4200, StringComparer.Ordinal);
        var reader = new Utf8JsonReader(Resources.Read("Icons.json"));
        while (reader.Read() && !(reader.TokenType == JsonTokenType.PropertyName && reader.ValueTextEquals("icons"u8))) { }
        reader.Read();
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            string name = reader.GetString()!;
            // Ends at the first closing brace, so an icon's entry must hold no nested object.
            while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
            {
                if (reader.TokenType != JsonTokenType.PropertyName || !reader.ValueTextEquals("body"u8)) continue;
                reader.Read();
                // This is the offset of the opening quote, where Read resumes.
                places[name] = (int)reader.TokenStartIndex;
            }
        }
        return places;
    }
}
