/*
 * Works out in how many seconds, or at which moment, the energy reaches a target count, from the
 * live value of Get_Energy and the charge pace. Get_RemainSec_ToCount does the calculation, the
 * Time methods add its result to the given moment, and the ForDisplay methods reuse a recent
 * result. An energy whose table row allows boosts logs an error here.
 */
namespace ROzuredura;

/// <summary>How long until the energy reaches a count, boosts and debuffs left aside.</summary>
public partial class AssetEnergy
{
    public const float Interval_cachedRemainTime_ForDisplay = 0.1f;

    private readonly Dictionary<long, CalcRemainSecInfo_ForDisplay> _getRemainTime_ForDisplay_Dic = [];

    /// <summary>Seconds until the count is reached; -1 asks for the next whole unit.</summary>
    public LongFloat Get_RemainSec_ToCount(DateTime p_UtcNow, long p_TargetCount)
    {
        Check_CanNotBoostDebuff();
        LongFloat count = Get_Energy(p_UtcNow);
        long whole = count;
        bool rises = IsPostiveCharge;
        int limit = MaxCountByTime;

        if (p_TargetCount == -1)
        {
            // A rising energy at 3.4 aims for 4. A draining one at 3.4 aims for 3, and at exactly
            // 3 for 2. Neither goes past the limit.
            if (rises) p_TargetCount = Math.Min(whole + 1, limit);
            else p_TargetCount = Math.Max(count == whole ? whole - 1 : whole, limit);
        }
        else if (rises ? p_TargetCount > limit : p_TargetCount < limit)
        {
            RulesLog.Warning($"{GetType().Name} :   {p_TargetCount}/{limit}  해당 갯수가 채워질수 있는 최대치보다 큽니다.");
            p_TargetCount = limit;
        }
        if (rises ? count >= p_TargetCount : count <= p_TargetCount) return 0;

        // When draining, both this difference and the pace are negative, so the result is
        // positive. At 3.4 with target 5 and 10 seconds a unit, 1.6 units take 16 seconds.
        LongFloat missing = (LongFloat)p_TargetCount - count;
        return ChargeTimeMode ? missing * ChargeTime : missing / ChargePerSecond;
    }

    public DateTime Get_Time_ToCount(DateTime p_UtcNow, long p_TargetCount) => After(p_UtcNow, Get_RemainSec_ToCount(p_UtcNow, p_TargetCount));

    /// <summary>The same for views that ask in every frame.</summary>
    public LongFloat Get_RemainSec_ToCount_ForDisplay(DateTime p_UtcNow, long p_TargetCount)
    {
        // Results are kept by the target as asked, so -1 has an entry of its own.
        if (!_getRemainTime_ForDisplay_Dic.TryGetValue(p_TargetCount, out CalcRemainSecInfo_ForDisplay? info))
            _getRemainTime_ForDisplay_Dic.Add(p_TargetCount, info = new() { targetCount = p_TargetCount });
        else if ((float)(p_UtcNow - info.lastTimeCache_ForDisplay).TotalSecondsForAction() <= Interval_cachedRemainTime_ForDisplay)
        {
            // The cached path skips Get_RemainSec_ToCount, which otherwise makes this check.
            Check_CanNotBoostDebuff();
            return info.cachedRemainSec_ForDisplay;
        }
        info.lastTimeCache_ForDisplay = p_UtcNow;
        return info.cachedRemainSec_ForDisplay = Get_RemainSec_ToCount(p_UtcNow, p_TargetCount);
    }

    public DateTime Get_Time_ToCount_ForDisplay(DateTime p_UtcNow, long p_TargetCount) =>
        After(p_UtcNow, Get_RemainSec_ToCount_ForDisplay(p_UtcNow, p_TargetCount));

    /// <summary>
    /// Stays in whole ticks: the scaled value is multiplied by the ticks that one scaled step is
    /// worth.
    /// </summary>
    private static DateTime After(DateTime p_UtcNow, LongFloat p_Seconds) =>
        p_UtcNow.AddTicks(p_Seconds.multipliedValue * (TimeSpan.TicksPerSecond / LongFloat.Multiplier));

    private void Check_CanNotBoostDebuff()
    {
        if (SubTableItem.canBoostDebuff) RulesLog.Error("Boost를 사용할수 있는 에너지에서는 시간을 가져올수없습니다.");
    }

    private sealed class CalcRemainSecInfo_ForDisplay
    {
        public long targetCount;
        public LongFloat cachedRemainSec_ForDisplay;
        public DateTime lastTimeCache_ForDisplay;
    }
}
