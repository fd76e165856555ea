namespace ROzuredura;

public static class ColorExtension
{
    public static Color ConvertToColor(byte p_r, byte p_g, byte p_b, byte p_a) => new(p_r / 255f, p_g / 255f, p_b / 255f, p_a / 255f);

    /// <summary>Red, green, blue and alpha, two digits each, as colour tags in texts want them.</summary>
    public static string ToHex(this Color p_Color) => $"{Byte(p_Color.R):X2}{Byte(p_Color.G):X2}{Byte(p_Color.B):X2}{Byte(p_Color.A):X2}";

    private static byte Byte(float p_Part) => (byte)(Math.Clamp(p_Part, 0, 1) * 255 + 0.5f);
}
