/*
 * Run spends one reset ticket and resets the journey's data. It refuses while the journey is
 * closed or no ticket is left, and both checks come before the ticket is taken.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Starts the journey over before its time, for a ticket.</summary>
public sealed class ActionItem_Journey_Reset : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { Closed, NotEnoughTicket }

    public static ActionItem_Journey_Reset Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Journey_Reset(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var journey = Get<SubPlayerData_Journey>();
        if (journey.IsClose(ActionLocalTime)) return Fail(out failType, FailType.Closed);
        if (journey.ResetTicketAsset.Count <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        Assets.Apply_Consume_Asset(journey.ResetTicketAsset.assetId, 1, out _);
        journey.Apply_Reset();
        // Refreshed after the reset, so that the notification shows the new journey and not the
        // old one.
        journey.Apply_Refresh_Noti();
        return Success();
    }
}
