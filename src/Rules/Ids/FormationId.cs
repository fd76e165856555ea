namespace ROzuredura;

/// <summary>How a team can stand: the first number tells for how many dragons.</summary>
public static class FormationId
{
    public const string Formation0 = "Formation0";
    public const string Formation1_0 = "Formation1_0";
    public const string Formation2_0 = "Formation2_0";
    public const string Formation3_0 = "Formation3_0";
    public const string Formation3_1 = "Formation3_1";
    public const string Formation3_2 = "Formation3_2";
    public const string Formation3_3 = "Formation3_3";
    public const string Formation4_0 = "Formation4_0";
    public const string Formation5_0 = "Formation5_0";
    public const string Formation6_0 = "Formation6_0";
}
