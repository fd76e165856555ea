/*
 * Saves and changes teams, brings newly obtained dragons into the campaign team and handles the
 * evolution and extraction of stages. Campaign changes may be mirrored to the boss teams, but only
 * while the player's uncommon copies all fit into one team. Granted rewards run through
 * Apply_TryEnterBattle copy by copy, which in turn uses Apply_TryAdd_TeamMember for uncommon
 * dragons.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Character
{
    /// <summary>The calling action has checked the members.</summary>
    public bool Apply_Save_Team(ModeId p_ModeId, string p_TeamPresetId, List<string> p_CharacterId_List)
    {
        // An unknown team ends the call before anything is changed or announced.
        if (Get_DataTeamPreset(p_TeamPresetId) is not { } preset) return false;
        preset.Apply_Set(p_CharacterId_List);
        if (p_ModeId == ModeId.Campaign) Apply_TryCopyToBossTeamPreset(preset);
        OnApplied_TeamSaved?.Invoke(p_ModeId, p_TeamPresetId);
        return true;
    }

    public void Apply_CopyToBossTeamPreset(List<string> p_CharacterId_List)
    {
        // Picks the boss teams by the mode each id maps to, so another team id for those modes
        // would be covered without a change here.
        foreach (string id in TeamPresetId.All)
            if (TeamPresetId.ToModeId(id) is ModeId.DailyBoss or ModeId.DealBoss) Get_DataTeamPreset(id)?.Apply_Set(p_CharacterId_List);
    }

    public bool Apply_TryAdd_TeamMember(string p_WorldId, string p_TeamPresetId, string p_CharacterId)
    {
        if (playerData.table.Get_SubTable<SubTable_World>().Get_Item(p_WorldId) is not { } world) return false;
        if (!dataTeamPreset_Dic.TryGetValue(p_TeamPresetId, out DataTeamPreset? preset)) return false;
        // The limit comes from the world's mode, so a full team refuses the dragon before the
        // dragon itself is looked at.
        if (preset.Count >= Get_UncommonEnterMaxCount(world.modeId)) return false;
        // Refuses an unknown stage, a stage without a line and a line that has a master.
        if (Get_DataCharacter(p_CharacterId) is not { DataEvolSet: { HasMaster: false } line }) return false;
        // One line may stand in the team only once, whichever of its stages is meant.
        if (preset.ContainsForEvolSet(line.evolSetId)) return false;
        preset.Apply_Add(p_CharacterId);
        if (world.modeId == ModeId.Campaign) Apply_TryCopyToBossTeamPreset(preset);
        return true;
    }

    public bool Apply_Save_TeamPosition(string p_WorldId, List<CharacterPositionInfo> p_CharacterPositionInfo_List)
    {
        if (Get_DataTeamPosition(p_WorldId) is not { } position) return false;
        // Copies the list, so later changes to the caller's list do not reach the saved positions.
        position.characterPositionInfo_List = [.. p_CharacterPositionInfo_List];
        return true;
    }

    /// <summary>Whether a dragon just obtained may fight in the campaign at once: an uncommon one needs a place in the team.</summary>
    public bool Apply_TryEnterBattle(string p_WorldId, DataCharacter p_DataCharacter) =>
        p_DataCharacter.CharSubTableItem.characterType != CharacterType.Uncommon
        || Apply_TryAdd_TeamMember(p_WorldId, TeamPresetId.Campaign, p_DataCharacter.characterId);

    /// <summary>Takes a stage out of the teams that hold it more often than there are copies; answers how often it left each of them.</summary>
    public Dictionary<string, int> Apply_Remove_SurplusTeamMember(DataCharacter p_DataCharacter)
    {
        Dictionary<string, int> surplus_Dic = [];
        foreach (var (presetId, preset) in dataTeamPreset_Dic)
        {
            // With 3 places in the team and 1 copy left, 2 places are given up; at 0 or below the
            // team can stay as it is and gets no entry in the result.
            int surplus = preset.GetCount(p_DataCharacter.characterId) - p_DataCharacter.count;
            if (surplus <= 0) continue;
            preset.Apply_Remove(p_DataCharacter.characterId, surplus);
            surplus_Dic.Add(presetId, surplus);
        }
        return surplus_Dic;
    }

    /// <summary>Brings the dragons among granted rewards to the battle, copy by copy.</summary>
    public List<EnterBattleCharacterInfo> Apply_AddMemberToCampaignTeam_FromAsset(List<Asset> p_Asset_List, bool p_ShowPopupIfPossible)
    {
        List<EnterBattleCharacterInfo> infos = [];
        List<AssetCharacter> dragons = [.. p_Asset_List.OfType<AssetCharacter>()];
        foreach (AssetCharacter asset in dragons)
        {
            if (Get_DataCharacter(asset.CharacterId) is not { } stage) continue;
            // The wallet has added the copies already: the stage is new when nothing else was ever added.
            bool isNew = stage.totalAddedCount == dragons.Where(other => other.CharacterId == asset.CharacterId).Sum(static other => other.Count)
                && infos.TrueForAll(info => info.dataCharacter != stage);
            // Each copy makes its own attempt to enter. Once an uncommon dragon has joined, its
            // further copies are refused because the line is already in the team, whereas dragons
            // of other types enter with each copy.
            for (long i = 0; i < asset.Count; i++)
            {
                infos.Add(new EnterBattleCharacterInfo
                {
                    dataCharacter = stage,
                    dateTime = playerData.SubPlayerData_Action.lastActionRun_UtcTime,
                    showPopupIfPossible = p_ShowPopupIfPossible,
                    isNewChar = isNew && i == 0,
                    toBeEnteredIntoBattle = Apply_TryEnterBattle(Get_CurrentWorldId(), stage),
                });
            }
        }
        OnApplied_AddMemberToCampaignTeamFromAsset?.Invoke(infos);
        return infos;
    }

    /// <summary>Grants the next stage. The evolution's price and the teams are the action's task.</summary>
    public DataCharacter? Apply_EvolutionUp_Character(string p_CharacterId)
    {
        // Null both for an unknown id and for a stage with no next one, so a single message covers
        // the two cases.
        if (Get_DataCharacter(p_CharacterId)?.Get_NextEvolution() is not { } next)
        {
            RulesLog.Error($"evolutionSetId가 존재하지 않거나 최종 진화 단계입니다. characterId : {p_CharacterId}");
            return null;
        }
        // The copy is added before the event, so listeners find the new stage already counted.
        next.Apply_Add_Count(1, true);
        OnApplied_CharacterEvolutionUp?.Invoke(next.characterId);
        return next;
    }

    /// <summary>What extracting these stages would yield; an id may stand several times.</summary>
    public List<Asset> Get_ExtractionAsset_List(List<string> p_CharacterId_List)
    {
        List<Asset> assets = [];
        // Groups equal ids so that each stage is simulated once and its yield multiplied: an id
        // listed three times with a yield of 10 gives 30.
        foreach (var (id, count) in p_CharacterId_List.CountBy(static id => id))
        {
            if (Get_DataCharacter(id) is not { } stage) continue;
            List<Asset> yield = [.. playerData.SubPlayerData_Asset.Simulate_Pick_Recursively(stage.CharSubTableItem.extractionAssetId)];
            AssetExtension.Multiply(yield, count);
            assets.AddRange(yield);
        }
        return [.. AssetExtension.Merge(assets, false)];
    }

    private void Apply_TryCopyToBossTeamPreset(DataTeamPreset p_DataTeamPreset)
    {
        // With 3 uncommon copies and a capacity of 4 there is no choice to make, so the boss teams
        // follow the campaign; with 5 copies they keep their own members.
        if (UncommonCharacterCount <= UncommonCapacity) Apply_CopyToBossTeamPreset(p_DataTeamPreset.CharacterId_List);
    }

    private string Get_CurrentWorldId() => playerData.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentWorldId;
}
