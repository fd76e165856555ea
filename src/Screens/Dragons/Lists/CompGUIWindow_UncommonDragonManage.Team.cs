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
        Save_Team();
        param.stateType = StateType.Normal;
        filterDropdown.SetList(_currentDataTeamPreset);
        Refresh();
    }

    /// <summary>An empty place invites to fill it, and a locked one tells who opens it.</summary>
    public void OnDeckItemButtonClicked(CompGUIManageDeckItem p_Slot)
    {
        switch (p_Slot.iconStateGroup.SelectedId)
        {
            case "Lock":
                Refusal.Pop(Str_UI_TeamEdit_FailLocked);
                break;
            case "Slot":
                if (!IsEditing) OnEditDeckButtonClicked();
                break;
            default:
                if (IsEditing) Toggle(p_Slot.charIcon.DataCharacter!);
                else Open_Detail(p_Slot.charIcon);
                break;
        }
    }

    public void OnCharItemButtonClicked(CompGUIManageCharItem p_Item)
    {
        DataCharacter dragon = p_Item.charIcon.DataCharacter!;
        if (dragon.CharSubTableItem.mainAttributeId == param.unusableAttributeId)
            Refusal.Pop(Str_UI_TeamEdit_FailAttribute);
        else if (!IsEditing) Open_Detail(p_Item.charIcon);
        else if (Get_Refusal(dragon) is { } strId) Refusal.Pop(strId);
        else Toggle(dragon);
    }

    /// <summary>What was refused is not shown as if it were saved.</summary>
    public void Save_Team()
    {
        if (_currentDataTeamPreset.IsSameTeam(_selectedCharId_List)) return;
        ActionItem_Character_SaveTeam action = ActionItem_Character_SaveTeam.Run(
            Player, JTimer.Get_UTCNow(), param.teamPresetId, [.. _selectedCharId_List]);
        if (action.actionResultType == ActionResultType.Success) return;
        _selectedCharId_List = _currentDataTeamPreset.CharacterId_List;
        Refusal.Pop(Str_UI_TeamEdit_FailSave);
    }

    private void Save_And_Leave()
    {
        Save_Team();
        base.BackWindow();
    }

    private void Leave_Unsaved()
    {
        _known = null;
        base.BackWindow();
    }

    /// <summary>None when the touch puts the dragon into the team or takes it out.</summary>
    private string? Get_Refusal(DataCharacter p_Dragon)
    {
        if (p_Dragon.count == 0) return Str_UI_TeamEdit_FailNoDragon;
        if (_selectedCharId_List.Contains(p_Dragon.characterId)) return null;
        if (p_Dragon.DataEvolSet.HasMaster) return Str_UI_DragonDetailServantSelect_FailInsertTeamAlreadyBind;
        return IsMaxSelect && IndexOf_Line(p_Dragon) < 0 ? Str_UI_TeamEdit_FailFull : null;
    }

    /// <summary>Another stage of a member takes its place, so that there is always room for it.</summary>
    private void Toggle(DataCharacter p_Dragon)
    {
        if (!_selectedCharId_List.Remove(p_Dragon.characterId))
        {
            int index = IndexOf_Line(p_Dragon);
            if (index >= 0) _selectedCharId_List[index] = p_Dragon.characterId;
            else _selectedCharId_List.Add(p_Dragon.characterId);
        }
        Refresh();
    }

    private int IndexOf_Line(DataCharacter p_Dragon) =>
        _selectedCharId_List.FindIndex(id => Characters.Get_DataCharacter(id)?.DataEvolSet == p_Dragon.DataEvolSet);
}
