namespace ROzuredura.Server;

internal static class GuildNames
{
    public static bool IsTaken(Session p_Session, string p_Name) =>
        BotGuilds.Get_All(p_Session).Exists(guild => string.Equals(guild.name, p_Name, StringComparison.OrdinalIgnoreCase));
}
