/*
 * Gives the game one static entry to time: ServerClock tells it, AlarmClock calls back at set
 * times, two HourlyEvents report full hours and TimedAssetWatch refreshes assets. Once the kernel
 * is ready and login is done, each frame refreshes assets first, then fires alarms, then checks
 * the hours. The static members pass to the single instance, so handlers subscribed here live on
 * that instance. The warnings of a server closing are built on the alarms, one alarm for each.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The clock of every game rule: the server's time, named alarms, the hours, and assets that refill with time.</summary>
public sealed class JTimer : JCoreSingleton<JTimer>
{
    private const float Interval_EveryHourEvent = 0.5f;

    private readonly ServerClock _clock = new();
    private readonly AlarmClock _alarms = new();
    /// <summary>
    /// Each keeps its own last hour, so one may lag behind while the other goes on.
    /// </summary>
    private readonly HourlyEvent _everyHour_AfterResponse = new(), _everyHour_DontCareResponse = new();
    private readonly TimedAssetWatch _assets = new();
    private DateTime _serveCloseTime;
    private double _lastTriedTime_EveryHourEvent;

    [Template("JTimer_Prefab")]
    private static Node Template() => new("JTimer") { new JTimer() };

    protected override void OnCreated()
    {
        // Number and date texts formatted without a given culture then follow English rules on
        // this thread, whatever the device's language.
        CultureInfo.CurrentCulture = CultureInfo.CreateSpecificCulture("en");
        JPlayerDataManager.OnPlayerDataInitialized += _assets.Begin;
    }

    protected override void EachFrame()
    {
        if (!JKernel.IsInitDone || !JWWW.IsLogInDone) return;
        _assets.Refresh();
        _alarms.Check();
        Check_Hours();
    }

    protected override void WhenDestroyed()
    {
        JPlayerDataManager.OnPlayerDataInitialized -= _assets.Begin;
        base.WhenDestroyed();
    }

    /// <summary>Not raised while an answer of the game server is awaited; the event then comes late.</summary>
    public static event Action<DateTime> OnEveryHour
    {
        add => Instance._everyHour_AfterResponse.OnEveryHour += value;
        remove => Instance._everyHour_AfterResponse.OnEveryHour -= value;
    }

    /// <summary>
    /// Goes on while a server answer is awaited, yet still waits while JWWW.IsBusy.
    /// </summary>
    public static event Action<DateTime> OnEveryHour_DontCareResponse
    {
        add => Instance._everyHour_DontCareResponse.OnEveryHour += value;
        remove => Instance._everyHour_DontCareResponse.OnEveryHour -= value;
    }

    /// <summary>5, 3 and 1 minutes before the server closes.</summary>
    public static event Action OnServerCloseWarning
    {
        add => Instance._onServerCloseWarning += value;
        remove => Instance._onServerCloseWarning -= value;
    }

    private event Action? _onServerCloseWarning;

    internal static string JWWWTimerPrefix => TextUtil.RichText("JTimer ", p_Bold: true, p_Color: "#0099ff");

    public static DateTime Get_UTCNow(bool p_Force = false) => Instance._clock.Get_UTCNow(p_Force);

    /// <summary>The time on the clocks of the server on which the account was created.</summary>
    public static DateTime Get_ServerLocalNow(bool p_Force = false) => Instance._clock.Get_ServerLocalNow(p_Force);

    public static DateTime Get_DeviceNow() => TimeUtil.GetDeviceTimeFromUtc(Get_UTCNow());

    /// <summary>
    /// Holds the difference in time zones and also any error of the device clock. With right
    /// clocks, a device at UTC+9 and a server at UTC+0 give about nine hours.
    /// </summary>
    public static TimeSpan Get_Diff_DeviceLocalTime() => GameSurroundings.Current.DeviceLocalNow - Get_ServerLocalNow();

    public static TimeSpan Get_DeviceTimeOfDay(TimeSpan p_TimeOfDay)
    {
        if (JPlayerDataManager.IsLoadedMyPlayerData)
            return TimeUtil.GetDeviceTimeOfDay(p_TimeOfDay, JPlayerDataManager.MyPlayerData.CreatedServerUtcOffset);
        // Without player data there is no offset to convert with, so the caller gets zero.
        RulesLog.Error("JPlayerDataManager.MyPlayerData is null.");
        return TimeSpan.Zero;
    }

    /// <summary>
    /// Needs loaded player data, as the offset comes from there.
    /// </summary>
    public static DateTime Get_DeviceTimeFromLocal(DateTime p_LocalTime) =>
        TimeUtil.GetDeviceTimeFromLocal(p_LocalTime, JPlayerDataManager.MyPlayerData.CreatedServerUtcOffset);

    public static DateTime LastServerUTCDateTime => Instance._clock.LastServerUTCDateTime;

    public static bool Set_UtcFromServer(
        DateTime p_UtcFromServer, out string o_OutErrorMessage, long p_TestMinutesOffset = 0, bool p_Force = false) =>
        Instance._clock.Set_UtcFromServer(p_UtcFromServer, out o_OutErrorMessage, p_TestMinutesOffset, p_Force);

    public static void Set_UtcFromClientNow() => Instance._clock.Set_UtcFromClientNow();

    /// <summary>After a pause.</summary>
    public static void Go_On() => Instance._clock.Go_On();

    public static bool Fix_UtcNow_LargerThanLastActionTime(out string o_OutErrorMessage) =>
        Instance._clock.Fix_UtcNow_LargerThanLastActionTime(out o_OutErrorMessage);

    public static void Clear_Cache() => Instance._clock.Clear_Cache();

    /// <summary>Calls once at that UTC time, with the time it then is. The same id replaces the earlier alarm.</summary>
    public static void Add_AlarmCall(string p_Id, DateTime p_UtcDateTime, Action<DateTime> p_Callback) =>
        Instance._alarms.Add(p_Id, p_UtcDateTime, p_Callback);

    public static void Remove_AlarmCall(string p_Id) => Instance._alarms.Remove(p_Id);

    public static DateTime ServeCloseTime => Instance._serveCloseTime;

    /// <summary>
    /// Turns true three minutes before closing and stays so afterwards: for 12:00 it is true from
    /// just after 11:57. MinValue means that no closing time was set.
    /// </summary>
    public static bool IsServerToBeClosed => ServeCloseTime != DateTime.MinValue && ServeCloseTime.AddMinutesForAction(-3) < Get_UTCNow();

    /// <summary>A time in the past withdraws the warnings.</summary>
    public static void Set_ServerCloseTime(DateTime p_UtcDateTime)
    {
        DateTime now = Get_UTCNow();
        if (p_UtcDateTime < now)
        {
            foreach (int minutes in WarningMinutes) Remove_AlarmCall($"ServerClose{minutes}");
            return;
        }
        JTimer timer = Instance;
        timer._serveCloseTime = p_UtcDateTime;
        foreach (int minutes in WarningMinutes)
        {
            // Skips warnings whose moment has passed. At 11:56 with closing at 12:00, the 5-minute
            // one is left out and the others are set for 11:57 and 11:59.
            if (p_UtcDateTime > now.AddMinutesForAction(minutes))
                Add_AlarmCall(
                    $"ServerClose{minutes}", p_UtcDateTime.AddMinutesForAction(-minutes),
                    _ => EventUtil.TryInvoke(timer._onServerCloseWarning));
        }
    }

    private static ReadOnlySpan<int> WarningMinutes => [5, 3, 1];

    private void Check_Hours()
    {
        double now = Stage.Current.Time.Real;
        // A busy moment does not use up the turn, so the check comes again next frame instead of
        // half a second later.
        if (JWWW.IsBusy || now < _lastTriedTime_EveryHourEvent + Interval_EveryHourEvent) return;
        _lastTriedTime_EveryHourEvent = now;
        // After a gap only the latest full hour is told: with 10:00 told last, a check at 14:05
        // raises the event with 14:00 and leaves out the hours between.
        if (!JWWW.IsWaitingGameServerResponse) _everyHour_AfterResponse.Check(Get_UTCNow());
        _everyHour_DontCareResponse.Check(Get_UTCNow());
    }
}
