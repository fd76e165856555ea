/*
 * Builds and wires the player's whole dragon collection from the game tables. AddDataFromTable
 * makes one entry per row for lines, stages and worlds, plus one per preset id, and can run again
 * over existing data. The contract methods then hand the player data, the data step and the event
 * step down to those entries. Once events are contracted, changes in lines, presets and capacity
 * abilities come up through the events declared here. A changed count in an uncommon line also
 * makes the lines recompute their hold effects.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The player's dragons: every stage and line there is, held or not, the teams, and what was combined and hatched.</summary>
public sealed partial class SubPlayerData_Character : SubPlayerData
{
    public SortedSerializableDictionary<string, DataCharacter> dataCharacter_Dic = [];
    public SortedSerializableDictionary<string, DataEvolutionSet> dataEvolSet_Dic = [];
    public SortedSerializableDictionary<string, DataTeamPreset> dataTeamPreset_Dic = [];
    /// <summary>
    /// Keyed by world id, with one entry for each world that the table's rows name.
    /// </summary>
    public SortedSerializableDictionary<string, DataTeamPosition> dataTeamPosition_Dic = [];

    /// <summary>Combines of two copies by stage id; also the phase of the combine's draws.</summary>
    public SortedSerializableDictionary<string, long> characterCombineCount_Dic = [];

    public long _uncommonCombineCount;
    public long _totalUncommonGetCount;
    public long _commonCombineCount;
    public long _commonSpawnCount;
    public bool _autoCombineToggle;

    /// <summary>Points that purchases add and one kind of special combine spends.</summary>
    public int _characterLuck;

    public event Action<string>? OnApplied_CharacterEvolutionUp;
    public event Action? OnApplied_CommonCapacity;
    public event Action? OnApplied_UncommonCapacity;
    public event Action<string>? OnApplied_UncommonCombineCount;
    public event Action? OnApplied_TotalUncommonGetCount;
    public event Action? OnApplied_CommonCombineCount;
    public event Action? OnApplied_CommonSpawnCount;
    /// <summary>
    /// Carries the id of the preset whose team changed, not the preset itself.
    /// </summary>
    public event Action<string>? OnApplied_DeckChanged;
    public event Action<ModeId, string>? OnApplied_TeamSaved;
    public event Action<string, string>? OnApplied_CharacterCombined;
    public event Action<List<EnterBattleCharacterInfo>>? OnApplied_AddMemberToCampaignTeamFromAsset;

    public override void SetInitialData()
    {
        // The entries must exist before the first dragon is given, because the stage is looked up
        // among them. playerData must already be set, since its table is read here.
        AddDataFromTable(playerData.table);
        // A new player starts with one copy of the stage named by the first row of the common
        // steps. With an empty table, or a stage id that has no entry, nothing is given.
        if (playerData.table.Get_SubTable<SubTable_CharacterGradeCommonStep>().tableItem_Dic.Values.FirstOrDefault() is { } lowest)
            Get_DataCharacter(lowest.characterId)?.Apply_Add_Count(1, true);
    }

    /// <summary>
    /// Entries already present take the new row and missing ones are added. Entries whose row has
    /// left the table are not removed.
    /// </summary>
    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_EvolutionSet row in p_Table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.Values)
        {
            if (dataEvolSet_Dic.TryGetValue(row.evolutionSetId, out DataEvolutionSet? line)) line.Apply_Table(row);
            else dataEvolSet_Dic.Add(row.evolutionSetId, new DataEvolutionSet(p_Table, row));
        }

        foreach (SubTableItem_Character row in p_Table.Get_SubTable<SubTable_Character>().tableItem_Dic.Values)
        {
            // Rows of other character types get neither a stage nor a combine counter.
            if (row.characterType is not (CharacterType.Common or CharacterType.Uncommon)) continue;
            if (dataCharacter_Dic.TryGetValue(row.id, out DataCharacter? stage)) stage.Apply_Table(row, p_Table);
            else dataCharacter_Dic.Add(row.id, new DataCharacter(row.id, p_Table));
            // TryAdd leaves an existing count alone, so running this again does not restart the
            // count.
            characterCombineCount_Dic.TryAdd(row.id, 0);
        }

        foreach (string id in TeamPresetId.All) dataTeamPreset_Dic.TryAdd(id, new DataTeamPreset());
        // Several rows can share one worldId; the first makes the position and TryAdd ignores the
        // rest.
        foreach (SubTableItem_World row in p_Table.Get_SubTable<SubTable_World>().tableItem_Dic.Values)
            dataTeamPosition_Dic.TryAdd(row.worldId, new DataTeamPosition());
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataCharacter stage in dataCharacter_Dic.Values) stage.Contract_PlayerData(p_PlayerData);
        foreach (DataTeamPreset preset in dataTeamPreset_Dic.Values) preset.Contract_PlayerData(p_PlayerData);
        foreach (DataEvolutionSet line in dataEvolSet_Dic.Values) line.Contract_PlayerData(p_PlayerData);
        foreach (DataTeamPosition position in dataTeamPosition_Dic.Values) position.Contract_PlayerData(p_PlayerData);
    }

    // The presets read the skills that the stages enable, so the stages come first.
    public override void Contract_Data()
    {
        // Window and mode both start on the campaign preset each time the data is contracted.
        CurrentDataTeamPresetIdFromWindow = CurrentDataTeamPresetIdFromMode = TeamPresetId.Campaign;
        foreach (DataCharacter stage in dataCharacter_Dic.Values) stage.Contract_Data();
        foreach (DataTeamPreset preset in dataTeamPreset_Dic.Values) preset.Contract_Data();
        foreach (DataEvolutionSet line in dataEvolSet_Dic.Values) line.Contract_Data();
    }

    /// <summary>
    /// Run this once per instance: the lambdas are added on each call and can't be taken off again,
    /// so a second run would raise the forwarded events twice.
    /// </summary>
    public override void Contract_Event()
    {
        // Lines sum their hold effects from this list and take artifact and shop shares from the
        // caches, so both are built before the lines contract their events.
        Refresh_CachedEnabledDataHoldEffect_List();
        Contract_BonusCaches();
        foreach (DataCharacter stage in dataCharacter_Dic.Values) stage.Contract_Event();
        foreach (DataTeamPreset preset in dataTeamPreset_Dic.Values) preset.Contract_Event();
        foreach (DataEvolutionSet line in dataEvolSet_Dic.Values)
        {
            line.Contract_Event();
            // The loop variable is new in each round, so each handler keeps its own line.
            line.OnApplied_CharCountChanged += () => OnEvolSetCharCountChanged(line);
        }
        foreach (var (id, preset) in dataTeamPreset_Dic) preset.OnApplied_TeamChanged += () => OnApplied_DeckChanged?.Invoke(id);

        // The capacity events carry no value, so listeners have to read the new capacity
        // themselves.
        foreach (var ability in Abilities.Get_DataAbility_List<DataAbility_CommonDragonCapacity>()) ability.OnApplied_LevelUp += InvokeCommonCapacity;
        foreach (var ability in Abilities.Get_DataAbility_List<DataAbility_UncommonDragonCapacity>())
            ability.OnApplied_LevelUp += () => OnApplied_UncommonCapacity?.Invoke();
    }

    private void OnEvolSetCharCountChanged(DataEvolutionSet p_DataEvolSet)
    {
        // A count change in a common line stops here and leaves the cached list as it is.
        if (p_DataEvolSet.CharacterType != CharacterType.Uncommon) return;
        // The list is rebuilt before the lines refresh, because each refresh sums over it and
        // would otherwise use the old effects. All lines are refreshed, not just the changed one:
        // an effect brought by one line counts for each line that meets its terms.
        Refresh_CachedEnabledDataHoldEffect_List();
        foreach (DataEvolutionSet line in dataEvolSet_Dic.Values) line.Refresh_HoldEffectPairStat();
    }
}
