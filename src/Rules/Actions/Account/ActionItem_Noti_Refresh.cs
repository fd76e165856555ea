/*
 * Has the daily boss, deal boss and journey data recompute their own red dots, as one action with
 * no inputs but its time. There is no condition to fail on once Init_Run has let it in.
 */
namespace ROzuredura;

/// <summary>Lights the red dots of the modes that can be played.</summary>
public sealed class ActionItem_Noti_Refresh : ClientActionItem
{
    public static ActionItem_Noti_Refresh Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Noti_Refresh(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_DailyBoss>().Apply_Refresh_Noti();
        Get<SubPlayerData_DealBoss>().Apply_Refresh_Noti();
        Get<SubPlayerData_Journey>().Apply_Refresh_Noti();
        return Success();
    }
}
