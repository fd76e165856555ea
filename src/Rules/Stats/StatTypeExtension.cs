/*
 * Finds a stat's display text under a key such as Str_Stat_Hp, and gives "" for Length and
 * undefined values.
 */
namespace ROzuredura;

public static class StatTypeExtension
{
    public static string GetLocalizedName(this StatType p_StatType, Table p_Table) =>
        p_StatType is >= StatType.Damage and < StatType.Length ? p_Table.Get_String($"Str_Stat_{p_StatType}") : "";
}
