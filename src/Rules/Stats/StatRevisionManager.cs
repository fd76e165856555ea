namespace ROzuredura;

/// <summary>Flattens the five fractions of a stat before it enters a fight, so that no bonus grows without end.</summary>
public class StatRevisionManager
{
    public Revision criticalChanceRevision = new();
    public Revision criticalDamageRevision = new();
    public Revision ignoreArmorRevision = new();
    public Revision ignoreDamageRevison = new();
    public Revision reinforceAttributeRevison = new();

    private static readonly HostStatic<StatRevisionManager> _instance = new(static () => new());

    /// <summary>Until the game sets its own, every value stays as it is.</summary>
    public static StatRevisionManager Instance { get => _instance.Value; set => _instance.Value = value; }

    public Stat ToRevisionStat(Stat p_Stat) => new(p_Stat)
    {
        CriticalChance = criticalChanceRevision.ToRevisionValue(p_Stat.CriticalChance),
        CriticalDamage = criticalDamageRevision.ToRevisionValue(p_Stat.CriticalDamage),
        IgnoreDefense = ignoreArmorRevision.ToRevisionValue(p_Stat.IgnoreDefense),
        IgnoreDamage = ignoreDamageRevison.ToRevisionValue(p_Stat.IgnoreDamage),
        ReinforceAttribute = reinforceAttributeRevison.ToRevisionValue(p_Stat.ReinforceAttribute),
    };

    /// <summary>A curve of bands, each with its own slope, and the slope of all that lies above them.</summary>
    public struct Revision()
    {
        public Item[] itemArray = [new(1, 1)];
        public float restRatio = 1;

        public readonly float ToRevisionValue(float p_Value)
        {
            float sum = 0;
            foreach (Item item in itemArray)
            {
                if (p_Value <= item.range) return sum + p_Value * item.ratio;
                sum += item.range * item.ratio;
                p_Value -= item.range;
            }
            return sum + p_Value * restRatio;
        }
    }

    public record struct Item(float range, float ratio);
}
