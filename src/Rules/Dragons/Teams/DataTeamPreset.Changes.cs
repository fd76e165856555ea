/*
 * Changes the members of a team and keeps three things in step with the list: the set of team
 * skills, the subscriptions to members and their skills, and the notices to stages and listeners.
 * Subscriptions are found through the current list, so they are removed before the list is
 * replaced or cleared. After a change the skill set is rebuilt first, then events are attached,
 * and only then are the stages and the team's listeners told.
 */
namespace ROzuredura;

public sealed partial class DataTeamPreset
{
    /// <summary>
    /// Replaces the whole team. From A, A, B to A, C, only B is reported as removed and C as added,
    /// since ids are compared by presence and not by number of copies.
    /// </summary>
    public void Apply_Set(List<string> p_CharacterId_List)
    {
        Remove_EventAll();
        List<string> removed = _characterId_List.FindAll(id => !p_CharacterId_List.Contains(id));
        List<string> added = p_CharacterId_List.FindAll(id => !_characterId_List.Contains(id));
        // Copied, so later changes to the caller's list do not reach the team.
        _characterId_List = [.. p_CharacterId_List];
        Refresh_TeamSkill();
        Add_EventAll();
        foreach (string id in removed) _subPlayerData_Character.Get_DataCharacter(id)?.OnRemovedAtTeam(this);
        foreach (string id in added) _subPlayerData_Character.Get_DataCharacter(id)?.OnAddedToTeam(this);
        OnTeamChanged();
        OnStatChanged?.Invoke();
    }

    public void Apply_Add(string p_CharacterId)
    {
        _characterId_List.Add(p_CharacterId);
        Refresh_TeamSkill();
        Add_Event(p_CharacterId);
        _subPlayerData_Character.Get_DataCharacter(p_CharacterId)?.OnAddedToTeam(this);
        OnTeamChanged();
    }

    /// <summary>
    /// Takes out the first copy only; further copies of the id stay members.
    /// </summary>
    public void Apply_Remove(string p_CharacterId)
    {
        _characterId_List.Remove(p_CharacterId);
        OnRemoved(p_CharacterId);
    }

    public void Apply_Remove(string p_CharacterId, int p_RemoveCount)
    {
        for (int i = 0; i < p_RemoveCount; i++) Apply_Remove(p_CharacterId);
    }

    public void Apply_RemoveAt(int p_Index)
    {
        // The id is read before the removal, as the index points to another member afterwards.
        string characterId = _characterId_List[p_Index];
        _characterId_List.RemoveAt(p_Index);
        OnRemoved(characterId);
    }

    /// <summary>Takes the first member of the line out of the list and tells nobody; the end of a journey does this between battles.</summary>
    public void Apply_RemoveForEvolSet(string p_EvolutionSetId)
    {
        int index = IndexOf_EvolSet(p_EvolutionSetId);
        if (index >= 0) _characterId_List.RemoveAt(index);
    }

    /// <summary>
    /// Raises no change event and tells no stage that it left.
    /// </summary>
    public void Apply_Clear()
    {
        Remove_EventAll();
        _characterId_List.Clear();
    }

    /// <summary>
    /// Two stages of one line share the skills of the earlier one, and the set keeps each of them
    /// once.
    /// </summary>
    public void Refresh_TeamSkill()
    {
        teamSkillHashSet.Clear();
        foreach (DataCharacter member in Get_DataCharacter_List()) teamSkillHashSet.UnionWith(Get_TeamSkills(member));
    }

    public void Add_EventAll()
    {
        foreach (string id in _characterId_List.Distinct()) Add_Event(id);
    }

    public void Add_Event(string p_CharacterId)
    {
        // An id that the tables no longer know has nothing to subscribe to.
        if (_subPlayerData_Character.Get_DataCharacter(p_CharacterId) is not { } member) return;
        // A second copy of a member must not make every change count twice.
        member.OnTotalStatChangedEvent -= OnCharStatChanged;
        member.OnTotalStatChangedEvent += OnCharStatChanged;
        foreach (DataSkill skill in Get_TeamSkills(member))
        {
            skill.OnApplied_LevelChanged -= OnTeamSkillLevelChanged;
            skill.OnApplied_LevelChanged += OnTeamSkillLevelChanged;
        }
    }

    public void Remove_EventAll()
    {
        foreach (string id in _characterId_List.Distinct()) Remove_Event(id);
    }

    public void Remove_Event(string p_CharacterId)
    {
        if (_subPlayerData_Character.Get_DataCharacter(p_CharacterId) is not { } member) return;
        member.OnTotalStatChangedEvent -= OnCharStatChanged;
        foreach (DataSkill skill in Get_TeamSkills(member)) skill.OnApplied_LevelChanged -= OnTeamSkillLevelChanged;
    }

    public void OnCharStatChanged() => OnStatChanged?.Invoke();

    /// <summary>
    /// Members update first, so whoever listens to the team event finds them already told.
    /// </summary>
    public void OnTeamSkillLevelChanged()
    {
        foreach (DataCharacter member in Get_DataCharacter_List().Distinct()) member.OnTotalStatChanged();
        OnTeamSkillLevelChangedEvent?.Invoke();
    }

    public void OnTeamChanged()
    {
        foreach (DataCharacter member in Get_DataCharacter_List().Distinct()) member.OnTeamChanged(this);
        OnApplied_TeamChanged?.Invoke();
    }

    private static IEnumerable<DataSkill> Get_TeamSkills(DataCharacter p_Member) =>
        p_Member.EnabledDataSkill_List.Where(static skill => skill.subTableItem.isTeamSkill);

    /// <summary>
    /// The copy must already be out of the list, otherwise Add_EventAll would subscribe the leaving
    /// stage again.
    /// </summary>
    private void OnRemoved(string p_CharacterId)
    {
        Refresh_TeamSkill();
        Remove_Event(p_CharacterId);
        // The stage may still be a member by another copy, or share its skills with one that is.
        Add_EventAll();
        _subPlayerData_Character.Get_DataCharacter(p_CharacterId)?.OnRemovedAtTeam(this);
        OnTeamChanged();
    }
}
