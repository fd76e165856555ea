namespace ROzuredura;

/// <summary>A condition on the player's data that other rows name by its id.</summary>
public abstract class RestrictionSubTableItem : SubTableItem
{
    public string id = "";

    public abstract Type RestrctionType { get; }

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        if (!p_Table.restrictionSubTableItem_Dic.TryAdd(id, this)) RulesLog.Error($"해당 키가 중복됩니다. Id : {id}");
    }
}
