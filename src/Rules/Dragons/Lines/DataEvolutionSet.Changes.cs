/*
 * Changes a line's growth, master and servant slots, and spreads the news. Growth methods write
 * their fields first and raise events last, so handlers read the finished state. The Invoke
 * methods raise the line's own event, if it has one, and then tell each of its stages; a stat
 * change goes to the master first. A reset takes two calls, Apply_Reset_Growth and later
 * Invoke_Reset, which share prevLevel and prevExpStep.
 */
namespace ROzuredura;

public sealed partial class DataEvolutionSet
{
    /// <summary>Three steps make a level.</summary>
    public void Apply_ExpStepUp(int p_AddExpStep)
    {
        if (IsMaxLevel) return;
        // Steps beyond the maximum are dropped, so the events report what was really added.
        int added = Math.Min(p_AddExpStep, MaxTotalExpStep - TotalExpStep);
        // With three steps to a level, 2 steps held and 5 added make 7: two levels gained and 1
        // step left over.
        int addedLevel = (expStep + added) / MaxExpStep;

        (prevLevel, prevExpStep, addedExpStep) = (level, expStep, added);
        // This count and bestLevel are left alone by a reset, unlike level.
        totalLevelUpCount += addedLevel;
        level += addedLevel;
        expStep = (expStep + added) % MaxExpStep;
        bestLevel = Math.Max(bestLevel, level);

        Invoke_ExpStepChanged(added);
        if (addedLevel > 0) Invoke_LevelChanged(addedLevel);
        // The guard at the top stops later calls, so this is raised by the call that reaches the
        // maximum.
        if (IsMaxLevel) Invoke_MaxLevel();
        Invoke_TotalStatChanged();
    }

    public void Apply_LevelUp(int p_AddLevel) => Apply_ExpStepUp(MaxExpStep * p_AddLevel);

    public void Apply_Reset_AllDataSkill()
    {
        foreach (DataSkill skill in Get_DataSkill_List()) skill.Apply_Set_Level(0);
    }

    /// <summary>Takes everything that was learnt away and tells nobody yet, since the teams and the wallet follow first.</summary>
    public void Apply_Reset_Growth()
    {
        (prevLevel, prevExpStep, addedExpStep) = (level, expStep, -expStep);
        level = 1;
        expStep = 0;
        awakeningLevel = 0;
        // Minus one means no choice, and the awakening sum skips it; 0 would pick the first skill
        // of the group.
        for (int i = 0; i < awakeningSKillIndexList.Count; i++) awakeningSKillIndexList[i] = -1;
        Apply_Reset_AllDataSkill();
        foreach (DataServantSlot slot in dataServantSlot_Array)
        {
            slot.isOpen = false;
            slot.level = 0;
        }
    }

    /// <summary>Tells what <see cref="Apply_Reset_Growth"/> did.</summary>
    public void Invoke_Reset()
    {
        // Relies on the values stored before the reset: from level 8 to 1 it reports -7. An
        // experience step applied in between would overwrite them.
        Invoke_LevelChanged(level - prevLevel);
        Invoke_ExpStepChanged(-prevExpStep);
        foreach (DataServantSlot slot in dataServantSlot_Array) slot.Invoke_OnLevelChanged();
        Invoke_TotalStatChanged();
    }

    public bool Apply_Set_Master(DataEvolutionSet? p_Master)
    {
        if (p_Master == null)
        {
            RulesLog.Error("p_EvolSet은 null일 수 없습니다.");
            return false;
        }
        // The reference and the id change together here and in Apply_Clear_Master. The master's
        // slots are not touched.
        Master = p_Master;
        masterId = p_Master.evolSetId;
        return true;
    }

    public bool Apply_Clear_Master()
    {
        Master = null;
        masterId = "";
        return true;
    }

    public bool Apply_Clear_Servant(DataEvolutionSet? p_Servant)
    {
        if (p_Servant == null) return false;
        // Every slot that holds this servant is emptied. The result is true even when none did.
        foreach (DataServantSlot slot in dataServantSlot_Array)
            if (slot.DataEvolSet == p_Servant) slot.Apply_Unbind();
        return true;
    }

    public void Apply_Swap_ServantSlot()
    {
        (dataServantSlot_Array[0], dataServantSlot_Array[1]) = (dataServantSlot_Array[1], dataServantSlot_Array[0]);
        // The slots moved but still carry their old index, so each is given its new one before the
        // event.
        for (int i = 0; i < dataServantSlot_Array.Length; i++) dataServantSlot_Array[i].Contract_Index(i);
        OnApplied_ServantSlotSwapped?.Invoke();
    }

    /// <summary>Opens as many slots as the best stage allows. A slot stays open when that stage is gone.</summary>
    public void Apply_TryOpen_ServantSlot()
    {
        // If the best stage allows 2 slots and 1 is open, the rest is 1 and the first closed slot
        // opens. With no best stage the rest is 0 or less, so nothing opens or closes.
        int rest = (Get_BestDataCharacter()?.CharSubTableItem.EvolutionSubTableItem?.servantSlotCount ?? 0) - OpenedServantSlotCount;
        foreach (DataServantSlot slot in dataServantSlot_Array)
        {
            if (rest <= 0) return;
            if (slot.isOpen) continue;
            slot.isOpen = true;
            rest--;
        }
    }

    public void Refresh_ArtifactPairStat()
    {
        // The new share is stored before the event, so handlers that read it get the new value.
        // The two methods below keep the same order.
        artifactPairStat = Get_ArtifactPairStat();
        Invoke_TotalStatChanged();
    }

    public void Refresh_GoddessShopItemPairStat()
    {
        goddessShopItemPairStat = Get_GoddessShopItemPairStat();
        Invoke_TotalStatChanged();
    }

    public void Refresh_HoldEffectPairStat()
    {
        holdEffectPairStat = Get_HoldEffectPairStat();
        Invoke_TotalStatChanged();
    }

    public void Invoke_TotalStatChanged()
    {
        // A servant's stat is part of its master's, so the master is told as well. The call climbs
        // from master to master, so these links must not form a circle.
        Master?.Invoke_TotalStatChanged();
        foreach (DataCharacter stage in DataCharacter_List) stage.OnTotalStatChanged();
    }

    public void Invoke_ExpStepChanged(long p_AddExpStep)
    {
        OnApplied_ExpStepChanged?.Invoke(p_AddExpStep);
        foreach (DataCharacter stage in DataCharacter_List) stage.OnExpStepUp(p_AddExpStep);
    }

    public void Invoke_LevelChanged(long p_AddValue)
    {
        OnApplied_LevelChanged?.Invoke(p_AddValue);
        foreach (DataCharacter stage in DataCharacter_List) stage.OnLevelChanged(p_AddValue);
    }

    public void Invoke_MaxLevel()
    {
        OnApplied_MaxLevel?.Invoke();
        foreach (DataCharacter stage in DataCharacter_List) stage.OnMaxLevel();
    }
}
