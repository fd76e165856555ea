/*
 * Shows one offer with its name, icon and price, and applies three independent states: free or
 * not, still buyable or bought, and the look for its stars. A purchase event leads back through
 * Refresh, so a bought item changes its state without being set again.
 */
namespace ROzuredura;

/// <summary>Something on the table: what it is, what it costs, and whether it is still there.</summary>
public sealed class CompGUIViewArtifactSellItem : CompGUIView<DataArtifactSellItem>, IDataEventSearchArtifact_Purchase
{
    public Text? nameText;
    public Image? iconImage;
    public CompGUIAssetGroup? costAssetGroup;
    public GUIState freeState = new(), nonFreeState = new(), buyable = new(), unbuyable = new();
    public GUIState star4State = new(), star5State = new(), starNormalState = new();

    public void OnPurchase(DataArtifactSellItem p_Item)
    {
        // The event may tell of another offer, so only the view that holds this very item draws
        // itself anew.
        if (p_Item == Data) Refresh();
    }

    protected override void Show(DataArtifactSellItem p_Data)
    {
        AssetCountable price = p_Data.Get_PriceAsset(false)!;
        nameText?.text = p_Data.StrName;
        iconImage?.sprite = ResourceManager.Get_Sprite(p_Data.IconSpriteName);
        (price.Count == 0 ? freeState : nonFreeState).Apply();
        (p_Data.isPurchase ? unbuyable : buyable).Apply();
        (p_Data.assetArtifact.ArtifactSubTableItem!.star switch { 4 => star4State, 5 => star5State, _ => starNormalState }).Apply();
        costAssetGroup?.Set(price);
    }
}
