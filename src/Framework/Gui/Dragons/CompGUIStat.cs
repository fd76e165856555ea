using System.Globalization;

namespace ROzuredura;

public sealed class CompGUIStat : Component
{
    public StatType statType;
    public Text? statValueText;
    public int multiply = 1;
    public string format = "";

    /// <summary>As it was read last.</summary>
    public float Value { get; private set; }

    public void Set(Stat? p_Stat)
    {
        if (p_Stat == null) return;
        Value = p_Stat.Get_Value(statType);
        statValueText?.text = string.Format(CultureInfo.CurrentCulture, format, Value * multiply);
    }
}

/// <summary>A stat line by line, perhaps without those that it does not have.</summary>
public sealed class CompGUIStatGroup : Component
{
    public CompGUIStat[] compGUIStatArray = [];
    public bool hideZeroStat;

    public void Set(Stat p_Stat)
    {
        foreach (CompGUIStat line in compGUIStatArray)
        {
            line.Set(p_Stat);
            line.Node.SetActive(!hideZeroStat || line.Value != 0);
        }
    }
}
