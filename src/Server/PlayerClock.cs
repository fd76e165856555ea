namespace ROzuredura.Server;

/// <summary>
/// A machine's clock may have been ahead for a while. Its player's time cannot go back: it runs on from where it was, until the real date
/// has passed it in his absence. A developer may move his time on purpose: his client adds that by itself.
/// </summary>
internal static class PlayerClock
{
    /// <summary>What a client may have played since it last heard of the server.</summary>
    private static readonly TimeSpan Unsent = TimeSpan.FromMinutes(5);

    /// <summary>From then on the world's time is the caller's.</summary>
    public static void Set(Session p_Session)
    {
        GameWorld world = p_Session.World;
        world.MinutesAhead = 0;
        if ((p_Session.Account ?? world.Accounts.Find(p_Session.Request.uid)) is not { } account) return;
        long moved = Get_MinutesMoved(p_Session);
        if (p_Session.PlayerData is { } playerData)
        {
            TimeSpan ahead = playerData.SubPlayerData_Action.lastActionRun_UtcTime - TimeSpan.FromMinutes(moved) - world.UtcNow;
            long minutes = account.MinutesAhead;
            if (ahead <= TimeSpan.Zero) minutes = 0;
            else if (ahead > TimeSpan.FromMinutes(minutes) + Unsent) minutes = (long)Math.Ceiling(ahead.TotalMinutes);
            if (minutes != account.MinutesAhead) world.Accounts.Save(p_Session.Account = account = account with { MinutesAhead = minutes });
        }
        world.MinutesAhead = account.MinutesAhead + moved;
    }

    /// <summary>By which a developer lives later than he would.</summary>
    public static long Get_MinutesMoved(Session p_Session) => (p_Session.PlayerData?.SubPlayerData_Login.CheatTimeAdd ?? 0) / 60;

    /// <summary>Nobody has done anything yet at a time that is still to come. Developers may move theirs.</summary>
    public static bool Is_Ahead(Session p_Session, List<ActionItem> p_Actions) =>
        !p_Session.World.Options.IsForDevelopers && p_Actions.Exists(action => action.actionDateTime > p_Session.ActionTime + Unsent);
}
