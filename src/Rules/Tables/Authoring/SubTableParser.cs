using System.Diagnostics;

namespace ROzuredura;

/// <summary>Fills one sub-table from its authoring text.</summary>
public abstract class SubTableParser
{
    /// <summary>The parser of a table, found by its name.</summary>
    public static SubTableParser Create(string p_TableName) =>
        (SubTableParser)Activator.CreateInstance(
            typeof(SubTableParser).Assembly.GetType($"{nameof(ROzuredura)}.{nameof(SubTableParser)}_{p_TableName}", throwOnError: true)!)!;

    public void Parse(SubTable p_SubTable, string p_TableName, string p_TableText) => Read(p_SubTable, new TableParser(p_TableText, p_TableName));

    protected internal abstract void Read(SubTable p_SubTable, TableParser p_TableParser);

    protected static bool Check_StringId_ParamCount(string p_StringValue, int p_ParamCount, string p_TableName_forDebugLog)
    {
        if (Check.Check_ParamCount_for_StringFormat(p_StringValue, p_ParamCount)) return true;
        RulesLog.Error($"[{p_TableName_forDebugLog}] {p_StringValue}:{p_StringValue}에서 인자 수가 잘못되어 있습니다.");
        if (Debugger.IsAttached) Debugger.Break();
        return false;
    }
}

public abstract class SubTableParser<TKey, TItem> : SubTableParser
    where TKey : notnull
{
    /// <summary>Whether the rows after a repeated key are still read.</summary>
    protected virtual bool GoesOnAfterRepeatedKey => false;

    protected internal override void Read(SubTable p_SubTable, TableParser p_TableParser)
    {
        var items = ((SubTable<TKey, TItem>)p_SubTable).tableItem_Dic;
        for (int i = 0; i < p_TableParser.Rows.Count; i++)
        {
            var row = new TableRow(p_TableParser, i, items.Count);
            TKey key = Get_Key(row);
            bool isNew = !items.TryGetValue(key, out TItem? item);
            if (isNew)
            {
                if (Create(key, row) is not { } created) return;
                items.Add(key, item = created);
            }
            if (Append(item!, row) || isNew) continue;

            p_TableParser.Report($"Duplicated id!! {key}", i);
            if (!GoesOnAfterRepeatedKey) return;
        }
    }

    protected abstract TKey Get_Key(TableRow p_Row);

    /// <summary>None ends the table: the row cannot be built, and the parser has said why.</summary>
    protected abstract TItem? Create(TKey p_Key, TableRow p_Row);

    /// <summary>Adds what each text row brings to the row of its key. False where a key may stand only once.</summary>
    protected virtual bool Append(TItem p_Item, TableRow p_Row) => false;
}
