/*
 * Answers for a whole side by asking its teams: counts are summed over the parties, and members
 * are joined in party order.
 */
namespace ROzuredura;

/// <summary>One side of the battle with its teams.</summary>
public sealed partial class Ally
{
    public List<Party> party_List = [];

    public int Get_PartyMemberCount_ByCharacterType(CharacterType p_CharacterType) => party_List.Sum(party => party.Get_PartyMemberCount_ByCharacterType(p_CharacterType));

    public List<PartyMember> Get_PartyMember_List() => [.. party_List.SelectMany(static party => party.partyMember_List)];
}
