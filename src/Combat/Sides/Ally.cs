namespace ROzuredura;

/// <summary>One side of the battle with its teams.</summary>
public sealed class Ally
{
    public List<Party> party_List = [];

    public bool IsAllDeath => party_List.TrueForAll(static party => party.IsAllDeath);

    public float PowerAmount => party_List.Aggregate(0f, static (sum, party) => sum + party.PowerAmount);

    public List<PartyMember> Get_PartyMember_List() => [.. party_List.SelectMany(static party => party.partyMember_List)];

    public int Get_PartyMemberCount_ByCharacterType(CharacterType p_CharacterType) =>
        party_List.Sum(party => party.Get_PartyMemberCount_ByCharacterType(p_CharacterType));

    /// <summary>The dragons of a grade, from the plainest that hatches to the one at the end of all combining.</summary>
    public List<PartyMember> Get_PartyMemberList_ByCommonGrade(int p_Index) =>
        JTableManager.RootTable!.Get_SubTable<SubTable_CharacterGradeCommonStep>().Get_Item(p_Index) is { } step
            ? Get_PartyMemberList_ByCharacterId(step.characterId)
            : [];

    public List<PartyMember> Get_PartyMemberList_ByCharacterId(string p_CharacterId) =>
        [.. party_List.SelectMany(party => party.Get_PartyMemberList_ByCharacterId(p_CharacterId))];

    public List<PartyMember> Get_PartyMemberList_ByCharacterType(CharacterType p_CharacterType, bool p_AliveOnly) =>
        [.. party_List.SelectMany(party => party.Get_PartyMemberList_ByCharacterType(p_CharacterType, p_AliveOnly))];
}
