namespace ROzuredura.Engine;

/// <summary>Leaves quiet sound alone and bends loud sound below a ceiling, where the groups still fit together.</summary>
internal static class Loudness
{
    private const float Knee = 0.4f, Ceiling = 0.75f;

    public static void Soften(Span<float> values)
    {
        foreach (ref float value in values)
        {
            float over = MathF.Abs(value) - Knee;
            if (over > 0) value = MathF.CopySign(Knee + (Ceiling - Knee) * MathF.Tanh(over / (Ceiling - Knee)), value);
        }
    }
}
