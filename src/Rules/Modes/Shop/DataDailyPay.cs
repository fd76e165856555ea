/*
 * Tracks a paid span of days and makes its daily payouts. Contract_PlayerData has to run before
 * Contract_DailyPayInfo, which creates the asset with the player data. Apply_AddPayDays sets or
 * extends the span, IsPossibleDailyPay tells whether a payout is due, and Apply_DailyPay pays
 * without asking that itself. Times are stored in UTC but compared in the local time of the
 * player's server.
 */
namespace ROzuredura;

/// <summary>The daily payouts that a purchase starts: one a day, at the first refresh after the payout hour.</summary>
public sealed class DataDailyPay
{
    private const int InboxDays = 30;

    public DateTime lastUtcTime;
    public DateTime startUtcTime;
    public DateTime endUtcTime;

    public event Action? OnApplied_DailyPay;

    private PlayerData _playerData = null!;
    private DailyPayInfo _dailyPayInfo = new();
    private AssetCountable? _dailyPayAsset;

    public DailyPayInfo DailyPayInfo => _dailyPayInfo;
    public AssetCountable? DailyPayAsset => _dailyPayAsset;
    public DateTime LastLocalTime => To_LocalTime(lastUtcTime);
    public DateTime StartLocalTime => To_LocalTime(startUtcTime);
    public DateTime EndLocalTime => To_LocalTime(endUtcTime);

    public void Contract_PlayerData(PlayerData p_PlayerData) => _playerData = p_PlayerData;

    public void Contract_DailyPayInfo(DailyPayInfo p_DailyPayInfo)
    {
        _dailyPayInfo = p_DailyPayInfo;
        _dailyPayAsset = AssetCountable.Create_Asset(p_DailyPayInfo.assetId, p_DailyPayInfo.assetCount, _playerData);
    }

    public DateTime Get_DailyPayLocalTime(DateTime p_LocalTime) => p_LocalTime.Date.AddHours(_dailyPayInfo.timeOfDay);

    public DateTime Get_NextDailyPayLocalTime(DateTime p_LocalTime)
    {
        DateTime payTime = Get_DailyPayLocalTime(p_LocalTime);
        // The payout time itself already belongs to the next day. With hour 5, 04:00 gives 05:00
        // today and 05:00 gives 05:00 tomorrow.
        return p_LocalTime < payTime ? payTime : payTime.AddDaysForAction(1);
    }

    public DateTime Get_PrevDailyPayLocalTime(DateTime p_LocalTime)
    {
        // MinValue stands for no payout yet; a step back by a day would leave the range of
        // DateTime.
        if (p_LocalTime == DateTime.MinValue) return p_LocalTime;
        DateTime payTime = Get_DailyPayLocalTime(p_LocalTime);
        return p_LocalTime > payTime ? payTime : payTime.AddDaysForAction(-1);
    }

    /// <summary>
    /// Counts whole days from the payout time before the last payout. With hour 5, last paid on the
    /// 3rd at 09:00 and asked on the 5th at 06:00, the count starts on the 3rd at 05:00 and gives
    /// 2.
    /// </summary>
    public int Get_ConsumeDailyPayCount(DateTime p_LocalTime) => (p_LocalTime - Get_PrevDailyPayLocalTime(LastLocalTime)).Days;

    /// <summary>
    /// Part days are cut off, so 23 hours before the end gives 0 although a payout may still be
    /// possible.
    /// </summary>
    public int Get_RemainDailyPayDayCount(DateTime p_LocalTime) => p_LocalTime < EndLocalTime ? (EndLocalTime - p_LocalTime).Days : 0;

    public bool IsRemainedPayDayCount(DateTime p_LocalTime) => Get_RemainDailyPayDayCount(p_LocalTime) > 0;

    public bool IsPossibleDailyPay(DateTime p_LocalTime) =>
        p_LocalTime <= EndLocalTime && p_LocalTime >= Get_NextDailyPayLocalTime(LastLocalTime);

    public void Apply_DailyPay()
    {
        // Set to the present and not to the missed payout time, so days without a refresh are not
        // paid later.
        lastUtcTime = _playerData.SubPlayerData_Action.lastActionRun_UtcTime;
        List<Asset> assets = _dailyPayAsset == null ? [] : [.. _playerData.SubPlayerData_Asset.Apply_Pick_Recursively(_dailyPayAsset)];
        if (_dailyPayInfo.isSendInbox)
        {
            var inbox = _playerData.Get_SubPlayerData<SubPlayerData_Inbox>();
            foreach (Asset asset in assets) inbox.Apply_Add_Inbox(Str_Shop_DailyPayInboxTitle, [], asset, InboxDays);
        }
        else
        {
            _playerData.SubPlayerData_Asset.Apply_Add_Asset(assets, out _);
        }
        OnDailyPay();
        RulesLog.Info($"일일 지급 처리 완료. 남은 일 수 : {Get_RemainDailyPayDayCount(_playerData.SubPlayerData_Action.LastActionRun_LocalTime)}");
    }

    /// <summary>Starts the paid days, or adds to them while they still run.</summary>
    public void Apply_AddPayDays()
    {
        DateTime localTime = _playerData.SubPlayerData_Action.LastActionRun_LocalTime;
        // After the span has ended, a new one starts at today's payout hour: 30 days bought on the
        // 10th at 12:00 with hour 5 run from the 10th at 05:00. While a span still runs, only its
        // end moves.
        if (localTime > EndLocalTime)
        {
            startUtcTime = TimeUtil.ToUtcTime(Get_DailyPayLocalTime(localTime), _playerData.CreatedServerUtcOffset);
            endUtcTime = startUtcTime;
        }
        endUtcTime = endUtcTime.AddDaysForAction(_dailyPayInfo.dayCount);
    }

    public void OnDailyPay() => OnApplied_DailyPay?.Invoke();

    private DateTime To_LocalTime(DateTime p_UtcTime) => TimeUtil.ToLocalTime(p_UtcTime, _playerData.CreatedServerUtcOffset);
}
