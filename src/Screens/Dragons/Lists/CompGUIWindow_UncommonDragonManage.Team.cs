/*
 * Changes who is in the team. While editing, touches on places and stages alter
 * _selectedCharId_List and redraw; OnConfirmDeckButtonClicked passes that list to Save_Team and
 * returns to the Normal state. OnTeamChanged works the other way and takes the preset's members
 * into the selection.
 */
namespace ROzuredura;

/// <summary>Choosing who fights.</summary>
public sealed partial class CompGUIWindow_UncommonDragonManage
{
    /// <summary>A hint only: who may really join is decided when it is touched.</summary>
    public bool IsSelectableCharacter(DataCharacter p_Dragon) =>
        !IsMaxSelect
        && p_Dragon.count > 0
        && !_selectedCharId_List.Contains(p_Dragon.characterId)
        && !param.unusableEvolSetIdHashSet.Contains(p_Dragon.DataEvolSet.evolSetId)
        && p_Dragon.CharSubTableItem.mainAttributeId != param.unusableAttributeId
        && !p_Dragon.DataEvolSet.HasMaster;

    public void OnEditDeckButtonClicked()
    {
        param.stateType = StateType.EditDeck;
        Refresh();
    }

    public void OnConfirmDeckButtonClicked()
    {
        // Saved while the state is still EditDeck, so that a team change reported during the save
        // does not redraw halfway. The filter counts come after it because they depend on the
        // saved team.
        Save_Team();
        param.stateType = StateType.Normal;
        filterDropdown.SetList(_currentDataTeamPreset);
        Refresh();
    }

    /// <summary>
    /// Expects a filled place, since the portrait's dragon is used without a null check. Free and
    /// locked places have buttons of their own.
    /// </summary>
    public void OnDeckItemButtonClicked(CompGUIManageDeckItem p_Slot)
    {
        if (!IsEditing)
        {
            Open_Detail(p_Slot.charIcon);
            return;
        }
        _selectedCharId_List.Remove(p_Slot.charIcon.DataCharacter!.characterId);
        Refresh();
    }

    public void OnCharItemButtonClicked(CompGUIManageCharItem p_Item)
    {
        DataCharacter dragon = p_Item.charIcon.DataCharacter!;
        if (dragon.CharSubTableItem.mainAttributeId == param.unusableAttributeId) return;
        if (!IsEditing) Open_Detail(p_Item.charIcon);
        else if (dragon.count > 0) Toggle(dragon);
    }

    /// <summary>What was refused is not shown as if it were saved.</summary>
    public void Save_Team()
    {
        if (_currentDataTeamPreset.IsSameTeam(_selectedCharId_List)) return;
        // The action gets a copy, so later touches cannot change the list it was given.
        ActionItem_Character_SaveTeam action = ActionItem_Character_SaveTeam.Run(
            Player, JTimer.Get_UTCNow(), param.teamPresetId, [.. _selectedCharId_List]);
        if (action.actionResultType == ActionResultType.Success) return;
        _selectedCharId_List = _currentDataTeamPreset.CharacterId_List;
        Refusal.Pop_Plain(Str_UI_TeamEdit_FailSave);
    }

    /// <summary>Newcomers take free places by themselves. Whoever is choosing at the moment decides about them.</summary>
    private void OnTeamChanged(string p_TeamPresetId)
    {
        if (IsEditing || p_TeamPresetId != param.teamPresetId) return;
        _selectedCharId_List = _currentDataTeamPreset.CharacterId_List;
        filterDropdown.SetList(_currentDataTeamPreset);
        Refresh();
    }

    /// <summary>Another stage of a member takes its place, so that there is always room for it.</summary>
    private void Toggle(DataCharacter p_Dragon)
    {
        // Remove also answers whether the dragon was in the team: if so, the touch has taken it
        // out and only the redraw is left. The servant check comes after it, so a member can be
        // removed even if it has a master.
        if (!_selectedCharId_List.Remove(p_Dragon.characterId))
        {
            if (p_Dragon.DataEvolSet.HasMaster)
            {
                Refusal.Pop_Plain(Str_UI_DragonDetailServantSelect_FailInsertTeamAlreadyBind);
                return;
            }
            // Members are compared by line, not by stage. In a full team of a1 and b1, touching a2
            // gives a2 and b1, because the swap is tried before IsMaxSelect.
            int index = _selectedCharId_List.FindIndex(id => Characters.Get_DataCharacter(id)?.DataEvolSet == p_Dragon.DataEvolSet);
            if (index >= 0) _selectedCharId_List[index] = p_Dragon.characterId;
            else if (IsMaxSelect) return;
            else _selectedCharId_List.Add(p_Dragon.characterId);
        }
        Refresh();
    }
}
