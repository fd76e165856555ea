/*
 * Sets a model's flash anew from the normalized time, so that it fades quickly at first.
 */
namespace ROzuredura;

/// <summary>Lights a figure up for a moment.</summary>
public sealed class ModelFlash : JTransNormalTime
{
    public required Model model;
    public float strength = 0.85f;

    public ModelFlash() => duration = 0.16f;

    /// <summary>
    /// Halfway through, 0.85 * 0.5 * 0.5 leaves about 0.21.
    /// </summary>
    protected override void DoUpdate_Main(float p_NormalizedTime) => model.Flash = strength * (1 - p_NormalizedTime) * (1 - p_NormalizedTime);
}
