/*
 * Looks its members up by id at each use and holds when they all do; switching the group passes
 * the switch on to them.
 */
namespace ROzuredura;

/// <summary>All listed restrictions hold. Its members do the watching.</summary>
public sealed class RestrictionGroup : Restriction<SubTableItem_RestrictionGroup>
{
    private IEnumerable<Restriction?> Members =>
        subTableItem.restrictionId_List.Select(playerData.Get_SubPlayerData<SubPlayerData_Restriction>().Get_Restriction);

    /// <summary>
    /// An id without a restriction fails the group, while an empty list holds, since All is true
    /// for no elements.
    /// </summary>
    public override bool IsSatisfied() => Members.All(member => member?.IsSatisfied() == true);

    public override void ContractEvent() => Set_MembersWatching(true);

    public override void DiscontractEvent() => Set_MembersWatching(false);

    private void Set_MembersWatching(bool p_On)
    {
        // The setter ignores an unchanged value, so a member already watching is not subscribed
        // twice.
        foreach (Restriction? member in Members) member?.IsContractEvent = p_On;
    }
}
