namespace ROzuredura;

/// <summary>So many copies of a dragon were ever obtained.</summary>
public sealed class RestrictionCharacter : Restriction<SubTableItem_RestrictionCharacter>
{
    private DataCharacter? DataCharacter => playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(Row.characterId);

    public override bool IsSatisfied() => !Row.totalAddedCount.isTrue || DataCharacter?.totalAddedCount >= Row.totalAddedCount.value;

    public override void ContractEvent()
    {
        if (Row.totalAddedCount.isTrue) DataCharacter?.OnApplied_CountAdded += OnCountAdded;
    }

    public override void DiscontractEvent()
    {
        if (Row.totalAddedCount.isTrue) DataCharacter?.OnApplied_CountAdded -= OnCountAdded;
    }

    private void OnCountAdded(long p_AddedCount) => InvokeIfSatisfied();
}
