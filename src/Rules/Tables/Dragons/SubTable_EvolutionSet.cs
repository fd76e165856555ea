/*
 * Describes an evolution line: its level caps, awakening assets, servant assets and the stats tied
 * to it. The parser stores only ids; Contract later resolves them into item references, so the
 * reference properties are null until it has run. The line's characters are not in its own row:
 * they are added one by one through Add_CharSubTableItem, and the order of those calls sets each
 * one's stage index.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_EvolutionSet : SubTable<string, SubTableItem_EvolutionSet>;

public sealed class SubTableItem_EvolutionSet : SubTableItem
{
    public string evolutionSetId = "";
    public int maxLevel;
    public string tag = "";
    public int awakeningMaxLevel;
    public string awakeningModelName = "";
    public string awakeningHighModelName = "";
    [IdOf<SubTableItem_AwakeningSkillBundle>] public string awakeningSkillBundleId = "";
    [IdOf<SubTableItem_PairStat>] public string powerConversionRevisionPairStatId = "";
    [IdOf<SubTableItem_PairStat>] public string asServantRevisionPairStatId = "";
    public string servantResourceName = "";

    /// <summary>
    /// Stays null when the id is empty, as do the two pair stat references below. These references
    /// are kept out of XML serialization; the ids are what gets serialized.
    /// </summary>
    [XmlIgnore] public SubTableItem_AwakeningSkillBundle? AwakeningSkillBundleItem { get; private set; }
    [XmlIgnore] public SubTableItem_PairStat? PowerConversionRevisionPairStatItem { get; private set; }
    [XmlIgnore] public SubTableItem_PairStat? AsServantRevisionPairStatItem { get; private set; }

    /// <summary>The dragons of this line from the first to the last stage; none while no dragon names the line.</summary>
    [XmlIgnore] public List<SubTableItem_Character>? CharItem_List { get; private set; }

    /// <summary>
    /// Is -1 while no character has been added, and 2 after three, so check for a negative value
    /// before using it as an index.
    /// </summary>
    public int LastEvolutionIndex => (CharItem_List?.Count ?? 0) - 1;
    /// <summary>
    /// The name serves as both folder and file prefix: a model named Abc gives
    /// Character/Abc/Abc_Prefab.
    /// </summary>
    public string AwakeningModelPath => $"Character/{awakeningModelName}/{awakeningModelName}_Prefab";
    /// <summary>
    /// Differs from the normal model path by the Emission suffix before _Prefab.
    /// </summary>
    public string AwakeningHighModelPath => $"Character/{awakeningHighModelName}/{awakeningHighModelName}Emission_Prefab";
    public string ServantPrefabPath => $"Character/{servantResourceName}/Servant_{servantResourceName}_Prefab";
    /// <summary>
    /// Equals the last segment of ServantPrefabPath; change the two together.
    /// </summary>
    public string ServantPoolName => $"Servant_{servantResourceName}_Prefab";
    /// <summary>
    /// Passes null on when the reference was never resolved, so callers must handle a line without
    /// this stat.
    /// </summary>
    public PairStat? PowerConversionRevisionPairStat => PowerConversionRevisionPairStatItem?.PairStat;
    public PairStat? AsServantRevisionPairStat => AsServantRevisionPairStatItem?.PairStat;

    /// <summary>
    /// Turns the ids into references by looking them up in the other sub tables, which therefore
    /// have to be filled before this runs.
    /// </summary>
    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        // An empty id means the line has no such bundle, so the lookup is skipped and the property
        // keeps null.
        if (!string.IsNullOrEmpty(awakeningSkillBundleId))
            AwakeningSkillBundleItem = table.Get_SubTable<SubTable_AwakeningSkillBundle>().Get_Item(awakeningSkillBundleId);
        if (!string.IsNullOrEmpty(powerConversionRevisionPairStatId))
            PowerConversionRevisionPairStatItem = table.Get_SubTable<SubTable_PairStat>().Get_Item(powerConversionRevisionPairStatId);
        if (!string.IsNullOrEmpty(asServantRevisionPairStatId))
            AsServantRevisionPairStatItem = table.Get_SubTable<SubTable_PairStat>().Get_Item(asServantRevisionPairStatId);
    }

    /// <summary>
    /// Appends a character and reports its position in the line; a repeated character is refused
    /// with false and an index of -1, which keeps the list free of duplicates.
    /// </summary>
    public bool Add_CharSubTableItem(SubTableItem_Character p_SubTableItem_Character, out int o_Index)
    {
        o_Index = -1;
        CharItem_List ??= [];
        if (CharItem_List.Contains(p_SubTableItem_Character)) return false;
        // Read before the Add, so the count equals the new element's index: the first character
        // gets 0, the second 1.
        o_Index = CharItem_List.Count;
        CharItem_List.Add(p_SubTableItem_Character);
        return true;
    }
}

public sealed class SubTableParser_EvolutionSet : SubTableParser<string, SubTableItem_EvolutionSet>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("EvolutionSetId");

    protected override SubTableItem_EvolutionSet Create(string p_Key, TableRow p_Row) => new()
    {
        evolutionSetId = p_Key,
        maxLevel = p_Row.Int("MaxLevel"),
        tag = p_Row.String("Tag"),
        awakeningMaxLevel = p_Row.Int("AwakeningMaxLevel"),
        awakeningModelName = p_Row.String("AwakeningModelName"),
        awakeningHighModelName = p_Row.String("AwakeningHighModelName"),
        awakeningSkillBundleId = p_Row.String("AwakeningSkillBundleId"),
        powerConversionRevisionPairStatId = p_Row.String("PowerConversionRevisionPairStatId"),
        asServantRevisionPairStatId = p_Row.String("AsServantRevisionPairStatId"),
        servantResourceName = p_Row.String("ServantResourceName"),
    };
}
