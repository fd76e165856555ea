using System.Globalization;

namespace ROzuredura;

/// <summary>How a dragon fights: what it could do a second, and what it has tried.</summary>
public class PartyMemberStatisticsSimpleInfo(PartyMember p_PartyMember)
{
    public readonly PartyMember partyMember = p_PartyMember;
    public readonly string characterId = p_PartyMember.characterId;
    public readonly float dps = p_PartyMember.currentStat.DamagePerSec, triedDPS = p_PartyMember.triedDPS, triedDPS_PerDPS = p_PartyMember.triedDPS_PerDPS;
    public bool alive = p_PartyMember.aliveStatus == AliveStatus.Alive;

    public override string ToString() =>
        string.Create(CultureInfo.CurrentCulture, $"{characterId}  {triedDPS:n0} / {dps:n0}  {triedDPS_PerDPS:p0}{(alive ? "" : "  †")}");
}
