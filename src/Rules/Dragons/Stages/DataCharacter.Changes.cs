/*
 * Changes how many copies of a stage are held and passes on events from its skills, line and
 * teams. A count change updates the fields first, then, where IsUncommon holds, the evolution
 * notice and the enabled skills, and raises the count events last so that listeners find
 * everything settled. Skill events likewise update notices and stats before they are passed on.
 * Both notices are switched through Apply_Noti, which adds or removes a key.
 */
namespace ROzuredura;

public sealed partial class DataCharacter
{
    /// <param name="p_IsAccumulate">Whether the copies count as newly obtained; a refund's don't.</param>
    public void Apply_Add_Count(int p_AddValue, bool p_IsAccumulate)
    {
        count += p_AddValue;
        if (p_IsAccumulate) totalAddedCount += p_AddValue;
        // Apply_Remove_Count leaves everHave set, so obtaining the stage again after losing every
        // copy does not raise the first-get event a second time.
        if (!everHave)
        {
            everHave = true;
            OnApplied_FirstGet?.Invoke(characterId);
        }
        // Copies can be added before the player data is contracted. The time, notice and skills
        // are then left alone, but the count events are still raised.
        if (PlayerData != null)
        {
            latestAddedTime = PlayerData.SubPlayerData_Action.lastActionRun_UtcTime;
            if (IsUncommon)
            {
                Apply_Noti_Refresh_EnoughCharForEvol();
                foreach (DataSkill skill in Get_EnabledDataSkill_List()) skill.OnOwnerCharacterCountAdded();
            }
        }
        OnApplied_CountChanged?.Invoke();
        OnApplied_CountAdded?.Invoke(p_AddValue);
    }

    public bool Apply_Remove_Count(int p_RemoveValue)
    {
        // A removal is done in full or not at all: asking for 3 of 2 copies leaves 2, raises no
        // event and returns false.
        if (count < p_RemoveValue)
        {
            RulesLog.Error($"제거하려는 캐릭터 개수({p_RemoveValue})가 가지고 있는 개수({count})보다 많습니다. characterId : {characterId}");
            return false;
        }
        count -= p_RemoveValue;
        if (IsUncommon)
        {
            Apply_Noti_Refresh_EnoughCharForEvol();
            foreach (DataSkill skill in Get_EnabledDataSkill_List()) skill.OnOwnerCharacterCountRemoved();
        }
        OnApplied_CountChanged?.Invoke();
        OnApplied_CountRemoved?.Invoke(p_RemoveValue);
        return true;
    }

    public void Apply_Set_Extractable(bool p_IsExtractable)
    {
        // Setting the same value again raises no event.
        if (isExtractable == p_IsExtractable) return;
        isExtractable = p_IsExtractable;
        OnApplied_ExtractableChanged?.Invoke();
    }

    /// <summary>
    /// On only while the stage is in the campaign team and has a skill to level up, so both team
    /// changes and skill events call this.
    /// </summary>
    public void Apply_Noti_Refresh_EnableSkillLevelUp() =>
        Apply_Noti(CharSubTableItem.EnableUpgradeNotiId, "EnableSkillLevelUp", IsContaindAtCurrentCampaignTeamPreset() && IsEnableSkillLevelUp());

    public void Apply_Noti_Refresh_EnoughCharForEvol() =>
        Apply_Noti(CharSubTableItem.EnoughCharForEvolNotiId, "EnoughCharForEvol", IsExistNextEvolution() && IsEnoughEvolutionCostChar());

    public bool IsContaindAtCurrentCampaignTeamPreset() =>
        SubPlayerData_Character.Get_DataTeamPreset(TeamPresetId.Campaign)?.Contains(characterId) ?? false;

    public void OnTotalStatChanged() => OnTotalStatChangedEvent?.Invoke();

    public void OnTeamChanged(DataTeamPreset p_DataTeamPreset) => OnTotalStatChangedEvent?.Invoke();

    public void OnAddedToTeam(DataTeamPreset p_DataTeamPreset) => Apply_Noti_Refresh_EnableSkillLevelUp();

    public void OnRemovedAtTeam(DataTeamPreset p_DataTeamPreset) => Apply_Noti_Refresh_EnableSkillLevelUp();

    public void OnExpStepUp(long p_UpValue) => OnApplied_ExpStepUp?.Invoke(p_UpValue);

    public void OnLevelChanged(long p_UpValue) => OnApplied_LevelChanged?.Invoke(p_UpValue);

    public void OnMaxLevel() => OnApplied_MaxLevel?.Invoke();

    public void Invoke_CountChanged() => OnApplied_CountChanged?.Invoke();

    /// <summary>
    /// The key marks one reason for a notice; adding and removing must use the same key, or the
    /// notice would stay on.
    /// </summary>
    private void Apply_Noti(string p_NotiInfoId, string p_Key, bool p_IsOn)
    {
        if (p_IsOn) PlayerData.SubPlayerData_Noti.Apply_AddKey(p_NotiInfoId, [p_Key]);
        else PlayerData.SubPlayerData_Noti.Apply_RemoveKey(p_NotiInfoId, [p_Key]);
    }

    private void OnEvolUpCostAssetInPlayerCountChanged() => OnApplied_EvolUpCostAssetInPlayerCountChanged?.Invoke();

    private void OnSkillLevelUp() => OnApplied_SkillLevelUp?.Invoke();

    private void OnEnabledSkillLevelChanged()
    {
        Apply_Noti_Refresh_EnableSkillLevelUp();
        // The skill stat is rebuilt before the total stat event, so handlers that read stats there
        // get the new level's values.
        Refresh_SkillPairStat();
        OnTotalStatChangedEvent?.Invoke();
        OnApplied_EnabledSkillLevelChanged?.Invoke();
    }

    private void OnSkillLevelUpEnabled()
    {
        Apply_Noti_Refresh_EnableSkillLevelUp();
        OnApplied_SkillLevelUpEnabled?.Invoke();
    }

    private void OnSkillLevelUpDisabled()
    {
        Apply_Noti_Refresh_EnableSkillLevelUp();
        OnApplied_SkillLevelUpDisabled?.Invoke();
    }
}
