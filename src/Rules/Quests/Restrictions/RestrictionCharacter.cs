/*
 * Compares a dragon's totalAddedCount with the bound in its row, and tests again whenever copies
 * are added while watching is on.
 */
namespace ROzuredura;

/// <summary>So many copies of a dragon were ever obtained.</summary>
public sealed class RestrictionCharacter : Restriction<SubTableItem_RestrictionCharacter>
{
    private DataCharacter? DataCharacter => playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(subTableItem.characterId);

    /// <summary>
    /// A bound that is switched off passes. With it on, missing data compares as null, which is
    /// false.
    /// </summary>
    public override bool IsSatisfied() =>
        !subTableItem.totalAddedCount.isTrue || DataCharacter?.totalAddedCount >= subTableItem.totalAddedCount.value;

    public override void ContractEvent()
    {
        if (subTableItem.totalAddedCount.isTrue) DataCharacter?.OnApplied_CountAdded += OnCountAdded;
    }

    public override void DiscontractEvent()
    {
        if (subTableItem.totalAddedCount.isTrue) DataCharacter?.OnApplied_CountAdded -= OnCountAdded;
    }

    /// <summary>
    /// The added amount is ignored because the bound is on the total.
    /// </summary>
    private void OnCountAdded(long p_AddedCount) => InvokeIfSatisfied();
}
