/*
 * Holds a team's members and counts those whose table row has the wanted character type.
 */
namespace ROzuredura;

/// <summary>A team on one side.</summary>
public sealed partial class Party
{
    public List<PartyMember> partyMember_List = [];

    public int Get_PartyMemberCount_ByCharacterType(CharacterType p_CharacterType) => partyMember_List.Count(member => member.subTableItem.characterType == p_CharacterType);
}
