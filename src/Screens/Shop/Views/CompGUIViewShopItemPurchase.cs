/*
 * Shows an item's store price and whether a purchase of it is still pending, both read from
 * JDozaIAP. Each view joins a static list of its own kind when enabled and leaves it when
 * disabled, so the enabled ones can be reached from elsewhere. The pending view also redraws
 * itself when a pending purchase is confirmed.
 */
namespace ROzuredura;

/// <summary>What the store asks for it.</summary>
public sealed class CompGUIViewShopItemCash : CompGUIView<DataShopItem>
{
    private static readonly HostStatic<List<CompGUIViewShopItemCash>> _enabled_List = new(static () => []);

    public required Text cashText;

    public static List<CompGUIViewShopItemCash> enabled_List => _enabled_List.Value;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        enabled_List.Add(this);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        enabled_List.Remove(this);
    }

    protected override void Show(DataShopItem p_Data)
    {
        // An item not sold for cash leaves the text as it was.
        if (!p_Data.UseCash) return;
        // IsInitialized is asked before Instance is used for the lookup; until then the price is
        // only dots.
        if (Node.Stage.App.IsEditor || !JDozaIAP.IsInitialized) cashText.text = "...";
        else if (JDozaIAP.Instance.Get_ProductByDefinitionId(p_Data.shopItemId) is not { isInDoza: true } product) cashText.text = "Doza에 정보없음";
        else cashText.text = $"{product.localizedPriceString} {product.isoCurrencyCode}".TrimEnd();
    }
}

/// <summary>Whether it was taken from the store and never arrived.</summary>
public sealed class CompGUIViewShopItemPendingState : CompGUIView<DataShopItem>
{
    private static readonly HostStatic<List<CompGUIViewShopItemPendingState>> _enabled_List = new(static () => []);

    public GUIState pendingState = new(), notPendingState = new();

    public static List<CompGUIViewShopItemPendingState> enabled_List => _enabled_List.Value;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        JDozaIAP.Instance.OnConfirmedPendingPurchasedProduct += OnPendingConfirmed;
        enabled_List.Add(this);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        // The store object may be gone by now, and then there is nothing to unsubscribe from.
        if (!JDozaIAP.IsNull) JDozaIAP.Instance.OnConfirmedPendingPurchasedProduct -= OnPendingConfirmed;
        enabled_List.Remove(this);
    }

    protected override void Show(DataShopItem p_Data) =>
        (JDozaIAP.IsInitialized && JDozaIAP.Instance.IsPurchasedPendingProduct(p_Data.shopItemId) ? pendingState : notPendingState).Apply();

    private void OnPendingConfirmed(string p_ShopItemId)
    {
        // The confirmed item may be another one, and the view may have no data yet.
        if (Data?.shopItemId == p_ShopItemId) Refresh();
    }
}
