/*
 * Finds the colours for a palette name, either from the fixed attributes or, for names made by
 * NameOf, from the look of the common dragon of that grade.
 */
namespace ROzuredura;

/// <summary>The colours and sparks of an attribute. Common dragons have colours of their own, grade by grade.</summary>
internal sealed record BattlePalette(string Name, Color Core, Color Light, Color Deep, string Spark, string Sound)
{
    private const string GradePrefix = "Grade";

    private static readonly BattlePalette[] _attributes =
    [
        new(AttributeId.Neutral, Color.Of(0xFFFBE8), Color.Of(0xC9A2FF), Color.Of(0x7A3CE0), "Spark", "Shot"),
        new(AttributeId.Fire, Color.Of(0xFFF6C0), Color.Of(0xFF9A3C), Color.Of(0xE2304A), "Ember", "Fire"),
        new(AttributeId.Water, Color.Of(0xF0FFFF), Color.Of(0x5AD0FF), Color.Of(0x2A5CE8), "Bubble", "Ice"),
        new(AttributeId.Tree, Color.Of(0xFBFFD0), Color.Of(0x9AE85A), Color.Of(0x1E9A5A), "Leaf", "Leaf"),
    ];

    public static string NameOf(int p_Grade) => $"{GradePrefix}{p_Grade}";

    public static BattlePalette Find(string p_Name)
    {
        // An unknown name falls back to the first entry, so Neutral has to stay at the front.
        if (!p_Name.StartsWith(GradePrefix, StringComparison.Ordinal))
            return Array.Find(_attributes, palette => palette.Name == p_Name) ?? _attributes[0];
        ModelLook look = ModelLook.FromName($"dragon_common_{p_Name[GradePrefix.Length..]}");
        (float most, float least) = (
            MathF.Max(look.Body.R, MathF.Max(look.Body.G, look.Body.B)), MathF.Min(look.Body.R, MathF.Min(look.Body.G, look.Body.B)));
        // A nearly white body would give no colour to see, so the accent takes its place.
        bool isPale = least > 0.8f;
        // Core, Spark and Sound stay those of Neutral. A body whose strongest channel is 0.5 goes
        // 0.25 of the way to white; from 0.75 up it stays as it is.
        return _attributes[0] with
        {
            Name = p_Name, Light = isPale ? look.Accent : Color.Lerp(look.Body, Color.White, Math.Max(0, 0.75f - most)),
            Deep = isPale ? Color.Lerp(look.Accent, Color.Of(0xC03A1E), 0.6f) : look.Accent
        };
    }
}
