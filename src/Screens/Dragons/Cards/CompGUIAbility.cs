/*
 * Shows one stat as a name and up to two values. Set copies an Ability into the fields and Refresh
 * writes the fields to the texts, so Refresh has to follow Set.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A stat and how much it changes: by a share, by an amount, or by both.</summary>
public sealed class CompGUIAbility : Component
{
    public Text? abilityNameText, currentValue1Text, currentOperText, currentValue2Text;
    public string abilityName = "Damage";
    public float value1 = 10, value2 = 5;
    public string value1Format = "{0:f2}%", value2Format = "{0:n0}";

    public void Set(Ability p_Ability) =>
        (abilityName, value1, value2, value1Format, value2Format) = (
            p_Ability.abilityName, p_Ability.value1, p_Ability.value2, p_Ability.format1, p_Ability.format2);

    public void Refresh()
    {
        abilityNameText?.text = abilityName;
        Show(currentValue1Text, value1Format, value1);
        // The middle text appears only between two values. 10 and 0 leave just the first one, with
        // two decimals and a percent sign in the default format.
        currentOperText?.Node.SetActive(value1 != 0 && value2 != 0);
        Show(currentValue2Text, value2Format, value2);
    }

    private static void Show(Text? p_Text, string p_Format, float p_Value)
    {
        p_Text?.Node.SetActive(p_Value != 0);
        p_Text?.text = string.Format(CultureInfo.CurrentCulture, p_Format, p_Value);
    }
}
