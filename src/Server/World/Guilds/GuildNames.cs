using System.Text.RegularExpressions;

namespace ROzuredura.Server;

/// <summary>What a guild may be called, and which emblem it may raise. The client asks the same before it sends anything.</summary>
internal static partial class GuildNames
{
    public static bool IsTaken(Session p_Session, string p_Name) =>
        BotGuilds.Get_All(p_Session).Exists(guild => string.Equals(guild.name, p_Name, StringComparison.OrdinalIgnoreCase));

    public static bool IsAllowed(string? p_Name) => p_Name != null && Name().IsMatch(p_Name) && BannedNames.Find(p_Name) == null;

    /// <summary>All layers are there, and the two that carry the others lie where they belong.</summary>
    public static bool IsAllowed(DataGuildEmblem? p_Emblem)
    {
        var still = new DataGuildSymbol { position = new(), scale = new() };
        return p_Emblem != null && Enum.GetValues<GuildSymbolType>().All(type => p_Emblem.Get(type) is { id: not null, color: not null, position: not null,
            scale: not null } layer && layer.type == type && (type > GuildSymbolType.Background || (layer.rotationInt == 0
                && layer.position.Compare(still.position) && layer.scale.Compare(still.scale))));
    }

    [GeneratedRegex(@"^[\w@-]{2,10}\z")]
    private static partial Regex Name();
}
