namespace ROzuredura;

/// <summary>A row that defines a condition over the player's data.</summary>
public abstract class RestrictionSubTableItem : SubTableItem
{
    public string id = "";

    /// <summary>The class that evaluates this kind of row.</summary>
    public abstract Type RestrctionType { get; }

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        if (!p_Table.restrictionSubTableItem_Dic.TryAdd(id, this)) RulesLog.Error($"해당 키가 중복됩니다. Id : {id}");
    }
}
