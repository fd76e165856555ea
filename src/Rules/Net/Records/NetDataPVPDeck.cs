/*
 * Groups a player's team presets and can flatten them into one character list.
 */
namespace ROzuredura;

/// <summary>A player's teams for the leagues.</summary>
public sealed class NetDataPVPDeck
{
    public NetDataUserBasic? userBasic;
    public List<NetDataTeamPreset> netDataTeamPreset_List = [];
    public long battlePowerAmount;

    /// <summary>
    /// Keeps the order of the presets and builds a new list on each call.
    /// </summary>
    public List<NetDataCharacter> Get_NetDataCharacterList() => [.. netDataTeamPreset_List.SelectMany(static preset => preset.netDataCharacter_List)];
}
