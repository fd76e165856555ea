/*
 * Turns one table row into a stat bonus with a multiplying and a flat part. Contract_Data has to
 * run first, as it parses the stat and the optional character type from the row's strings. After
 * that, IsSatisfiedTerms decides whether a line of dragons qualifies, and AddTo or Get_PairStat
 * supplies the amounts at a level. The remaining members word the bonus for display from the same
 * terms.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Raises one stat of the dragons whose character type and attribute match the row's terms.</summary>
public sealed class DataAbility_BuffStat : DataAbility
{
    [XmlIgnore] public StatType statType;

    private CharacterType _termsCharacterType;

    public bool UseTermsCharacterType => subTableItem.UseTerms1;

    public CharacterType TermsCharacterType => _termsCharacterType;

    public bool UseTermsAttributeId => subTableItem.UseTerms2;

    public string TermsAttributeId => subTableItem.terms2;

    public override string StrName
    {
        get
        {
            Table table = playerData.table;
            string stat = statType.GetLocalizedName(table);
            string increase = table.Get_String(Str_Word_Increase);
            if (!UseTermsCharacterType) return $"{Get_StrAttribute()} {stat} {increase}";
            return TermsCharacterType == CharacterType.Common
                ? $"{Get_StrCharacterType()} {stat} {increase} "
                : $"{Get_StrCharacterType()} {Get_StrAttribute()} {stat} {increase}";
        }
    }

    public override void Contract_Data()
    {
        base.Contract_Data();
        statType = subTableItem.stringValue1.ToEnum<StatType>();
        // Parsed only when the row uses the term; otherwise the field keeps its enum default, so
        // readers must check UseTermsCharacterType first.
        if (UseTermsCharacterType) _termsCharacterType = subTableItem.terms1.ToEnum<CharacterType>();
    }

    /// <summary>
    /// A term the row does not use lets every line pass; when both are used, both must match.
    /// </summary>
    public bool IsSatisfiedTerms(DataEvolutionSet p_DataEvolSet) =>
        (!UseTermsCharacterType || p_DataEvolSet.CharacterType == TermsCharacterType)
        && (!UseTermsAttributeId || p_DataEvolSet.AttributeId == TermsAttributeId);

    public PairStat Get_PairStat() => Get_PairStat(level);

    public PairStat Get_PairStat(int p_Level)
    {
        var pairStat = new PairStat();
        AddTo(pairStat, p_Level);
        return pairStat;
    }

    /// <summary>The same as adding <see cref="Get_PairStat()"/>, without a pair for every bonus of a long list.</summary>
    internal void AddTo(PairStat p_Sum) => AddTo(p_Sum, level);

    /// <summary>
    /// Value 1 is a percentage: 25 in the table becomes 0.25, which Get_Stat adds to 1 before
    /// multiplying.
    /// </summary>
    public float Get_RealValue1(int p_Level) => (float)Get_Value1(p_Level) / 100f;

    public float Get_RealValue2(int p_Level)
    {
        float value = Get_Value2(p_Level);
        // Damage, Defense and Hp take value 2 as a plain amount, so 50 stays 50; for other stats
        // it is a percentage, so 50 becomes 0.5.
        return statType is StatType.Damage or StatType.Defense or StatType.Hp ? value : value / 100f;
    }

    public float Get_MultipleStatValue(int p_Level) => Get_RealValue1(p_Level);

    public float Get_MultipleStatValue() => Get_RealValue1(level);

    public float Get_NextMultipleStatValue() => Get_RealValue1(level + 1);

    public float Get_AddStatValue(int p_Level) => Get_RealValue2(p_Level);

    public float Get_AddStatValue() => Get_RealValue2(level);

    public float Get_NextAddStatValue() => Get_RealValue2(level + 1);

    internal string Get_StrCharacterType() => !UseTermsCharacterType ? "" : TermsCharacterType switch
    {
        CharacterType.Common => playerData.table.Get_String(Str_DragonType_Common),
        CharacterType.Uncommon => playerData.table.Get_String(Str_DragonType_Uncommon),
        _ => "",
    };

    /// <summary>
    /// Without an attribute term this is the wording for all attributes; an id with no table row
    /// gives an empty string.
    /// </summary>
    internal string Get_StrAttribute() => UseTermsAttributeId
        ? playerData.table.Get_SubTable<SubTable_Attribute>().Get_Item(TermsAttributeId)?.AttributeName2 ?? ""
        : playerData.table.Get_String(Str_Attribute_AllName);

    private void AddTo(PairStat p_Sum, int p_Level)
    {
        p_Sum.multipleStat.Add_Value(statType, Get_RealValue1(p_Level));
        p_Sum.addStat.Add_Value(statType, Get_RealValue2(p_Level));
    }
}
