namespace ROzuredura.Server;

/// <summary>What the server does of its own accord whenever a player shows up.</summary>
internal static class Upkeep
{
    public static void Run(Session p_Session, bool p_IsLogIn)
    {
        ServerActionItem_LogIn_RefreshConnection.Run(p_Session.PlayerData, p_Session.ActionTime, p_Session.ActionTime, p_IsLogIn);
        Orders.Run(p_Session);
        LeagueSeasons.Run(p_Session);
        GuildLife.Run(p_Session);
        DailyRanks.Run(p_Session);
        Notices.Run(p_Session);
        Gifts.Run(p_Session);
    }
}
