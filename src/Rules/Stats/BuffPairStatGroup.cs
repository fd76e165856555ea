/*
 * Keeps bonus sums in three layers: one for everybody, one per attribute id and one per character
 * id. An adder first replaces the stored sum and then calls OnTotalStatChanged on the characters
 * it concerns, so a character that recalculates at once already sees the new sum.
 * Get_TotalPairStat puts the three layers together for one character.
 */
namespace ROzuredura;

/// <summary>Gathers bonuses for all dragons, for those of an attribute, and for single ones.</summary>
public class BuffPairStatGroup
{
    public PairStat allPairStat = new();
    public Dictionary<string, PairStat> attributePairStat_Dic;
    public Dictionary<string, PairStat> characterPairStat_Dic;

    private readonly SubPlayerData_Character _characters;

    public BuffPairStatGroup(PlayerData p_PlayerData)
    {
        _characters = p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // A zero bonus is laid down for every id of the table, so the adders and getters can index
        // directly. An id that the table lacks throws KeyNotFoundException.
        attributePairStat_Dic = p_PlayerData.table.Get_SubTable<SubTable_Attribute>().tableItem_Dic.Keys.ToDictionary(
            static id => id, static _ => new PairStat());
        characterPairStat_Dic = p_PlayerData.table.Get_SubTable<SubTable_Character>().tableItem_Dic.Keys.ToDictionary(
            static id => id, static _ => new PairStat());
    }

    public void Add_AllPairStat(PairStat p_PairStat)
    {
        // This builds a new PairStat rather than changing the old one, so a reference taken
        // earlier keeps the earlier sum.
        allPairStat += p_PairStat;
        foreach (DataCharacter character in _characters.dataCharacter_Dic.Values) character.OnTotalStatChanged();
    }

    public void Add_AttributePairStat(string p_AttributeId, PairStat p_PairStat)
    {
        attributePairStat_Dic[p_AttributeId] += p_PairStat;
        foreach (DataCharacter character in _characters.dataCharacter_Dic.Values)
        {
            if (character.CharSubTableItem.mainAttributeId == p_AttributeId) character.OnTotalStatChanged();
        }
    }

    public void Add_CharacterPairStat(string p_CharacterId, PairStat p_PairStat)
    {
        characterPairStat_Dic[p_CharacterId] += p_PairStat;
        // The bonus is stored even when the player's data has no such character; just the notice
        // is skipped.
        if (_characters.dataCharacter_Dic.TryGetValue(p_CharacterId, out DataCharacter? character)) character.OnTotalStatChanged();
    }

    public PairStat Get_AllPairStat() => allPairStat;

    public PairStat Get_AttributePairStat(string p_AttributeId) => attributePairStat_Dic[p_AttributeId];

    public PairStat Get_CharacterPairStat(string p_CharacterId) => characterPairStat_Dic[p_CharacterId];

    /// <summary>
    /// Flat parts 10, 5 and 0 with ratios 0.1, 0.2 and 0 give one pair of 15 and 0.3.
    /// </summary>
    public PairStat Get_TotalPairStat(DataCharacter p_DataCharacter) =>
        allPairStat + Get_AttributePairStat(p_DataCharacter.CharSubTableItem.mainAttributeId) + Get_CharacterPairStat(p_DataCharacter.characterId);
}
