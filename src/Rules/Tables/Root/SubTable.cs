using System.Collections;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One table of the game data.</summary>
public abstract partial class SubTable
{
    [XmlIgnore] public Table table = null!;

    /// <summary>The rows by key, whatever their types.</summary>
    internal abstract IDictionary Rows { get; }

    public virtual void Contract(Table p_Table) => table = p_Table;

    /// <summary>Logs what is wrong in the rows. Needs a linked root table.</summary>
    public virtual void Check() { }
}

public abstract class SubTable<TKey, TItem> : SubTable
    where TKey : notnull
{
    /// <summary>The rows in the order of the table.</summary>
    public SerializableDictionary<TKey, TItem> tableItem_Dic = [];

    internal override IDictionary Rows => tableItem_Dic;

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        foreach (TItem item in tableItem_Dic.Values) (item as SubTableItem)?.Contract(p_Table);
    }

    public bool ContainsKey(TKey? p_Key) => p_Key is not null && tableItem_Dic.ContainsKey(p_Key);

    /// <summary>The row of a key that must exist: a missing one is logged.</summary>
    public TItem? Get_Item(TKey? p_Key)
    {
        if (p_Key is not null && tableItem_Dic.TryGetValue(p_Key, out TItem? item)) return item;
        RulesLog.Error($"키가 존재하지 않습니다. Key : {p_Key}, SubTableType : {GetType().Name}");
        return default;
    }

    public TItem? TryGet_Item(TKey? p_Key) => p_Key is not null && tableItem_Dic.TryGetValue(p_Key, out TItem? item) ? item : default;

    /// <summary>The rows of several keys. A missing one is logged and leaves an empty place, since callers count places.</summary>
    internal List<TItem> Get_Items(IEnumerable<TKey> p_Keys) => [.. p_Keys.Select(x => Get_Item(x)!)];
}
