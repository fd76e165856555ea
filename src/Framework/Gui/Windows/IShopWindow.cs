namespace ROzuredura;

/// <summary>The shop, as whoever sends the player there knows it.</summary>
public interface IShopWindow
{
    /// <summary>It will open where money buys money.</summary>
    void Choose_Charge();

    void Scroll_To(string p_ShopItemGroupId);
}
