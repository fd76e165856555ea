/*
 * Builds display lines for stat changes, each with a name, two values and a format for each value.
 * The PairStat overload walks the stat types and leaves scaling and formats to the single-stat
 * overload.
 */
namespace ROzuredura;

/// <summary>A line on a screen that tells how one stat changes.</summary>
public class Ability
{
    public string abilityName = "Damage";
    public float value1 = 10;
    public float value2 = 5;
    public string format1 = "{0}";
    public string format2 = "{0}";

    public Ability() { }

    public Ability(string p_AbilityName, float p_Value1, float p_Value2)
    {
        abilityName = p_AbilityName;
        value1 = p_Value1;
        value2 = p_Value2;
    }

    /// <summary>One line for each stat that the bonus touches.</summary>
    public static List<Ability> Create(Table p_Table, PairStat p_PairStat)
    {
        List<Ability> abilities = [];
        // Length is the exclusive end, so it must stay behind the real stats in the enum.
        for (var type = StatType.Damage; type < StatType.Length; type++)
        {
            float multiple = p_PairStat.multipleStat.Get_Value(type), add = p_PairStat.addStat.Get_Value(type);
            // One non-zero value is enough for a line, which then carries both.
            if (multiple != 0 || add != 0) abilities.Add(Create(p_Table, type, multiple, add));
        }
        return abilities;
    }

    /// <summary>
    /// The enum's order decides the scaling. Up to Hp, a multiple of 0.25 and an addition of 1200
    /// read as 25% and 1,200; above Hp the addition is the fraction, so 0.05 reads as +5%. A type
    /// outside the range gets the field defaults.
    /// </summary>
    public static Ability Create(Table p_Table, StatType p_StatType, float p_MultipleValue, float p_AddValue) => p_StatType switch
    {
        >= StatType.Damage and <= StatType.Hp =>
            new(p_StatType.GetLocalizedName(p_Table), p_MultipleValue * 100, p_AddValue) { format1 = "{0:#,0.##}%", format2 = "{0:n0}" },
        > StatType.Hp and < StatType.Length =>
            new(p_StatType.GetLocalizedName(p_Table), p_MultipleValue, p_AddValue * 100) { format2 = "+{0:#,0.##}%" },
        _ => new(),
    };

    /// <summary>
    /// A shallow copy is enough for strings and floats: changing a field of the copy leaves the
    /// source as it was.
    /// </summary>
    public Ability Clone() => (Ability)MemberwiseClone();
}
