/*
 * Puts a price on a button and works it out anew from the player's guild data when it is enabled,
 * so a changed price is seen the next time the button appears.
 */
namespace ROzuredura;

/// <summary>What something costs a guild, on the button that buys it.</summary>
internal sealed class GuildPrice(Func<SubPlayerData_Guild, AssetCountable?> p_Price, CompGUIAssetItem p_View) : Component
{
    protected override void WhenEnabled()
    {
        // Without a price the view keeps what it had.
        if (p_Price(JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>()) is { } price) p_View.Set(price);
    }

    /// <summary>
    /// Adds the view to the prices but only returns the component: the caller has to put it on a
    /// node, or the price is never set.
    /// </summary>
    public static Component Fill(Node p_Prices, Func<SubPlayerData_Guild, AssetCountable?> p_Price)
    {
        p_Prices.Add(Kit.Cost(out CompGUIAssetItem view));
        return new GuildPrice(p_Price, view);
    }
}
