namespace ROzuredura;

/// <summary>Copies of lists of numbers. None stays none.</summary>
public static class Helper
{
    public static int[]? IntArrayCopy(int[]? source) => source?.ToArray();

    public static float[]? FloatArrayCopy(float[]? source) => source?.ToArray();
}
