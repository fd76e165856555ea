/*
 * Carries a flat part and a ratio part side by side. The operators treat the two parts separately
 * and return a new pair, so their operands stay as they were.
 */
namespace ROzuredura;

/// <summary>A bonus: base × (1 + <see cref="multipleStat"/>) + <see cref="addStat"/>. Several are summed first and applied once.</summary>
public class PairStat
{
    public Stat addStat;
    public Stat multipleStat;

    public PairStat()
        : this(new Stat(), new Stat()) { }

    /// <summary>
    /// Both stats are copied, so changing values in the copy does not reach the source.
    /// </summary>
    public PairStat(PairStat p_PairStat)
        : this(new Stat(p_PairStat.addStat), new Stat(p_PairStat.multipleStat)) { }

    private PairStat(Stat p_AddStat, Stat p_MultipleStat)
    {
        addStat = p_AddStat;
        multipleStat = p_MultipleStat;
    }

    /// <summary>
    /// Ratios are added, not compounded: 0.1 and 0.2 give 0.3, where compounding would give 0.32.
    /// </summary>
    public static PairStat operator +(PairStat p_A, PairStat p_B) => new(p_A.addStat + p_B.addStat, p_A.multipleStat + p_B.multipleStat);

    public static PairStat operator -(PairStat p_A, PairStat p_B) => new(p_A.addStat - p_B.addStat, p_A.multipleStat - p_B.multipleStat);

    public static PairStat operator *(PairStat p_PairStat, float p_Value) => new(p_PairStat.addStat * p_Value, p_PairStat.multipleStat * p_Value);
}
