namespace ROzuredura;

/// <summary>Fills one sub-table from its authoring text.</summary>
public abstract class SubTableParser
{
    public abstract void Parse(SubTable p_SubTable, string p_TableName, string p_TableText);
}

public abstract class SubTableParser<TKey, TItem> : SubTableParser
    where TKey : notnull
{
    public override void Parse(SubTable p_SubTable, string p_TableName, string p_TableText)
    {
        var items = ((SubTable<TKey, TItem>)p_SubTable).tableItem_Dic;
        var parser = new TableParser(p_TableText, p_TableName);
        for (int i = 0; i < parser.Rows.Count; i++)
        {
            var row = new TableRow(parser, i, items.Count);
            TKey key = Get_Key(row);
            bool isNew = !items.TryGetValue(key, out TItem? item);
            if (isNew) items.Add(key, item = Create(key, row));
            if (Append(item!, row) || isNew) continue;

            RulesLog.Error($"Duplicated id!! {key} {parser.Get_Place(i, "key")}");
            return;
        }
    }

    protected abstract TKey Get_Key(TableRow p_Row);

    protected abstract TItem Create(TKey p_Key, TableRow p_Row);

    /// <summary>Adds what each text row brings to the row of its key. False where a key may stand only once.</summary>
    protected virtual bool Append(TItem p_Item, TableRow p_Row) => false;
}
