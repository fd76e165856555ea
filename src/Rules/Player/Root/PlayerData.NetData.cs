/*
 * Builds the reduced copies of a player that are handed to others: one of the user with guild and
 * dress, and one of a team preset. The preset path nests from team to character to equipped
 * servant, and takes each character's stat for that preset. HasSameEvolSet stands apart and only
 * checks a list of characters for a shared evolution set.
 */
namespace ROzuredura;

/// <summary>What other players get to see.</summary>
public sealed partial class PlayerData
{
    public NetDataUserBasic CreateNetDataUserBasic()
    {
        var guild = Get_SubPlayerData<SubPlayerData_Guild>();
        return new()
        {
            uid = uid,
            level = level,
            nickname = nickname,
            goddessClothId = Get_SubPlayerData<SubPlayerData_GoddessCloth>().dressedClothId ?? "",
            guildUid = guild.uid,
            guildName = guild.name,
            guildContributionLevel = guild.contributionLevel,
            guildEmblem = guild.emblem,
        };
    }

    public NetDataTeamPreset CreateNetDataTeamPreset(string p_TeamPresetId)
    {
        DataTeamPreset preset = Get_SubPlayerData<SubPlayerData_Character>().dataTeamPreset_Dic[p_TeamPresetId];
        return new()
        {
            netDataCharacter_List = [.. preset.Get_DataCharacter_List().Select(c => CreateNetDataCharacter(c, p_TeamPresetId))],
            formationId = preset.formationId,
        };
    }

    /// <summary>
    /// Empty slots become null instead of being dropped, so an index in netDataServant_Array is
    /// still the slot's index.
    /// </summary>
    public NetDataCharacter CreateNetDataCharacter(DataCharacter p_DataCharacter, string p_TeamPresetId) => new()
    {
        characterId = p_DataCharacter.characterId,
        level = p_DataCharacter.Level,
        awakeningLevel = p_DataCharacter.DataEvolSet.awakeningLevel,
        stat = p_DataCharacter.Get_Stat(p_TeamPresetId),
        netDataServant_Array = Array.ConvertAll(p_DataCharacter.DataEvolSet.dataServantSlot_Array, s => s.IsEquiped ? CreateNetDataServant(s) : null),
    };

    /// <summary>
    /// Needs an equipped slot, since the evolution set behind it is taken as present. Level and
    /// character come from that set, the stat from the slot.
    /// </summary>
    public NetDataServant CreateNetDataServant(DataServantSlot p_DataServantSlot)
    {
        DataEvolutionSet line = p_DataServantSlot.DataEvolSet!;
        return new() { characterId = line.Get_BestDataCharacter()!.characterId, level = line.level, stat = p_DataServantSlot.Get_StatForServant() };
    }

    /// <summary>Two dragons of one line may not fight in the same team.</summary>
    public bool HasSameEvolSet(List<DataCharacter> p_DataCharacter_List)
    {
        // Add answers false for an id already in the set: lines A, B, A stop at the third and give
        // true, while an empty list gives false.
        var lines = new HashSet<string>();
        return p_DataCharacter_List.Exists(c => !lines.Add(c.DataEvolSet.evolSetId));
    }
}
