/*
 * Pairs a list of characters with the formation they use.
 */
namespace ROzuredura;

public sealed class NetDataTeamPreset
{
    public List<NetDataCharacter> netDataCharacter_List = [];
    public string formationId = "";
}
