namespace ROzuredura.Server;

/// <summary>
/// Where somebody stands who has played for some days. Players were measured (content/server/progress.tsv), so that whoever plays
/// well keeps up with the others.
/// </summary>
/// <param name="Strength">Of his six best dragons together.</param>
/// <param name="Duel">What they deal in a duel.</param>
internal readonly record struct Progress(double Days, double Stage, double Strength, double Duel)
{
    private static readonly Progress[] Measured =
    [
        .. ServerSheet.Get_Rows("progress")
            .Select(static row => new Progress(row.Int("Day"), row.Int("Stage"), row.Long("Strength"), row.Long("Duel"))),
    ];

    /// <summary>Of somebody whose best dragons are that strong.</summary>
    public static Progress With(double p_Strength)
    {
        int next = Array.FindIndex(Measured, step => step.Strength > p_Strength);
        if (next <= 0) return Measured[next < 0 ? ^1 : 0];
        (Progress from, Progress to) = (Measured[next - 1], Measured[next]);
        return After(from.Days + (to.Days - from.Days) * Math.Log(p_Strength / from.Strength) / Math.Log(to.Strength / from.Strength));
    }

    public static Progress After(double p_Days)
    {
        int next = Array.FindIndex(Measured, step => step.Days > p_Days);
        if (next < 0) return Measured[^1];
        (Progress from, Progress to) = (Measured[next - 1], Measured[next]);
        double part = (p_Days - from.Days) / (to.Days - from.Days);
        return new(p_Days, from.Stage + (to.Stage - from.Stage) * part, Grow(from.Strength, to.Strength), Grow(from.Duel, to.Duel));

        double Grow(double p_From, double p_To) => Math.Max(1, p_From) * Math.Pow(p_To / Math.Max(1, p_From), part);
    }
}
