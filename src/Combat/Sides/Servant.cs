/*
 * Describes a companion whose stat replaces its owner's when a servant weapon fires. Both public
 * factories, for a slot of the player and for another player's servant, end in the private one,
 * which also works out the revised stat. CompWeapon takes the damage from stat and hands
 * reivisionStat on for the damage formula.
 */
namespace ROzuredura;

/// <summary>A dragon that fights beside another one, with a weapon of its own.</summary>
public sealed class Servant
{
    public string evolSetId = "";
    public int level;
    public Stat stat = new(), reivisionStat = new();
    public string attributeId = "";
    /// <summary>
    /// Required because both names below are read from it.
    /// </summary>
    public required SubTableItem_EvolutionSet evolSetSubTableItem;

    public string PoolName => evolSetSubTableItem.ServantPoolName;

    public string PrefabPath => evolSetSubTableItem.ServantPrefabPath;

    public static Servant Create(DataServantSlot p_DataServantSlot)
    {
        // The slot must be equipped; PartyMember checks that and keeps null for an empty one.
        DataEvolutionSet line = p_DataServantSlot.DataEvolSet!;
        return Create(line.SubTableItem, line.level, line.AttributeId, p_DataServantSlot.Get_StatForServant());
    }

    public static Servant Create(NetDataServant p_NetDataServant)
    {
        SubTableItem_Character row = PartyMember.Get_Row(p_NetDataServant.characterId);
        // The attribute comes from the character row here, whereas a slot of the player takes it
        // from its evolution set.
        return Create(row.EvolutionSetSubTableItem!, p_NetDataServant.level, row.mainAttributeId, p_NetDataServant.stat);
    }

    private static Servant Create(SubTableItem_EvolutionSet p_Line, int p_Level, string p_AttributeId, Stat p_Stat) => new()
    {
        evolSetId = p_Line.evolutionSetId,
        evolSetSubTableItem = p_Line,
        level = p_Level,
        attributeId = p_AttributeId,
        stat = p_Stat,
        reivisionStat = StatRevisionManager.Instance.ToRevisionStat(p_Stat),
    };
}
