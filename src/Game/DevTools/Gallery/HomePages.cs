/*
 * Opens windows for the gallery by page name, filled with sample states of the secret market. Both
 * entries go through Open_Market, which changes the current player's own offers first and then
 * returns the window, so a player with market data must be set in JPlayerDataManager beforehand.
 */
namespace ROzuredura;

/// <summary>What the player keeps house with: market, wardrobe, profile, news.</summary>
internal static class HomePages
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["market"] = static () => Open_Market(),
        ["bargain"] = static () => Open_Market().popConfirm.SetActive(true),
    };

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    /// <summary>Some offers are lifted, and one is gone.</summary>
    private static CompGUIWindow_SecretMarket Open_Market()
    {
        DataSecretMarketItem[] offers = [.. Player.Get_SubPlayerData<SubPlayerData_SecretMarket>().dataSecretMarketItem_Dic.Values];
        // At least four offers are needed: the range [..4] throws on a shorter array, and
        // offers[3] is the last one it covers.
        foreach (DataSecretMarketItem offer in offers[..4]) offer.isShow = true;
        offers[3].isBuy = true;
        CompGUIWindowManager.Instance!.Change_Window(WindowId.SecretMarket, true);
        var market = (CompGUIWindow_SecretMarket)CompGUIWindowManager.Instance.CurrentWindow!;
        market.popConfirm.Set(offers[0]);
        return market;
    }
}
