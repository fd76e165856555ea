namespace ROzuredura.Server;

internal static class GuildNames
{
    public static bool IsTaken(Session p_Session, string p_Name) =>
        p_Session.Population.Names.Guilds.Contains(p_Name, StringComparer.OrdinalIgnoreCase);
}
