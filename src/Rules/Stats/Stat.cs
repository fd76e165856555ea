/*
 * Stores the values in one array indexed by StatType, and the named properties are views on its
 * slots. The order of the enum is therefore the layout of the array. Instances can be changed
 * after creation, so code that needs its own values takes a copy through the copy constructor.
 */
namespace ROzuredura;

/// <summary>The battle numbers of a fighter: three absolute amounts, then five fractions.</summary>
public partial class Stat
{
    public Stat() { }

    /// <summary>
    /// The values go into this object's own array, so the two stats do not share storage. The
    /// lengths match because the setter of statArray enforces them.
    /// </summary>
    public Stat(Stat p_Stat) => p_Stat.statArray.CopyTo(statArray, 0);

    public Stat(float p_Value) => Set_AllValue(p_Value);

    /// <summary>
    /// A new object is made on each read, so changing the result cannot spoil a shared constant.
    /// </summary>
    public static Stat Zero => new();
    public static Stat One => new(1);

    /// <summary>One value for each <see cref="StatType"/>.</summary>
    public float[] statArray
    {
        get;
        // The given array is kept as it is, not copied, so later changes to it show up here. A
        // wrong length throws before the old array is replaced.
        set => field = value.Length == (int)StatType.Length
            ? value
            : throw new ArgumentException($"A stat has {(int)StatType.Length} values, not {value.Length}.");
    } = new float[(int)StatType.Length];

    public float DamagePerSec { get => Get_Value(StatType.Damage); set => Set_Value(StatType.Damage, value); }
    public float Defense { get => Get_Value(StatType.Defense); set => Set_Value(StatType.Defense, value); }
    public float MaxHp { get => Get_Value(StatType.Hp); set => Set_Value(StatType.Hp, value); }
    public float CriticalChance { get => Get_Value(StatType.CriticalChance); set => Set_Value(StatType.CriticalChance, value); }
    public float CriticalDamage { get => Get_Value(StatType.CriticalDamage); set => Set_Value(StatType.CriticalDamage, value); }
    /// <summary>
    /// The property and its slot differ in name: IgnoreDefense is StatType.IgnoreArmor, just as
    /// DamagePerSec is StatType.Damage.
    /// </summary>
    public float IgnoreDefense { get => Get_Value(StatType.IgnoreArmor); set => Set_Value(StatType.IgnoreArmor, value); }
    public float IgnoreDamage { get => Get_Value(StatType.IgnoreDamage); set => Set_Value(StatType.IgnoreDamage, value); }
    public float ReinforceAttribute { get => Get_Value(StatType.ReinforceAttribute); set => Set_Value(StatType.ReinforceAttribute, value); }

    /// <summary>
    /// StatType.Length is not a slot, and passing it throws IndexOutOfRangeException.
    /// </summary>
    public float Get_Value(StatType p_StatType) => statArray[(int)p_StatType];

    public void Set_Value(StatType p_StatType, float p_Value) => statArray[(int)p_StatType] = p_Value;

    public void Add_Value(StatType p_StatType, float p_Value) => statArray[(int)p_StatType] += p_Value;

    public void Set_AllValue(float p_Value) => Array.Fill(statArray, p_Value);
}
