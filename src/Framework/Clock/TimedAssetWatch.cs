/*
 * Runs refresh actions for assets whose count changes as time passes. Begin sorts the loaded
 * player's assets into a watched list and a list of energies refreshed by force, and JTimer calls
 * Refresh each frame to go through both. A watched asset is refreshed when its count differs from
 * the one noted at its last applied change, or when its boost has run out.
 */
namespace ROzuredura;

/// <summary>
/// Writes what accrues with time into the player's state by ordinary actions,
/// so that the server sees the same counts at the same times.
/// </summary>
internal sealed class TimedAssetWatch
{
    private readonly List<MonitoringAssetInfo> _monitoringAssetInfo_List = [];
    private readonly List<AssetEnergy> _forceRefreshAssetEnergy_List = [];

    /// <summary>The player's data has arrived.</summary>
    public void Begin()
    {
        _monitoringAssetInfo_List.Clear();
        _forceRefreshAssetEnergy_List.Clear();
        SubPlayerData_Asset assets = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;
        List<AssetEnergy> energies = assets.Get_AssetList_IncludeSubClass<AssetEnergy>();
        foreach (AssetEnergy energy in energies)
        {
            if (energy.SubTableItem.monitoringInterval > 0)
                _monitoringAssetInfo_List.Add(new MonitoringAssetInfo(energy, energy.SubTableItem.monitoringInterval));
            // Not an else: an energy may stand in both lists.
            if (energy.SubTableItem.UseForceRefresh) _forceRefreshAssetEnergy_List.Add(energy);
        }
        foreach (AssetOnTime onTime in assets.Get_AssetList_IncludeSubClass<AssetOnTime>())
            if (onTime.SubTableItem.monitoringInterval > 0)
                _monitoringAssetInfo_List.Add(new MonitoringAssetInfo(onTime, onTime.SubTableItem.monitoringInterval));
    }

    public void Refresh()
    {
        // No refresh runs while a server answer is awaited; a later frame tries again.
        if (JWWW.IsWaitingGameServerResponse) return;
        foreach (MonitoringAssetInfo info in _monitoringAssetInfo_List)
            if (info.IsChangedByTime()) Run_Refresh(info.Asset);
        // Counts from the energy's own last refresh, and runs whether or not the count has
        // changed.
        foreach (AssetEnergy energy in _forceRefreshAssetEnergy_List)
            if ((JTimer.Get_UTCNow() - energy.LastRefreshDateTime).TotalSeconds > energy.SubTableItem.forceRefreshTime) Run_Refresh(energy);
    }

    private static void Run_Refresh(AssetCountable p_Asset)
    {
        if (p_Asset is AssetEnergy) ActionItem_Asset_EnergyRefresh.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), p_Asset.assetId);
        else ActionItem_Asset_AssetOnTimeRefresh.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), p_Asset.assetId);
    }

    private sealed class MonitoringAssetInfo
    {
        private readonly int _interval;
        private double _lastMonitoredTime;
        private long _lastMonitorCount;

        public MonitoringAssetInfo(AssetCountable p_Asset, int p_Interval)
        {
            Asset = p_Asset;
            _interval = p_Interval;
            // Reads Asset, so Asset must be set before this call.
            OnCountChanged();
            p_Asset.OnApplied_CountChanged += OnCountChanged;
        }

        public AssetCountable Asset { get; }

        /// <summary>Looks at most once an interval.</summary>
        public bool IsChangedByTime()
        {
            double now = Stage.Current.Time.Real;
            // With an interval of 10 and a last look at 100, a call at 110 still gives false and
            // one just after it looks.
            if (now <= _lastMonitoredTime + _interval) return false;
            _lastMonitoredTime = now;
            // The noted count is left as it is, so a difference is reported again after each
            // interval until an applied change notes a new count.
            return Asset.Count != _lastMonitorCount || HasOutlivedBoost;
        }

        /// <summary>Only a refresh ends a boost, and the count of a full energy never changes.</summary>
        private bool HasOutlivedBoost => Asset is AssetEnergy { UseBoosting: true } energy && JTimer.Get_UTCNow() >= energy.BoostingEndTime;

        /// <summary>
        /// An applied change is not one that time alone made, so its count becomes the new mark and
        /// the interval starts afresh.
        /// </summary>
        private void OnCountChanged()
        {
            _lastMonitorCount = Asset.Count;
            _lastMonitoredTime = Stage.Current.Time.Real;
        }
    }
}
