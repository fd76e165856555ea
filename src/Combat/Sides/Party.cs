/*
 * Groups fighters into a team and answers questions about them by going through the member list at
 * each call, so nothing here needs refreshing when a member changes. The factories turn saved
 * characters or those of another player into members through PartyMember.Create. IsAllDeath is
 * also true for a team without members.
 */
namespace ROzuredura;

/// <summary>A team on one side.</summary>
public sealed class Party
{
    public List<PartyMember> partyMember_List = [];

    /// <summary>
    /// Adds up what PartyMember.Refresh_CurrentStat last worked out, so the members need that call
    /// first.
    /// </summary>
    public float PowerAmount => Sum(static member => member.powerAmount);

    public float TotalHp => Sum(static member => member.hp);

    public float TotalMaxHp => Sum(static member => member.maxHp);

    /// <summary>Who is still on the way in doesn't count as living.</summary>
    public bool IsAllDeath => !partyMember_List.Exists(static member => member.aliveStatus == AliveStatus.Alive);

    public static Party Create(DataTeamPreset p_DataTeamPreset) => Create(p_DataTeamPreset.Get_DataCharacter_List());

    /// <summary>
    /// One member per entry and in the same order; a character listed twice gives two separate
    /// fighters.
    /// </summary>
    public static Party Create(List<DataCharacter> p_DataCharacter_List) => new()
    {
        partyMember_List = p_DataCharacter_List.ConvertAll(PartyMember.Create)
    };

    public static Party Create(NetDataTeamPreset p_NetDataTeamPreset) => Create(p_NetDataTeamPreset.netDataCharacter_List);

    public static Party Create(List<NetDataCharacter> p_NetDataCharacter_List) => new()
    {
        partyMember_List = p_NetDataCharacter_List.ConvertAll(PartyMember.Create)
    };

    /// <summary>
    /// Counts the dead as well, unlike the list below when it is asked for the living.
    /// </summary>
    public int Get_PartyMemberCount_ByCharacterType(CharacterType p_CharacterType)
    {
        int count = 0;
        foreach (PartyMember member in partyMember_List)
            if (member.subTableItem.characterType == p_CharacterType) count++;
        return count;
    }

    /// <summary>
    /// Returns a new list, so changing it leaves the team as it is.
    /// </summary>
    public List<PartyMember> Get_PartyMemberList_ByCharacterId(string p_CharacterId) =>
        partyMember_List.FindAll(member => member.subTableItem.id == p_CharacterId);

    /// <summary>
    /// Living here includes Appearing, which IsAllDeath leaves out: a team whose members are all
    /// still on the way in is listed here, yet counts as dead there.
    /// </summary>
    public List<PartyMember> Get_PartyMemberList_ByCharacterType(CharacterType p_CharacterType, bool p_AliveOnly) =>
        partyMember_List.FindAll(member => member.subTableItem.characterType == p_CharacterType
            && (!p_AliveOnly || member.aliveStatus is AliveStatus.Appearing or AliveStatus.Alive));

    /// <summary>In single precision, as a fight counts everywhere.</summary>
    private float Sum(Func<PartyMember, float> p_Figure)
    {
        // LINQ's Sum adds floats in double and rounds at the end, which can differ in the last
        // digits. An empty team gives 0.
        float sum = 0;
        foreach (PartyMember member in partyMember_List) sum += p_Figure(member);
        return sum;
    }
}
