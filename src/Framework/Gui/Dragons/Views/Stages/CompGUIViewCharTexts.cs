/*
 * Views that write one number of a dragon into a text. Most redraw on the event for their number,
 * and Show reads it afresh from the record. The text fields may be unset: the assignment through
 * ?. is then skipped, and the value on its right is not even computed. The refund view takes its
 * dragon from a CompDataCharacter, and the taming view takes its numbers from the search.
 */
using System.Globalization;

namespace ROzuredura;

public sealed class CompGUIViewCharCount : CompGUIView<DataCharacter>, IDataEventCharacter_CountChanged
{
    public Text? countText;

    public void OnCharCountChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) => countText?.text = $"x{p_Data.count}";
}

/// <summary>The level that sets the price of the next lesson.</summary>
public sealed class CompGUIViewCharCostLevel : CompGUIView<DataCharacter>, IDataEventCharacter_LevelChanged
{
    public Text? countText;

    public void OnCharLevelChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) => countText?.text = p_Data.Get_CostLevel().ToString(CultureInfo.InvariantCulture);
}

/// <summary>The level whose stat it has.</summary>
public sealed class CompGUIViewCharStatLevel : CompGUIView<DataCharacter>, IDataEventCharacter_LevelChanged
{
    public Text? countText;

    public void OnCharLevelChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) => countText?.text = p_Data.Get_StatLevel().ToString(CultureInfo.InvariantCulture);
}

public sealed class CompGUIViewCharSkillTotalLevel : CompGUIView<DataCharacter>, IDataEventCharacter_SkillLevelUp
{
    public Text? skillTotalLevelText;

    /// <summary>Without one the number stands alone.</summary>
    public LocalizedFormatter? formatter;

    public void OnSkillLevelUp(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data)
    {
        int level = p_Data.Get_TotalSkillLevel();
        // The fallback groups digits by the current culture and has no decimals, so 1234 reads
        // 1,234 in English.
        skillTotalLevelText?.text = formatter?.LocalizedFormat(level) ?? $"{level:n0}";
    }
}

public sealed class CompGUIViewCharStat : CompGUIView<DataCharacter>, IDataEventCharacter_StatChanged
{
    public StatType statType;
    public Text? statValueText;
    /// <summary>
    /// Applied to the value before it is formatted: a value of 5 with a multiplier of 100 enters
    /// the format as 500.
    /// </summary>
    public int multiply = 1;
    /// <summary>
    /// Chooses between the book stat and the stat for the window, by way of Get_ShownStat.
    /// </summary>
    public bool isBookStat;
    /// <summary>
    /// A composite format whose {0} takes the multiplied value. It is read in the current culture,
    /// unlike the level texts above, which are invariant.
    /// </summary>
    public string format = "";

    public void OnCharStatChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) =>
        statValueText?.text = string.Format(CultureInfo.CurrentCulture, format, p_Data.Get_ShownStat(isBookStat).Get_Value(statType) * multiply);
}

/// <summary>Which part of the skill stones a refund gives back.</summary>
public sealed class CompGUIViewCharEnhanceRefundRatio : CompGUIView
{
    public CompDataCharacter? compDataCharacter;
    public LocalizedFormatter formatter = new();
    public Text? text;

    public override void Refresh()
    {
        // The cast drops the fraction instead of rounding, so a ratio of 0.125 is passed on as 12.
        // Without a dragon the former text stays.
        if (compDataCharacter?.dataCharacter is { } dragon) text?.text = formatter.LocalizedFormat((int)(dragon.EnhanceStoneRefundRatio * 100));
    }
}

public sealed class CompGUIViewCharRemainTamingCount : CompGUIViewCharTaming, IDataEventSearch_TamingTry
{
    public Text? CountInfoText;

    public void OnTamingTry(string p_CharacterId) => Refresh(p_CharacterId);

    /// <summary>
    /// Tries left come first and the initial number second, so the localized string must take them
    /// in that order.
    /// </summary>
    protected override void Show(DataTaming p_Taming) =>
        CountInfoText?.text = JTableManager.Get_StringFormat(Str_UI_Taming_ButtonTaming, p_Taming.remainTamingCount, Search.TamingInitialCount);
}
