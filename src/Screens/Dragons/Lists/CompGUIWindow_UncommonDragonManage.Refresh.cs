/*
 * Draws the team's places and the list of lines. Refresh applies the state of the buttons, then
 * redraws the parts that its flag names. Refresh_Lines filters, sorts and fills the rows, records
 * them in _evolSetItemDic by line id, and then has Guide_ToLesson mark some of them from that
 * dictionary. Places and marks follow _selectedCharId_List, while power and filter follow
 * _currentDataTeamPreset.
 */
namespace ROzuredura;

/// <summary>Drawing the team and the lines.</summary>
public sealed partial class CompGUIWindow_UncommonDragonManage
{
    public void Refresh() => Refresh(RefreshFlag.True);

    public void Refresh(RefreshFlag p_Flag)
    {
        stateGroup.Apply($"{param.stateType}");
        if (p_Flag.deck) Refresh_Deck();
        if (p_Flag.teamPower) teamPowerText?.text = $"{_currentDataTeamPreset.Get_TotalPowerAmount():n0}";
        if (p_Flag.evolSet) Refresh_Lines();
    }

    /// <summary>
    /// With three chosen and five open places, 0 to 2 give Char, 3 and 4 give Slot, and 5 onwards
    /// gives Lock. Char is tested first, so a chosen dragon shows even beyond the open places.
    /// </summary>
    public string GetDeckItemStateName(int p_Index) => p_Index < _selectedCharId_List.Count ? "Char" : p_Index < _openSlotCount ? "Slot" : "Lock";

    /// <summary>Places that a larger team had before stay there, locked.</summary>
    private void Refresh_Deck()
    {
        teamGroup?.Set(_selectedCharId_List);
        deckItemGroup.CreateIfNotEnough(_maxSlotCount);
        List<CompGUIManageDeckItem> slots = deckItemGroup.Get_Element_List<CompGUIManageDeckItem>(true);
        for (int i = 0; i < slots.Count; i++)
        {
            string id = i < _selectedCharId_List.Count ? _selectedCharId_List[i] : "";
            slots[i].iconStateGroup.Apply(GetDeckItemStateName(i));
            slots[i].SetActiveShakeEffect(id != "" && IsEditing);
            slots[i].deleteIcon?.SetActive(id != "" && IsEditing);
            // A place without a dragon gets an empty id, or it would keep the notice of whoever
            // stood there before.
            slots[i].enableSkillUpNoti?.NotiInfoId = id == "" ? "" : $"Character_EnableUpgrade_{id}";
            slots[i].enableEvolUpNoti?.NotiInfoId = id == "" ? "" : $"Character_EnoughCharForEvol_{id}";
            // An empty place stops here and keeps its old portrait, which its state does not show.
            if (id == "" || Characters.Get_DataCharacter(id) is not { } dragon) continue;
            slots[i].Node.Name = id;
            slots[i].charIcon.Set(dragon);
        }
    }

    /// <summary>The campaign goes on behind the list, and so does the hatching.</summary>
    private void OnDragonCame()
    {
        filterDropdown.SetList(_currentDataTeamPreset);
        Refresh(new(evolSet: true));
    }

