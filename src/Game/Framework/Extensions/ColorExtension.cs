/*
 * Scales byte channels from 0..255 to 0..1, so 51 becomes 0.2.
 */
namespace ROzuredura;

public static class ColorExtension
{
    public static Color ConvertToColor(byte p_r, byte p_g, byte p_b, byte p_a) => new(p_r / 255f, p_g / 255f, p_b / 255f, p_a / 255f);
}
