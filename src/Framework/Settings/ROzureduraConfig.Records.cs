namespace ROzuredura;

public sealed partial class ROzureduraConfig
{
    /// <summary>A server to choose, with its address for each way in which the game was installed.</summary>
    public sealed record ServerURLItem(string name, string url_Google, string url_Apple, string url_EditorOrWithoutMarket);

    /// <summary>What stands for "?" in the addresses of a region.</summary>
    public sealed record ServerTypeToServerNameString(PhysicalServer.PhysicalServerType physicalServerType, string physicalServerUrlNameString);

    public sealed record PageInfo(string conuntryIsoCode, string url);
}
