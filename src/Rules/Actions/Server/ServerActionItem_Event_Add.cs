/*
 * Wraps the event id and its time span in a DataEventItem and hands it to the player's event data.
 */
namespace ROzuredura;

/// <summary>Lets the player take part in a timed event.</summary>
public sealed class ServerActionItem_Event_Add : ServerActionItem
{
    public string eventItemId = "";
    /// <summary>
    /// Start and end are separate from actionDateTime, the time of the action itself, so an event
    /// can be added before it starts.
    /// </summary>
    public DateTime startDateTime;
    public DateTime endDateTime;

    public static ServerActionItem_Event_Add Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_EventItemId, DateTime p_StartDateTime, DateTime p_EndDateTime) =>
        Start(
            new ServerActionItem_Event_Add { eventItemId = p_EventItemId, startDateTime = p_StartDateTime, endDateTime = p_EndDateTime },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_Event>().Apply_Add(new DataEventItem { id = eventItemId, startTime = startDateTime, endTime = endDateTime });
        return Success();
    }
}
