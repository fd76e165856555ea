/*
 * Writes a bonus as a name, a current pair and a next pair, and hides the values that are zero.
 * The owner sets the fields and then calls Refresh; text components that were not set are skipped.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A line that tells what a bonus is now and what it will be: a share, an amount, or both.</summary>
public sealed class CompGUIGrowPairValue : Component
{
    public Text? nameText, currentValue1Text, currentOperText, currentValue2Text, symbolText, nextValue1Text, nextOperText, nextValue2Text;
    public string valueName = "";
    public float currentValue1 = 10, currentValue2 = 1, nextValue1 = 20, nextValue2 = 2;
    public string value1Format = "{0:f2}%", value2Format = "{0:n0}";

    public void Refresh()
    {
        nameText?.text = valueName;
        Show(currentValue1Text, value1Format, currentValue1);
        Show(currentValue2Text, value2Format, currentValue2);
        Show(nextValue1Text, value1Format, nextValue1);
        Show(nextValue2Text, value2Format, nextValue2);
        // A plus needs a value on both sides: 0 and 3 read as 3 alone.
        currentOperText?.Node.SetActive(currentValue1 != 0 && currentValue2 != 0);
        nextOperText?.Node.SetActive(nextValue1 != 0 && nextValue2 != 0);
        // The arrow needs something before and after it, so a bonus without a next value shows
        // none.
        symbolText?.Node.SetActive((nextValue1 != 0 || nextValue2 != 0) && (currentValue1 != 0 || currentValue2 != 0));
    }

    private static void Show(Text? p_Text, string p_Format, float p_Value)
    {
        // A hidden text keeps its former words until its value is no longer 0.
        p_Text?.Node.SetActive(p_Value != 0);
        if (p_Value != 0) p_Text?.text = string.Format(CultureInfo.CurrentCulture, p_Format, p_Value);
    }
}
