/*
 * Holds the finds, seeds and totals that searching, taming and catching share, and gives a new
 * player the starting state. SetInitialData sets the table, the seeds and the first finds, in that
 * order. For loaded data Contract_Data sets the table again, as the private reference is not
 * serialized. A slot index means the same place in _dataTaming_List and _tamingSeed_List.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The wild dragons found by the last search, and the seeds that decide the next finds and tamings.</summary>
public sealed partial class SubPlayerData_SearchDragon : SubPlayerData
{
    /// <summary>
    /// SetInitialData creates two taming seeds to match. With a higher number here, Apply_Taming
    /// would refuse the slots that have no seed.
    /// </summary>
    public const int DragonCountAtSearch = 2;

    public int _searchSeed;
    /// <summary>
    /// Seeds belong to the slots and not to the dragons: a new search replaces the finds but lets
    /// the seeds run on.
    /// </summary>
    public List<int> _tamingSeed_List = [];
    public long _totalSearchCount;
    public long _totalTamingTryCount;
    public long _totalTamingSuccessCount;
    public long _totalCatchCount;
    public List<DataTaming> _dataTaming_List = [];

    public event Action? OnApplied_Search;
    public event Action<string>? OnApplied_TamingTry;
    public event Action<string>? OnApplied_TamingSuccess;
    public event Action<string>? OnApplied_Catch;

    private SubTable_Search _subTable_Search = null!;

    public long TotalSearchCount => _totalSearchCount;
    public long TotalTamingTryCount => _totalTamingTryCount;
    public long TotalTamingSuccessCount => _totalTamingSuccessCount;
    public long TotalCatchCount => _totalCatchCount;
    [XmlIgnore] public List<DataTaming> DataTaming_List => _dataTaming_List;
    public int TamingInitialCount => playerData.table.Get_ConfigInt(ConfigId.TamingInitialCount);
    public string TicketId => playerData.table.Get_ConfigString(ConfigId.SearchDragonTicketId);

    public override void SetInitialData()
    {
        // Has to come first, because Add_FirstFind reads this table and also _searchSeed.
        _subTable_Search = playerData.table.Get_SubTable<SubTable_Search>();
        int seed = playerData.createdSeed;
        _searchSeed = seed;
        // The offsets come from separate ranges, 0 to 9999 and 10000 to 19999, so the two slots
        // never start with the same seed.
        _tamingSeed_List = [unchecked(seed + RandomUtil.Range(seed, 0, 9999, 0)), unchecked(seed + RandomUtil.Range(seed, 10000, 19999, 0))];
        _dataTaming_List = [];
        Add_FirstFind(row => row.isFirstAppearance1);
        Add_FirstFind(row => row.isFirstAppearance2);
    }

    public override void Contract_Data() => _subTable_Search = playerData.table.Get_SubTable<SubTable_Search>();

    public override void Contract_Event()
    {
        base.Contract_Event();
        playerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(TicketId)!.OnApplied_CountAdded +=
            () => playerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.HudTab_Search_Dragon, "CountUp");
    }

    public DataTaming Create_DataTaming(string p_CharacterId) => new() { characterId = p_CharacterId, remainTamingCount = TamingInitialCount };

    public DataTaming? Get_DataTaming(string p_CharacterId) => _dataTaming_List.Find(find => find.characterId == p_CharacterId);

    /// <summary>
    /// Gives null for a slot outside the list, which lets Apply_Taming report a bad index instead
    /// of throwing.
    /// </summary>
    public DataTaming? Get_DataTaming(int p_Index) => p_Index >= 0 && p_Index < _dataTaming_List.Count ? _dataTaming_List[p_Index] : null;

    /// <summary>
    /// The same lookup as Get_DataTaming, for callers to whom a missing find is an error worth
    /// logging.
    /// </summary>
    public DataTaming? Get_ValidDataTaming(string p_CharacterId)
    {
        DataTaming? find = Get_DataTaming(p_CharacterId);
        if (find == null) RulesLog.Error($"characterId({p_CharacterId})에 해당하는 DataTaming을 찾을 수 없습니다.");
        return find;
    }

    public AssetCountable? Get_CatchCostAsset(string p_CharacterId) => _subTable_Search.Get_Item(p_CharacterId) is { } row
        ? AssetCountable.Create_Asset(row.catchCostAssetId, row.catchCostAssetCount, playerData)
        : null;

    /// <summary>
    /// Picks by weight among the rows the filter lets through, without moving _searchSeed on.
    /// </summary>
    private void Add_FirstFind(Func<SubTableItem_Search, bool> p_IsCandidate)
    {
        List<SubTableItem_Search> rows = [.. _subTable_Search.tableItem_Dic.Values.Where(p_IsCandidate)];
        int index = PlayerData.Pick_Index([.. rows.Select(row => row.firstAppearanceWeight)], _searchSeed, 0);
        // Without a valid pick no find is added, so the list is shorter and a later find moves up
        // into the free slot.
        if (index < 0) return;
        DataTaming find = Create_DataTaming(rows[index].characterId);
        find.isFirst = true;
        _dataTaming_List.Add(find);
    }
}
