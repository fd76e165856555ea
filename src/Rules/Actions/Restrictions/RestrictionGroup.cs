/*
 * Joins other restrictions, named by id in its table row, into one that holds when all of them
 * hold. Watching is passed on by switching IsContractEvent of each member.
 */
namespace ROzuredura;

/// <summary>All restrictions of a list.</summary>
public sealed class RestrictionGroup : Restriction
{
    private SubPlayerData_Restriction Restrictions => playerData.Get_SubPlayerData<SubPlayerData_Restriction>();
    private List<string> MemberIds => ((SubTableItem_RestrictionGroup)subTableItem).restrictionId_List;

    /// <summary>
    /// An id without a restriction counts as not satisfied, while an empty list is satisfied.
    /// </summary>
    public override bool IsSatisfied() => MemberIds.TrueForAll(i => Restrictions.Get_Restriction(i)?.IsSatisfied() ?? false);

    public override void ContractEvent() => MemberIds.ForEach(i => Restrictions.Get_Restriction(i)?.IsContractEvent = true);

    public override void DiscontractEvent() => MemberIds.ForEach(i => Restrictions.Get_Restriction(i)?.IsContractEvent = false);
}
