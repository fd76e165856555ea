/*
 * Collects game events and screen visits and passes them to two delegates that a platform may set.
 * Game code calls the static methods, which shape a name and values and end in Send; screen visits
 * go their own way through the window manager's OnShow. The instance listens for initialized
 * player data from its creation until it is destroyed, and Contract_Event then attaches the
 * automatic events. In debug mode events and visits are also logged, even when no delegate is set.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Turns what happens in the game into events of an analytics service. A desktop has none; developers read the events in the log.</summary>
public sealed partial class JAnalytics : JCoreSingleton<JAnalytics>
{
    /// <summary>
    /// While this is null, Send delivers nothing but still logs in debug mode.
    /// </summary>
    public Action<string, Dictionary<string, object>>? customEventService;
    public Action<string>? screenVisitService;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    [Template("JAnalytics_Prefab")]
    private static Node Template() => new("JAnalytics") { new JAnalytics() };

    protected override void OnCreated() => JPlayerDataManager.OnPlayerDataInitialized += Contract_Event;

    /// <summary>
    /// Takes back the subscription made in OnCreated; otherwise the event would keep this instance
    /// alive and go on calling it.
    /// </summary>
    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        JPlayerDataManager.OnPlayerDataInitialized -= Contract_Event;
    }

    /// <summary>
    /// Call this once the window manager exists, as its instance is used without a check.
    /// </summary>
    public static void GameMainStarted()
    {
        if (!Stage.Current.App.IsEditor) CompGUIWindowManager.Instance!.OnShow += OnCompGUIWindowManagerShow;
    }

    public static void FriendlyPVP(bool p_Win, float p_Duration, long p_BattlePowerDiff) => Send_Match("FPVP", p_Win, p_Duration, p_BattlePowerDiff);

    public static void RankingPVP(bool p_Win, float p_Duration, long p_BattlePowerDiff) => Send_Match("RPVP", p_Win, p_Duration, p_BattlePowerDiff);

    /// <summary>In steps of ten percent, of which the first is 10.</summary>
    public static void RankingPVPFinishSeason(string p_LeagueId, int p_WinCount, int p_LoseCount)
    {
        // With 7 wins and 5 losses, 58.3 percent gives step 5 and "60" is sent. No games give step
        // 0 and "10", which also avoids dividing by zero; a season without a loss gives "110".
        int games = p_WinCount + p_LoseCount, step = games == 0 ? 0 : (int)((float)p_WinCount / games * 100 / 10);
        Send($"RPVP_WinPercent_{p_LeagueId}", new() { ["ratio"] = (step * 10 + 10).ToString(CultureInfo.InvariantCulture) });
    }

    /// <summary>
    /// The stage index counts from 0 and the level sent counts from 1, so index 0 becomes level 1.
    /// </summary>
    public static void WorldBossSuccess(string p_WorldBossId, int p_StageIndex, float p_Duration) =>
        Send($"{p_WorldBossId}_Success", new() { ["level"] = p_StageIndex + 1, ["duration"] = p_Duration });

    public static void EggBoost(bool p_WithGem) => Send("egg_boost", new() { ["boost_type"] = p_WithGem ? "gem" : "ad" });

    public static void ShowAds(string p_ResultType) => Send("show_ads", new() { ["result_type"] = p_ResultType });

    /// <summary>
    /// The window id is read when the window is shown, so the visit is booked for the window that
    /// is current at that moment.
    /// </summary>
    private static void OnCompGUIWindowManagerShow()
    {
        string screen = $"{CompGUIWindowManager.Instance!.currentWindowId}";
        Instance.screenVisitService?.Invoke(screen);
        if (JKernel.DebugMode) RulesLog.Info($"Analytics : visits {screen}");
    }

    private static void Send_Match(string p_League, bool p_Win, float p_Duration, long p_BattlePowerDiff) =>
        Send($"{p_League}_{(p_Win ? "Win" : "Lose")}", new() { ["duration"] = p_Duration, ["battlePowerDiff"] = p_BattlePowerDiff });

    /// <summary>
    /// The public methods rely on this check and have none of their own: without an instance, or in
    /// the editor, the event is dropped. IsNull is tested before Instance is touched.
    /// </summary>
    private static void Send(string p_Name, Dictionary<string, object> p_Values)
    {
        if (IsNull || Stage.Current.App.IsEditor) return;
        Instance.customEventService?.Invoke(p_Name, p_Values);
        if (JKernel.DebugMode) RulesLog.Info($"Analytics : {p_Name} {string.Join(", ", p_Values.Select(static value => $"{value.Key} {value.Value}"))}");
    }
}
