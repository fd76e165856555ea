/*
 * Holds the player's stored fields and the dictionary of feature parts, and gives typed access to
 * those parts. Parts are keyed by class name, which the lookups derive from the requested type, so
 * a renamed class no longer matches stored keys. Public fields go into the XML unless marked
 * XmlIgnore; the table, the wiring flag and the cached noti part live only in memory.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The root of one player's whole state. Only actions change it.</summary>
public sealed partial class PlayerData
{
    public const string DefaultServerCode = "KOREA";
    public const string DefaultMarketPlatformTypeName = "Google";

    // What is stored stands in this file only: its order is the order of the XML.
    public long uid;
    public DateTime createdDateTime;
    public DateTime accountCreatedDateTime;
    public string marketPlatformTypeName = "";
    public string createdServerCode = "";
    public string createdCountry = "";
    public int createdServerUtcOffsetMin;
    public int createdSeed;
    public int level;
    public string nickname = "";
    public List<string> nicknameHistory = [];
    public int _nicknameChangeCount;
    public int nicknameRemainFreeChangeCount;
    public string tableVersion = "";
    public string clientVersion = "";
    public string language = "";
    public string lastConnectionCountry = "";
    public SortedSerializableDictionary<string, SubPlayerData> subPlayerData_Dic = [];
    public List<string> controlSymbolList = [];
    public int usedCheatActionCount;
    public SortedSerializableDictionary<string, int> macroSeconds_Dic = [];

    /// <summary>
    /// Null after loading until it is assigned; the nickname cost and the seed lookup read it.
    /// </summary>
    [XmlIgnore] public Table table = null!;
    [XmlIgnore] public bool isContracted;
    private SubPlayerData_Abstract_Noti? _cachedSubPlayerData_Noti;

    public SubPlayerData_Asset SubPlayerData_Asset => Get_SubPlayerData<SubPlayerData_Asset>();
    public SubPlayerData_Action SubPlayerData_Action => Get_SubPlayerData<SubPlayerData_Action>();
    public SubPlayerData_Login SubPlayerData_Login => Get_SubPlayerData<SubPlayerData_Login>();

    public SubPlayerData_Abstract_Noti SubPlayerData_Noti
    {
        get
        {
            if (_cachedSubPlayerData_Noti != null) return _cachedSubPlayerData_Noti;
            // Searched by base class, as the key carries the concrete class's name. A miss is not
            // kept, so each later read searches and logs again.
            _cachedSubPlayerData_Noti = subPlayerData_Dic.Values.OfType<SubPlayerData_Abstract_Noti>().FirstOrDefault();
            if (_cachedSubPlayerData_Noti == null) RulesLog.Error("SubPlayerData_Abstract_Noti를 상속받아서 구현해야합니다.");
            return _cachedSubPlayerData_Noti!;
        }
    }

    /// <summary>
    /// Both terms keep the sign: 540 gives 9 h and 0 min, -210 gives -3 h and -30 min, which add up
    /// to -3:30.
    /// </summary>
    public TimeSpan CreatedServerUtcOffset => new(createdServerUtcOffsetMin / 60, createdServerUtcOffsetMin % 60, 0);

    /// <summary>The part of a class. A state without it is damaged and cannot be played on.</summary>
    public T Get_SubPlayerData<T>() where T : SubPlayerData
    {
        if (subPlayerData_Dic.TryGetValue(typeof(T).Name, out SubPlayerData? part)) return (T)part;
        RulesLog.Error(typeof(T).Name);
        foreach (string key in subPlayerData_Dic.Keys) RulesLog.Error(key);
        throw new KeyNotFoundException(typeof(T).Name);
    }

    /// <summary>
    /// Unlike the generic form, it does not log the existing keys when the part is missing.
    /// </summary>
    public SubPlayerData Get_SubPlayerData(Type p_Type) => subPlayerData_Dic[p_Type.Name];
}
