/*
 * Writes the shot's name, its ratios and the damage before and after DamageManager's reckoning
 * into four text lines. Every setter goes through Write, which reports a missing text by its field
 * name and carries on.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Tells developers how a hit came to its damage.</summary>
public sealed partial class CompInGameGUIDamage : Component
{
    public Text? shotNameText, damageRatioText, damageText, realDamageText;

    public void Set_ShotName(string p_ShotName) => Write(shotNameText, nameof(shotNameText), p_ShotName);

    public void Set_DamageRatio(float p_DamageRatio, float p_DpsRatio) =>
        Write(damageRatioText, nameof(damageRatioText), $"{Format(p_DamageRatio)}/{Format(p_DpsRatio)}");

    public void Set_Damage(float p_Damage) => Write(damageText, nameof(damageText), Format(p_Damage));

    public void Set_RealDamage(float p_Damage) => Write(realDamageText, nameof(realDamageText), Format(p_Damage));

    /// <summary>
    /// Two decimals with a point, whatever the language of the device: 12.5 becomes 12.50.
    /// </summary>
    private static string Format(float p_Value) => p_Value.ToString("f2", CultureInfo.InvariantCulture);

    private static void Write(Text? p_Text, string p_Name, string p_Value)
    {
        if (p_Text != null) p_Text.text = p_Value;
        else RulesLog.Error($"{p_Name} is null");
    }
}
