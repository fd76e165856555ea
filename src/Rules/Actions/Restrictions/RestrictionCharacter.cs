/*
 * Throws NotImplementedException from each of its members, so neither asking it nor adding a
 * listener works.
 */
namespace ROzuredura;

public sealed class RestrictionCharacter : Restriction
{
    public override bool IsSatisfied() => throw new NotImplementedException();

    public override void ContractEvent() => throw new NotImplementedException();

    public override void DiscontractEvent() => throw new NotImplementedException();
}
