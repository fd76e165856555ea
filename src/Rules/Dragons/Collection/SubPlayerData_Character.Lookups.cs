/*
 * Finds stages, lines, teams and positions by id and gathers lists and counts from the stage and
 * line dictionaries. A stage is one DataCharacter with its copies, and a line is the
 * DataEvolutionSet that stages belong to. Most list methods build a new list on each call; only
 * the enabled hold effects are cached, and that cache changes solely through its refresh method.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class SubPlayerData_Character
{
    /// <summary>The team whose skills the dragon screens show.</summary>
    [XmlIgnore] public string CurrentDataTeamPresetIdFromWindow { get; set; } = TeamPresetId.Campaign;

    /// <summary>The team of the running battle.</summary>
    [XmlIgnore] public string CurrentDataTeamPresetIdFromMode { get; set; } = TeamPresetId.Campaign;

    /// <summary>
    /// Looked up again on each read, so a change of the id takes effect at once; an unknown id logs
    /// an error and gives null.
    /// </summary>
    public DataTeamPreset? CurrentDataTeamPresetFromWindow => Get_DataTeamPreset(CurrentDataTeamPresetIdFromWindow);

    public DataTeamPreset? CurrentDataTeamPresetFromMode => Get_DataTeamPreset(CurrentDataTeamPresetIdFromMode);

    /// <summary>The hold effect in force of every line held.</summary>
    [XmlIgnore] public List<DataHoldEffect> CachedEnabledDataHoldEffect_List { get; private set; } = [];

    /// <summary>
    /// Widened to long before adding, so a large collection cannot overflow int in the sum.
    /// </summary>
    public long CharacterCount => dataCharacter_Dic.Values.Sum(static stage => (long)stage.count);

    /// <summary>Copies, not lines.</summary>
    public long UncommonCharacterCount => Get_DataCharacterCount(CharacterType.Uncommon);

    public DataCharacter? Get_DataCharacter(string p_CharacterId)
    {
        if (dataCharacter_Dic.TryGetValue(p_CharacterId, out DataCharacter? stage)) return stage;
        RulesLog.Error($"Key : {p_CharacterId}");
        return null;
    }

    /// <summary>
    /// An unknown id quietly gives null here, while the lookups for stages, teams and positions
    /// also log an error.
    /// </summary>
    public DataEvolutionSet? Get_DataEvolutionSet(string p_EvolutionSetId) =>
        dataEvolSet_Dic.TryGetValue(p_EvolutionSetId, out DataEvolutionSet? line) ? line : null;

    public DataTeamPreset? Get_DataTeamPreset(string p_TeamPresetId)
    {
        if (dataTeamPreset_Dic.TryGetValue(p_TeamPresetId, out DataTeamPreset? preset)) return preset;
        RulesLog.Error($"dataTeamPreset_Dic에 해당 키가 존재하지 않습니다. key : {p_TeamPresetId}");
        return null;
    }

    public DataTeamPosition? Get_DataTeamPosition(string p_WorldId)
    {
        if (dataTeamPosition_Dic.TryGetValue(p_WorldId, out DataTeamPosition? position)) return position;
        RulesLog.Error($"dataTeamPosition_Dic 해당 키가 존재하지 않습니다. key : {p_WorldId}");
        return null;
    }

    public int Get_TeamPresetCount() => dataTeamPreset_Dic.Count;

    /// <summary>
    /// Filters by type only, so stages with a count of 0 are included.
    /// </summary>
    public List<DataCharacter> Get_DataCharacter_List(CharacterType p_CharacterType) =>
        [.. dataCharacter_Dic.Values.Where(stage => stage.CharSubTableItem.characterType == p_CharacterType)];

    /// <summary>
    /// Adds up copies: stages holding 2, 0 and 3 of the type give 5. Stages without copies are
    /// passed over before their table row is read.
    /// </summary>
    public int Get_DataCharacterCount(CharacterType p_CharacterType)
    {
        int count = 0;
        foreach (DataCharacter stage in dataCharacter_Dic.Values)
            if (stage.count > 0 && stage.CharSubTableItem.characterType == p_CharacterType) count += stage.count;
        return count;
    }

    public bool Exist_DataCharacter(CharacterType p_CharacterType) => Get_DataCharacterCount(p_CharacterType) > 0;

    /// <summary>The grades of the common dragon from the lowest.</summary>
    public List<DataCharacter> Get_DataCommonDragon_List() =>
        [.. playerData.table.Get_SubTable<SubTable_CharacterGradeCommonStep>().tableItem_Dic.Values.Select(row => Get_DataCharacter(row.characterId)).OfType<DataCharacter>()];

    /// <summary>
    /// Covers all stages in the dictionary, held or not.
    /// </summary>
    public List<DataSkill> Get_AllDataSkill_List() => [.. dataCharacter_Dic.Values.SelectMany(static stage => stage.dataSkill_List)];

    public List<DataHoldEffect> Get_AllDataHoldEffect() =>
        [.. dataCharacter_Dic.Values.Select(static stage => stage.dataHoldEffect).OfType<DataHoldEffect>()];

    /// <summary>
    /// Asks each line for its effect in force, so a line contributes at most one and a line without
    /// any is left out; Get_AllDataHoldEffect instead takes one from each stage that has it.
    /// </summary>
    public List<DataHoldEffect> Get_EnabledDataHoldEffect_List() =>
        [.. dataEvolSet_Dic.Values.Select(static line => line.Get_CurrentEnabledDataHoldEffect()).OfType<DataHoldEffect>()];

    /// <summary>
    /// Puts a new list in place rather than changing the old one, so code that kept the earlier
    /// list still sees the earlier effects. Call it after a change that alters which effects are in
    /// force.
    /// </summary>
    public void Refresh_CachedEnabledDataHoldEffect_List() => CachedEnabledDataHoldEffect_List = Get_EnabledDataHoldEffect_List();
}
