/*
 * Puts a market offer into the nodes it was given; parts that are null are skipped, so the offers
 * on the stall and the pop without an animator can share it.
 */
namespace ROzuredura;

/// <summary>An offer of the night market: under its cloth, lifted, or gone.</summary>
public sealed class CompGUIViewSecretMarketItem : CompGUIView<DataSecretMarketItem>
{
    public Image[] imageArray = [];
    public Node? costAssetGo, sellAssetGo;
    public Animator? animator;

    public DataSecretMarketItem? DataSecretMarketItem => Data;

    public void HideToShow() => animator?.SetTrigger("HideToShow");

    protected override void Show(DataSecretMarketItem p_Data)
    {
        string[] sprites = p_Data.SubTableItem.imageSpriteNameArray;
        // The shorter array sets the limit; images beyond it stay as they were.
        for (int i = 0; i < Math.Min(imageArray.Length, sprites.Length); i++)
        {
            imageArray[i].Enabled = sprites[i] != "";
            if (imageArray[i].Enabled) imageArray[i].sprite = ResourceManager.Get_Sprite(sprites[i]);
        }
        if (p_Data.Get_CostAsset() is { } cost) costAssetGo?.Set<Asset>(cost);
        if (p_Data.Get_SellAsset() is { } goods) sellAssetGo?.Set<Asset>(goods);
        // Bought is asked first, so it wins over lifted.
        animator?.Play(p_Data.isBuy ? "Sold" : p_Data.isShow ? "Show" : "Hide");
    }
}
