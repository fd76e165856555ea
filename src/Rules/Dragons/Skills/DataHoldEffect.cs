/*
 * Binds one ability of the hold effect group to its owner stage and writes the text that describes
 * its bonus. A new effect starts at level 1. Contract_PlayerData must run before Contract_Data,
 * which finds the table row by holdEffectId and hands it to the ability; the description needs
 * both.
 */
using System.Globalization;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>While its stage is the highest one held of its line, it raises every dragon that matches its terms.</summary>
public sealed class DataHoldEffect
{
    public string holdEffectId = "";
    public DataAbility dataAbility = null!;

    [XmlIgnore] public PlayerData playerData = null!;
    [XmlIgnore] public SubTableItem_HoldEffect subTableItem = null!;
    [XmlIgnore] public DataCharacter ownerDataCharacter = null!;

    public event Action? OnApplied_LevelUp
    {
        // Handlers are stored in the ability itself, so dataAbility must be set before anyone
        // subscribes.
        add => dataAbility.OnApplied_LevelUp += value;
        remove => dataAbility.OnApplied_LevelUp -= value;
    }

    /// <summary>None when the row names no ability kind.</summary>
    public static DataHoldEffect? Create(SubTableItem_HoldEffect p_SubTableItem_HoldEffect)
    {
        if (DataAbility.Create(AbilityGroupType.HoldEffect, p_SubTableItem_HoldEffect) is not { } ability) return null;
        ability.level = 1;
        return new DataHoldEffect { holdEffectId = p_SubTableItem_HoldEffect.holdEffectId, dataAbility = ability };
    }

    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        playerData = p_PlayerData;
        dataAbility.Contract_PlayerData(p_PlayerData);
    }

    public void Contract_Owner(DataCharacter p_DataCharacter) => ownerDataCharacter = p_DataCharacter;

    public void Contract_Data()
    {
        subTableItem = playerData.table.Get_SubTable<SubTable_HoldEffect>().Get_Item(holdEffectId)!;
        dataAbility.Contract_SubTableItem(subTableItem);
        dataAbility.Contract_Data();
    }

    /// <summary>
    /// Gives text only for a buff ability. Two values such as "5%" and "10" become "5% + 10"; when
    /// one is empty, the other stands without the plus sign.
    /// </summary>
    public string Get_StrDesc()
    {
        if (dataAbility is not DataAbility_BuffStat buff) return "";
        Table table = playerData.table;
        string value1 = Format(subTableItem.StrValue1UnitFormat, buff.Get_Value1());
        string value2 = Format(subTableItem.StrValue2UnitFormat, buff.Get_Value2());
        string values = value1 + (value1.Length > 0 && value2.Length > 0 ? " + " : "") + value2;
        string bonus = $"{buff.Get_StrAttribute()} {buff.statType.GetLocalizedName(table)} {values} {table.Get_String(Str_Word_Increase)}";
        return buff.UseTermsCharacterType ? $"{buff.Get_StrCharacterType()} {bonus}" : bonus;
    }

    /// <summary>
    /// Zero becomes an empty string, which leaves that value out of the description. The invariant
    /// culture keeps the number format the same whatever language the device uses.
    /// </summary>
    private static string Format(string p_Format, LongFloat p_Value) =>
        p_Value == 0 ? "" : string.Format(CultureInfo.InvariantCulture, p_Format, p_Value);
}
