namespace ROzuredura;

/// <summary>Where the strong dragons stand: evenly across the road, in two ranks if they are many.</summary>
internal static class StrongRanks
{
    private const int MostAbreast = 4;
    private const float FrontZ = -0.6f, Depth = 2.3f, MostApart = 2.35f, Breadth = 6.3f;

    /// <summary>In a broad window there would be more room, but beside the road things stand that go by.</summary>
    private const float Road = 7.2f;

    /// <summary>What the wings of one who is seen twice as large take from it.</summary>
    private const float Wings = 1.5f;

    /// <summary>Two look at each other, and their heads need room.</summary>
    private const float OfTwo = 1.2f;

    /// <summary>
    /// Four have no room for their heads beside each other, so the outer two step back, and the others look through between them: far, where no
    /// second rank is in the way.
    /// </summary>
    private const float StepBack = 1.2f, FreeStepBack = 2;

    /// <summary>In parts of the way between two. Nobody stands exactly behind another: each looks through a gap.</summary>
    private const float Gap = 0.25f;

    /// <summary>With so many dragons the field is full. The fewer there are, the nearer they come to the player.</summary>
    private const int FullField = 16;
    private const float Nearer = 2;

    /// <summary>How many of them stand in the first rank.</summary>
    public static int FrontOf(int p_Count) => p_Count <= MostAbreast ? p_Count : p_Count / 2;

    /// <summary>The middle is a little ahead of the wings. Who is seen larger needs more room.</summary>
    public static Vector3 Place_Of(int p_Index, int p_Count, int p_TeamCount, float p_Stature)
    {
        float nearer = Nearer * Math.Max(0, 1 - p_TeamCount / (float)FullField);
        int front = FrontOf(p_Count), rank = p_Index < front ? 0 : 1, abreast = rank == 0 ? front : p_Count - front;
        float breadth = BattleField.Breadth, room = Math.Min(Road, Breadth * breadth * breadth - Wings * (p_Stature - 1));
        float aside = front * 2 == p_Count ? (rank * 2 - 1) * Gap : 0;
        float apart = Math.Min(
            MostApart * Math.Max(p_Stature, breadth) * (p_Count == 2 ? OfTwo : 1), room / Math.Max(1, abreast - 1 + 2 * Math.Abs(aside)));
        int place = p_Index - rank * front;
        float x = (place - (abreast - 1) / 2f + aside) * apart;
        bool stepsBack = abreast == MostAbreast && place is 0 or MostAbreast - 1;
        float back = !stepsBack ? 0 : p_Count == MostAbreast ? FreeStepBack : StepBack;
        return new(x, 0, FrontZ - nearer - rank * Depth - back - MathF.Abs(x) * 0.14f);
    }
}
