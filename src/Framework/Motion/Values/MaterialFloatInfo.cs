/*
 * Blends two numbers linearly for Set in the base class, which writes the result to the listed
 * materials.
 */
namespace ROzuredura;

public sealed class MaterialFloatInfo : MaterialInfo<float>
{
    protected override float Lerp(float p_Part) => float.Lerp(start, end, p_Part);
}
