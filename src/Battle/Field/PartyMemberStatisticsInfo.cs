/*
 * Adds uid, time alive and tried damage to the base figures, all copied when the object is made,
 * so later changes in the member show only in a new snapshot.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The same with all that came to it, before and after the enemy's armor.</summary>
public sealed class PartyMemberStatisticsInfo(PartyMember p_PartyMember) : PartyMemberStatisticsSimpleInfo(p_PartyMember)
{
    public readonly long uid = p_PartyMember.uid;
    public readonly float aliveDuration = p_PartyMember.aliveDuration, totalTriedDamage = p_PartyMember.totalTriedDamage;
    public readonly float totalTriedDamage_WithEnemyDefense = p_PartyMember.totalTriedDamage_WithEnemyDefense;
    public readonly float triedDPS_WithEnemyDefense = p_PartyMember.triedDPS_WithEnemyDefense;

    /// <summary>
    /// The damage after defense comes first, as in "800 of 1,000 in 12 s".
    /// </summary>
    public override string ToString() => string.Create(
        CultureInfo.CurrentCulture, $"{base.ToString()}  {totalTriedDamage_WithEnemyDefense:n0} of {totalTriedDamage:n0} in {aliveDuration:f0} s");
}
