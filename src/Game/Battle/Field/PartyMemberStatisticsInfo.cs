/*
 * Copies the fighting figures of a party member at the moment of construction, so that a list of
 * them does not change while the battle goes on. The simple form keeps the damage per second and
 * whether the dragon lives; the full form adds the totals and the time alive. Each turns itself
 * into one line of text, the full one by extending the line of the simple one.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>How a dragon fights: what it could do a second, and what it has tried.</summary>
public class PartyMemberStatisticsSimpleInfo(PartyMember p_PartyMember)
{
    /// <summary>
    /// The member itself, not a copy: what is read through it is the present state and may differ
    /// from the figures beside it.
    /// </summary>
    public readonly PartyMember partyMember = p_PartyMember;
    public readonly string characterId = p_PartyMember.characterId;
    public readonly float dps = p_PartyMember.currentStat.DamagePerSec, triedDPS = p_PartyMember.triedDPS, triedDPS_PerDPS = p_PartyMember.triedDPS_PerDPS;
    public bool alive = p_PartyMember.aliveStatus == AliveStatus.Alive;

    /// <summary>
    /// The ratio is a fraction: 500 tried of 2000 possible is 0.25 and reads as 25 percent.
    /// Separators follow the player's culture, and a dagger marks the fallen.
    /// </summary>
    public override string ToString() =>
        string.Create(CultureInfo.CurrentCulture, $"{characterId}  {triedDPS:n0} / {dps:n0}  {triedDPS_PerDPS:p0}{(alive ? "" : "  †")}");
}

/// <summary>With all that came to that, before and after the enemy's armor.</summary>
public sealed class PartyMemberStatisticsInfo(PartyMember p_PartyMember) : PartyMemberStatisticsSimpleInfo(p_PartyMember)
{
    public readonly long uid = p_PartyMember.uid;
    public readonly float aliveDuration = p_PartyMember.aliveDuration, totalTriedDamage = p_PartyMember.totalTriedDamage;
    public readonly float totalTriedDamage_WithEnemyDefense = p_PartyMember.totalTriedDamage_WithEnemyDefense;
    public readonly float triedDPS_WithEnemyDefense = p_PartyMember.triedDPS_WithEnemyDefense;

    public override string ToString() => string.Create(
        CultureInfo.CurrentCulture, $"{base.ToString()}  {totalTriedDamage_WithEnemyDefense:n0} of {totalTriedDamage:n0} in {aliveDuration:f0} s");
}
