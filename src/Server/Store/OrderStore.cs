namespace ROzuredura.Server;

/// <summary>What somebody who looks after the server wants to happen to a player. It waits until the player shows up.</summary>
internal sealed class OrderStore(Database p_Database)
{
    public void Add(long p_Uid, string p_ActionXml) =>
        p_Database.Run("INSERT INTO player_order (uid, action) VALUES ($uid, $action)", ("$uid", p_Uid), ("$action", p_ActionXml));

    /// <summary>All of a player's orders, the oldest first. Nobody gets them twice.</summary>
    public List<string> Take(long p_Uid)
    {
        List<string> orders = p_Database.Read_All(
            static row => row.GetString(0), "SELECT action FROM player_order WHERE uid = $uid ORDER BY id",
            ("$uid", p_Uid));
        if (orders.Count > 0) p_Database.Run("DELETE FROM player_order WHERE uid = $uid", ("$uid", p_Uid));
        return orders;
    }
}
