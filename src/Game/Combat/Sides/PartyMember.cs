namespace ROzuredura;

/// <summary>One fighter, before, while and after it stands on the field.</summary>
public sealed partial class PartyMember
{
    public string characterId = "";
    public required SubTableItem_Character subTableItem;
    public AllyFlagsType myAlly, enemyAlly;
}
