/*
 * Gives PlayerData two helpers for league battles: one checks that the named teams are large
 * enough, the other packs them into a deck.
 */
namespace ROzuredura;

internal static class LeagueExtension
{
    internal static bool HasTeamPresetCount(this PlayerData p_PlayerData, int p_Count, params string[] p_TeamPresetIds)
    {
        var characters = p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // A missing preset fails even for a count of 0, as comparing null gives false. With no ids
        // at all the answer is true.
        return p_TeamPresetIds.All(id => characters.Get_DataTeamPreset(id)?.Count >= p_Count);
    }

    internal static NetDataPVPDeck Create_NetDataPVPDeck(this PlayerData p_PlayerData, params string[] p_TeamPresetIds)
    {
        var characters = p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        return new()
        {
            userBasic = p_PlayerData.CreateNetDataUserBasic(),
            netDataTeamPreset_List = [.. p_TeamPresetIds.Select(p_PlayerData.CreateNetDataTeamPreset)],
            battlePowerAmount = p_TeamPresetIds.Sum(id => (long)(characters.Get_DataTeamPreset(id)?.Get_TotalPowerAmount() ?? 0)),
        };
    }
}
