using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>All static data of the game: its tables by class name, and the texts of one language.</summary>
public sealed partial class Table
{
    public string tableVersion = "";
    public DateTime serializedDateTime;
    public SerializableDictionary<string, SubTable> subTable_Dic = [];

    [XmlIgnore] public Dictionary<string, AssetSubTableItem> assetSubTableItem_Dic = [];
    [XmlIgnore] public Dictionary<string, RestrictionSubTableItem> restrictionSubTableItem_Dic = [];

    private bool _isContracted;

    /// <summary>The texts, attached after loading: no text can be read while rows are linked.</summary>
    [XmlIgnore] public SubTable_String? SubTable_String { get; set; }

    [XmlIgnore] public SubTable_Config? SubTable_Config { get; set; }

    /// <summary>Links every row to the others, once.</summary>
    public void Contract()
    {
        if (_isContracted)
        {
            RulesLog.Error("테이블 Contract는 여러번 일어날 수 없습니다!");
            return;
        }
        SubTable_Config = Get_SubTable<SubTable_Config>();
        foreach (SubTable subTable in subTable_Dic.Values) subTable.Contract(this);
        _isContracted = true;
    }

    public void Check()
    {
        foreach (SubTable subTable in subTable_Dic.Values) subTable.Check();
    }

    /// <summary>A complete document holds every table, so callers need not ask. A missing one is logged and gives none.</summary>
    public T Get_SubTable<T>() where T : SubTable
    {
        if (subTable_Dic.TryGetValue(typeof(T).Name, out SubTable? subTable)) return (T)subTable;
        RulesLog.Error($"해당 타입의 SubTable이 존재하지 않습니다. 타입 이름 : {typeof(T).Name}");
        return null!;
    }

    public AssetSubTableItem? Get_AssetSubTableItem(string? p_AssetId)
    {
        if (p_AssetId != null && assetSubTableItem_Dic.TryGetValue(p_AssetId, out AssetSubTableItem? item)) return item;
        RulesLog.Error($"assetSubTableItem_Dic에 해당 키가 존재하지 않습니다. AssetId : {p_AssetId}");
        return null;
    }

    public string Get_String(string? p_Key)
    {
        if (SubTable_String != null) return SubTable_String.Get_Item(p_Key) ?? "";
        RulesLog.Error($"{p_Key}를 가져올수 없습니다. 스트링 테이블을 초기화하고나서 사용하세요!");
        return "";
    }

    public int Get_ConfigInt(string p_Key) => SubTable_Config?.Get_Int(p_Key) ?? 0;

    public LongFloat Get_ConfigLongFloat(string p_Key) => SubTable_Config?.Get_LongFloat(p_Key) ?? 0;

    public string Get_ConfigString(string p_Key) => SubTable_Config?.Get_String(p_Key) ?? "";
}
