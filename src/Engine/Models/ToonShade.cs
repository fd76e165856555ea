/*
 * Computes a pixel's colour on the processor in two independent steps. ColorOf picks the unlit
 * colour for a paint from the model's look, and Apply lights such a colour with sun, shade, sky,
 * rim and highlight. Both are pure functions without shared state, and their results are not
 * clamped to 1.
 */
using System.Numerics;

namespace ROzuredura.Engine.Models;

/// <summary>The light of Light.glsl for pictures that the processor paints. The eye looks along z.</summary>
internal static class ToonShade
{
    public static Vector3 Apply(Vector3 normal, Vector3 color, WorldLight light, float glow)
    {
        float facing = Vector3.Dot(normal, light.Sun);
        // Two narrow ramps make three flat bands: 0 in shade, 0.62 in half light, 1 in full sun. A
        // facing of 0.3 gives 0.62.
        float lit = Step(-0.08f, 0.06f, facing) * 0.62f + Step(0.50f, 0.62f, facing) * 0.38f;
        Vector3 shaded = Vector3.Lerp(color * color * light.Shade.Rgb + color * new Vector3(0.20f, 0.17f, 0.33f), color * light.SunColor.Rgb, lit);
        shaded += color * light.Sky.Rgb * (Math.Max(0, normal.Y) * 0.35f);
        // A normal z of -1 faces the eye. The rim starts where z rises above -0.40 and fades out
        // on surfaces that point down.
        float rim = Step(0.60f, 0.74f, 1 + Math.Min(0, normal.Z)) * Step(-0.25f, 0.45f, normal.Y);
        shaded += Vector3.Lerp(new(1, 0.93f, 0.78f), color, 0.35f) * (rim * 0.62f);
        shaded += new Vector3(Step(0.955f, 0.975f, Vector3.Dot(normal, Vector3.Normalize(light.Sun - Vector3.UnitZ))) * 0.28f);
        return Vector3.Lerp(shaded, color * 1.5f, glow);
    }

    /// <param name="tone">How much of the belly's colour is mixed in, as in Figure.vert.</param>
    public static Vector3 ColorOf(Paint paint, ModelLook look, float tone)
    {
        Vector3 accent = look.Accent.Rgb;
        // Body switches colour at a hard edge where other paints blend, and Iris uses the tone as
        // its own gradient from dark to bright.
        return paint switch
        {
            Paint.Body => tone > 0.39f ? look.Belly.Rgb : look.Body.Rgb,
            Paint.Iris => Vector3.Lerp(accent * accent * 0.35f + new Vector3(0.05f, 0.02f, 0.08f), accent * 1.1f + new Vector3(0.22f), tone),
            _ => Vector3.Lerp(Plain(paint, look), look.Belly.Rgb, tone),
        };
    }

    /// <summary>
    /// Metal has no case of its own and takes the golden default.
    /// </summary>
    private static Vector3 Plain(Paint paint, ModelLook look) => paint switch
    {
        Paint.Belly => look.Belly.Rgb,
        Paint.Accent => look.Accent.Rgb,
        Paint.Bone => new(0.98f, 0.90f, 0.72f),
        Paint.Dark => new(0.13f, 0.09f, 0.17f),
        Paint.White => Vector3.One,
        Paint.Blush => Vector3.Lerp(look.Body.Rgb, new(1, 0.42f, 0.46f), 0.65f),
        Paint.Mouth => new(0.50f, 0.13f, 0.22f),
        Paint.Shell => new(0.99f, 0.96f, 0.90f),
        Paint.Skin => new(1, 0.87f, 0.76f),
        _ => new(0.96f, 0.78f, 0.42f),
    };

    /// <summary>
    /// Eases from 0 to 1 between two bounds that must differ, as their distance divides.
    /// </summary>
    private static float Step(float from, float to, float at)
    {
        float t = Math.Clamp((at - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
