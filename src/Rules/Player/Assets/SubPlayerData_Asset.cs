/*
 * Holds the wallet's stored state and the lookups on it. asset_Dic is the owning store, by key;
 * the index by class is derived from it, rebuilt by Contract_Data and kept current by Store and
 * Remove_FromIndex. SetInitialData empties the state and fills it from the table, and
 * AddDataFromTable can also run alone to add what is missing. Contract_Data needs the player data
 * to be set, and lookups by class need Contract_Data to have run.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The wallet: everything the player owns, except dragons and artifacts, which are used as they arrive.</summary>
public sealed partial class SubPlayerData_Asset : SubPlayerData
{
    public long uncountableAssetUidCounter;
    public SerializableDictionary<string, long> seedPhase_Dic = [];
    public SortedSerializableDictionary<string, Asset> asset_Dic = [];

    /// <summary>How far simulated picks have gone. No draw reads it, or a replay would depend on what was only looked at.</summary>
    [XmlIgnore] public Dictionary<string, long> seedPhase_Dic_ForSimulate = [];

    /// <summary>
    /// Groups by the concrete class and then by key. It is not stored and must change whenever
    /// asset_Dic does.
    /// </summary>
    private readonly OrderedDictionary<Type, OrderedDictionary<string, Asset>> _cachedAssetByType_Dic = [];

    public override void SetInitialData()
    {
        uncountableAssetUidCounter = 0;
        seedPhase_Dic = [];
        asset_Dic = [];
        AddDataFromTable(playerData.table);
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (AssetSubTableItem row in p_Table.assetSubTableItem_Dic.Values)
        {
            // Assets already owned are skipped, so running this again adds newly listed ones and
            // leaves existing counts alone.
            if (!row.IsInitialData || asset_Dic.ContainsKey(row.assetId)) continue;
            if (AssetCountable.Create_Asset(row.assetId, 0, p_Table) is not { } asset) continue;
            asset.Apply_Set_PlayerOwner();
            Set_InitialCount(asset, row);
            // The type index is not touched here; Contract_Data picks the asset up.
            asset_Dic.Add(asset.Key, asset);
        }
        // TryAdd keeps phases already reached. Setting one back to 0 would make its boxes repeat
        // earlier draws.
        foreach (string seedOffsetId in p_Table.Get_SubTable<SubTable_SeedOffset>().tableItem_Dic.Keys) seedPhase_Dic.TryAdd(seedOffsetId, 0);
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (Asset asset in asset_Dic.Values) asset.Contract_PlayerData(p_PlayerData);
    }

    public override void Contract_Data()
    {
        // Index keeps the first asset under a key, so without clearing, replaced instances would
        // stay in the lists.
        _cachedAssetByType_Dic.Clear();
        foreach (Asset asset in asset_Dic.Values) Index(asset);
        seedPhase_Dic_ForSimulate = playerData.table.Get_SubTable<SubTable_SeedOffset>().tableItem_Dic.Keys
            .ToDictionary(static id => id, static _ => 0L);
    }

    public Asset? Get_Asset(string p_AssetKey) => asset_Dic.GetValueOrDefault(p_AssetKey);

    public T? Get_Asset<T>(string p_AssetKey) where T : Asset => Get_Asset(p_AssetKey) as T;

    /// <summary>
    /// Looks up by asset id, not by Key, so an uncountable stored under its id and uid is not found
    /// this way.
    /// </summary>
    public T? Get_Asset<T>(T p_Asset) where T : Asset => Get_Asset<T>(p_Asset.assetId);

    /// <summary>The owned assets of exactly this class.</summary>
    public List<T> Get_AssetList<T>() where T : Asset =>
        _cachedAssetByType_Dic.TryGetValue(typeof(T), out OrderedDictionary<string, Asset>? assets) ? [.. assets.Values.Cast<T>()] : [];

    /// <summary>
    /// Needed for base classes: Get_AssetList of AssetUncountable is always empty, because assets
    /// are filed under their concrete class.
    /// </summary>
    public List<T> Get_AssetList_IncludeSubClass<T>() where T : Asset =>
        [.. _cachedAssetByType_Dic.Values.SelectMany(a => a.Values).OfType<T>()];

    /// <summary>The asset class of a kind's name: "Money" names <see cref="AssetMoney"/>.</summary>
    public static Type? Get_AssetType(string p_AssetTypeName)
    {
        // The name is case-sensitive, and an unknown one is logged and gives null.
        Type? type = typeof(Asset).Assembly.GetType($"{typeof(Asset).Namespace}.Asset{p_AssetTypeName}");
        if (type == null) RulesLog.Error(p_AssetTypeName);
        return type;
    }

    private void Set_InitialCount(AssetCountable p_Asset, AssetSubTableItem p_Row)
    {
        // Kinds without a case here keep the 0 they were created with.
        switch (p_Asset, p_Row)
        {
            case (AssetMoney, SubTableItem_AssetMoney money):
                p_Asset.Apply_Set(money.initialCount);
                break;
            case (AssetEnergy energy, SubTableItem_AssetEnergy energyRow):
                energy._lastRefreshDateTime = playerData.createdDateTime;
                energy.Apply_Set(energyRow.initialCount);
                break;
            case (AssetOnTime ticket, SubTableItem_AssetOnTime ticketRow):
                // Charges count from the player's creation. A default time would lie far back and
                // bring in charge hours from before the player existed.
                ticket.LastRefresh_UtcTime = playerData.createdDateTime;
                ticket.Apply_Set(ticketRow.initialCount);
                break;
        }
    }

    private void Index(Asset p_Asset)
    {
        if (!_cachedAssetByType_Dic.TryGetValue(p_Asset.GetType(), out OrderedDictionary<string, Asset>? assets))
            _cachedAssetByType_Dic.Add(p_Asset.GetType(), assets = []);
        assets.TryAdd(p_Asset.Key, p_Asset);
    }
}
