namespace ROzuredura;

/// <summary>So many copies of a dragon were ever obtained.</summary>
public sealed class RestrictionCharacter : Restriction<SubTableItem_RestrictionCharacter>
{
    public override bool IsSatisfied() => throw new NotImplementedException();

    public override void ContractEvent() => throw new NotImplementedException();

    public override void DiscontractEvent() => throw new NotImplementedException();
}
