/*
 * Works out once, in the constructor, which weekly window matters for a given time and whether
 * that time lies in it. The start is found first, the end is counted forward from it, and the
 * length and the flag follow from both. Changing a field later recalculates nothing.
 */
namespace ROzuredura;

public static partial class TimeUtil
{
    /// <summary>A weekly window in time: the one that contains, or last preceded, the examined time.</summary>
    public class TimeInDuration
    {
        public DayOfWeek startDayOfWeek;
        public int startTime;
        public DayOfWeek endDayOfWeek;
        public int endTime;
        public DateTime currentDateTime;
        public DateTime realStartDateTime;
        public DateTime realEndDateTime;
        public TimeSpan duration;
        public bool isInDuration;

        public TimeInDuration(DayOfWeek p_StartDayOfWeek, int p_StartTime, DayOfWeek p_EndDayOfWeek, int p_EndTime, DateTime p_CurrentDateTime)
        {
            startDayOfWeek = p_StartDayOfWeek;
            startTime = p_StartTime;
            endDayOfWeek = p_EndDayOfWeek;
            endTime = p_EndTime;
            currentDateTime = p_CurrentDateTime;

            // Adding 7 keeps the remainder from going negative: from a Friday start (5) to a
            // Sunday (0) it is 2 days.
            int daysSinceStart = (currentDateTime.DayOfWeek - startDayOfWeek + 7) % 7;
            realStartDateTime = currentDateTime.AddDaysForAction(-daysSinceStart).ThisDailyTime(startTime);
            // On the start day but before the start hour, the window of the week before counts.
            if (currentDateTime < realStartDateTime) realStartDateTime = realStartDateTime.AddDaysForAction(-7);

            int days = (endDayOfWeek - startDayOfWeek + 7) % 7;
            // An end on the start day at the same hour or earlier belongs to the next week.
            if (days == 0 && startTime >= endTime) days = 7;
            realEndDateTime = realStartDateTime.AddDaysForAction(days).ThisDailyTime(endTime);
            duration = realEndDateTime - realStartDateTime;
            // The start belongs to the window, the end does not.
            isInDuration = currentDateTime - realStartDateTime < duration;
        }
    }
}
