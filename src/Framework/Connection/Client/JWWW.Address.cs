/*
 * Works out the game server's base address and builds page addresses on it. Get_PageUrl takes the
 * address from Get_ServerUrl, which adds a scheme where Get_ServerBase found none. A null from
 * Get_ServerBase passes up through both, so callers must be ready for it.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    /// <summary>None when the chosen region has no server.</summary>
    internal static string? Get_PageUrl(string p_Page) =>
        Get_ServerUrl() is { } server ? $"{server}/Pages/{p_Page}.aspx" : null;

    private static string? Get_ServerUrl() =>
        Get_ServerBase() is { } server ? $"{(server.Contains("://", StringComparison.Ordinal) ? "" : "http://")}{server}" : null;

    private static string? Get_ServerBase()
    {
        // An address from the server info response wins over the configured list, once that
        // response is marked as done and the address is not empty.
        if (Instance is { IsServerInfoInitDone: true, GetServerInfoResponse.url_GameServer: { Length: > 0 } known }) return known.TrimEnd('/');
        ROzureduraConfig config = ROzureduraConfig.Instance;
        if (config.ServerURLIndex >= config.serverUrlList.Count)
        {
            RulesLog.Error($"{JWWWLogPrefix}No game server is set.");
            return null;
        }

        ROzureduraConfig.ServerURLItem entry = config.serverUrlList[config.ServerURLIndex];
        JMarketPlatform market = JMarketPlatform.Instance;
        string server = market.authPlatformType == AuthPlatformType.Editor ? entry.url_EditorOrWithoutMarket
            : market.marketPlatformType == MarketPlatformType.Apple ? entry.url_Apple : entry.url_Google;
        if (!server.Contains('?', StringComparison.Ordinal)) return server.TrimEnd('/');

        string region = Instance.PhysicalServerCode;
        // The region's name string takes the place of the question mark: "a?.b" with "kr" becomes
        // "akr.b".
        if (config.PhysicalServerTypeUrlList.Find(type => $"{type.physicalServerType}" == region) is { } name)
            return server.Replace("?", name.physicalServerUrlNameString, StringComparison.Ordinal).TrimEnd('/');
        RulesLog.Error($"{region} 지원하지 않는 국가 url입니다!");
        return null;
    }
}
