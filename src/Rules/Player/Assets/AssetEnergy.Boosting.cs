/*
 * Holds the two time windows, boost and debuff, in which elapsed seconds are multiplied when the
 * charge is worked out. Starting or ending a window first calls Apply_Refresh, so time already
 * passed is settled under the old factor before the fields change. Apply_Refresh in turn calls the
 * Off methods for a window whose end time has been reached. The remaining-time methods only
 * compute from the stored times and write no state.
 */
namespace ROzuredura;

/// <summary>Boosts and debuffs: for a while, elapsed time counts by a factor. A new one replaces the one that runs.</summary>
public partial class AssetEnergy
{
    /// <summary>True when a boost starts, false when it ends.</summary>
    public event Action<bool>? OnApplied_Boosting;

    /// <summary>True when a debuff starts, false when it ends.</summary>
    public event Action<bool>? OnApplied_Debuff;

    public bool UseBoosting => _useBoosting;
    public LongFloat BoostingMultiply => _boostingMultiply;
    public DateTime BoostingStartedTime => _boostingStartedTime;
    public DateTime BoostingEndTime => _boostingEndTime;
    public string BoostingTag => _boostingTag;
    public string PrevBoostingTag => _prevBoostingTag;
    public DateTime PrevBoostingStartedTime => _prevBoostingStartedTime;
    public bool UseDebuff => _useDebuff;
    public LongFloat DebuffMultiply => _debuffMultiply;
    public DateTime DebuffStartedTime => _debuffStartedTime;
    public DateTime DebuffEndTime => _debuffEndTime;
    public string DebuffTag => _debuffTag;
    public string PrevDebuffTag => _prevDebuffTag;
    public DateTime PrevDebuffStartedTime => _prevDebuffStartedTime;
    /// <summary>
    /// Divides because a factor that makes time count double halves the wait: 60 seconds with
    /// factor 2 become 30. It reads ChargeTime, which logs an error when the energy is not in
    /// charge time mode.
    /// </summary>
    public LongFloat ChargeTimeWithBoosting => _useBoosting ? ChargeTime / _boostingMultiply : ChargeTime;
    public LongFloat ChargeTimeWithDebuff => _useDebuff ? ChargeTime / _debuffMultiply : ChargeTime;
    public LongFloat ChargeTimeWithBoostingDebuff => _useDebuff ? ChargeTimeWithBoosting / _debuffMultiply : ChargeTimeWithBoosting;

    /// <summary>
    /// Replacing a boost that still runs raises no ending event and leaves the previous-boost
    /// fields alone; those are written only by Apply_BoostingOff.
    /// </summary>
    public void Apply_Boosting(LongFloat p_BoostingMultiply, DateTime p_UtcNow, long p_Duration, string p_Tag)
    {
        Check_Window(nameof(Apply_Boosting), ref p_Duration, p_Tag);
        // Must come before the new factor is stored, or the seconds since the last refresh would
        // count by the new factor. If the old boost is already over, this call also ends it, so
        // its false event precedes the true event below.
        Apply_Refresh(p_UtcNow);
        _useBoosting = true;
        _boostingMultiply = p_BoostingMultiply;
        _boostingStartedTime = p_UtcNow;
        _boostingEndTime = p_UtcNow.AddSecondsForAction(p_Duration);
        _boostingTag = p_Tag;
        // Counts the starts for each tag; ending a boost does not lower it.
        boostingCount_Dic[p_Tag] = boostingCount_Dic.GetValueOrDefault(p_Tag) + 1;
        OnApplied_Boosting?.Invoke(true);
    }

    public void Apply_BoostingOff()
    {
        // Settles the boosted time while the flag is still set. When Apply_Refresh itself got here
        // with the action's time, this nested call returns at once, because the last refresh time
        // is already written.
        Apply_Refresh(ActionTime);
        // Copied before the tag is cleared below. The factor and end time keep their old values,
        // and the flag decides whether they count.
        _prevBoostingTag = _boostingTag;
        _prevBoostingStartedTime = _boostingStartedTime;
        _useBoosting = false;
        _boostingTag = "";
        OnApplied_Boosting?.Invoke(false);
    }

