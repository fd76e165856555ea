using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A saved team of one battle mode: stage ids in team order, where one id may stand twice.</summary>
public sealed partial class DataTeamPreset
{
    public List<string> _characterId_List = [];
    public string formationId = "";

    /// <summary>The team skills of the members, each once.</summary>
    [XmlIgnore] public HashSet<DataSkill> teamSkillHashSet = [];

    private PlayerData _playerData = null!;
    private SubPlayerData_Character _subPlayerData_Character = null!;

    public event Action? OnApplied_TeamChanged;
    public event Action? OnStatChanged;
    public event Action? OnTeamSkillLevelChangedEvent;

    /// <summary>A copy.</summary>
    [XmlIgnore] public List<string> CharacterId_List => [.. _characterId_List];

    public int Count => _characterId_List.Count;

    public bool IsFull => Count >= _subPlayerData_Character.UncommonCapacity;

    public void Contract_PlayerData(PlayerData p_PlayerData) => _playerData = p_PlayerData;

    public void Contract_Data()
    {
        _subPlayerData_Character = _playerData.Get_SubPlayerData<SubPlayerData_Character>();
        Refresh_TeamSkill();
    }

    public void Contract_Event() => Add_EventAll();

    public bool Contains(string p_CharacterId) => _characterId_List.Contains(p_CharacterId);

    public bool ContainsForEvolSet(string p_EvolutionSetId) => IndexOf_EvolSet(p_EvolutionSetId) >= 0;

    public int GetCount(string p_CharacterId) => _characterId_List.Count(id => id == p_CharacterId);

    public bool IsSameTeam(List<string> p_CharacterId_List) => _characterId_List.SequenceEqual(p_CharacterId_List);

    /// <summary>The members in order. An id that the tables no longer know is left out.</summary>
    public List<DataCharacter> Get_DataCharacter_List() =>
        [.. _characterId_List.Select(_subPlayerData_Character.Get_DataCharacter).OfType<DataCharacter>()];

    public List<DataSkill> Get_TeamSkill_List() => [.. teamSkillHashSet];

    public List<DataAbility> Get_DataAbility_List() =>
        [.. Get_DataCharacter_List().SelectMany(static member => member.dataSkill_List).Select(static skill => skill.dataAbility)];

    public List<T> Get_DataAbility_List<T>() where T : DataAbility => [.. Get_DataAbility_List().OfType<T>()];

    /// <summary>The members' lines, each followed by the lines that serve it.</summary>
    public List<DataEvolutionSet> GetDataEvolSetListIncludeServant()
    {
        List<DataEvolutionSet> lines = [];
        foreach (DataCharacter member in Get_DataCharacter_List())
        {
            lines.Add(member.DataEvolSet);
            lines.AddRange(member.DataEvolSet.dataServantSlot_Array.Select(static slot => slot.DataEvolSet).OfType<DataEvolutionSet>());
        }
        return lines;
    }

    /// <summary>With the team's own skills, whichever team the dragon screens show.</summary>
    public float Get_TotalPowerAmount()
    {
        string id = _subPlayerData_Character.dataTeamPreset_Dic.First(entry => entry.Value == this).Key;
        float power = 0;
        foreach (DataCharacter member in Get_DataCharacter_List()) power += member.Get_Stat(id).Get_PowerAmount(_playerData.table);
        return power;
    }

    private int IndexOf_EvolSet(string p_EvolutionSetId)
    {
        SubTable_Character rows = _playerData.table.Get_SubTable<SubTable_Character>();
        return _characterId_List.FindIndex(id => rows.Get_Item(id)?.evolutionSetId == p_EvolutionSetId);
    }
}
