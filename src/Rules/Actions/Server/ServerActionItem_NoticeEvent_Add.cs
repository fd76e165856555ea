/*
 * Hands the id, text, language and change time of a notice to the player's notice data.
 */
namespace ROzuredura;

/// <summary>Shows a notice of an event.</summary>
public sealed class ServerActionItem_NoticeEvent_Add : ServerActionItem
{
    public string noticeId = "";
    public string message = "";
    public string language = "";
    /// <summary>
    /// The time at which the notice changed, in UTC by its name; the caller gives it apart from
    /// actionDateTime, the time of this action.
    /// </summary>
    public DateTime changedUtcTime;

    public static ServerActionItem_NoticeEvent_Add Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_NoticeId, string p_Message, string p_Language, DateTime p_ChangedUtcTime) =>
        Start(
            new ServerActionItem_NoticeEvent_Add
            {
                noticeId = p_NoticeId, message = p_Message, language = p_Language, changedUtcTime = p_ChangedUtcTime,
            },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_NoticeEvent>().Apply_Set(noticeId, message, changedUtcTime, language);
        return Success();
    }
}