    private void Refresh_Lines()
    {
        IEnumerable<DataEvolutionSet> all = Characters.dataEvolSet_Dic.Values
            .Where(static line => line.IsExistHadChar() && line.CharacterType == CharacterType.Uncommon);
        List<DataEvolutionSet> lines = AlignUtil.ToAlign(AlignUtil.ToFilter(all, _filterType, _currentDataTeamPreset), _charAlignDropType);
        // Known lines are sorted by the place their row has now, and new ones go to the end, where
        // the stable sort leaves them in the chosen order. It needs the old entries of
        // _evolSetItemDic, so it must come before Clear.
        if (Node.Stage.Input.Pointer.IsDown) // a lesson may be held that is meant for this dragon, not for this row
            lines = [.. lines.OrderBy(line => _evolSetItemDic.GetValueOrDefault(line.evolSetId)?.Node.SiblingIndex ?? int.MaxValue)];
        // Both ask about the unfiltered lines, so that a filter which leaves nothing is not
        // mistaken for a player without uncommon dragons.
        nobodyYet?.SetActive(!all.Any());
        nobodyFits?.SetActive(all.Any());
        _evolSetItemDic.Clear();
        int index = 0;
        evolSetItemGroup.Fill(lines, (element, line) =>
        {
            CompGUIManageEvolSetItem item = element.Get<CompGUIManageEvolSetItem>()!;
            Show(item, line, index++);
            element.Name = line.evolSetId;
            _evolSetItemDic[line.evolSetId] = item;
        });
        Guide_ToLesson();
        // Rows beyond the filled ones stay in the group and would otherwise still bear the id of a
        // line that is now elsewhere or gone.
        foreach (Node spare in evolSetItemGroup.Get_Element_List(true).Skip(lines.Count)) spare.Name = "EvolSetItem";
    }

    private void Show(CompGUIManageEvolSetItem p_Item, DataEvolutionSet p_Line, int p_Index)
    {
        p_Item.compEvolSet.SetAll(p_Line);
        bool isUnusable = IsEditing && param.unusableEvolSetIdHashSet.Contains(p_Line.evolSetId);
        p_Item.unusableAttributeGo?.SetActive(IsEditing && p_Line.AttributeId == param.unusableAttributeId);
        p_Item.unusableServantGo?.SetActive(IsEditing && p_Line.HasMaster);
        p_Item.unusableEvolSetGo?.SetActive(isUnusable);
        if (isUnusable) p_Item.unusableEvolSetDescText?.text = JTableManager.Get_String(param.unusableMessageStrId);
        // The shorter of the two sets the bound, so neither the row's stages nor the line's
        // dragons are read past their end.
        for (int i = 0; i < Math.Min(p_Item.charIemArray.Length, p_Line.DataCharacter_List.Count); i++)
        {
            CompGUIManageCharItem stage = p_Item.charIemArray[i];
            DataCharacter dragon = p_Line.DataCharacter_List[i];
            bool isSelected = _selectedCharId_List.Contains(dragon.characterId);
            stage.selectMark?.SetActive(IsEditing && isSelected);
            stage.teamMark?.SetActive(isSelected);
            stage.SetActiveShake(IsEditing && IsSelectableCharacter(dragon));
            stage.guideArrowTarget?.Set_Label($"DragonManager_Uncommon_Character_{p_Index}_{i}");
            stage.newNoti?.NotiInfoId = dragon.CharSubTableItem.NewCharacterNotiId;
            stage.enhanceNoti?.NotiInfoId = dragon.CharSubTableItem.EnoughCharForEvolNotiId;
        }
    }

    /// <summary>
    /// A task that asks for a level counts nobody twice: whoever has reached it needs no lesson. Those who fight learn before those who rest.
    /// </summary>
    private void Guide_ToLesson()
    {
        // Zero means that no level is asked for, and then each row counts as a pupil. If 10 is
        // asked, a best level of 9 counts and one of 10 does not.
        int asked = Player.Get_SubPlayerData<SubPlayerData_Quest>().Get_CurrentTutorialInfo()?.AskedDragonLevel ?? 0;
        ILookup<bool, CompGUIManageEvolSetItem> pupils = _evolSetItemDic.Values
            .Where(item => asked == 0 || item.compEvolSet.DataEvolutionSet!.bestLevel < asked)
            .ToLookup(item => item.compEvolSet.DataEvolutionSet!.DataCharacter_List.Exists(stage => _selectedCharId_List.Contains(stage.characterId)));
        // The inner Contains picks the group: true if a team member needs the lesson, otherwise
        // false, which holds the rest. A lookup gives an empty sequence for a missing key, so
        // without pupils each mark goes out.
        foreach (CompGUIManageEvolSetItem item in _evolSetItemDic.Values)
            item.lessonTarget?.SetActive(pupils[pupils.Contains(true)].Contains(item));
    }
}