    /// <summary>
    /// Takes the same steps as Apply_Boosting on separate fields, so both can run at once; the
    /// elapsed time then goes through the boost factor first and the debuff factor second.
    /// </summary>
    public void Apply_Debuff(LongFloat p_DebuffMultiply, DateTime p_UtcNow, long p_Duration, string p_Tag)
    {
        Check_Window(nameof(Apply_Debuff), ref p_Duration, p_Tag);
        Apply_Refresh(p_UtcNow);
        _useDebuff = true;
        _debuffMultiply = p_DebuffMultiply;
        _debuffStartedTime = p_UtcNow;
        _debuffEndTime = p_UtcNow.AddSecondsForAction(p_Duration);
        _debuffTag = p_Tag;
        debuffCount_Dic[p_Tag] = debuffCount_Dic.GetValueOrDefault(p_Tag) + 1;
        OnApplied_Debuff?.Invoke(true);
    }

    public void Apply_DebuffOff()
    {
        Apply_Refresh(ActionTime);
        _prevDebuffTag = _debuffTag;
        _prevDebuffStartedTime = _debuffStartedTime;
        _useDebuff = false;
        _debuffTag = "";
        OnApplied_Debuff?.Invoke(false);
    }

    /// <summary>From 1 at the start of the boost down to 0 at its end.</summary>
    public double Get_BoostingRemainedNormalizedTime(DateTime p_UtcNow) =>
        Get_RemainedNormalizedTime(_useBoosting, _boostingStartedTime, _boostingEndTime, p_UtcNow);

    public TimeSpan Get_BoostingRemainedTime(DateTime p_UtcNow) => Get_RemainedTime(_useBoosting, _boostingEndTime, p_UtcNow);

    /// <summary>The whole seconds that a boost of that tag still has.</summary>
    public int Get_BoostingRemainSec(string p_Tag, DateTime p_UtcNow) =>
        _boostingTag == p_Tag ? Get_BoostingRemainedTime(p_UtcNow).TotalSecondsForAction() : 0;

    public double Get_DebuffRemainedNormalizedTime(DateTime p_UtcNow) =>
        Get_RemainedNormalizedTime(_useDebuff, _debuffStartedTime, _debuffEndTime, p_UtcNow);

    public TimeSpan Get_DebuffRemainedTime(DateTime p_UtcNow) => Get_RemainedTime(_useDebuff, _debuffEndTime, p_UtcNow);

    private double Get_RemainedNormalizedTime(bool p_Use, DateTime p_StartedTime, DateTime p_EndTime, DateTime p_UtcNow)
    {
        Check_CanBoostDebuff();
        // A 100-second window gives 0.75 after 25 seconds. The comparison of the two times keeps a
        // window of zero length from being divided by.
        return p_Use && p_EndTime > p_StartedTime ? 1 - (p_UtcNow - p_StartedTime) / (p_EndTime - p_StartedTime) : 0;
    }

    private TimeSpan Get_RemainedTime(bool p_Use, DateTime p_EndTime, DateTime p_UtcNow)
    {
        Check_CanBoostDebuff();
        // The flag falls only at a refresh, so a window may be past its end and still flagged; it
        // then has zero time left.
        return p_Use && p_UtcNow <= p_EndTime ? p_EndTime - p_UtcNow : TimeSpan.Zero;
    }

    private void Check_Window(string p_Operation, ref long p_Duration, string p_Tag)
    {
        Check_CanBoostDebuff();
        if (p_Tag.Length == 0) RulesLog.Error("Tag가 empty일수 없습니다!");
        if (p_Duration >= 0) return;
        RulesLog.Error($"{p_Operation} : p_Duration이 음수 일 수 없습니다!");
        // Passed by reference, so the caller computes its end time from 0 and the window ends when
        // it starts.
        p_Duration = 0;
    }

    private void Check_CanBoostDebuff()
    {
        if (!SubTableItem.canBoostDebuff) RulesLog.Error("Boost를 사용할수 없는 에너지입니다. 테이블에서 수정하세요.");
    }
}
