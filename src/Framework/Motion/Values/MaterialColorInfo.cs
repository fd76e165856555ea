/*
 * Blends two colours for Set in the base class, which writes the result to the listed materials.
 */
namespace ROzuredura;

public sealed class MaterialColorInfo : MaterialInfo<Color>
{
    protected override Color Lerp(float p_Part) => Color.Lerp(start, end, p_Part);
}
