namespace ROzuredura;

public static class Interpolation
{
    public static float Lerp(float p_ReturnMin, float p_ReturnMax, float p_NormalizedValue) =>
        (p_ReturnMax - p_ReturnMin) * p_NormalizedValue + p_ReturnMin;

    public static float Remap(float p_Value, float p_FromMin, float p_FromMax, float p_ToMin, float p_ToMax) =>
        p_FromMin == p_FromMax || p_ToMin == p_ToMax ? 0 : (p_Value - p_FromMin) / (p_FromMax - p_FromMin) * (p_ToMax - p_ToMin) + p_ToMin;

    /// <summary>In whole numbers all the way, so a value only leaves the lower end when it reaches the upper one.</summary>
    public static int Remap(int p_Value, int p_FromMin, int p_FromMax, int p_ToMin, int p_ToMax) =>
        p_FromMin == p_FromMax || p_ToMin == p_ToMax ? 0 : (p_Value - p_FromMin) / (p_FromMax - p_FromMin) * (p_ToMax - p_ToMin) + p_ToMin;
}
