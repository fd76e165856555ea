namespace ROzuredura;

/// <summary>A fighter on the field.</summary>
public sealed partial class CompActor : Component
{
    public PartyMember? partyMember;
}
