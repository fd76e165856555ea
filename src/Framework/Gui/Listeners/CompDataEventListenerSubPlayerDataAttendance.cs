/*
 * Relays the attendance check and the taking of a day's reward from the player's attendance data.
 * There is no Data record here: the source is a part of the player's data, fetched with Get_Part.
 */
namespace ROzuredura;

public interface IDataEventAttendance : IDataEvent<CompDataEventListenerSubPlayerDataAttendance>;
public interface IDataEventAttendance_Check : IDataEventAttendance { void OnCheck(); }
public interface IDataEventAttendance_TakeReward : IDataEventAttendance { void OnRewardTaked(AttendanceDayItem p_Item); }

public sealed class CompDataEventListenerSubPlayerDataAttendance : CompDataEventListener
{
    public Action? onCheck, onRewardTaked;

    protected override void Add_Event()
    {
        var part = Get_Part<SubPlayerData_Attendance>();
        part.OnApplied_Check += OnCheck;
        part.OnApplied_TakeReward += OnRewardTaked;
    }

    /// <summary>
    /// The part is fetched anew, so the handlers come off only if it is the same object that
    /// Add_Event found.
    /// </summary>
    protected override void Remove_Event()
    {
        var part = Get_Part<SubPlayerData_Attendance>();
        part.OnApplied_Check -= OnCheck;
        part.OnApplied_TakeReward -= OnRewardTaked;
    }

    private void OnCheck() => Tell<IDataEventAttendance_Check>(static view => view.OnCheck(), onCheck);

    /// <summary>
    /// Views receive the day's item; the action is told without it.
    /// </summary>
    private void OnRewardTaked(AttendanceDayItem p_Item) => Tell<IDataEventAttendance_TakeReward>(view => view.OnRewardTaked(p_Item), onRewardTaked);
}
